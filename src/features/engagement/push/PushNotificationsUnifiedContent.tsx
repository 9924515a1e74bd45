import {IconWithBgGradient} from '#/assets/pictures/IconWithBgGradient';
import {OpenMailImageBG} from '#/assets/pictures/OpenMailImageBG';
import {moderateScale} from '#/core/scaling/scaling';
import {useStyles} from '#/ui/styles/useStyles';

import {PromptButton} from '../frame/PromptButton';
import {PromptWindow} from '../frame/PromptWindow';
import {type UnifiedPushContent} from '../sheets/EngagementModalOptions';

type Props = {
  content: UnifiedPushContent;
  ctaText: string;
  ctaTestID: string;
  onCtaPress: () => void;
  onSecondaryPress: () => void;
  onClosePress: () => void;
};

const PICTURE = 108;

/** The push sheet in its opener's words. */
export function PushNotificationsUnifiedContent({
  content: {title, description, icon, bgIcon = OpenMailImageBG, secondaryText},
  ctaText,
  ctaTestID,
  onCtaPress,
  onSecondaryPress,
  onClosePress,
}: Props) {
  const {size} = useStyles(createSizes);
  return (
    <PromptWindow
      picture={
        <IconWithBgGradient
          icon={icon}
          bgIcon={bgIcon}
          width={size}
          height={size}
          iconWidth={size}
          iconHeight={size}
        />
      }
      pictureAbove={PICTURE / 2}
      pictureBelow={PICTURE / 2}
      title={title}
      text={description}
      closeTestID="engagement_modal_close_btn"
      onClosePress={onClosePress}
    >
      <PromptButton text={ctaText} testID={ctaTestID} onPress={onCtaPress} />
      <PromptButton
        isSecondary
        text={secondaryText}
        testID="engagement_modal_secondary_button"
        onPress={onSecondaryPress}
      />
    </PromptWindow>
  );
}

const createSizes = () => ({size: moderateScale(PICTURE)});

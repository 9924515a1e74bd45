import {StyleSheet, View} from 'react-native';

import {IconWithBgGradient, type Picture} from '#/assets/pictures/IconWithBgGradient';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {CloseCross} from '#/navigation/modals/CloseCross';
import {GradientView} from '#/ui/effects/GradientView';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {PROMPT_CARD, PROMPT_CARD_RING} from '../frame/promptColors';

type Props = {
  title: string;
  titleType?: EText;
  description: string;
  icon: Picture;
  /** Lies behind the icon. */
  bgIcon?: Picture;
  onClose: () => void;
  onCloseButtonPress?: () => void;
};

/** The card above the button of an engagement sheet. */
export function ModalHeader({
  title,
  titleType = EText.LargeTitle2Bold,
  description,
  icon: Icon,
  bgIcon,
  onClose,
  onCloseButtonPress,
}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.header}>
      <GradientView colors={PROMPT_CARD_RING} style={styles.ring}>
        <GradientView colors={PROMPT_CARD} style={styles.card}>
          <CustomText text={title} type={titleType} color={theme.textOnColor} addStyles={styles.text} />
          <CustomText
            text={description}
            type={EText.SubHeadRegular}
            color={theme.textGray80}
            addStyles={styles.text}
          />
        </GradientView>
      </GradientView>
      <View style={styles.picture}>
        {bgIcon ? (
          <IconWithBgGradient icon={Icon} bgIcon={bgIcon} {...styles.framedPicture} />
        ) : (
          <Icon {...styles.pictureSize} />
        )}
      </View>
      <CloseCross
        testID="engagement_modal_close_btn"
        style={styles.cross}
        onPress={() => {
          onClose();
          onCloseButtonPress?.();
        }}
      />
    </View>
  );
}

function createStyles() {
  const pictureSize = {width: moderateScale(120), height: moderateScale(140)};
  const {width: iconWidth, height: iconHeight} = pictureSize;
  const radius = moderateScale(radii.sheet);
  return {
    pictureSize,
    framedPicture: {...pictureSize, iconWidth, iconHeight},
    ...StyleSheet.create({
      // Room for the light around the picture.
      header: {alignSelf: 'center', width: '80%', marginTop: moderateScale(25)},
      ring: {marginTop: pictureSize.height / 2, padding: 1, borderRadius: radius},
      card: {
        alignItems: 'center',
        gap: verticalScale(spacing.small),
        paddingTop: pictureSize.height / 2 + verticalScale(spacing.small),
        paddingHorizontal: horizontalScale(spacing.large),
        paddingBottom: verticalScale(spacing.large),
        borderRadius: radius - 1,
      },
      text: {textAlign: 'center'},
      picture: {
        position: 'absolute',
        top: 0,
        alignSelf: 'center',
        pointerEvents: 'none',
      },
      cross: {
        position: 'absolute',
        top: pictureSize.height / 2 + verticalScale(spacing.medium),
        right: horizontalScale(spacing.medium),
      },
    }),
  };
}

import {View} from 'react-native';

import {KelvoranLogo} from '#/assets/icons/KelvoranLogo';
import {EText} from '#/core/constants/enumerations/EText';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type BadgeFill, getBadgeGround} from './badgeGround';
import {BADGE_LARGE_SCALE, BADGE_LARGE_SIDE_SCALE, BADGE_TEXT_DARK, BADGE_TEXT_LIGHT} from './badgePalette';
import {type EPosterBadge} from './badgeRules';
import {createStyles} from './badgeStyles';

export type BadgeSize = 'regular' | 'large';
export type BadgeLook = 'default' | 'refresh';

type Props = {
  badge: EPosterBadge;
  text: string;
  isFirst: boolean;
  size: BadgeSize;
  look: BadgeLook;
  testID?: string;
};

const fills: Record<EPosterBadge, 'white' | 'red' | 'gold'> = {
  dubbed: 'white',
  earlyAccess: 'gold',
  new: 'red',
  trending: 'red',
  exclusive: 'gold',
  kelvoran: 'gold',
};

export function PosterBadge({badge, text, isFirst, size, look, testID}: Props) {
  const isLarge = size === 'large';
  const isRefresh = look === 'refresh';
  const {fontScale} = useDimensions();
  const scale = isLarge ? BADGE_LARGE_SCALE : 1;
  const styles = useStyles(createStyles, scale, isLarge ? BADGE_LARGE_SIDE_SCALE : 1);
  const fill: BadgeFill = isRefresh && fills[badge] === 'gold' ? 'refreshGold' : fills[badge];
  const ground = useStyles(getBadgeGround, fill, scale);
  const color = fills[badge] === 'red' ? BADGE_TEXT_LIGHT : BADGE_TEXT_DARK;

  const isHanging = isFirst && (badge === 'earlyAccess' || badge === 'dubbed');
  const refreshCorners = isHanging ? styles.refreshTopSlot : styles.refreshBottomSlot;
  const corners = isFirst ? styles.topSlot : styles.bottomSlot;
  return (
    <View
      style={[
        styles.badge,
        isRefresh && styles.refreshBadge,
        isRefresh ? refreshCorners : corners,
        !isFirst && styles.bottomSlotSpacing,
        ground,
      ]}
      testID={testID}
    >
      {badge === 'kelvoran' ? (
        <KelvoranLogo {...styles.logo} color={color} />
      ) : (
        <CustomText
          text={text}
          type={isLarge ? EText.Caption4Bold : EText.Caption5Bold}
          color={color}
          numberOfLines={1}
          // Posters in lists don't grow with the viewer's texts.
          adjustsFontSizeToFit={fontScale > 1}
          minimumFontScale={0.7}
          addStyles={styles.label}
        />
      )}
    </View>
  );
}

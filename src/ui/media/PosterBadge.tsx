import {View} from 'react-native';

import {KelvoranLogo} from '#/assets/icons/KelvoranLogo';
import {EText} from '#/core/constants/enumerations/EText';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {
  BADGE_GOLD_GRADIENT,
  BADGE_LARGE_SCALE,
  BADGE_LARGE_SIDE_SCALE,
  BADGE_RED,
  BADGE_TEXT_DARK,
  BADGE_TEXT_LIGHT,
  BADGE_WHITE,
  INNER_GOLD,
  INNER_GOLD_FADE,
  INNER_RED,
  INNER_RED_FADE,
  INNER_WHITE,
  INNER_WHITE_FADE,
  REFRESH_GOLD_GRADIENT,
  REFRESH_GOLD_GRADIENT_LOCATIONS,
} from './badgePalette';
import {createEdgeStyles, createRefreshStyles, createStyles} from './badgeStyles';
import {type EPosterBadge} from './posterBadges';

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
type Paint = {text: string; inner: string; fade: string[]; fill?: string};

const WHITE: Paint = {text: BADGE_TEXT_DARK, inner: INNER_WHITE, fade: INNER_WHITE_FADE, fill: BADGE_WHITE};
const RED: Paint = {text: BADGE_TEXT_LIGHT, inner: INNER_RED, fade: INNER_RED_FADE, fill: BADGE_RED};
const GOLD: Paint = {text: BADGE_TEXT_DARK, inner: INNER_GOLD, fade: INNER_GOLD_FADE};
const PAINTS: Record<EPosterBadge, Paint> = {
  dubbed: WHITE,
  earlyAccess: GOLD,
  new: RED,
  trending: RED,
  exclusive: GOLD,
  kelvoran: GOLD,
};

const LEFT = {x: 0, y: 0};
const RIGHT = {x: 1, y: 0};

export function PosterBadge({badge, text, isFirst, size, look, testID}: Props) {
  const isLarge = size === 'large';
  const isRefresh = look === 'refresh';
  const scale = isLarge ? BADGE_LARGE_SCALE : 1;
  const styles = useStyles(createStyles, scale, isLarge ? BADGE_LARGE_SIDE_SCALE : 1);
  const edges = useStyles(createEdgeStyles, scale);
  const refresh = useStyles(createRefreshStyles);
  const paint = PAINTS[badge];

  const isHanging = isFirst && (badge === 'earlyAccess' || badge === 'dubbed');
  const refreshCorners = isHanging ? refresh.cornerBottomLeft : refresh.cornerLeft;
  const corners = isRefresh ? refreshCorners : isFirst ? styles.topSlot : styles.bottomSlot;
  const background = {backgroundColor: paint.inner};
  return (
    <View style={[styles.badgeShadow, corners, !isFirst && styles.bottomSlotSpacing, background]}>
      <View style={[styles.badge, isRefresh && refresh.badge, corners, background]} testID={testID}>
        {paint.fill ? (
          <View style={[edges.innerBgBottomSlot, {backgroundColor: paint.fill}]} />
        ) : (
          <GradientView
            colors={isRefresh ? REFRESH_GOLD_GRADIENT : BADGE_GOLD_GRADIENT}
            locations={isRefresh ? REFRESH_GOLD_GRADIENT_LOCATIONS : undefined}
            start={LEFT}
            end={RIGHT}
            style={edges.innerBgBottomSlot}
          />
        )}
        {isRefresh && !paint.fill && <View style={[edges.innerBgBottomSlot, refresh.goldSheen]} />}
        <GradientView
          colors={paint.fade}
          start={LEFT}
          end={RIGHT}
          style={isFirst ? edges.fadeLeftTopSlot : edges.fadeLeftBottomSlot}
        />
        <GradientView colors={paint.fade} style={edges.fadeTop} />
        {badge === 'kelvoran' ? (
          <KelvoranLogo {...styles.logo} color={paint.text} />
        ) : (
          <CustomText
            text={text}
            type={isLarge ? EText.Caption4Bold : EText.Caption5Bold}
            color={paint.text}
            numberOfLines={1}
            addStyles={styles.label}
          />
        )}
      </View>
    </View>
  );
}

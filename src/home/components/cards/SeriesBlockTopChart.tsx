import {StyleSheet, View} from 'react-native';

import {TopChartGlowRefresh} from '#/assets/pictures/TopChartGlowRefresh';
import {TopChartNumber} from '#/assets/pictures/TopChartNumber';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {PosterImage} from '#/ui/media/PosterImage';
import {EBadgeSurface} from '#/ui/media/posterBadges';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';
import {useStyles} from '#/ui/styles/useStyles';

import {useIsCompactHome} from '../../hooks/useIsCompactHome';
import {useOpenSeries} from '../../hooks/useOpenSeries';
import {BulletPoster} from './BulletPoster';
import {type SeriesCardProps} from './SeriesCard';
import {LAST_RANK} from './topChartArt';

const CARD_SHARE = 0.39;
const HEIGHT_TO_WIDTH = 1.25;

export const getTopChartItemWidth = (windowWidth: number) => windowWidth * CARD_SHARE;
export const getTopChartItemHeight = (windowWidth: number) =>
  getTopChartItemWidth(windowWidth) * HEIGHT_TO_WIDTH;

/** The classic look's poster with its place in the chart behind it. */
export function SeriesBlockTopChart({
  lightChartType = false,
  ...card
}: SeriesCardProps & {lightChartType?: boolean}) {
  const {item, index, testID, onFocus} = card;
  const {theme} = useColorTheme();
  const {horizontal} = useLayoutScale();
  const styles = useStyles(createStyles, useDimensions().effectiveWidth, lightChartType);
  const {borderRadius, width} = styles.cover;
  const rank = index + 1;
  return (
    <View style={styles.card}>
      <PressableScale
        accessible
        accessibilityLabel={item.name}
        testID={testID}
        onPress={useOpenSeries(card)}
        onFocus={onFocus}
        focusRingRadius={borderRadius}
        style={styles.block}
      >
        {!lightChartType && (
          <View style={styles.glow}>
            <TopChartGlowRefresh width={styles.glow.width} height={styles.glow.height} />
          </View>
        )}
        {rank <= LAST_RANK && (
          <View style={styles.rank}>
            <TopChartNumber
              rank={rank}
              width={72 * horizontal}
              height={86 * horizontal}
              isLight={lightChartType}
            />
          </View>
        )}
        <View style={styles.cover}>
          <ViewWithInnerBorder
            borderColor={theme.borderMainTertiary}
            borderWidth={useIsCompactHome() ? 1 : 0}
            borderRadius={borderRadius}
          >
            <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={styles.picture} />
          </ViewWithInnerBorder>
          <BulletPoster item={item} coverWidth={width} surface={EBadgeSurface.TopChart} />
        </View>
      </PressableScale>
    </View>
  );
}

function createStyles(windowWidth: number, isLight: boolean) {
  const cardWidth = getTopChartItemWidth(windowWidth);
  const block = {width: cardWidth * 0.86, height: getTopChartItemHeight(windowWidth)};
  const picture = {width: block.width * 0.9, height: block.height * 0.9};
  return StyleSheet.create({
    card: {
      width: cardWidth,
      paddingRight: horizontalScale(14),
      flexDirection: 'row',
      justifyContent: 'flex-end',
    },
    block: {...block, alignItems: 'center'},
    glow: {
      position: 'absolute',
      top: block.height * -0.1,
      left: block.width * -0.1,
      width: block.width * 1.2,
      height: block.height * 1.2,
      pointerEvents: 'none',
    },
    rank: {
      position: 'absolute',
      left: horizontalScale(-39),
      minWidth: horizontalScale(72),
      pointerEvents: 'none',
      ...(isLight ? {bottom: 10} : {top: verticalScale(22)}),
    },
    cover: {...picture, borderRadius: moderateScale(16), overflow: 'hidden'},
    picture,
  });
}

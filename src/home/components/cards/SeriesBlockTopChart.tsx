import {StyleSheet, View} from 'react-native';

import {TopChartNumber} from '#/assets/pictures/TopChartNumber';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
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
const BACKDROP = ['rgba(78, 69, 255, 0.35)', 'rgba(28, 21, 89, 0)'];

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
        {!lightChartType && <GradientView colors={BACKDROP} style={styles.backdrop} />}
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
    backdrop: {
      ...StyleSheet.absoluteFill,
      borderRadius: moderateScale(16),
      transform: [{scale: 1.1}],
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

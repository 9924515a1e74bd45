import {StyleSheet, View} from 'react-native';

import {TopChartGlowRefresh} from '#/assets/pictures/TopChartGlowRefresh';
import {TopChartNumber} from '#/assets/pictures/TopChartNumber';
import {horizontalScale} from '#/core/scaling/scaling';
import {EBadgeSurface} from '#/ui/media/badgeRules';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';
import {useStyles} from '#/ui/styles/useStyles';

import {HomePoster} from './HomePoster';
import {getHomePosterSize} from './posterBox';
import {type SeriesCardProps} from './SeriesCardProps';
import {getRefreshTopChartGlowOverhang, LAST_RANK, REFRESH_TOP_CHART_ITEM_WIDTH} from './topChartArt';

/** A poster with its place in the chart beside it. */
export function RefreshTopChartItem(card: SeriesCardProps) {
  const {horizontal} = useLayoutScale();
  const styles = useStyles(createStyles);
  const rank = card.index + 1;
  return (
    <View style={styles.card}>
      <View style={styles.glow}>
        <TopChartGlowRefresh width={149 * horizontal} height={191 * horizontal} />
      </View>
      {rank <= LAST_RANK && (
        <View style={styles.rank}>
          <TopChartNumber rank={rank} width={72 * horizontal} height={86 * horizontal} />
        </View>
      )}
      <HomePoster {...card} badgeSurface={EBadgeSurface.TopChart} />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    card: {
      width: horizontalScale(REFRESH_TOP_CHART_ITEM_WIDTH),
      height: getHomePosterSize().height,
      paddingLeft: horizontalScale(30.17),
    },
    glow: {
      position: 'absolute',
      left: horizontalScale(-0.83),
      top: -getRefreshTopChartGlowOverhang(),
      pointerEvents: 'none',
    },
    rank: {position: 'absolute', left: horizontalScale(-15), top: horizontalScale(9), pointerEvents: 'none'},
  });

import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {TopChartNumber} from '#/assets/pictures/TopChartNumber';
import {horizontalScale} from '#/core/scaling/scaling';
import {type SeriesCardProps} from '#/features/catalogue/cards/SeriesCardProps';
import {SeriesPressable} from '#/features/catalogue/cards/SeriesPressable';
import {useStyles} from '#/ui/styles/useStyles';

import {getPosterRadius, KelvoranPoster} from '../kit/KelvoranPoster';
import {KELVORAN_PLACE} from '../series/kelvoranPlaces';
import {ChannelRail, type RailProps} from './ChannelRail';

export function TopFiveSection({series}: RailProps) {
  const {t} = useTranslation();
  return (
    <ChannelRail
      title={t('kelvoranTopFiveTitle')}
      subtitle={t('mostWatchedThisWeek')}
      place={KELVORAN_PLACE.top5}
      series={series}
      size={useStyles(getSize)}
      renderCard={card => <TopFiveCard {...card} />}
    />
  );
}

function TopFiveCard(card: SeriesCardProps) {
  const {poster, number, ...styles} = useStyles(createStyles);
  const rank = card.index + 1;
  return (
    <View style={styles.card}>
      <View style={styles.rank}>
        <TopChartNumber rank={rank} {...number} />
      </View>
      <SeriesPressable {...card} borderRadius={poster.borderRadius} style={styles.press}>
        <KelvoranPoster item={card.item} width={poster.width} height={poster.height} />
      </SeriesPressable>
    </View>
  );
}

const getSize = () => ({width: horizontalScale(148), height: horizontalScale(178), gap: horizontalScale(-2)});

const createStyles = () => ({
  ...StyleSheet.create({
    card: {width: horizontalScale(148), height: horizontalScale(178)},
    rank: {
      position: 'absolute',
      left: horizontalScale(-23),
      top: horizontalScale(23),
      pointerEvents: 'none',
    },
    press: {marginTop: horizontalScale(16), marginLeft: horizontalScale(40)},
  }),
  number: {width: horizontalScale(124), height: horizontalScale(146)},
  poster: {width: horizontalScale(108), height: horizontalScale(162), borderRadius: getPosterRadius()},
});

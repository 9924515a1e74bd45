import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {PosterProgress} from '#/features/catalogue/cards/PosterProgress';
import {type SeriesCardProps} from '#/features/catalogue/cards/SeriesCardProps';
import {SeriesPressable} from '#/features/catalogue/cards/SeriesPressable';
import {useSeriesTotalEpisodes} from '#/features/catalogue/teaser/useSeriesTotalEpisodes';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {getPosterRadius, KelvoranPoster} from '../kit/KelvoranPoster';
import {KELVORAN_PLACE} from '../series/kelvoranPlaces';
import {ChannelRail, type RailProps} from './ChannelRail';

export function ContinueWatchingSection({series}: RailProps) {
  const {t} = useTranslation();
  return (
    <ChannelRail
      title={t('continueWatching')}
      subtitle={t('pickUpWhereYouLeftOff')}
      place={KELVORAN_PLACE.continueWatching}
      series={series}
      size={useStyles(getSize)}
      renderCard={card => <ContinueWatchingCard {...card} />}
    />
  );
}

function ContinueWatchingCard(card: SeriesCardProps) {
  const {t} = useTranslation();
  const {poster, ...styles} = useStyles(createStyles);
  const {item} = card;
  const history = useAppSelector(state => selectorWatchHistoryById(state, item.videoId));
  const total = useSeriesTotalEpisodes(item, history?.isAlternative) ?? 0;
  const current = Math.max(1, history?.currentEpisode ?? 1);
  return (
    <SeriesPressable {...card} borderRadius={poster.borderRadius} style={styles.card}>
      <KelvoranPoster item={item} width={poster.width} height={poster.height}>
        <PosterProgress watchedEpisodes={current} totalEpisodes={total} />
      </KelvoranPoster>
      <CustomText type={EText.Caption4Medium} color={theme.textPrimary} numberOfLines={1}>
        {t('episodeShortNumber', {0: current})}
        {total > 0 && (
          <CustomText
            text={` / ${t('episodeShortNumber', {0: total})}`}
            type={EText.Caption4Medium}
            color={theme.textInActiveGray240}
          />
        )}
      </CustomText>
    </SeriesPressable>
  );
}

const getPosterSize = () => ({width: horizontalScale(108), height: horizontalScale(155.44)});

const getSize = () => {
  const {width, height} = getPosterSize();
  return {width, height: height + verticalScale(8) + fontSize(15), gap: horizontalScale(10)};
};

const createStyles = () => ({
  ...StyleSheet.create({card: {width: getPosterSize().width, gap: verticalScale(8)}}),
  poster: {...getPosterSize(), borderRadius: getPosterRadius()},
});

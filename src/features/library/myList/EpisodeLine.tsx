import {useTranslation} from 'react-i18next';

import {EText} from '#/core/constants/enumerations/EText';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useSeriesTotalEpisodes} from '#/features/catalogue/teaser/useSeriesTotalEpisodes';
import {Text} from '#/platform/text/Text';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';
import {CustomText} from '#/ui/text/CustomText';

/** The episode where the viewer is; 1 for a series that was never opened. */
export function useSeriesPlace(series: SeriesCard) {
  const entry = useAppSelector(state => selectorWatchHistoryById(state, series.videoId));
  const total = useSeriesTotalEpisodes(series, entry?.isAlternative) || undefined;
  return {current: entry?.currentEpisode || 1, total};
}

export function EpisodeLine({series}: {series: SeriesCard}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {current, total} = useSeriesPlace(series);
  return (
    <CustomText
      type={EText.CaptionMedium}
      color={theme.textPrimary}
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.7}
    >
      {t('episodeShortNumber', {0: current})}
      <Text style={{color: theme.textSecondary}}>{` / ${t('episodeShortNumber', {0: total ?? 'N/A'})}`}</Text>
    </CustomText>
  );
}

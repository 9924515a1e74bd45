import {useEffect, useState} from 'react';

import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {tryLater} from '#/core/network/tryLater';
import {type EpisodeListEntry, type EpisodeRecord, isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {useAppSelector} from '#/core/store/hooks';
import {selectorIsShouldShowAlternativeEpisodes} from '#/features/catalogue/series/alternativeEpisodes';
import {fetchAdditionalEpisodes} from '#/features/playback/source/fetchAdditionalEpisodes';
import {type CancelTimer} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {selectorIsExclusiveContinuationOut} from '#/state/catalogue/exclusiveTeaserSelectors';
import {selectorCurrentSeries, selectorEpisodesList} from '#/state/catalogue/seriesSelectors';

import {appendAdditionalEpisodes} from '../../episodes/episodePaging';

const NO_EPISODES: readonly EpisodeRecord[] = [];

const isWhole = (list: readonly EpisodeListEntry[]): list is readonly EpisodeRecord[] =>
  list.length > 0 && !list.some(isEpisodePlaceholder);

async function readEpisodes(seriesId: string, isAlternative: boolean, withAdditional: boolean) {
  const [episodes, additional] = await Promise.all([
    FirestoreService.getInnerDocuments<EpisodeRecord>(
      'series',
      seriesId,
      isAlternative ? 'alternativeEpisodes' : 'episodes',
      {fieldPath: 'position', directionStr: 'asc'},
    ),
    withAdditional ? fetchAdditionalEpisodes(seriesId) : [],
  ]);
  return appendAdditionalEpisodes(episodes, additional);
}

/** All episodes of a series. The player has them, unless it is still to read some. */
export function useDownloadEpisodesList(seriesId: string) {
  const listed = useAppSelector(selectorEpisodesList);
  const isInPlayer = useAppSelector(state => selectorCurrentSeries(state)?.videoId === seriesId);
  const isAlternative = useAppSelector(state => selectorIsShouldShowAlternativeEpisodes(state, seriesId));
  const isContinued = useAppSelector(state => selectorIsExclusiveContinuationOut(state, seriesId));
  const withAdditional = isContinued && !isAlternative;
  const key = `${seriesId}:${isAlternative}:${withAdditional}`;
  const [read, setRead] = useState<{key: string; episodes?: readonly EpisodeRecord[]}>({key: ''});

  const isFromPlayer = isInPlayer && isWhole(listed);
  const isMissing = !isFromPlayer && seriesId !== '' && (read.key !== key || !read.episodes);
  useEffect(() => {
    if (!isMissing) return;
    let isDropped = false;
    let cancel: CancelTimer | undefined;
    async function load(failures: number) {
      try {
        const episodes = await readEpisodes(seriesId, isAlternative, withAdditional);
        if (!isDropped) setRead({key, episodes});
      } catch (error) {
        // The next ones of a row are no news.
        if (!failures) crashReporter.recordError(error, ErrorIds.downloadEpisodesFetchFailed);
        if (isDropped) return;
        setRead({key});
        cancel = tryLater(failures + 1, () => void load(failures + 1));
      }
    }
    void load(0);
    return () => {
      isDropped = true;
      cancel?.();
    };
  }, [isMissing, key, seriesId, isAlternative, withAdditional]);

  if (isFromPlayer) return {episodes: listed, isLoading: false, isFromPlayer};
  const episodes = (read.key === key && read.episodes) || NO_EPISODES;
  return {episodes, isLoading: isMissing && read.key !== key, isFromPlayer};
}

import {useEffect, useState} from 'react';

import {isHorizontalFormatEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {usePageRequest} from '#/features/catalogue/loading/usePageRequest';
import {FORMAT_SWITCH_DIM_MS} from '#/features/playback/landscape/landscapeLock';
import {clock} from '#/platform/clock/clock';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorHorizontalEpisodes, selectorIsHorizontalFormat} from '#/state/playback/playerSelectors';
import {dropHorizontalEpisodes} from '#/state/playback/playerSlice';

import {applyHorizontalEpisodes} from './applyHorizontalEpisodes';
import {getHorizontalEpisodes} from './getHorizontalEpisodes';

/** The player's list in the copies of its format. Which copies lie is asked once the list is there. */
export function useEpisodesInFormat(seriesId: string, episodes: readonly EpisodeListEntry[]) {
  const dispatch = useAppDispatch();
  const horizontalEpisodes = useAppSelector(state => selectorHorizontalEpisodes(state, seriesId));
  const isListRead = episodes.length > 0;
  usePageRequest(
    state =>
      isListRead &&
      !selectorHorizontalEpisodes(state, seriesId) &&
      selectorIsRemoteConfigInit(state) &&
      isHorizontalFormatEnabled()
        ? `landscape ${seriesId}`
        : null,
    () => getHorizontalEpisodes({seriesId}),
  );
  useEffect(() => () => void dispatch(dropHorizontalEpisodes(seriesId)), [dispatch, seriesId]);
  const isHorizontal = useFormatBelowCurtain();
  return isHorizontal && horizontalEpisodes
    ? applyHorizontalEpisodes(episodes, horizontalEpisodes)
    : episodes;
}

/** The picture changes once the curtain hides it. */
function useFormatBelowCurtain() {
  const isHorizontal = useAppSelector(selectorIsHorizontalFormat);
  const [isShownHorizontal, setIsShownHorizontal] = useState(isHorizontal);
  useEffect(
    () => clock.after(FORMAT_SWITCH_DIM_MS, () => setIsShownHorizontal(isHorizontal)),
    [isHorizontal],
  );
  return isShownHorizontal;
}

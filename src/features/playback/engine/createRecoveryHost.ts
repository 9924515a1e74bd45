import {ErrorIds} from '#/core/constants/ErrorIds';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {getServerNow} from '#/state/app/getServerNow';
import {clearByteCdnPenalty, setByteCdnPenalty} from '#/state/playback/playerSlice';

import {describeEpisode} from '../events/describeEpisode';
import {logLoadErrorShown, logLoadResult, logPlayerError} from '../load/loadAnalytics';
import {getLoadFallbackConfig} from '../load/loadFallbackConfig';
import {getByteCdnPenaltyUntil} from '../load/loadPolicy';
import {type RecoveryHost} from '../load/LoadRecovery';
import {selectSourceSettings} from '../source/SourceSettings';
import {type EpisodeLoader} from './EpisodeLoader';

export const getLoadContext = ({facts: {series, video}}: EpisodeLoader) => ({
  seriesId: series.videoId,
  episodeId: video.chapterId,
  episodeNumber: video.position,
});

/** How an episode's recovery acts on its loader, on the store and on analytics. */
export function createRecoveryHost(loader: EpisodeLoader): RecoveryHost {
  const {store} = loader.services;
  let isFirstFailure = true;
  const getCopies = () => loader.source ?? {source: 'aws' as const, hasAwsCopy: false, hasByteCopy: false};
  return {
    getConfig: () => getLoadFallbackConfig(store.getState()),
    getCopies,
    reload: () => loader.follow(),
    switchCopy(from) {
      loader.override = from === 'byte' ? selectSourceSettings(store.getState()) : null;
      if (from === 'aws') store.dispatch(clearByteCdnPenalty(loader.facts.series.videoId));
    },
    keepPlainCopy() {
      const state = store.getState();
      const {enabled, awsFallback, penaltyMinutes} = getLoadFallbackConfig(state);
      if (!enabled || !awsFallback) return;
      const until = getByteCdnPenaltyUntil(getServerNow(state), penaltyMinutes);
      store.dispatch(setByteCdnPenalty({seriesId: loader.facts.series.videoId, until}));
    },
    show(shown) {
      loader.controls.set(shown);
      if (!shown.loadError) return;
      logLoadErrorShown(shown.loadError, getLoadContext(loader));
      loader.events.onGivenUp();
    },
    reportFailure({message, code}, {type}, outcome) {
      const {episode, facts} = loader;
      if (!episode) return;
      const {seriesId, episodeId} = getLoadContext(loader);
      if (isFirstFailure) {
        const text = `BytePlus playback error ${code}: ${message} (series=${seriesId}, episode=${episodeId})`;
        crashReporter.recordError(new Error(text), ErrorIds.useBytePlayerControlsPlaybackFailed);
      }
      isFirstFailure = false;
      logPlayerError({
        episode: describeEpisode(facts.series, episode),
        episodeId,
        position: loader.progress.get().position,
        message,
        code,
        type,
        source: getCopies().source,
        outcome,
      });
    },
    reportResult: (attempt, result) =>
      logLoadResult(attempt, result, getCopies().source, getLoadContext(loader), clock.monotonicNow()),
  };
}

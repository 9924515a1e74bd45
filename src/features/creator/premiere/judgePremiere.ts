import {type PlayableSeries} from '#/core/records/PlayerRouteParams';
import {type RootState} from '#/core/store/RootState';
import {isKelvoranTabAvailable} from '#/features/attribution/creator/kelvoranLinks';
import {isKelvoranChannelSeries} from '#/features/catalogue/series/isKelvoranChannelSeries';
import {getServerDay} from '#/state/app/getServerNow';
import {
  selectorKelvoranFailedAttempts,
  selectorKelvoranFetchedLanguage,
  selectorKelvoranIsFetching,
  selectorKelvoranSeries,
} from '#/state/creator/kelvoranSelectors';
import {getReleaseDay, isKelvoranSeriesReleased} from '#/state/creator/releaseDays';

type Premiere = {state: 'play'} | {state: 'wait'} | {state: 'unreleased'; series: PlayableSeries};

const MOST_FAILURES = 2;
const PLAY: Premiere = {state: 'play'};
const WAIT: Premiere = {state: 'wait'};

/** Whether a series may be opened already. Only the creator's are held back, and only while the channel is there to lead to. */
export function judgePremiere(state: RootState, series: PlayableSeries, canWait = false): Premiere {
  if (!isKelvoranTabAvailable(state) || !isKelvoranChannelSeries(series.videoId)) return PLAY;
  const today = getServerDay(state);
  const isToCome = (one: PlayableSeries) => (getReleaseDay(one) ?? '') > today;

  // The channel's own list knows best.
  const channelCopy = selectorKelvoranSeries(state).find(({videoId}) => videoId === series.videoId);
  if (channelCopy) {
    if (isKelvoranSeriesReleased(channelCopy, today)) return PLAY;
    const mayBePublished = !isToCome(channelCopy) && selectorKelvoranIsFetching(state);
    return mayBePublished && canWait ? WAIT : {state: 'unreleased', series: channelCopy};
  }
  if (isToCome(series)) return {state: 'unreleased', series};
  const isListDue =
    selectorKelvoranFetchedLanguage(state) === undefined &&
    selectorKelvoranFailedAttempts(state) < MOST_FAILURES;
  return series.status !== 'prod' && isListDue && canWait ? WAIT : PLAY;
}

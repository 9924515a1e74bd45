import {AppConstants} from '#/core/constants/AppConstants';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type RootState} from '#/core/store/RootState';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorPostPlayAnswers} from '#/state/catalogue/seriesSelectors';
import {selectorIsHorizontalFormat} from '#/state/playback/playerSelectors';

import {getPostPlayLook} from './postPlayLooks';

type Kind = Pick<SeriesRecord, 'videoId' | 'seriesType'>;

export function isPostPlayAvailableForSeries(series: Kind | undefined) {
  const {isOffered, followsAiSeries} = getPostPlayLook();
  return (
    Boolean(series) && isOffered && (followsAiSeries || series?.seriesType !== AppConstants.AI_SERIES_TYPE)
  );
}

/** Whether the series' end leads to post-play. */
export const isPostPlayAvailable = (state: RootState, series: Kind) =>
  selectorIsRemoteConfigInit(state) && isPostPlayAvailableForSeries(series);

/** Whether the player asks for a reaction before the series is over. */
export const isPostPlayReactionToastDue = (state: RootState, series: Kind) =>
  isPostPlayAvailable(state, series) &&
  getPostPlayLook().hasToast &&
  !selectorIsHorizontalFormat(state) &&
  selectorPostPlayAnswers(state, series.videoId) === null;

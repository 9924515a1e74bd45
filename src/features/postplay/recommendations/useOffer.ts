import {useEffect, useEffectEvent, useRef} from 'react';

import {AppConstants} from '#/core/constants/AppConstants';
import {leavePlayer} from '#/features/playback/exit/leavePlayer';
import {useHardwareBackHandler} from '#/platform/back/useHardwareBackHandler';
import {type FirstEpisodes} from '#/state/library/recommendedSeriesRequests';

import * as events from '../flow/postPlayEvents';
import {type PostPlayFlow} from '../flow/usePostPlayFlow';
import {getCardHeadline} from './headlines';
import {type CardRun, startRecommendation} from './startRecommendation';

/** What the viewer can do with the series that are offered: start one, or leave. Whatever comes first counts. */
export function useOffer(flow: PostPlayFlow, index: number, firstEpisodes: FirstEpisodes = {}) {
  const {series, recommendations, cardRun, load, attribute, branch, told, look, place, lastEpisodeId} = flow;
  const isSkipped = cardRun?.isSkipped ?? told.isSkipped;
  const {aiSeriesIds, aiResult} =
    cardRun ?? (load.status === 'ready' ? load : {aiSeriesIds: [], aiResult: 'fallback'});
  const hasLeft = useRef(false);

  const getHeadline = (match?: string) =>
    getCardHeadline({
      attribute,
      branch,
      isSkipped,
      isAiSeriesFinished: series.seriesType === AppConstants.AI_SERIES_TYPE,
      match,
    });
  const report = (action: events.RecommendationAction, at = index) =>
    events.logRecommendationAction(action, recommendations[at], at, series.videoId);
  function leaveBy(action: events.RecommendationAction, go: () => void) {
    if (hasLeft.current) return;
    hasLeft.current = true;
    report(action);
    go();
  }

  const reportShown = useEffectEvent(() => {
    if (cardRun) return;
    events.logRecommendationsShown({
      finishedId: series.videoId,
      recommendations,
      headline: getHeadline(recommendations[0]?.postPlayMatch),
      aiResult,
      attribute,
      isPersonal: look.isPersonal,
    });
  });
  useEffect(() => reportShown(), []);
  useHardwareBackHandler(() => leaveBy('back', leavePlayer));

  return {
    getHeadline,
    report,
    skip: () => leaveBy('skip', leavePlayer),
    play(startType: 'tap' | 'autoplay', position = 0) {
      const run: CardRun = {
        finishedSeries: series,
        lastEpisodeId,
        place,
        recommendations: [...recommendations],
        firstEpisodes,
        aiSeriesIds,
        aiResult,
        attribute,
        branch,
        isSkipped,
        ...(look.skipsOnBack && {finishedToast: {seriesName: series.name, coverUrl: series.coverUrl}}),
      };
      const action = startType === 'tap' ? 'play_next' : 'autoplay';
      leaveBy(action, () => startRecommendation(run, index, startType, position));
    },
  };
}

import {useEffect, useEffectEvent, useState} from 'react';

import {markSeriesTapStart} from '#/analytics/spans/marks';
import {dispatch, getState} from '#/core/store/appStore';
import {getFinishRecommendations} from '#/features/library/recommendations/getFinishRecommendations';
import {leavePlayer} from '#/features/playback/exit/leavePlayer';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {playTabSceneSettle} from '#/navigation/tabs/tabTransition';
import {useIsTabChangeAnimated} from '#/navigation/tabs/useIsTabChangeAnimated';
import {clock} from '#/platform/clock/clock';
import {selectorCurrentSeries} from '#/state/catalogue/seriesSelectors';

import {prepareClose} from './prepareClose';
import {logSheetAnswered, logSheetShown, type SheetAnswer} from './sheetEvents';
import {type RecommendationSheetKind} from './sheetKinds';

/** What one opening of the sheet offers, and what its viewer does with it. The first way out counts. */
export function useRecommendationSheet(kind: RecommendationSheetKind) {
  const [{current, offer, title, openedAt}] = useState(() => {
    const series = selectorCurrentSeries(getState());
    return {
      current: series,
      offer: getFinishRecommendations(getState(), series),
      title: kind.getTitle(),
      openedAt: clock.monotonicNow(),
    };
  });
  const {recommendedSeries, aiSeriesIds} = offer;
  const [index, setIndex] = useState(0);
  const isAnimated = useIsTabChangeAnimated();
  const selected = recommendedSeries[index];
  const facts = {id: kind.analyticsId, place: kind.place, phrase: title.title};

  const enter = useEffectEvent(() => logSheetShown(facts, offer, current?.originalName || current?.name));
  useEffect(() => enter(), []);
  const answer = (said: SheetAnswer) =>
    logSheetAnswered(facts, said, selected, index, clock.monotonicNow() - openedAt);
  function leaveBy(said: SheetAnswer, go: () => void) {
    if (!kind.selectIsOpen(getState())) return;
    dispatch(kind.toggle());
    answer(said);
    go();
  }

  function play(said: 'play' | 'autoplay') {
    if (!selected) return;
    const {videoId} = selected;
    leaveBy(said, () => {
      markSeriesTapStart(videoId, kind.place);
      Navigation.replace({
        routeName: Series.PLAYER,
        params: {
          series: selected,
          place: kind.place,
          placeId: index + 1,
          isOpenedInPlace: true,
          ...(said === 'autoplay' && {startType: said}),
          ...(aiSeriesIds.has(videoId) && {aiSource: kind.aiSource}),
        },
      });
    });
  }
  return {
    recommendedSeries,
    selected,
    title,
    play,
    select: (videoId: string) => setIndex(recommendedSeries.findIndex(series => series.videoId === videoId)),
    reportMyList: () => answer('my list'),
    skip: () =>
      leaveBy('skip', () => {
        prepareClose(isAnimated);
        if (isAnimated) playTabSceneSettle();
        // Its screens must know by then.
        clock.after(0, leavePlayer);
      }),
  };
}

import {type UnknownAction} from '@reduxjs/toolkit';

import {type RootState} from '#/core/store/RootState';
import {random} from '#/platform/random/random';
import {
  selectorIsFinishRecommendedSeriesModalVisible,
  selectorIsRecommendedSeriesModalVisible,
} from '#/state/library/recommendedSeriesSelectors';
import {
  toggleFinishRecommendedSeriesModalShown,
  toggleRecommendedSeriesModalShown,
} from '#/state/library/recommendedSeriesSlice';
import {type TranslationKey} from '#/translations/TranslationKey';

type Title = {title: TranslationKey; additional?: {0: number}};

/** Of 70 to 93 viewers out of a hundred. */
const getShare = () => 70 + Math.floor(random() * 24);

const TITLES: readonly TranslationKey[] = [
  'mostWatchedToday',
  'percentAreWatching',
  'mustWatchHit',
  'top10OnTheCharts',
];

function getRandomTitle(): Title {
  const title = TITLES[Math.floor(random() * TITLES.length)]!;
  return {title, ...(title === 'percentAreWatching' && {additional: {0: getShare()}})};
}

export type RecommendationSheetKind = {
  /** Of the player that a recommendation opens. */
  place: string;
  aiSource: string;
  analyticsId: string;
  getTitle: () => Title;
  selectIsOpen: (state: RootState) => boolean;
  toggle: () => UnknownAction;
};

/** To who leaves a series. */
export const exitSheet: RecommendationSheetKind = {
  place: 'more_series_exit',
  aiSource: 'exit',
  analyticsId: 'recommendation_before_exit',
  getTitle: getRandomTitle,
  selectIsOpen: selectorIsRecommendedSeriesModalVisible,
  toggle: toggleRecommendedSeriesModalShown,
};

/** To who has finished it. */
export const finishSheet: RecommendationSheetKind = {
  place: 'more_series_finish',
  aiSource: 'finish',
  analyticsId: 'recommendation_after_finish',
  getTitle: () => ({title: 'postPlayNextForYou'}),
  selectIsOpen: selectorIsFinishRecommendedSeriesModalVisible,
  toggle: toggleFinishRecommendedSeriesModalShown,
};

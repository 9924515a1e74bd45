import {createSelector} from '@reduxjs/toolkit';

import {getHomeContentKey} from '#/analytics/remoteConfig/getHomeContentKey';
import {getHomeScreenId} from '#/analytics/remoteConfig/remoteConfigGetters';
import {ELanguage} from '#/core/constants/enumerations/ELanguage';
import {getToday} from '#/core/constants/time';
import {type RootState} from '#/core/store/RootState';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {
  selectorHomeScreenId,
  selectorHomeScreenLoading,
  selectorHomeScreenUpdatedAt,
  selectorHomeScreenViewerLanguage,
  selectorMainScreenCacheKey,
} from '#/state/home/mainScreenSelectors';
import {selectorLanguage, selectorOnboardingLanguageFinished} from '#/state/language/languageSelectors';
import {selectorIsChooseTimeFlowShown} from '#/state/qa/cheatsSelectors';

const selectIsReady = (state: RootState) =>
  selectorIsRemoteConfigInit(state) &&
  selectorOnboardingLanguageFinished(state) &&
  !selectorIsChooseTimeFlowShown(state) &&
  !selectorHomeScreenLoading(state);

/** The document that the configuration names for the viewer's language. */
export function selectConfiguredHomeScreenId(state: RootState) {
  const ids = getHomeScreenId();
  return ids[selectorLanguage(state)] || ids[ELanguage.English];
}

/**
 * Not null when Home must be loaded: there is none, or the viewer's language, the day or the configuration has changed.
 * The text says for what. `today` is the day on which the viewer came, which may have ended since.
 */
export const selectDueHomeScreen = createSelector(
  selectIsReady,
  selectConfiguredHomeScreenId,
  selectorLanguage,
  selectorHomeScreenId,
  selectorHomeScreenViewerLanguage,
  selectorHomeScreenUpdatedAt,
  selectorMainScreenCacheKey,
  (_: RootState, today: string) => today,
  (isReady, id, language, heldId, heldLanguage, updatedAt, heldCacheKey, today) => {
    if (!isReady || !id) return null;
    const cacheKey = getHomeContentKey();
    const isCurrent =
      heldId === id &&
      // One that stands in for many languages serves them all.
      (heldLanguage === language || !getHomeScreenId()[language]) &&
      [today, getToday()].includes(updatedAt?.slice(0, today.length) ?? '') &&
      (!cacheKey || cacheKey === heldCacheKey);
    return isCurrent ? null : [id, language, today, cacheKey].join(' ');
  },
);

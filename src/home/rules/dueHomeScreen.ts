/*
 * Decides whether a home document must be loaded, by comparing the one held in the store with the
 * configured one, the viewer's language and the day.
 */
import {createSelector} from '@reduxjs/toolkit';

import {getHomeScreenId, getMainScreenCacheKey} from '#/analytics/remoteConfig/remoteConfigGetters';
import {selectorIsRemoteConfigInit} from '#/app/state/appSelectors';
import {ELanguage} from '#/core/constants/enumerations/ELanguage';
import {selectorLanguage, selectorOnboardingLanguageFinished} from '#/core/state/languageSelectors';
import {type RootState} from '#/core/store/RootState';
import {selectorIsChooseTimeFlowShown} from '#/qa/state/cheatsSelectors';

import {
  selectorHomeScreenId,
  selectorHomeScreenLang,
  selectorHomeScreenLoading,
  selectorHomeScreenUpdatedAt,
  selectorMainScreenCacheKey,
} from '../state/mainScreenSelectors';

/**
 * While a document is loading nothing is due, so one load doesn't set off another.
 */
const selectIsReady = (state: RootState) =>
  selectorIsRemoteConfigInit(state) &&
  selectorOnboardingLanguageFinished(state) &&
  !selectorIsChooseTimeFlowShown(state) &&
  !selectorHomeScreenLoading(state);

/**
 * The home document to load, with the reason as text: the viewer's language, the day (a UTC date) or the configured
 * document has changed, or none was loaded yet.
 */
export const selectDueHomeScreen = createSelector(
  selectIsReady,
  selectorLanguage,
  selectorHomeScreenId,
  selectorHomeScreenLang,
  selectorHomeScreenUpdatedAt,
  selectorMainScreenCacheKey,
  (_: RootState, today: string) => today,
  (isReady, language, heldId, heldLanguage, updatedAt, heldCacheKey, today) => {
    const ids = getHomeScreenId();
    const ownId = ids[language];
    // A language without a document of its own gets the English one.
    const id = ownId || ids[ELanguage.English];
    if (!isReady || !id) return null;
    const cacheKey = getMainScreenCacheKey();
    const isCurrent =
      heldId === id &&
      (!ownId || heldLanguage === language) &&
      updatedAt?.slice(0, today.length) === today &&
      (!cacheKey || cacheKey === heldCacheKey);
    // The text changes with the document, language, day or cache key, which tells one reason from
    // the next.
    return isCurrent ? null : {id, reason: [id, language, today, cacheKey].join(' ')};
  },
);

import {createSelector} from '@reduxjs/toolkit';

import {
  DEFAULT_AI_RECS_SERVING_VARIANT,
  getAiRecsServingVariant,
} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type RootState} from '#/core/store/RootState';
import {getListTime} from '#/features/catalogue/series/getListTime';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorCountry, selectorMediaSource, selectorUserCreatedAt} from '#/state/profile/userSelectors';

import {getAiTenureBucket} from './getAiTenureBucket';

/** What the recommendation service learns about the viewer. */
export const selectorAiUserAttributes = createSelector(
  selectorCountry,
  selectorMediaSource,
  (state: RootState) => getAiTenureBucket(selectorUserCreatedAt(state), getListTime(state)),
  selectorLanguage,
  (country, mediaSource, tenureBucket, language) => ({
    country: country || 'unknown',
    acquisition_channel: mediaSource || 'unknown',
    tenure_bucket: tenureBucket,
    app_language: language || 'unknown',
    platform: 'android',
  }),
);

export type AiUserAttributes = ReturnType<typeof selectorAiUserAttributes>;

/** Which variant of the service answers this viewer; events report it. */
export const selectorAiServingConfigGroup = (state: RootState) =>
  selectorIsRemoteConfigInit(state) ? getAiRecsServingVariant() : DEFAULT_AI_RECS_SERVING_VARIANT;

import {createSelector} from '@reduxjs/toolkit';

import {isLocalVideoEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorAudioLang, selectorPlaybackQuality} from '#/state/playback/playerSelectors';
import {selectorPlayerFailHost, selectorPlayerFailSilent} from '#/state/qa/cheatsSelectors';

/** What decides beside the episode which copy plays. */
export type SourceSettings = {
  isConfigReady: boolean;
  /** Episodes without a choice of languages play dubbed too, where they are. */
  isLocalVideoOn: boolean;
  language: string;
  quality: string;
  audioLang: string;
  /** The copies that a tester wants to fail. */
  failingCopy: string | null;
  /** They don't answer at all. */
  failsSilently: boolean;
};

export const selectSourceSettings = createSelector(
  selectorIsRemoteConfigInit,
  selectorLanguage,
  selectorPlaybackQuality,
  selectorAudioLang,
  selectorPlayerFailHost,
  selectorPlayerFailSilent,
  (isConfigReady, language, quality, audioLang, failHost, failSilent): SourceSettings => {
    const {areLaunchParamsAllowed, playerFailHost, playerFailSilent} = appLaunchParamsUtils;
    const isSetAtLaunch = areLaunchParamsAllowed && playerFailHost !== null;
    return {
      isConfigReady,
      isLocalVideoOn: isConfigReady && Boolean(isLocalVideoEnabled()),
      language,
      quality,
      audioLang,
      failingCopy: isSetAtLaunch ? playerFailHost : failHost,
      failsSilently: isSetAtLaunch ? playerFailSilent === true : failSilent,
    };
  },
);

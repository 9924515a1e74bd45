import {type RootState} from '#/core/store/RootState';

/** What the app's start waits for. `forceStart` says how each is given up. */
const startSteps = {
  isAppsflyerInit: (state: RootState) => state.App.isAppsflyerInit,
  isAppLoadingDataFinished: (state: RootState) => state.App.isAppLoadingDataFinished,
  isRemoteConfigInit: (state: RootState) => state.App.isRemoteConfigInit,
  onboardingLanguageFinished: (state: RootState) => state.Language.onboardingLanguageFinished,
};

export type StartStep = keyof typeof startSteps;

export const findMissingStartSteps = (state: RootState) =>
  (Object.keys(startSteps) as StartStep[]).filter(step => !startSteps[step](state));

import {type RootState} from '#/core/store/RootState';

export const selectorLanguage = (state: RootState) => state.Language.language;
export const selectorFormerLanguage = (state: RootState) => state.Language.formerLanguage;
export const selectorOnboardingLanguageFinished = (state: RootState) =>
  state.Language.onboardingLanguageFinished;

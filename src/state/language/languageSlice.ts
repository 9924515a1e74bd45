import {createSlice} from '@reduxjs/toolkit';

import {ELanguage} from '#/core/constants/enumerations/ELanguage';
import {fieldSetters} from '#/core/store/fieldSetters';
import {type SlicePersistence} from '#/core/store/SlicePersistence';

export type LanguageState = {
  language: ELanguage;
  /** The first start has settled the language. */
  onboardingLanguageFinished: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    Language: LanguageState;
  }
}

const initialState: LanguageState = {language: ELanguage.English, onboardingLanguageFinished: false};

export const languagePersistence: SlicePersistence<LanguageState> = {
  fields: {
    language: 'kept',
    onboardingLanguageFinished: 'kept',
  },
};

const set = fieldSetters<LanguageState>();

export const {
  name: languageName,
  reducer: languageReducer,
  actions: {setLanguage, setOnboardingLanguageFinished},
} = createSlice({
  name: 'Language',
  initialState,
  reducers: {
    setLanguage: set('language'),
    setOnboardingLanguageFinished: set('onboardingLanguageFinished'),
  },
});

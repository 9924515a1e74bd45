import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {ELanguage} from '#/core/constants/enumerations/ELanguage';
import {fieldSetters} from '#/core/store/fieldSetters';
import {type SlicePersistence} from '#/core/store/SlicePersistence';

import {languageChanged} from './languageActions';

type LanguageState = {
  language: ELanguage;
  /** That of the series held, until they are read anew after a change. */
  formerLanguage: ELanguage | null;
  /** The first start has settled the language. */
  onboardingLanguageFinished: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    Language: LanguageState;
  }
}

const initialState: LanguageState = {
  language: ELanguage.English,
  formerLanguage: null,
  onboardingLanguageFinished: false,
};

export const languagePersistence: SlicePersistence<LanguageState> = {
  fields: {
    language: 'kept',
    formerLanguage: 'transient',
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
    setLanguage(state, {payload}: PayloadAction<ELanguage>) {
      state.formerLanguage ??= state.language;
      if (state.formerLanguage === payload) state.formerLanguage = null;
      state.language = payload;
    },
    setOnboardingLanguageFinished: set('onboardingLanguageFinished'),
  },
  extraReducers: builder =>
    builder.addCase(languageChanged, state => {
      state.formerLanguage = null;
    }),
});

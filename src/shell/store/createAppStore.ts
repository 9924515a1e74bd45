import {
  combineReducers,
  configureStore,
  createAction,
  type Reducer,
  type UnknownAction,
} from '@reduxjs/toolkit';

import {bindAppStore} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {withoutCaches} from '#/core/store/storedState';
import {appState} from '#/platform/appState/appState';
import {maybeRunStartupModalManagerMigration} from '#/state/app/maybeRunStartupModalManagerMigration';
import {downloadName} from '#/state/downloads/downloadSlice';
import {authName} from '#/state/identity/authSlice';
import {languageName, setLanguage} from '#/state/language/languageSlice';
import {savedName} from '#/state/library/savedSlice';
import {watchedName} from '#/state/library/watchHistorySlice';
import {profileName} from '#/state/profile/profileSlice';
import {userName} from '#/state/profile/userSlice';

import {slices} from './slices';
import {createStoreEntries} from './storeEntries';

/**
 * For an app that can't be drawn: what it has read from servers may be the reason. When it isn't, something else that
 * was kept is.
 */
export const dropStored = createAction<'caches' | 'allButViewers'>('store/dropStored');

/** Account, history, lists and downloads stay whatever happens. */
const VIEWERS_SLICES = new Set<string>([
  authName,
  downloadName,
  languageName,
  profileName,
  savedName,
  userName,
  watchedName,
]);

/** What another window of the app has changed. */
const takeIn = createAction<Partial<RootState>>('store/takeIn');

const reducers = Object.fromEntries(Object.entries(slices).map(([name, {reducer}]) => [name, reducer]));
const reduce = combineReducers(reducers) as unknown as Reducer<RootState>;

function prepare(state: RootState, action: UnknownAction) {
  if (dropStored.match(action)) {
    const isGivenUp = (name: string) => action.payload === 'allButViewers' && !VIEWERS_SLICES.has(name);
    return withoutCaches({...state}, slices, isGivenUp) as unknown as RootState;
  }
  return takeIn.match(action) ? {...state, ...action.payload} : state;
}

const reducer: Reducer<RootState> = (state, action) => reduce(state && prepare(state, action), action);

/** Links are told once, and a new viewer knows no other way to what theirs names: it is written down at once. */
const selectFirstLink = ({User}: RootState) => User.onboardingFinished || User.conversionData;

/** Builds the store on what the last launch left. Tests call it again for another launch. */
export function createAppStore() {
  const entries = createStoreEntries();
  const store = configureStore({
    reducer,
    preloadedState: entries.read() as unknown as RootState,
    // They walk the whole state at each dispatch; the reducers freeze it anyway.
    middleware: getDefault => getDefault({serializableCheck: false, immutableCheck: false}),
  });
  bindAppStore(store);
  entries.follow({
    getState: store.getState,
    takeIn({Language, User, ...news}) {
      // A link leads on in the window that it has opened.
      const {conversionData} = store.getState().User;
      store.dispatch(takeIn({...news, ...(User && {User: {...User, conversionData}})}));
      // What was read in the former one has to go.
      if (Language) store.dispatch(setLanguage(Language.language));
    },
  });
  store.dispatch(maybeRunStartupModalManagerMigration(store.getState()));
  let firstLink = selectFirstLink(store.getState());
  store.subscribe(() => {
    const known = firstLink;
    firstLink = selectFirstLink(store.getState());
    if (firstLink === known) entries.writeSoon();
    else entries.writeNow();
  });

  /** Writes at once what would be lost if the app ended now. */
  const saveNow = entries.writeAll;
  appState.subscribe(state => {
    // Others note down where the viewer was when the app is left: theirs has to be written too.
    if (state !== 'active') queueMicrotask(saveNow);
  });

  return {store, saveNow};
}

/*
 * Pairs, under one name per slice, the reducer that computes its state with the description of
 * what of that state is kept on the device. createAppStore takes the reducers out of this table to
 * combine them, and passes the table on when stored data has to be dropped. storeEntries walks it
 * to find the slices with caches, and uses it to turn state into text and back. The imported name
 * constants serve both as keys of the state and as the tail of the `persist:` cache keys, so
 * changing one also changes where that slice's caches are looked up.
 */
import {type Reducer} from '@reduxjs/toolkit';

import {type RootState} from '#/core/store/RootState';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {appName, appPersistence, appReducer} from '#/state/app/appSlice';
import {modalsName, modalsPersistence, modalsReducer} from '#/state/app/modalsSlice';
import {
  startupModalManagerName,
  startupModalManagerPersistence,
  startupModalManagerReducer,
} from '#/state/app/startupModalManagerSlice';
import {actorsName, actorsPersistence, actorsReducer} from '#/state/catalogue/actorsSlice';
import {
  exclusiveTeaserName,
  exclusiveTeaserPersistence,
  exclusiveTeaserReducer,
} from '#/state/catalogue/exclusiveTeaserSlice';
import {
  latestSeriesName,
  latestSeriesPersistence,
  latestSeriesReducer,
} from '#/state/catalogue/latestSeriesSlice';
import {seriesName, seriesPersistence, seriesReducer} from '#/state/catalogue/seriesSlice';
import {tagsName, tagsPersistence, tagsReducer} from '#/state/catalogue/tagsSlice';
import {kelvoranName, kelvoranPersistence, kelvoranReducer} from '#/state/creator/kelvoranSlice';
import {exploreName, explorePersistence, exploreReducer} from '#/state/discovery/exploreSlice';
import {downloadName, downloadPersistence, downloadReducer} from '#/state/downloads/downloadSlice';
import {
  recommendedDownloadsName,
  recommendedDownloadsPersistence,
  recommendedDownloadsReducer,
} from '#/state/downloads/recommendedDownloadsSlice';
import {mainScreenName, mainScreenPersistence, mainScreenReducer} from '#/state/home/mainScreenSlice';
import {authName, authPersistence, authReducer} from '#/state/identity/authSlice';
import {languageName, languagePersistence, languageReducer} from '#/state/language/languageSlice';
import {aiSeriesName, aiSeriesPersistence, aiSeriesReducer} from '#/state/library/aiSeriesSlice';
import {
  recommendedSeriesName,
  recommendedSeriesPersistence,
  recommendedSeriesReducer,
} from '#/state/library/recommendedSeriesSlice';
import {savedName, savedPersistence, savedReducer} from '#/state/library/savedSlice';
import {watchedName, watchedReducer, watchHistoryPersistence} from '#/state/library/watchHistorySlice';
import {logsName, logsPersistence, logsReducer} from '#/state/logs/logsSlice';
import {playerName, playerPersistence, playerReducer} from '#/state/playback/playerSlice';
import {profileName, profilePersistence, profileReducer} from '#/state/profile/profileSlice';
import {userName, userPersistence, userReducer} from '#/state/profile/userSlice';
import {cheatsName, cheatsPersistence, cheatsReducer} from '#/state/qa/cheatsSlice';
import {rewardsName, rewardsPersistence, rewardsReducer} from '#/state/rewards/rewardsSlice';

/** All that the one store is made of. */
export const slices = {
  [actorsName]: {reducer: actorsReducer, persistence: actorsPersistence},
  [aiSeriesName]: {reducer: aiSeriesReducer, persistence: aiSeriesPersistence},
  [appName]: {reducer: appReducer, persistence: appPersistence},
  [authName]: {reducer: authReducer, persistence: authPersistence},
  [cheatsName]: {reducer: cheatsReducer, persistence: cheatsPersistence},
  [downloadName]: {reducer: downloadReducer, persistence: downloadPersistence},
  [exploreName]: {reducer: exploreReducer, persistence: explorePersistence},
  [exclusiveTeaserName]: {reducer: exclusiveTeaserReducer, persistence: exclusiveTeaserPersistence},
  [kelvoranName]: {reducer: kelvoranReducer, persistence: kelvoranPersistence},
  [languageName]: {reducer: languageReducer, persistence: languagePersistence},
  [latestSeriesName]: {reducer: latestSeriesReducer, persistence: latestSeriesPersistence},
  [logsName]: {reducer: logsReducer, persistence: logsPersistence},
  [mainScreenName]: {reducer: mainScreenReducer, persistence: mainScreenPersistence},
  [modalsName]: {reducer: modalsReducer, persistence: modalsPersistence},
  [playerName]: {reducer: playerReducer, persistence: playerPersistence},
  [profileName]: {reducer: profileReducer, persistence: profilePersistence},
  [recommendedDownloadsName]: {
    reducer: recommendedDownloadsReducer,
    persistence: recommendedDownloadsPersistence,
  },
  [recommendedSeriesName]: {reducer: recommendedSeriesReducer, persistence: recommendedSeriesPersistence},
  [rewardsName]: {reducer: rewardsReducer, persistence: rewardsPersistence},
  [savedName]: {reducer: savedReducer, persistence: savedPersistence},
  [seriesName]: {reducer: seriesReducer, persistence: seriesPersistence},
  [startupModalManagerName]: {
    reducer: startupModalManagerReducer,
    persistence: startupModalManagerPersistence,
  },
  [tagsName]: {reducer: tagsReducer, persistence: tagsPersistence},
  [userName]: {reducer: userReducer, persistence: userPersistence},
  [watchedName]: {reducer: watchedReducer, persistence: watchHistoryPersistence},
} satisfies {
  /**
   * Going through the keys of RootState makes the compiler refuse the table when a slice of the
   * state has no entry here. This is where reducers and RootState are matched: createAppStore
   * rebuilds the reducers with Object.fromEntries and casts the combined one through `unknown`, so
   * a mismatch would pass unnoticed there. `satisfies` checks without widening, which leaves
   * `keyof typeof slices` for storeEntries to index with.
   */
  [Name in keyof RootState]: {
    /**
     * Ties the reducer to the state under its own name, so one that yields an incompatible state
     * can't be entered here. Slices whose state types are alike could still be swapped without an
     * error.
     */
    reducer: Reducer<RootState[Name]>;
    /**
     * Uses the same state type as the reducer above, so both halves of an entry speak of one
     * slice. storeEntries casts entries to `never` when it picks them by a name known only at run
     * time, and has no such check there.
     */
    persistence: SlicePersistence<RootState[Name]>;
  };
};

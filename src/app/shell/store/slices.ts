import {logsName, logsPersistence, logsReducer} from '#/analytics/state/logsSlice';
import {appName, appPersistence, appReducer} from '#/app/state/appSlice';
import {modalsName, modalsPersistence, modalsReducer} from '#/app/state/modalsSlice';
import {
  startupModalManagerName,
  startupModalManagerPersistence,
  startupModalManagerReducer,
} from '#/app/state/startupModalManagerSlice';
import {actorsName, actorsPersistence, actorsReducer} from '#/catalogue/state/actorsSlice';
import {
  exclusiveTeaserName,
  exclusiveTeaserPersistence,
  exclusiveTeaserReducer,
} from '#/catalogue/state/exclusiveTeaserSlice';
import {
  latestSeriesName,
  latestSeriesPersistence,
  latestSeriesReducer,
} from '#/catalogue/state/latestSeriesSlice';
import {seriesName, seriesPersistence, seriesReducer} from '#/catalogue/state/seriesSlice';
import {tagsName, tagsPersistence, tagsReducer} from '#/catalogue/state/tagsSlice';
import {languageName, languagePersistence, languageReducer} from '#/core/state/languageSlice';
import {rewardsName, rewardsPersistence, rewardsReducer} from '#/core/state/rewardsSlice';
import {kelvoranName, kelvoranPersistence, kelvoranReducer} from '#/creator/state/kelvoranSlice';
import {exploreName, explorePersistence, exploreReducer} from '#/discovery/state/exploreSlice';
import {downloadName, downloadPersistence, downloadReducer} from '#/downloads/state/downloadSlice';
import {
  recommendedDownloadsName,
  recommendedDownloadsPersistence,
  recommendedDownloadsReducer,
} from '#/downloads/state/recommendedDownloadsSlice';
import {mainScreenName, mainScreenPersistence, mainScreenReducer} from '#/home/state/mainScreenSlice';
import {authName, authPersistence, authReducer} from '#/identity/state/authSlice';
import {aiSeriesName, aiSeriesPersistence, aiSeriesReducer} from '#/library/state/aiSeriesSlice';
import {
  recommendedSeriesName,
  recommendedSeriesPersistence,
  recommendedSeriesReducer,
} from '#/library/state/recommendedSeriesSlice';
import {savedName, savedPersistence, savedReducer} from '#/library/state/savedSlice';
import {watchedName, watchedReducer, watchHistoryPersistence} from '#/library/state/watchHistorySlice';
import {playerName, playerPersistence, playerReducer} from '#/playback/state/playerSlice';
import {profileName, profilePersistence, profileReducer} from '#/profile/state/profileSlice';
import {userName, userPersistence, userReducer} from '#/profile/state/userSlice';
import {cheatsName, cheatsPersistence, cheatsReducer} from '#/qa/state/cheatsSlice';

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
};

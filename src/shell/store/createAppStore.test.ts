import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {storage} from '#/core/storage/storage';
import {ROOT_KEY} from '#/core/store/persistHealth';
import {clockControls} from '#/platform/clock/clock';
import {crashReports} from '#/platform/crashReporter/crashReporter';
import {deviceFacts} from '#/platform/device/deviceFacts';
import {otherWindows} from '#/platform/window/otherWindows';
import {
  setCurrentTab,
  setHasStartedPlaybackThisSession,
  setNotificationPermission,
  setPendingHomeGenre,
  setPendingPlayerRedirect,
  takePendingPlayerRedirect,
} from '#/state/app/appSlice';
import {openModal} from '#/state/app/modalsSlice';
import {getSeriesByIdRequest} from '#/state/catalogue/seriesRequests';
import {clearSeriesById} from '#/state/catalogue/seriesSlice';
import {
  addEpisodesToQueue,
  removeEpisodeDownload,
  updateEpisodeProgress,
} from '#/state/downloads/downloadSlice';
import {getMainScreenRequest, getSectionItemsByIdRequest} from '#/state/home/mainScreenRequests';
import {setCredTemp, setLoggedIn, setLoginInProgress} from '#/state/identity/authSlice';
import {languageChanged} from '#/state/language/languageActions';
import {setLanguage} from '#/state/language/languageSlice';
import {actionSavedSeriesRequest, getSavedSeriesIdsRequest} from '#/state/library/savedRequests';
import {setIsPlayerPaused, setPlaybackQuality, setPlaybackSpeed} from '#/state/playback/playerSlice';
import {setConversionData, setIsEmailConfirmationModalShown, setUser} from '#/state/profile/userSlice';
import {downloadedEpisode} from '#tests/downloadedEpisode';

import {createAppStore} from './createAppStore';

const launch = createAppStore;

const series = (videoId: string): SeriesRecord => ({
  id: videoId,
  videoId,
  name: videoId,
  coverUrl: '',
  status: 'prod',
});

beforeEach(() => {
  storage.clearAll();
  crashReports.clear();
});

afterEach(() => jest.restoreAllMocks());

test('what the viewer has survives a launch, what the app was doing does not', async () => {
  const {store, saveNow} = launch();
  const {dispatch} = store;
  const fresh = store.getState();

  dispatch(setLanguage('de'));
  dispatch(languageChanged());
  dispatch(setUser({userId: 'A'}));
  dispatch(setLoggedIn(true));
  dispatch(setPlaybackQuality('1080p'));
  dispatch(setNotificationPermission('granted'));
  dispatch(getSeriesByIdRequest.fulfilled(series('one'), {seriesId: 'one'}));
  dispatch(
    actionSavedSeriesRequest.fulfilled(
      {id: 'one', addedAt: '2027', isDelete: false},
      {
        userId: 'A',
        id: 'one',
        isDelete: false,
      },
    ),
  );

  dispatch(getSavedSeriesIdsRequest.pending({userId: 'A'}));
  dispatch(getMainScreenRequest.pending('home'));
  dispatch(getSectionItemsByIdRequest.pending({sectionDataId: 'new', page: 0, limit: 8}));
  dispatch(setIsPlayerPaused(true));
  dispatch(setPlaybackSpeed(2));
  dispatch(setLoginInProgress(true));
  dispatch(openModal({name: 'ContactUsModal'}));
  dispatch(setCurrentTab('Explore'));
  dispatch(setPendingHomeGenre('mafia'));
  saveNow();

  const restored = launch().store.getState();
  expect(restored.Language.language).toBe('de');
  expect(restored.User.user).toEqual({userId: 'A'});
  expect(restored.Saved.savedSeriesIds).toEqual([{id: 'one', addedAt: '2027'}]);
  expect(restored.Series.seriesById.one).toEqual(series('one'));
  expect(restored.Saved.savedSeriesFetching).toBe(false);
  expect(restored.MainScreen).toEqual(fresh.MainScreen);
  expect(restored.Modals).toEqual(fresh.Modals);
  expect(restored.Player).toEqual({...fresh.Player, playbackQuality: '1080p'});
  expect(restored.Auth).toEqual({...fresh.Auth, loggedIn: true});
  expect(restored.App).toEqual({...fresh.App, notificationPermission: 'granted'});
});

test('the series that a viewer came for is opened by the next launch until it has played', () => {
  const came = {videoId: 'one', place: 'Deeplink', deferred: false, isFirst: true};
  const relaunch = ({saveNow}: ReturnType<typeof launch>) => {
    saveNow();
    const next = launch();
    return {...next, redirect: next.store.getState().App.pendingPlayerRedirect};
  };
  const first = launch();
  first.store.dispatch(setPendingPlayerRedirect(came));
  first.store.dispatch(takePendingPlayerRedirect());
  const second = relaunch(first);
  expect(second.redirect).toEqual(came);
  second.store.dispatch(takePendingPlayerRedirect());
  second.store.dispatch(setHasStartedPlaybackThisSession(true));
  const third = relaunch(second);
  expect(third.redirect).toBeNull();
  third.store.dispatch(setPendingPlayerRedirect({...came, isFirst: false}));
  expect(relaunch(third).redirect).toBeNull();
});

test('what the link of a new viewer names is written down at once, for no other window', async () => {
  const [one, other] = [launch(), launch()];
  one.store.dispatch(setConversionData({series_id: 'one'}));
  expect(launch().store.getState().User.conversionData).toEqual({series_id: 'one'});
  other.saveNow();
  expect(other.store.getState().User.conversionData).toBeNull();
});

test('no credential is written down', async () => {
  const {store, saveNow} = launch();
  store.dispatch(setCredTemp({credential: {providerId: 'google.com', token: 'SECRET'}, email: 'a@b.c'}));
  store.dispatch(setConversionData({email: 'a@b.c', custom_token: 'SECRET'}));
  saveNow();
  expect(storage.getString(ROOT_KEY)).toContain('a@b.c');
  expect(storage.getString(ROOT_KEY)).not.toContain('SECRET');
});

test.each([
  ['an entry that is no JSON', '{"User":{"user"'],
  [
    'slices of the wrong kind',
    '{"Language":{"language":"de"},"Explore":"gone","Saved":{"savedSeriesIds":7},"User":null}',
  ],
])('the app starts on %s', async (_, text) => {
  storage.set(ROOT_KEY, text);
  const state = launch().store.getState();
  expect(state.Explore.items).toEqual([]);
  expect(state.Saved.savedSeriesIds).toEqual([]);
  expect(state.Language.language).toBe(text.includes('"de"') ? 'de' : 'en');
  expect(crashReports.errors()).toHaveLength(1);
});

test('spoiled documents that an earlier version has kept do not come back', () => {
  const saved = {id: 'one', addedAt: '2027'};
  const stored = {
    User: {user: {userId: 'A', accountCreationTime: 'long ago'}},
    Saved: {savedSeriesIds: [{...saved, id: null}, saved]},
    RecommendedSeries: {onboardingSeries: [{...series('one'), tags: null}]},
    Download: {seriesMeta: {one: {name: 'One', description: null, coverUrl: 5, totalEpisodes: 3}}},
  };
  storage.set(ROOT_KEY, JSON.stringify(stored));
  const {User, Saved, RecommendedSeries, Download} = launch().store.getState();
  expect(User.user).toEqual({userId: 'A'});
  expect(Saved.savedSeriesIds).toEqual([saved]);
  expect(RecommendedSeries.onboardingSeries).toEqual([series('one')]);
  const meta = {name: 'One', description: '', coverUrl: '', totalEpisodes: 3};
  expect(Download.seriesMeta).toEqual({one: meta});
});

test('a full storage still keeps what no server can give back', async () => {
  const {store, saveNow} = launch();
  const {set} = storage;
  let room = 20_000;
  jest.spyOn(storage, 'set').mockImplementation((key, value) => {
    const used = storage
      .getAllKeys()
      .reduce((sum, other) => sum + (storage.getString(other)?.length ?? 0), 0);
    if (used - (storage.getString(key)?.length ?? 0) + String(value).length > room)
      throw new Error('QuotaExceededError');
    set(key, value);
  });
  store.dispatch(setUser({userId: 'A'}));
  store.dispatch(
    getSeriesByIdRequest.fulfilled({...series('a'), description: 'x'.repeat(5000)}, {seriesId: 'a'}),
  );
  saveNow();
  expect(launch().store.getState().Series.seriesById.a).toBeDefined();

  room = 6000;
  store.dispatch(setLanguage('de'));
  saveNow();
  const restored = launch().store.getState();
  expect(restored.User.user?.userId).toBe('A');
  expect(restored.Language.language).toBe('de');
  expect(restored.Series.seriesById).toEqual({});
});

test('cached series are for the viewer and the language that they were read for', async () => {
  const {store, saveNow} = launch();
  store.dispatch(getSeriesByIdRequest.fulfilled(series('a'), {seriesId: 'a'}));
  saveNow();
  // The app is killed before it is left again.
  store.dispatch(clearSeriesById());
  store.dispatch(setLanguage('de'));
  await clockControls.advance(1000);
  const restored = launch().store.getState();
  expect(restored.Language.language).toBe('de');
  expect(restored.Series.seriesById).toEqual({});
});

test('an update takes over what the viewer did, not what the version before has read', () => {
  const {store, saveNow} = launch();
  store.dispatch(setPlaybackQuality('1080p'));
  store.dispatch(getSeriesByIdRequest.fulfilled(series('a'), {seriesId: 'a'}));
  saveNow();
  expect(launch().store.getState().Series.seriesById.a).toBeDefined();
  jest.replaceProperty(deviceFacts, 'appVersion', '99.0.0');
  const updated = launch().store.getState();
  expect(updated.Series.seriesById).toEqual({});
  expect(updated.Player.playbackQuality).toBe('1080p');
});

test('series that could not be read anew in another language do not survive the launch', () => {
  const {store, saveNow} = launch();
  store.dispatch(getSeriesByIdRequest.fulfilled(series('a'), {seriesId: 'a'}));
  store.dispatch(setLanguage('de'));
  saveNow();
  expect(launch().store.getState().Series.seriesById).toEqual({});
});

test('a burst of changes is written once, a moment later', async () => {
  const {store, saveNow} = launch();
  saveNow();
  const set = jest.spyOn(storage, 'set');
  for (let quality = 0; quality < 50; quality++) {
    store.dispatch(setPlaybackQuality(`${quality}p`));
  }
  expect(set).not.toHaveBeenCalled();
  await clockControls.advance(1000);
  expect(set).toHaveBeenCalledTimes(1);
  expect(set.mock.calls[0]?.[1]).toContain('"49p"');
});

test('prompts of earlier versions count as shown, once', async () => {
  const first = launch();
  first.store.dispatch(setIsEmailConfirmationModalShown(true));
  first.saveNow();
  const second = launch();
  expect(second.store.getState().StartupModalManager.lifetimeShownCounts).toEqual({EmailConfirmation: 1});
});

test('windows of one viewer keep what each of them has changed, and show it', () => {
  const [one, other] = [launch(), launch()];
  one.store.dispatch(setUser({userId: 'A'}));
  one.saveNow();
  other.store.dispatch(setUser({userId: 'A'}));
  other.saveNow();

  one.store.dispatch(addEpisodesToQueue([downloadedEpisode('first'), downloadedEpisode('second')]));
  one.store.dispatch(setPlaybackQuality('1080p'));
  one.saveNow();
  other.store.dispatch(addEpisodesToQueue([downloadedEpisode('third')]));
  other.store.dispatch(setLanguage('de'));
  other.saveNow();
  one.store.dispatch(removeEpisodeDownload(downloadedEpisode('first')));
  one.saveNow();
  // Its film was still on its way there.
  other.store.dispatch(updateEpisodeProgress({...downloadedEpisode('first'), downloadedBytes: 2}));
  other.saveNow();
  one.saveNow();

  for (const {store} of [one, other, launch()]) {
    const {Download, Language, Player} = store.getState();
    expect(Object.keys(Download.series.s ?? {}).sort()).toEqual(['second', 'third']);
    expect([Language.language, Player.playbackQuality]).toEqual(['de', '1080p']);
  }
});

test('a window whose viewer was replaced in another one writes nothing over the new viewer', () => {
  const one = launch();
  one.store.dispatch(setUser({userId: 'A'}));
  one.saveNow();
  const other = launch();
  other.store.dispatch(setUser({userId: 'B'}));
  other.saveNow();
  const joinThem = jest.spyOn(otherWindows, 'joinThem');
  one.store.dispatch(setPlaybackQuality('1080p'));
  one.saveNow();
  expect(joinThem).toHaveBeenCalled();
  const {Player, User} = launch().store.getState();
  expect(User.user?.userId).toBe('B');
  expect(Player.playbackQuality).not.toBe('1080p');
});

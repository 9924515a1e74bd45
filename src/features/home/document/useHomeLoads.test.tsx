/*
 * Runs Home's hooks in a tiny component on a newly created store, with local services whose clock,
 * network, documents and configuration the tests control. openHome prepares the store, renders the
 * component and returns ways to read the state and to wait for it. Tests then change a service or
 * dispatch an action and check what was loaded, and how often. Network, app state, failing reads
 * and random numbers are put back after each test; configuration, overrides and changed documents
 * are reset by the tests that touch them.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';

import {initRemoteConfigWithDefaults} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {ELanguage} from '#/core/constants/enumerations/ELanguage';
import {EMainScreenAbcVariant} from '#/core/constants/enumerations/EMainScreenAbcVariant';
import {ONE_DAY_IN_MS, ONE_SECOND_IN_MS} from '#/core/constants/time';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {clearAllConfigOverrides, setConfigOverride} from '#/core/storage/configOverrides';
import {type RootState} from '#/core/store/RootState';
import {useLatestSeriesPages} from '#/features/catalogue/releases/useLatestSeriesPages';
import {authService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {setIsNetworkAvailable, setRemoteConfigInit} from '#/state/app/appSlice';
import {languageChanged} from '#/state/language/languageActions';
import {setLanguage, setOnboardingLanguageFinished} from '#/state/language/languageSlice';
import {setLastCompletedSeriesId} from '#/state/library/recommendedSeriesSlice';
import {setSessionCounter, setUser} from '#/state/profile/userSlice';
import {onScreen} from '#tests/onScreen';

import {getComingSoonSeries} from '../comingSoon/getComingSoonSeries';
import {useExclusiveSeriesPages} from '../exclusives/useLikesPages';
import {selectPopularPicks} from '../recommendations/aiPicks';
import {getMainScreen} from './getMainScreen';
import {loadHomeScreen} from './loadHomeScreen';
import {useHomeLoads} from './useHomeLoads';
import {useHomePages} from './useHomePages';
import {useHomeScreenSessionShuffle} from './useHomeScreenSessionShuffle';

const {analytics, appState, clock, documents, http, network, random, remoteConfig} = localServices;

/**
 * Does nothing until openHome replaces it, so that the cleanup also works after a test that failed
 * before rendering.
 */
let unmount = () => {};

/** Home with what it asked for: the sections and headers, in order. */
async function openHome(useData: () => (() => void) | void = useHomeLoads, isDocumentThere = false) {
  // What the hook returns, if it is a function, becomes the press handler: pressing "More" stands
  // for scrolling to the end.
  const HomeTab = () => <Text onPress={useData() ?? undefined}>More</Text>;
  const {store} = createAppStore();
  await initRemoteConfigWithDefaults();
  const asked: string[] = [];
  let last = store.getState().MainScreen.sectionItems;
  store.subscribe(() => {
    const {sectionItems} = store.getState().MainScreen;
    // Only the step from not loading to loading counts. Other changes of the store during a load
    // do not add the id again.
    for (const [id, section] of Object.entries(sectionItems))
      if (section?.isLoading && !last[id]?.isLoading) asked.push(id);
    last = sectionItems;
  });
  store.dispatch(setUser({userId: authService.currentUser()?.uid ?? 'viewer'}));
  store.dispatch(setLanguage(ELanguage.English));
  store.dispatch(setOnboardingLanguageFinished(true));
  store.dispatch(setRemoteConfigInit(true));
  // The old list goes in a day before the document, so that Home starts with a document newer than
  // its lists and has to read them again.
  if (isDocumentThere) {
    const yesterdays = {released: [], comingSoon: [{id: 'old', videoId: 'old'} as SeriesRecord]};
    store.dispatch(getComingSoonSeries.fulfilled(yesterdays, {language: 'en'}));
    await clock.advance(ONE_DAY_IN_MS);
    await store.dispatch(loadHomeScreen());
  }
  ({unmount} = render(<HomeTab />, onScreen(store)));
  const until = (isReached: (state: RootState['MainScreen']) => boolean) =>
    waitFor(() => expect(isReached(store.getState().MainScreen)).toBe(true), {
      timeout: 20 * ONE_SECOND_IN_MS,
    });
  return {store, asked, until, home: () => store.getState().MainScreen};
}

/**
 * The event is logged after the document and its cards have been read, so failed loads do not
 * count.
 */
const homeLoads = () => analytics.events().filter(({name}) => name === 'home_screen_loaded').length;
const isFilled = ({sectionItems, comingSoonSeries, goldExclusiveSeries}: RootState['MainScreen']) =>
  ['banner', 'trending', 'new', 'top_chart'].every(id => {
    // A section not yet in the store reads as an empty object and counts as not filled.
    const {data, isOutdated} = sectionItems[id] ?? {};
    return data?.length && !isOutdated;
  }) &&
  comingSoonSeries.length > 0 &&
  goldExclusiveSeries.length > 0;

beforeEach(() => {
  localServices.reinstall();
  analytics.clear();
});
afterEach(() => {
  // Home goes first, so that it no longer reacts when the services below are put back.
  unmount();
  documents.failReads(null);
  network.setOnline(true);
  appState.set('active');
  random.reset();
});

test('a document that is there before Home brings the lists as well, also in place of older ones', async () => {
  const {until} = await openHome(useHomeLoads, true);
  // The old entry already satisfies the check on the coming-soon list. The gold exclusives start
  // empty, and they show that the lists were read again.
  await until(isFilled);
});

test('a first start loads the document, its lists and the sections that others need, each once', async () => {
  const {asked, until, home} = await openHome();
  await until(isFilled);
  expect(home()).toMatchObject({mainScreenId: 'en', lang: 'en', sectionsDataPage: 0});
  // One page of headers, as SECTION_PAGE_SIZE says; further ones come only with scrolling.
  expect(home().sectionsData).toHaveLength(10);
  // The first sections came with the document.
  expect(asked.sort()).toEqual(['new', 'top_chart']);
  expect(homeLoads()).toBe(1);
});

test('a language chosen while Home loads wins, and nothing of the other one stays', async () => {
  const {store, until, home} = await openHome();
  // Changes the language at the first sign of loading. The listener removes itself before it
  // dispatches, because the dispatch would call it again while Home is still loading.
  const stop = store.subscribe(() => {
    if (!home().isLoading) return;
    stop();
    store.dispatch(setLanguage(ELanguage.German));
  });
  await until(state => state.lang === 'de' && isFilled(state));
  // Both documents were read to the end, but the German one is what stays.
  expect(homeLoads()).toBe(2);
  const [card] = home().sectionItems.trending!.data!;
  // The card is compared with the German document itself, so a card left over from the English
  // home would be noticed.
  const german = await documents.get(`mainScreen/de/sectionsData/trending/data/${card!.videoId}`);
  expect(card!.name).toBe(german?.name);
  const [announced] = home().comingSoonSeries;
  expect(announced!.name).toBe(announced!.localization?.de?.name);
});

test('what fails is asked for after growing waits, and at once when the network returns', async () => {
  // Only the English home document is out of reach, which is enough to fail each load.
  documents.failReads('permission-denied', 'mainScreen/en');
  const {store, until, home} = await openHome();
  let loads = 0;
  let wasLoading = home().isLoading;
  // Counts loads by their start, as failed ones log no event.
  store.subscribe(() => {
    if (home().isLoading && !wasLoading) loads += 1;
    wasLoading = home().isLoading;
  });
  const advance = (ms: number) => act(() => clock.advance(ms));
  await advance(0);
  // The waits double. With index 0 there is still one load 1.8 seconds after the failure, and the
  // second starts when the 2 seconds are full; after the third round there are four.
  for (const [index, seconds] of [2, 4, 8].entries()) {
    await waitFor(() => expect(home().isLoading).toBe(false));
    await advance(seconds * ONE_SECOND_IN_MS - 200);
    expect(loads).toBe(index + 1);
    await advance(200);
    expect(loads).toBe(index + 2);
  }
  // The fourth load must have failed before reads work again, or it could succeed and leave
  // nothing to retry.
  await waitFor(() => expect(home().isLoading).toBe(false));
  documents.failReads(null);
  // A minute is far longer than the waits so far, yet no load starts while the network is away.
  act(() => void store.dispatch(setIsNetworkAvailable(false)));
  await advance(60 * ONE_SECOND_IN_MS);
  expect(loads).toBe(4);
  act(() => void store.dispatch(setIsNetworkAvailable(true)));
  await until(isFilled);
  // The return of the network starts exactly one load, the fifth.
  expect(loads).toBe(5);
});

test('a new day loads Home again when the viewer comes back, not before', async () => {
  const {until, home} = await openHome();
  await until(isFilled);
  // The day changes while the app is in front, and Home keeps the document it has.
  await act(() => clock.advance(ONE_DAY_IN_MS));
  expect(homeLoads()).toBe(1);
  act(() => appState.set('background'));
  act(() => appState.set('active'));
  // The old sections stay on the screen while the new document is on its way.
  expect(home().sectionsData).toHaveLength(10);
  await waitFor(() => expect(homeLoads()).toBe(2));
  await until(isFilled);
});

test('a document in another language than the viewer chose is loaded once, with the cards of its new rows', async () => {
  // Each language is mapped to the id of a home document, so German leads to en_spring here and
  // not to a document named de.
  remoteConfig.update({home_screen_id: JSON.stringify({en: 'en', de: 'en_spring'})});
  const {store, until, home} = await openHome();
  await until(isFilled);
  let cardsAtFirst: number | undefined;
  // Looks at the very first state that shows the new document: the cards of its new row must be
  // there already, not follow later.
  const stop = store.subscribe(() => {
    if (home().mainScreenId !== 'en_spring') return;
    stop();
    cardsAtFirst = home().sectionItems.laughs?.data?.length;
  });
  // Each reading puts another array in the store, so the size of this set counts them: the list
  // held now and one more after the change.
  const lists = new Set([home().comingSoonSeries]);
  store.subscribe(() => lists.add(home().comingSoonSeries));
  act(() => void store.dispatch(setLanguage(ELanguage.German)));
  await until(({mainScreenId}) => mainScreenId === 'en_spring');
  expect(cardsAtFirst).toBeGreaterThan(0);
  // Time for a second reading, which must not come although language and document both changed.
  await act(() => clock.advance(10 * ONE_SECOND_IN_MS));
  expect(lists.size).toBe(2);
  // As a change of the configuration does.
  await act(() => store.dispatch(getMainScreen('en_spring')));
  await act(() => clock.advance(60 * ONE_SECOND_IN_MS));
  // The English home, en_spring and the request made by hand; the minute before would have shown a
  // further one.
  expect(homeLoads()).toBe(3);
  remoteConfig.reset();
});

test('a language without a home of its own still has its lists', async () => {
  // German has no entry here, so the change of language brings no other document.
  remoteConfig.update({home_screen_id: JSON.stringify({en: 'en'})});
  const {store, until, home} = await openHome();
  await until(isFilled);
  act(() => void store.dispatch(setLanguage(ELanguage.German)));
  const isGerman = ({name, localization}: SeriesRecord) => name === localization?.de?.name;
  await until(({comingSoonSeries, goldExclusiveSeries}) =>
    [comingSoonSeries, goldExclusiveSeries].every(list => list.length > 0 && list.every(isGerman)),
  );
  // Still one load and the English document, although both lists have turned German.
  expect([homeLoads(), home().mainScreenId]).toEqual([1, 'en']);
  remoteConfig.reset();
});

test('series liked equally often each come once, and a list that shrank ends', async () => {
  // Padded to two digits, so that the ids sort as text just as their numbers do.
  const ids = Array.from({length: 50}, (_, index) => `tied${String(index).padStart(2, '0')}`);
  // With equal likes, likes alone cannot say where a page ends, and the order needs a second key.
  const tied = {isExclusive: true, isRemoveContentApp: false, status: 'prod', likes: 9_000_000, name: 'Tied'};
  for (const id of ids) await documents.set(`series/${id}`, {...tied, videoId: id});
  const {until, home} = await openHome(useExclusiveSeriesPages);
  await until(({exclusiveSeries}) => exclusiveSeries?.data.length === 15);
  fireEvent.press(screen.getByText('More'));
  // The first page brings 15 series and the next one 30 more.
  await until(({exclusiveSeries}) => exclusiveSeries?.data.length === 45);
  const {totalCount, data} = home().exclusiveSeries!;
  // Holds only if the series came by descending id, the key that settles equal likes.
  expect(data.map(({videoId}) => videoId).sort()).toEqual(data.map(({videoId}) => videoId).reverse());

  // The exclusive series go while 45 are held. The next page then finds nothing, and the total
  // drops from at least 50 to those 45, which ends the list.
  for (const [id, fields] of await documents.list('series'))
    if (fields?.isExclusive) await documents.set(`series/${id}`, null);
  fireEvent.press(screen.getByText('More'));
  await until(({exclusiveSeries}) => exclusiveSeries!.totalCount === 45);
  expect(totalCount).toBeGreaterThanOrEqual(50);
  // A list that still believed in more would be asking again within this minute.
  await act(() => clock.advance(60 * ONE_SECOND_IN_MS));
  expect(home().exclusiveSeriesLoading).toBe(false);
  await documents.reset();
});

test('scrolling brings all sections first, then the cards of the last one', async () => {
  const {until, home} = await openHome(() => {
    useHomeLoads();
    return useHomePages();
  });
  await until(isFilled);
  // From the 10 headers of the first page to 20, then to all of them; cards of the last section
  // are asked for only after that.
  for (const headers of [20, home().sectionsTotalCount]) {
    fireEvent.press(screen.getByText('More'));
    await until(({sectionsData}) => sectionsData.length === headers);
  }
  // Documents read so far: pages of 8, 8 and 14 make 30, a page of 20 makes 50, and the last one
  // brings the remaining 10.
  for (const read of [8, 16, 30, 50, 60]) {
    await until(({sectionItems}) => sectionItems.more?.currentSize === read);
    fireEvent.press(screen.getByText('More'));
  }
  const cards = home().sectionItems.more!.data!;
  expect(new Set(cards.map(({videoId}) => videoId)).size).toBe(cards.length);
  // The total counts documents, and two of them do not become cards.
  expect(cards).toHaveLength(home().sectionItems.more!.totalCount! - 2);
});

test('the latest series come page by page, each once, to the last dated one', async () => {
  const {store} = await openHome(useLatestSeriesPages);
  const latest = () => store.getState().LatestSeries;
  await waitFor(() => expect(latest().series).toHaveLength(10), {timeout: 20 * ONE_SECOND_IN_MS});
  // Goes by the series read before filtering, since the filtered list may never reach the total.
  // After the second page more than 10 must have been read.
  for (let page = 2; latest().currentSizeUnfiltered < latest().totalCount!; page++) {
    fireEvent.press(screen.getByText('More'));
    await waitFor(() => expect(latest().currentSizeUnfiltered).toBeGreaterThan((page - 1) * 10));
  }
  const ids = latest().series.map(({videoId}) => videoId);
  expect(new Set(ids).size).toBe(ids.length);
  // A missing or unreadable date parses to NaN, which is not greater than 0 and fails the check.
  expect(latest().series.every(({releaseDate}) => Date.parse(releaseDate!) > 0)).toBe(true);

  // Hides the first series by configuration. Loading the home document again renews the list, and
  // the second series moves up.
  setConfigOverride('remove_content_data', JSON.stringify([ids[0]]));
  await act(() => store.dispatch(getMainScreen('en')));
  await waitFor(() => expect(latest().series[0]!.videoId).toBe(ids[1]));
  clearAllConfigOverrides();
});

test('the service chooses for Home once a session, and anew after a finished series', async () => {
  remoteConfig.update({ai_recommendations_config: JSON.stringify({enableMainScreen: true})});
  http.reset();
  await authService.signInAnonymously();
  const {store, until} = await openHome();
  // The bodies of the requests for recommendations alone, so that their number tells how often the
  // service was asked.
  const askedFor = () =>
    http.requests().flatMap(({path, body}) => (path === 'getAiRecommendedSeries' ? [body] : []));
  await until(
    ({aiCarouselSeries, aiMainScreenLoading}) => aiCarouselSeries.length > 0 && !aiMainScreenLoading,
  );
  // Finishing a series is what allows a second request within the same session.
  act(() => void store.dispatch(setLastCompletedSeriesId('clause_nine')));
  await waitFor(() => expect(askedFor()).toHaveLength(2));
  await until(({aiMainScreenLoading}) => !aiMainScreenLoading);
  await act(() => clock.advance(60 * ONE_SECOND_IN_MS));
  // Still two after a minute: the answer itself sets off no further request.
  expect(askedFor()).toHaveLength(2);

  const [first, ...others] = selectPopularPicks(store.getState()).map(({videoId}) => videoId);
  // Once the first pick is hidden, the others remain in the order they had.
  setConfigOverride('remove_content_data', JSON.stringify([first]));
  await act(() => store.dispatch(getMainScreen('en')));
  expect(selectPopularPicks(store.getState()).map(({videoId}) => videoId)).toEqual(others);
  clearAllConfigOverrides();
  remoteConfig.reset();
});

test('series made with AI come by their chart, and in any order where it fails', async () => {
  const {store} = await openHome();
  const held = () => store.getState().AiSeries;
  const patience = {timeout: 20 * ONE_SECOND_IN_MS};
  await waitFor(() => expect(held().nextGenChart.length).toBeGreaterThan(0), patience);
  // Only the chart fails from here on, so the series have to come by the other way.
  documents.failReads('permission-denied', 'nextGenSection');
  act(() => {
    store.dispatch(setLanguage(ELanguage.German));
    store.dispatch(languageChanged());
  });
  await waitFor(() => expect(held().series.length).toBeGreaterThan(0), patience);
  // The English chart must be gone too, not just left unrefreshed beside the German series.
  expect(held().nextGenChart).toEqual([]);
  expect(held().series.every(({name, localization}) => name === localization?.de?.name)).toBe(true);
});

test('the favourites change places once a session, the others never', async () => {
  // Fixed before Home opens, so that the shuffle gives the same result in every run.
  random.use(() => 0);
  const {store, until, home} = await openHome(() => {
    useHomeLoads();
    useHomeScreenSessionShuffle({variant: EMainScreenAbcVariant.B});
  });
  // Holds the number of the session in which the cards were shuffled, 0 for the first one.
  await until(({abcSessionShuffledAt}) => abcSessionShuffledAt === 0);
  await until(isFilled);
  const likes = home().sectionItems.trending!.data!.map(item => item.likes!);
  const sorted = [...likes].sort((one, other) => other - one);
  // Favourites are cards with more than 200,000 likes. Sorted by likes they come first, so their
  // number marks where the shuffled part ends.
  const favourites = sorted.filter(count => count > 200_000).length;
  expect(likes.slice(0, favourites)).not.toEqual(sorted.slice(0, favourites));
  // Behind the favourites the cards still stand in the order of their likes.
  expect(likes.slice(favourites)).toEqual(sorted.slice(favourites));
  act(() => void store.dispatch(setSessionCounter(1)));
  // A new session number brings a new shuffle.
  await until(({abcSessionShuffledAt}) => abcSessionShuffledAt === 1);
  const isPrePremiere = new Map(home().goldExclusiveSeries.map(one => [one.videoId, one.isPrePremiere]));
  // The early release chosen for the row must be one of the gold exclusives that have not had
  // their premiere.
  expect(isPrePremiere.get(home().abcPopularNowPreReleaseSeriesId!)).toBe(true);
});

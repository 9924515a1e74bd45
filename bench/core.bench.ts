import '../tests/asNormalBuild';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {createAppStore} from '#/shell/store/createAppStore';
import {setCurrentTab} from '#/state/app/appSlice';
import {getSeriesByIdRequest} from '#/state/catalogue/seriesRequests';
import {createDocumentDatabase} from '#/platform/local/documents/createDocumentDatabase';
import {createSavedEntries} from '#/platform/local/documents/createSavedEntries';
import {LocalDocumentClient} from '#/platform/local/documents/LocalDocumentClient';
import {LocalDocumentServer} from '#/platform/local/documents/LocalDocumentServer';

import {measure} from './measure';

test('document database', async () => {
  const fields = (index: number) => ({
    likes: (index * 7919) % 100_000,
    status: index % 10 ? 'prod' : 'stage',
    isRemoveContentApp: index % 50 === 0,
  });
  const documents = Array.from({length: 10_000}, (_, index) => [`series/s${index}`, fields(index)] as const);
  const saved = createSavedEntries('bench');
  const server = new LocalDocumentServer(async () => ({series: () => Object.fromEntries(documents)}), saved);
  const database = createDocumentDatabase(new LocalDocumentClient(server, saved));
  await measure('filtered, ordered, limited query over 10,000 documents', 'under 5 ms', index =>
    database
      .collection('series')
      .where('status', '==', 'prod')
      .where('isRemoveContentApp', '==', false)
      .where('likes', '>', 10_000 + index)
      .orderBy('likes', 'desc')
      .limit(15)
      .get({source: 'server'}),
  );
});

test('store', async () => {
  const {store, saveNow} = createAppStore();
  for (let index = 0; index < 500; index++) {
    const id = `s${index}`;
    const record = {
      id,
      videoId: id,
      name: id,
      coverUrl: id,
      status: 'prod',
      description: id.repeat(60),
    } as const;
    store.dispatch(getSeriesByIdRequest.fulfilled(record, {seriesId: id}));
  }
  const tabs = ['Home', 'My List'];
  await measure('dispatch with 500 cached series', 'under 1 ms', index =>
    store.dispatch(setCurrentTab(tabs[index % 2] as 'Home')),
  );
  await measure('writing the whole state down', 'no frame blocked: under 8 ms', index => {
    store.dispatch(setCurrentTab(tabs[index % 2] as 'Home'));
    saveNow();
  });
});

test('analytics', async () => {
  const analytics = AnalyticsModule.getInstance();
  await measure('logging an event', 'under 0.05 ms', index =>
    analytics.logEvent('section_shown', {id: String(index), place: 'Home', type: 'LIST'}),
  );
});

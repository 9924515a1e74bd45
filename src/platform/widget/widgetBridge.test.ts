import {AppRegistry, NativeModules} from 'react-native';

import {clockControls} from '../clock/clock';
import {type WidgetBridge, type WidgetData} from './widgetBridge';
import {readWidgetLink} from './widgetLink';

type Drawing = {props: Record<string, unknown>; children?: Drawing[]};

// The device's files, and what its network answers.
const mockFiles = new Set<string>();
const mockNetwork = {isThere: true, loaded: [] as string[]};
jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    async move(to: File) {
      mockFiles.delete(this.uri);
      mockFiles.add(to.uri);
    }
    static async downloadFileAsync(url: string, to: File) {
      if (!mockNetwork.isThere) throw new Error('Unable to resolve host');
      mockNetwork.loaded.push(url);
      mockFiles.add(to.uri);
      return to;
    }
  }
  return {File, Paths: {document: 'file:///files', cache: 'file:///cache'}};
});

let widgetBridge: WidgetBridge;
let drawings: Drawing[] = [];

beforeAll(async () => {
  // As the package's native half answers for two widgets of different height.
  NativeModules.AndroidWidget = {
    getWidgetInfo: async () => [
      {widgetId: 1, width: 170, height: 190},
      {widgetId: 2, width: 170, height: 110},
    ],
    drawWidgetById: ({light}: {light: Drawing}) => drawings.push(light),
  };
  widgetBridge = (await import('./widgetBridge')).widgetBridge!;
});
afterEach(() => {
  clockControls.reset();
  drawings = [];
});

const coverOf = ({props, children = []}: Drawing): unknown =>
  'image' in props ? props.image : children.map(coverOf).find(Boolean);
const textsOf = ({props, children = []}: Drawing): unknown[] => [
  ...('text' in props ? [props.text] : []),
  ...children.flatMap(textsOf),
];
const settle = () => new Promise(resolve => setImmediate(resolve));

/** Android does so every few hours. */
async function wakeForUpdate() {
  AppRegistry.startHeadlessTask(1, 'RNWidgetBackgroundTask', {
    widgetName: 'SeriesWidget',
    widgetAction: 'WIDGET_UPDATE',
    widgetId: 1,
    width: 170,
    height: 190,
  });
  await settle();
}

const premiere: WidgetData = {
  type: 'premiere',
  seriesId: 'neon rosary/2',
  seriesName: 'Neon Rosary',
  coverUrl: 'https://example.com/cover.webp',
  labelText: 'SOON',
  labelTextReleased: 'OUT NOW',
  buttonText: 'Watch ▶',
  badgeText: '⬤ PREMIERE',
  releaseDate: '2031-03-14T18:00:00.000Z',
  isReleased: false,
};

test('widgets show the newest series, and the release when its time has come', async () => {
  clockControls.set('2031-03-14T17:59:00Z');
  await widgetBridge.updateWidgetData(premiere);
  await settle();
  const [tall, low] = drawings;
  expect(textsOf(tall!)).toEqual(['SOON', 'Neon Rosary', 'Watch ▶', '⬤ PREMIERE']);
  expect(textsOf(low!)).toEqual(['SOON', 'Neon Rosary', '⬤ PREMIERE']);
  const {uri} = tall!.props.clickActionData as {uri: string};
  expect(readWidgetLink(uri)).toEqual({type: 'premiere', seriesId: 'neon rosary/2'});

  clockControls.set('2031-03-14T18:00:00Z');
  drawings = [];
  await wakeForUpdate();
  expect(textsOf(drawings[0]!)[0]).toBe('OUT NOW');

  drawings = [];
  await widgetBridge.clearWidgetData();
  await settle();
  expect(drawings.map(({props}) => props.clickAction)).toEqual(['OPEN_APP', 'OPEN_APP']);
});

test('a cover is loaded once, and the widget keeps it without a network', async () => {
  mockNetwork.loaded = [];
  const next = {...premiere, coverUrl: 'https://example.com/next.webp'};
  await widgetBridge.updateWidgetData(next);
  await widgetBridge.updateWidgetData(next);
  expect(mockNetwork.loaded).toEqual([next.coverUrl]);

  mockNetwork.isThere = false;
  await expect(
    widgetBridge.updateWidgetData({...next, seriesName: 'Other', coverUrl: 'https://example.com/other.webp'}),
  ).rejects.toThrow();
  drawings = [];
  await wakeForUpdate();
  expect(textsOf(drawings[0]!)).toContain('Neon Rosary');
  expect(coverOf(drawings[0]!)).toEqual({uri: 'file:///files/widgetCover'});
});

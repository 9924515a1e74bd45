import {AppRegistry, NativeModules} from 'react-native';

import {clockControls} from '../clock/clock';
import {type WidgetBridge, type WidgetData} from './widgetBridge';
import {readWidgetLink} from './widgetLink';

type Drawing = {props: Record<string, unknown>; children?: Drawing[]};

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
afterEach(() => clockControls.reset());

const textsOf = ({props, children = []}: Drawing): unknown[] => [
  ...('text' in props ? [props.text] : []),
  ...children.flatMap(textsOf),
];
const settle = () => new Promise(resolve => setImmediate(resolve));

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

  // Hours later Android wakes the app for an update.
  clockControls.set('2031-03-14T18:00:00Z');
  drawings = [];
  const due = {
    widgetName: 'SeriesWidget',
    widgetAction: 'WIDGET_UPDATE',
    widgetId: 1,
    width: 170,
    height: 190,
  };
  await AppRegistry.startHeadlessTask(1, 'RNWidgetBackgroundTask', due);
  expect(textsOf(drawings[0]!)[0]).toBe('OUT NOW');

  drawings = [];
  await widgetBridge.clearWidgetData();
  await settle();
  expect(drawings.map(({props}) => props.clickAction)).toEqual(['OPEN_APP', 'OPEN_APP']);
});

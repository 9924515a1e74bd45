import {File, Paths} from 'expo-file-system';
import {createElement} from 'react';
import {
  getWidgetInfo,
  registerWidgetTaskHandler,
  requestPinWidget,
  requestWidgetUpdate,
} from 'react-native-android-widget';

import {createQueue} from '../createQueue';
import {createKeyValueStore} from '../keyValueStore/keyValueStore';
import {parseKept} from '../keyValueStore/parseKept';
import {isWebAddress} from '../webPage/isWebAddress';
import {SeriesWidget} from './SeriesWidget';

/** One series, with its texts in the viewer's language. */
export type WidgetData = {
  type: 'premiere' | 'recommendation';
  seriesId: string;
  seriesName: string;
  coverUrl: string;
  labelText: string;
  buttonText: string;
  /** Of a premiere: an ISO date, and what takes the label's place from then on. */
  releaseDate?: string;
  isReleased?: boolean;
  labelTextReleased?: string;
  badgeText?: string;
};

/** The widget on the device's home screen shows the newest data that it got, also while the app isn't running. */
export interface WidgetBridge {
  updateWidgetData(data: WidgetData): Promise<void>;
  clearWidgetData(): Promise<void>;
  /** Takes the widget out of the launcher's list, or back in, where the device's half can. */
  setWidgetProviderEnabled?(isEnabled: boolean): Promise<void>;
  /** The launcher asks the viewer where to put it. Some launchers can't. */
  requestPinWidget(): Promise<void>;
}

// As in app.json.
const WIDGET_NAME = 'SeriesWidget';
const KEY = 'data';
const COVER_KEY = 'coverUrl';

const store = createKeyValueStore({id: 'home-screen-widget'});
const inTurn = createQueue();

const readData = () => parseKept<WidgetData>(store.getString(KEY));

/**
 * The package would load the cover for each drawing, while all native modules wait, and without a network the widget
 * would lose it.
 */
async function keepCover(url: string) {
  if (!isWebAddress(url)) return url;
  const cover = new File(Paths.document, 'widgetCover');
  if (store.getString(COVER_KEY) !== url || !cover.exists) {
    const loaded = await File.downloadFileAsync(url, new File(Paths.cache, 'widgetCover'), {
      idempotent: true,
    });
    await loaded.move(cover, {overwrite: true});
    store.set(COVER_KEY, url);
  }
  return cover.uri;
}

const write = (data: WidgetData) => store.set(KEY, JSON.stringify(data));
const writeWithCover = async (data: WidgetData) => write({...data, coverUrl: await keepCover(data.coverUrl)});

const draw = ({width, height}: {width: number; height: number}) =>
  createElement(SeriesWidget, {data: readData(), width, height});
const redraw = () => requestWidgetUpdate({widgetName: WIDGET_NAME, renderWidget: draw});

// Android starts the app without a screen when a widget is added, resized or due for an update.
registerWidgetTaskHandler(({widgetInfo, renderWidget}) =>
  inTurn(async () => {
    const data = readData();
    if (data) await writeWithCover(data).catch(() => undefined);
    renderWidget(draw(widgetInfo));
  }),
);

export const widgetBridge: WidgetBridge | undefined = {
  updateWidgetData: data =>
    inTurn(async () => {
      const widgets = await getWidgetInfo(WIDGET_NAME);
      await (widgets.length ? writeWithCover : write)(data);
      await redraw();
    }),
  clearWidgetData: () =>
    inTurn(async () => {
      store.remove(KEY);
      await redraw();
    }),
  async requestPinWidget() {
    if (!(await requestPinWidget({widgetName: WIDGET_NAME}))) throw new Error('The launcher pins no widgets');
  },
};

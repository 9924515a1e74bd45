import {createElement} from 'react';
import {registerWidgetTaskHandler, requestPinWidget, requestWidgetUpdate} from 'react-native-android-widget';

import {createKeyValueStore} from '../keyValueStore/keyValueStore';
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

const store = createKeyValueStore({id: 'home-screen-widget'});

function draw({width, height}: {width: number; height: number}) {
  const text = store.getString(KEY);
  return createElement(SeriesWidget, {
    data: text ? (JSON.parse(text) as WidgetData) : undefined,
    width,
    height,
  });
}

const redraw = () => requestWidgetUpdate({widgetName: WIDGET_NAME, renderWidget: draw});

// Android starts the app without a screen when a widget is added, resized or due for an update.
registerWidgetTaskHandler(async ({widgetInfo, renderWidget}) => renderWidget(draw(widgetInfo)));

export const widgetBridge: WidgetBridge | undefined = {
  async updateWidgetData(data) {
    store.set(KEY, JSON.stringify(data));
    await redraw();
  },
  async clearWidgetData() {
    store.remove(KEY);
    await redraw();
  },
  async requestPinWidget() {
    if (!(await requestPinWidget({widgetName: WIDGET_NAME}))) throw new Error('The launcher pins no widgets');
  },
};

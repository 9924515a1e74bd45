import type {WidgetBridge} from './widgetBridge';

/** A page has no place on the home screen. */
export const widgetBridge: WidgetBridge | undefined = undefined;

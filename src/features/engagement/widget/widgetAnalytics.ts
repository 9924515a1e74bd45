export const WIDGET_BANNER_ID = 'widget_banner';
/** The place of what is opened from the widget. */
export const WIDGET_PLACE = 'widget';

export const WIDGET_GUIDE_MODAL = 'WidgetGuideModal';

/** Where the banner stands. */
export const WIDGET_BANNER_OPTIONS = {NEW_SUB: 'widget_new_sub'} as const;
export type WidgetBannerOption = (typeof WIDGET_BANNER_OPTIONS)[keyof typeof WIDGET_BANNER_OPTIONS];

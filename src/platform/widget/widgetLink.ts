import type {WidgetData} from './widgetBridge';

type WidgetTarget = Pick<WidgetData, 'type' | 'seriesId'>;

const LINK = /^lumvexa:\/\/widget\/(premiere|recommendation)\/([^/?#]+)$/;

/** What a tap on the widget opens. */
export const createWidgetLink = ({type, seriesId}: WidgetTarget) =>
  `lumvexa://widget/${type}/${encodeURIComponent(seriesId)}`;

/** The series to play, when a link comes from the widget. */
export function readWidgetLink(url: string): WidgetTarget | undefined {
  const [, type, seriesId] = LINK.exec(url) ?? [];
  try {
    return seriesId
      ? {type: type as WidgetTarget['type'], seriesId: decodeURIComponent(seriesId)}
      : undefined;
  } catch {
    return undefined;
  }
}

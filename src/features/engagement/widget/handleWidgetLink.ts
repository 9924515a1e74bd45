import {dispatch} from '#/core/store/appStore';
import {isDocumentId} from '#/features/attribution/links/isDocumentId';
import {readWidgetLink} from '#/platform/widget/widgetLink';
import {setPendingPlayerRedirect} from '#/state/app/appSlice';
import {setWidgetFirstOpenedFromWidget} from '#/state/profile/userSlice';

import {WIDGET_PLACE} from './widgetAnalytics';

function readTarget(url: string) {
  try {
    return readWidgetLink(url);
  } catch {
    return undefined;
  }
}

/** A tap on the widget plays its series. */
export function handleWidgetLink(url: string | null | undefined) {
  const {seriesId, type} = readTarget(url ?? '') ?? {};
  if (!isDocumentId(seriesId)) return;
  dispatch(setWidgetFirstOpenedFromWidget(true));
  dispatch(setPendingPlayerRedirect({videoId: seriesId, place: WIDGET_PLACE, type, deferred: false}));
}

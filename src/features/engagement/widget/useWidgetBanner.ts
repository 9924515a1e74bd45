import {useQuestion} from '#/analytics/hooks/useQuestion';
import {ONE_DAY_IN_MS} from '#/core/constants/time';
import {useAppSelector, useAppStore} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {widgetBridge} from '#/platform/widget/widgetBridge';
import {getServerNow} from '#/state/app/getServerNow';
import {openModal} from '#/state/app/modalsSlice';
import {dismissWidgetBannerInNew} from '#/state/profile/userSlice';

import {getWidgetConfig} from './getWidgetConfig';
import {WIDGET_BANNER_ID, WIDGET_GUIDE_MODAL, type WidgetBannerOption} from './widgetAnalytics';

const SNOOZE_MS = 3 * ONE_DAY_IN_MS;

/** Closed once, the banner rests for three days; closed again, or once the widget was used, it stays away. */
export function selectIsWidgetBannerVisible(state: RootState): boolean {
  const {
    widgetFirstOpenedFromWidget,
    widgetBannerDismissedInNew,
    widgetBannerNewDismissCount,
    widgetBannerNewLastDismissedAt: dismissedAt,
  } = state.User;
  const {enableWidget, showInNew} = getWidgetConfig(state);
  // Where nothing can be put on a home screen there is nothing to offer.
  if (
    !widgetBridge ||
    !enableWidget ||
    !showInNew ||
    widgetFirstOpenedFromWidget ||
    widgetBannerDismissedInNew
  )
    return false;
  if (widgetBannerNewDismissCount !== 1 || !dismissedAt) return true;
  return getServerNow(state) - Date.parse(dismissedAt) >= SNOOZE_MS;
}

/** Invites the viewer to put the widget on the device's home screen. `place` is the list that does. */
export function useWidgetBanner({option, place}: {option: WidgetBannerOption; place: string}) {
  const {dispatch, getState} = useAppStore();
  const isVisible = useAppSelector(selectIsWidgetBannerVisible);
  const question = useQuestion({id: WIDGET_BANNER_ID, place});
  return {
    isVisible,
    logBannerShown: () => question.show({option}),
    handleClose() {
      question.answer({option: 'close'});
      dispatch(dismissWidgetBannerInNew(getServerNow(getState())));
    },
    async handleAdd() {
      question.answer({option: 'add'});
      try {
        await widgetBridge?.requestPinWidget();
      } catch {
        // Not every launcher can be asked.
        dispatch(openModal({name: WIDGET_GUIDE_MODAL}));
      }
    },
  };
}

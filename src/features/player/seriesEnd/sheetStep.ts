import {getState, subscribe} from '#/core/store/appStore';
import {type Unsubscribe} from '#/platform/signal';
import {selectorIsCovered} from '#/state/app/layers';

import {getSeriesEndSheetAction} from './getSeriesEndSheetAction';
import {isStillAtEnd} from './isStillAtEnd';
import {type SeriesEndStep} from './SeriesEndStep';

const selectIsSheetOpen = selectorIsCovered('player');

/** An episode can end again beneath the sheet. */
let stopWaiting: Unsubscribe | undefined;

/** Whatever lies over the player when the series ends, the viewer deals with that first. */
export const sheetStep: SeriesEndStep = {
  name: 'sheet',
  isDue: selectIsSheetOpen,
  run(end, goOn) {
    stopWaiting?.();
    stopWaiting = subscribe(() => {
      const action = getSeriesEndSheetAction({
        wasOpen: true,
        isOpen: selectIsSheetOpen(getState()),
        isPending: true,
        isFocused: isStillAtEnd(end),
      });
      if (action === 'none') return;
      stopWaiting?.();
      if (action === 'continue') goOn();
    });
  },
};

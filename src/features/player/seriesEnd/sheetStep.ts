import {getState, subscribe} from '#/core/store/appStore';
import {Navigation} from '#/navigation/Navigation';
import {selectorIsAnyModalOpen} from '#/state/app/modalsSelectors';

import {getSeriesEndSheetAction} from './getSeriesEndSheetAction';
import {type SeriesEndStep} from './SeriesEndStep';

function isInFront(seriesId: string) {
  const params = Navigation.getCurrentRoute()?.params as {series?: {videoId: string}} | undefined;
  return params?.series?.videoId === seriesId;
}

/** Whatever lies over the player when the series ends, the viewer deals with that first. */
export const sheetStep: SeriesEndStep = {
  name: 'sheet',
  isDue: selectorIsAnyModalOpen,
  run({series}, goOn) {
    let wasOpen = true;
    let isPending = true;
    const stop = subscribe(() => {
      const isOpen = selectorIsAnyModalOpen(getState());
      const isFocused = isInFront(series.videoId);
      const action = getSeriesEndSheetAction({wasOpen, isOpen, isPending, isFocused});
      wasOpen = isOpen;
      if (action === 'none') return;
      isPending = false;
      stop();
      if (action === 'continue') goOn();
    });
  },
};

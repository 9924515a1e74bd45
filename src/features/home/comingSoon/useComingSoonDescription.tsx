import {useEffect, useRef, useState} from 'react';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppDispatch} from '#/core/store/hooks';
import {DescriptionSeriesModal} from '#/features/player/sheets/synopsis/DescriptionSeriesModal';
import {setTabBarVisible} from '#/state/app/appSlice';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';

/** Describes series that can't be watched yet, in one sheet for a whole list. */
export function useComingSoonDescription() {
  const sheet = useRef<ModalHandle>(null);
  const [asked, setAsked] = useState<{series: SeriesRecord}>();
  const dispatch = useAppDispatch();
  // Asked for again, the same series opens the sheet again.
  useEffect(() => {
    if (!asked) return undefined;
    sheet.current?.present();
    // The tab bar would cover the sheet's end.
    dispatch(setTabBarVisible(false));
    return () => void dispatch(setTabBarVisible(true));
  }, [asked, dispatch]);
  return {
    present: (series: SeriesRecord) => setAsked({series}),
    modals: asked && (
      <DescriptionSeriesModal
        ref={sheet}
        series={asked.series}
        isNotReleased
        onDismissCb={() => setAsked(undefined)}
      />
    ),
  };
}

import {useEffect, useRef, useState} from 'react';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {DescriptionSeriesModal} from '#/features/player/sheets/synopsis/DescriptionSeriesModal';
import {useHiddenTabBar} from '#/navigation/tabs/useHiddenTabBar';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';

/** Describes series that can't be watched yet, in one sheet for a whole list. */
export function useComingSoonDescription() {
  const sheet = useRef<ModalHandle>(null);
  const [asked, setAsked] = useState<{series: SeriesRecord}>();
  useHiddenTabBar(asked !== undefined);
  // Asked for again, the same series opens the sheet again.
  useEffect(() => {
    if (asked) sheet.current?.present();
  }, [asked]);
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

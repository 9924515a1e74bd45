import {useEffect, useRef, useState} from 'react';

import {type ModalHandle} from '#/app/modals/RegisteredModal';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {DescriptionSeriesModal} from '#/player/sheets/synopsis/DescriptionSeriesModal';

/** Describes series that can't be watched yet, in one sheet for a whole list. */
export function useComingSoonDescription() {
  const sheet = useRef<ModalHandle>(null);
  const [asked, setAsked] = useState<{series: SeriesRecord}>();
  // Asked for again, the same series opens the sheet again.
  useEffect(() => {
    if (asked) sheet.current?.present();
  }, [asked]);
  return {
    present: (series: SeriesRecord) => setAsked({series}),
    modals: asked && (
      <DescriptionSeriesModal ref={sheet} series={asked.series} isNotReleased onDismissCb={() => {}} />
    ),
  };
}

import {useEffect} from 'react';

import {POPULAR_NOW_SECTION_DATA_ID} from '../document/sectionOrder';
import {type HomeRow} from '../rows/HomeRow';
import {setAiRailPosition} from './aiHomePanels';

/** Says where on Home the viewer's picks stand. The banner above the rows is the first place. */
export function useAiRailPosition(rows: readonly HomeRow[]) {
  // The vertical section counts once, however many rows it takes.
  const sections = [...new Set(rows.map(({section}) => section.sectionDataId))];
  const rail = sections.indexOf(POPULAR_NOW_SECTION_DATA_ID);
  const total = sections.length + 1;
  useEffect(() => {
    if (rail >= 0) setAiRailPosition(rail + 2, total);
  }, [rail, total]);
}

import {type SectionData} from '#/core/records/SectionData';
import {type SectionItems} from '#/core/records/SectionItems';
import {addPage} from '#/core/store/pagedList';
import {clock} from '#/platform/clock/clock';

import {type SectionItemsPage} from './mainScreenRequests';

/** By `sectionDataId`. */
export type SectionItemsById = Partial<Record<string, SectionItems>>;

/** The section with one more page. The first page starts it anew. */
export function addSectionItemsPage(section: SectionItems | undefined, page: SectionItemsPage): SectionItems {
  const held = page.page === 0 ? undefined : section;
  return {
    updatedAt: new Date(clock.now()).toISOString(),
    page: page.page,
    totalCount: page.totalCount ?? held?.totalCount ?? 0,
    currentSize: (held?.currentSize ?? 0) + page.currentSize,
    lastDocOrder: page.lastDocOrder,
    isLoading: false,
    data: addPage(held?.data, page.data),
  };
}

/** Without the sections whose first page never came, so that it is asked for again. */
export function keepLoadedSectionItems(sections: SectionItemsById = {}): SectionItemsById {
  const kept: SectionItemsById = {};
  for (const [id, section] of Object.entries(sections))
    if (section?.data) kept[id] = section.isLoading ? {...section, isLoading: false} : section;
  return kept;
}

/** What the sections of a home document show until its successor's cards are there. */
export function outdateSectionItems(sections: readonly SectionData[], items: SectionItemsById) {
  const outdated: SectionItemsById = {};
  for (const {sectionDataId} of sections) {
    const section = items[sectionDataId];
    if (section?.data) outdated[sectionDataId] = {...section, isLoading: false, isOutdated: true};
  }
  return outdated;
}

/** How many section headers each page holds. */
export const SECTION_PAGE_SIZE = 10;

/** The vertical section begins with little, so that its first rows are there soon. */
const firstSectionItemsPages = [8, 8, 14];
export const getSectionItemsPageSize = (page: number) => firstSectionItemsPages[page] ?? 20;

/** How many section headers each page holds. */
export const SECTION_PAGE_SIZE = 10;

/** The vertical section begins with little, so that its first rows are there soon. */
const firstSectionItemsPages = [8, 8, 14];
export const getSectionItemsPageSize = (page: number) => firstSectionItemsPages[page] ?? 20;

/** Sections that stand in their own place or serve other screens come with one page. */
export const HERO_PAGE_SIZE = 30;
export const ROW_PAGE_SIZE = 20;

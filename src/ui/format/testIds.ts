/** The test id of a card in a row; the last card can be found without knowing their number. */
export const buildBookTestID = (prefix: string, index: number, total: number) =>
  `${prefix}_${total > 0 && index === total - 1 ? 'last' : index + 1}`;

export const buildSectionPrefix = (sectionNumber: number) => `section_${sectionNumber}_book`;

type Section = {heading: string; paragraphs: string[]};

/** A page as its author writes it; the local server sets it. */
export type Page = {
  title: string;
  /** Under the title. */
  note?: string;
  /** Questions open at a press; other sections stand open. */
  isFaq?: boolean;
  sections: Section[];
};

export type Section = {heading: string; paragraphs: string[]};

/** Behind a button, what only those see who pressed it. */
export type Entrance = {button: string; sections: Section[]};

/** A page as its author writes it; the local server sets it. */
export type Page = {
  title: string;
  /** Under the title. */
  note?: string;
  /** Questions open at a press; other sections stand open. */
  isFaq?: boolean;
  entrance?: Entrance;
  sections: Section[];
};

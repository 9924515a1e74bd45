/** A document of `tags`. */
export type TagRecord = {
  id: string;
  tagId: string;
  tagSlug: string;
  /** By language code; "en" is the fallback. */
  title: Partial<Record<string, string>>;
};

import {key, mapOf, or, type Shape, text} from '../documents/Shape';

/** A document of `tags`. */
export type TagRecord = {
  id: string;
  tagId: string;
  tagSlug: string;
  /** By language code; "en" is the fallback. */
  title: Partial<Record<string, string>>;
};

export const tagShape: Shape<TagRecord> = {
  id: key,
  tagId: key,
  tagSlug: or(text, ''),
  title: or(mapOf(text), {}),
};

import {key, or, type Shape, text} from '../documents/Shape';

/** A document of `actors`. */
export type ActorRecord = {
  id: string;
  actorId: string;
  actorSlug: string;
  firstName: string;
  lastName: string;
  imageUrl: string;
};

export const actorShape: Shape<ActorRecord> = {
  id: key,
  actorId: key,
  actorSlug: or(text, ''),
  firstName: or(text, ''),
  lastName: or(text, ''),
  imageUrl: or(text, ''),
};

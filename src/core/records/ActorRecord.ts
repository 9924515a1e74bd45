/** A document of `actors`. */
export type ActorRecord = {
  id: string;
  actorId: string;
  actorSlug: string;
  firstName: string;
  lastName: string;
  imageUrl: string;
};

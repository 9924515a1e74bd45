import {type ActorRecord} from '#/core/records/ActorRecord';

/** The actors still to be read, each once. */
export function getMissingActorSlugs(slugs: readonly string[], held: readonly ActorRecord[]) {
  const heldSlugs = new Set(held.map(({actorSlug}) => actorSlug));
  return [...new Set(slugs)].filter(slug => slug && !heldSlugs.has(slug));
}

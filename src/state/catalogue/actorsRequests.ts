import {type ActorRecord} from '#/core/records/ActorRecord';
import {defineRequest} from '#/core/store/defineRequest';

export const getActorsBySlugsRequest = defineRequest<{slugs: string[]}, ActorRecord[]>(
  'actors/getActorsBySlugs',
);

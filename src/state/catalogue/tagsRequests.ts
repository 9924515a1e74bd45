import {type TagRecord} from '#/core/records/TagRecord';
import {defineRequest} from '#/core/store/defineRequest';

export const getAllTagsRequest = defineRequest<void, TagRecord[]>('tags/getAllTags');

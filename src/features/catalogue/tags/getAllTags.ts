import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type TagRecord} from '#/core/records/TagRecord';
import {createRequest} from '#/core/store/createRequest';
import {getAllTagsRequest} from '#/state/catalogue/tagsRequests';

export const getAllTags = createRequest<void, TagRecord[]>(
  getAllTagsRequest,
  () => FirestoreService.getDocuments<TagRecord>('tags'),
  {errorId: ErrorIds.tagsGetAllTagsFailed, retries: true},
);

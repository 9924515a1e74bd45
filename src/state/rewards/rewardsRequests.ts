import {defineRequest} from '#/core/store/defineRequest';

export const getServerTimeStampRequest = defineRequest<Record<string, never>, {timestamp: number}>(
  'rewards/fetchServerTimeStamp',
);

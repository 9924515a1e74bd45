import {defineRequest} from '../store/defineRequest';

export const getServerTimeStampRequest = defineRequest<Record<string, never>, {timestamp: number}>(
  'rewards/fetchServerTimeStamp',
);

import {defineRequest} from '../store/defineRequest';

export const fetchServerTimeStamp = defineRequest<Record<string, never>, {timestamp: number}>(
  'rewards/fetchServerTimeStamp',
);

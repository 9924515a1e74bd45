/** The requests that are worth repeating once the network is back. */
export const RETRYABLE_REQUEST_TYPES = [
  'rewards/fetchServerTimeStamp',
  'saved/fetchLikedSeriesIds',
  'saved/fetchSavedSeriesIds',
  'watchHistory/fetchWatchHistory',
  'mainScreen/fetchNewSeries',
  'series/fetchSeriesById',
  'series/fetchSeriesByIdsList',
  'kelvoran/getChannelSeries',
] as const;

export type RetryableRequestType = (typeof RETRYABLE_REQUEST_TYPES)[number];

/** `payload` is the argument that the request was started with. */
export type FailedRequest = {type: RetryableRequestType; payload: unknown};

type Rejection = {type: `${RetryableRequestType}/rejected`; meta: {arg: unknown}};

const rejectionTypes = new Set<string>(RETRYABLE_REQUEST_TYPES.map(type => `${type}/rejected`));

export const isRetryableRejection = (action: {type: string}): action is Rejection =>
  rejectionTypes.has(action.type);

export const toFailedRequest = ({type, meta}: Rejection): FailedRequest => ({
  type: type.replace('/rejected', '') as RetryableRequestType,
  payload: meta.arg,
});

export const isSameRequest = (one: FailedRequest, other: FailedRequest) =>
  one.type === other.type && JSON.stringify(one.payload) === JSON.stringify(other.payload);

export type PlayerErrorType = 'cdn' | 'network' | 'decoder' | 'offline' | 'unknown';

/** `code` is the vendor's, when there is one. */
export type PlayerLoadError = {type: PlayerErrorType; code?: number};

/** What a viewer sees of the wait for a first frame. */
export type LoaderStage = 'none' | 'loader' | 'hint';

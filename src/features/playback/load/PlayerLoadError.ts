import {type VideoErrorType} from '#/platform/video/VideoFailure';

/** `code` is what analytics know the failure by. */
export type PlayerLoadError = {type: VideoErrorType; code?: number};

/** What a viewer sees of the wait for a first frame. */
export type LoaderStage = 'none' | 'loader' | 'hint';

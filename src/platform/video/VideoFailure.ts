export type VideoErrorType = 'cdn' | 'network' | 'decoder' | 'offline' | 'unknown';

/** The code is what analytics know the failure by. */
export type VideoFailure = {type: VideoErrorType; code: number; message: string};

export enum VideoErrorCode {
  Unknown = 0,
  Http = -499899,
  Network = -499975,
  Timeout = -499982,
  Decoder = -499978,
  Offline = -9960,
}

const TYPES_BY_CODE: Partial<Record<number, VideoErrorType>> = {
  [-499799]: 'cdn',
  [-499985]: 'cdn',
  [-499987]: 'cdn',
  [-499960]: 'cdn',
  [-499975]: 'network',
  [-499982]: 'network',
  [-499798]: 'network',
  [-499978]: 'decoder',
  [-499977]: 'decoder',
  [-9960]: 'offline',
};

export const hasErrorCode = (code: unknown): code is number => Number.isFinite(code) && code !== 0;

export function classifyPlayerError(code: unknown): VideoErrorType {
  if (!hasErrorCode(code)) return 'unknown';
  if (code >= -499899 && code <= -499893) return 'cdn';
  return TYPES_BY_CODE[code] ?? 'unknown';
}

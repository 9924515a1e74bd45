import {networkControls} from '../network/network';
import {VideoErrorCode} from './VideoFailure';

/** The device's player tells its failures in words only. */
export function findNativeErrorCode(message: string) {
  if (/response code: \d/i.test(message)) return VideoErrorCode.Http;
  if (/timed? ?out/i.test(message)) return VideoErrorCode.Timeout;
  if (/connect|resolve host|network|unexpected end of stream/i.test(message))
    return networkControls.isOnline ? VideoErrorCode.Network : VideoErrorCode.Offline;
  if (/decod|codec|renderer|extractor|malformed/i.test(message)) return VideoErrorCode.Decoder;
  return VideoErrorCode.Unknown;
}

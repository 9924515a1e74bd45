import {networkControls} from '../network/network';
import {findNativeErrorCode} from './findNativeErrorCode';
import {VideoErrorCode} from './VideoFailure';

afterEach(() => networkControls.reset());

test.each([
  ['Source error Response code: 404', VideoErrorCode.Http],
  ['Source error Unable to connect', VideoErrorCode.Network],
  ['Source error Unable to resolve host "videos.example"', VideoErrorCode.Network],
  ['Source error failed to connect to /10.0.0.1 after 8000ms: connect timed out', VideoErrorCode.Timeout],
  ['MediaCodecVideoRenderer error, index=0 Decoder init failed', VideoErrorCode.Decoder],
  ['Source error None of the available extractors could read the stream.', VideoErrorCode.Decoder],
  ['Unexpected runtime error null', VideoErrorCode.Unknown],
])('%s', (reason, code) => {
  networkControls.setOnline(true);
  expect(findNativeErrorCode(`A playback exception has occurred: ${reason}`)).toBe(code);
});

test('a connection lost offline is told as offline', () => {
  networkControls.setOnline(false);
  expect(findNativeErrorCode('Source error Unable to connect')).toBe(VideoErrorCode.Offline);
});

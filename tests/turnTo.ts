import {act} from '@testing-library/react-native';

import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';

/** The device is turned, or its window changed, to this size. */
export const turnTo = (width: number, height: number) =>
  act(async () => deviceEvents.emit('qv:rotationWindowSize', {width, height}));

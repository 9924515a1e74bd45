import {v4, v7} from 'uuid';

import {clock} from '#/platform/clock/clock';
import {random} from '#/platform/random/random';

// The package's own source of randomness is missing on Android.
function randomBytes() {
  const bytes = new Uint8Array(16);
  for (let index = 0; index < bytes.length; index++) bytes[index] = random() * 256;
  return bytes;
}

export const newEventId = () => v4({random: randomBytes()});
export const newInstallId = () => v7({random: randomBytes(), msecs: clock.now()});

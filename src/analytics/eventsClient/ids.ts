/*
 * Event ids are random; install ids carry the device clock's time.
 */
import {v4, v7} from 'uuid';

import {clock} from '#/platform/clock/clock';

export const newEventId = () => v4();
export const newInstallId = () => v7({msecs: clock.now()});

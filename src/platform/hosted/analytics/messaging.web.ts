import {type Messaging} from '#/platform/analytics/Messaging';

const fail = () => Promise.reject(new Error('The messaging service has no client for the browser here'));

export const messaging: Messaging = {
  start: fail,
  identify: fail,
  clearIdentity: () => undefined,
  track: () => undefined,
  setProfileAttributes: () => undefined,
};

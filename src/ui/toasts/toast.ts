import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';

import {type ToastType} from './ToastType';

type ToastRequest = {
  type: ToastType;
  /** Translated, as is `text2`. */
  text1: string;
  text2?: string;
  position?: 'top' | 'bottom';
  topOffset?: number;
  bottomOffset?: number;
  autoHide?: boolean;
  visibilityTime?: number;
};
export type Toast = Required<Omit<ToastRequest, 'text2'>> & Pick<ToastRequest, 'text2'>;

const DEFAULT_OFFSET = 65;
/** From the screen's edge, also where nothing is cut out of it. */
const LEAST_OFFSET = 12;
const DEFAULT_TIME_MS = 2000;

type Host = (toast: Toast | undefined) => void;
const hosts: Host[] = [];
/** Told while nothing could show it. */
let waiting: Toast | undefined;

/** The newest one shows what comes: it lies above the others. Returns what takes it away. */
export function addToastHost(host: Host) {
  hosts.push(host);
  if (waiting) host(waiting);
  waiting = undefined;
  return () => void hosts.splice(hosts.indexOf(host), 1);
}

function tell(next: Toast | undefined) {
  const host = hosts.at(-1);
  if (host) host(next);
  else waiting = next;
}

/** Shows a message from anywhere in the app. A new one takes the place of the one that is shown. */
export const toast = {
  show: ({topOffset = DEFAULT_OFFSET, ...request}: ToastRequest) =>
    tell({
      position: 'top',
      bottomOffset: DEFAULT_OFFSET,
      autoHide: true,
      ...request,
      topOffset: Math.max(topOffset, LEAST_OFFSET),
      // Automated tests need more time to read.
      visibilityTime: appLaunchParamsUtils.toastVisibilityTimeMs ?? request.visibilityTime ?? DEFAULT_TIME_MS,
    }),
  hide: () => tell(undefined),
};

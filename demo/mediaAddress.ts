import {Asset} from 'expo-asset';

import {DemoDataError} from './demoTable';
import {mediaModules} from './media';

const addresses = new Map<string, string>();

export const hasMedia = (key: string) => key in mediaModules;

/** Where the app finds a file of `demo/media`: a path in the browser, a resource of the Android package. */
export function mediaAddress(key: string): string {
  const known = addresses.get(key);
  if (known !== undefined) return known;
  const module = mediaModules[key];
  if (module === undefined)
    throw new DemoDataError(`demo/media has no "${key}"; scripts/demo/README.md tells how to make it`);
  const address = Asset.fromModule(module).uri;
  addresses.set(key, address);
  return address;
}

/** An address that no server answers. */
export const lostAddress = (name: string) => `https://media.invalid/${name}`;

/** An address that keeps its player waiting. */
export const slowAddress = (key: string, seconds: number) => `${mediaAddress(key)}#answers-after-${seconds}s`;

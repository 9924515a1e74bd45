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
  const uri = typeof module === 'number' ? Asset.fromModule(module).uri : module.toString();
  const address = key.startsWith('clips/') ? toWholeAddress(uri) : uri;
  addresses.set(key, address);
  return address;
}

/** In the browser videos have addresses as a server gives them: testers can have others put in their place. */
const toWholeAddress = (uri: string) =>
  typeof document === 'undefined' ? uri : new URL(uri, document.baseURI).href;

/** An address that no server answers. */
export const lostAddress = (name: string) => `https://media.invalid/${name}`;

/** An address that keeps its player waiting. */
export const slowAddress = (key: string, seconds: number) => `${mediaAddress(key)}#answers-after-${seconds}s`;

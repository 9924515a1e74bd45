import {Asset} from 'expo-asset';

/** In an installed app the address of a packaged file is a bare name, which only this can open. */
export async function findPackagedFile(address: string) {
  if (address.includes(':')) return address;
  const {localUri, uri} = await Asset.fromURI(address).downloadAsync();
  return localUri ?? uri;
}

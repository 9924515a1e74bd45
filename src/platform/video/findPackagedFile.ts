import {Asset} from 'expo-asset';

/** In an installed app the address of a packaged file is a bare name, which only this can open. */
export async function findPackagedFile(address: string) {
  if (address.includes(':')) return address;
  // No file has this hash: the package would go on with the copy that a former version of the app has made.
  const asset = Object.assign(Asset.fromURI(address), {hash: address});
  const {localUri, uri} = await asset.downloadAsync();
  return localUri ?? uri;
}

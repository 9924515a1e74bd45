import {LOCAL_SERVICES_ORIGIN} from '../../settings/settings';

/** The folders of the image delivery network, and those of the demo's media. */
const FOLDERS: Partial<Record<string, string>> = {profile_images: 'avatars', awards: 'squares'};

/** Where a picture can be loaded from. Those of the image delivery network come with the app. */
export async function findPicture(url: string): Promise<string> {
  const [folder = '', file = ''] = url.startsWith(`${LOCAL_SERVICES_ORIGIN}/`)
    ? new URL(url).pathname.slice(1).split('/')
    : [];
  if (!FOLDERS[folder]) return url;
  const {hasMedia, mediaAddress} = await import('#demo/documents');
  const key = `${FOLDERS[folder]}/${file.replace(/\.\w+$/, '')}`;
  return hasMedia(key) ? mediaAddress(key) : url;
}

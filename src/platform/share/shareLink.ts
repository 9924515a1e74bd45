import {type Social} from 'react-native-share';

import {shareByAddress, type SharedLink, type ShareTarget, toMessage} from './shareByAddress';

type AppSocial = Social.Facebook | Social.Instagram | Social.Snapchat | Social.Whatsapp;

// A package that isn't in the manifest's queries (app.json) counts as not installed.
const PACKAGES: Record<ShareTarget, string> = {
  facebook: 'com.facebook.katana',
  instagram: 'com.instagram.android',
  snapchat: 'com.snapchat.android',
  whatsapp: 'com.whatsapp',
};

/** Opens the app with the link. Fails when the viewer leaves the system's sheet, or where there is none. */
export async function shareLink(shared: SharedLink, target: ShareTarget) {
  const isTaken = await sendToApp(shared, target).catch(() => false);
  if (!isTaken) await shareByAddress(shared, target);
}

async function sendToApp(shared: SharedLink, target: ShareTarget) {
  const {default: Share} = await import('react-native-share');
  const {isInstalled} = await Share.isPackageInstalled(PACKAGES[target]);
  if (!isInstalled) return false;
  const {success} = await Share.shareSingle({
    social: target as AppSocial,
    message: toMessage(shared),
    type: 'text/plain',
  });
  return success;
}

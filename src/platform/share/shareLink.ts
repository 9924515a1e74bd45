import {Share} from 'react-native';

import {links} from '../links/links';

type SharedLink = {link: string; text: string};

/** Addresses that open the app where it is installed, else its web page. */
const TARGETS = {
  facebook: ({link}: SharedLink) =>
    `https://www.facebook.com/sharer/sharer.php?u=${encodeURIComponent(link)}`,
  whatsapp: ({link, text}: SharedLink) => `https://wa.me/?text=${encodeURIComponent(`${text}\n${link}`)}`,
  snapchat: ({link}: SharedLink) => `https://www.snapchat.com/scan?attachmentUrl=${encodeURIComponent(link)}`,
  // Takes no links from outside: the system's own sheet offers it.
  instagram: undefined,
};

type ShareTarget = keyof typeof TARGETS;

/** Fails when the viewer leaves the system's sheet, or where there is none. */
export async function shareLink(shared: SharedLink, target: ShareTarget) {
  const addressOf = TARGETS[target];
  if (addressOf) await links.open(addressOf(shared));
  else await Share.share({message: `${shared.text}\n${shared.link}`});
}

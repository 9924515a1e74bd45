import {Share} from 'react-native';

import {links} from '../links/links';

export type SharedLink = {link: string; text: string};
export type ShareTarget = keyof typeof ADDRESSES;

/** Addresses that open the app where it is installed, else its web page. */
const ADDRESSES = {
  facebook: ({link}: SharedLink) =>
    `https://www.facebook.com/sharer/sharer.php?u=${encodeURIComponent(link)}`,
  whatsapp: (shared: SharedLink) => `https://wa.me/?text=${encodeURIComponent(toMessage(shared))}`,
  snapchat: ({link}: SharedLink) => `https://www.snapchat.com/scan?attachmentUrl=${encodeURIComponent(link)}`,
  // Takes no links from outside: the system's own sheet offers it.
  instagram: undefined,
};

export const toMessage = ({link, text}: SharedLink) => `${text}\n${link}`;

export async function shareByAddress(shared: SharedLink, target: ShareTarget) {
  const addressOf = ADDRESSES[target];
  if (addressOf) await links.open(addressOf(shared));
  else await Share.share({message: toMessage(shared)});
}

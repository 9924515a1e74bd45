export const NOTIFICATION_TOGGLE_ROWS = [
  {id: 'newReleases', title: 'newReleases', description: 'newReleasesDescription'},
  {id: 'newsAndUpdates', title: 'newsAndUpdates', description: 'newsAndUpdatesDescription'},
] as const;

/** `name` is what events say. */
export const MESSAGING_TOGGLE_ROWS = [
  {
    id: 'whatsapp',
    title: 'whatsAppUpdates',
    description: 'whatsAppUpdatesDescription',
    name: 'WhatsApp updates',
  },
  {id: 'sms', title: 'smsUpdates', description: 'smsUpdatesDescription', name: 'SMS updates'},
] as const;

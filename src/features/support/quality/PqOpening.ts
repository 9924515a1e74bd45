export enum EPqTrigger {
  AfterFirstSession = 'after_1_session',
  SupportClosed = 'support_closed',
  Crm1 = 'crm1',
  Crm2 = 'crm2',
  Crm3 = 'crm3',
}

export enum EPqSource {
  Push = 'push',
  Email = 'email',
}

/** Why the form about the app's quality opens. */
export type PqOpening = {
  /** "deeplink" when a message asked for it. */
  place: 'home' | 'deeplink';
  trigger: EPqTrigger;
  /** How the message came. */
  source?: EPqSource;
};

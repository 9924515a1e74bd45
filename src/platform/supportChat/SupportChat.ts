/** What the messenger knows of a viewer. Fields that aren't given stay as they are. */
export type ChatUserAttributes = {
  email?: string;
  userId?: string;
  /** The language in which the messenger speaks to the viewer. */
  languageOverride?: string;
  customAttributes?: Readonly<Record<string, string | number | boolean>>;
};

type ChatIdentity = {
  userId: string;
  email?: string;
  /** The product's word that it is them: addresses and ids are known to others, too. */
  userHash: string;
};

/** The hosted messenger in which viewers write to the support. Every call may fail, and does before the start. */
export interface SupportChat {
  /** For each the messenger has a secret of its own, with which the product gives its word. */
  platform: 'android' | 'web';
  initialize(apiKey: string, appId: string): Promise<void>;
  /** Whether the messenger may show messages over the app by itself. */
  setInAppMessageVisibility(visibility: 'VISIBLE' | 'GONE'): Promise<void>;
  /** What they have written since they were logged in without an identity stays theirs. */
  loginUserWithUserAttributes(user: ChatIdentity): Promise<void>;
  /** Somebody new, of whom nothing is known. */
  loginUnidentifiedUser(): Promise<void>;
  updateUser(attributes: ChatUserAttributes): Promise<void>;
  /** Opens the messenger over the app, which is in the background until it closes. */
  present(): Promise<void>;
  /** Forgets the viewer and their conversations on this device. */
  logout(): Promise<void>;
}

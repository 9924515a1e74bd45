/** What the messenger knows of a viewer. Fields that aren't given stay as they are. */
export type ChatUserAttributes = {
  email?: string;
  userId?: string;
  /** The language in which the messenger speaks to the viewer. */
  languageOverride?: string;
  customAttributes?: Readonly<Record<string, string | number | boolean>>;
};

/** The hosted messenger in which viewers write to the support. Every call may fail, and does before the start. */
export interface SupportChat {
  initialize(apiKey: string, appId: string): Promise<void>;
  /** Whether the messenger may show messages over the app by itself. */
  setInAppMessageVisibility(visibility: 'VISIBLE' | 'GONE'): Promise<void>;
  loginUserWithUserAttributes(user: {userId: string; email?: string}): Promise<void>;
  updateUser(attributes: ChatUserAttributes): Promise<void>;
  /** Opens the messenger over the app, which is in the background until it closes. */
  present(): Promise<void>;
  /** Forgets the viewer and their conversations on this device. */
  logout(): Promise<void>;
}

import {type EventParameters, type UserProperties} from './EventParameters';

/** The messaging SDK: events and profiles that campaigns choose their viewers by. */
export interface Messaging {
  /** From then on a campaign may cover the app with a message, and uncover it. */
  start(onMessageVisible: (isVisible: boolean) => void): Promise<void>;
  /** Takes the message away that covers the app, if one does. */
  dismissMessage(): void;
  /** Fails when the service can't take the profile. */
  identify(userId: string, attributes?: UserProperties): Promise<void>;
  clearIdentity(): void;
  track(name: string, parameters: EventParameters): void;
  setProfileAttributes(attributes: UserProperties): void;
}

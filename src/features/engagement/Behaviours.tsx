import {useEmailConsent} from './emailConsent/useEmailConsent';
import {useCustomerIOInit} from './messaging/useCustomerIOInit';

/** What the app does to stay in touch with its viewers whatever is on the screen. */
export function Behaviours() {
  useCustomerIOInit();
  useEmailConsent();
  return null;
}

import {useEmailConsent} from './emailConsent/useEmailConsent';
import {useCustomerIOInit} from './messaging/useCustomerIOInit';
import {useEngagementLinks} from './useEngagementLinks';
import {useWidgetData} from './widget/useWidgetData';

/** What the app does to stay in touch with its viewers whatever is on the screen. */
export function Behaviours() {
  useCustomerIOInit();
  useEngagementLinks();
  useEmailConsent();
  useWidgetData();
  return null;
}

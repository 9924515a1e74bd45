import {useInitIntercom} from './chat/useInitIntercom';
import {useLegalDocsSync} from './legal/useLegalDocsSync';
import {useSharingChoice} from './privacy/useSharingChoice';
import {usePqFormTriggers} from './quality/usePqFormTriggers';

/** What the app does for support and the law whatever is on the screen. */
export function Behaviours() {
  useLegalDocsSync();
  useSharingChoice();
  useInitIntercom();
  usePqFormTriggers();
  return null;
}

import {lazy, Suspense, useSyncExternalStore} from 'react';

import {accountChooser} from './auth/accountChooser';
import {localMessenger} from './supportChat/localSupportChat';

const AccountWindow = lazy(async () => ({default: (await import('./auth/AccountWindow')).AccountWindow}));
const MessengerWindow = lazy(async () => ({
  default: (await import('./supportChat/MessengerWindow')).MessengerWindow,
}));

/** Hosted services open windows of their own; these have to be drawn somewhere. */
export function ServiceWindows() {
  const messenger = useSyncExternalStore(localMessenger.subscribe, localMessenger.current);
  const question = useSyncExternalStore(accountChooser.subscribe, accountChooser.current);
  return (
    <Suspense fallback={null}>
      {messenger && <MessengerWindow {...messenger} />}
      {question && <AccountWindow {...question} />}
    </Suspense>
  );
}

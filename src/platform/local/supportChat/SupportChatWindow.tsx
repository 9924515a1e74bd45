import {lazy, Suspense, useSyncExternalStore} from 'react';

import {localMessenger} from './localSupportChat';

const MessengerWindow = lazy(async () => ({default: (await import('./MessengerWindow')).MessengerWindow}));

/** The hosted messenger opens a window of its own; this one has to be drawn somewhere. */
export function SupportChatWindow() {
  const messenger = useSyncExternalStore(localMessenger.subscribe, localMessenger.current);
  return messenger ? (
    <Suspense fallback={null}>
      <MessengerWindow {...messenger} />
    </Suspense>
  ) : null;
}

import {useEffect, useState} from 'react';

import {clock} from '#/platform/clock/clock';

const SHOWS_MS = 2_000;

/** A message for a while. The next one takes its place for its own full time. */
export function useTimedToast<Message extends string>() {
  const [shown, setShown] = useState<{message: Message}>();
  useEffect(() => (shown ? clock.after(SHOWS_MS, () => setShown(undefined)) : undefined), [shown]);
  return {message: shown?.message, show: (message: Message) => setShown({message})};
}

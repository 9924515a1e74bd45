import {useEffect, useState} from 'react';

import {tryLater} from '#/core/network/tryLater';
import {wasJustOffline} from '#/core/network/wasJustOffline';

/** A picture that failed for want of a network is drawn anew, as another attempt, when there is one. */
export function usePictureRetry() {
  const [attempt, setAttempt] = useState(0);
  const [failures, setFailures] = useState(0);
  useEffect(
    () => (failures > 0 && wasJustOffline() ? tryLater(1, () => setAttempt(failures)) : undefined),
    [failures],
  );
  return {attempt, handleFailure: () => setFailures(failures + 1)};
}

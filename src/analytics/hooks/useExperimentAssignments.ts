import {useEffect} from 'react';

import {selectorIsRemoteConfigInit} from '#/app/state/appSelectors';
import {useAppSelector} from '#/core/store/hooks';
import {selectorUser} from '#/profile/state/userSelectors';
import {selectorIsTestConfig} from '#/qa/state/cheatsSelectors';

import {syncExperimentAssignments} from '../experiments/syncExperimentAssignments';

/** Reports the viewer's experiments once configuration is ready, and again for another viewer. */
export function useExperimentAssignments() {
  const isReady = useAppSelector(selectorIsRemoteConfigInit);
  const userId = useAppSelector(selectorUser)?.userId;
  const isTestConfig = useAppSelector(selectorIsTestConfig);
  useEffect(() => {
    if (isReady) void syncExperimentAssignments({userId, isTestConfig});
  }, [isReady, userId, isTestConfig]);
}

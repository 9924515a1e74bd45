import {useEffect} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorUser} from '#/state/profile/userSelectors';
import {selectorIsTestConfig} from '#/state/qa/cheatsSelectors';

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

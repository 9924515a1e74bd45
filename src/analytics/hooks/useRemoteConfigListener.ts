import {useEffect, useEffectEvent} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {type RemoteConfigUpdate} from '#/platform/remoteConfig/RemoteConfigService';
import {remoteConfigService} from '#/platform/services';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorUser} from '#/state/profile/userSelectors';
import {selectorIsTestConfig} from '#/state/qa/cheatsSelectors';

import {syncExperimentAssignments} from '../experiments/syncExperimentAssignments';
import {onLateRemoteConfig} from '../remoteConfig/initRemoteConfigWithDefaults';
import {
  type ContentRequests,
  reloadAllContent,
  reloadChangedContent,
} from '../remoteConfig/reloadChangedContent';

/** Puts live updates of remote configuration into force while the app runs, and a first fetch that comes late. */
export function useRemoteConfigListener(requests: ContentRequests) {
  const isReady = useAppSelector(selectorIsRemoteConfigInit);
  const userId = useAppSelector(selectorUser)?.userId;
  const isTestConfig = useAppSelector(selectorIsTestConfig);

  const syncExperiments = () => void syncExperimentAssignments({userId, isTestConfig});
  const apply = useEffectEvent(({updatedKeys}: RemoteConfigUpdate) => {
    reloadChangedContent(updatedKeys, requests);
    syncExperiments();
  });
  const applyAll = useEffectEvent(() => {
    reloadAllContent(requests);
    syncExperiments();
  });

  useEffect(() => (isReady ? onLateRemoteConfig(applyAll) : undefined), [isReady]);

  useEffect(() => {
    if (!isReady) return undefined;
    return remoteConfigService.onConfigUpdated((update, error) => {
      // What can't be activated comes again with the next update.
      if (!error)
        remoteConfigService.activate().then(
          () => apply(update),
          () => undefined,
        );
    });
  }, [isReady]);
}

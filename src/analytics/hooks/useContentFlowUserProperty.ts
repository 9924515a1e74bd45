import {useEffect} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorContentFlowState, selectorUser} from '#/state/profile/userSelectors';

import {AnalyticsModule} from '../AnalyticsModule';
import {isNextGenFlowEnabled} from '../remoteConfig/remoteConfigGetters';

/** Keeps the user property "content_flow" at the kind of series that the viewer came for. */
export function useContentFlowUserProperty() {
  const isReady = useAppSelector(selectorIsRemoteConfigInit);
  const userId = useAppSelector(selectorUser)?.userId;
  const flow = useAppSelector(selectorContentFlowState)?.flow;
  useEffect(() => {
    if (isReady && flow && isNextGenFlowEnabled())
      AnalyticsModule.getInstance().setUserProperty('content_flow', flow);
  }, [isReady, userId, flow]);
}

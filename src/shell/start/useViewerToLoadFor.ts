import {useAppSelector} from '#/core/store/hooks';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorUser} from '#/state/profile/userSelectors';
import {selectorIsChooseTimeFlowShown} from '#/state/qa/cheatsSelectors';

/** The viewer's id once it is settled how and for which time to load. */
export const useViewerToLoadFor = () =>
  useAppSelector(state =>
    selectorIsRemoteConfigInit(state) && !selectorIsChooseTimeFlowShown(state)
      ? selectorUser(state)?.userId
      : undefined,
  );

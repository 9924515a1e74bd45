import {selectorIsRemoteConfigInit} from '#/app/state/appSelectors';
import {useAppSelector} from '#/core/store/hooks';
import {selectorUser} from '#/profile/state/userSelectors';
import {selectorIsChooseTimeFlowShown} from '#/qa/state/cheatsSelectors';

/** The viewer's id once it is settled how and for which time to load. */
export const useViewerToLoadFor = () =>
  useAppSelector(state =>
    selectorIsRemoteConfigInit(state) && !selectorIsChooseTimeFlowShown(state)
      ? selectorUser(state)?.userId
      : undefined,
  );

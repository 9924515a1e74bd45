import {type RootState} from '#/core/store/RootState';
import {selectorUser} from '#/profile/state/userSelectors';

/** Failed requests are repeated later, when another viewer may be there. */
export function isForCurrentUser({userId}: {userId: string}, state: RootState) {
  const current = selectorUser(state)?.userId;
  return !current || current === userId;
}

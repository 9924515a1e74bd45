import {type RootState} from '#/core/store/RootState';
import {selectorUser} from '#/state/profile/userSelectors';

/** Failed requests are repeated later, when another viewer may be there. */
export const isForCurrentUser = ({userId}: {userId: string}, state: RootState) =>
  selectorUser(state)?.userId === userId;

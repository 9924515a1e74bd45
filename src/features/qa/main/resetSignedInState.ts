import {dispatch} from '#/core/store/appStore';
import {clearUserReducer} from '#/state/profile/accountActions';

/**
 * The store forgets the viewer and all that is theirs. The account stays signed in: the start finds it there and
 * loads everything anew.
 */
export const resetSignedInState = () => dispatch(clearUserReducer());

import {type AppDispatch} from '#/core/store/RootState';
import {messaging} from '#/platform/services';
import {setAsideForLink} from '#/state/app/layers';

/** For what a link leads to. The prompts that it leads past come back later; the campaign's message has been read. */
export const comeToFront = () => (dispatch: AppDispatch) => {
  messaging.dismissMessage();
  dispatch(setAsideForLink());
};

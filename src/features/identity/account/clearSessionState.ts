import {LocalStorage} from '#/core/storage/LocalStorage';
import {type AppDispatch} from '#/core/store/RootState';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {clearUserReducer} from '#/state/profile/accountActions';

/** Forgets the account on this device and starts the app anew. */
export const clearSessionState = () => (dispatch: AppDispatch) => {
  LocalStorage.removeViewersItems();
  dispatch(clearUserReducer());
  deviceEvents.emit('rerenderApp');
};

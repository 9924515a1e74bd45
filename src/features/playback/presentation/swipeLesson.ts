import {LocalStorage} from '#/core/storage/LocalStorage';
import {dispatch} from '#/core/store/appStore';
import {setSwipeUpShowed} from '#/state/playback/playerSlice';

const STORAGE_KEY = 'swipeUpShowed';

/** The store may have been emptied since. */
export const wasSwipeLessonGiven = () => LocalStorage.getBoolean(STORAGE_KEY);

/** The viewer knows how to get to the next episode, or can do without. */
export function endSwipeLesson() {
  LocalStorage.saveToStorage(STORAGE_KEY, true);
  dispatch(setSwipeUpShowed(true));
}

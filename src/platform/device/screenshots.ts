import {addScreenshotListener} from 'expo-screen-capture';

import {createSignal, type Unsubscribe} from '../signal';

const taken = createSignal();
let isWatching = false;

/**
 * Tells that the viewer took a screenshot, without the picture. From Android 14 on: before, the app would have
 * to read the viewer's pictures for it.
 */
export const screenshots = {
  subscribe(listener: () => void): Unsubscribe {
    if (!isWatching) addScreenshotListener(taken.emit);
    isWatching = true;
    return taken.subscribe(listener);
  },
};

export const screenshotsControls = {take: () => taken.emit()};

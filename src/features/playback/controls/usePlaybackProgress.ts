import {useSyncExternalStore} from 'react';

import {type PlaybackProgress} from './PlaybackProgress';

/** Renders with every move of the position: call it in the small component that shows it. */
export const usePlaybackProgress = (progress: PlaybackProgress) =>
  useSyncExternalStore(progress.subscribe, progress.get, progress.get);

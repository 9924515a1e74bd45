import {useId, useState} from 'react';

import {type EpisodeCell} from './EpisodeCell';
import {PlaybackProgress} from './PlaybackProgress';
import {type PlayerControls} from './PlayerControls';

const ignore = () => undefined;

/**
 * Plays the episode of one cell. The cell stands for one episode all its life: give it the `chapterId` as its
 * key.
 */
export function useBytePlayerControls({index, activeIndex}: EpisodeCell): PlayerControls {
  const viewId = useId();
  const [progress] = useState(() => new PlaybackProgress());
  return {
    viewId,
    onViewLoad: ignore,
    isInViewport: index === activeIndex,
    progress,
    paused: true,
    isTapNeeded: false,
    showControls: true,
    showPoster: true,
    endPosterUrl: '',
    posterUrl: '',
    subtitle: '',
    isBuffering: false,
    isSwitchingQuality: false,
    loaderStage: 'none',
    loadError: null,
    setPaused: ignore,
    togglePaused: ignore,
    setShowControls: ignore,
    singleTap: ignore,
    doubleTap: ignore,
    seek: ignore,
    holdSpeed: ignore,
    retryFromLoadError: ignore,
    handleHistory: ignore,
    requestPlayerExit: ignore,
  };
}

import {useAppSelector} from '#/core/store/hooks';
import {
  selectorIsExternalPlaybackLoading,
  selectorIsExternalPlaybackOwning,
  selectorIsExternalPlaybackPaused,
} from '#/state/playback/playerSelectors';

import {type PlayerControls} from '../controls/PlayerControls';
import {externalPlayback} from './ExternalPlayback';

const nothing = () => {};

/** While another screen plays the episode in view, its controls work there. */
export function useExternalControls(controls: PlayerControls): PlayerControls {
  const isOwning = useAppSelector(selectorIsExternalPlaybackOwning);
  const isLoading = useAppSelector(selectorIsExternalPlaybackLoading);
  const isPaused = useAppSelector(selectorIsExternalPlaybackPaused);
  if (!isOwning || !controls.isInViewport) return controls;
  const {togglePaused, setPaused, seek} = externalPlayback;
  return {
    ...controls,
    paused: isPaused,
    isBuffering: isLoading,
    loaderStage: 'none',
    loadError: null,
    isTapNeeded: false,
    subtitle: '',
    // There is nothing to see behind them.
    showControls: true,
    singleTap: nothing,
    doubleTap: () => togglePaused('Double_Tap'),
    holdSpeed: nothing,
    togglePaused,
    setPaused,
    seek,
  };
}

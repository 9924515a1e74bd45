import {useEffect, useId, useLayoutEffect, useState, useSyncExternalStore} from 'react';
import {useIsFocused} from '@react-navigation/native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useAppSelector, useAppStore} from '#/core/store/hooks';
import {videoEngine} from '#/platform/video/engine';
import {selectorActiveIndex} from '#/state/playback/playerSelectors';

import {EpisodePlayer} from '../engine/EpisodePlayer';
import {requestPlayerExit} from '../exit/requestPlayerExit';
import {type EpisodeCell} from './EpisodeCell';
import {type PlayerControls} from './PlayerControls';

/**
 * Plays the episode of one cell. The cell stands for one episode all its life: give it the `chapterId` as its
 * key.
 */
export function useBytePlayerControls(cell: EpisodeCell): PlayerControls {
  const store = useAppStore();
  const viewId = useId();
  const isFocused = useIsFocused();
  const toastTopOffset = useSafeAreaInsets().top;
  const isInViewport = useAppSelector(state => selectorActiveIndex(state) === cell.index);
  const [player] = useState(
    () => new EpisodePlayer({store, engine: videoEngine, viewId}, {...cell, isFocused, toastTopOffset}),
  );

  useEffect(() => player.start(), [player]);
  useLayoutEffect(() => player.setFacts({...cell, isFocused, toastTopOffset}));
  const {controls, loader} = player;
  const state = useSyncExternalStore(controls.subscribe, controls.get, controls.get);

  return {
    ...state,
    viewId,
    onViewLoad: player.setViewLoaded,
    isInViewport,
    progress: loader.progress,
    setPaused: player.setPaused,
    togglePaused: player.togglePaused,
    setShowControls: player.setShowControls,
    singleTap: player.singleTap,
    doubleTap: player.doubleTap,
    seek: player.seek,
    holdSpeed: player.holdSpeed,
    retryFromLoadError: player.retryFromLoadError,
    handleHistory: player.handleHistory,
    requestPlayerExit: () => requestPlayerExit(player),
  };
}

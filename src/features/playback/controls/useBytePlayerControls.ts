import {useIsFocused} from '@react-navigation/native';
import {useEffect, useLayoutEffect, useState, useSyncExternalStore} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useAppSelector} from '#/core/store/hooks';
import {selectorIsAnyRecommendationSheetOpen} from '#/state/library/recommendedSeriesSelectors';

import {announceSwitch} from '../engine/announceSwitch';
import {type EpisodeFacts} from '../engine/EpisodeFacts';
import {EpisodePlayer} from '../engine/EpisodePlayer';
import {type ExitRequest, requestPlayerExit} from '../exit/requestPlayerExit';
import {useExternalControls} from '../external/useExternalControls';
import {type EpisodeCell} from './EpisodeCell';
import {type PlayerControls} from './PlayerControls';

/**
 * Plays the episode of one cell. The cell stands for one episode all its life: give it the `chapterId` as its
 * key.
 */
export function useBytePlayerControls(
  cell: EpisodeCell,
  exit: ExitRequest = requestPlayerExit,
): PlayerControls {
  const isFocused = useIsFocused();
  const {top} = useSafeAreaInsets();
  const isInViewport = useAppSelector(state => cell.playlist.selectActiveIndex(state, cell) === cell.index);
  const facts: EpisodeFacts = {
    ...cell,
    isFocused,
    onSwitched: (text, value) => announceSwitch(text, value, top),
  };
  const [player] = useState(() => new EpisodePlayer(facts));
  useEffect(() => player.start(), [player]);
  useLayoutEffect(() => player.setFacts(facts));
  const view = useSyncExternalStore(player.view.subscribe, player.view.get, player.view.get);
  const [showControls, setShowControls] = useState(true);
  // The picture shows through them.
  const areOthersOffered = useAppSelector(selectorIsAnyRecommendationSheetOpen);

  return useExternalControls({
    ...view,
    showControls: (showControls || view.isTapNeeded) && !areOthersOffered,
    slot: player.slot,
    isInViewport,
    progress: player.progress,
    setPaused: player.setPaused,
    togglePaused: player.togglePaused,
    setShowControls,
    singleTap() {
      if (view.isTapNeeded) player.setPaused(false);
      else setShowControls(!showControls);
    },
    doubleTap() {
      if (view.loadError) return player.retryFromLoadError('double_tap');
      player.togglePaused('Double_Tap');
      setShowControls(player.view.get().paused);
    },
    seek: player.seek,
    holdSpeed: player.holdSpeed,
    retryFromLoadError: player.retryFromLoadError,
    requestPlayerExit: () => exit(player, () => setShowControls(false)),
  });
}

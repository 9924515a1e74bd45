import {useEffect, useEffectEvent, useState} from 'react';

import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {dispatch} from '#/core/store/appStore';
import {isLandscapeLockAvailable, restoreOrientation} from '#/features/playback/landscape/landscapeLock';
import {useHasTurned} from '#/features/playback/landscape/useHasTurned';
import {clock} from '#/platform/clock/clock';
import {orientation} from '#/platform/orientation/orientation';
import {setIsMoviePlayerFullscreen} from '#/state/app/appSlice';
import {closeModal} from '#/state/app/modalsSlice';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {usePresentedSheets} from '#/ui/sheets/SheetHost';

/** A sheet that turns with the window jumps: it may close first, if it doesn't take longer. */
const SHEETS_CLOSE_WITHIN_MS = 600;
const TURNS_WITHIN_MS = 1_500;

/** Turns a phone for the picture. Where the app can't turn, the picture takes what the window gives. */
export function useMovieFullscreen() {
  const {width, height, isLandscape} = useDimensions();
  const hasSheets = usePresentedSheets().count > 0;
  const [isFullscreen, setIsFullscreen] = useState(false);
  const [isTurning, setIsTurning] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const hasTurned = useHasTurned({
    isAwaited: isTurning,
    toLandscape: isFullscreen,
    withinMs: TURNS_WITHIN_MS,
  });

  function turn(toFullscreen: boolean) {
    setIsFullscreen(toFullscreen);
    setIsTurning(true);
  }
  useLayoutHold(isFullscreen || isTurning);
  useEffect(() => {
    if (!isFullscreen) return;
    void orientation.lock('landscape').then(isHeld => {
      if (!isHeld) setIsFullscreen(false);
    });
    return restoreOrientation;
  }, [isFullscreen]);
  const endTurn = useEffectEvent(() => {
    setIsTurning(false);
    setIsFullscreen(isFullscreen && isLandscape);
  });
  useEffect(() => (hasTurned ? clock.after(0, () => endTurn()) : undefined), [hasTurned]);
  const leave = useEffectEvent(() => {
    setIsLeaving(false);
    turn(false);
  });
  useEffect(
    () => (isLeaving ? clock.after(hasSheets ? SHEETS_CLOSE_WITHIN_MS : 0, () => leave()) : undefined),
    [isLeaving, hasSheets],
  );

  return {
    isFullscreen,
    isTurning,
    canTurn: isLandscapeLockAvailable(width, height),
    enterFullscreen: () => turn(true),
    /** Closes the menus, too: they belong to the picture as it was. */
    exitFullscreen() {
      dispatch(closeModal(EPlayerModals.MovieMoreModal));
      dispatch(closeModal(EPlayerModals.MovieMoreLandscapeModal));
      setIsLeaving(isFullscreen);
    },
  };
}

/** What lies below the player must not follow the window as it turns. */
function useLayoutHold(isHeld: boolean) {
  useEffect(() => {
    if (!isHeld) return;
    dispatch(setIsMoviePlayerFullscreen(true));
    return () => void dispatch(setIsMoviePlayerFullscreen(false));
  }, [isHeld]);
}

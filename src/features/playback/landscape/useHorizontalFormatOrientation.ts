import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {type Orientation, orientation} from '#/platform/orientation/orientation';
import {
  selectorIsHorizontalFinishPending,
  selectorIsHorizontalFormat,
} from '#/state/playback/playerSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {usePresentedSheets} from '#/ui/sheets/SheetHost';

import {FORMAT_SWITCH_DIM_MS, isLandscapeLockAvailable, restoreOrientation} from './landscapeLock';

/** A sheet that turns with the window jumps: it may close first, if it doesn't take longer. */
const SHEETS_CLOSE_WITHIN_MS = 600;

const turnTo = (wanted: Orientation) =>
  wanted === 'landscape' ? void orientation.lock('landscape') : restoreOrientation();

/** Turns a phone with the player's format, and upright again when the player goes. */
export function useHorizontalFormatOrientation() {
  const {width, height} = useDimensions();
  const isFinishing = useAppSelector(selectorIsHorizontalFinishPending);
  const isHorizontal = useAppSelector(selectorIsHorizontalFormat) && !isFinishing;
  const wanted = isHorizontal && isLandscapeLockAvailable(width, height) ? 'landscape' : 'portrait';
  const hasSheets = usePresentedSheets().count > 0;
  // A player that never was in landscape leaves the device as it is.
  const isEngaged = useRef(false);
  const [pending, setPending] = useState<Orientation>();

  const follow = useEffectEvent(() => {
    if (wanted === 'portrait' && !isEngaged.current) return undefined;
    isEngaged.current = true;
    return clock.after(isFinishing ? 0 : FORMAT_SWITCH_DIM_MS, () => setPending(wanted));
  });
  useEffect(() => follow(), [wanted]);
  useEffect(() => {
    if (!pending) return;
    return clock.after(hasSheets ? SHEETS_CLOSE_WITHIN_MS : 0, () => {
      setPending(undefined);
      turnTo(pending);
    });
  }, [pending, hasSheets]);
  useEffect(
    () => () => {
      if (isEngaged.current) restoreOrientation();
    },
    [],
  );
}

import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {tryLater} from '#/core/network/tryLater';
import {type CancelTimer} from '#/platform/clock/clock';

import {type Clip, type ClipEvents, type ClipOptions, ClipPlayer} from './ClipPlayer';

type Options = ClipOptions &
  Partial<Omit<ClipEvents, 'onBuffering'>> & {
    clip?: Omit<Clip, 'resumeTime'> & {/** Where the same film is, too. */ otherUrl?: string};
    /** There is a player only while this holds. */
    canPlay: boolean;
    isMuted: boolean;
  };

/**
 * Plays a clip, after a pause or a failure from where it was. Draw its `slot` with `VideoPicture`, and a cover over it
 * until it is moving.
 */
export function useClipPlayer({clip, canPlay, isMuted, isLooping, coverShowsMs, ...events}: Options) {
  const [player] = useState(() => new ClipPlayer());
  const [isMoving, setIsMoving] = useState(false);
  const [isBuffering, setIsBuffering] = useState(false);
  const reached = useRef<{url?: string; seconds: number}>(undefined);
  const {url, otherUrl, startTime, endTime, needsNetwork} = clip ?? {};
  const followTime = useEffectEvent((seconds: number, end: number) => {
    // One that was nearly over begins anew.
    reached.current = seconds < end - 1 ? {url, seconds} : undefined;
    setIsMoving(true);
    events.onTime?.(seconds, end);
  });
  const end = useEffectEvent(() => events.onEnd?.());
  const fail = useEffectEvent((error: unknown) => events.onFailed?.(error));

  useEffect(() => player.setMuted(isMuted), [player, isMuted]);
  useEffect(() => {
    if (!canPlay || !url) return undefined;
    let failures = 0;
    let cancelRetry: CancelTimer | undefined;
    function play(address = url!) {
      const resumeTime = reached.current?.url === url ? reached.current?.seconds : undefined;
      player.start(
        {url: address, startTime, endTime, resumeTime, needsNetwork},
        {isLooping, coverShowsMs},
        {
          onTime(seconds, endsAt) {
            failures = 0;
            followTime(seconds, endsAt);
          },
          onBuffering: setIsBuffering,
          onEnd: () => end(),
          onFailed(error) {
            setIsMoving(false);
            if (otherUrl && address !== otherUrl) return play(otherUrl);
            failures += 1;
            cancelRetry = tryLater(failures, () => play());
            // The next ones of a row are no news.
            if (failures === 1) fail(error);
          },
        },
      );
    }
    play();
    return () => {
      cancelRetry?.();
      player.stop();
      setIsMoving(false);
      setIsBuffering(false);
    };
  }, [player, canPlay, url, otherUrl, startTime, endTime, needsNetwork, isLooping, coverShowsMs]);

  return {slot: player.slot, isMoving, isBuffering};
}

import {useEffect, useEffectEvent, useState} from 'react';

import {type Clip, type ClipEvents, type ClipOptions, ClipPlayer} from './ClipPlayer';

type Options = ClipOptions &
  Partial<Omit<ClipEvents, 'onBuffering'>> & {
    clip?: Clip;
    /** There is a player only while this holds. */
    canPlay: boolean;
    isMuted: boolean;
  };

/** Plays a clip. Draw its `slot` with `VideoPicture`, and a cover over it until it is moving. */
export function useClipPlayer({clip, canPlay, isMuted, isLooping, coverShowsMs, ...events}: Options) {
  const [player] = useState(() => new ClipPlayer());
  const [isMoving, setIsMoving] = useState(false);
  const [isBuffering, setIsBuffering] = useState(false);
  const {url, startTime, endTime, resumeTime, needsNetwork} = clip ?? {};
  const followTime = useEffectEvent((seconds: number, end: number) => {
    setIsMoving(true);
    events.onTime?.(seconds, end);
  });
  const end = useEffectEvent(() => events.onEnd?.());
  const fail = useEffectEvent((error: unknown) => events.onFailed?.(error));

  useEffect(() => player.setMuted(isMuted), [player, isMuted]);
  useEffect(() => {
    if (!canPlay || !url) return undefined;
    player.start(
      {url, startTime, endTime, resumeTime, needsNetwork},
      {isLooping, coverShowsMs},
      {
        onTime: (seconds, endsAt) => followTime(seconds, endsAt),
        onBuffering: setIsBuffering,
        onEnd: () => end(),
        onFailed: error => fail(error),
      },
    );
    return () => {
      player.stop();
      setIsMoving(false);
      setIsBuffering(false);
    };
  }, [player, canPlay, url, startTime, endTime, resumeTime, needsNetwork, isLooping, coverShowsMs]);

  return {slot: player.slot, isMoving, isBuffering};
}

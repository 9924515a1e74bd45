import {useEffect, useState, useSyncExternalStore} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {type EpisodeCell} from '#/features/playback/controls/EpisodeCell';
import {type PlayerControls} from '#/features/playback/controls/PlayerControls';

import {PostPlayScreen} from '../lazyScreens';
import {isPostPlayAvailable, isPostPlayReactionToastDue} from '../rules/isPostPlayAvailable';
import {ReactionToast} from './ReactionToast';

/** In seconds: the toast is settled when the episode ends. */
const SHOWS_BEFORE_END = 8;
const SHOWS_AFTER_START = 1;
/** A player stops a little before it. */
const END = 0.5;

type Props = {
  cell: Pick<EpisodeCell, 'series' | 'isLast' | 'video'>;
  controls: Pick<PlayerControls, 'isInViewport' | 'paused' | 'progress'>;
};

/** Over the last episode: asks how the viewer likes the series while it still plays, and prepares what follows. */
export function ReactionToastLayer({cell: {series, isLast, video}, controls}: Props) {
  const {isInViewport, progress} = controls;
  const isFollowed = useAppSelector(state => isLast && isInViewport && isPostPlayAvailable(state, series));
  useEffect(() => {
    if (isFollowed) void PostPlayScreen.preload();
  }, [isFollowed]);
  const isDue = useAppSelector(state => isLast && isInViewport && isPostPlayReactionToastDue(state, series));
  const place = useSyncExternalStore(progress.subscribe, () => {
    const {position, duration} = progress.get();
    if (duration === 0 || position < SHOWS_AFTER_START) return 'before';
    const left = duration - position;
    return left > SHOWS_BEFORE_END ? 'before' : left > END ? 'near the end' : 'end';
  });
  const [stage, setStage] = useState<'waiting' | 'open' | 'settled'>('waiting');
  if (stage === 'waiting' && isDue && place !== 'before') setStage('open');
  return (
    stage === 'open' && (
      <ReactionToast
        series={series}
        episodeId={video.chapterId}
        isPaused={controls.paused && place !== 'end'}
        onSettled={() => setStage('settled')}
      />
    )
  );
}

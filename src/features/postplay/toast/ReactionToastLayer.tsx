import {useEffect, useState, useSyncExternalStore} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {type EpisodeCell} from '#/features/playback/controls/EpisodeCell';
import {type PlayerControls} from '#/features/playback/controls/PlayerControls';
import {selectorIsCovered} from '#/state/app/layers';

import {PostPlayScreen} from '../lazyScreens';
import {isPostPlayAvailable, isPostPlayReactionToastDue} from '../rules/isPostPlayAvailable';
import {ReactionToast} from './ReactionToast';

/** In seconds: the toast is settled when the episode ends. */
const SHOWS_BEFORE_END = 8;
const SHOWS_AFTER_START = 1;

const selectIsCovered = selectorIsCovered('player');

type Props = {
  cell: Pick<EpisodeCell, 'series' | 'isLast' | 'video'>;
  controls: Pick<PlayerControls, 'isInViewport' | 'paused' | 'showPoster' | 'progress'>;
};

/** Over the last episode: asks how the viewer likes the series while it still plays, and prepares what follows. */
export function ReactionToastLayer({cell: {series, isLast, video}, controls}: Props) {
  const {isInViewport, progress} = controls;
  const isCovered = useAppSelector(selectIsCovered);
  const isFollowed = useAppSelector(state => isLast && isInViewport && isPostPlayAvailable(state, series));
  useEffect(() => {
    if (isFollowed) void PostPlayScreen.preload();
  }, [isFollowed]);
  const isDue = useAppSelector(state => isLast && isInViewport && isPostPlayReactionToastDue(state, series));
  const isNearEnd = useSyncExternalStore(progress.subscribe, () => {
    const {position, duration} = progress.get();
    return position >= SHOWS_AFTER_START && duration > 0 && duration - position <= SHOWS_BEFORE_END;
  });
  const [stage, setStage] = useState<'waiting' | 'open' | 'settled'>('waiting');
  if (stage === 'waiting' && isDue && isNearEnd) setStage('open');
  return (
    stage === 'open' && (
      <ReactionToast
        series={series}
        episodeId={video.chapterId}
        // An episode that is over rests, too, and what follows waits for the answer.
        isPaused={isCovered || (controls.paused && !controls.showPoster)}
        onSettled={() => setStage('settled')}
      />
    )
  );
}

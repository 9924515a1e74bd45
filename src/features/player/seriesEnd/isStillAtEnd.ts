import {playerInView} from '#/features/playback/engine/playerInView';
import {Navigation} from '#/navigation/Navigation';

import {type SeriesEnd} from './SeriesEndStep';

/** Who has left the player meanwhile, or watches an episode again, is offered nothing more. */
export function isStillAtEnd({series}: SeriesEnd) {
  const params = Navigation.getCurrentRoute()?.params as {series?: {videoId: string}} | undefined;
  return params?.series?.videoId === series.videoId && playerInView.get()?.isOver !== false;
}

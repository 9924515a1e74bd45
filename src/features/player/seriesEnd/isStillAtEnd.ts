import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {playerInView} from '#/features/playback/engine/playerInView';
import {Navigation} from '#/navigation/Navigation';

import {type SeriesEnd} from './SeriesEndStep';

/** Who has left the player meanwhile, or watches an episode again, is offered nothing more. */
export function isStillAtEnd({series}: SeriesEnd) {
  const route = Navigation.getCurrentRoute();
  const {series: shown} = (route?.params ?? {}) as Partial<PlayerRouteParams>;
  const hasLeft = route !== undefined && shown?.videoId !== series.videoId;
  const isWatching = playerInView.get()?.isOver === false;
  return !hasLeft && !isWatching;
}

import {type ComponentType} from 'react';

import {type SeriesRecord} from '#/core/records/SeriesRecord';

import {PlayerSwipeTutorial} from './tutorial/PlayerSwipeTutorial';

type PlayerOverlay = {name: string; Overlay: ComponentType<{series: SeriesRecord}>};

/** What lies over the whole player, from the bottom to the top. A feature adds its own here. */
export const playerOverlays: readonly PlayerOverlay[] = [
  {name: 'swipe tutorial', Overlay: PlayerSwipeTutorial},
];

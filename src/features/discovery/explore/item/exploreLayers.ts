import {type CellLayer} from '#/features/player/cell/CellLayer';
import {TapToPlayLayer} from '#/features/player/controls/TapToPlayLayer';
import {LoaderLayer} from '#/features/player/loading/LoaderLayer';

import {ExploreFeedActionsV2} from './ExploreFeedActionsV2';
import {ExploreFeedFooterV2} from './ExploreFeedFooterV2';
import {ExploreFeedHeader} from './ExploreFeedHeader';
import {ExploreGestureLayer} from './ExploreGestureLayer';
import {ExploreLoadErrorLayer} from './ExploreLoadErrorLayer';
import {ForYouDimLayer} from './ForYouDimLayer';
import {PauseMarkLayer} from './PauseMarkLayer';

/** What lies over every clip, from the bottom to the top. */
export const exploreLayers: readonly CellLayer[] = [
  {name: 'gestures', Layer: ExploreGestureLayer},
  {name: 'pause mark', Layer: PauseMarkLayer},
  {name: 'loader', Layer: LoaderLayer},
  {name: 'tap to play', Layer: TapToPlayLayer},
  {name: 'load error', Layer: ExploreLoadErrorLayer},
  {name: 'footer', Layer: ExploreFeedFooterV2},
  {name: 'activation dim', Layer: ForYouDimLayer},
  {name: 'actions', Layer: ExploreFeedActionsV2},
  {name: 'header', Layer: ExploreFeedHeader},
];

import {ReactionToastLayer} from '#/features/postplay/toast/ReactionToastLayer';

import {PlayerActions} from '../actions/PlayerActions';
import {HeaderLayer} from '../controls/HeaderLayer';
import {PlayerFooter} from '../controls/PlayerFooter';
import {TapToPlayLayer} from '../controls/TapToPlayLayer';
import {DownloadLayer} from '../downloads/DownloadLayer';
import {GestureLayer} from '../gestures/GestureLayer';
import {KeyboardLayer} from '../keyboard/KeyboardLayer';
import {LoaderLayer} from '../loading/LoaderLayer';
import {LoadErrorLayer} from '../loading/LoadErrorLayer';
import {OpeningPosterLayer} from '../loading/OpeningPosterLayer';
import {CastingScrimLayer} from './CastingScrimLayer';
import {type CellLayer} from './CellLayer';
import {SubtitlesLayer} from './SubtitlesLayer';
import {WatchTrackingLayer} from './WatchTrackingLayer';

/** Over the episode with which a player opens, until that has been drawn for the first time. */
export const openingLayers: readonly CellLayer[] = [
  {name: 'subtitles', Layer: SubtitlesLayer},
  {name: 'opening poster', Layer: OpeningPosterLayer},
  {name: 'watch tracking', Layer: WatchTrackingLayer},
];

/** What lies over every episode, from the bottom to the top. A feature adds its own here. */
export const cellLayers: readonly CellLayer[] = [
  ...openingLayers,
  {name: 'keyboard', Layer: KeyboardLayer},
  {name: 'other screen', Layer: CastingScrimLayer},
  {name: 'gestures', Layer: GestureLayer},
  {name: 'tap to play', Layer: TapToPlayLayer},
  {name: 'footer', Layer: PlayerFooter},
  {name: 'actions', Layer: PlayerActions},
  {name: 'load error', Layer: LoadErrorLayer},
  {name: 'header', Layer: HeaderLayer},
  {name: 'download', Layer: DownloadLayer},
  {name: 'reaction', Layer: ReactionToastLayer},
  {name: 'loader', Layer: LoaderLayer},
];

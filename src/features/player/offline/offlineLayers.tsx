import {type CellLayer, type CellLayerProps} from '../cell/CellLayer';
import {SubtitlesLayer} from '../cell/SubtitlesLayer';
import {HeaderLayer} from '../controls/HeaderLayer';
import {PlayerFooter} from '../controls/PlayerFooter';
import {TapToPlayLayer} from '../controls/TapToPlayLayer';
import {GestureLayer} from '../gestures/GestureLayer';
import {KeyboardLayer} from '../keyboard/KeyboardLayer';
import {LoaderLayer} from '../loading/LoaderLayer';
import {LoadErrorLayer} from '../loading/LoadErrorLayer';
import {TelevisionNoticeLayer} from './TelevisionNoticeLayer';

const PlainSubtitles = (props: CellLayerProps) => <SubtitlesLayer {...props} isPlain />;
const PlainFooter = (props: CellLayerProps) => <PlayerFooter {...props} isPlain />;

/** What lies over an episode that plays from the device, from the bottom to the top. */
export const offlineLayers: readonly CellLayer[] = [
  {name: 'keyboard', Layer: KeyboardLayer},
  {name: 'television', Layer: TelevisionNoticeLayer},
  {name: 'gestures', Layer: GestureLayer},
  {name: 'subtitles', Layer: PlainSubtitles},
  {name: 'tap to play', Layer: TapToPlayLayer},
  {name: 'footer', Layer: PlainFooter},
  {name: 'load error', Layer: LoadErrorLayer},
  {name: 'header', Layer: HeaderLayer},
  {name: 'loader', Layer: LoaderLayer},
];

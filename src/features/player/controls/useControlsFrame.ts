import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {usePictureWidth} from '../cell/usePictureWidth';
import {getControlsFrame} from './getControlsFrame';

export const useControlsFrame = (video: EpisodeListEntry) =>
  getControlsFrame({width: useDimensions().width, playerWidth: usePictureWidth(video)});

import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

export const isHorizontalEpisode = (video: EpisodeListEntry) => 'isHorizontal' in video && video.isHorizontal;

/** An upright picture is as wide as its height allows; one that lies has the whole window. */
export function usePictureWidth(video: EpisodeListEntry) {
  const {width, playerWidth} = useDimensions();
  return isHorizontalEpisode(video) ? width : playerWidth;
}

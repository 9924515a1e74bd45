import {CONTENT_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale} from '#/core/scaling/scaling';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

/** What stays free beside found series: lines that are too long can't be read. */
export function useContentSide({isInTab = false} = {}) {
  const {width, contentWidthWithoutRail} = useDimensions();
  const room = isInTab ? contentWidthWithoutRail : width;
  return Math.max(horizontalScale(16), (room - CONTENT_MAX_WIDTH) / 2);
}

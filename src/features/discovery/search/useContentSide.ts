import {CONTENT_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale} from '#/core/scaling/scaling';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

/** What stays free beside found series: lines that are too long can't be read. */
export const useContentSide = () =>
  Math.max(horizontalScale(16), (useDimensions().contentWidthWithoutRail - CONTENT_MAX_WIDTH) / 2);

import {type DimensionsInfo, type ScreenSize} from '#/ui/dimensions/DimensionsInfo';

const COLUMNS: Record<ScreenSize, number> = {compact: 2, medium: 3, expanded: 4, large: 6};
const COVER_HEIGHT_TO_WIDTH = 1.5;
const HIGHEST_COVER = 0.75;

/** As many as the width's class asks for; in a low window more, so that a whole card is in view. */
export const getGridColumns = ({contentScreenSize, contentWidthWithoutRail, height}: DimensionsInfo) =>
  Math.max(
    COLUMNS[contentScreenSize],
    Math.ceil((contentWidthWithoutRail * COVER_HEIGHT_TO_WIDTH) / (height * HIGHEST_COVER)),
  );

import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {type DimensionsInfo, getDimensionsInfo, type ScreenSize} from '#/ui/dimensions/DimensionsInfo';

type Columns = Readonly<Record<ScreenSize, number>>;

const COVER_HEIGHT_TO_WIDTH = 1.5;
const HIGHEST_COVER = 0.6;

/** For a grid whose cells are covers: in a low window it has more columns, so that a whole one with its texts is in view. */
export function useCoverColumns(columns: Columns): Columns {
  const {width, height} = useDimensions();
  return {
    ...columns,
    ...getOwnColumns(columns, getDimensionsInfo(height, width)),
    ...getOwnColumns(columns, getDimensionsInfo(width, height)),
  };
}

const getOwnColumns = (
  columns: Columns,
  {contentScreenSize, contentWidthWithoutRail, height}: DimensionsInfo,
) => ({
  [contentScreenSize]: Math.max(
    columns[contentScreenSize],
    Math.ceil((contentWidthWithoutRail * COVER_HEIGHT_TO_WIDTH) / (height * HIGHEST_COVER)),
  ),
});

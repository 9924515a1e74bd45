import {type ReactNode} from 'react';

import {moderateScale} from '#/core/scaling/scaling';
import {useStyles} from '#/ui/styles/useStyles';

import {type CardTexts, getFooterHeight, NewSeriesBlockFooter} from './NewSeriesBlockFooter';
import {type SeriesCardProps} from './SeriesCardProps';
import {SeriesCover} from './SeriesCover';
import {SeriesPressable} from './SeriesPressable';

type Props = SeriesCardProps & {
  texts?: CardTexts;
  /** Of the cover, and of the texts below it. */
  coverWidth: number;
  /** A fine line around the cover. */
  isFramed?: boolean;
  /** Begins the test ids of the tags. */
  tagTestID?: string;
  /** Drawn over the cover. */
  children?: ReactNode;
};

const HEIGHT_TO_WIDTH = 1.5;
/** Between the cover and its texts. */
const COVER_GAP = 6;

const getCoverSize = (width: number) => ({
  width,
  height: width * HEIGHT_TO_WIDTH,
  borderRadius: moderateScale(8),
});

/** Every footer takes the room of the longest, so that rows stay even. */
export const getSeriesBlockSize = (coverWidth: number, texts: CardTexts = 'tagsAndName') => ({
  width: coverWidth,
  height: getCoverSize(coverWidth).height + COVER_GAP + getFooterHeight(texts),
  borderRadius: moderateScale(8),
});

/** A cover with its texts: the card of classic rows and of every grid. */
export function SeriesBlock({
  texts = 'tagsAndName',
  coverWidth,
  isFramed,
  tagTestID,
  children,
  ...card
}: Props) {
  const {item, badgeSurface} = card;
  const styles = useStyles(createStyles, coverWidth, texts);
  return (
    <SeriesPressable {...card} borderRadius={styles.cover.borderRadius} style={styles.card}>
      <SeriesCover {...styles.cover} item={item} badgeSurface={badgeSurface} isFramed={isFramed}>
        {children}
      </SeriesCover>
      <NewSeriesBlockFooter texts={texts} item={item} coverWidth={coverWidth} testID={tagTestID} />
    </SeriesPressable>
  );
}

const createStyles = (coverWidth: number, texts: CardTexts) => {
  const {width, height} = getSeriesBlockSize(coverWidth, texts);
  return {card: {width, height, gap: COVER_GAP}, cover: getCoverSize(coverWidth)};
};

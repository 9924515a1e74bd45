import {type ReactNode} from 'react';

import {type EListType} from '#/core/constants/enumerations/EListType';
import {moderateScale} from '#/core/scaling/scaling';
import {useStyles} from '#/ui/styles/useStyles';

import {NewSeriesBlockFooter} from './NewSeriesBlockFooter';
import {COVER_GAP, getCoverHeight, getSeriesBlockHeight} from './seriesBlockSizes';
import {type SeriesCardProps} from './SeriesCardProps';
import {SeriesCover} from './SeriesCover';
import {SeriesPressable} from './SeriesPressable';

type Props = SeriesCardProps & {
  /** Of the list: it chooses the texts below the cover. */
  type: EListType;
  coverWidth: number;
  /** Drawn over the cover. */
  children?: ReactNode;
};

/** A cover with its texts: the card of classic rows and of every grid. */
export function SeriesBlock({type, coverWidth, children, ...card}: Props) {
  const {item, badgeSurface, testID} = card;
  const styles = useStyles(createStyles, coverWidth, type);
  return (
    <SeriesPressable {...card} borderRadius={styles.cover.borderRadius} style={styles.card}>
      <SeriesCover {...styles.cover} item={item} badgeSurface={badgeSurface}>
        {children}
      </SeriesCover>
      <NewSeriesBlockFooter type={type} item={item} coverWidth={coverWidth} testID={testID} />
    </SeriesPressable>
  );
}

const createStyles = (width: number, type: EListType) => ({
  card: {width, height: getSeriesBlockHeight(width, type), gap: COVER_GAP},
  cover: {width, height: getCoverHeight(width), borderRadius: moderateScale(8)},
});

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, moderateScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type SeriesCardProps} from '#/features/catalogue/cards/SeriesCardProps';
import {SeriesCover} from '#/features/catalogue/cards/SeriesCover';
import {SeriesPressable} from '#/features/catalogue/cards/SeriesPressable';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {EBadgeSurface} from '#/ui/media/badgeRules';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useHomeLook} from '../frame/useHomeLook';

const NAME_HEIGHT = 36;
const POSTER_GAP = 6;

/** Of the classic look's cards, from the width that sizes follow. */
export function getGoldenBlockSizes(windowWidth: number, isCompact: boolean) {
  const width = windowWidth * (isCompact ? 0.283 : 0.36);
  const posterHeight = width * (isCompact ? 1.52 : 1.45);
  return {
    width,
    posterHeight,
    nameWidth: windowWidth * (isCompact ? 0.283 : 0.34),
    height: posterHeight + POSTER_GAP + fontSize(NAME_HEIGHT),
  };
}

/** A gold exclusive or early-access series in the classic look. */
export function GoldenSeriesBlock(card: SeriesCardProps) {
  const {theme} = useColorTheme();
  const {isCompact} = useHomeLook();
  const styles = useStyles(createStyles, useDimensions().effectiveWidth, isCompact);
  return (
    <SeriesPressable {...card} borderRadius={styles.poster.borderRadius} style={styles.block}>
      <SeriesCover
        {...styles.poster}
        item={card.item}
        isFramed={isCompact}
        badgeSurface={EBadgeSurface.EarlyAccessSection}
      />
      <CustomText
        text={card.item.name}
        type={EText.CaptionSemiBold}
        color={theme.textPrimary}
        numberOfLines={2}
        addStyles={styles.name}
      />
    </SeriesPressable>
  );
}

function createStyles(windowWidth: number, isCompact: boolean) {
  const {width, height, posterHeight, nameWidth} = getGoldenBlockSizes(windowWidth, isCompact);
  return {
    block: {width, height, gap: POSTER_GAP},
    poster: {width, height: posterHeight, borderRadius: moderateScale(6)},
    name: {width: nameWidth},
  };
}

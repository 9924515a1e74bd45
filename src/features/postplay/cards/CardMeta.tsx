import {EText} from '#/core/constants/enumerations/EText';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {CustomText} from '#/ui/text/CustomText';

import {type CardStyles} from './cardLayout';

const SHOWN_TAGS = 3;

/** What kind of series it is: one line below the card, or two beside it. */
export function CardMeta({series, styles}: {series: RecommendedSeries; styles: CardStyles}) {
  const [card] = useSeriesCards([series]);
  return (
    <CustomText
      text={card?.tagTitles.slice(0, SHOWN_TAGS).join(' · ')}
      type={EText.CaptionMedium}
      color="rgba(255, 255, 255, 0.7)"
      numberOfLines={styles.isBeside ? 2 : 1}
      addStyles={styles.meta}
    />
  );
}

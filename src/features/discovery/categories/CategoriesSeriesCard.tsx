import {HeartIcon} from '#/assets/icons/HeartIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {formatNumber} from '#/ui/format/formatNumber';
import {EBadgeSurface} from '#/ui/media/badgeRules';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';
import {CustomText} from '#/ui/text/CustomText';

import {SeriesRow} from '../search/SeriesRow';

type Props = {item: SeriesCard; index: number; testID?: string; fromAttributionLink?: boolean};

/** A series of the chosen kind. */
export function CategoriesSeriesCard({item, index, testID, fromAttributionLink}: Props) {
  const {theme} = useColorTheme();
  const {vertical} = useLayoutScale();
  return (
    <SeriesRow
      item={item}
      place="sub_categories"
      section="Home"
      index={index}
      fromAttributionLink={fromAttributionLink}
      look="categories"
      tags={item.tagTitles.slice(0, 1)}
      testID={testID}
      badgeSurface={EBadgeSurface.Categories}
      aside={
        <>
          <HeartIcon width={19 * vertical} color={theme.iconPrimary} />
          <CustomText text={formatNumber(item.likes)} type={EText.Caption2Medium} color={theme.textPrimary} />
        </>
      }
    />
  );
}

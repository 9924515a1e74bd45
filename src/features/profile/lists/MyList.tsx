import {View} from 'react-native';

import {ProfileSectionsMyListIcon} from '#/assets/icons/ProfileSectionsMyListIcon';
import {horizontalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {CardRow} from '#/features/catalogue/rows/CardRow';
import {selectorHasEverAddedToMyList, selectorSavedSeriesIds} from '#/state/library/savedSelectors';
import {useStyles} from '#/ui/styles/useStyles';

import {ProfileSectionHeader} from '../me/ProfileSectionHeader';
import {getMyListCardSize, MyListCard} from './MyListCard';
import {useMyListSeries} from './useMyListSeries';

const useIsMyListSectionVisible = () =>
  useAppSelector(state => selectorSavedSeriesIds(state).length > 0 || selectorHasEverAddedToMyList(state));

/** For viewers who know My List already. */
export function MyList() {
  const {size, inset} = useStyles(createSizes);
  const isVisible = useIsMyListSectionVisible();
  const series = useMyListSeries();
  // Nothing saved any more, and nothing liked to offer.
  if (!isVisible || series?.length === 0) return null;
  return (
    <View>
      <ProfileSectionHeader title="myList" icon={ProfileSectionsMyListIcon} />
      <CardRow
        id="profile-my-list"
        series={series}
        size={size}
        leadingInset={inset}
        place="My List"
        section="Me Tab"
        renderCard={card => <MyListCard {...card} testID={`profile_my_list_item_${card.index + 1}`} />}
      />
    </View>
  );
}

const createSizes = () => ({
  size: {...getMyListCardSize(), gap: horizontalScale(8)},
  inset: horizontalScale(16),
});

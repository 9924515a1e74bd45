import {useEffect, useRef, useState} from 'react';
import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {View} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useAppDispatch} from '#/core/store/hooks';
import {SeriesGrid} from '#/features/catalogue/grid/SeriesGrid';
import {useCoverColumns} from '#/features/catalogue/grid/useCoverColumns';
import {Container} from '#/ui/controls/Container';
import {HeaderNavWithBlurLinearGradient} from '#/ui/media/HeaderNavWithBlurLinearGradient';
import {DeleteConfirmationModal} from '#/ui/sheets/DeleteConfirmationModal';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {ScreenWithSheets} from '#/ui/sheets/ScreenWithSheets';
import {useStyles} from '#/ui/styles/useStyles';
import {toast} from '#/ui/toasts/toast';

import {GridCardSkeleton} from '../GridCardSkeleton';
import {GridSeriesCard} from '../GridSeriesCard';
import {getMyListTop} from '../myListLayout';
import {NUM_COLUMNS_MAP} from '../NUM_COLUMNS_MAP';
import {EditControlBar} from './EditControlBar';
import {removeFromMyList} from './removeFromMyList';
import {useSeriesSelection} from './useSeriesSelection';

/** Takes several series off My List at once. */
export function EditMyListScreen() {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const scrollY = useSharedValue(0);
  const sheet = useRef<ModalHandle>(null);
  const {series, selection, areAllSelected, fetchNextPage, toggle, toggleAll, clear} = useSeriesSelection();
  const [isRemoving, setIsRemoving] = useState(false);
  const columns = useCoverColumns(NUM_COLUMNS_MAP);
  const topInset = useStyles(getMyListTop, useSafeAreaInsets().top);

  // Another window has removed all of them.
  const isEmptied = series.length === 0 && !isRemoving;
  useEffect(() => {
    if (isEmptied && navigation.isFocused()) navigation.goBack();
  }, [isEmptied, navigation]);

  async function remove() {
    setIsRemoving(true);
    const areGone = await dispatch(removeFromMyList(selection));
    setIsRemoving(false);
    clear();
    if (!areGone) return;
    toast.show({
      type: 'success',
      text1: t('seriesRemovedFromMyList'),
      position: 'top',
      topOffset: 65,
      autoHide: true,
      visibilityTime: 2000,
    });
    // Who didn't wait is elsewhere by now.
    if (navigation.isFocused()) navigation.goBack();
  }
  return (
    <ScreenWithSheets>
      <Container paddingTop={0} testID="edit_my_list_screen">
        <HeaderNavWithBlurLinearGradient
          title={t('editMyList')}
          scrollY={scrollY}
          backButtonTestID="edit_my_list_back_btn"
        />
        <View style={{flex: 1}}>
          <SeriesGrid
            series={series}
            columns={columns}
            renderCard={card => (
              <GridSeriesCard
                {...card}
                isSelected={selection.includes(card.item.videoId)}
                onPress={() => toggle(card.item.videoId)}
              />
            )}
            place="edit_my_list"
            section="My List"
            testIDPrefix="edit_my_list_book"
            topInset={topInset}
            scrollY={scrollY}
            placeholder={<GridCardSkeleton />}
            onEndReached={fetchNextPage}
          />
        </View>
        <EditControlBar
          areAllSelected={areAllSelected}
          selectedCount={selection.length}
          isBusy={isRemoving}
          onSelectAll={toggleAll}
          onDelete={() => sheet.current?.present()}
        />
        <DeleteConfirmationModal
          ref={sheet}
          title={t('removeFromMyListQuestion', {count: selection.length})}
          onDelete={() => void remove()}
        />
      </Container>
    </ScreenWithSheets>
  );
}

import {BottomSheetModal, useBottomSheetScrollableCreator} from '@gorhom/bottom-sheet';
import {FlashList} from '@shopify/flash-list';
import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {SearchIcon} from '#/assets/icons/SearchIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {getSheetWidth, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {softKeyboard} from '#/platform/keyboard/softKeyboard';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {ListCell} from '#/ui/lists/ListCell';
import {ArrivalShield} from '#/ui/sheets/ArrivalShield';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {quietSheet} from '#/ui/sheets/quietSheet';
import {SheetBackdrop} from '#/ui/sheets/SheetBackdrop';
import {useBottomSheetBackHandler} from '#/ui/sheets/useBottomSheetBackHandler';
import {radii} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {TextInputField} from '#/ui/text/TextInputField';

import {CollapsedSnapSpacer} from './CollapsedSnapSpacer';
import {type CountryEntry, filterCountries, getCountryKey} from './countries';
import {CountryRow, getCountryRowHeight} from './CountryRow';
import {LARGE_SCREEN_TOUCH_TARGET} from './phoneStyles';

type Props = {
  ref: Ref<ModalHandle>;
  entries: readonly CountryEntry[];
  selected: CountryEntry;
  onChoose: (entry: CountryEntry) => void;
};

const DETENTS = ['60%', '90%'];

export function CountryPickerModal({ref, entries, selected, onChoose}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {isLargeScreen, width} = useDimensions();
  const styles = useStyles(createStyles, width, isLargeScreen, useSafeAreaInsets().bottom);
  const rowHeight = useStyles(getCountryRowHeight, isLargeScreen);
  const sheet = useRef<BottomSheetModal>(null);
  const [search, setSearch] = useState('');
  const {handleSheetPositionChange, handleSheetDismiss} = useBottomSheetBackHandler(sheet);
  useImperativeHandle(ref, () => ({
    present() {
      setSearch('');
      sheet.current?.present();
    },
    dismiss: () => sheet.current?.dismiss(),
  }));

  const renderScrollComponent = useBottomSheetScrollableCreator();
  const found = filterCountries(entries, search);

  function choose(entry: CountryEntry) {
    softKeyboard.dismiss();
    onChoose(entry);
    sheet.current?.dismiss();
  }
  return (
    <BottomSheetModal
      {...quietSheet}
      ref={sheet}
      snapPoints={DETENTS}
      enableDynamicSizing={false}
      backdropComponent={SheetBackdrop}
      backgroundStyle={[styles.background, {backgroundColor: theme.bgModalPrimary}]}
      handleIndicatorStyle={{backgroundColor: theme.iconTertiary}}
      style={styles.sheet}
      onChange={handleSheetPositionChange}
      onDismiss={handleSheetDismiss}
    >
      <View style={styles.content} testID="country_picker">
        <View style={styles.search}>
          <TextInputField
            testID="country_picker_search_input"
            value={search}
            placeholder={t('searchCountry')}
            autoCorrect={false}
            autoComplete="off"
            sizes={styles.searchSize}
            addStyles={styles.searchField}
            onChangeText={setSearch}
            onInputFocus={() => sheet.current?.snapToIndex(1)}
          />
          <View style={styles.searchIcon}>
            <SearchIcon width={20} height={20} color={theme.iconSecondary} />
          </View>
        </View>
        {found.length ? (
          <FlashList
            data={found}
            keyExtractor={getCountryKey}
            CellRendererComponent={ListCell}
            keyboardShouldPersistTaps="handled"
            renderScrollComponent={renderScrollComponent}
            extraData={selected}
            contentContainerStyle={styles.list}
            renderItem={({item}) => (
              <CountryRow
                entry={item}
                isSelected={getCountryKey(item) === getCountryKey(selected)}
                height={rowHeight}
                onPress={choose}
              />
            )}
          />
        ) : (
          <CustomText
            text={t('noCountryFound')}
            type={EText.HeadlineRegular}
            color={theme.textSecondary}
            addStyles={styles.nothing}
          />
        )}
        <CollapsedSnapSpacer />
        <ArrivalShield isThere />
      </View>
    </BottomSheetModal>
  );
}

const createStyles = (windowWidth: number, isLarge: boolean, safeBottom: number) => ({
  ...StyleSheet.create({
    sheet: {marginHorizontal: (windowWidth - getSheetWidth(windowWidth)) / 2},
    background: {
      borderTopLeftRadius: moderateScale(radii.sheet),
      borderTopRightRadius: moderateScale(radii.sheet),
    },
    content: {flex: 1, paddingHorizontal: horizontalScale(16)},
    search: {marginBottom: verticalScale(8)},
    searchField: {paddingRight: horizontalScale(40)},
    searchIcon: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      right: horizontalScale(12),
      justifyContent: 'center',
      pointerEvents: 'none',
    },
    list: {paddingBottom: safeBottom + verticalScale(16)},
    nothing: {marginTop: verticalScale(32), textAlign: 'center'},
  }),
  searchSize: {
    width: '100%' as const,
    height: isLarge ? Math.max(36, LARGE_SCREEN_TOUCH_TARGET / verticalScale(1)) : 36,
  },
});

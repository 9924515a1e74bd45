/*
 * Builds a bubble with a tail pointing left and hands it to MyListTooltip, which darkens the
 * window and shows it beside the children. The visibility hook decides when it shows and supplies
 * the handler that ends it.
 */
import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useTranslation} from 'react-i18next';

import {EText} from '#/core/constants/enumerations/EText';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useMyListTabTooltipVisibility} from '#/features/library/myList/useMyListTabTooltipVisibility';
import {CustomText} from '#/ui/text/CustomText';

import {MyListTooltip, TOOLTIP_COLOR} from './MyListTooltip';

/** Tells beside the rail where saved series go. */
export function MyListRailTooltip({itemTop, children}: {itemTop: number; children: ReactNode}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {isVisible, handleClose} = useMyListTabTooltipVisibility();
  const bubble = (
    <View style={styles.place}>
      <View style={styles.tail} />
      <View style={styles.bubble}>
        <CustomText
          text={t('seriesSavedHere')}
          type={EText.SubHeadSemiBold}
          color={theme.textOnColor}
          numberOfLines={1}
        />
      </View>
    </View>
  );
  // With x at 0 the children must begin at the window's left edge; itemTop has to count from the
  // window's top, or the backdrop would be shifted.
  return (
    <MyListTooltip isVisible={isVisible} onClose={handleClose} origin={{x: 0, y: itemTop}} bubble={bubble}>
      {children}
    </MyListTooltip>
  );
}

/**
 * `left: '100%'` starts the bubble at the children's right edge, and top and bottom at 0 centre it
 * on their height.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 2,
  },
  tail: {
    marginRight: -1,
    borderTopWidth: 6,
    borderBottomWidth: 6,
    borderRightWidth: 8,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
    borderRightColor: TOOLTIP_COLOR,
  },
  bubble: {paddingVertical: 10, paddingHorizontal: 14, borderRadius: 12, backgroundColor: TOOLTIP_COLOR},
});

/*
 * Places a bubble above the tab bar and leaves backdrop and closing to MyListTooltip. The bar's
 * height comes from the store, where CustomTabBar puts it, and fixes how far the bar lies below
 * the window's top. The bubble is laid out twice: first unseen to learn its width, then at its
 * final place.
 */
import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useTranslation} from 'react-i18next';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useMyListTabTooltipVisibility} from '#/features/library/myList/useMyListTabTooltipVisibility';
import {selectorBottomTabBarHeight} from '#/state/app/appSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useMeasuredSize} from '#/ui/styles/useMeasuredSize';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {MyListTooltip, TOOLTIP_COLOR} from './MyListTooltip';

/** Tells above the bar where saved series go. The tab's centre counts from the window's left edge. */
export function MyListTabTooltip({tabCenterX, children}: {tabCenterX: number; children: ReactNode}) {
  const {width, height} = useDimensions();
  const barHeight = useAppSelector(selectorBottomTabBarHeight);
  // Without a stored height the origin would be the window's bottom edge, so the hook is told
  // whether there is one yet.
  const {isVisible, handleClose} = useMyListTabTooltipVisibility(barHeight > 0);
  return (
    <MyListTooltip
      isVisible={isVisible}
      onClose={handleClose}
      origin={{x: 0, y: height - barHeight}}
      bubble={<Bubble windowWidth={width} tabCenterX={tabCenterX} />}
    >
      {children}
    </MyListTooltip>
  );
}

function Bubble({windowWidth, tabCenterX}: {windowWidth: number; tabCenterX: number}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {size, onLayout} = useMeasuredSize();
  const styles = useStyles(createStyles, windowWidth, tabCenterX, size?.width);
  return (
    <View style={styles.bubble} onLayout={onLayout}>
      <View style={styles.arrow} />
      <CustomText
        text={t('seriesSavedHere')}
        type={EText.HeadlineMedium}
        color={theme.textOnColor}
        numberOfLines={1}
      />
    </View>
  );
}

/** The bubble stays clear of the window's edges; its arrow stays at the tab. */
function createStyles(windowWidth: number, tabCenterX: number, bubbleWidth = 0) {
  const margin = horizontalScale(12);
  const arrowSize = horizontalScale(18);
  // At a scale of 1, in a window 400 wide with the tab at 360 and a bubble of 200, centring gives
  // 260, but the right limit is 400 - 12 - 200 = 188. The arrow then gets 360 - 188 - 9 = 163, so
  // its middle is still at 360. maxWidth keeps the right limit from falling below the left margin.
  const left = Math.min(Math.max(tabCenterX - bubbleWidth / 2, margin), windowWidth - margin - bubbleWidth);
  return StyleSheet.create({
    bubble: {
      position: 'absolute',
      bottom: '100%',
      left,
      maxWidth: windowWidth - 2 * margin,
      marginBottom: verticalScale(8),
      paddingVertical: verticalScale(4),
      paddingHorizontal: horizontalScale(16),
      borderRadius: 99,
      backgroundColor: TOOLTIP_COLOR,
      // Its place is known once it has been laid out.
      opacity: bubbleWidth ? 1 : 0,
    },
    arrow: {
      position: 'absolute',
      left: tabCenterX - left - arrowSize / 2,
      bottom: -arrowSize / 4,
      width: arrowSize,
      height: arrowSize,
      backgroundColor: TOOLTIP_COLOR,
      transform: [{rotate: '45deg'}],
    },
  });
}

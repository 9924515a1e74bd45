import {StyleSheet, type ViewStyle} from 'react-native';

import {getSheetWidth, horizontalScale, verticalScale} from '#/core/scaling/scaling';

const TOP_SPACE = 11;

/** Of a page whose title stays above its content: as high as the titles that lie over a list. */
export const createHeaderRow = (safeTop: number): ViewStyle => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingTop: safeTop + verticalScale(TOP_SPACE),
  paddingBottom: verticalScale(19),
  paddingHorizontal: horizontalScale(16),
});

/** What the headers over a scrolling list share. `topSpace` comes below the safe area. */
export const createHeaderStyles = (safeTop: number, topSpace = TOP_SPACE, cutWidth?: number) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      zIndex: 10,
      paddingHorizontal: horizontalScale(16),
      paddingBottom: verticalScale(8),
    },
    content: {
      paddingTop: safeTop + verticalScale(topSpace),
      ...(cutWidth !== undefined && {
        width: '100%',
        maxWidth: getSheetWidth(cutWidth),
        alignSelf: 'center',
        paddingHorizontal: horizontalScale(16),
      }),
    },
    row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
    spacer: {width: horizontalScale(20)},
  });

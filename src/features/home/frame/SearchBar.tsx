/*
 * Draws a button that looks like a search field and opens the search modal. useRollingNames
 * supplies a turn that picks the name on show, and the same turn picks the hint handed to the
 * modal, so the two agree. Up to two RollingName elements are mounted at once, one leaving and one
 * arriving. When small, only the icon is drawn, yet a press still passes the current name.
 */
import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {SearchIcon} from '#/assets/icons/SearchIcon';
import {horizontalScale} from '#/core/scaling/scaling';
import {Modal} from '#/navigation/Navigators';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';
import {useStyles} from '#/ui/styles/useStyles';

import {getHomeHeaderHeight, getHomeSearchHeight, getHomeSearchWidth, isHomeHeaderWide} from './homeFrame';
import {RollingName} from './RollingName';
import {useRollingNames} from './useRollingNames';

const GREY = '#A6A6A6';

/**
 * HomeScreen sets isSmall only in the wide layout: otherwise the labels' room is Infinity, which
 * no width exceeds.
 */
type Props = {
  topSeriesNames: readonly string[];
  /** Only the magnifier: the sub-tabs' labels need the room. */
  isSmall: boolean;
};

/** Looks like a search field and leads to the real one, with the name on show as its hint. */
export function SearchBar({topSeriesNames, isSmall}: Props) {
  const {t} = useTranslation();
  const navigation = useNavigation();
  const {horizontal} = useLayoutScale();
  const styles = useStyles(createStyles, useSafeAreaInsets().top, isSmall);
  // At turn 5 the names 4 and 5 are drawn with keys 0 and 1. At turn 6, name 5 keeps key 1 and
  // changes from coming to going, while name 6 takes over key 0.
  const turn = useRollingNames(topSeriesNames);
  // Wraps around: with 3 names, turn 4 gives index 1. With no names the remainder is NaN, which
  // finds nothing, so the field falls back to the translated text.
  const getName = (at: number) => topSeriesNames[at % topSeriesNames.length] ?? '';
  return (
    <View style={styles.container}>
      <PressableScale
        testID="search_input"
        accessibilityRole="search"
        accessibilityLabel={t('searchSeries')}
        onPress={() => navigation.navigate(Modal.SEARCH, {seriesNameInputHint: getName(turn)})}
        style={styles.bar}
      >
        {!isSmall && (
          <View style={styles.names}>
            {(turn === 0 ? [0] : [turn - 1, turn]).map(at => (
              // The name that has come in stays the same element while it goes out.
              <RollingName
                key={at % 2}
                text={getName(at) || t('searchSeries')}
                way={turn === 0 ? 'stands' : at === turn ? 'comes' : 'goes'}
                color={GREY}
              />
            ))}
          </View>
        )}
        <SearchIcon width={18 * horizontal} color={GREY} />
      </PressableScale>
    </View>
  );
}

/**
 * In the wide layout a small bar is a square, as its width is then the search height. The
 * container covers the top inset too, and box-none lets touches beside the bar reach what lies
 * below.
 */
const createStyles = (topInset: number, isSmall: boolean) =>
  StyleSheet.create({
    container: {
      flex: 1,
      height: getHomeHeaderHeight(topInset),
      justifyContent: 'flex-end',
      alignItems: 'flex-end',
      paddingHorizontal: horizontalScale(16),
      paddingBottom: horizontalScale(8),
      pointerEvents: 'box-none',
    },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      width: isHomeHeaderWide() ? getHomeSearchWidth(isSmall) : '100%',
      height: getHomeSearchHeight(),
      paddingHorizontal: isSmall ? 0 : horizontalScale(12),
      borderRadius: 8,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: 'rgba(255, 255, 255, 0.3)',
      backgroundColor: 'rgba(30, 30, 36, 0.8)',
      // Rows pass behind it. Only a browser heeds it.
      ...({backdropFilter: 'blur(16px)'} as ViewStyle),
    },
    names: {flex: 1, height: '100%', overflow: 'hidden', justifyContent: 'center'},
  });

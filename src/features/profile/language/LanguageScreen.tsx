import {useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {languages} from '#/core/languages/languages';
import {ADAPTIVE_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Container} from '#/ui/controls/Container';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useFocusRoom} from '#/ui/lists/useFocusRoom';
import {HeaderNavWithBlurLinearGradient} from '#/ui/media/HeaderNavWithBlurLinearGradient';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {RadioMark} from './RadioMark';
import {useLanguageSelection} from './useLanguageSelection';

/** The language of the whole app; each is called by its own name. */
export function LanguageScreen() {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {top, bottom} = useSafeAreaInsets();
  const {headerHeight, ...styles} = useStyles(createStyles, top, bottom);
  const list = useRef<Animated.ScrollView>(null);
  const scrollY = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler(({contentOffset}) => {
    scrollY.value = contentOffset.y;
  });
  const focusRoom = useFocusRoom(headerHeight);
  const {selectedLanguage, isApplying, onPress, onPressIn, onPressOut} = useLanguageSelection();
  return (
    <Container paddingTop={0} testID="language_screen">
      <HeaderNavWithBlurLinearGradient
        title={t('language')}
        scrollY={scrollY}
        shouldCutHeader
        backButtonTestID="language_close_btn"
        onPress={() => list.current?.scrollTo({y: 0, animated: true})}
      />
      <Animated.ScrollView
        ref={list}
        accessibilityRole="radiogroup"
        scrollEventThrottle={16}
        style={focusRoom.style}
        contentContainerStyle={styles.list}
        onScroll={handleScroll}
      >
        {languages.map(({key, title}) => {
          const isSelected = key === selectedLanguage;
          return (
            <PressableScale
              key={key}
              testID={`language_item_${key}${isSelected ? '_selected' : ''}`}
              accessibilityRole="radio"
              accessibilityLabel={title}
              accessibilityState={{checked: isSelected}}
              hitSlop={10}
              style={styles.row}
              onPress={() => onPress(key)}
              onPressIn={onPressIn}
              onPressOut={onPressOut}
            >
              <CustomText text={title} type={EText.Title4Bold} color={theme.textPrimary} />
              <RadioMark isSelected={isSelected} isBusy={isApplying} />
            </PressableScale>
          );
        })}
      </Animated.ScrollView>
    </Container>
  );
}

const createStyles = (safeTop: number, safeBottom: number) => {
  const headerHeight = safeTop + verticalScale(56);
  return {
    headerHeight,
    ...StyleSheet.create({
      list: {
        gap: verticalScale(20),
        width: '100%',
        maxWidth: horizontalScale(ADAPTIVE_MAX_WIDTH),
        alignSelf: 'center',
        paddingTop: headerHeight + verticalScale(20),
        paddingHorizontal: horizontalScale(20),
        paddingBottom: safeBottom + verticalScale(20),
      },
      row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
    }),
  };
};

import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CheckThinIcon} from '#/assets/icons/CheckThinIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {ADAPTIVE_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {backPress} from '#/platform/back/backPress';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {Container} from '#/ui/controls/Container';
import {HeaderWithTitleAndBackButton} from '#/ui/controls/HeaderWithTitleAndBackButton';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {HeaderImageGradient} from '#/ui/media/HeaderImageGradient';
import {spacing} from '#/ui/styles/spacing';
import {useMeasuredSize} from '#/ui/styles/useMeasuredSize';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type LanguageOption} from './languageOptions';

type Props = {
  /** Starts all test ids. */
  name: 'audio' | 'subtitles';
  title: string;
  options: readonly LanguageOption[];
  /** Where the list lacks it, English is marked. */
  wanted: string;
  /** Before the screen goes back. */
  onChoose: (key: string) => void;
  /** The viewer goes back without a choice. */
  onLeave: () => void;
};

/** A full screen on which one language is chosen. */
export function LanguageListScreen({name, title, options, wanted, onChoose, onLeave}: Props) {
  const {theme} = useColorTheme();
  const {isLargeScreen} = useDimensions();
  const styles = useStyles(createStyles, isLargeScreen, useSafeAreaInsets().bottom);
  const navigation = useNavigation();
  const list = useRef<ScrollView>(null);
  const {size, onLayout} = useMeasuredSize();
  const marked = options.some(({key}) => key === wanted) ? wanted : 'en';

  const handleBack = useEffectEvent(() => {
    navigation.goBack();
    onLeave();
    return true;
  });
  useEffect(() => backPress.subscribe(() => handleBack()), []);

  function choose(key: string) {
    hapticFeedbackLight();
    onChoose(key);
    navigation.goBack();
  }
  function bringToMiddle(index: number) {
    const {height} = styles.row;
    const y = index * height - ((size?.height ?? 0) - height) / 2;
    if (isLargeScreen) list.current?.scrollTo({y, animated: false});
  }
  return (
    <Container paddingTop={0} testID={`${name}_screen`}>
      <HeaderImageGradient shouldCutHeader />
      <HeaderWithTitleAndBackButton
        title={title}
        shouldCutHeader
        backButtonTestID={`${name}_back_btn`}
        onBackPress={onLeave}
      />
      <ScrollView
        ref={list}
        testID={`${name}_list`}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.content}
        onLayout={onLayout}
      >
        {options.map((option, index) => {
          const {key} = option;
          const isMarked = key === marked;
          return (
            <PressableScale
              key={key}
              testID={`${name}_item_${key}`}
              accessibilityLabel={option.title}
              accessibilityState={{selected: isMarked}}
              activeScale={1}
              focusRingOffset={-4}
              style={[styles.row, isMarked && {backgroundColor: theme.bgWhite10}]}
              onFocus={() => bringToMiddle(index)}
              onPress={() => choose(key)}
            >
              <CustomText text={option.title} type={EText.TextMedium} color={theme.textOnColor} />
              {isMarked && (
                <View testID={`${name}_active_${key}`}>
                  <CheckThinIcon width={18} color={theme.iconOnColor} />
                </View>
              )}
            </PressableScale>
          );
        })}
      </ScrollView>
    </Container>
  );
}

const createStyles = (isLargeScreen: boolean, safeBottom: number) =>
  StyleSheet.create({
    list: {
      flex: 1,
      ...(isLargeScreen && {
        width: '100%',
        maxWidth: horizontalScale(ADAPTIVE_MAX_WIDTH),
        alignSelf: 'center',
      }),
    },
    content: {paddingBottom: safeBottom},
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: verticalScale(52),
      paddingHorizontal: horizontalScale(spacing.screen),
    },
  });

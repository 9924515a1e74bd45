import {type ReactNode, type RefObject, useRef} from 'react';
import {type AccessibilityRole, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ADAPTIVE_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {Container} from '#/ui/controls/Container';
import {useFocusRoom} from '#/ui/lists/useFocusRoom';
import {HeaderNavWithBlurLinearGradient} from '#/ui/media/HeaderNavWithBlurLinearGradient';
import {useStyles} from '#/ui/styles/useStyles';

type Props = {
  /** The part that scrolls. */
  ref?: RefObject<Animated.ScrollView | null>;
  title: string;
  testID: string;
  backButtonTestID: string;
  /** Of the part that scrolls. */
  accessibilityRole?: AccessibilityRole;
  /** Around the children, which stand between the title and the safe area's end. */
  contentStyle: StyleProp<ViewStyle>;
  children: ReactNode;
  /** Lies over all of it. */
  cover?: ReactNode;
};

/** Scrolls beneath its title, with a way back. A tap on the title leads to the top. */
export function TitledScreen({
  ref,
  title,
  testID,
  backButtonTestID,
  accessibilityRole,
  contentStyle,
  children,
  cover,
}: Props) {
  const {top, bottom} = useSafeAreaInsets();
  const {headerHeight, column} = useStyles(createStyles, top, bottom);
  const ownRef = useRef<Animated.ScrollView>(null);
  const list = ref ?? ownRef;
  const scrollY = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler(({contentOffset}) => {
    scrollY.value = contentOffset.y;
  });
  const focusRoom = useFocusRoom(headerHeight);
  return (
    <Container paddingTop={0} testID={testID}>
      <HeaderNavWithBlurLinearGradient
        title={title}
        scrollY={scrollY}
        shouldCutHeader
        backButtonTestID={backButtonTestID}
        onPress={() => list.current?.scrollTo({y: 0, animated: true})}
      />
      <Animated.ScrollView
        ref={list}
        accessibilityRole={accessibilityRole}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        style={focusRoom.style}
        contentContainerStyle={column}
        onScroll={handleScroll}
      >
        <View style={contentStyle}>{children}</View>
      </Animated.ScrollView>
      {cover}
    </Container>
  );
}

const createStyles = (safeTop: number, safeBottom: number) => {
  const headerHeight = safeTop + verticalScale(56);
  return {
    headerHeight,
    ...StyleSheet.create({
      column: {
        width: '100%',
        maxWidth: horizontalScale(ADAPTIVE_MAX_WIDTH),
        alignSelf: 'center',
        paddingTop: headerHeight,
        paddingBottom: safeBottom,
      },
    }),
  };
};

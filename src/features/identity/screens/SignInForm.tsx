import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {getSheetWidth, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useScreenEscapeHandler} from '#/platform/back/useScreenEscapeHandler';
import {BackButton} from '#/ui/controls/BackButton';
import {Container} from '#/ui/controls/Container';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {HeaderImageGradient} from '#/ui/media/HeaderImageGradient';
import {useKeyboardLift} from '#/ui/screens/useKeyboardLift';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  title: string;
  /** A line of its own above the text. */
  subtitle?: string;
  text?: string;
  /** Fields and buttons. */
  children: ReactNode;
  onBack: () => void;
  testID: string;
};

/** What the screens with an e-mail field have in common. */
export function SignInForm({title, subtitle, text, children, onBack, testID}: Props) {
  const {theme} = useColorTheme();
  const {width} = useDimensions();
  const {top, bottom} = useSafeAreaInsets();
  const styles = useStyles(createStyles, width, top, bottom);
  const lift = useKeyboardLift(true, 0);
  useScreenEscapeHandler(() => {
    onBack();
    return true;
  });
  return (
    <Container testID={testID} paddingTop={0}>
      <HeaderImageGradient shouldCutHeader />
      <Animated.View style={[styles.fill, lift]}>
        <Animated.ScrollView
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <BackButton testID={`${testID}_back_btn`} style={styles.back} onPress={onBack} />
          <View style={styles.texts}>
            <CustomText
              role="heading"
              text={title}
              type={EText.Title1Bold}
              color={theme.textPrimary}
              addStyles={CENTERED}
            />
            {subtitle && (
              <CustomText
                text={subtitle}
                type={EText.Title3Bold}
                color={theme.textPrimary}
                addStyles={[CENTERED, styles.subtitle]}
              />
            )}
            {text && (
              <CustomText
                text={text}
                type={EText.SubHeadRegular}
                color={theme.textSecondary}
                addStyles={CENTERED}
              />
            )}
          </View>
          <View style={styles.form}>{children}</View>
        </Animated.ScrollView>
      </Animated.View>
    </Container>
  );
}

const CENTERED = {textAlign: 'center'} as const;

const createStyles = (windowWidth: number, safeTop: number, safeBottom: number) =>
  StyleSheet.create({
    fill: {flex: 1},
    content: {
      flexGrow: 1,
      width: getSheetWidth(windowWidth),
      alignSelf: 'center',
      paddingTop: safeTop + verticalScale(14),
      paddingBottom: safeBottom + verticalScale(24),
      paddingHorizontal: horizontalScale(20),
    },
    back: {alignSelf: 'flex-start', marginLeft: horizontalScale(-4)},
    texts: {gap: verticalScale(8), marginTop: verticalScale(12)},
    subtitle: {marginTop: verticalScale(24)},
    form: {
      width: '100%',
      maxWidth: horizontalScale(360),
      alignSelf: 'center',
      gap: verticalScale(16),
      marginTop: verticalScale(32),
    },
  });

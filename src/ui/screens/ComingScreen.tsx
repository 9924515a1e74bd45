import {type ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';

import {type IconProps} from '#/assets/icons/createIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';

import {Container} from '../controls/Container';
import {HeaderWithTitleAndBackButton} from '../controls/HeaderWithTitleAndBackButton';
import {useNavigationBarInset} from '../dimensions/useNavigationBarInset';
import {useLayoutScale} from '../styles/useLayoutScale';
import {useStyles} from '../styles/useStyles';
import {CustomText} from '../text/CustomText';
import {SoftLight} from './SoftLight';

type Props = {
  Icon: ComponentType<IconProps>;
  title: string;
  text: string;
  /** It lies on top of the tabs and needs a way back. */
  isPushed?: boolean;
  testID: string;
};

const LIGHT = [
  [0.5, 0],
  [0.22, 0.4],
  [0.06, 0.72],
  [0, 1],
] as const;

/** Stands where a feature will be and says so. */
export function ComingScreen({Icon, title, text, isPushed = false, testID}: Props) {
  const {theme} = useColorTheme();
  const {horizontal} = useLayoutScale();
  const {bottomInset} = useNavigationBarInset();
  const styles = useStyles(createStyles);
  return (
    <Container testID={testID}>
      {isPushed && <HeaderWithTitleAndBackButton title="" backButtonTestID={`${testID}_back_btn`} />}
      <View style={[styles.content, {paddingBottom: isPushed ? 0 : bottomInset}]}>
        <View style={styles.emblem}>
          <SoftLight color="78, 69, 255" stops={LIGHT} style={styles.light} />
          <Icon width={36 * horizontal} color={theme.iconPrimary} />
        </View>
        <CustomText
          text={title}
          type={EText.LargeTitle2Bold}
          color={theme.textPrimary}
          addStyles={styles.text}
        />
        <CustomText text={text} type={EText.TextMedium} color={theme.textSecondary} addStyles={styles.text} />
      </View>
    </Container>
  );
}

const createStyles = () => {
  const emblemSize = horizontalScale(88);
  const lightSize = horizontalScale(360);
  return StyleSheet.create({
    content: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: verticalScale(10),
      paddingHorizontal: horizontalScale(32),
    },
    emblem: {
      width: emblemSize,
      height: emblemSize,
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: verticalScale(10),
      borderRadius: emblemSize / 2,
      borderWidth: 1,
      borderColor: 'rgba(255, 255, 255, 0.16)',
      backgroundColor: 'rgba(255, 255, 255, 0.06)',
    },
    light: {
      position: 'absolute',
      top: (emblemSize - lightSize) / 2,
      left: (emblemSize - lightSize) / 2,
      width: lightSize,
      height: lightSize,
    },
    text: {maxWidth: horizontalScale(300), textAlign: 'center'},
  });
};

import {useNavigation} from '@react-navigation/native';
import {type ColorValue, StyleSheet, View} from 'react-native';

import {CrossIcon} from '#/assets/icons/CrossIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {typography} from '#/core/scaling/typography';
import {useHardwareBackHandler} from '#/platform/back/useHardwareBackHandler';
import {PressableScale} from '#/ui/controls/PressableScale';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {title?: string; color: ColorValue; closeTestID: string};

/** Above a web page: its title, and a cross as the only way out. */
export function PageHeader({title, color, closeTestID}: Props) {
  const styles = useStyles(createStyles);
  const navigation = useNavigation();
  const close = () => navigation.goBack();
  useHardwareBackHandler(close);
  return (
    <View style={[typography.flexBetween, styles.row]}>
      <View style={styles.crossSize} />
      <CustomText
        text={title}
        type={EText.Title3Bold}
        color={color}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.5}
        addStyles={styles.title}
      />
      <PressableScale
        testID={closeTestID}
        accessibilityLabel={closeTestID}
        hitSlop={10}
        focusRingColor={color}
        onPress={close}
      >
        <CrossIcon {...styles.crossSize} color={color} />
      </PressableScale>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {
      zIndex: 100,
      height: verticalScale(56),
      paddingHorizontal: horizontalScale(spacing.screen),
    },
    crossSize: {width: horizontalScale(28), height: horizontalScale(28)},
    title: {maxWidth: '70%', textAlign: 'center'},
  });

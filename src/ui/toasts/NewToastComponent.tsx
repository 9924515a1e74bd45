import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {RadientGradientGlow} from '#/ui/effects/RadientGradientGlow';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {ToastIcon} from './ToastIcon';
import {type ToastType} from './ToastType';

type Props = {type: ToastType; text1?: string; text2?: string};

export function NewToastComponent({type, text1, text2}: Props) {
  const {width} = useDimensions();
  const styles = useStyles(createStyles, width);
  return (
    <View
      accessible
      role="alert"
      aria-label={[text1, text2].filter(Boolean).join('. ')}
      testID="toast_message"
      style={styles.card}
    >
      <View style={styles.row}>
        <RadientGradientGlow type={type} />
        <ToastIcon type={type} additionalContainerStyles={styles.icon} />
        <View style={styles.texts}>
          <CustomText text={text1} type={EText.SubHeadMedium} color="#DADDE3" />
          {text2 ? <CustomText text={text2} type={EText.CaptionRegular} color="#AAAEB6" /> : null}
        </View>
      </View>
    </View>
  );
}

const createStyles = (windowWidth: number) =>
  StyleSheet.create({
    card: {
      width: Math.min(windowWidth * 0.91466, CONTROL_MAX_WIDTH),
      borderRadius: 8,
      backgroundColor: '#242C32',
      boxShadow: '0 6px 16px rgba(0, 0, 0, 0.6)',
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: verticalScale(12),
      paddingHorizontal: horizontalScale(16),
      borderRadius: 8,
      overflow: 'hidden',
    },
    icon: {flexShrink: 1, flexBasis: 32, minWidth: 32, marginRight: horizontalScale(16), zIndex: 10},
    texts: {flex: 1, flexShrink: 1, zIndex: 10},
  });

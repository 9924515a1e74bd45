import {StyleSheet} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {OPTION_COLORS} from './optionColors';
import {toSlug} from './picks';

type Props = {slug: string; title: string; index: number; isSelected: boolean; onPress: () => void};

export function TagsMultipleSelect({slug, title, index, isSelected, onPress}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Animated.View entering={FadeIn.delay(index * 25)}>
      <PressableScale
        testID={`ob_tag_${toSlug(slug)}`}
        accessibilityLabel={title}
        accessibilityState={{selected: isSelected}}
        focusRingRadius={styles.chip.borderRadius}
        style={[styles.chip, isSelected ? OPTION_COLORS.selected : OPTION_COLORS.idle]}
        onPress={onPress}
      >
        <CustomText text={title} type={EText.TextMedium} color={theme.textOnColor} numberOfLines={1} />
      </PressableScale>
    </Animated.View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    chip: {
      height: verticalScale(40),
      minHeight: 36,
      justifyContent: 'center',
      paddingHorizontal: horizontalScale(16),
      borderWidth: 1,
      borderRadius: moderateScale(24),
    },
  });

import {StyleSheet, View} from 'react-native';

import {CrossIcon} from '#/assets/icons/CrossIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {hitSlop} from '#/ui/controls/hitSlop';
import {PressableScale} from '#/ui/controls/PressableScale';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type ChoiceHeaderProps} from './ChoiceSheet';

const ICON_SIZE = 24;
const TOUCH_SIZE = 48;

export function OptionListSheetHeader({title, testIDPrefix, isCard, onClose}: ChoiceHeaderProps) {
  const {theme} = useColorTheme();
  const {touchArea, ...styles} = useStyles(createStyles);
  const closeTestID = `${testIDPrefix}_close_btn`;
  return (
    <View style={[styles.row, !isCard && styles.spaceAbove]}>
      <PressableScale
        testID={closeTestID}
        accessibilityLabel={closeTestID}
        hitSlop={touchArea}
        onPress={onClose}
      >
        <CrossIcon width={ICON_SIZE} color={theme.iconPrimary} />
      </PressableScale>
      <CustomText
        text={title}
        type={EText.HeadlineBold}
        color={theme.textPrimary}
        numberOfLines={1}
        addStyles={styles.title}
      />
    </View>
  );
}

const getReach = (scale: (size: number) => number) =>
  (Math.max(TOUCH_SIZE, scale(TOUCH_SIZE)) - scale(ICON_SIZE)) / 2;

function createStyles() {
  const vertical = getReach(verticalScale);
  const horizontal = getReach(horizontalScale);
  return {
    ...StyleSheet.create({
      row: {
        flexDirection: 'row',
        alignItems: 'center',
        height: verticalScale(52),
        paddingHorizontal: horizontalScale(spacing.screen),
      },
      spaceAbove: {marginTop: 8},
      // The free end makes up for the button, so that the title stands in the middle.
      title: {flex: 1, textAlign: 'center', marginEnd: ICON_SIZE},
    }),
    touchArea: hitSlop(vertical, vertical, horizontal, horizontal),
  };
}

import {StyleSheet, View} from 'react-native';

import {CrossIcon} from '#/assets/icons/CrossIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {title: string; testIDPrefix: string; onClose: () => void; iconSize?: number};

/** A sheet's title with its close button at the end. */
export function SheetTitle({title, testIDPrefix, onClose, iconSize = 24}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const closeTestID = `${testIDPrefix}_close_btn`;
  return (
    <View style={styles.row}>
      <CustomText
        text={title}
        type={EText.HeadlineBold}
        color={theme.textPrimary}
        numberOfLines={1}
        addStyles={styles.title}
      />
      <PressableScale testID={closeTestID} accessibilityLabel={closeTestID} hitSlop={10} onPress={onClose}>
        <CrossIcon width={iconSize} color={theme.iconPrimary} />
      </PressableScale>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(spacing.medium),
      height: verticalScale(52),
      paddingHorizontal: horizontalScale(spacing.screen),
    },
    title: {flex: 1},
  });

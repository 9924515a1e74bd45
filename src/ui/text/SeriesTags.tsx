import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';

import {CustomText} from './CustomText';

/** Two rows of chips at most. */
export function SeriesTags({tags = []}: {tags?: readonly string[]}) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.row, tags.length > 0 && styles.spacing]}>
      {tags.map(tag => (
        <View key={tag} style={styles.chip}>
          <CustomText
            text={tag}
            type={EText.Caption2Regular}
            color={theme.textOnColor}
            numberOfLines={1}
            adjustsFontSizeToFit
          />
        </View>
      ))}
    </View>
  );
}

function createStyles() {
  const gap = verticalScale(8);
  const chipHeight = verticalScale(22);
  return StyleSheet.create({
    row: {flexDirection: 'row', flexWrap: 'wrap', gap, maxHeight: 2 * chipHeight + gap, overflow: 'hidden'},
    spacing: {marginBottom: gap},
    chip: {
      height: chipHeight,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: horizontalScale(12),
      borderRadius: 8,
      backgroundColor: '#363842',
    },
  });
}

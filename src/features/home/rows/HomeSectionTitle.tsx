import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale, withFontScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** For the other headers of the refresh look as well. */
export const createHomeSectionTitleTextStyle = () => ({
  fontSize: withFontScale(horizontalScale(18)),
  lineHeight: withFontScale(horizontalScale(22)),
  letterSpacing: horizontalScale(-0.5),
});

/** A row's title in the refresh look. */
export function HomeSectionTitle({title, testID}: {title: string; testID?: string}) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <CustomText
        role="heading"
        text={title}
        type={EText.Title4Bold}
        color={theme.textPrimary}
        numberOfLines={1}
        addStyles={styles.title}
        testID={testID}
      />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'space-between',
      gap: horizontalScale(8),
      marginTop: verticalScale(16),
      marginBottom: verticalScale(8),
      marginHorizontal: horizontalScale(16),
    },
    title: {...createHomeSectionTitleTextStyle(), flexShrink: 1},
  });

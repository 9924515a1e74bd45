import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {HeartFilledIcon} from '#/assets/icons/HeartFilledIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {formatNumberWithCommas} from '#/ui/format/formatNumberWithCommas';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** How many like the series in the middle. It keeps its place when nobody does. */
export function LikesLine({likes}: {likes?: number}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.line}>
      {Boolean(likes) && (
        <>
          <HeartFilledIcon width={16} color={theme.textAccentTertiary} />
          <CustomText
            text={`${formatNumberWithCommas(likes)} ${t('likes')}`}
            type={EText.Caption2Regular}
            color={theme.textAccentTertiary}
            testID="profile_weekly_top_likes"
          />
        </>
      )}
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      height: 16,
      marginTop: verticalScale(10),
    },
  });

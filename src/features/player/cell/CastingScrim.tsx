import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {TvIcon} from '#/assets/icons/TvIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** Over a picture that plays on another screen. */
export function CastingScrim({showCaption}: {showCaption: boolean}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.scrim, {backgroundColor: theme.bgPlayerSecondary}]}>
      {showCaption && (
        <>
          <TvIcon width={styles.icon.width} color={theme.iconOnColor} />
          <CustomText
            testID="player_cast_caption"
            text={t('playingOnYourTv')}
            type={EText.SubHeadSemiBold}
            color={theme.textOnColor}
            numberOfLines={1}
          />
        </>
      )}
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    scrim: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      gap: verticalScale(8),
      pointerEvents: 'none',
    },
    icon: {width: moderateScale(28)},
  });

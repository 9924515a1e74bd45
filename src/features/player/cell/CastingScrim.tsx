import {StyleSheet, View} from 'react-native';

import {TvIcon} from '#/assets/icons/TvIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** Over a picture while there is another screen. */
export function CastingScrim({caption}: {caption?: string}) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.scrim, {backgroundColor: theme.bgPlayerSecondary}]}>
      {caption && (
        <>
          <TvIcon width={styles.icon.width} color={theme.iconOnColor} />
          <CustomText
            testID="player_cast_caption"
            text={caption}
            type={EText.SubHeadSemiBold}
            color={theme.textOnColor}
            addStyles={styles.caption}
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
    caption: {maxWidth: '80%', textAlign: 'center'},
  });

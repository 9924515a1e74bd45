/*
 * Lays a box with one text over the middle of its parent. It has no timer and no way to close: it
 * stays as long as the parent renders it. The `status` role lets screen readers tell the text
 * without moving the focus.
 */
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** A short message in the middle of a screen. Touches go through it. */
export function DownloadToast({text}: {text: string}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.layer} testID="download_toast" role="status">
      <View style={styles.box}>
        <CustomText
          text={text}
          type={EText.CaptionMedium}
          color={theme.textOnColor}
          addStyles={styles.text}
        />
      </View>
    </View>
  );
}

/**
 * The layer fills the parent it is rendered in, so it belongs directly inside the screen and after
 * the content it should cover. Its padding keeps a long text away from the edges and makes it
 * wrap.
 */
const createStyles = () =>
  StyleSheet.create({
    layer: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: horizontalScale(40),
      pointerEvents: 'none',
    },
    box: {
      alignItems: 'center',
      gap: verticalScale(6),
      paddingVertical: verticalScale(24),
      paddingHorizontal: horizontalScale(24),
      borderWidth: 1,
      borderColor: theme.borderWhite10,
      borderRadius: moderateScale(16),
      backgroundColor: theme.modalOverlayBlack90,
    },
    text: {textAlign: 'center'},
  });

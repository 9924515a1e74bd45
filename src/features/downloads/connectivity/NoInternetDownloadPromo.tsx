/*
 * Draws a picture with a speech bubble beside it, which holds two texts and a button to the
 * downloads. It doesn't check whether there are downloads: the notice around it renders it only
 * when some are completed, and also decides what a press does.
 */
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {LongArrowIconSvg} from '#/assets/icons/LongArrowIconSvg';
import {DownloadOnboardingIcon} from '#/assets/pictures/DownloadOnboardingIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {Button} from '#/ui/controls/Button';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** As a message from the app: there is something to watch. */
export function NoInternetDownloadPromo({onPressDownloads}: {onPressDownloads: () => void}) {
  // The app's name stays the same in each language, so it stands in the code and only the words
  // after it are translated.
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row} testID="no_internet_promo">
      <DownloadOnboardingIcon width={styles.icon.width} />
      <View style={styles.card}>
        <CustomText
          text={`Lumvexa ${t('watchWithoutWifi')}`}
          type={EText.HeadlineBold}
          color={theme.textPrimary}
        />
        <CustomText
          text={t('saveEpisodesWatchOffline')}
          type={EText.CaptionRegular}
          color={theme.textSecondary}
        />
        <View style={styles.end}>
          <Button
            text={t('downloads')}
            type={EText.SubHeadBold}
            icon={<LongArrowIconSvg width={14} color={theme.iconOnColor} />}
            sizes={{height: 36}}
            addStyles={styles.button}
            testID="no_internet_downloads_btn"
            accessibilityLabel="no_internet_downloads_btn"
            onPress={onPressDownloads}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The small radius at the lower left comes on top of the general one and makes the bubble point to
 * the picture, which stands on that side at the same lower edge. `flexShrink` lets the card give
 * way beside the picture, so in a narrow window its texts wrap and don't run out of the row. Above
 * that, `maxWidth` keeps the bubble from stretching.
 */
const createStyles = () =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', gap: 8},
    icon: {width: horizontalScale(44)},
    card: {
      flexShrink: 1,
      maxWidth: horizontalScale(280),
      gap: verticalScale(4),
      padding: horizontalScale(14),
      borderRadius: moderateScale(16),
      borderBottomLeftRadius: 4,
      backgroundColor: theme.bgWhite10,
    },
    end: {alignItems: 'flex-end', marginTop: verticalScale(6)},
    button: {flexDirection: 'row-reverse', borderRadius: moderateScale(10)},
  });

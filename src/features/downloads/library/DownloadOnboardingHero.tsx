/*
 * Draws a centred picture with a headline and a short text below it, without state or props of its
 * own. The library screen shows it while nothing is downloaded and suggestions are there or
 * loading.
 */
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {DownloadOnboardingIcon} from '#/assets/pictures/DownloadOnboardingIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {deviceHeight, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** What downloads are good for, above the first suggestions. */
export function DownloadOnboardingHero() {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.block} testID="download_hero">
      <DownloadOnboardingIcon {...styles.picture} />
      <CustomText
        text={t('neverBeWithoutLumvexa')}
        type={EText.Title1ExtraBold}
        color={theme.textPrimary}
        addStyles={styles.text}
      />
      <CustomText
        text={t('downloadEpisodesKeepWatching')}
        type={EText.SubHeadRegular}
        color={theme.textTertiary}
        addStyles={[styles.text, styles.message]}
      />
    </View>
  );
}

/**
 * The picture takes the smaller of a scaled width and 0.4 of the device's height: at a height of
 * 400 it is at most 160 wide, which leaves a low screen room for the texts. `picture` is spread
 * into the icon as props, so it isn't a place for general view styles.
 */
const createStyles = () =>
  StyleSheet.create({
    block: {alignItems: 'center', marginBottom: verticalScale(50)},
    picture: {width: Math.min(horizontalScale(216), 0.4 * deviceHeight)},
    text: {textAlign: 'center'},
    message: {marginTop: verticalScale(8), marginHorizontal: horizontalScale(40)},
  });

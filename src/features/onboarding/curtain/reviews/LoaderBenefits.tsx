import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

const LOADER_BENEFITS = [
  {titleKey: 'onboardingLoaderBenefitExclusive', captionKey: 'onboardingLoaderBenefitExclusiveCaption'},
  {titleKey: 'newReleases', captionKey: 'onboardingLoaderBenefitNewReleasesCaption'},
  {titleKey: 'onboardingLoaderBenefitDiverse', captionKey: 'onboardingLoaderBenefitDiverseCaption'},
] as const;

/** Three reasons to stay. Their titles end on one line, however many lines each takes. */
export function LoaderBenefits() {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.benefits}>
      {LOADER_BENEFITS.map(({titleKey, captionKey}) => (
        <View key={titleKey} style={styles.column}>
          <View style={styles.title}>
            <CustomText
              text={t(titleKey)}
              type={EText.HeadlineBold}
              color={theme.textOnColor}
              numberOfLines={2}
              adjustsFontSizeToFit
              minimumFontScale={0.6}
              addStyles={styles.centered}
            />
          </View>
          <CustomText
            text={t(captionKey)}
            type={EText.Caption2Regular}
            color={theme.textOverlaySecondary}
            addStyles={styles.centered}
          />
        </View>
      ))}
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    benefits: {
      width: horizontalScale(311),
      flexDirection: 'row',
      justifyContent: 'space-between',
      marginTop: verticalScale(36),
      paddingHorizontal: horizontalScale(4),
    },
    column: {width: '33%', gap: verticalScale(2)},
    title: {flex: 1, justifyContent: 'flex-end'},
    centered: {textAlign: 'center'},
  });

import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {GradientView} from '#/ui/effects/GradientView';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type EPhoneStep} from './EPhoneStep';
import {PhoneJourneyStepper} from './PhoneJourneyStepper';

type Props = {
  /** It fills a pane of its own. */
  isSplit: boolean;
  currentStep: EPhoneStep;
  isChangeFlow: boolean;
};

const COLORS = ['#131210', '#000000', '#140C84'];
const LOCATIONS = [0, 0.61, 1];

/** On a large screen: what this is about, and how far the viewer has come. */
export function PhoneJourneyCard({isSplit, currentStep, isChangeFlow}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, isSplit);
  return (
    <ViewWithInnerBorder
      borderColor="#2149CA"
      borderRadius={styles.frame.borderRadius}
      style={[styles.frame, isSplit && styles.filling]}
    >
      <GradientView colors={COLORS} locations={LOCATIONS} style={[styles.card, isSplit && styles.filling]}>
        <View style={styles.texts}>
          <CustomText
            role="heading"
            text={t(isChangeFlow ? 'changeNumber' : 'phoneJourneyTitleStandard')}
            type={EText.LargeTitle2Bold}
            color={theme.textPrimary}
            android_hyphenationFrequency="normal"
            addStyles={styles.title}
          />
          <CustomText
            text={t('phoneJourneySubtitle')}
            type={EText.HeadlineRegular}
            color={theme.textGray80}
          />
        </View>
        <PhoneJourneyStepper isVertical={isSplit} currentStep={currentStep} />
      </GradientView>
    </ViewWithInnerBorder>
  );
}

const createStyles = (isSplit: boolean) =>
  StyleSheet.create({
    frame: {borderRadius: moderateScale(20), overflow: 'hidden'},
    filling: {flexGrow: 1},
    card: {
      paddingHorizontal: horizontalScale(isSplit ? 32 : 24),
      paddingVertical: verticalScale(isSplit ? 40 : 24),
      gap: verticalScale(isSplit ? 40 : 20),
    },
    texts: {gap: verticalScale(isSplit ? 12 : 8)},
    title: {lineHeight: Math.max(verticalScale(34), fontSize(28))},
  });

import {Fragment} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type EPhoneStep} from './EPhoneStep';
import {getStepState, journeySteps} from './journeySteps';
import {StepDot} from './StepDot';

/** The journey in two dots, each above the middle of its label. */
export function PhoneStepper({currentStep}: {currentStep: EPhoneStep}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View>
      <View style={styles.dots}>
        <View style={styles.end} />
        {journeySteps.map(({step}, index) => (
          <Fragment key={step}>
            {index > 0 && (
              <View style={[styles.line, {backgroundColor: step <= currentStep ? '#6678FF' : '#F5F5FF'}]} />
            )}
            <StepDot {...getStepState(step, currentStep)} />
          </Fragment>
        ))}
        <View style={styles.end} />
      </View>
      <View style={styles.labels}>
        {journeySteps.map(({step, labelKey}) => (
          <CustomText
            key={step}
            text={t(labelKey)}
            type={EText.SubHeadRegular}
            color={theme.textGray80}
            addStyles={styles.label}
          />
        ))}
      </View>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    dots: {flexDirection: 'row', alignItems: 'center'},
    end: {flex: 0.5, marginHorizontal: horizontalScale(4)},
    line: {flex: 1, height: 3, marginHorizontal: horizontalScale(8), borderRadius: 2},
    labels: {flexDirection: 'row', marginTop: verticalScale(16)},
    label: {flex: 1, textAlign: 'center'},
  });

import {Trans, useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type EPhoneStep} from './EPhoneStep';
import {getStepState, journeySteps} from './journeySteps';
import {StepDot} from './StepDot';

type Props = {isVertical: boolean; currentStep: EPhoneStep};

/** The journey with a word about each step. */
export function PhoneJourneyStepper({isVertical, currentStep}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, isVertical);
  return (
    <View style={styles.steps}>
      {journeySteps.map(({step, labelKey, hintKey}, index) => {
        const state = getStepState(step, currentStep);
        const isLast = index === journeySteps.length - 1;
        const lineColor = state.isCompleted ? theme.bluePurple400 : 'rgba(255, 255, 255, 0.2)';
        return (
          <View key={step} style={styles.step}>
            <View style={styles.indicator}>
              <StepDot {...state} />
              {!(isLast && isVertical) && (
                <View style={[styles.line, {backgroundColor: isLast ? 'transparent' : lineColor}]} />
              )}
            </View>
            <View style={[styles.texts, isVertical && !isLast && styles.gapBelow]}>
              <CustomText
                text={t(labelKey)}
                type={state.isActive ? EText.HeadlineBold : EText.HeadlineMedium}
                color={state.isActive ? theme.textPrimary : theme.textGray80}
              />
              <CustomText type={EText.SubHeadRegular} color={theme.textInactiveGray}>
                <Trans
                  i18nKey={hintKey}
                  components={[<CustomText key="mark" type={EText.SubHeadRegular} color="#F7BA00" />]}
                />
              </CustomText>
            </View>
          </View>
        );
      })}
    </View>
  );
}

const createStyles = (isVertical: boolean) =>
  isVertical
    ? StyleSheet.create({
        steps: {},
        step: {flexDirection: 'row', gap: horizontalScale(16)},
        indicator: {alignItems: 'center', gap: verticalScale(4)},
        line: {flex: 1, width: 2},
        texts: {flex: 1, gap: verticalScale(4)},
        gapBelow: {paddingBottom: verticalScale(28)},
      })
    : StyleSheet.create({
        steps: {flexDirection: 'row', gap: horizontalScale(16)},
        step: {flex: 1, gap: verticalScale(8)},
        indicator: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(8)},
        line: {flex: 1, height: 2},
        texts: {gap: verticalScale(8)},
        gapBelow: {},
      });

import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {Button} from '#/ui/controls/Button';
import {hitSlop} from '#/ui/controls/hitSlop';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {SKIP_COLOR, SUBTITLE_COLOR} from '../colors';
import {type PostPlayQuestion} from '../flow/questions';
import {isLowWindow} from '../isLowWindow';
import {GlowBackground} from '../picture/GlowBackground';
import {QuestionChip} from './QuestionChip';
import {StepHeader} from './StepHeader';
import {StepScreen} from './StepScreen';

type Props = {
  question: PostPlayQuestion;
  stepsCount?: number;
  stepIndex?: number;
  selectedOptionIds: readonly string[];
  onToggleOption: (optionId: string) => void;
  onContinue: () => void;
  onChooseForMe?: () => void;
  onBack: () => void;
  onSkip?: () => void;
};

export function QuestionStep({question, stepsCount, stepIndex, selectedOptionIds, ...actions}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles, isLowWindow(useDimensions().height));
  const isAnswered = selectedOptionIds.length > 0;
  // Questions that stand alone have one answer.
  const isSingleChoice = stepsCount === undefined;
  return (
    <StepScreen
      testID="post_play_question"
      background={<GlowBackground look="still" />}
      header={
        <StepHeader
          testIDPrefix="post_play_question"
          stepsCount={stepsCount}
          activeStep={stepIndex}
          onBack={actions.onBack}
          onSkip={actions.onSkip}
        />
      }
      footer={[
        <Button
          key="continue"
          testID="post_play_question_continue"
          text={t('continue')}
          btnColor={isAnswered ? theme.bgAccent : theme.btnInactiveGray470}
          disabled={!isAnswered}
          onPress={actions.onContinue}
        />,
        actions.onChooseForMe && (
          <PressableScale
            key="choose"
            testID="post_play_question_choose_for_me"
            accessibilityLabel={t('postPlayChooseForMe')}
            hitSlop={hitSlop(14, 14, 16, 16)}
            style={styles.chooseForMe}
            onPress={actions.onChooseForMe}
          >
            <CustomText text={t('postPlayChooseForMe')} type={EText.SubHeadBold} color={SKIP_COLOR} />
          </PressableScale>
        ),
      ]}
      onBack={actions.onBack}
    >
      <CustomText
        role="heading"
        text={t(question.title)}
        type={EText.LargeTitle2Bold}
        color={theme.textOnColor}
        textBreakStrategy="balanced"
        addStyles={styles.centered}
      />
      <CustomText
        text={t(question.subtitle)}
        type={EText.SubHeadMedium}
        color={SUBTITLE_COLOR}
        addStyles={styles.subtitle}
      />
      <View style={styles.chips}>
        {question.options.map(({id, label}) => (
          <View key={id} style={styles.chip}>
            <QuestionChip
              id={id}
              title={t(label)}
              isSelected={selectedOptionIds.includes(id)}
              isDimmed={isSingleChoice && isAnswered && !selectedOptionIds.includes(id)}
              onPress={actions.onToggleOption}
            />
          </View>
        ))}
      </View>
    </StepScreen>
  );
}

const createStyles = (isLow: boolean) =>
  StyleSheet.create({
    centered: {textAlign: 'center'},
    subtitle: {marginTop: verticalScale(8), textAlign: 'center'},
    chips: {
      width: '100%',
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: verticalScale(isLow ? 8 : 12),
      marginTop: verticalScale(isLow ? 12 : 24),
    },
    chip: {flexGrow: 1, flexBasis: isLow ? '40%' : '100%'},
    chooseForMe: {alignSelf: 'center'},
  });

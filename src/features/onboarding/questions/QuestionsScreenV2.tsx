import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {useQuestion} from '#/analytics/hooks/useQuestion';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {getRecommendedOnboardingSeries} from '#/features/library/recommendations/getOnboardingSeries';
import {isLowWindow} from '#/features/postplay/isLowWindow';
import {GlowBackground} from '#/features/postplay/picture/GlowBackground';
import {StepHeader} from '#/features/postplay/steps/StepHeader';
import {StepScreen} from '#/features/postplay/steps/StepScreen';
import {Onboarding} from '#/navigation/Navigators';
import {type CancelTimer, clock} from '#/platform/clock/clock';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {Button} from '#/ui/controls/Button';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {ArrivalShield} from '#/ui/sheets/ArrivalShield';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {getPicksVariant, getPickedValues, type Pick, togglePick} from './picks';
import {PickTooltip} from './PickTooltip';
import {singleChoiceQuestions} from './questions';
import {SingleSelectV2} from './SingleSelectV2';
import {TastePoints} from './TastePoints';
import {useTastePoints} from './useTastePoints';

const TASTE = 'chooseWhatYouLike';
/** The chosen answer is seen before the next question comes. */
const NEXT_QUESTION_AFTER_MS = 300;
const STEPS = 1 + singleChoiceQuestions.length;

/** Asks for the viewer's taste, which decides what they are offered first, and a little about themselves. */
export function QuestionsScreenV2() {
  const {t} = useTranslation();
  const styles = useStyles(createStyles, isLowWindow(useDimensions().height));
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const dispatch = useAppDispatch();
  const points = useTastePoints();
  const [index, setIndex] = useState(0);
  const [picks, setPicks] = useState<readonly Pick[]>([]);
  const [answers, setAnswers] = useState<Partial<Record<string, string>>>({});
  const cancelNext = useRef<CancelTimer>(undefined);
  const question = singleChoiceQuestions[index - 1];
  const headerKey = question?.headerKey ?? TASTE;
  const report = useQuestion({place: 'Home', id: `ob_${headerKey}`, type: 'onboarding'});

  const options = (question?.points ?? [...points.tags, ...(points.posters ?? [])])
    .map(({value}) => value)
    .join(' / ');
  // The first question's options come from the network, kinds and posters each in their time.
  const isComplete = question !== undefined || (points.tags.length > 0 && points.posters !== undefined);
  const enter = useEffectEvent(() => report.show({option: options}));
  useEffect(() => {
    if (isComplete) enter();
  }, [headerKey, isComplete]);
  useEffect(() => () => cancelNext.current?.(), []);

  function moveOn() {
    if (index + 1 < STEPS) setIndex(index + 1);
    else navigation.navigate(Onboarding.LOGIN);
  }
  function answerTaste(pickForMe: boolean) {
    hapticFeedbackLight();
    report.answer({
      action: 'next',
      option: pickForMe ? 'PickForMe' : picks.map(({value}) => value).join(','),
      variant: pickForMe ? 'PickForMe' : getPicksVariant(picks),
    });
    const chosen = pickForMe ? [] : picks;
    void dispatch(
      getRecommendedOnboardingSeries({
        seriesIds: getPickedValues(chosen, 'poster'),
        tagsIds: getPickedValues(chosen, 'tag'),
        pickForMe,
      }),
    );
    moveOn();
  }
  function answer(value: string) {
    hapticFeedbackLight();
    setAnswers({...answers, [headerKey]: value});
    cancelNext.current?.();
    cancelNext.current = clock.after(NEXT_QUESTION_AFTER_MS, () => {
      report.answer({action: 'next', option: value});
      moveOn();
    });
  }
  function goBack() {
    cancelNext.current?.();
    if (index > 0) setIndex(index - 1);
    else navigation.goBack();
  }

  return (
    <StepScreen
      testID="ob_questions"
      background={<GlowBackground look="still" />}
      header={
        <StepHeader testIDPrefix="ob_questions" stepsCount={STEPS} activeStep={index} onBack={goBack} />
      }
      footer={
        !question && [
          <View key="continue">
            <PickTooltip isUsed={picks.length > 0} />
            <Button
              testID="ob_continue"
              text={t('continue')}
              disabled={picks.length === 0}
              onPress={() => answerTaste(false)}
            />
          </View>,
          <PressableScale
            key="choose"
            testID="ob_pick_for_me"
            accessibilityLabel={t('chooseForMe')}
            hitSlop={14}
            style={styles.pickForMe}
            onPress={() => answerTaste(true)}
          >
            <CustomText text={t('chooseForMe')} type={EText.Title4SemiBold} color={theme.textSecondary} />
          </PressableScale>,
        ]
      }
      // It stays beneath the next steps, whose way back is their own.
      onBack={isFocused ? goBack : undefined}
    >
      <CustomText
        role="heading"
        text={t(headerKey)}
        type={EText.LargeTitle2Bold}
        color={theme.textOnColor}
        textBreakStrategy="balanced"
        addStyles={styles.title}
      />
      {question ? (
        <View style={styles.options}>
          {question.points.map(({value, translationKey}, place) => (
            <SingleSelectV2
              key={value}
              value={value}
              title={t(translationKey)}
              index={place}
              isSelected={answers[headerKey] === value}
              onPress={answer}
            />
          ))}
          {/* They stand where those of the question before did. */}
          <ArrivalShield key={headerKey} isThere />
        </View>
      ) : (
        <TastePoints
          {...points}
          picks={picks}
          onToggle={pick => {
            hapticFeedbackLight();
            setPicks(togglePick(picks, pick));
          }}
        />
      )}
    </StepScreen>
  );
}

const createStyles = (isLow: boolean) =>
  StyleSheet.create({
    title: {textAlign: 'center', marginBottom: verticalScale(isLow ? 14 : 24)},
    options: {width: '100%', gap: verticalScale(12), paddingHorizontal: horizontalScale(4)},
    pickForMe: {alignSelf: 'center'},
  });

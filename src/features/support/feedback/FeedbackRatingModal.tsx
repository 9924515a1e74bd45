import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {useQuestion} from '#/analytics/hooks/useQuestion';
import {StarIcon} from '#/assets/icons/StarIcon';
import {EGlobalModals} from '#/core/constants/enumerations/EGlobalModals';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';
import {useSheetHandle} from '#/navigation/modals/useSheetHandle';
import {openModal} from '#/state/app/modalsSlice';
import {type TranslationKey} from '#/translations/TranslationKey';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {SurveySheet} from '../frame/SurveySheet';
import {thankForFeedback} from './thankForFeedback';

type Props = ModalComponentProps & {place?: string};

const LABELS: readonly TranslationKey[] = [
  'feedbackRating1',
  'feedbackRating2',
  'feedbackRating3',
  'feedbackRating4',
  'feedbackRating5',
];
/** From here on the viewer is content. */
const GOOD_RATING = 4;
const GOLD = '#F5C04D';

/** Asks for one to five stars, and after few of them for the reasons. */
export function FeedbackRatingModal({ref, onDismissCb, place}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const dispatch = useAppDispatch();
  const [rating, setRating] = useState(0);
  const question = useQuestion({place, id: 'ace_form_1'});
  const {sheet, close} = useSheetHandle(ref);
  const label = LABELS[rating - 1];

  function send() {
    question.answer({option: String(rating), type: 'send'});
    close();
    if (rating >= GOOD_RATING) thankForFeedback();
    else dispatch(openModal({name: EGlobalModals.FeedbackReasonsModal, data: {place}}));
  }
  function handleDismiss() {
    question.leave({type: 'close', ...(rating > 0 && {option: String(rating)})});
    setRating(0);
    onDismissCb();
  }
  return (
    <SurveySheet
      ref={sheet}
      name="feedback_rating"
      caption={t('feedbackShareTitle')}
      question={t('feedbackExperienceQuestion')}
      sendButton={{text: t('feedbackSendButton'), isEnabled: rating > 0, onPress: send}}
      onClose={close}
      onShown={question.show}
      onDismiss={handleDismiss}
    >
      <View role="radiogroup" style={styles.stars}>
        {LABELS.map((key, index) => (
          <PressableScale
            key={key}
            testID={`feedback_star_${index + 1}`}
            accessibilityRole="radio"
            accessibilityLabel={`${index + 1} · ${t(key)}`}
            accessibilityState={{checked: rating === index + 1}}
            hitSlop={6}
            onPress={() => setRating(index + 1)}
          >
            <StarIcon {...styles.star} color={index < rating ? GOLD : theme.iconInactive} />
          </PressableScale>
        ))}
      </View>
      <CustomText
        text={label ? t(label) : ' '}
        type={EText.SubHeadMedium}
        color={theme.textInactiveGray}
        addStyles={styles.label}
      />
    </SurveySheet>
  );
}

const createStyles = () =>
  StyleSheet.create({
    stars: {flexDirection: 'row', justifyContent: 'center', gap: horizontalScale(21)},
    star: {width: horizontalScale(35), height: horizontalScale(35)},
    label: {marginTop: verticalScale(12), textAlign: 'center'},
  });

import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {cancelDeepLinkTTFF, cancelSeriesTTFF} from '#/analytics/spans/marks';
import {CrossIcon} from '#/assets/icons/CrossIcon';
import {AdultNoticePicture} from '#/assets/pictures/AdultNoticePicture';
import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {confirmSeriesAge} from '#/features/identity/account/confirmSeriesAge';
import {leavePlayer} from '#/features/playback/exit/leavePlayer';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';
import {useSheetHandle} from '#/navigation/modals/useSheetHandle';
import {Button} from '#/ui/controls/Button';
import {PressableScale} from '#/ui/controls/PressableScale';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {PlayerSheet} from '../frame/PlayerSheet';
import {NightBackground} from './NightBackground';

type Props = ModalComponentProps & {series: SeriesRecord; onLeave?: () => void};

function logAnswer(option: 'Cancel' | 'Confirm') {
  AnalyticsModule.getInstance().logEvent('question_answered', {
    id: 'adult_content_notice',
    text: 'Adult Content Notice',
    option,
    type: 'option',
  });
}

/** Asks for the viewer's age. Closed without an answer it leaves the player at rest. */
export function NewAgeConfirmationModal({ref, onDismissCb, series, onLeave = leavePlayer}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const dispatch = useAppDispatch();
  const {sheet, close} = useSheetHandle(ref);

  function confirm() {
    logAnswer('Confirm');
    void dispatch(confirmSeriesAge(series.videoId));
    close();
  }
  function cancel() {
    logAnswer('Cancel');
    onDismissCb();
    onLeave();
  }
  return (
    <PlayerSheet
      ref={sheet}
      title={t('ageNoticeTitle')}
      isBlocking
      backdropOpacity={0.8}
      backgroundColor="transparent"
      backgroundComponent={NightBackground}
      testID="age_confirmation_modal"
      header={
        <View style={styles.header}>
          <PressableScale
            testID="age_confirmation_close_btn"
            accessibilityLabel="age_confirmation_close_btn"
            hitSlop={10}
            onPress={close}
          >
            <CrossIcon width={24} color={theme.iconPrimary} />
          </PressableScale>
        </View>
      }
      // What is measured until the first picture doesn't wait for an answer.
      onShown={() => {
        cancelSeriesTTFF();
        cancelDeepLinkTTFF();
      }}
      onDismiss={onDismissCb}
    >
      <View style={styles.content}>
        <AdultNoticePicture width={120} />
        <CustomText text={t('ageNoticeTitle')} type={EText.Title1Bold} color={theme.textPrimary} />
        <CustomText
          text={t('ageNoticeText')}
          type={EText.TextRegular}
          color={theme.textSecondary}
          addStyles={styles.text}
        />
        <View style={styles.buttons}>
          <Button
            text={t('cancel')}
            btnColor="transparent"
            sizes={BUTTON_SIZE}
            addStyles={[styles.button, {borderWidth: 1, borderColor: theme.borderWhite40}]}
            testID="age_confirmation_cancel_btn"
            onPress={cancel}
          />
          <Button
            text={t('ageNoticeConfirm')}
            sizes={BUTTON_SIZE}
            addStyles={styles.button}
            testID="age_confirmation_confirm_btn"
            onPress={confirm}
          />
        </View>
      </View>
    </PlayerSheet>
  );
}

const BUTTON_SIZE = {height: 48};

const createStyles = () =>
  StyleSheet.create({
    header: {
      alignItems: 'flex-end',
      paddingTop: verticalScale(spacing.screen),
      paddingHorizontal: horizontalScale(spacing.screen),
    },
    content: {
      alignItems: 'center',
      gap: verticalScale(spacing.medium),
      paddingHorizontal: horizontalScale(20),
    },
    text: {maxWidth: 400, textAlign: 'center'},
    buttons: {
      alignSelf: 'stretch',
      flexDirection: 'row',
      gap: horizontalScale(spacing.medium),
      marginTop: verticalScale(spacing.small),
    },
    // By their texts, which then keep one size.
    button: {flexGrow: 1, flexShrink: 1},
  });

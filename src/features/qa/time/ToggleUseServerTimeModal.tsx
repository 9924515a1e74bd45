import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PromptModal} from '#/features/engagement/frame/PromptModal';
import {clock} from '#/platform/clock/clock';
import {setReqComplete} from '#/state/app/appSlice';
import {
  setChosenLocalTime,
  setInitialLocalTime,
  setIsChooseTimeFlowShown,
  setUseServerTime,
  setUseServerTimeModalVisible,
} from '#/state/qa/cheatsSlice';
import {Button} from '#/ui/controls/Button';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {TextInputField} from '#/ui/text/TextInputField';

import {CheatsSwitchRow} from '../rows/CheatsSwitchRow';
import {formatLocalDate, formatLocalTime, parseLocalTime} from './localTime';

/** Lets a tester say what time the app lives in. While the app starts, it waits for the answer. */
export function ToggleUseServerTimeModal() {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, useDimensions().width);
  const dispatch = useAppDispatch();
  const heldChoice = useAppSelector(({Cheats}) => Cheats);
  const [usesServerTime, setUsesServerTime] = useState(heldChoice.useServerTime);
  const [opened] = useState(clock.now);
  const [date, setDate] = useState(() => formatLocalDate(opened));
  const [time, setTime] = useState(() => formatLocalTime(opened));
  const chosen = parseLocalTime(date, time);

  function close() {
    dispatch(setUseServerTimeModalVisible(false));
    dispatch(setIsChooseTimeFlowShown(false));
  }
  function apply() {
    dispatch(setUseServerTime(usesServerTime));
    dispatch(setChosenLocalTime(usesServerTime ? null : chosen));
    dispatch(setInitialLocalTime(usesServerTime ? null : clock.now()));
    // The time is asked for with the loads of the start: they run again.
    dispatch(setReqComplete(false));
    close();
  }
  const field = {
    type: EText.HeadlineMedium,
    sizes: FIELD_SIZE,
    keyboardType: 'numbers-and-punctuation',
  } as const;
  return (
    <PromptModal
      title={TITLE}
      isOpen
      backgroundColor={theme.bgOverlayPrimary}
      testID="server_time"
      onBack={close}
    >
      <View style={[styles.window, {backgroundColor: theme.bgModalPrimary}]}>
        <CustomText
          text={TITLE}
          type={EText.Title3Bold}
          color={theme.textPrimary}
          addStyles={styles.centred}
        />
        <CheatsSwitchRow
          label="Use the server's time"
          value={usesServerTime}
          testID="server_time_switch"
          onValueChange={setUsesServerTime}
        />
        {!usesServerTime && (
          <>
            <View style={styles.fields}>
              <View style={styles.field}>
                <TextInputField
                  {...field}
                  label="Date"
                  value={date}
                  testID="server_time_date"
                  onChangeText={setDate}
                />
              </View>
              <View style={styles.field}>
                <TextInputField
                  {...field}
                  label="Time"
                  value={time}
                  testID="server_time_time"
                  onChangeText={setTime}
                />
              </View>
            </View>
            <CustomText
              text="On this device's calendar, such as 2027-01-31 and 18:30. From there on it runs as usual."
              type={EText.CaptionRegular}
              color={theme.textSecondary}
              addStyles={styles.centred}
            />
          </>
        )}
        <View style={styles.buttons}>
          <Button
            text="Cancel"
            sizes={BUTTON_SIZE}
            btnColor={theme.btnQuarternary}
            addStyles={styles.pill}
            testID="server_time_cancel_btn"
            onPress={close}
          />
          <Button
            text="Apply"
            sizes={BUTTON_SIZE}
            disabled={!usesServerTime && chosen === null}
            addStyles={styles.pill}
            testID="server_time_apply_btn"
            onPress={apply}
          />
        </View>
      </View>
    </PromptModal>
  );
}

const TITLE = 'What time is it?';
const FIELD_SIZE = {width: '100%', height: 44} as const;
const BUTTON_SIZE = {width: 120, height: 44};

const createStyles = (windowWidth: number) =>
  StyleSheet.create({
    window: {
      width: Math.min(windowWidth * 0.9, horizontalScale(400)),
      gap: verticalScale(16),
      padding: horizontalScale(20),
      borderRadius: moderateScale(16),
    },
    centred: {textAlign: 'center'},
    fields: {flexDirection: 'row', alignItems: 'flex-end', gap: horizontalScale(12)},
    field: {flex: 1},
    buttons: {flexDirection: 'row', justifyContent: 'space-between'},
    pill: {borderRadius: 100},
  });

import {type ReactNode, type Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {CloseCross} from '#/navigation/modals/CloseCross';
import {PromptSheet} from '#/navigation/modals/PromptSheet';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {type SheetEvents} from '#/ui/sheets/useSheetLife';
import {Button} from '#/ui/controls/Button';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {SHEET_GROUND} from './sheetGround';

type Props = SheetEvents & {
  ref: Ref<ModalHandle>;
  /** Starts all test ids. */
  name: string;
  caption?: string;
  question: string;
  children: ReactNode;
  /** Without it the answers themselves lead on. */
  sendButton?: {text: string; isEnabled: boolean; onPress: () => void};
  hasCross?: boolean;
  onClose: () => void;
};

/** Asks the viewer one question. */
export function SurveySheet({
  ref,
  name,
  caption,
  question,
  children,
  sendButton,
  hasCross = true,
  onClose,
  ...events
}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, useSafeAreaInsets().bottom);
  return (
    <PromptSheet ref={ref} title={question} testID={name} {...events}>
      <GradientView {...SHEET_GROUND} style={styles.ground}>
        <View style={styles.cross}>
          {hasCross && <CloseCross testID={`${name}_close_btn`} onPress={onClose} />}
        </View>
        {caption !== undefined && (
          <CustomText
            text={caption}
            type={EText.HeadlineMedium}
            color={theme.textSuccess}
            addStyles={styles.text}
          />
        )}
        <CustomText
          text={question}
          type={EText.Title2Bold}
          color={theme.textPrimary}
          addStyles={[styles.text, styles.question]}
        />
        {children}
        {sendButton && (
          <Button
            text={sendButton.text}
            type={EText.Title4Bold}
            sizes={SEND_SIZE}
            disabled={!sendButton.isEnabled}
            btnColor={sendButton.isEnabled ? theme.btnAccent : theme.btnInactiveGray470}
            textColor={sendButton.isEnabled ? theme.textOnColor : theme.textInActiveGray240}
            addStyles={styles.send}
            testID={`${name}_send_btn`}
            onPress={sendButton.onPress}
          />
        )}
      </GradientView>
    </PromptSheet>
  );
}

const SEND_SIZE = {width: 327, height: 48};

const createStyles = (safeBottom: number) =>
  StyleSheet.create({
    ground: {
      paddingTop: verticalScale(12),
      paddingHorizontal: horizontalScale(20),
      paddingBottom: safeBottom + verticalScale(16),
      borderTopLeftRadius: moderateScale(24),
      borderTopRightRadius: moderateScale(24),
    },
    cross: {alignSelf: 'flex-end', minHeight: 24},
    text: {textAlign: 'center'},
    question: {marginTop: verticalScale(8), marginBottom: verticalScale(24)},
    // Its own colours say that it is disabled.
    send: {alignSelf: 'center', marginTop: verticalScale(24), maxWidth: '100%', opacity: 1},
  });

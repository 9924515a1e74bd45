import {type ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {CloseCross} from '#/navigation/modals/CloseCross';
import {PromptFrame} from '#/ui/sheets/PromptFrame';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** The children are its buttons. */
type Props = ComponentProps<typeof PromptFrame> & {
  title: string;
  text?: string;
  onClosePress: () => void;
  closeTestID: string;
};

/** A prompt that rises from the lower edge: a picture, a title, a line and its buttons. */
export function PromptWindow({title, text, children, onClosePress, closeTestID, ...frame}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <PromptFrame {...frame}>
      <CustomText
        text={title}
        type={EText.LargeTitle2Bold}
        color={theme.textOnColor}
        addStyles={styles.title}
      />
      {text ? (
        <CustomText
          text={text}
          type={EText.HeadlineRegular}
          color={theme.textGray80}
          addStyles={styles.text}
        />
      ) : null}
      <View style={styles.buttons}>{children}</View>
      <CloseCross testID={closeTestID} style={styles.cross} onPress={onClosePress} />
    </PromptFrame>
  );
}

const createStyles = () =>
  StyleSheet.create({
    title: {textAlign: 'center'},
    text: {textAlign: 'center', marginTop: verticalScale(spacing.small)},
    buttons: {
      alignItems: 'center',
      gap: verticalScale(spacing.medium),
      marginTop: verticalScale(spacing.large),
    },
    cross: {position: 'absolute', top: verticalScale(spacing.screen), right: horizontalScale(spacing.screen)},
  });

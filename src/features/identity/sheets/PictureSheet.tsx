import {type ComponentType, type ReactNode, type Ref} from 'react';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {CloseCross} from '#/navigation/modals/CloseCross';
import {useSheetHandle} from '#/navigation/modals/useSheetHandle';
import {Loader} from '#/ui/controls/Loader';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {PromptFrame} from '#/ui/sheets/PromptFrame';
import {Sheet} from '#/ui/sheets/Sheet';
import {type SheetEvents} from '#/ui/sheets/useSheetLife';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = SheetEvents & {
  ref: Ref<ModalHandle>;
  /** Stands on the panel's upper edge. */
  picture: ComponentType<{width?: number}>;
  title: string;
  text: string;
  /** The buttons. */
  children: ReactNode;
  testID: string;
  /** Before the cross closes the sheet. */
  onCrossPress?: () => void;
};

const PICTURE_SIZE = 120;

/** Tells one thing with a picture and asks for one answer. */
export function PictureSheet({
  ref,
  picture: Picture,
  title,
  text,
  children,
  testID,
  onCrossPress,
  ...events
}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const {sheet, close} = useSheetHandle(ref);
  const {isBusy} = events;
  return (
    <Sheet {...events} ref={sheet} title={title} isBlocking testID={testID}>
      <PromptFrame
        picture={<Picture width={styles.picture.width} />}
        pictureAbove={PICTURE_SIZE / 2}
        pictureBelow={PICTURE_SIZE / 2}
      >
        <View style={styles.content}>
          <CustomText
            text={title}
            type={EText.Title1ExtraBold}
            color={theme.textPrimary}
            addStyles={CENTERED}
          />
          <CustomText
            text={text}
            type={EText.SubHeadRegular}
            color={theme.textSecondary}
            addStyles={CENTERED}
          />
          <View style={styles.actions}>{children}</View>
        </View>
        <CloseCross
          testID={`${testID}_close_btn`}
          disabled={isBusy}
          style={styles.cross}
          onPress={() => {
            onCrossPress?.();
            close();
          }}
        />
        {isBusy && <Loader bgColor={theme.bgOverlayPrimary} />}
      </PromptFrame>
    </Sheet>
  );
}

const CENTERED = {textAlign: 'center'} as const;

const createStyles = () =>
  StyleSheet.create({
    picture: {width: moderateScale(PICTURE_SIZE)},
    content: {gap: verticalScale(12)},
    actions: {alignItems: 'center', gap: verticalScale(12), marginTop: verticalScale(12)},
    cross: {position: 'absolute', top: verticalScale(16), right: horizontalScale(16)},
  });

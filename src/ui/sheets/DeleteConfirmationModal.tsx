import {type RefObject} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {DeletePicture} from '#/assets/pictures/DeletePicture';
import {EText} from '#/core/constants/enumerations/EText';
import {moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Button} from '#/ui/controls/Button';
import {BADGE_RED} from '#/ui/media/badgePalette';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type ModalHandle} from './ModalHandle';
import {PromptFrame} from './PromptFrame';
import {Sheet} from './Sheet';
import {SheetFiller} from './SheetFiller';

type Props = {
  ref: RefObject<ModalHandle | null>;
  /** In place of the common question. */
  title?: string;
  onDelete: () => void;
};

/** Asks before something is deleted for good. Only its buttons, back and Escape close it. */
export function DeleteConfirmationModal({ref, title, onDelete}: Props) {
  const {t} = useTranslation();
  const question = title ?? t('deleteConfirmationTitle');
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const close = () => ref.current?.dismiss();
  return (
    <Sheet ref={ref} isBlocking backdropOpacity={0.75} title={question}>
      <SheetFiller />
      <PromptFrame picture={<DeletePicture {...styles.picture} />} pictureAbove={110} pictureBelow={73}>
        <CustomText
          text={question}
          type={EText.Title1Bold}
          color={theme.textPrimary}
          addStyles={styles.title}
        />
        <View style={styles.buttons}>
          <Button
            text={t('delete')}
            btnColor={BADGE_RED}
            testID="delete_confirmation_delete_btn"
            onPress={() => {
              close();
              onDelete();
            }}
          />
          <Button
            text={t('cancel')}
            btnColor="transparent"
            addStyles={styles.cancel}
            testID="delete_confirmation_cancel_btn"
            onPress={close}
          />
        </View>
      </PromptFrame>
    </Sheet>
  );
}

const createStyles = () => ({
  picture: {width: moderateScale(327), height: moderateScale(220)},
  ...StyleSheet.create({
    title: {textAlign: 'center', marginBottom: verticalScale(24)},
    buttons: {gap: verticalScale(12)},
    cancel: {borderWidth: 1, borderColor: 'rgba(255, 255, 255, 0.3)'},
  }),
});

import {type RefObject} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {DeletePicture} from '#/assets/pictures/DeletePicture';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Button} from '#/ui/controls/Button';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {BADGE_RED} from '#/ui/media/badgePalette';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type ModalHandle} from './ModalHandle';
import {Sheet} from './Sheet';
import {SheetFiller} from './SheetFiller';

type Props = {
  ref: RefObject<ModalHandle | null>;
  /** In place of the common question. */
  title?: string;
  onDelete: () => void;
};

const BODY = ['rgba(27, 20, 85, 1)', 'rgba(9, 9, 30, 1)'];

/** Asks before something is deleted for good. Only its buttons, back and Escape close it. */
export function DeleteConfirmationModal({ref, title, onDelete}: Props) {
  const {t} = useTranslation();
  const question = title ?? t('deleteConfirmationTitle');
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, useSafeAreaInsets().bottom, useDimensions().height);
  const close = () => ref.current?.dismiss();
  return (
    <Sheet ref={ref} isBlocking backdropOpacity={0.75} title={question}>
      <SheetFiller />
      <GradientView colors={BODY} style={styles.body}>
        <View style={styles.topRing} />
        <CustomText
          text={question}
          type={EText.Title1Bold}
          color={theme.textPrimary}
          addStyles={styles.title}
        />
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
      </GradientView>
      <View style={styles.picture}>
        <DeletePicture {...styles.pictureSize} />
      </View>
    </Sheet>
  );
}

function createStyles(safeBottom: number, windowHeight: number) {
  // On a phone that lies on its side the buttons need the room.
  const pictureHeight = Math.min(verticalScale(220), windowHeight * 0.3);
  return StyleSheet.create({
    picture: {position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none'},
    pictureSize: {width: horizontalScale(327), height: pictureHeight},
    body: {
      marginTop: pictureHeight / 2,
      paddingTop: pictureHeight * 0.44,
      paddingHorizontal: horizontalScale(20),
      paddingBottom: verticalScale(20) + safeBottom,
      gap: verticalScale(12),
      borderTopLeftRadius: moderateScale(24),
      borderTopRightRadius: moderateScale(24),
    },
    topRing: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      // No more than its corners: the sides would end in the open.
      height: moderateScale(24),
      borderTopLeftRadius: moderateScale(23),
      borderTopRightRadius: moderateScale(23),
      borderWidth: 1,
      borderBottomWidth: 0,
      borderColor: 'rgba(88, 88, 147, 0.6)',
    },
    title: {textAlign: 'center', marginBottom: verticalScale(12)},
    cancel: {borderWidth: 1, borderColor: 'rgba(255, 255, 255, 0.3)'},
  });
}

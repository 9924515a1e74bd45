import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetModal,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import {type Ref, useImperativeHandle, useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {getSheetWidth, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type ModalHandle} from '#/navigation/modals/RegisteredModal';
import {Button} from '#/ui/controls/Button';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {useBottomSheetBackHandler} from '#/ui/sheets/useBottomSheetBackHandler';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  ref: Ref<ModalHandle>;
  onSubscribePress: () => void;
  onLaterPress: () => void;
  /** However the sheet was closed. */
  onModalDismiss: () => void;
};

const FRAME = ['#8541F1', '#D63EF3', '#FF9326', '#FFBB0E'];
const FRAME_LOCATIONS = [0, 0.33, 0.66, 1];
const CARD = ['#1C1559', '#16161A'];

/** The number is verified; messages may come to it if the viewer likes. */
export function PhoneVerifiedModal({ref, onSubscribePress, onLaterPress, onModalDismiss}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {width} = useDimensions();
  const {top, bottom} = useSafeAreaInsets();
  const styles = useStyles(createStyles, width, bottom);
  const sheet = useRef<BottomSheetModal>(null);
  const {handleSheetPositionChange, handleSheetDismiss} = useBottomSheetBackHandler(sheet);
  useImperativeHandle(ref, () => ({
    present: () => sheet.current?.present(),
    dismiss: () => sheet.current?.dismiss(),
  }));
  return (
    <BottomSheetModal
      ref={sheet}
      enableDynamicSizing
      topInset={top}
      handleComponent={null}
      backdropComponent={Backdrop}
      backgroundStyle={styles.background}
      style={styles.sheet}
      onChange={handleSheetPositionChange}
      onDismiss={() => {
        handleSheetDismiss();
        onModalDismiss();
      }}
    >
      <BottomSheetScrollView testID="phone_verified" bounces={false} showsVerticalScrollIndicator={false}>
        <GradientView colors={FRAME} locations={FRAME_LOCATIONS} useAngle angle={126} style={styles.frame}>
          <GradientView colors={CARD} style={styles.card}>
            <CustomText
              text={t('youAreVerified')}
              type={EText.LargeTitle2Bold}
              color={theme.textPrimary}
              addStyles={CENTERED}
            />
          </GradientView>
        </GradientView>
        <View style={[styles.panel, {backgroundColor: theme.bgSecondary}]}>
          <CustomText
            text={t('phoneVerifiedOffer')}
            type={EText.Title3Bold}
            color={theme.textPrimary}
            addStyles={CENTERED}
          />
          <Button text={t('subscribe')} testID="phone_verified_subscribe_btn" onPress={onSubscribePress} />
          <Button
            text={t('maybeLater')}
            btnColor="transparent"
            addStyles={{borderWidth: 1, borderColor: theme.iconDisable}}
            testID="phone_verified_later_btn"
            onPress={onLaterPress}
          />
          <CustomText
            text={t('phoneVerifiedCaption')}
            type={EText.CaptionRegular}
            color={theme.textInactiveGray}
            addStyles={CENTERED}
          />
        </View>
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
}

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    accessible={false}
    accessibilityRole="none"
    opacity={0.75}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
    pressBehavior="close"
  />
);

const CENTERED = {textAlign: 'center'} as const;

const createStyles = (windowWidth: number, safeBottom: number) =>
  StyleSheet.create({
    sheet: {marginHorizontal: (windowWidth - getSheetWidth(windowWidth)) / 2},
    background: {backgroundColor: 'transparent'},
    frame: {
      marginHorizontal: horizontalScale(32),
      marginBottom: verticalScale(24),
      paddingVertical: 6,
      paddingHorizontal: 4,
      borderRadius: moderateScale(28),
    },
    card: {
      paddingVertical: verticalScale(20),
      paddingHorizontal: horizontalScale(24),
      borderRadius: moderateScale(24),
    },
    panel: {
      gap: verticalScale(24),
      paddingTop: verticalScale(24),
      paddingHorizontal: horizontalScale(32),
      paddingBottom: safeBottom + verticalScale(24),
      borderWidth: 1,
      borderBottomWidth: 0,
      borderColor: 'rgba(88, 88, 147, 0.6)',
      borderTopLeftRadius: moderateScale(24),
      borderTopRightRadius: moderateScale(24),
    },
  });

import {type Ref} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Button} from '#/ui/controls/Button';
import {GradientView} from '#/ui/effects/GradientView';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {Sheet} from '#/ui/sheets/Sheet';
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
  const styles = useStyles(createStyles, useSafeAreaInsets().bottom);
  return (
    <Sheet
      ref={ref}
      title={t('youAreVerified')}
      backdropOpacity={0.75}
      testID="phone_verified"
      onDismiss={onModalDismiss}
    >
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
    </Sheet>
  );
}

const CENTERED = {textAlign: 'center'} as const;

const createStyles = (safeBottom: number) =>
  StyleSheet.create({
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

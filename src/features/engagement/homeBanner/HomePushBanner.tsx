import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {CrossIcon} from '#/assets/icons/CrossIcon';
import {BellWithClockIcon} from '#/assets/pictures/BellWithClockIcon';
import {PushNotificationRequestBannerBg} from '#/assets/pictures/PushNotificationRequestBannerBg';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Button} from '#/ui/controls/Button';
import {PressableScale} from '#/ui/controls/PressableScale';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useHomePushBanner} from './useHomePushBanner';

type Props = {marginTop?: number; marginBottom?: number};

/** A line in Home's list that asks for notifications. Takes no room while it has nothing to ask. */
export function HomePushBanner({marginTop, marginBottom}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const {isVisible, onAllowPress, onDismissPress} = useHomePushBanner();
  if (!isVisible) return null;
  return (
    <View testID="home_push_banner" style={[styles.row, {marginTop, marginBottom}]}>
      <PushNotificationRequestBannerBg />
      <PressableScale
        testID="home_push_banner_close"
        accessibilityLabel="home_push_banner_close"
        hitSlop={12}
        onPress={onDismissPress}
      >
        <CrossIcon {...styles.cross} color={theme.iconOverlaySecondary} />
      </PressableScale>
      <BellWithClockIcon {...styles.bell} />
      <View style={styles.texts}>
        <CustomText
          text={t('getNotified')}
          type={EText.Title2Bold}
          color={theme.textOnColor}
          numberOfLines={2}
          adjustsFontSizeToFit
          minimumFontScale={0.6}
        />
        <CustomText
          text={t('whenNewSeriesDrop')}
          type={EText.Caption3Regular}
          color={theme.textWhite80}
          numberOfLines={2}
          adjustsFontSizeToFit
          minimumFontScale={0.6}
        />
      </View>
      <Button
        text={t('allow')}
        type={EText.SubHeadBold}
        textColor={theme.textInverse}
        btnColor={theme.bgInverse}
        sizes={ALLOW_SIZES}
        testID="home_push_banner_allow"
        accessibilityLabel="home_push_banner_allow"
        onPress={onAllowPress}
      />
    </View>
  );
}

const ALLOW_SIZES = {width: 84, height: 48};

function createStyles() {
  const cross = moderateScale(24);
  const bell = moderateScale(48);
  return {
    cross: {width: cross, height: cross},
    bell: {width: bell, height: bell},
    ...StyleSheet.create({
      row: {
        alignSelf: 'center',
        flexDirection: 'row',
        alignItems: 'center',
        gap: horizontalScale(spacing.small),
        width: horizontalScale(343),
        minHeight: verticalScale(64),
        paddingVertical: verticalScale(spacing.small),
        paddingHorizontal: horizontalScale(spacing.small),
        borderRadius: moderateScale(radii.medium),
        overflow: 'hidden',
      },
      texts: {flex: 1},
    }),
  };
}

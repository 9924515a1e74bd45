import {Image} from 'expo-image';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {CrossIcon} from '#/assets/icons/CrossIcon';
import widgetPreview from '#/assets/launcher/widgetPreview.webp';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Button} from '#/ui/controls/Button';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {PROMPT_CARD} from '../frame/promptColors';

const ADD_SIZES = {width: 96, height: 36};

export function WidgetBanner({onAdd, onClose}: {onAdd: () => void; onClose: () => void}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, useDimensions().width);
  return (
    <GradientView colors={PROMPT_CARD} style={styles.card} testID="widget_banner">
      <Image source={widgetPreview} alt="" contentFit="contain" style={styles.preview} />
      <View style={styles.texts}>
        <CustomText
          text={t('widgetBannerTitle')}
          type={EText.SubHeadSemiBold}
          color={theme.textOnColor}
          numberOfLines={1}
          adjustsFontSizeToFit
          addStyles={styles.title}
        />
        <CustomText
          text={t('widgetBannerDescriptionNew')}
          type={EText.Caption2Regular}
          color={theme.textGray80}
        />
        <Button
          text={`${t('add')} +`}
          type={EText.SubHeadBold}
          textColor={theme.textInverse}
          btnColor={theme.bgInverse}
          sizes={ADD_SIZES}
          addStyles={styles.add}
          testID="widget_banner_add"
          accessibilityLabel="widget_banner_add"
          onPress={onAdd}
        />
      </View>
      <PressableScale
        testID="widget_banner_close"
        accessibilityLabel="widget_banner_close"
        hitSlop={10}
        style={styles.cross}
        onPress={onClose}
      >
        <CrossIcon width={20} color={theme.iconOverlaySecondary} />
      </PressableScale>
    </GradientView>
  );
}

const createStyles = (windowWidth: number) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      gap: horizontalScale(spacing.medium),
      marginHorizontal: horizontalScale(spacing.screen),
      padding: horizontalScale(spacing.medium),
      borderRadius: moderateScale(radii.large),
    },
    preview: {width: moderateScale(114), height: moderateScale(114)},
    texts: {flex: 1, gap: verticalScale(spacing.tight)},
    title: {maxWidth: windowWidth / 2.2, marginRight: horizontalScale(spacing.large)},
    add: {alignSelf: 'flex-end', marginTop: 'auto'},
    cross: {
      position: 'absolute',
      top: verticalScale(spacing.medium),
      right: horizontalScale(spacing.medium),
    },
  });

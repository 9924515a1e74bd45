import {Image} from 'expo-image';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import widgetPreview from '#/assets/launcher/widgetPreview.webp';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PromptSheet} from '#/navigation/modals/PromptSheet';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';
import {useSheetHandle} from '#/navigation/modals/useSheetHandle';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {PromptButton} from '../frame/PromptButton';
import {PromptWindow} from '../frame/PromptWindow';

const STEPS = ['widgetGuideHold', 'widgetGuideWidgets', 'widgetGuideDrag'] as const;
const PICTURE = 116;

/** How to add the widget by hand, where the launcher doesn't offer to. */
export function WidgetGuideModal({ref, onDismissCb}: ModalComponentProps) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const {sheet, close} = useSheetHandle(ref);
  return (
    <PromptSheet
      ref={sheet}
      title={t('widgetGuideTitle')}
      testID="widget_guide_modal"
      onDismiss={onDismissCb}
    >
      <PromptWindow
        picture={<Image source={widgetPreview} alt="" contentFit="contain" style={styles.picture} />}
        pictureAbove={PICTURE / 2}
        pictureBelow={PICTURE / 2}
        title={t('widgetGuideTitle')}
        closeTestID="widget_guide_close_btn"
        onClosePress={close}
      >
        <View style={styles.steps}>
          {STEPS.map((step, index) => (
            <View key={step} style={styles.step}>
              <View style={[styles.number, {backgroundColor: theme.bgAccent}]}>
                <CustomText text={index + 1} type={EText.Title4Bold} color={theme.textOnColor} />
              </View>
              <CustomText
                text={t(step)}
                type={EText.HeadlineRegular}
                color={theme.textGray80}
                addStyles={styles.text}
              />
            </View>
          ))}
        </View>
        <PromptButton text={t('widgetGuideDone')} testID="widget_guide_done_btn" onPress={close} />
      </PromptWindow>
    </PromptSheet>
  );
}

const createStyles = () =>
  StyleSheet.create({
    picture: {width: moderateScale(PICTURE), height: moderateScale(PICTURE)},
    steps: {
      alignSelf: 'stretch',
      gap: verticalScale(spacing.large),
      marginBottom: verticalScale(spacing.medium),
    },
    step: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(spacing.screen)},
    number: {
      width: moderateScale(40),
      height: moderateScale(40),
      borderRadius: moderateScale(20),
      alignItems: 'center',
      justifyContent: 'center',
    },
    text: {flex: 1},
  });

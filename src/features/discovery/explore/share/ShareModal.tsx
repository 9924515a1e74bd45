import {type ComponentType} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {CopyIcon} from '#/assets/icons/CopyIcon';
import {type IconProps} from '#/assets/icons/createIcon';
import {CrossIcon} from '#/assets/icons/CrossIcon';
import {FacebookBtnIcon} from '#/assets/icons/FacebookBtnIcon';
import {InstagramBtnIcon} from '#/assets/icons/InstagramBtnIcon';
import {SnapchatBtnIcon} from '#/assets/icons/SnapchatBtnIcon';
import {WhatsAppBtnIcon} from '#/assets/icons/WhatsAppBtnIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PromptSheet} from '#/navigation/modals/PromptSheet';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';
import {useSheetHandle} from '#/navigation/modals/useSheetHandle';
import {type ShareTarget} from '#/platform/share/shareByAddress';
import {shareLink} from '#/platform/share/shareLink';
import {Button} from '#/ui/controls/Button';
import {PressableScale} from '#/ui/controls/PressableScale';
import {GradientView} from '#/ui/effects/GradientView';
import {PROMPT_GROUND} from '#/ui/sheets/promptGround';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {copyText} from '#/ui/toasts/copyText';

import {getSharedLink} from './getSharedLink';

const SHARE_TARGETS: readonly {
  key: ShareTarget;
  name: string;
  Icon: ComponentType<IconProps>;
  color: string;
}[] = [
  {key: 'facebook', name: 'Facebook', Icon: FacebookBtnIcon, color: '#1877F2'},
  {key: 'instagram', name: 'Instagram', Icon: InstagramBtnIcon, color: '#D62976'},
  {key: 'whatsapp', name: 'WhatsApp', Icon: WhatsAppBtnIcon, color: '#1FA855'},
  {key: 'snapchat', name: 'Snapchat', Icon: SnapchatBtnIcon, color: '#E0B400'},
];

type Props = ModalComponentProps & {series?: SeriesRecord; place?: string};

/** Sends a series' link to somebody, or copies it. */
export function ShareModal({ref, onDismissCb, series, place}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles, useSafeAreaInsets().bottom);
  const {sheet, close} = useSheetHandle(ref);
  if (!series) return null;
  const link = getSharedLink(series);

  const report = (option: string) =>
    AnalyticsModule.getInstance().logEvent('question_answered', {
      place,
      id: 'share',
      option,
      series_id: series.videoId,
    });
  function share(target: ShareTarget) {
    report(target);
    close();
    // Who changes their mind in the other app has not met an error.
    shareLink({link, text: t('shareSeriesText', {0: series?.name ?? ''})}, target).catch(() => undefined);
  }
  async function copy() {
    report('copy_link');
    if (await copyText(link, 'linkCopied')) close();
  }
  return (
    <PromptSheet
      ref={sheet}
      title={t('shareSeries')}
      backdropOpacity={0.6}
      testID="share_modal"
      onDismiss={onDismissCb}
    >
      <GradientView colors={PROMPT_GROUND} style={styles.panel}>
        <View style={styles.header}>
          <CustomText
            text={t('shareSeries')}
            type={EText.HeadlineBold}
            color={theme.textPrimary}
            numberOfLines={1}
            addStyles={styles.heading}
          />
          <PressableScale
            testID="share_close_btn"
            accessibilityLabel={t('close')}
            hitSlop={10}
            focusRingRadius={14}
            onPress={close}
          >
            <CrossIcon width={28} color={theme.iconPrimary} />
          </PressableScale>
        </View>
        <View style={styles.targets}>
          {SHARE_TARGETS.map(({key, name, Icon, color}) => (
            <PressableScale
              key={key}
              testID={`share_${key}_btn`}
              accessibilityLabel={name}
              focusRingRadius={16}
              style={styles.target}
              onPress={() => share(key)}
            >
              <View style={[styles.disc, {backgroundColor: color}]}>
                <Icon width={32} color={theme.iconOnColor} />
              </View>
              <CustomText
                text={name}
                type={EText.Caption2Medium}
                color={theme.textSecondary}
                numberOfLines={1}
              />
            </PressableScale>
          ))}
        </View>
        <Button
          testID="share_copy_link_btn"
          text={t('copyLink')}
          btnColor={theme.btnSecondary}
          icon={<CopyIcon width={20} color={theme.iconOnColor} />}
          onPress={() => void copy()}
        />
      </GradientView>
    </PromptSheet>
  );
}

function createStyles(insetBottom: number) {
  const radius = moderateScale(radii.sheet);
  return StyleSheet.create({
    panel: {
      gap: verticalScale(spacing.large),
      paddingTop: verticalScale(18),
      paddingBottom: insetBottom + verticalScale(spacing.large),
      paddingHorizontal: horizontalScale(spacing.screen),
      borderTopLeftRadius: radius,
      borderTopRightRadius: radius,
      borderTopWidth: 1,
      borderColor: theme.bluePurple400,
    },
    header: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(spacing.medium)},
    heading: {flex: 1},
    targets: {flexDirection: 'row', justifyContent: 'space-between'},
    target: {alignItems: 'center', gap: verticalScale(spacing.small)},
    disc: {width: 60, height: 60, borderRadius: 30, alignItems: 'center', justifyContent: 'center'},
  });
}

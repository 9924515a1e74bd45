import {useEffect, useEffectEvent} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {toIsoSeconds} from '#/analytics/experiments/logExperimentAssigned';
import {getExclusiveTeaserSeries} from '#/analytics/remoteConfig/remoteConfigGetters';
import {BellOutlineIcon} from '#/assets/icons/BellOutlineIcon';
import {AppConstants} from '#/core/constants/AppConstants';
import {EText} from '#/core/constants/enumerations/EText';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {EExclusiveTeaserType} from '#/core/records/ExclusiveTeaserRecord';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {useEngagementModal} from '#/features/engagement/sheets/useEngagementModal';
import {selectorNotificationPermission} from '#/state/app/appSelectors';
import {getServerNow} from '#/state/app/getServerNow';
import {selectorExclusiveTeaserRelease} from '#/state/catalogue/exclusiveTeaserSelectors';
import {type TranslationKey} from '#/translations/TranslationKey';
import {Button} from '#/ui/controls/Button';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {BADGE_GOLD_GRADIENT} from '#/ui/media/badgePalette';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {toast} from '#/ui/toasts/toast';
import {clock} from '#/platform/clock/clock';

import {CARD_BORDER_COLOR, SUBTITLE_COLOR} from '../colors';
import {type PostPlayFlow} from '../flow/usePostPlayFlow';
import {CoverBackdrop} from '../picture/CoverBackdrop';
import {StepHeader} from '../steps/StepHeader';
import {StepScreen} from '../steps/StepScreen';
import {markExclusiveTeaser} from './teaserActions';
import {TeaserCountdown} from './TeaserCountdown';

const LABELS: Record<EExclusiveTeaserType, TranslationKey> = {
  [EExclusiveTeaserType.AlternativeEnding]: 'exclusiveTeaserAlternativeEnding',
  [EExclusiveTeaserType.BehindTheScenes]: 'exclusiveTeaserBehindTheScenes',
  [EExclusiveTeaserType.ExclusivePart]: 'exclusiveTeaserExclusivePart',
};

const PUSH_SHEET = {forceSpecificModal: 'pushNotifications', allowMultipleShowsPerSession: true} as const;
const isPushAllowed = () => selectorNotificationPermission(getState()) === 'granted';

/** The series goes on: tells when, and offers to remind the viewer. */
export function ExclusiveTeaserStep({flow}: {flow: PostPlayFlow}) {
  const {t, i18n} = useTranslation();
  const {series, endTeaser} = flow;
  const {videoId} = series;
  const styles = useStyles(createStyles, useDimensions().height);
  const release = useAppSelector(state => selectorExclusiveTeaserRelease(state, videoId));
  const {openEngagementModal} = useEngagementModal(PUSH_SHEET);
  const entry = getExclusiveTeaserSeries().find(({seriesId}) => seriesId === videoId);
  const cover = entry?.coverUrl || series.coverUrl;
  const markShown = useEffectEvent(() => markExclusiveTeaser(videoId, 'shownAt'));
  useEffect(() => markShown(), []);

  const releaseAt = release?.releaseAt ?? 0;
  const day = new Intl.DateTimeFormat(i18n.language, {day: 'numeric', month: 'short'}).format(releaseAt);
  function remind() {
    if (!release?.remindedAt) {
      AnalyticsModule.getInstance().logEvent('teaser_remind_tapped', {
        series_id: videoId,
        series_name: series.originalName || series.name,
        content_type: series.seriesType === AppConstants.AI_SERIES_TYPE ? 'AI' : 'LA',
        release_date: toIsoSeconds(releaseAt),
        ab_group: 'B',
      });
      markExclusiveTeaser(videoId, 'remindedAt');
    }
    toast.show({
      type: 'success',
      text1: t('exclusiveTeaserRemindToastTitle'),
      text2: t('exclusiveTeaserRemindToastText', {0: day}),
      position: 'top',
      topOffset: 60,
      autoHide: true,
      visibilityTime: 3 * ONE_SECOND_IN_MS,
    });
    endTeaser();
  }
  function askToRemind() {
    if (isPushAllowed()) return remind();
    // The permission may be told in the same turn.
    const goOn = () => void clock.after(0, () => isPushAllowed() && remind());
    if (!openEngagementModal({place: 'exclusive_teaser', onModalCloseCallback: goOn})) endTeaser();
  }
  return (
    <StepScreen
      testID="exclusive_teaser"
      background={<CoverBackdrop uri={cover} />}
      header={<StepHeader testIDPrefix="exclusive_teaser" onBack={endTeaser} onSkip={endTeaser} />}
      footer={
        <Button
          testID="exclusive_teaser_remind"
          text={t('exclusiveTeaserRemind')}
          icon={<BellOutlineIcon width={24} />}
          onPress={askToRemind}
        />
      }
      onBack={endTeaser}
    >
      <PosterImage uri={cover} blurHash={series.coverBlurHash} style={styles.cover} />
      <GradientView colors={BADGE_GOLD_GRADIENT} start={{x: 0, y: 0}} end={{x: 1, y: 1}} style={styles.tag}>
        <CustomText
          text={t(LABELS[entry?.type ?? EExclusiveTeaserType.ExclusivePart])}
          type={EText.Caption2SemiBold}
          color={theme.textInverse}
        />
      </GradientView>
      <CustomText
        text={t('exclusiveTeaserTitle')}
        type={EText.LargeTitle2Bold}
        color={theme.textOnColor}
        textBreakStrategy="balanced"
        addStyles={styles.title}
      />
      <View style={styles.countdown}>
        <TeaserCountdown deviceTime={releaseAt - getServerNow(getState()) + clock.now()} />
      </View>
      <CustomText
        text={t('exclusiveTeaserOutOn', {0: day})}
        type={EText.SubHeadMedium}
        color={SUBTITLE_COLOR}
      />
    </StepScreen>
  );
}

const createStyles = (windowHeight: number) => {
  const height = Math.min(verticalScale(240), windowHeight * 0.36);
  return StyleSheet.create({
    cover: {
      width: (height * 2) / 3,
      height,
      borderWidth: 1,
      borderColor: CARD_BORDER_COLOR,
      borderRadius: moderateScale(14),
    },
    tag: {
      marginTop: -verticalScale(13),
      paddingVertical: verticalScale(5),
      paddingHorizontal: horizontalScale(12),
      borderRadius: 100,
    },
    title: {maxWidth: horizontalScale(344), marginTop: verticalScale(20), textAlign: 'center'},
    countdown: {marginVertical: verticalScale(20)},
  });
};

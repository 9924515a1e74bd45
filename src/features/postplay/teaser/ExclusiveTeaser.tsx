import {useEffect, useEffectEvent} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {BellOutlineIcon} from '#/assets/icons/BellOutlineIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {type ExclusiveTeaserPreview} from '#/core/records/ExclusiveTeaserRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {describeTeaser} from '#/features/catalogue/teaser/describeTeaser';
import {formatTeaserDay} from '#/features/catalogue/teaser/formatTeaserDay';
import {selectorExclusiveTeaserRelease} from '#/state/catalogue/exclusiveTeaserSelectors';
import {Button} from '#/ui/controls/Button';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {CARD_BORDER_COLOR, SUBTITLE_COLOR} from '../colors';
import {isLowWindow} from '../isLowWindow';
import {CoverBackdrop} from '../picture/CoverBackdrop';
import {StepHeader} from '../steps/StepHeader';
import {StepScreen} from '../steps/StepScreen';
import {markExclusiveTeaser} from './teaserActions';
import {TeaserCountdown} from './TeaserCountdown';
import {TeaserTypeTag} from './TeaserTypeTag';
import {useDeviceTime} from './useDeviceTime';
import {useExclusiveTeaserRemind} from './useExclusiveTeaserRemind';

type Props = {
  series: SeriesRecord;
  /** It follows the last episode, and does so once. */
  isFinaleStep?: boolean;
  /** In a sheet, which has its own way back. */
  isSheet?: boolean;
  /** Shown in place of what the viewer waits for. */
  preview?: ExclusiveTeaserPreview;
  onContinue: () => void;
};

/** The series goes on: tells when, and offers to remind the viewer. */
export function ExclusiveTeaser({series, isFinaleStep, isSheet, preview, onContinue}: Props) {
  const {t, i18n} = useTranslation();
  const {videoId} = series;
  const styles = useStyles(createStyles, useDimensions().height);
  const kept = useAppSelector(state => selectorExclusiveTeaserRelease(state, videoId));
  const release = preview?.release ?? kept;
  const {labelKey, coverUrl} = describeTeaser(series, preview?.type);
  const releaseAt = release?.releaseAt ?? 0;
  const deviceTime = useDeviceTime(releaseAt);
  const {remind} = useExclusiveTeaserRemind({
    series,
    release,
    typeLabel: t(labelKey),
    onDone: onContinue,
    isPreview: preview !== undefined,
  });
  const enter = useEffectEvent(() => {
    if (isFinaleStep && !preview) markExclusiveTeaser(videoId, 'shownAt');
  });
  useEffect(() => enter(), []);
  return (
    <StepScreen
      testID="exclusive_teaser"
      background={<CoverBackdrop uri={coverUrl} />}
      header={
        <StepHeader
          testIDPrefix="exclusive_teaser"
          onBack={onContinue}
          onSkip={isFinaleStep ? onContinue : undefined}
        />
      }
      footer={
        <Button
          testID="exclusive_teaser_remind"
          text={t('exclusiveTeaserRemind')}
          icon={<BellOutlineIcon width={24} />}
          onPress={() => void remind()}
        />
      }
      onBack={isSheet ? undefined : onContinue}
    >
      <View style={styles.content}>
        <View style={styles.column}>
          <PosterImage uri={coverUrl} blurHash={series.coverBlurHash} style={styles.cover} />
          <TeaserTypeTag labelKey={labelKey} style={styles.tag} />
        </View>
        <View style={styles.column}>
          <CustomText
            text={t('exclusiveTeaserTitle')}
            type={EText.LargeTitle2Bold}
            color={theme.textOnColor}
            textBreakStrategy="balanced"
            addStyles={styles.title}
          />
          <TeaserCountdown deviceTime={deviceTime} />
          <CustomText
            text={t('exclusiveTeaserOutOn', {0: formatTeaserDay(releaseAt, i18n.language)})}
            type={EText.SubHeadMedium}
            color={SUBTITLE_COLOR}
            addStyles={styles.day}
          />
        </View>
      </View>
    </StepScreen>
  );
}

const createStyles = (windowHeight: number) => {
  const isLow = isLowWindow(windowHeight);
  const height = Math.min(verticalScale(240), windowHeight * (isLow ? 0.48 : 0.36));
  const gap = verticalScale(isLow ? 10 : 20);
  return StyleSheet.create({
    content: {
      flexDirection: isLow ? 'row' : 'column',
      alignItems: 'center',
      gap: isLow ? horizontalScale(32) : gap,
    },
    column: {alignItems: 'center', flexShrink: 1},
    cover: {
      width: (height * 2) / 3,
      height,
      borderWidth: 1,
      borderColor: CARD_BORDER_COLOR,
      borderRadius: moderateScale(14),
    },
    tag: {marginTop: -verticalScale(13)},
    title: {maxWidth: horizontalScale(344), marginBottom: gap, textAlign: 'center'},
    day: {marginTop: gap},
  });
};

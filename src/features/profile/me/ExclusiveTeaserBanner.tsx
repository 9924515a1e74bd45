import {type ComponentType} from 'react';
import {useTranslation} from 'react-i18next';
import {type ColorValue, StyleSheet, View} from 'react-native';

import {BellFilledIcon} from '#/assets/icons/BellFilledIcon';
import {BellOutlineIcon} from '#/assets/icons/BellOutlineIcon';
import {PlayIcon} from '#/assets/icons/PlayIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {type ExclusiveTeaserRelease} from '#/core/records/ExclusiveTeaserRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {describeTeaser} from '#/features/catalogue/teaser/describeTeaser';
import {formatTeaserDay} from '#/features/catalogue/teaser/formatTeaserDay';
import {useNewContinuationSubtitle} from '#/features/catalogue/teaser/useNewContinuationSubtitle';
import {usePendingExclusiveTeaser} from '#/features/catalogue/teaser/usePendingExclusiveTeaser';
import {useUnopenedExclusiveSeries} from '#/features/catalogue/teaser/useUnopenedExclusiveSeries';
import {TeaserTypeTag} from '#/features/postplay/teaser/TeaserTypeTag';
import {useExclusiveTeaserRemind} from '#/features/postplay/teaser/useExclusiveTeaserRemind';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {openSeries} from '#/navigation/openSeries';
import {PressableScale} from '#/ui/controls/PressableScale';
import {INNER_GOLD} from '#/ui/media/badgePalette';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** A finished series goes on: soon, or since a short while. */
export function ExclusiveTeaserBanner() {
  const unopened = useUnopenedExclusiveSeries();
  const pending = usePendingExclusiveTeaser();
  if (unopened) return <OutBanner series={unopened} />;
  return pending && <PendingBanner {...pending} />;
}

function OutBanner({series}: {series: SeriesRecord}) {
  const {t} = useTranslation();
  // The new episodes follow the old ones.
  const order = (series.totalEpisodes ?? 0) + 1;
  const open = () => openSeries({series, order, place: 'Continue Watching', section: 'Me Tab'});
  return (
    <Banner
      series={series}
      line={useNewContinuationSubtitle(series.videoId) ?? ''}
      Icon={PlayIcon}
      action={t('play')}
      onPress={open}
      onAction={open}
    />
  );
}

function PendingBanner({series, release}: {series: SeriesRecord; release: ExclusiveTeaserRelease}) {
  const {t, i18n} = useTranslation();
  const typeLabel = t(describeTeaser(series).labelKey);
  const {remind} = useExclusiveTeaserRemind({series, release, typeLabel});
  const params = {screen: Series.EXCLUSIVE_TEASER, params: {seriesId: series.videoId}};
  return (
    <Banner
      series={series}
      line={t('exclusiveTeaserOutOn', {0: formatTeaserDay(release.releaseAt, i18n.language)})}
      Icon={release.remindedAt ? BellFilledIcon : BellOutlineIcon}
      action={t('exclusiveTeaserRemind')}
      onPress={() => Navigation.navigate({routeName: Series.ROOT, params})}
      onAction={() => void remind()}
    />
  );
}

type Props = {
  series: SeriesRecord;
  line: string;
  Icon: ComponentType<{width?: number; color?: ColorValue}>;
  /** What the round button does. */
  action: string;
  onPress: () => void;
  onAction: () => void;
};

function Banner({series, line, Icon, action, onPress, onAction}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const {labelKey, coverUrl} = describeTeaser(series);
  return (
    <View style={styles.banner} testID="exclusive_teaser_banner">
      <CustomText
        role="heading"
        text={t('exclusiveTeaserTitle')}
        type={EText.Title3Bold}
        color={theme.textOnColor}
      />
      <PressableScale
        testID="exclusive_teaser_banner_card"
        accessibilityLabel={series.name}
        focusRingRadius={styles.card.borderRadius}
        style={styles.card}
        onPress={onPress}
      >
        <PosterImage uri={coverUrl} blurHash={series.coverBlurHash} style={styles.poster} />
        <View style={styles.texts}>
          <TeaserTypeTag labelKey={labelKey} />
          <CustomText
            text={series.name}
            type={EText.HeadlineBold}
            color={theme.textOnColor}
            numberOfLines={2}
          />
          <CustomText text={line} type={EText.CaptionRegular} color={theme.textSecondary} numberOfLines={1} />
        </View>
        {/* Where the button stands, which is no part of the card's. */}
        <View style={styles.action} />
      </PressableScale>
      <PressableScale
        testID="exclusive_teaser_banner_action"
        accessibilityLabel={action}
        focusRingRadius={styles.action.borderRadius}
        style={[styles.action, styles.button]}
        onPress={onAction}
      >
        <Icon width={styles.icon.width} color={theme.iconOnColor} />
      </PressableScale>
    </View>
  );
}

const createStyles = () => {
  const action = moderateScale(44);
  const poster = verticalScale(96);
  const padding = horizontalScale(12);
  return StyleSheet.create({
    banner: {gap: verticalScale(12), marginTop: verticalScale(12), marginHorizontal: horizontalScale(16)},
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: padding,
      padding,
      borderWidth: 1,
      borderColor: INNER_GOLD,
      borderRadius: moderateScale(16),
    },
    poster: {width: (poster * 2) / 3, height: poster, borderRadius: moderateScale(8)},
    texts: {flex: 1, alignItems: 'flex-start', gap: verticalScale(6)},
    action: {width: action, height: action, borderRadius: action / 2},
    button: {
      position: 'absolute',
      right: padding,
      bottom: padding + (poster - action) / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme.bgOverlayPrimaryWhite,
    },
    icon: {width: moderateScale(20)},
  });
};

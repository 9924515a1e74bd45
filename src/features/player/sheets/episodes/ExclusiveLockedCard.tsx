import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {getExclusiveTeaserSeries} from '#/analytics/remoteConfig/remoteConfigGetters';
import {LockIcon} from '#/assets/icons/LockIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {getDateFormat} from '#/core/languages/getDateFormat';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {
  selectorExclusiveTeaserRelease,
  selectorIsExclusiveTeaserReleasePending,
} from '#/state/catalogue/exclusiveTeaserSelectors';
import {PosterImage} from '#/ui/media/PosterImage';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {SHEET_PADDING} from './sheetLook';

const COVER_BLUR = 20;
const COVER_SIZE = 48;

/** Announces what follows a finished series, until it is out. */
export function ExclusiveLockedCard({series}: {series: SeriesRecord}) {
  const {videoId} = series;
  const {t, i18n} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const isPending = useAppSelector(state => selectorIsExclusiveTeaserReleasePending(state, videoId));
  const release = useAppSelector(state => selectorExclusiveTeaserRelease(state, videoId));
  if (!isPending || !release) return null;

  const cover = getExclusiveTeaserSeries().find(({seriesId}) => seriesId === videoId)?.coverUrl;
  const day = getDateFormat(i18n.language, {day: 'numeric', month: 'long'}).format(release.releaseAt);
  return (
    <View style={styles.card} testID="exclusive_locked_card">
      <View style={styles.cover}>
        <PosterImage
          uri={cover || series.coverUrl}
          blur={COVER_BLUR}
          resize={COVER_SIZE}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.shade} />
        <LockIcon width={16} color={theme.iconOnColor} />
      </View>
      <View style={styles.texts}>
        <View style={styles.chip}>
          <CustomText text={t('exclusiveTag')} type={EText.Caption2SemiBold} color={GOLD} />
        </View>
        <CustomText
          text={t('exclusiveContinuationTitle')}
          type={EText.HeadlineSemiBold}
          color={theme.textPrimary}
          numberOfLines={1}
        />
        <CustomText
          text={t('exclusiveContinuationDate', {0: day})}
          type={EText.CaptionRegular}
          color={theme.textSecondary}
        />
      </View>
    </View>
  );
}

const GOLD = '#FFE7A0';

const createStyles = () =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(spacing.medium),
      marginTop: verticalScale(spacing.screen),
      marginHorizontal: horizontalScale(SHEET_PADDING),
      padding: spacing.small,
      borderWidth: 1,
      borderColor: GOLD,
      borderRadius: 14,
    },
    cover: {
      alignItems: 'center',
      justifyContent: 'center',
      width: horizontalScale(48),
      height: horizontalScale(72),
      borderRadius: 8,
      overflow: 'hidden',
    },
    shade: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.45)'},
    texts: {flex: 1, alignItems: 'flex-start', gap: spacing.tight},
    chip: {
      paddingHorizontal: spacing.small,
      paddingVertical: 2,
      borderRadius: 100,
      backgroundColor: 'rgba(255, 231, 160, 0.16)',
    },
  });

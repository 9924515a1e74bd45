/*
 * Lists suggested series under a heading, followed by placeholders for those still loading. The
 * screen calls the hook and spreads its result in here, so this component fetches nothing itself.
 * With neither suggestions nor loading it renders nothing, so the heading doesn't stand alone.
 */
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {ROW_COVER} from '../frame/DownloadRow';
import {RecommendedDownloadRow} from './RecommendedDownloadRow';
import {SHOWN_COUNT, type useRecommendedDownloads} from './useRecommendedDownloads';

/** Nothing when there is nothing to suggest. */
export function RecommendedDownloads({recommended, isLoading}: ReturnType<typeof useRecommendedDownloads>) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  // Has to stay below the hooks, which React needs called in the same order on every render.
  if (!isLoading && recommended.length === 0) return null;
  // Fills the list up to `SHOWN_COUNT` while loading: two series found leave `SHOWN_COUNT - 2`
  // placeholders. A negative result gives none, as `Array.from` treats such a length as 0.
  const missing = isLoading ? SHOWN_COUNT - recommended.length : 0;
  return (
    <View style={styles.section} testID="recommended_downloads">
      <CustomText
        role="heading"
        text={t('recommendedDownloads')}
        type={EText.Title1Bold}
        color={theme.textPrimary}
      />
      {recommended.map((series, index) => (
        <RecommendedDownloadRow key={series.videoId} series={series} index={index} />
      ))}
      {Array.from({length: missing}, (_, index) => (
        <RecommendedDownloadRowSkeleton key={index} />
      ))}
    </View>
  );
}

const RecommendedDownloadRowSkeleton = () => (
  <View style={skeleton.row}>
    <SkeletonLoader style={skeleton.cover} />
    <View style={skeleton.texts}>
      <SkeletonLoader style={skeleton.title} />
      <SkeletonLoader style={skeleton.line} />
      <SkeletonLoader style={skeleton.lastLine} />
      <SkeletonLoader style={skeleton.button} />
    </View>
  </View>
);

/**
 * Takes the cover's size and gap from the real row, so that little moves when a series replaces
 * its placeholder. The blocks beside the cover need 8 + 16 + 11 + 11 + 33 and three gaps of 6, 97
 * in all, within the cover's height.
 */
const skeleton = StyleSheet.create({
  row: {flexDirection: 'row', gap: ROW_COVER.gap},
  cover: {width: ROW_COVER.width, height: ROW_COVER.height, borderRadius: 4},
  texts: {flex: 1, height: ROW_COVER.height, gap: 6, paddingTop: 8},
  title: {width: '55%', height: 16, borderRadius: 4},
  line: {width: '95%', height: 11, borderRadius: 4},
  lastLine: {width: '75%', height: 11, borderRadius: 4},
  button: {width: 130, height: 33, alignSelf: 'flex-end', borderRadius: 8},
});

const createStyles = () =>
  StyleSheet.create({section: {gap: verticalScale(16), marginTop: verticalScale(24)}});

import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {type SharedValue} from 'react-native-reanimated';

import {verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {selectorWatchHistoryIdsObject} from '#/state/library/watchHistorySelectors';
import {useStyles} from '#/ui/styles/useStyles';

import {KelvoranSectionTitle} from '../kit/KelvoranSectionTitle';
import {type KelvoranChannelLists} from '../series/useKelvoranChannel';
import {useKelvoranContinueWatching} from '../series/useKelvoranContinueWatching';
import {ComingSoonSection} from './ComingSoonSection';
import {ContinueWatchingSection} from './ContinueWatchingSection';
import {NextWatchSection} from './NextWatchSection';
import {PartnerBanner} from './PartnerBanner';
import {TopFiveSection} from './TopFiveSection';
import {useSectionReports} from './useSectionReports';

type Props = {
  channel: KelvoranChannelLists;
  slides: readonly SeriesCard[];
  /** Of the page in its window. */
  contentTop: number;
  scrollY: SharedValue<number>;
  /** Of the banner, in slides. */
  progress: SharedValue<number>;
};

/** The channel's page above the grid with all its series. A section without any is left out. */
export function ChannelHeader({channel, slides, contentTop, scrollY, progress}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const {released, upcoming, top, todayKey} = channel;
  const watched = useKelvoranContinueWatching(released);
  const histories = useAppSelector(selectorWatchHistoryIdsObject);
  const unseen = released.filter(({videoId}) => !histories[videoId]);
  const watchSection = useSectionReports(scrollY, contentTop, {
    banner: slides.length,
    top5: top.length,
    coming_soon: upcoming.length,
    continue_watching: watched.length,
    previews: unseen.length,
    all_series: released.length,
  });
  return (
    <View>
      <View {...watchSection('banner')}>
        <PartnerBanner
          // Other series begin with their first.
          key={slides.map(({videoId}) => videoId).join()}
          series={slides}
          todayKey={todayKey}
          progress={progress}
        />
      </View>
      {top.length > 0 && (
        <View {...watchSection('top5')} style={styles.top}>
          <TopFiveSection series={top} />
        </View>
      )}
      {upcoming.length > 0 && (
        <View {...watchSection('coming_soon')} style={styles.section}>
          <ComingSoonSection series={upcoming} todayKey={todayKey} />
        </View>
      )}
      {watched.length > 0 && (
        <View {...watchSection('continue_watching')} style={styles.section}>
          <ContinueWatchingSection series={watched} />
        </View>
      )}
      {unseen.length > 0 && (
        <View {...watchSection('previews')} style={styles.section}>
          <NextWatchSection series={unseen} />
        </View>
      )}
      {released.length > 0 && (
        <View {...watchSection('all_series')} style={styles.all}>
          <KelvoranSectionTitle title={t('allSeriesCount', {0: released.length})} />
        </View>
      )}
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    top: {marginTop: verticalScale(8)},
    section: {marginTop: verticalScale(28)},
    all: {marginTop: verticalScale(12), marginBottom: verticalScale(12)},
  });

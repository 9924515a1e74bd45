/*
 * Shows how far one unfinished series has come, with a button that pauses, resumes or retries it.
 * `selectDownloadAction` reduces the store to one action, which picks the icon, the label and the
 * task from a table; `selectStandstill` gives the reason when nothing moves. The row keeps no
 * state of its own, so a press shows its effect once the store has changed. In edit mode the
 * button is disabled and a press on the row toggles the selection.
 */
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {PauseIcon} from '#/assets/icons/PauseIcon';
import {PlayIcon} from '#/assets/icons/PlayIcon';
import {RetryIcon} from '#/assets/icons/RetryIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {useAppSelector, useAppStore} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {
  selectorDownloadSeriesMetaById,
  selectorSeriesQuality,
  selectorSeriesSpeed,
} from '#/state/downloads/downloadSelectors';
import {selectorSeriesDownloadStats} from '#/state/downloads/downloadViews';
import {PressableScale} from '#/ui/controls/PressableScale';
import {CustomText} from '#/ui/text/CustomText';

import {DownloadRow} from '../frame/DownloadRow';
import {formatBytes, formatSpeed} from '../frame/formatBytes';
import {describeDownload} from '../tasks/describeDownload';
import {pauseSeriesDownload, resumeSeriesDownload, retryFailedEpisodes} from '../tasks/downloadTasks';
import {type LibraryItemProps} from './CompletedSeriesItem';
import {estimateBytes, selectDownloadAction, selectStandstill} from './describeProgress';
import {ProgressBar} from './ProgressBar';

/**
 * Keyed by what `selectDownloadAction` returns, so a new result there needs an entry here. `as
 * const` keeps the labels as literal types for `t`.
 */
const actions = {
  pause: {Icon: PauseIcon, label: 'pauseDownload', run: pauseSeriesDownload},
  resume: {Icon: PlayIcon, label: 'resumeDownload', run: resumeSeriesDownload},
  retry: {Icon: RetryIcon, label: 'retryDownload', run: retryFailedEpisodes},
} as const;

/** A series of which something is still to come. */
export function DownloadingSeriesItem({seriesId, isEdit, isSelected, onToggleSelect}: LibraryItemProps) {
  const {t} = useTranslation();
  const {getState} = useAppStore();
  const meta = useAppSelector(state => selectorDownloadSeriesMetaById(state, seriesId));
  const stats = useAppSelector(state => selectorSeriesDownloadStats(state, seriesId));
  // Used for the estimated total until a completed episode has told its size: 10 episodes at
  // '720p' count as 10 * 12.8, shown as '128.0 MB'. A quality without an entry counts as 0, and
  // the total then equals the bytes loaded so far.
  const quality = useAppSelector(state => selectorSeriesQuality(state, seriesId));
  const speed = useAppSelector(state => selectorSeriesSpeed(state, seriesId));
  // A failure outranks a pause: a paused series with a failed episode offers 'retry', not
  // 'resume'.
  const action = useAppSelector(state => selectDownloadAction(state, seriesId));
  // Outranks the speed in the status line, so a series that is offline shows that reason even
  // while the store still holds a speed.
  const standstill = useAppSelector(state => selectStandstill(state, seriesId));
  const {Icon, label, run} = actions[action];
  const {completedCount, totalDownloading, totalDownloadedBytes, overallProgress, hasActiveEpisode} = stats;

  // Logs a pause but not the other two actions. The event is put together before the task runs, so
  // it describes the download as it was at the press.
  function handleAction() {
    if (action === 'pause')
      AnalyticsModule.getInstance().logEvent('download_pause', describeDownload(getState(), seriesId));
    void run(seriesId);
  }
  // Handed to the row once an episode is completed; until then a press outside edit mode does
  // nothing.
  const open = () => Navigation.navigate({routeName: Modal.DOWNLOAD_SERIES_DETAIL, params: {seriesId}});
  // Empty without an active episode or at speed 0, so that `||` below falls through to the waiting
  // text. A speed of 2 ** 21 reads '2.0 MB/s', one of 51200 reads '50 KB/s'.
  const moving = hasActiveEpisode && speed > 0 ? formatSpeed(speed) : '';
  return (
    <DownloadRow
      testID="downloading_series_item"
      name={meta?.name ?? ''}
      description={t('downloadedOf', {done: completedCount, total: totalDownloading})}
      coverUrl={meta?.coverUrl ?? ''}
      isSelected={isEdit ? isSelected : undefined}
      onPress={isEdit ? () => onToggleSelect(seriesId) : completedCount > 0 ? open : undefined}
    >
      <View style={styles.line}>
        <ProgressBar progress={overallProgress} />
        <PressableScale
          testID={`downloading_series_${action}_btn`}
          accessibilityLabel={t(label)}
          hitSlop={12}
          disabled={isEdit}
          focusRingRadius={12}
          style={[styles.action, isEdit && styles.disabled]}
          onPress={handleAction}
        >
          <Icon width={14} height={14} color={theme.iconPrimary} />
        </PressableScale>
      </View>
      <View style={styles.line}>
        <CustomText
          text={`${formatBytes(totalDownloadedBytes)} / ${formatBytes(estimateBytes(stats, quality))}`}
          type={EText.Caption4Regular}
          color={theme.textTertiary}
          numberOfLines={1}
        />
        <CustomText
          text={standstill ? t(standstill) : moving || t('downloadWaitingLine')}
          type={EText.Caption4Regular}
          color={standstill === 'downloadFailedLine' ? theme.pinkError : theme.textTertiary}
          numberOfLines={1}
          addStyles={styles.status}
        />
      </View>
    </DownloadRow>
  );
}

/**
 * The button's radius is half its size, which makes it round, and `focusRingRadius` above repeats
 * that 12. `status` may shrink, so a long text is cut and doesn't push the byte counts aside.
 */
const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
  action: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.borderWhite40,
    borderRadius: 12,
  },
  disabled: {opacity: 0.4},
  status: {flexShrink: 1, textAlign: 'right'},
});

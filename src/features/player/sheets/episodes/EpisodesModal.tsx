import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppSelector, useAppStore} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';
import {useSheetHandle} from '#/navigation/modals/useSheetHandle';
import {
  selectorCountTrailers,
  selectorCurrentEpisode,
  selectorEpisodesList,
} from '#/state/catalogue/seriesSelectors';

import {PlayerSheet} from '../frame/PlayerSheet';
import {type EpisodesSheetTab, logEpisodesSheetTab} from '../openEpisodesSheet';
import {SynopsisContent} from '../synopsis/SynopsisContent';
import {getReportedRange} from './episodeRanges';
import {EpisodesContent} from './EpisodesContent';
import {SHEET_COLOR} from './sheetLook';
import {SheetTabs} from './SheetTabs';

type Props = ModalComponentProps & {
  series: SeriesRecord;
  /** Where there is a description to switch to. */
  initialTab?: EpisodesSheetTab;
};

/** The series' episodes and, beside them, what it is about. */
export function EpisodesModal({ref, onDismissCb, series, initialTab}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const store = useAppStore();
  const isNotReleased = useAppSelector(selectorEpisodesList).length === 0;
  const [chosenTab, setChosenTab] = useState<EpisodesSheetTab>();
  const tab = chosenTab ?? initialTab ?? 'episodes';
  const {sheet, close} = useSheetHandle(ref);

  function changeTab(chosen: EpisodesSheetTab) {
    setChosenTab(chosen);
    logEpisodesSheetTab(chosen);
  }
  function logMenu() {
    const state = store.getState();
    const total = selectorEpisodesList(state).length - selectorCountTrailers(state);
    AnalyticsModule.getInstance().logEvent('menu_shown', {
      episode_count: total,
      series_id: series.videoId,
      ...(total > 0 && {type: getReportedRange(selectorCurrentEpisode(state)?.position ?? 0, total)}),
    });
  }
  function handleDismiss() {
    setChosenTab(undefined);
    onDismissCb();
  }
  return (
    <PlayerSheet
      ref={sheet}
      title={t(tab)}
      backgroundColor={SHEET_COLOR}
      testID="episodes_modal"
      header={
        <>
          <View style={[styles.pill, {backgroundColor: theme.btnInactiveGray470}]} />
          {initialTab && <SheetTabs active={tab} onChange={changeTab} />}
        </>
      }
      onShown={logMenu}
      onDismiss={handleDismiss}
    >
      {tab === 'episodes' ? (
        <EpisodesContent series={series} isNotReleased={isNotReleased} onClose={close} />
      ) : (
        <SynopsisContent series={series} isNotReleased={isNotReleased} onClose={close} />
      )}
    </PlayerSheet>
  );
}

const styles = StyleSheet.create({
  pill: {alignSelf: 'center', width: 42, height: 4, marginTop: 8, marginBottom: 4, borderRadius: 2},
});

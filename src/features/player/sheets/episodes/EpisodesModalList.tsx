import {useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {ScrollView} from 'react-native-gesture-handler';

import {EEpisodeSwitchSource} from '#/core/constants/enumerations/EEpisodeSwitchSource';
import {type EpisodeListEntry, isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {getSheetWidth, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {selectorEpisodesList} from '#/state/catalogue/seriesSelectors';
import {selectorFinishedEpisodesBySeriesId} from '#/state/library/watchHistorySelectors';
import {selectorActiveIndex} from '#/state/playback/playerSelectors';
import {setActiveIndex} from '#/state/playback/playerSlice';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {toast} from '#/ui/toasts/toast';

import {getEpisodeRanges, getRangeOf, RANGE_SIZE} from './episodeRanges';
import {EpisodeTile} from './EpisodeTile';
import {RangeTab} from './RangeTab';
import {SHEET_PADDING} from './sheetLook';

/** The chosen tile shows before the sheet leaves. */
const CLOSE_DELAY_MS = 50;
const GAP = spacing.small;

type Props = {series: SeriesRecord; onClose: () => void};

/** The episodes, twenty at a time, from those round the one that plays. */
export function EpisodesModalList({series, onClose}: Props) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const {width, isLargeScreen} = useDimensions();
  const entries = useAppSelector(selectorEpisodesList);
  const activeIndex = useAppSelector(selectorActiveIndex);
  const finished = useAppSelector(state => selectorFinishedEpisodesBySeriesId(state, series.videoId));
  const [selected, setSelected] = useState(getRangeOf(activeIndex));
  const tabs = useRef<ScrollView>(null);

  const ranges = getEpisodeRanges(entries);
  const {start, count} = ranges[selected] ?? {start: 0, count: 0};
  const columns = isLargeScreen ? 10 : 5;
  const {tileSize, ...styles} = useStyles(createStyles, getSheetWidth(width), columns, ranges.length > 1);

  /** Episodes are read in their order: one far ahead isn't there yet. */
  const isReachable = (index: number) => {
    const previous = entries[index - 1];
    return !previous || !isEpisodePlaceholder(previous);
  };
  function getTileState(entry: EpisodeListEntry, index: number) {
    if (index === activeIndex) return 'playing';
    if (finished.includes(entry.position)) return 'watched';
    return isReachable(index) ? 'open' : 'notYet';
  }
  function choose(index: number) {
    if (!isReachable(index)) {
      toast.show({
        type: 'warning',
        text1: t('missOut'),
        position: 'top',
        topOffset: 65,
        autoHide: true,
        visibilityTime: 2000,
      });
      return;
    }
    dispatch(setActiveIndex(index, EEpisodeSwitchSource.EPISODES_LIST));
    clock.after(CLOSE_DELAY_MS, onClose);
  }

  return (
    <>
      {ranges.length > 1 && (
        <ScrollView
          ref={tabs}
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.tabs}
          contentContainerStyle={styles.tabsContent}
          onLayout={() => tabs.current?.scrollTo({x: (selected - 1) * styles.tab.width, animated: false})}
        >
          {ranges.map(({label}, range) => (
            <RangeTab
              key={label}
              label={label}
              isSelected={range === selected}
              onPress={() => setSelected(range)}
            />
          ))}
        </ScrollView>
      )}
      <View style={styles.grid}>
        {entries.slice(start, start + count).map((entry, offset) => {
          const index = start + offset;
          return (
            <EpisodeTile
              key={index}
              entry={entry}
              index={index}
              size={tileSize}
              state={getTileState(entry, index)}
              onPress={() => choose(index)}
            />
          );
        })}
      </View>
    </>
  );
}

function createStyles(sheetWidth: number, columns: number, hasPages: boolean) {
  const padding = horizontalScale(SHEET_PADDING);
  const tileSize = Math.floor((sheetWidth - 2 * padding - (columns - 1) * GAP) / columns);
  const rows = RANGE_SIZE / columns;
  return {
    tileSize,
    ...StyleSheet.create({
      tabs: {flexGrow: 0, marginTop: verticalScale(spacing.medium)},
      tabsContent: {gap: GAP, paddingHorizontal: padding},
      tab: {width: horizontalScale(64) + GAP},
      grid: {
        flexDirection: 'row',
        flexWrap: 'wrap',
        gap: GAP,
        // The last page is as high as the others: the sheet stays where it is.
        minHeight: hasPages ? rows * (tileSize + GAP) - GAP : undefined,
        alignContent: 'flex-start',
        marginTop: verticalScale(spacing.medium),
        marginHorizontal: padding,
      },
    }),
  };
}

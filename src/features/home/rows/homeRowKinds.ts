import {EListType} from '#/core/constants/enumerations/EListType';
import {selectHasWatchedSeries} from '#/features/library/history/continueWatchingSeries';
import {lazyModal} from '#/navigation/lazyScreen';
import {selectorAvailableTabs} from '#/state/app/appSelectors';
import {selectorHasKelvoranSeries} from '#/state/creator/kelvoranSelectors';
import {selectorGoldExclusiveSeries} from '#/state/home/mainScreenSelectors';

import {AiSeriesRow} from '../aiSeries/AiSeriesRow';
import {selectorAiSeriesSectionItems, selectorIsAiSeriesSectionOnTop} from '../aiSeries/aiSeriesSelectors';
import {CreatorRow} from '../creator/CreatorRow';
import {
  AI_SERIES_SECTION_ID,
  KELVORAN_SECTION_ID,
  POPULAR_NOW_SECTION_DATA_ID,
  SHORTS_BANNER_SECTION_ID,
  withAiSeries,
  withKelvoranSection,
  withShortsBanner,
} from '../document/sectionOrder';
import {GoldenExclusivesList} from '../earlyAccess/GoldenExclusivesList';
import {ContinueWatchingList} from './ContinueWatchingList';
import {GridRow} from './GridRow';
import {type HomeRowKind} from './HomeRow';
import {PopularNowRow} from './PopularNowRow';
import {SectionRow} from './SectionRow';
import {ShortsRow} from './ShortsRow';

/** The first kind that draws a section has it. Features put theirs before the last one, which draws them all. */
export const homeRowKinds: readonly HomeRowKind[] = [
  {
    name: 'grid',
    draws: ({sectionType}) => sectionType === EListType.LIST_VERTICAL,
    Row: GridRow,
  },
  {
    name: 'continueWatching',
    draws: ({sectionType}) => sectionType === EListType.CONTINUE_WATCHING,
    isShown: selectHasWatchedSeries,
    Row: ContinueWatchingList,
  },
  {
    name: 'goldExclusives',
    draws: ({sectionType}) => sectionType === EListType.GOLD_EXCLUSIVE_SECTION,
    isShown: state => selectorGoldExclusiveSeries(state).length > 0,
    Row: GoldenExclusivesList,
  },
  {
    name: 'popularNow',
    draws: ({sectionDataId}) => sectionDataId === POPULAR_NOW_SECTION_DATA_ID,
    Row: PopularNowRow,
  },
  {
    name: 'shorts',
    draws: ({sectionDataId}) => sectionDataId === SHORTS_BANNER_SECTION_ID,
    isShown: state => selectorAvailableTabs(state)?.exploreTabAvailable ?? false,
    addTo: withShortsBanner,
    Row: ShortsRow,
  },
  {
    name: 'aiSeries',
    draws: ({sectionDataId}) => sectionDataId === AI_SERIES_SECTION_ID,
    isShown: state => selectorAiSeriesSectionItems(state).length > 0,
    addTo: withAiSeries,
    isOnTop: selectorIsAiSeriesSectionOnTop,
    Row: AiSeriesRow,
  },
  {
    name: 'creator',
    draws: ({sectionDataId}) => sectionDataId === KELVORAN_SECTION_ID,
    isShown: selectorHasKelvoranSeries,
    addTo: withKelvoranSection,
    hasButtonsBelow: true,
    Row: CreatorRow,
  },
  {
    name: 'highlighted',
    draws: ({sectionType}) => sectionType === EListType.HIGHLIGHTED_DRAMA,
    Row: lazyModal(async () => (await import('../highlighted/HighlightedRow')).HighlightedRow),
  },
  {
    name: 'banner',
    draws: ({sectionType}) => sectionType === EListType.BANNER,
    Row: lazyModal(async () => (await import('../banner/BannerRow')).BannerRow),
  },
  {name: 'section', draws: () => true, Row: SectionRow},
];

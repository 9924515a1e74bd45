import {useEffect} from 'react';

import {EListType} from '#/core/constants/enumerations/EListType';
import {EMainScreenAbcVariant} from '#/core/constants/enumerations/EMainScreenAbcVariant';
import {shuffleArray} from '#/core/lists/shuffleArray';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {
  selectorAbcSessionShuffledAt,
  selectorGoldExclusiveSeries,
  selectorHomeScreenItemsBySectionId,
  selectorHomeScreenSectionsData,
} from '#/state/home/mainScreenSelectors';
import {
  setAbcSessionShuffleState,
  shuffleSectionItemsAboveLikesThreshold,
} from '#/state/home/mainScreenSlice';
import {SECTION_IDS} from '#/state/home/sectionIds';
import {selectorSessionCounter} from '#/state/profile/userSelectors';

const LIKES_THRESHOLD = 200_000;

const KEPT_IN_ORDER = new Set<string>([
  EListType.LIST_VERTICAL,
  EListType.CONTINUE_WATCHING,
  EListType.GOLD_EXCLUSIVE_SECTION,
  EListType.BANNER,
  EListType.TOP_CHART_LIST,
  EListType.TOP_CHART_LIST_2ROWS,
]);

/** Shows a returning viewer the favourites in another order, once in each session. */
export function useHomeScreenSessionShuffle({variant}: {variant: EMainScreenAbcVariant}) {
  const dispatch = useAppDispatch();
  const sessionCounter = useAppSelector(selectorSessionCounter);
  const shuffledAt = useAppSelector(selectorAbcSessionShuffledAt);
  const sections = useAppSelector(selectorHomeScreenSectionsData);
  const goldExclusives = useAppSelector(selectorGoldExclusiveSeries);
  const hasTrending = useAppSelector(state =>
    Boolean(selectorHomeScreenItemsBySectionId(state, SECTION_IDS.popularNow)?.data?.length),
  );
  const isDue =
    variant !== EMainScreenAbcVariant.A &&
    shuffledAt !== sessionCounter &&
    sections.length > 0 &&
    hasTrending;

  useEffect(() => {
    if (!isDue) return;
    for (const {sectionDataId, sectionType} of sections)
      if (!KEPT_IN_ORDER.has(sectionType))
        dispatch(shuffleSectionItemsAboveLikesThreshold({sectionDataId, likesThreshold: LIKES_THRESHOLD}));
    const [preRelease] = shuffleArray(goldExclusives.filter(({isPrePremiere}) => isPrePremiere));
    dispatch(setAbcSessionShuffleState({sessionCounter, preReleaseSeriesId: preRelease?.videoId ?? null}));
  }, [dispatch, goldExclusives, isDue, sections, sessionCounter]);
}

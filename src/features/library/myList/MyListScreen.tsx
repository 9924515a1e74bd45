import {useEffect, useRef} from 'react';
import {useSharedValue} from 'react-native-reanimated';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {EditIcon} from '#/assets/icons/EditIcon';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {selectorCurrentTab} from '#/state/app/appSelectors';
import {selectorMyListMergedSeries, selectorSavedSeriesTotalCount} from '#/state/library/savedSelectors';
import {selectorWatchHistoryIds} from '#/state/library/watchHistorySelectors';
import {Container} from '#/ui/controls/Container';
import {PressableScale} from '#/ui/controls/PressableScale';
import {HeaderTitleWithBlurLinearGradient} from '#/ui/media/HeaderTitleWithBlurLinearGradient';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';

import {useMostLikedSeries} from '../likes/useMostLikedSeries';
import {ContinueWatchingSection} from './continueWatching/ContinueWatchingSection';
import {MyListGridSection} from './MyListGridSection';

/** What the viewer began and what they saved. */
export function MyListScreen() {
  const scrollY = useSharedValue(0);
  const scrollToTop = useRef<() => void>(null);
  const isInitialLoading = useMostLikedSeries();
  const isEmpty = useAppSelector(state => selectorMyListMergedSeries(state).length === 0);
  useSectionShown(isInitialLoading);
  return (
    <Container paddingTop={0} testID="my_list_screen">
      <HeaderTitleWithBlurLinearGradient
        title="myList"
        scrollY={scrollY}
        paddingTop={16}
        onPress={() => scrollToTop.current?.()}
        rightElement={isEmpty ? undefined : <EditButton />}
      />
      <MyListGridSection
        ref={scrollToTop}
        isInitialLoading={isInitialLoading}
        scrollY={scrollY}
        ListHeaderComponent={<ContinueWatchingSection />}
      />
    </Container>
  );
}

function EditButton() {
  const {theme} = useColorTheme();
  const {horizontal, vertical} = useLayoutScale();
  return (
    <PressableScale
      testID="my_list_edit_btn"
      accessibilityLabel="my_list_edit_btn"
      hitSlop={10}
      onPress={() => Navigation.navigate({routeName: Modal.EDIT_MY_LIST})}
    >
      <EditIcon width={24 * horizontal} height={23 * vertical} color={theme.iconPrimary} />
    </PressableScale>
  );
}

/** Tells once a visit what the viewer found here. */
function useSectionShown(isInitialLoading: boolean) {
  const place = useAppSelector(selectorCurrentTab);
  const itemsCount = useAppSelector(selectorSavedSeriesTotalCount);
  const hasContinueWatching = useAppSelector(state => selectorWatchHistoryIds(state).length > 0);
  const isLogged = useRef(false);
  useEffect(() => {
    if (place !== 'My List') isLogged.current = false;
    else if (!isLogged.current && !isInitialLoading && itemsCount !== null) {
      isLogged.current = true;
      AnalyticsModule.getInstance().logEvent('section_shown', {
        id: 'My List tab',
        place,
        has_continue_watching: hasContinueWatching,
        items_count: itemsCount,
      });
    }
  }, [hasContinueWatching, isInitialLoading, itemsCount, place]);
}

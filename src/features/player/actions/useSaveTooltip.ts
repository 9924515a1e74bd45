import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {useAppSelector, useAppStore} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {useFocusAfterTabTransition} from '#/navigation/tabs/useFocusAfterTabTransition';
import {clock} from '#/platform/clock/clock';
import {selectorIsCovered} from '#/state/app/layers';
import {
  selectorHasEverAddedToMyList,
  selectorHasSeenSaveTooltipOverlay,
  selectorIsSaveTooltipVisible,
  selectorSavedSeriesIds,
  selectorWatchedEpisodesCount,
} from '#/state/library/savedSelectors';
import {
  addSaveTooltipDismissedSeries,
  setHasSeenSaveTooltipOverlay,
  setSaveTooltipVisible,
} from '#/state/library/savedSlice';
import {selectorIsDownloadOnboardingOverlayVisible} from '#/state/playback/playerSelectors';

import {isSaveTooltipSettled} from './isSaveTooltipSettled';

const SHOWS_AFTER_MS = ONE_SECOND_IN_MS;
const STAYS_MS = 3 * ONE_SECOND_IN_MS;
const EPISODES_BEFORE = 3;

const selectIsPlayerCovered = selectorIsCovered('player');

const isWorthSaving = (state: RootState, seriesId: string) =>
  (appLaunchParamsUtils.forceSaveTooltipEligible === true ||
    selectorWatchedEpisodesCount(state, seriesId) >= EPISODES_BEFORE) &&
  !isSaveTooltipSettled(state, seriesId);

/** Once explained is enough: later tooltips leave the picture bright. */
const isFirstInvitation = (state: RootState) =>
  selectorSavedSeriesIds(state).length === 0 &&
  !selectorHasEverAddedToMyList(state) &&
  !selectorHasSeenSaveTooltipOverlay(state);

const isCovered = (state: RootState) =>
  selectIsPlayerCovered(state) || selectorIsDownloadOnboardingOverlayVisible(state);

type Options = {seriesId: string; isInViewport: boolean; controlsVisible: boolean; isLastEpisode: boolean};

/** Invites who has watched a few episodes to save the series: once a series, shortly after the controls appear. */
export function useSaveTooltip({seriesId, isInViewport, controlsVisible, isLastEpisode}: Options) {
  const {dispatch, getState} = useAppStore();
  const isFocused = useFocusAfterTabTransition();
  const navigation = useNavigation();
  const isBlocked = useAppSelector(isCovered) || !isFocused;
  const isVisible = useAppSelector(selectorIsSaveTooltipVisible) && isInViewport;
  const isWanted = useAppSelector(state => isWorthSaving(state, seriesId)) && !isLastEpisode;
  const isDue = isInViewport && controlsVisible && isWanted && !isBlocked && !isVisible;

  const hide = useEffectEvent(() => dispatch(setSaveTooltipVisible({visible: false, withOverlay: false})));
  const show = useEffectEvent(() => {
    const isFirst = isFirstInvitation(getState());
    dispatch(setSaveTooltipVisible({visible: true, withOverlay: isFirst}));
    if (isFirst) dispatch(setHasSeenSaveTooltipOverlay());
  });
  const dismiss = useEffectEvent(() => {
    hide();
    dispatch(addSaveTooltipDismissedSeries(seriesId));
  });

  useEffect(() => (isDue ? clock.after(SHOWS_AFTER_MS, () => show()) : undefined), [isDue]);
  useEffect(() => {
    if (!isVisible) return;
    // It may come again when nothing is in front of it any more.
    if (isBlocked) return void hide();
    return clock.after(appLaunchParamsUtils.saveTooltipVisibleTimeMs || STAYS_MS, () => dismiss());
  }, [isVisible, isBlocked]);

  const handleSeriesLeft = useEffectEvent(() => {
    if (isVisible && !isBlocked && navigation.isFocused()) dismiss();
  });
  // Another series has taken the screen: the invitation was seen.
  useEffect(() => () => handleSeriesLeft(), []);
}

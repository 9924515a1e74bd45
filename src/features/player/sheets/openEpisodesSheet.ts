import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {isSynopsisEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {dispatch} from '#/core/store/appStore';
import {openModal} from '#/state/app/modalsSlice';

export type EpisodesSheetTab = 'episodes' | 'description';

/** How events name the tabs. */
const TAB_IDS: Record<EpisodesSheetTab, string> = {episodes: 'Episodes', description: 'description'};

export const logEpisodesSheetTab = (tab: EpisodesSheetTab) =>
  AnalyticsModule.getInstance().logEvent('section_shown', {
    place: 'Player',
    id: TAB_IDS[tab],
  });

/** Over the open player; the description only where it is switched on. */
export function openEpisodesSheet(initialTab: EpisodesSheetTab = 'episodes') {
  logEpisodesSheetTab(initialTab);
  dispatch(
    openModal({name: EPlayerModals.EpisodesModal, data: isSynopsisEnabled() ? {initialTab} : undefined}),
  );
}

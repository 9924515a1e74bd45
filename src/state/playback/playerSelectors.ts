import {type RootState} from '#/core/store/RootState';

export const selectorActiveIndex = (state: RootState) => state.Player.activeIndex;
export const selectorIsPlayerPaused = (state: RootState) => state.Player.isPlayerPaused;
export const selectorPlaybackSpeed = (state: RootState) => state.Player.playbackSpeed;
export const selectorPlaybackQuality = (state: RootState) => state.Player.playbackQuality;
export const selectorAudioLang = (state: RootState) => state.Player.audioLang;
export const selectorSubtitlesLang = (state: RootState) => state.Player.subtitlesLang;
export const selectorIsHorizontalFormat = (state: RootState) => state.Player.isHorizontalFormat;
/** Undefined until they are read. */
export const selectorHorizontalEpisodes = (state: RootState, seriesId: string) =>
  state.Player.horizontalEpisodes[seriesId];
export const selectorIsHorizontalFinishPending = (state: RootState) => state.Player.isHorizontalFinishPending;
export const selectorShouldOnCloseGoToHome = (state: RootState) => state.Player.shouldOnCloseGoToHome;
export const selectorIsByteMoreModalOpen = (state: RootState) => state.Player.isByteMoreModalOpen;
export const selectorIsDownloadOnboardingOverlayVisible = (state: RootState) =>
  state.Player.isDownloadOnboardingOverlayVisible;
export const selectorSwipeUpShowed = (state: RootState) => state.Player.swipeUpShowed;
export const selectorListScrollEnabled = (state: RootState) => state.Player.listScrollEnabled;
export const selectorIsCheckingFirstPlaybackTime = (state: RootState) =>
  state.Player.isCheckingFirstPlaybackTime;
export const selectorIsExternalPlaybackOwning = (state: RootState) => state.Player.isExternalPlaybackOwning;
export const selectorIsExternalPlaybackLoading = (state: RootState) => state.Player.isExternalPlaybackLoading;
export const selectorIsExternalPlaybackPaused = (state: RootState) => state.Player.isExternalPlaybackPaused;
export const selectorIsRateUsModalAlreadyShown = (state: RootState) => state.Player.isRateUsModalAlreadyShown;
export const selectorByteCdnPenaltyUntil = (state: RootState, seriesId: string) =>
  state.Player.byteCdnPenaltyUntil[seriesId];

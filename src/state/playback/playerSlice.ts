import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {EEpisodeSwitchSource} from '#/core/constants/enumerations/EEpisodeSwitchSource';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {fieldSetters} from '#/core/store/fieldSetters';
import {type SlicePersistence} from '#/core/store/SlicePersistence';

import {playerClosed} from './playerActions';
import {getHorizontalEpisodesRequest} from './playerRequests';

const DEFAULT_PLAYBACK_QUALITY = '720p';

type PlayerState = {
  // Settings of the viewer
  playbackSpeed: number;
  playbackQuality: string;
  /** "default" (the app's language) or a language code. */
  audioLang: string;
  /** "default", "off" or a language code. */
  subtitlesLang: string;
  swipeUpShowed: boolean;
  isRateUsModalAlreadyShown: boolean;
  /** By series id: until when (server time, ms) the vendor's copy is avoided. */
  byteCdnPenaltyUntil: Partial<Record<string, number>>;

  // The open player
  /** Place in the player's list, trailers included. */
  activeIndex: number;
  activeIndexSource: EEpisodeSwitchSource;
  /** An overlay or a sheet holds playback. */
  isPlayerPaused: boolean;
  isHorizontalFormat: boolean;
  /** By series id: the landscape copies of what is open; most have none. */
  horizontalEpisodes: Partial<Record<string, EpisodeRecord[]>>;
  /** The landscape format is being left. */
  isHorizontalFinishPending: boolean;
  shouldOnCloseGoToHome: boolean;
  isByteMoreModalOpen: boolean;
  isDownloadOnboardingOverlayVisible: boolean;
  listScrollEnabled: boolean;
  isCheckingFirstPlaybackTime: boolean;
  /** Another screen plays the episode in view. */
  isExternalPlaybackOwning: boolean;
  isExternalPlaybackLoading: boolean;
  isExternalPlaybackPaused: boolean;
  playerAnalyticsPlace: string;
};

declare module '#/core/store/RootState' {
  interface RootState {
    Player: PlayerState;
  }
}

/** How each visit of the player begins. */
const visitStart = {
  playbackSpeed: 1,
  isPlayerPaused: false,
  isHorizontalFormat: false,
  isHorizontalFinishPending: false,
  isByteMoreModalOpen: false,
  listScrollEnabled: true,
  isCheckingFirstPlaybackTime: false,
  playerAnalyticsPlace: '',
} satisfies Partial<PlayerState>;

const initialState: PlayerState = {
  ...visitStart,
  playbackQuality: DEFAULT_PLAYBACK_QUALITY,
  audioLang: 'default',
  subtitlesLang: 'default',
  swipeUpShowed: false,
  isRateUsModalAlreadyShown: false,
  byteCdnPenaltyUntil: {},
  activeIndex: 0,
  activeIndexSource: EEpisodeSwitchSource.PLAYER,
  horizontalEpisodes: {},
  shouldOnCloseGoToHome: false,
  isDownloadOnboardingOverlayVisible: false,
  isExternalPlaybackOwning: false,
  isExternalPlaybackLoading: false,
  isExternalPlaybackPaused: false,
};

export const playerPersistence: SlicePersistence<PlayerState> = {
  fields: {
    // It lasts as long as the player is open, and a killed app can't put it back.
    playbackSpeed: 'transient',
    playbackQuality: 'kept',
    audioLang: 'kept',
    subtitlesLang: 'kept',
    swipeUpShowed: 'kept',
    isRateUsModalAlreadyShown: 'kept',
    byteCdnPenaltyUntil: 'kept',
    activeIndex: 'transient',
    activeIndexSource: 'transient',
    isPlayerPaused: 'transient',
    isHorizontalFormat: 'transient',
    horizontalEpisodes: 'transient',
    isHorizontalFinishPending: 'transient',
    shouldOnCloseGoToHome: 'transient',
    isByteMoreModalOpen: 'transient',
    isDownloadOnboardingOverlayVisible: 'transient',
    listScrollEnabled: 'transient',
    isCheckingFirstPlaybackTime: 'transient',
    isExternalPlaybackOwning: 'transient',
    isExternalPlaybackLoading: 'transient',
    isExternalPlaybackPaused: 'transient',
    playerAnalyticsPlace: 'transient',
  },
};

const set = fieldSetters<PlayerState>();

export const {
  name: playerName,
  reducer: playerReducer,
  actions: {
    setActiveIndex,
    setPlaybackSpeed,
    setPlaybackQuality,
    setAudioLang,
    setSubtitlesLang,
    setSwipeUpShowed,
    setIsRateUsModalAlreadyShown,
    setByteCdnPenalty,
    clearByteCdnPenalty,
    setIsPlayerPaused,
    setIsHorizontalFormat,
    dropHorizontalEpisodes,
    setIsHorizontalFinishPending,
    setShouldOnCloseGoToHome,
    setIsByteMoreModalOpen,
    setDownloadOnboardingOverlayVisible,
    setListScrollEnabled,
    setIsCheckingFirstPlaybackTime,
    setIsExternalPlaybackOwning,
    setIsExternalPlaybackLoading,
    setIsExternalPlaybackPaused,
    setPlayerAnalyticsPlace,
  },
} = createSlice({
  name: 'Player',
  initialState,
  reducers: {
    setActiveIndex: {
      prepare: (index: number, source: EEpisodeSwitchSource = EEpisodeSwitchSource.PLAYER) => ({
        payload: {index, source},
      }),
      reducer(state, {payload}: PayloadAction<{index: number; source: EEpisodeSwitchSource}>) {
        state.activeIndex = payload.index;
        state.activeIndexSource = payload.source;
      },
    },
    setPlaybackSpeed: set('playbackSpeed'),
    setPlaybackQuality(state, {payload}: PayloadAction<string>) {
      state.playbackQuality = payload;
      // Only the vendor has copies of several qualities: the viewer's choice is worth another try.
      state.byteCdnPenaltyUntil = {};
    },
    setAudioLang: set('audioLang'),
    setSubtitlesLang: set('subtitlesLang'),
    setSwipeUpShowed: set('swipeUpShowed'),
    setIsRateUsModalAlreadyShown: set('isRateUsModalAlreadyShown'),
    setByteCdnPenalty(state, {payload}: PayloadAction<{seriesId: string; until: number}>) {
      state.byteCdnPenaltyUntil[payload.seriesId] = payload.until;
    },
    clearByteCdnPenalty(state, {payload}: PayloadAction<string>) {
      delete state.byteCdnPenaltyUntil[payload];
    },
    setIsPlayerPaused: set('isPlayerPaused'),
    setIsHorizontalFormat: set('isHorizontalFormat'),
    dropHorizontalEpisodes(state, {payload}: PayloadAction<string>) {
      delete state.horizontalEpisodes[payload];
    },
    setIsHorizontalFinishPending: set('isHorizontalFinishPending'),
    setShouldOnCloseGoToHome: set('shouldOnCloseGoToHome'),
    setIsByteMoreModalOpen: set('isByteMoreModalOpen'),
    setDownloadOnboardingOverlayVisible: set('isDownloadOnboardingOverlayVisible'),
    setListScrollEnabled: set('listScrollEnabled'),
    setIsCheckingFirstPlaybackTime: set('isCheckingFirstPlaybackTime'),
    setIsExternalPlaybackOwning: set('isExternalPlaybackOwning'),
    setIsExternalPlaybackLoading: set('isExternalPlaybackLoading'),
    setIsExternalPlaybackPaused: set('isExternalPlaybackPaused'),
    setPlayerAnalyticsPlace: set('playerAnalyticsPlace'),
  },
  extraReducers: builder =>
    builder
      .addCase(playerClosed, state => ({...state, ...visitStart}))
      .addCase(getHorizontalEpisodesRequest.fulfilled, (state, {payload, meta}) => {
        state.horizontalEpisodes[meta.arg.seriesId] = payload;
      }),
});

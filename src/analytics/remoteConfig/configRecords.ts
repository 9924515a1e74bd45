/** Sends the player to another host while the usual one fails. */
export type PlayerLoadFallbackConfig = {
  enabled: boolean;
  awsFallback: boolean;
  penaltyMinutes: number;
  openTimeoutSeconds: number;
};

export type MoviePromotionConfig = {
  isEnabled: boolean;
  isLinkEnabled: boolean;
  isOrganicOnly: boolean;
  btnText: string;
  tagText: string;
  movieText: string;
  linkUrl: string;
  videoUrl: string;
  posterUrl: string;
  /** The most showings a day. */
  modalShowAmount: number;
  bannerShowAmount: number;
};

/** `key` is a translation key too. */
export type SearchTag = {key: string; title?: string};

/** A null counts as a missing value. */
type StartupModalRules = {
  priority?: number | null;
  lifetimeShowLimit?: number | null;
  sessionPeriodicity?: number | null;
  isFinal?: boolean | null;
};

/** Only the modals named here take part. */
export type StartupModalsConfig = {
  modals: Partial<Record<string, StartupModalRules | null>>;
  maxModalsPerSession?: number | null;
};

export type AiRecommendationsConfig = {enableMainScreen: boolean; enableExit: boolean};

export type RecommendedSeriesConfig = {
  maxRecommendationsCount: number;
  shouldShuffleRecommendationList: boolean;
  enableRecommendationsByActor: boolean;
  enableRecommendationsByTag: boolean;
  minLikesForRecommendations: number;
  enableRecommendationsContinueWatchingAtLeastTwoEpisodes: boolean;
  enableRecommendationAutomatization: boolean;
  displayOnSeriesCompletion: boolean;
  displayBeforeExitingPlayer: boolean;
  maxModalDisplaysPerSession: number;
};

/** By the id of the series that the viewer leaves. */
export type ExitSeriesRecommendations = Partial<
  Record<string, {recommendations?: {id: string; position?: number}[]}>
>;

export type ExploreConfig = {variant: 'A' | 'B'; newReleasesPerPage: number};
export type WidgetConfig = {enableWidget: boolean; showInNew: boolean};
export type OnboardingPersonalizationConfig = {personalisation: boolean; minLikes: number};
export type ExclusiveSeriesTextConfig = {seriesCount: number};

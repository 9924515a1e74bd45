import {type NavigatorScreenParams} from '@react-navigation/native';

import {type EPHONE_ENTRY_POINT} from '#/core/constants/enumerations/EPHONE_ENTRY_POINT';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type ExclusiveTeaserPreview} from '#/core/records/ExclusiveTeaserRecord';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type PostPlayCard} from '#/core/records/PostPlayCard';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

// These are type aliases, not interfaces: the navigation library takes only the former as lists of parameters.

/** What a link passes to the screen that it opens. */
type LinkParams = {place?: string; code?: string} | undefined;

export type HomeTabsParams = {
  POPULAR: undefined;
  KELVORAN: undefined;
  NEW: undefined;
  RANKING: undefined;
  EXCLUSIVES: undefined;
  MOVIES: undefined;
  CATEGORIES: undefined;
};

export type TabsParams = {
  HOME: NavigatorScreenParams<HomeTabsParams> | undefined;
  EXPLORE: undefined;
  MY_LIST: undefined;
  ME: undefined;
};

/** What follows the last episode of a series. */
export type PostPlayParams = {
  series: SeriesRecord;
  lastEpisodeId?: string;
  /** From where the series was opened. */
  place?: string;
  /** The news of the series' continuation is a step of its own. */
  exclusiveTeaser?: boolean;
  /** Cards of an earlier series go on. */
  postPlayCard?: PostPlayCard;
};

export type SeriesStackParams = {
  PLAYER: PlayerRouteParams;
  HORIZONTAL_PLAYER: PlayerRouteParams;
  DOWNLOAD_EPISODES: {series: SeriesRecord};
  OFFLINE_PLAYER: {seriesId: string; startEpisodeId: string};
  POST_PLAY: PostPlayParams;
  EXCLUSIVE_TEASER: {seriesId: string; preview?: ExclusiveTeaserPreview};
};

export type OnboardingStackParams = {
  WELCOME: undefined;
  QUESTIONS: undefined;
  LOGIN: undefined;
  SERIES: undefined;
};

/** `email` fills in the field. */
type SignInFormParams = {place?: string; email?: string; fromOnboarding?: boolean};

export type LoginStackParams = {
  SIGN_IN: {shouldShowToast?: boolean; fromOnboarding?: boolean} | undefined;
  EMAIL_SIGN_IN: SignInFormParams | undefined;
  EMAIL_SIGN_UP: SignInFormParams | undefined;
  RESET_PASSWORD: Omit<SignInFormParams, 'fromOnboarding'> | undefined;
  EMAIL_VERIFY: Omit<SignInFormParams, 'email'> | undefined;
  CHOOSE_ACCOUNT: {customToken: string; anotherEmail: string; successCb?: () => void};
};

export type ModalParams = {
  PRIVACY: LinkParams;
  TERMS: LinkParams;
  SUBSCRIPTION_TERMS: LinkParams;
  LANGUAGE: LinkParams;
  SEARCH: {place?: string; seriesNameInputHint?: string} | undefined;
  SETTINGS: LinkParams;
  LEAVE_FEEDBACK: LinkParams;
  WEB_VIEW_SCREEN: {uri: string; title?: string; callback?: () => void; isCallbackDelayed?: boolean};
  SUBTITLES_SCREEN: (LinkParams & {subs?: EpisodeRecord['subs']; callback?: () => void}) | undefined;
  AUDIO_LANGUAGE_SCREEN: {
    availableLanguages?: string[];
    callback?: () => void;
    seriesId: string;
    seriesName: string;
    episodeId: string;
    episodeNumber: string;
  };
  /** What is wrong with an episode; from the account, with the app. */
  REPORT_SCREEN:
    | {
        fromMyAccount?: boolean;
        series?: SeriesRecord;
        video?: EpisodeRecord;
        place?: string;
        callback?: () => void;
      }
    | undefined;
  EDIT_MY_LIST: LinkParams;
  MY_ACCOUNT: LinkParams;
  ABOUT_THIS_APP: LinkParams;
  CUSTOMIZE_PROFILE: LinkParams;
  PRIVACY_CHOICES: LinkParams;
  DOWNLOAD_LIBRARY: LinkParams;
  DOWNLOAD_SERIES_DETAIL: {seriesId: string};
  BACK_ONLINE: LinkParams;
  TV_SIGN_IN: LinkParams;
  ENTER_PHONE: {entryPoint?: EPHONE_ENTRY_POINT; place?: string} | undefined;
};

export type RootStackParams = ModalParams & {
  ROOT: NavigatorScreenParams<TabsParams> | undefined;
  ROOT_SERIES: NavigatorScreenParams<SeriesStackParams> & {isRecsCloseFade?: boolean};
  ROOT_ONBOARDING: NavigatorScreenParams<OnboardingStackParams> | undefined;
  ROOT_LOGIN: NavigatorScreenParams<LoginStackParams> | undefined;
};

/** The parameters of every route, whichever navigator holds it. */
export type RouteParams = RootStackParams &
  TabsParams &
  HomeTabsParams &
  SeriesStackParams &
  OnboardingStackParams &
  LoginStackParams;

declare global {
  // Types the `useNavigation` of all screens, in the way that the library asks for.
  /* eslint-disable-next-line @typescript-eslint/no-namespace */
  namespace ReactNavigation {
    /* eslint-disable-next-line @typescript-eslint/no-empty-object-type */
    interface RootParamList extends RouteParams {}
  }
}

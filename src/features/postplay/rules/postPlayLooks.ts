import {EPostPlayVariant} from '#/analytics/remoteConfig/EPostPlayVariant';
import {getPostPlayVariant} from '#/analytics/remoteConfig/remoteConfigGetters';

export type PostPlayLook = {
  isOffered: boolean;
  /** Series made with AI are followed by it too. */
  followsAiSeries: boolean;
  /** The player asks for a reaction while the last episode plays. */
  hasToast: boolean;
  /** Who liked the series is asked what they loved most; else, where to go next. */
  asksLovedMost: boolean;
  /** Recommendations follow the answers, so they are asked for after them. */
  isPersonal: boolean;
  /** Back on the first question leaves the questions out. */
  skipsOnBack: boolean;
};

const off = {
  isOffered: false,
  followsAiSeries: false,
  hasToast: false,
  asksLovedMost: false,
  isPersonal: false,
  skipsOnBack: false,
};
const plain = {...off, isOffered: true};

const LOOKS: Record<EPostPlayVariant, PostPlayLook> = {
  [EPostPlayVariant.A]: off,
  [EPostPlayVariant.B]: plain,
  [EPostPlayVariant.C]: {...plain, followsAiSeries: true},
  [EPostPlayVariant.D]: {
    isOffered: true,
    followsAiSeries: true,
    hasToast: true,
    asksLovedMost: true,
    isPersonal: true,
    skipsOnBack: true,
  },
};

export const getPostPlayLook = () => LOOKS[getPostPlayVariant()];

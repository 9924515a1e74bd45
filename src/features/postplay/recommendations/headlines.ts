import {EPostPlayAttribute, EPostPlayBranch} from '#/core/records/PostPlayAnswers';
import {type TranslationKey} from '#/translations/TranslationKey';

/** Why a series is offered, as events name it, with what the viewer reads. */
export const HEADLINES = {
  recommended_for_you: 'postPlayRecommendedForYou',
  we_think: 'postPlayWeThink',
  picked_cast: 'postPlayPickedCast',
  picked_hero: 'postPlayPickedHero',
  picked_setting: 'postPlayPickedSetting',
  picked_heat: 'postPlayPickedHeat',
  picked_trope: 'postPlayPickedTrope',
  picked_for_you: 'postPlayPickedForYou',
} satisfies Record<string, TranslationKey>;
type PostPlayHeadline = keyof typeof HEADLINES;

const BY_ATTRIBUTE: Record<EPostPlayAttribute, PostPlayHeadline> = {
  [EPostPlayAttribute.Cast]: 'picked_cast',
  [EPostPlayAttribute.Hero]: 'picked_hero',
  [EPostPlayAttribute.Setting]: 'picked_setting',
  [EPostPlayAttribute.HeatLevel]: 'picked_heat',
  [EPostPlayAttribute.Trope]: 'picked_trope',
  [EPostPlayAttribute.Other]: 'picked_for_you',
};

type Reason = {
  attribute: EPostPlayAttribute | null;
  branch: EPostPlayBranch | null;
  isSkipped: boolean;
  isAiSeriesFinished: boolean;
  match?: string;
};

export function getCardHeadline(reason: Reason): PostPlayHeadline {
  if (reason.isAiSeriesFinished) return 'we_think';
  if (reason.attribute) return reason.match === 'matched' ? BY_ATTRIBUTE[reason.attribute] : 'we_think';
  if (reason.branch === EPostPlayBranch.NotForMe) return 'recommended_for_you';
  return reason.isSkipped ? 'we_think' : 'recommended_for_you';
}

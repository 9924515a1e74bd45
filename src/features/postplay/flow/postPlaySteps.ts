import {EPostPlayBranch, EPostPlayReaction, type PostPlayToastReaction} from '#/core/records/PostPlayAnswers';

import {type PostPlayLook} from '../rules/postPlayLooks';

export type PostPlayStep =
  'rating' | 'exclusiveTeaser' | 'lovedMost' | 'fork' | 'question' | 'personalizing' | 'recommendations';

/** With what the viewer comes from the series. */
export type PostPlayVisit = {
  look: PostPlayLook;
  hasTeaser: boolean;
  /** Cards of an earlier series go on. */
  isCardRun: boolean;
  hasAnswers: boolean;
  toastReaction: PostPlayToastReaction['reaction'] | null;
};

/** What they have told since. */
export type PostPlayTold = {
  reaction: PostPlayToastReaction['reaction'] | null;
  /** At the fork. */
  wantsOther: boolean;
  hasSeenTeaser: boolean;
  /** They want to see series, not questions. */
  isSkipped: boolean;
};

export function getBranch({reaction, wantsOther}: PostPlayTold, {asksLovedMost}: PostPlayLook) {
  if (reaction === EPostPlayReaction.LoveThis) return EPostPlayBranch.Love;
  if (reaction === EPostPlayReaction.NotForMe) return EPostPlayBranch.NotForMe;
  if (wantsOther) return EPostPlayBranch.LikeDifferent;
  return asksLovedMost ? EPostPlayBranch.Like : EPostPlayBranch.LikeMore;
}

const isAsked = ({isCardRun, hasAnswers}: PostPlayVisit, {isSkipped}: PostPlayTold) =>
  !isCardRun && !hasAnswers && !isSkipped;

const isLovedMostDue = (visit: PostPlayVisit, told: PostPlayTold) =>
  isAsked(visit, told) &&
  visit.look.asksLovedMost &&
  told.reaction !== EPostPlayReaction.NotForMe &&
  // Who said so while the series still played wants the next one.
  visit.toastReaction !== EPostPlayReaction.LoveThis;

function isQuestionDue(visit: PostPlayVisit, told: PostPlayTold) {
  const branch = getBranch(told, visit.look);
  return (
    isAsked(visit, told) && (branch === EPostPlayBranch.NotForMe || branch === EPostPlayBranch.LikeDifferent)
  );
}

type Step = {name: PostPlayStep; isDue: (visit: PostPlayVisit, told: PostPlayTold) => boolean};

/** Each step leads to the next one that is due. */
const steps: readonly Step[] = [
  {name: 'rating', isDue: (visit, told) => isAsked(visit, told) && visit.toastReaction === null},
  {
    name: 'exclusiveTeaser',
    isDue: ({hasTeaser, isCardRun}, told) => hasTeaser && !isCardRun && !told.hasSeenTeaser,
  },
  {name: 'lovedMost', isDue: isLovedMostDue},
  {
    name: 'fork',
    isDue: (visit, told) =>
      isAsked(visit, told) &&
      !visit.look.asksLovedMost &&
      told.reaction !== EPostPlayReaction.LoveThis &&
      told.reaction !== EPostPlayReaction.NotForMe,
  },
  {name: 'question', isDue: isQuestionDue},
  {name: 'personalizing', isDue: (visit, told) => isLovedMostDue(visit, told) || isQuestionDue(visit, told)},
  {name: 'recommendations', isDue: () => true},
];

export function findStep(visit: PostPlayVisit, told: PostPlayTold, after?: PostPlayStep): PostPlayStep {
  const start = after ? steps.findIndex(({name}) => name === after) + 1 : 0;
  return steps.slice(start).find(({isDue}) => isDue(visit, told))?.name ?? 'recommendations';
}

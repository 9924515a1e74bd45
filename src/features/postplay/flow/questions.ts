import {EPostPlayAttribute, EPostPlayBranch} from '#/core/records/PostPlayAnswers';
import {type TranslationKey} from '#/translations/TranslationKey';

type Option = {id: string; label: TranslationKey; tagSlugs: readonly string[]};
export type PostPlayQuestion = {
  id: string;
  title: TranslationKey;
  subtitle: TranslationKey;
  options: readonly Option[];
};

export const LOVED_MOST_QUESTION: PostPlayQuestion = {
  id: 'loved_most',
  title: 'postPlayLovedMostTitle',
  subtitle: 'postPlayLovedMostSubtitle',
  options: [
    {id: EPostPlayAttribute.Hero, label: 'postPlayLovedHero', tagSlugs: []},
    {id: EPostPlayAttribute.Cast, label: 'postPlayLovedCast', tagSlugs: []},
    {id: EPostPlayAttribute.Trope, label: 'postPlayLovedTrope', tagSlugs: []},
    {id: EPostPlayAttribute.HeatLevel, label: 'postPlayLovedHeat', tagSlugs: []},
    {id: EPostPlayAttribute.Setting, label: 'postPlayLovedSetting', tagSlugs: []},
    {id: EPostPlayAttribute.Other, label: 'postPlayLovedOther', tagSlugs: []},
  ],
};

/** The fork's. */
export const DIRECTION_QUESTION = {id: 'direction', options: ['more_like_that', 'something_else']} as const;

const whatMissed: PostPlayQuestion = {
  id: 'what_missed',
  title: 'postPlayWhatMissedTitle',
  subtitle: 'postPlaySeveralPossible',
  options: [
    {
      id: 'chemistry',
      label: 'postPlayMissedChemistry',
      tagSlugs: ['enemiesToLovers', 'slowBurn', 'forbiddenLove'],
    },
    {id: 'suspense', label: 'postPlayMissedSuspense', tagSlugs: ['thriller', 'hiddenIdentity', 'betrayal']},
    {id: 'humour', label: 'postPlayMissedHumour', tagSlugs: ['comedy', 'contractMarriage']},
    {id: 'danger', label: 'postPlayMissedDanger', tagSlugs: ['mafia', 'possessiveLove', 'toxicRelationship']},
    {id: 'magic', label: 'postPlayMissedMagic', tagSlugs: ['vampire', 'werewolves', 'fatedMates']},
  ],
};

const mood: PostPlayQuestion = {
  id: 'mood',
  title: 'postPlayMoodTitle',
  subtitle: 'postPlaySeveralPossible',
  options: [
    {id: 'light', label: 'postPlayMoodLight', tagSlugs: ['comedy', 'highschoolRomance', 'contractMarriage']},
    {id: 'dreamy', label: 'postPlayMoodDreamy', tagSlugs: ['royalty', 'fatedMates', 'secondChance']},
    {id: 'dark', label: 'postPlayMoodDark', tagSlugs: ['mafia', 'toxicRelationship', 'vampire']},
    {id: 'tense', label: 'postPlayMoodTense', tagSlugs: ['thriller', 'betrayal', 'revenge']},
  ],
};

const storyline: PostPlayQuestion = {
  id: 'storyline',
  title: 'postPlayStorylineTitle',
  subtitle: 'postPlaySeveralPossible',
  options: [
    {id: 'rivals', label: 'postPlayStoryRivals', tagSlugs: ['enemiesToLovers']},
    {id: 'deal', label: 'postPlayStoryDeal', tagSlugs: ['contractMarriage', 'billionaire']},
    {id: 'secret', label: 'postPlayStorySecret', tagSlugs: ['hiddenIdentity', 'forbiddenLove']},
    {id: 'revenge', label: 'postPlayStoryRevenge', tagSlugs: ['revenge', 'betrayal']},
    {id: 'return', label: 'postPlayStoryReturn', tagSlugs: ['secondChance']},
  ],
};

const QUESTIONS: Partial<Record<EPostPlayBranch, readonly PostPlayQuestion[]>> = {
  [EPostPlayBranch.NotForMe]: [whatMissed, storyline],
  [EPostPlayBranch.LikeDifferent]: [mood, storyline],
};

export const getQuestions = (branch: EPostPlayBranch) => QUESTIONS[branch] ?? [];

/** As events count: the fork was the first. */
export const getQuestionStep = (branch: EPostPlayBranch, index: number) =>
  index + (branch === EPostPlayBranch.LikeDifferent ? 2 : 1);

/** Selected options by question. */
export type QuestionAnswers = Readonly<Record<string, readonly string[]>>;

/** What the answers ask for. */
export const getSelectedTagSlugs = (questions: readonly PostPlayQuestion[], answers: QuestionAnswers) => [
  ...new Set(
    questions.flatMap(({id, options}) =>
      options.filter(option => answers[id]?.includes(option.id)).flatMap(({tagSlugs}) => tagSlugs),
    ),
  ),
];

/** Who leaves the choice to the app gets what the finished series didn't have. */
export function getChooseForMeOptionIds({options}: PostPlayQuestion, finishedSlugs: readonly string[]) {
  const other = options.find(({tagSlugs}) => !tagSlugs.some(slug => finishedSlugs.includes(slug)));
  return [(other ?? options[0]!).id];
}

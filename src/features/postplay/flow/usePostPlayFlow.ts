import {useEffectEvent, useLayoutEffect, useState} from 'react';

import {
  EPostPlayAttribute,
  EPostPlayReaction,
  POST_PLAY_NO_ANSWER,
  type PostPlayAnswers,
} from '#/core/records/PostPlayAnswers';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {EMPTY_LIST} from '#/core/store/emptyList';
import {useAppDispatch, useAppSelector, useAppStore} from '#/core/store/hooks';
import {selectorTagsByIds} from '#/features/catalogue/tags/visibleTags';
import {type PostPlayParams} from '#/navigation/RouteParams';
import {
  selectorPostPlayAnswers,
  selectorPostPlayToastReaction,
  selectorSeriesById,
} from '#/state/catalogue/seriesSelectors';
import {setPostPlayAnswers, setPostPlayToastReaction} from '#/state/catalogue/seriesSlice';
import {selectorAllTags} from '#/state/catalogue/tagsSelectors';

import {rankRecommendations} from '../recommendations/rankRecommendations';
import {useRecommendationLoad} from '../recommendations/useRecommendationLoad';
import {getPostPlayLook} from '../rules/postPlayLooks';
import {takePrefetchedPostPlayRecommendations} from '../rules/prefetchedRecommendations';
import * as events from './postPlayEvents';
import {findStep, getBranch, type PostPlayStep, type PostPlayTold, type PostPlayVisit} from './postPlaySteps';
import {
  getChooseForMeOptionIds,
  getQuestions,
  getQuestionStep,
  getSelectedTagSlugs,
  type QuestionAnswers,
} from './questions';

type Stand = {
  step: PostPlayStep;
  told: PostPlayTold;
  questionIndex: number;
  answers: QuestionAnswers;
  hasChosenForMe: boolean;
  attribute: EPostPlayAttribute | null;
  /** Tags by which the recommendations are ordered. */
  wishedTags: readonly string[] | null;
};

/** Leads a viewer from the end of a series to the next one: what they are asked, and what they are offered. */
export function usePostPlayFlow(route: PostPlayParams) {
  const {series, lastEpisodeId = '', place = '', exclusiveTeaser = false, postPlayCard: cardRun} = route;
  const {videoId} = series;
  const store = useAppStore();
  const dispatch = useAppDispatch();
  // What cards pass along may name tags by their titles.
  const tagIds = useAppSelector(state => selectorSeriesById(state, videoId)?.tags ?? series.tags);
  const finishedSlugs = useAppSelector(state => selectorTagsByIds(state, tagIds)).map(({tagSlug}) => tagSlug);
  const {load, start, reload} = useRecommendationLoad(series);

  const [visit] = useState((): PostPlayVisit => ({
    look: getPostPlayLook(),
    hasTeaser: exclusiveTeaser,
    isCardRun: cardRun !== undefined,
    hasAnswers: selectorPostPlayAnswers(store.getState(), videoId) !== null,
    toastReaction: selectorPostPlayToastReaction(store.getState(), videoId),
  }));
  const {look} = visit;
  const [stand, setStand] = useState((): Stand => {
    const told = {reaction: visit.toastReaction, wantsOther: false, hasSeenTeaser: false, isSkipped: false};
    return {
      step: findStep(visit, told),
      told,
      questionIndex: 0,
      answers: {},
      hasChosenForMe: false,
      attribute: cardRun?.attribute ?? null,
      wishedTags: null,
    };
  });
  const {told, questionIndex, answers} = stand;
  const branch = cardRun?.branch ?? getBranch(told, look);
  const questions = getQuestions(branch);

  const keepAnswers = (kept: PostPlayAnswers) =>
    dispatch(setPostPlayAnswers({seriesId: videoId, answers: kept}));
  const goOn = (news: Partial<PostPlayTold> = {}, changes: Partial<Stand> = {}) =>
    setStand(old => {
      const toldNow = {...old.told, ...news};
      return {...old, ...changes, told: toldNow, step: findStep(visit, toldNow, old.step)};
    });

  const enter = useEffectEvent(() => {
    if (visit.toastReaction) dispatch(setPostPlayToastReaction(null));
    if (cardRun) return;
    events.logEligible(series);
    const prefetched = takePrefetchedPostPlayRecommendations(videoId);
    const known = selectorPostPlayAnswers(store.getState(), videoId);
    if (!look.isPersonal) return void start();
    if (known) return void start(known.attribute ? {attribute: known.attribute} : {});
    if (visit.toastReaction === EPostPlayReaction.LoveThis) keepAnswers({branch, tagSlugs: []});
    const isSettled =
      visit.toastReaction === EPostPlayReaction.LoveThis ||
      visit.toastReaction === EPostPlayReaction.NotForMe;
    if (isSettled) void start({}, prefetched);
  });
  // Before the steps tell that they are shown.
  useLayoutEffect(() => enter(), []);

  /** Leaves the questions out. What is offered then needn't wait for answers. */
  function skip(action: 'back' | 'not_now') {
    if (stand.step !== 'rating')
      events.logQuestionsLeft(
        branch,
        stand.step === 'question' ? getQuestionStep(branch, questionIndex) : 1,
        action,
      );
    if (look.isPersonal && told.reaction !== EPostPlayReaction.NotForMe) void start({});
    goOn({isSkipped: true}, {wishedTags: null});
  }

  function react(reaction: EPostPlayReaction) {
    if (reaction === EPostPlayReaction.NotForMe && look.isPersonal) void start({});
    if (reaction === EPostPlayReaction.LoveThis && !look.asksLovedMost)
      keepAnswers({branch: getBranch({...told, reaction}, look), tagSlugs: []});
    goOn({reaction}, {questionIndex: 0, answers: {}, hasChosenForMe: false});
  }

  function answerLovedMost(attribute: EPostPlayAttribute) {
    const isNoAnswer = told.reaction === POST_PLAY_NO_ANSWER;
    events.logLovedMostAnswered(videoId, attribute, isNoAnswer ? POST_PLAY_NO_ANSWER : branch);
    const tagSlugs = attribute === EPostPlayAttribute.Other ? finishedSlugs : [];
    keepAnswers({branch, tagSlugs, attribute});
    void start({attribute});
    goOn({}, {attribute, wishedTags: tagSlugs.length ? tagSlugs : null});
  }

  function chooseMoreLikeThat() {
    events.logQuestionAnswered(branch, 1, 'direction', ['more_like_that']);
    events.logQuizCompleted(branch, 1, [], true);
    keepAnswers({branch, tagSlugs: []});
    goOn({wantsOther: false}, {wishedTags: null});
  }
  const chooseSomethingElse = () => goOn({wantsOther: true}, {questionIndex: 0, answers: {}});

  function toggleOption(optionId: string) {
    const {id} = questions[questionIndex]!;
    const selected = answers[id] ?? EMPTY_LIST;
    const next = selected.includes(optionId)
      ? selected.filter(other => other !== optionId)
      : [...selected, optionId];
    setStand({...stand, answers: {...answers, [id]: next}});
  }

  function answerQuestion(isChosenForMe = false) {
    const question = questions[questionIndex]!;
    const selected = isChosenForMe
      ? getChooseForMeOptionIds(question, finishedSlugs)
      : (answers[question.id] ?? EMPTY_LIST);
    const allAnswers = {...answers, [question.id]: selected};
    const hasChosenForMe = stand.hasChosenForMe || isChosenForMe;
    const step = getQuestionStep(branch, questionIndex);
    events.logQuestionAnswered(branch, step, question.id, selected);
    const changes = {answers: allAnswers, hasChosenForMe};
    if (questions[questionIndex + 1])
      return setStand({...stand, ...changes, questionIndex: questionIndex + 1});
    const tagSlugs = getSelectedTagSlugs(questions, allAnswers);
    events.logQuizCompleted(branch, step, tagSlugs, !hasChosenForMe);
    keepAnswers({branch, tagSlugs});
    goOn({}, {...changes, wishedTags: tagSlugs});
  }

  function leaveQuestion() {
    if (questionIndex > 0) return setStand({...stand, questionIndex: questionIndex - 1});
    if (told.wantsOther) return setStand({...stand, step: 'fork', told: {...told, wantsOther: false}});
    if (look.skipsOnBack) return skip('back');
    setStand({...stand, step: 'rating', told: {...told, reaction: null}});
  }

  const pool = !cardRun && load.status === 'ready' ? load.pool : EMPTY_LIST;
  const ranked = useRanked(pool, stand.wishedTags);
  return {
    ...stand,
    series,
    lastEpisodeId,
    place,
    look,
    cardRun,
    branch,
    questions,
    finishedSlugs,
    load,
    recommendations: cardRun?.recommendations ?? ranked,
    reload,
    react,
    skip,
    /** Without a reaction the fork asks in its place. */
    skipRating: () => (look.asksLovedMost ? skip('back') : goOn()),
    endTeaser: () => goOn({hasSeenTeaser: true}),
    answerLovedMost,
    chooseMoreLikeThat,
    chooseSomethingElse,
    toggleOption,
    answerQuestion,
    leaveQuestion,
    endPause: () => goOn(),
  };
}
export type PostPlayFlow = ReturnType<typeof usePostPlayFlow>;

/** In the order of the viewer's wishes. It stays while both do: what nothing speaks for stands by chance. */
function useRanked(pool: readonly RecommendedSeries[], wishedSlugs: readonly string[] | null) {
  const tags = useAppSelector(selectorAllTags);
  const [ranked, setRanked] = useState({pool, wishedSlugs, list: pool});
  if (ranked.pool === pool && ranked.wishedSlugs === wishedSlugs) return ranked.list;
  const ids = tags.filter(({tagSlug}) => wishedSlugs?.includes(tagSlug)).map(({tagId}) => tagId);
  const list = rankRecommendations(pool, wishedSlugs && [...ids, ...wishedSlugs]);
  setRanked({pool, wishedSlugs, list});
  return list;
}

import {setConfigOverride} from '#/core/storage/configOverrides';

import {getPostPlayLook} from '../rules/postPlayLooks';
import {findStep, type PostPlayStep, type PostPlayTold, type PostPlayVisit} from './postPlaySteps';

type Case = [
  journey: string,
  variant: string,
  visit: Partial<PostPlayVisit>,
  told: Partial<PostPlayTold>,
  steps: PostPlayStep[],
];

const cases: Case[] = [
  ['love in the player leads straight on', 'D', {toastReaction: 'love_this'}, {}, ['recommendations']],
  [
    'no answer there is asked for again after the teaser',
    'D',
    {toastReaction: 'no_answer', hasTeaser: true},
    {},
    ['exclusiveTeaser', 'lovedMost', 'personalizing', 'recommendations'],
  ],
  [
    'love here is asked about',
    'D',
    {},
    {reaction: 'love_this'},
    ['rating', 'lovedMost', 'personalizing', 'recommendations'],
  ],
  [
    'dislike leads to the questions',
    'D',
    {hasTeaser: true},
    {reaction: 'not_for_me'},
    ['rating', 'exclusiveTeaser', 'question', 'personalizing', 'recommendations'],
  ],
  ['who skips sees series', 'D', {}, {isSkipped: true}, ['rating', 'recommendations']],
  [
    'without a personal choice love needs no question',
    'B',
    {},
    {reaction: 'love_this'},
    ['rating', 'recommendations'],
  ],
  ['a skipped rating leads to the fork', 'B', {}, {}, ['rating', 'fork', 'recommendations']],
  [
    'something else is asked about',
    'C',
    {},
    {reaction: 'i_like_this', wantsOther: true},
    ['rating', 'fork', 'question', 'personalizing', 'recommendations'],
  ],
  [
    'who answered before is not asked again',
    'D',
    {hasAnswers: true, hasTeaser: true},
    {},
    ['exclusiveTeaser', 'recommendations'],
  ],
  [
    'cards go on without a step before them',
    'D',
    {isCardRun: true, hasTeaser: true},
    {},
    ['recommendations'],
  ],
];

test.each(cases)('%s', (_, variant, from, said, steps) => {
  setConfigOverride('post_play_variant', variant);
  const visit = {
    look: getPostPlayLook(),
    hasTeaser: false,
    isCardRun: false,
    hasAnswers: false,
    toastReaction: null,
    ...from,
  };
  const untold = {reaction: visit.toastReaction, wantsOther: false, hasSeenTeaser: false, isSkipped: false};
  const passed = [findStep(visit, untold)];
  while (passed.at(-1) !== 'recommendations')
    passed.push(findStep(visit, {...untold, ...said}, passed.at(-1)));
  expect(passed).toEqual(steps);
});

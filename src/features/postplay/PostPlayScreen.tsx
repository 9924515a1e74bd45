import {type ComponentType} from 'react';

import {type PostPlayParams} from '#/navigation/RouteParams';

import {type PostPlayStep} from './flow/postPlaySteps';
import {type PostPlayFlow, usePostPlayFlow} from './flow/usePostPlayFlow';
import {BranchQuestionStep} from './steps/BranchQuestionStep';
import {ForkStep} from './steps/ForkStep';
import {LovedMostStep} from './steps/LovedMostStep';
import {PersonalizingStep} from './steps/PersonalizingStep';
import {RatingStep} from './steps/RatingStep';
import {RecommendationsStep} from './steps/RecommendationsStep';
import {ExclusiveTeaserStep} from './teaser/ExclusiveTeaserStep';

const views: Record<PostPlayStep, ComponentType<{flow: PostPlayFlow}>> = {
  rating: RatingStep,
  exclusiveTeaser: ExclusiveTeaserStep,
  lovedMost: LovedMostStep,
  fork: ForkStep,
  question: BranchQuestionStep,
  personalizing: PersonalizingStep,
  recommendations: RecommendationsStep,
};

/** From the end of a series to the next one. */
export function PostPlayScreen({route}: {route: {params: PostPlayParams}}) {
  const flow = usePostPlayFlow(route.params);
  const View = views[flow.step];
  return <View flow={flow} />;
}

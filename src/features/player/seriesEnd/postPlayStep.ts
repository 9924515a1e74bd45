import {getState} from '#/core/store/appStore';
import {isPostPlayAvailable} from '#/features/postplay/rules/isPostPlayAvailable';
import {startExclusiveTeaser} from '#/features/postplay/teaser/teaserActions';
import {isTeaserStepDue} from '#/features/postplay/teaser/teaserRules';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {getServerNow} from '#/state/app/getServerNow';
import {selectorExclusiveTeaser} from '#/state/catalogue/exclusiveTeaserSelectors';

import {type SeriesEndStep} from './SeriesEndStep';

export const postPlayStep: SeriesEndStep = {
  name: 'post-play',
  isDue: (state, {series}) => isPostPlayAvailable(state, series),
  run({series, episodes}) {
    const lastEpisodeId = episodes.at(-1)?.chapterId;
    startExclusiveTeaser(series);
    const state = getState();
    const exclusiveTeaser = isTeaserStepDue(
      selectorExclusiveTeaser(state),
      series.videoId,
      getServerNow(state),
    );
    Navigation.replace({routeName: Series.POST_PLAY, params: {series, lastEpisodeId, exclusiveTeaser}});
  },
};

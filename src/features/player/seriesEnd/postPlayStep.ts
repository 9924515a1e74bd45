import {getState} from '#/core/store/appStore';
import {isPostPlayAvailable} from '#/features/postplay/rules/isPostPlayAvailable';
import {selectIsTeaserStepDue} from '#/features/postplay/teaser/teaserSelectors';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';

import {type SeriesEndStep} from './SeriesEndStep';

export const postPlayStep: SeriesEndStep = {
  name: 'post-play',
  isDue: (state, {series}) => isPostPlayAvailable(state, series),
  run({series, episodes}) {
    const lastEpisodeId = episodes.at(-1)?.chapterId;
    const exclusiveTeaser = selectIsTeaserStepDue(getState(), series.videoId);
    Navigation.replace({routeName: Series.POST_PLAY, params: {series, lastEpisodeId, exclusiveTeaser}});
  },
};

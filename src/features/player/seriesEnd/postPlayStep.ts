import {isPostPlayAvailable} from '#/features/postplay/rules/isPostPlayAvailable';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';

import {type SeriesEndStep} from './SeriesEndStep';

export const postPlayStep: SeriesEndStep = {
  name: 'post-play',
  isDue: (state, {series}) => isPostPlayAvailable(state, series),
  run({series, episodes}) {
    const lastEpisodeId = episodes.at(-1)?.chapterId;
    Navigation.replace({routeName: Series.POST_PLAY, params: {series, lastEpisodeId}});
  },
};

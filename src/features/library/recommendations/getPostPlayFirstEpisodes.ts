import {ErrorIds} from '#/core/constants/ErrorIds';
import {type EpisodeToPlay} from '#/core/records/RecommendedSeries';
import {createRequest} from '#/core/store/createRequest';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {getPostPlayFirstEpisodesRequest} from '#/state/library/recommendedSeriesRequests';

import {readEpisodesAt} from './findEpisodeToPlay';
import {isWholeFirstEpisode} from './previewCreatives';

async function readFirstEpisode(videoId: string): Promise<EpisodeToPlay | undefined> {
  try {
    return (await readEpisodesAt(videoId, [1]))[0];
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.recommendedSeriesGetPostPlayFirstEpisodesFailed);
    return undefined;
  }
}

/** What each series begins with, for cards that play it. */
export const getPostPlayFirstEpisodes = createRequest(
  getPostPlayFirstEpisodesRequest,
  async series => {
    const episodes = await Promise.all(
      series.map(async ({videoId, episodeToPlay}) => {
        const episode = isWholeFirstEpisode(episodeToPlay) ? episodeToPlay : await readFirstEpisode(videoId);
        return episode ? [[videoId, episode]] : [];
      }),
    );
    return Object.fromEntries(episodes.flat());
  },
  {retries: false},
);

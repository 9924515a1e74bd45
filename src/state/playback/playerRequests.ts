import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {defineRequest} from '#/core/store/defineRequest';

/** The landscape copies of a series' episodes. */
export const getHorizontalEpisodesRequest = defineRequest<{seriesId: string}, EpisodeRecord[]>(
  'player/getHorizontalEpisodes',
);

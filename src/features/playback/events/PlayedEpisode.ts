import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

export type PlayedEpisode = {series: SeriesRecord; video: EpisodeRecord; route: PlayerRouteParams};

import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type EpisodeFacts} from '#/features/playback/engine/EpisodeFacts';
import {seriesPlaylist} from '#/features/playback/playlist/seriesPlaylist';

/** What the pager tells the cells of a series, for their `EpisodePlayer`s. */
export const episodeFacts = (
  series: SeriesRecord,
  episodes: EpisodeListEntry[],
  fields: Partial<EpisodeFacts> = {},
): EpisodeFacts[] =>
  episodes.map((video, index) => ({
    video,
    nextEpisode: episodes[index + 1],
    series,
    index,
    isLast: index === episodes.length - 1,
    onVideoEnd: () => undefined,
    route: {series, place: 'Home'},
    isFocused: true,
    playlist: seriesPlaylist,
    ...fields,
  }));

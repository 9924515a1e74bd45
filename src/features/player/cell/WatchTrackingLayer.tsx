import {useState} from 'react';

import {useVideoWatchTracking} from '#/analytics/hooks/useVideoWatchTracking';
import {type EpisodeRecord, isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppSelector} from '#/core/store/hooks';
import {type PlaybackProgress} from '#/features/playback/controls/PlaybackProgress';
import {usePlaybackProgress} from '#/features/playback/controls/usePlaybackProgress';
import {selectorAllTags} from '#/state/catalogue/tagsSelectors';

import {type CellLayerProps} from './CellLayer';
import {mapTagsToGenres} from './mapTagsToGenres';

/** Draws nothing: reports how far the episode is watched, anew each time that the viewer comes to it. */
export function WatchTrackingLayer({cell: {video, series}, controls}: CellLayerProps) {
  const {progress, isInViewport} = controls;
  const [visits, setVisits] = useState({isInViewport, count: 0});
  if (visits.isInViewport !== isInViewport)
    setVisits({isInViewport, count: visits.count + (isInViewport ? 1 : 0)});
  const tags = useAppSelector(selectorAllTags);
  const slugs = tags.filter(({tagId}) => series.tags?.includes(tagId)).map(({tagSlug}) => tagSlug);
  if (isEpisodePlaceholder(video)) return null;
  const {genre, subGenre} = mapTagsToGenres(slugs);
  return <WatchTracking key={visits.count} {...{video, series, progress, isInViewport, genre, subGenre}} />;
}

type Props = {
  video: EpisodeRecord;
  series: SeriesRecord;
  progress: PlaybackProgress;
  isInViewport: boolean;
  genre: string;
  subGenre: string;
};

function WatchTracking({video, series, progress, isInViewport, genre, subGenre}: Props) {
  const {position, duration} = usePlaybackProgress(progress);
  useVideoWatchTracking({
    progressBar: position,
    videoDuration: duration,
    series,
    video,
    isInViewport,
    genreForTracking: genre,
    subGenreForTracking: subGenre,
  });
  return null;
}

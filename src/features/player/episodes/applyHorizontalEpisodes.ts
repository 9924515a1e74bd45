import {type EpisodeListEntry, type EpisodeRecord, isEpisodePlaceholder} from '#/core/records/EpisodeRecord';

/** The episodes with the landscape copies of those that have one. */
export function applyHorizontalEpisodes(
  episodes: readonly EpisodeListEntry[],
  horizontalEpisodes: readonly EpisodeRecord[],
): EpisodeListEntry[] {
  const byPosition = new Map(horizontalEpisodes.map(episode => [episode.position, episode]));
  return episodes.map(episode => {
    const copy = byPosition.get(episode.position);
    if (isEpisodePlaceholder(episode)) return episode;
    if (!copy?.vid && !copy?.videoUrl && !copy?.byteVideoUrls) return episode;
    const {videoUrl, videoUrls, byteVideoUrls, byteLocalizedVideoUrls, vid, posterUrl, bytePosterUrl} = copy;
    return {
      ...episode,
      // What the copy lacks must not come from the upright one.
      ...{videoUrl, videoUrls, byteVideoUrls, byteLocalizedVideoUrls, vid, posterUrl, bytePosterUrl},
      subs: Object.keys(copy.subs ?? {}).length > 0 ? copy.subs : episode.subs,
      isHorizontal: true,
    };
  });
}

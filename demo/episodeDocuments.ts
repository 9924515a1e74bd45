/*
 * Turns a row of the catalogue into the episode documents of that series, keyed by their full
 * path. `episodeDocuments` finds the clips, lets `mainEpisodes` choose what plays at each
 * position, and files the results by chapterId. Nearly everything starts as a plain record from
 * `episode`; special series then override some of its fields by spreading over it.
 */
import {type FilmRow, hasMark, type SeriesRow} from './catalogue';
import {clipsOf} from './clipsOf';
import {lostAddress, mediaAddress, slowAddress} from './mediaAddress';
import {type Documents} from './seriesDocuments';
import {ADDITIONAL_EPISODES, ALTERNATIVE_EPISODES, continuedSeriesIds, special} from './specialSeries';

type Episode = Record<string, unknown>;

const forQualities = (addressFor: (quality: string) => string) => ({
  '1080p': addressFor('1080p'),
  '720p': addressFor('720p'),
  '540p': addressFor('540p'),
  '480p': addressFor('480p'),
});

/** Most clips are kept in one size; the labelled series has a file for each quality. */
const inAllQualities = (address: string) => forQualities(() => address);
/**
 * Needs a file for each quality, such as `camera_e1_en_720p`, since a missing one makes
 * `mediaAddress` throw.
 */
const labelledVideos = (name: string) => forQualities(quality => mediaAddress(`clips/${name}_${quality}`));

/**
 * There are three scenes, which `episode` takes in turn: positions 0, 1, 2 and 3 get scenes 1, 2,
 * 3 and 1.
 */
const subtitles = (scene: number, languages: string[]) =>
  Object.fromEntries(
    languages.map(language => [language, mediaAddress(`subtitles/scene_${scene}_${language}`)]),
  );

/**
 * The key makes the chapterId, and with it the path and vid, so it has to be unique within the
 * series: e for main episodes, x, a and h for the others. Dubbed languages share the same clip and
 * differ only in their vid. Position 0 is the trailer.
 */
function episode(series: SeriesRow, position: number, clip: string, key = `e${position}`): Episode {
  const poster = mediaAddress(`stills/${clip}`);
  const chapterId = `${series.id}_${key}`;
  const byQuality = inAllQualities(mediaAddress(`clips/${clip}`));
  return {
    chapterId,
    position,
    status: 'prod',
    title: position > 0 ? `Episode ${position}` : 'Trailer',
    videoUrl: byQuality['540p'],
    videoUrls: {en: byQuality['540p']},
    byteVideoUrls: byQuality,
    ...(series.dubbed && {
      byteLocalizedVideoUrls: Object.fromEntries(
        series.dubbed.map(language => [
          language,
          {...byQuality, vid: `vid_${chapterId}_${language}`, bytePosterUrl: poster},
        ]),
      ),
    }),
    subs: subtitles(1 + (Math.max(position, 0) % 3), ['en', 'de']),
    vid: `vid_${chapterId}`,
    posterUrl: poster,
    bytePosterUrl: poster,
  };
}

/**
 * The plain episode supplies id, title and subtitles, while its wide clip and poster are replaced.
 * The spread has to come first, or it would undo the labelled addresses.
 */
function labelledEpisode(series: SeriesRow, position: number): Episode {
  const poster = mediaAddress(`stills/camera_e${position}_en`);
  const byQuality = labelledVideos(`camera_e${position}_en`);
  const spanish = labelledVideos(`camera_e${position}_es`);
  const plain = episode(series, position, `camera_e${position}_wide`);
  return {
    ...plain,
    videoUrl: byQuality['540p'],
    videoUrls: {en: byQuality['540p'], es: spanish['540p']},
    byteVideoUrls: byQuality,
    byteLocalizedVideoUrls: {
      en: {...byQuality, vid: plain.vid, bytePosterUrl: poster},
      es: {
        ...spanish,
        vid: `${String(plain.vid)}_es`,
        bytePosterUrl: mediaAddress(`stills/camera_e${position}_es`),
      },
    },
    posterUrl: poster,
    bytePosterUrl: poster,
  };
}

/** By episode number; the rest of the series plays as any other. */
const troubles: Partial<Record<number, (episode: Episode) => Episode>> = {
  // The vendor's copies are gone, the plain one plays.
  2: ({byteVideoUrls: _, ...plain}) => ({
    ...plain,
    byteVideoUrls: {'720p': lostAddress('720p.mp4'), '540p': lostAddress('540p.mp4')},
  }),
  // Here the plain addresses are lost too, so falling back from `byteVideoUrls` to `videoUrl`
  // doesn't help as it does in episode 2.
  3: plain => ({
    ...plain,
    videoUrl: lostAddress('plain.mp4'),
    videoUrls: {en: lostAddress('plain.mp4')},
    byteVideoUrls: {'720p': lostAddress('720p.mp4'), '540p': lostAddress('540p.mp4')},
  }),
  // An excerpt.
  4: plain => ({...plain, startTime: 3, endTime: 8}),
  // Subtitles that are a web page.
  5: plain => ({...plain, subs: {en: mediaAddress('subtitles/web_page')}}),
  // Slow enough to be noticed even though it starts to load while the episode before plays.
  6: plain => ({...plain, byteVideoUrls: inAllQualities(slowAddress('clips/greta_kaito_her', 15))}),
};

/**
 * The order of the checks matters: a movie has one episode and no trailer, whatever its row says,
 * and the labelled series starts at 1.
 */
function mainEpisodes(series: SeriesRow, clips: string[]): Episode[] {
  const positions = Array.from({length: series.episodes}, (_, index) => index + 1);
  if (hasMark(series, 'movie')) return [episode(series, 1, 'movie')];
  if (series.id === special.labelled) return positions.map(position => labelledEpisode(series, position));
  const first = series.id === special.noTrailer ? 1 : 0;
  // Clips repeat by position: with 3 of them the trailer and episode 3 both play the first.
  // Leaving out the trailer doesn't shift the others. An empty list of clips would break this.
  return [0, ...positions].slice(first).map(position => {
    const plain = episode(series, position, clips[position % clips.length]!);
    // Positions without an entry, the trailer among them, give undefined and go on as usual.
    const trouble = series.id === special.troubled && troubles[position];
    if (trouble) return trouble(plain);
    if (series.id === special.manyLanguages) return {...plain, subs: subtitles(1, ['he', 'en', 'fr'])};
    return plain;
  });
}

/** Episodes of a series, with the alternative, additional and landscape ones that a few have. */
export function episodeDocuments(series: SeriesRow, films: FilmRow[]): Documents {
  const documents: Documents = {};
  const clips = clipsOf(series, films);
  const path = `series/${series.id}`;
  const add = (collection: string, episodes: Episode[]) => {
    for (const fields of episodes) documents[`${path}/${collection}/${String(fields.chapterId)}`] = fields;
  };
  // Episode 1 of these plays the same clip as main episode 1, but its prefix keeps the ids apart.
  const more = (prefix: string, count: number) =>
    Array.from({length: count}, (_, index) =>
      episode(series, index + 1, clips[(index + 1) % clips.length]!, `${prefix}${index + 1}`),
    );

  add('episodes', mainEpisodes(series, clips));
  if (continuedSeriesIds.includes(series.id)) add('additionalEpisodes', more('x', ADDITIONAL_EPISODES));
  if (series.id === special.alternative) add('alternativeEpisodes', more('a', ALTERNATIVE_EPISODES));
  if (series.id === special.labelled)
    add(
      'horizontalEpisodes',
      wideEpisodes(series, 1, position => `camera_e${position}`),
    );
  if (series.id === special.wide)
    add(
      'horizontalEpisodes',
      wideEpisodes(series, 0, position => clips[position % clips.length]!),
    );
  // The draft follows the last episode, at position 11 for a series of 10, in the same collection
  // as the released ones. Only its status tells readers to leave it out.
  if (hasMark(series, 'stage') || series.id === special.short) {
    const draft = episode(series, series.episodes + 1, clips[0]!, 'draft');
    add('episodes', [{...draft, status: 'stage'}]);
  }
  return documents;
}

/**
 * Counts from `first` up to and including the last episode: 10 episodes give 11 records from 0 and
 * 10 from 1. Each clip needs a file and a still whose names end in `_wide`.
 */
const wideEpisodes = (series: SeriesRow, first: number, clipAt: (position: number) => string) =>
  Array.from({length: series.episodes + 1 - first}, (_, index) => {
    const position = first + index;
    return episode(series, position, `${clipAt(position)}_wide`, `h${position}`);
  });

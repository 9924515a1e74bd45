import {type EpisodeListEntry, type EpisodeRecord, isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {type PlaybackSourceKind} from '#/core/records/PlaybackSourceKind';

import {resolveVideoTrack, type VideoTrack} from './audioLanguages';
import {type Copy} from './Copy';
import {getByteVideoUrlForQuality} from './getByteVideoUrlForQuality';
import {getAwsVideoUrl, getPlayingTrackLanguage} from './plainCopy';
import {simulateFailure} from './simulateFailure';
import {type SourceSettings} from './SourceSettings';

export type EpisodeSource = {
  /** The best one first; without any the episode can't play. */
  copies: readonly Copy[];
  posterUrl: string;
  nextPosterUrl?: string;
  /** Where an excerpt begins and ends in its file, in seconds. */
  startPosition?: number;
  cropEnd?: number;
  audioLanguage: string;
};

const resolveTrack = (episode: EpisodeRecord, settings: SourceSettings) =>
  resolveVideoTrack(
    episode,
    settings.audioLang,
    settings.language,
    settings.isConfigReady,
    settings.isLocalVideoOn,
  );

function getPoster(
  {posterUrl = '', bytePosterUrl, byteLocalizedVideoUrls}: EpisodeRecord,
  {language, useLocalized}: VideoTrack,
  isConfigReady: boolean,
) {
  if (!isConfigReady) return posterUrl;
  return (
    (useLocalized && byteLocalizedVideoUrls?.[language]?.bytePosterUrl) ||
    byteLocalizedVideoUrls?.en?.bytePosterUrl ||
    bytePosterUrl ||
    posterUrl
  );
}

function getVid({vid = '', byteLocalizedVideoUrls}: EpisodeRecord, {language, useLocalized}: VideoTrack) {
  return (useLocalized && byteLocalizedVideoUrls?.[language]?.vid) || byteLocalizedVideoUrls?.en?.vid || vid;
}

function resolveCopies(episode: EpisodeRecord, track: VideoTrack, settings: SourceSettings): Copy[] {
  const {isConfigReady, quality} = settings;
  const {language, useLocalized} = track;
  const byteUrl = isConfigReady ? getByteVideoUrlForQuality(episode, language, quality, useLocalized) : '';
  const plainLanguage = getPlayingTrackLanguage(episode, language, quality, useLocalized);
  const awsUrl = getAwsVideoUrl(episode, plainLanguage);
  const plainUrl = (useLocalized && episode.videoUrls?.[language]) || getAwsVideoUrl(episode, 'en');

  const vid = getVid(episode, track);
  const copies: {kind: PlaybackSourceKind; url: string; vid: string}[] = byteUrl
    ? [
        {kind: 'byte', url: byteUrl, vid},
        {kind: 'aws', url: awsUrl, vid: ''},
      ]
    : [{kind: 'aws', url: plainUrl, vid}];
  return copies
    .filter(({url}) => url)
    .map(copy => ({...copy, url: simulateFailure(copy.url, copy.kind, settings), needsNetwork: true}));
}

type Options = {
  nextEpisode?: EpisodeListEntry;
  /** The vendor's copy comes last. */
  avoidByteCdn?: boolean;
};

/** From where an episode plays, and what stands in for its picture. */
export function resolveVideoSource(
  episode: EpisodeRecord,
  settings: SourceSettings,
  {nextEpisode, avoidByteCdn = false}: Options = {},
): EpisodeSource {
  const {isConfigReady} = settings;
  const track = resolveTrack(episode, settings);
  const copies = resolveCopies(episode, track, settings);
  return {
    copies: avoidByteCdn ? copies.reverse() : copies,
    posterUrl: getPoster(episode, track, isConfigReady),
    nextPosterUrl:
      nextEpisode && !isEpisodePlaceholder(nextEpisode)
        ? getPoster(nextEpisode, resolveTrack(nextEpisode, settings), isConfigReady)
        : undefined,
    ...(episode.startTime && {startPosition: episode.startTime}),
    ...(episode.endTime && {cropEnd: episode.endTime}),
    audioLanguage: track.language,
  };
}

import {type EpisodeListEntry, type EpisodeRecord, isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {type PlaybackSourceKind} from '#/core/records/PlaybackSourceKind';

import {resolveVideoTrack, type VideoTrack} from './audioLanguages';
import {getByteVideoUrlForQuality} from './getByteVideoUrlForQuality';
import {getAwsVideoUrl, getPlayingTrackLanguage} from './plainCopy';
import {simulateFailure} from './simulateFailure';
import {type SourceSettings} from './SourceSettings';

/** Plays the plain copy for as long as the viewer keeps these settings. */
export type SourceOverride = Pick<SourceSettings, 'quality' | 'audioLang'>;

export type ResolvedVideoSource = {
  /** Empty: the episode can't play. */
  videoUrl: string;
  vid: string;
  posterUrl: string;
  nextPosterUrl?: string;
  source: PlaybackSourceKind;
  hasAwsCopy: boolean;
  hasByteCopy: boolean;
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

/** Which copy of an episode plays: the vendor's where there is one, unless an override says otherwise. */
export function resolveVideoSource(
  episode: EpisodeRecord,
  settings: SourceSettings,
  override?: SourceOverride | null,
  nextEpisode?: EpisodeListEntry,
): ResolvedVideoSource {
  const {isConfigReady, quality, audioLang} = settings;
  const track = resolveTrack(episode, settings);
  const {language, useLocalized} = track;

  const byteUrl = isConfigReady ? getByteVideoUrlForQuality(episode, language, quality, useLocalized) : '';
  const plainLanguage = getPlayingTrackLanguage(episode, language, quality, useLocalized);
  const awsUrl = getAwsVideoUrl(episode, plainLanguage);
  const plainUrl = (useLocalized && episode.videoUrls?.[language]) || getAwsVideoUrl(episode, 'en');

  const isOverridden = Boolean(awsUrl) && override?.quality === quality && override.audioLang === audioLang;
  const source = byteUrl && !isOverridden ? 'byte' : 'aws';
  const videoUrl = isOverridden ? awsUrl : byteUrl || plainUrl;

  return {
    videoUrl: simulateFailure(videoUrl, source, settings),
    vid: isOverridden ? '' : getVid(episode, track),
    posterUrl: getPoster(episode, track, isConfigReady),
    nextPosterUrl:
      nextEpisode && !isEpisodePlaceholder(nextEpisode)
        ? getPoster(nextEpisode, resolveTrack(nextEpisode, settings), isConfigReady)
        : undefined,
    source,
    hasAwsCopy: Boolean(awsUrl),
    hasByteCopy: Boolean(byteUrl),
    ...(episode.startTime && {startPosition: episode.startTime}),
    ...(episode.endTime && {cropEnd: episode.endTime}),
    audioLanguage: language,
  };
}

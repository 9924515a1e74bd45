import {type EpisodeRecord, type VideoQuality} from '#/core/records/EpisodeRecord';

import {type SlotSource} from '../engine/VideoSlot';
import {resolveVideoTrack} from '../source/audioLanguages';
import {type SourceSettings} from '../source/SourceSettings';

const QUALITY_LADDER: readonly VideoQuality[] = ['1080p', '720p', '540p'];

const findBest = (urls?: Partial<Record<VideoQuality, string>>) =>
  QUALITY_LADDER.map(quality => urls?.[quality]).find(Boolean);

type Settings = Pick<SourceSettings, 'audioLang' | 'language' | 'isConfigReady' | 'isLocalVideoOn'>;

/** What a television plays: the best copy there is, whatever quality the viewer chose for the device. */
export function resolveExternalSource(episode: EpisodeRecord, settings: Settings): SlotSource | undefined {
  const {audioLang, isConfigReady, isLocalVideoOn} = settings;
  const track = resolveVideoTrack(episode, audioLang, settings.language, isConfigReady, isLocalVideoOn);
  const language = track.useLocalized ? track.language : 'en';
  const {byteLocalizedVideoUrls, byteVideoUrls, videoUrls, videoUrl, startTime, endTime} = episode;
  const url =
    findBest(byteLocalizedVideoUrls?.[language]) ||
    findBest(byteLocalizedVideoUrls?.en) ||
    findBest(byteVideoUrls) ||
    videoUrls?.[language] ||
    videoUrls?.en ||
    videoUrl;
  if (!url) return undefined;
  return {url, ...(startTime && {startPosition: startTime}), ...(endTime && {cropEnd: endTime})};
}

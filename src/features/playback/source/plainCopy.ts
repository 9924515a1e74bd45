import {type EpisodeRecord, type VideoQuality} from '#/core/records/EpisodeRecord';

const ENGLISH = 'en';

/** The language in which the plain copy has to play to match what the vendor's copy would say. */
export function getPlayingTrackLanguage(
  {byteLocalizedVideoUrls}: EpisodeRecord,
  language: string,
  quality: string,
  useLocalized: boolean,
) {
  const hasVendorCopy = byteLocalizedVideoUrls?.[language]?.[quality as VideoQuality];
  return useLocalized && hasVendorCopy ? language : ENGLISH;
}

export const getAwsVideoUrl = ({videoUrl, videoUrls}: EpisodeRecord, language: string) =>
  videoUrls?.[language] || (language === ENGLISH && videoUrl) || '';

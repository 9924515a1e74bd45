import {type EpisodeRecord, type VideoQuality} from '#/core/records/EpisodeRecord';

type Episode = Pick<EpisodeRecord, 'byteVideoUrls' | 'byteLocalizedVideoUrls'>;

/** The vendor's copy; empty when it has none of this quality. */
export function getByteVideoUrlForQuality(
  {byteVideoUrls, byteLocalizedVideoUrls}: Episode,
  language: string,
  quality: string,
  useLocalized: boolean,
) {
  const key = quality as VideoQuality;
  return (
    (useLocalized && byteLocalizedVideoUrls?.[language]?.[key]) ||
    byteLocalizedVideoUrls?.en?.[key] ||
    byteVideoUrls?.[key] ||
    ''
  );
}

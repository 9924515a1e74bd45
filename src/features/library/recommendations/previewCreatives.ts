import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type EpisodeToPlay, type PreviewCreative} from '#/core/records/RecommendedSeries';
import {crashReporter} from '#/platform/crashReporter/crashReporter';

const MIN_UPLOADED_AT = '2026-11-11T00:00:00.000Z';
const MAX_SECONDS = 60;
const QUALITIES = ['540p', '720p', '1080p'] as const;

const isUsable = ({status, vid, byteVideoUrls, uploadedAt = ''}: PreviewCreative) =>
  status === 'prod' &&
  Boolean(vid) &&
  QUALITIES.every(quality => byteVideoUrls?.[quality]) &&
  uploadedAt >= MIN_UPLOADED_AT;

/** The first clip that may advertise the series. */
export function pickPreviewCreative(promoVideos: readonly PreviewCreative[] = []): EpisodeToPlay | null {
  const [first] = promoVideos.filter(isUsable).sort((one, other) => one.position - other.position);
  return first ? {...first, isPromo: true} : null;
}

/** An advertisement plays for a minute at most. */
export const capPreviewCreative = <Clip extends EpisodeToPlay>(clip: Clip): Clip =>
  clip.isPromo ? {...clip, endTime: Math.min(clip.endTime ?? MAX_SECONDS, MAX_SECONDS)} : clip;

/** What events call a clip. */
export function getPreviewMediaType(clip: EpisodeToPlay | undefined) {
  if (clip?.isPromo) return 'creative';
  return isWholeFirstEpisode(clip) ? 'first_episode' : 'teaser';
}

export const isWholeFirstEpisode = (clip: EpisodeToPlay | undefined) =>
  clip?.position === 1 && !clip.isPromo && !clip.startTime && !clip.endTime;

export async function readPreviewCreative(videoId: string) {
  try {
    const document = await FirestoreService.getDocumentById<{promoVideos?: PreviewCreative[]}>(
      'explorePromoVideos',
      videoId,
    );
    return pickPreviewCreative(document?.promoVideos);
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.recommendedSeriesGetPreviewCreativeFailed);
    return null;
  }
}

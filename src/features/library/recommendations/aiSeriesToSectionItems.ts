import {type AiSeriesCard} from '#/core/records/AiMainScreenResult';
import {type SectionItem} from '#/core/records/SectionItem';

/** Series that the service chose, as cards of a Home section. */
export const aiSeriesToSectionItems = (series: readonly AiSeriesCard[]) =>
  series.map((one, order): SectionItem => ({
    videoId: one.videoId,
    name: one.name,
    originalName: one.originalName ?? '',
    type: 'video',
    likes: one.likes ?? 0,
    coverUrl: one.coverUrl,
    clearCover: one.clearCover ?? '',
    logoUrl: one.logoUrl,
    squareCover: one.squareCover,
    coverBlurHash: one.coverBlurHash,
    isExclusive: one.isExclusive ?? false,
    order,
    newUntil: one.newUntil ?? '',
    isPrePremiere: one.isPrePremiere ?? false,
    isGoldExclusive: one.isGoldExclusive ?? false,
    tags: one.tags,
    ...(one.episodeParts && {episodeParts: one.episodeParts}),
    description: one.description,
    releaseDate: one.releaseDate,
    isRemoveContentApp: one.isRemoveContentApp ?? false,
    isAiRecommended: true,
  }));

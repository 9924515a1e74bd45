import {isMoviePromotionEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type SectionItem} from '#/core/records/SectionItem';
import {getDailyShowCount} from '#/features/movies/promotion/dailyShowCount';

const PROMOTION_ID = '238u4823u482u3498';
const PLACE_IN_HERO = 1;

export const isMoviePromotion = ({videoId}: {videoId: string}) => videoId === PROMOTION_ID;

/** The item that stands for the movie promotion among the hero's series. */
function createMoviePromotionItem(): SectionItem {
  const {movieText, posterUrl, videoUrl, tagText} = isMoviePromotionEnabled();
  return {
    type: 'promotion',
    videoId: PROMOTION_ID,
    name: movieText,
    originalName: '',
    coverUrl: posterUrl,
    likes: 0,
    order: 0,
    tags: tagText ? [tagText] : [],
    episodeParts: [{position: 0, startTime: 0, endTime: 30, videoUrl}],
  };
}

/** It comes after the first series, as often a day as it may. */
export function withMoviePromotion(items: readonly SectionItem[], isOrganic: boolean) {
  const {isEnabled, isOrganicOnly, bannerShowAmount} = isMoviePromotionEnabled();
  const isDue =
    isEnabled && (isOrganic || !isOrganicOnly) && getDailyShowCount('bannerShown') < bannerShowAmount;
  return isDue && items.length > 0
    ? [...items.slice(0, PLACE_IN_HERO), createMoviePromotionItem(), ...items.slice(PLACE_IN_HERO)]
    : items;
}

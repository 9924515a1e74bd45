import {markSeriesTapStart} from '#/analytics/spans/marks';
import {type SectionItem} from '#/core/records/SectionItem';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';

/** Opens a series from the top of Home. `place` tells events which form of it was shown. */
export function openBannerSeries(item: SectionItem, index: number, place: 'Banner' | 'Palette') {
  hapticFeedbackLight();
  markSeriesTapStart(item.videoId, place);
  Navigation.navigate({
    routeName: Series.ROOT,
    params: {
      screen: Series.PLAYER,
      params: {
        series: item,
        place,
        placeId: index + 1,
        ...(item.isAiRecommended && {aiSource: 'main_screen_banner'}),
      },
    },
  });
}

import {useNavigation} from '@react-navigation/native';

import {markSeriesTapStart} from '#/analytics/spans/marks';
import {type PlayableSeries} from '#/core/records/PlayerRouteParams';

import {Series} from './Navigators';

type Tap = {
  item: PlayableSeries & {isAiRecommended?: boolean};
  place: string;
  /** In its list, from 0. */
  index?: number;
  option?: string;
  section?: string;
};

/** How every card opens its series. */
export function useNavigateToPlayer({item, place, index, option, section}: Tap) {
  const navigation = useNavigation();

  function navigateToPlayer() {
    markSeriesTapStart(item.videoId, place);
    navigation.navigate(Series.ROOT, {
      screen: Series.PLAYER,
      params: {
        series: item,
        place,
        section: section || 'Home',
        ...(index !== undefined && {placeId: index + 1}),
        ...(option && {option}),
        ...(item.isAiRecommended && {aiSource: 'main_screen_popular'}),
      },
    });
  }
  return {navigateToPlayer};
}

import {cancelDeepLinkTTFF} from '#/analytics/spans/marks';
import {type PlayableSeries} from '#/core/records/PlayerRouteParams';
import {dispatch} from '#/core/store/appStore';
import {LINK_PLAYER_PLACES} from '#/features/attribution/attributionData';
import {Navigation} from '#/navigation/Navigation';
import {Home} from '#/navigation/Navigators';
import {
  setForceStartCurtainUp,
  setIsLoadingModalVisible,
  setPendingScreenRedirect,
} from '#/state/app/appSlice';
import {setKelvoranTabEntryPlace} from '#/state/creator/kelvoranSlice';

import {KELVORAN_TAB_ENTRY_PLACE} from '../series/kelvoranPlaces';
import {showPremiereToast} from './showPremiereToast';

/** These open behind a curtain, which the player would lower. */
const CURTAIN_PLACES: readonly string[] = [LINK_PLAYER_PLACES.FIRST_SEEN, LINK_PLAYER_PLACES.FORCE_START];

/** Leads to the channel in place of the player, and says when the series comes out. */
export function openTabBeforePremiere(series: PlayableSeries, place: string) {
  if (CURTAIN_PLACES.includes(place)) {
    dispatch(setIsLoadingModalVisible(false));
    dispatch(setForceStartCurtainUp(false));
  }
  cancelDeepLinkTTFF();
  showPremiereToast(series);
  if (Navigation.getCurrentRouteName() === Home.KELVORAN) return;
  dispatch(setKelvoranTabEntryPlace(KELVORAN_TAB_ENTRY_PLACE.deepLink));
  dispatch(setPendingScreenRedirect({screen: Home.KELVORAN}));
}

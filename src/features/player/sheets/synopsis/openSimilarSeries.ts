import {isSynopsisEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type PlayableSeries, type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {dispatch, getState} from '#/core/store/appStore';
import {triggerActivePlayerSaveHistory} from '#/features/playback/engine/playerInView';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {selectorCurrentEpisode} from '#/state/catalogue/seriesSelectors';
import {setShouldOnCloseGoToHome} from '#/state/playback/playerSlice';

/** The open player, to come back to. */
function getChainParent(): PlayerRouteParams['synopsisChainParent'] {
  const route = Navigation.getCurrentRoute();
  if (!isSynopsisEnabled() || route?.name !== Series.PLAYER) return undefined;
  const {series} = route.params as PlayerRouteParams;
  const order = selectorCurrentEpisode(getState())?.position;
  return {series, ...(order && {order})};
}

/** In place of the player, or of the screen, from which it was chosen. */
export function openSimilarSeries(series: PlayableSeries, index: number) {
  triggerActivePlayerSaveHistory();
  const synopsisChainParent = getChainParent();
  if (!synopsisChainParent) dispatch(setShouldOnCloseGoToHome(true));
  const params = {
    series,
    place: 'description',
    section: 'More like this',
    placeId: index + 1,
    ...(synopsisChainParent && {synopsisChainParent}),
  };
  Navigation.replace({routeName: Series.ROOT, params: {screen: Series.PLAYER, params}});
}

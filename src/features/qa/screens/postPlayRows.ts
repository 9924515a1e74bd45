import {EPostPlayVariant} from '#/analytics/remoteConfig/EPostPlayVariant';
import {dispatch, getState} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {selectorCurrentSeries, selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {removePostPlayAnswers} from '#/state/catalogue/seriesSlice';

import {type CheatsRow} from '../rows/CheatsRow';
import {overrideUntilSeriesIsLeft} from './overrideUntilSeriesIsLeft';

function selectOpenedSeries(state: RootState) {
  const current = selectorCurrentSeries(state);
  return current ? selectorSeriesById(state, current.videoId) : undefined;
}

/** From its first step, whatever the viewer has answered before. */
function showPostPlay(variant: EPostPlayVariant, hasCard: boolean) {
  const series = selectOpenedSeries(getState());
  if (!series) return false;
  overrideUntilSeriesIsLeft({post_play_variant: variant, enable_postplay_card: String(hasCard)});
  dispatch(removePostPlayAnswers([series.videoId]));
  if (Navigation.getCurrentRouteName() === Series.POST_PLAY)
    Navigation.replace({routeName: Series.POST_PLAY, params: {series}});
  else Navigation.navigate({routeName: Series.ROOT, params: {screen: Series.POST_PLAY, params: {series}}});
  return true;
}

const createRow = (id: string, variant: EPostPlayVariant, hasCard = false): CheatsRow => ({
  id,
  kind: 'button',
  label: state =>
    `A/B Post-play ${variant}${hasCard ? ' + card' : ''} — ${selectOpenedSeries(state)?.name ?? 'open any series first'}`,
  action({close}) {
    if (showPostPlay(variant, hasCard)) close();
  },
});

export const postPlayRows: readonly CheatsRow[] = [
  createRow('post_play_b', EPostPlayVariant.B),
  createRow('post_play_c', EPostPlayVariant.C),
  createRow('post_play_c_card', EPostPlayVariant.C, true),
  createRow('post_play_d', EPostPlayVariant.D),
];

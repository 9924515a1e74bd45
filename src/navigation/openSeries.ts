import {markSeriesTapStart} from '#/analytics/spans/marks';
import {type PlayableSeries, type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {dispatch} from '#/core/store/appStore';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {addTo} from '#/platform/signal';
import {setAsideForLink} from '#/state/app/layers';

import {Navigation} from './Navigation';
import {Series} from './Navigators';

type Opening = Pick<PlayerRouteParams, 'order' | 'startPositionSec' | 'startType'> & {
  series: PlayableSeries;
  /** The list's untranslated name. */
  place: string;
  /** The part of the app that holds the list. */
  section: string;
  /** In the list, from 0. */
  index?: number;
  /** Which of a list's variants was shown. */
  option?: string;
  /** Where the recommendation service's pick was offered. */
  aiSource?: string;
  fromSearch?: boolean;
  fromAttributionLink?: boolean;
};

/** Gives true where the series must not open yet; it has told the viewer why. */
type SeriesGuard = (opening: Opening) => boolean;

const guards = new Set<SeriesGuard>();

/** Asked before each opening, until the returned function is called. */
export const addSeriesGuard = (guard: SeriesGuard) => addTo(guards, guard);

/** What a press on any card of a series does. */
export function openSeries({index, option, aiSource, ...opening}: Opening) {
  hapticFeedbackLight();
  if ([...guards].some(holds => holds(opening))) return;
  // A prompt that was just about to appear waits for the viewer's return.
  dispatch(setAsideForLink());
  markSeriesTapStart(opening.series.videoId, opening.place);
  const params = {
    ...opening,
    ...(index !== undefined && {placeId: index + 1}),
    ...(option && {option}),
    ...(aiSource && {aiSource}),
  };
  Navigation.navigate({routeName: Series.ROOT, params: {screen: Series.PLAYER, params}});
}

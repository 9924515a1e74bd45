/*
 * The step that takes the viewer Home when a series ends. It is due in every state, so a step
 * placed after it in a first-match search would not be reached.
 */
import {AnalyticsEventNames} from '#/analytics/AnalyticsEventNames';
import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {Navigation} from '#/app/navigation/Navigation';
import {Tabs} from '#/app/navigation/Navigators';
import {setCurrentTab} from '#/app/state/appSlice';
import {dispatch} from '#/core/store/appStore';
import {endPlayerVisit} from '#/playback/exit/endPlayerVisit';

import {type SeriesEndStep} from './SeriesEndStep';

export const homeStep: SeriesEndStep = {
  name: 'Home',
  isDue: () => true,
  run() {
    AnalyticsModule.getInstance().logEvent(AnalyticsEventNames.section_shown, {place: 'Player', id: 'Home'});
    // Speed, recommendations and analytics place are reset before the navigation leaves the
    // player.
    endPlayerVisit();
    dispatch(setCurrentTab('Home'));
    Navigation.reset({routeName: Tabs.ROOT, params: {screen: Tabs.HOME}});
  },
};

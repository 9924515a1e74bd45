import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {dispatch} from '#/core/store/appStore';
import {goHome} from '#/features/playback/exit/leavePlayer';
import {setCurrentTab} from '#/state/app/appSlice';

import {type SeriesEndStep} from './SeriesEndStep';

export const homeStep: SeriesEndStep = {
  name: 'Home',
  isDue: () => true,
  run() {
    AnalyticsModule.getInstance().logEvent('section_shown', {place: 'Player', id: 'Home'});
    dispatch(setCurrentTab('Home'));
    goHome();
  },
};

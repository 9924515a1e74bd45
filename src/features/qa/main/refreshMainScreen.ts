import {dispatch, getState} from '#/core/store/appStore';
import {getComingSoonSeries} from '#/features/home/comingSoon/getComingSoonSeries';
import {selectConfiguredHomeScreenId} from '#/features/home/document/dueHomeScreen';
import {getMainScreen} from '#/features/home/document/getMainScreen';
import {getGoldExclusiveSeries} from '#/features/home/earlyAccess/getGoldExclusiveSeries';
import {getExclusiveSeries} from '#/features/home/exclusives/getExclusiveSeries';
import {getNewSeries} from '#/features/home/latest/getNewSeries';
import {getNewSeriesIds} from '#/features/home/latest/getNewSeriesIds';
import {getTopChartSeries} from '#/features/home/ranking/getTopChartSeries';
import {selectorLanguage} from '#/state/language/languageSelectors';

/** Everything on Home is asked for again, however fresh it is. */
export function refreshMainScreen() {
  const language = selectorLanguage(getState());
  const id = selectConfiguredHomeScreenId(getState());
  if (id) void dispatch(getMainScreen(id));
  void dispatch(getNewSeries({language}));
  void dispatch(getNewSeriesIds());
  void dispatch(getTopChartSeries());
  void dispatch(getGoldExclusiveSeries({language}));
  void dispatch(getComingSoonSeries({language}));
  void dispatch(getExclusiveSeries({}));
}

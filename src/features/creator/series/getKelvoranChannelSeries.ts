import {getKelvoranChannelConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {createRequest} from '#/core/store/createRequest';
import {getSeriesByIdsList} from '#/features/catalogue/series/getSeriesByIdsList';
import {withoutRemovedSeries} from '#/features/catalogue/series/withoutRemovedSeries';
import {getKelvoranChannelSeriesRequest, type KelvoranChannel} from '#/state/creator/kelvoranRequests';
import {selectorIsKelvoranAvailable, selectorKelvoranIsFetching} from '#/state/creator/kelvoranSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';

/** The series that remote configuration gives to the channel. */
export const getKelvoranChannelSeries = createRequest<void, KelvoranChannel>(
  getKelvoranChannelSeriesRequest,
  async (_, {dispatch, getState}) => {
    const language = selectorLanguage(getState());
    const {seriesIds} = getKelvoranChannelConfig();
    const end = await dispatch(getSeriesByIdsList({seriesIds, refresh: true}));
    if (!getSeriesByIdsList.fulfilled.match(end)) throw new Error(String(end?.payload));
    const series = withoutRemovedSeries(end.payload).filter(({isRemoveContentApp}) => !isRemoveContentApp);
    return {series, language};
  },
  {
    errorId: ErrorIds.kelvoranGetChannelSeriesFailed,
    condition: (_, state) => selectorIsKelvoranAvailable(state) && !selectorKelvoranIsFetching(state),
    retries: false,
  },
);

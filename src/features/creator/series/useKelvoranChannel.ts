import {useState} from 'react';

import {getKelvoranChannelConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {getState} from '#/core/store/appStore';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {usePageRequest} from '#/features/catalogue/loading/usePageRequest';
import {useAppGoesBackground} from '#/platform/appState/useAppGoesBackground';
import {getServerDay} from '#/state/app/getServerNow';
import {
  selectorIsKelvoranAvailable,
  selectorKelvoranFetchedLanguage,
  selectorKelvoranIsFetching,
  selectorKelvoranSeries,
} from '#/state/creator/kelvoranSelectors';
import {getReleaseDay} from '#/state/creator/releaseDays';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {buildKelvoranLists} from './buildKelvoranLists';
import {getKelvoranChannelSeries} from './getKelvoranChannelSeries';

const listsOf = (series: readonly SeriesRecord[], todayKey: string) =>
  buildKelvoranLists({series, todayKey, ...getKelvoranChannelConfig()});

function selectMissingList(state: RootState) {
  const language = selectorLanguage(state);
  const isMissing =
    selectorIsKelvoranAvailable(state) &&
    !selectorKelvoranIsFetching(state) &&
    selectorKelvoranFetchedLanguage(state) !== language;
  return isMissing ? `kelvoran channel ${language}` : null;
}

/** The creator's channel as it is today, for a screen that shows it. */
export function useKelvoranChannel() {
  const dispatch = useAppDispatch();
  const isAvailable = useAppSelector(selectorIsKelvoranAvailable);
  const series = useAppSelector(selectorKelvoranSeries);
  const isLoading = useAppSelector(
    state =>
      selectorKelvoranFetchedLanguage(state) === undefined && selectorKelvoranSeries(state).length === 0,
  );
  const todayKey = useAppSelector(getServerDay);
  const [lookedOn, setLookedOn] = useState(todayKey);
  const lists = listsOf(series, todayKey);
  usePageRequest(selectMissingList, getKelvoranChannelSeries);

  useAppGoesBackground({
    isActive: isAvailable,
    activeCallback() {
      const newKey = getServerDay(getState());
      setLookedOn(newKey);
      // Published meanwhile, most likely. One that is late is looked for once a day.
      const isDue = lists.upcoming.some(one => {
        const day = getReleaseDay(one) ?? '~';
        return one.status !== 'prod' && (day === newKey || (newKey !== lookedOn && day < newKey));
      });
      if (isDue) void dispatch(getKelvoranChannelSeries());
    },
  });
  return {isAvailable, isLoading, todayKey, ...lists};
}

export type KelvoranChannelLists = ReturnType<typeof useKelvoranChannel>;

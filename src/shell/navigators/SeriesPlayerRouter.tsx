import {useEffect, useState} from 'react';
import {type NativeStackScreenProps} from '@react-navigation/native-stack';
import i18next from 'i18next';

import {isMoviesEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {isDocumentId} from '#/features/attribution/links/isDocumentId';
import {getSeriesById} from '#/features/catalogue/series/getSeriesById';
import {Navigation} from '#/navigation/Navigation';
import {Tabs} from '#/navigation/Navigators';
import {type SeriesStackParams} from '#/navigation/RouteParams';
import {ScreenLoader} from '#/navigation/ScreenLoader';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {clearPendingPlayerRedirect} from '#/state/app/appSlice';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {toast} from '#/ui/toasts/toast';

import {ByteSeriesScreen, HorizontalPlayerScreen} from './lazyScreens';

type Props = NativeStackScreenProps<SeriesStackParams, 'PLAYER'>;

/** Finds out whether the route's series is a movie, and shows it in its player. */
export function SeriesPlayerRouter({navigation, route}: Props) {
  const dispatch = useAppDispatch();
  const {series} = route.params;
  const seriesId = series.videoId;
  const isConfigured = useAppSelector(selectorIsRemoteConfigInit);
  const hasMovies = isConfigured && isMoviesEnabled();
  const record = useAppSelector(state => selectorSeriesById(state, seriesId));
  const seriesType = series.seriesType ?? record?.seriesType;

  // A series with a name is a whole record and carries its type.
  const search = useSeriesSearch(seriesId, !series.name && !record && isDocumentId(seriesId));
  const isLost = !record && search === 'missing';

  useEffect(() => {
    if (!isLost) return;
    dispatch(clearPendingPlayerRedirect());
    toast.show({type: 'error', text1: i18next.t('nothingFound')});
    if (navigation.canGoBack()) navigation.goBack();
    else Navigation.replace({routeName: Tabs.ROOT, params: {screen: Tabs.HOME}});
  }, [dispatch, isLost, navigation]);

  const isMovie = seriesType === 'Movie';
  if (search === 'pending' || isLost || (isMovie && !isConfigured)) return <ScreenLoader />;
  return isMovie && hasMovies ? <HorizontalPlayerScreen route={route} /> : <ByteSeriesScreen route={route} />;
}

/** Looks for each series once; nothing is pending that isn't needed. One that can't be read may still exist. */
function useSeriesSearch(seriesId: string, isNeeded: boolean) {
  const dispatch = useAppDispatch();
  const [results, setResults] = useState<Readonly<Record<string, 'done' | 'missing'>>>({});
  const result = results[seriesId];
  const isPending = isNeeded && !result;

  useEffect(() => {
    if (!isPending) return;
    void dispatch(getSeriesById({seriesId})).then(end => {
      const isMissing = getSeriesById.fulfilled.match(end) && !end.payload;
      setResults(old => ({...old, [seriesId]: isMissing ? 'missing' : 'done'}));
    });
  }, [dispatch, isPending, seriesId]);

  return isPending ? 'pending' : result;
}

import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';

import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {useTeaserSeries} from '#/features/catalogue/teaser/useTeaserSeries';
import {Navigation} from '#/navigation/Navigation';
import {type SeriesStackParams} from '#/navigation/RouteParams';
import {selectorExclusiveTeaserRelease} from '#/state/catalogue/exclusiveTeaserSelectors';

import {ExclusiveTeaser} from './ExclusiveTeaser';

const close = () => Navigation.goBack();

type Props = {route: {params: SeriesStackParams['EXCLUSIVE_TEASER']}};

/** The teaser by itself. Where there is nothing to wait for, it closes at once. */
export function ExclusiveTeaserScreen({route: {params}}: Props) {
  const {seriesId, preview} = params;
  const hasRelease = useAppSelector(state => selectorExclusiveTeaserRelease(state, seriesId) !== null);
  const series = useTeaserSeries(seriesId);
  const isEmpty = !preview && !hasRelease;
  useEffect(() => {
    if (isEmpty) close();
  }, [isEmpty]);
  return (
    <View style={styles.screen}>
      {series && !isEmpty && <ExclusiveTeaser series={series} preview={preview} onContinue={close} />}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: theme.bgPrimary}});

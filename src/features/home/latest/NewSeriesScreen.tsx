import {useEffect, useEffectEvent} from 'react';
import {useIsFocused} from '@react-navigation/native';
import {createSelector} from '@reduxjs/toolkit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {useLatestSeriesPages} from '#/features/catalogue/releases/useLatestSeriesPages';
import {selectorLatestSeries} from '#/state/catalogue/latestSeriesSelectors';
import {selectorComingSoonSeries} from '#/state/home/mainScreenSelectors';
import {acknowledgeComingSoon} from '#/state/home/mainScreenSlice';
import {buildSectionPrefix} from '#/ui/format/testIds';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {ComingSoonList, selectListedComingSoonSeries} from '../comingSoon/ComingSoonList';
import {ShimmerBox} from '../frame/ShimmerBox';
import {SubTabPlaceholder} from '../frame/SubTabPlaceholder';
import {SubTabScreen} from '../frame/SubTabScreen';
import {NewReleasesList} from './NewReleasesList';

const PLACE = 'sub_new_releases';

/** Some of the latest are still to come: those stand in the row above. */
const selectReleasedSeries = createSelector(
  selectorLatestSeries,
  selectListedComingSoonSeries,
  (latest, comingSoon) => {
    const comingIds = new Set(comingSoon.map(({videoId}) => videoId));
    return latest.filter(({videoId}) => !comingIds.has(videoId));
  },
);

/** What comes out soon, and below it what has come out. */
export function NewSeriesScreen() {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  useComingSoonSeen();
  const series = useAppSelector(selectReleasedSeries);
  const fetchNextPage = useLatestSeriesPages();
  const isPageHidden = useAppSelector(state => selectorLatestSeries(state).length > 0) && series.length === 0;
  const fetchMore = useEffectEvent(fetchNextPage);
  useEffect(() => {
    if (isPageHidden) fetchMore();
  }, [isPageHidden]);
  return (
    <SubTabScreen name={PLACE}>
      <NewReleasesList
        series={series}
        place={PLACE}
        header={
          <View>
            <CustomText
              text={t('newAndUpcoming')}
              type={EText.LargeTitle1Bold}
              color={theme.textOnColor}
              addStyles={styles.title}
            />
            <ComingSoonList testIdSectionPrefix={buildSectionPrefix(1)} />
          </View>
        }
        placeholder={
          <SubTabPlaceholder>
            <ShimmerBox style={styles.card} />
          </SubTabPlaceholder>
        }
        onEndReached={fetchNextPage}
      />
    </SubTabScreen>
  );
}

/** The mark of unseen series goes with the visit. */
function useComingSoonSeen() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const series = useAppSelector(selectorComingSoonSeries);
  useEffect(() => {
    if (isFocused && series.length > 0) dispatch(acknowledgeComingSoon(series.map(({id}) => id)));
  }, [dispatch, isFocused, series]);
}

const createStyles = () =>
  StyleSheet.create({
    title: {
      marginTop: verticalScale(16),
      marginBottom: verticalScale(18),
      marginHorizontal: horizontalScale(16),
    },
    card: {height: verticalScale(380), marginHorizontal: horizontalScale(8)},
  });

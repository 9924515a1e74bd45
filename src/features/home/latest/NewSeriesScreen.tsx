/*
 * Shows the coming-soon row above a grid of the latest series, without those that the row already
 * lists. The grid's data comes from a memoized selector over both lists, and further pages are
 * asked for at the grid's end. While the screen has focus, the coming-soon series are acknowledged
 * in the store. The widget banner in the header is reported when it becomes visible.
 */
import {useEffect, useEffectEvent} from 'react';
import {useIsFocused} from '@react-navigation/native';
import {createSelector} from '@reduxjs/toolkit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {PremiereCard} from '#/features/catalogue/cards/PremiereCard';
import {SeriesGrid} from '#/features/catalogue/grid/SeriesGrid';
import {useLatestSeriesPages} from '#/features/catalogue/releases/useLatestSeriesPages';
import {useWidgetBanner} from '#/features/engagement/widget/useWidgetBanner';
import {WIDGET_BANNER_OPTIONS} from '#/features/engagement/widget/widgetAnalytics';
import {WidgetBanner} from '#/features/engagement/widget/WidgetBanner';
import {selectorLatestSeries} from '#/state/catalogue/latestSeriesSelectors';
import {selectListedComingSoonSeries, selectorComingSoonSeries} from '#/state/home/mainScreenSelectors';
import {acknowledgeComingSoon} from '#/state/home/mainScreenSlice';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {buildSectionPrefix} from '#/ui/format/testIds';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {ComingSoonList} from '../comingSoon/ComingSoonList';
import {SubTabScreen} from '../frame/SubTabScreen';

const COLUMNS = {compact: 1, medium: 2, expanded: 3, large: 4};
/**
 * One name for the screen, the cards' place and the banner's place, so all three change together.
 */
const PLACE = 'sub_new_releases';

/** Some of the latest are still to come: those stand in the row above. */
const selectReleasedSeries = createSelector(
  selectorLatestSeries,
  selectListedComingSoonSeries,
  (latest, comingSoon) => {
    // Undefined says that nothing has been loaded or found; an empty list says that all of the
    // latest are still to come.
    if (latest.length === 0) return undefined;
    const comingIds = new Set(comingSoon.map(({videoId}) => videoId));
    // With a, b and c as the latest and b coming soon, a and c are left in their order. The
    // selector gives the same array until one of its inputs changes.
    return latest.filter(({videoId}) => !comingIds.has(videoId));
  },
);

/** What comes out soon, and below it what has come out. */
export function NewSeriesScreen() {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  useComingSoonSeen();
  const series = useAppSelector(selectReleasedSeries);
  // useLatestSeriesPages is a hook called inside this JSX, so no early return may be put before
  // it. The test ids count the coming-soon row as section 1 and the grid as section 2.
  return (
    <SubTabScreen name={PLACE}>
      <SeriesGrid
        series={series}
        columns={COLUMNS}
        renderCard={card => <PremiereCard {...card} />}
        place={PLACE}
        section="Home"
        testIDPrefix={buildSectionPrefix(2)}
        header={
          <View>
            <CustomText
              role="heading"
              text={t('newAndUpcoming')}
              type={EText.LargeTitle1Bold}
              color={theme.textOnColor}
              addStyles={styles.title}
            />
            <NewSeriesWidgetBanner />
            <ComingSoonList testIdSectionPrefix={buildSectionPrefix(1)} />
          </View>
        }
        placeholder={<SkeletonLoader style={styles.card} />}
        onEndReached={useLatestSeriesPages()}
      />
    </SubTabScreen>
  );
}

/** Invites to keep what is new on the device's home screen. */
function NewSeriesWidgetBanner() {
  const banner = useWidgetBanner({option: WIDGET_BANNER_OPTIONS.NEW_SUB, place: PLACE});
  // An effect event reads the latest banner without being a dependency; otherwise a new banner
  // object on a render could log the same showing again.
  const report = useEffectEvent(() => banner.logBannerShown());
  useEffect(() => {
    // Logs once for each change from hidden to visible, not for each render.
    if (banner.isVisible) report();
  }, [banner.isVisible]);
  return banner.isVisible && <WidgetBanner onAdd={banner.handleAdd} onClose={banner.handleClose} />;
}

/** The mark of unseen series goes with the visit. */
function useComingSoonSeen() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const series = useAppSelector(selectorComingSoonSeries);
  useEffect(() => {
    // Series that arrive during the visit are acknowledged as well, and those that arrive while
    // another screen has focus wait for the next visit. The ids sent are the entries' own id, not
    // the videoId used for the filter above.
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
    card: {height: verticalScale(380), marginBottom: verticalScale(16)},
  });

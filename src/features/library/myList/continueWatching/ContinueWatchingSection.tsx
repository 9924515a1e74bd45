import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {CardRow} from '#/features/catalogue/rows/CardRow';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {selectContinueWatchingSeries, selectWatchedSeries} from '../../history/continueWatchingSeries';
import {useWatchHistoryPages} from '../../history/useWatchHistoryPages';
import {getMultiSeriesCardSize, MultiSeriesCard} from './MultiSeriesCard';
import {SingleSeriesCard} from './SingleSeriesCard';

const LIST = {place: 'my_list_continue_watching', section: 'My List'};
const TEST_ID = 'my_list_continue_watching_book';

/** What the viewer has begun, the latest first, on top of My List. */
export function ContinueWatchingSection() {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const size = useStyles(getMultiSeriesCardSize);
  const series = useAppSelector(selectContinueWatchingSeries);
  const [only, another] = useSeriesCards(useAppSelector(selectWatchedSeries)) ?? [];
  const fetchMore = useWatchHistoryPages();
  if (!series?.length) return null;
  return (
    <View style={styles.section}>
      <CustomText
        role="heading"
        text={t('sectionsContinueWatching')}
        type={EText.Title2Bold}
        color={theme.textPrimary}
        addStyles={styles.title}
      />
      {only && !another ? (
        <View style={styles.single}>
          <SingleSeriesCard {...LIST} item={only} index={0} testID={`${TEST_ID}_1`} />
        </View>
      ) : (
        <CardRow
          {...LIST}
          id="my_list_continue_watching"
          series={series}
          renderCard={card => <MultiSeriesCard {...card} />}
          size={size}
          leadingInset={horizontalScale(16)}
          testIDPrefix={TEST_ID}
          onEndReached={fetchMore}
        />
      )}
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    section: {marginBottom: verticalScale(26)},
    title: {paddingHorizontal: horizontalScale(16), marginBottom: verticalScale(12)},
    single: {paddingHorizontal: horizontalScale(16)},
  });

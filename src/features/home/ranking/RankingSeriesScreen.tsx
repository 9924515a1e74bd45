import {useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {FlashList, type FlashListRef} from '@shopify/flash-list';

import {EText} from '#/core/constants/enumerations/EText';
import {type SectionItem} from '#/core/records/SectionItem';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {TopChartRanking} from '#/features/catalogue/cards/TopChartRanking';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useNavigationBarInset} from '#/ui/dimensions/useNavigationBarInset';
import {buildBookTestID, buildSectionPrefix} from '#/ui/format/testIds';
import {useRetainedScrollIndex} from '#/ui/lists/useRetainedScrollIndex';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useSectionItems} from '../document/useSectionItems';
import {SubTabPlaceholder} from '../frame/SubTabPlaceholder';
import {SubTabScreen} from '../frame/SubTabScreen';
import {useFeedScrollToTop} from '../frame/useFeedScrollToTop';
import {useFocusRoom} from '../frame/useFocusRoom';
import {RankingSeriesSkeleton} from './RankingSeriesSkeleton';

const COLUMNS = {compact: 2, medium: 3, expanded: 3, large: 3};
const TEST_ID_PREFIX = buildSectionPrefix(1);

/** Home's chart, as a grid. */
export function RankingSeriesScreen() {
  const {t} = useTranslation();
  const {items = [], onEndReached} = useSectionItems('top_chart');
  const list = useRef<FlashListRef<SectionItem>>(null);
  const {contentScreenSize, layoutBasis} = useDimensions();
  const numColumns = COLUMNS[contentScreenSize];
  const styles = useStyles(createStyles, useNavigationBarInset().bottomInset);
  const {getRetainedScrollProps} = useRetainedScrollIndex({listRef: list, layoutBasis});
  const focusRoom = useFocusRoom();
  useFeedScrollToTop(list);
  return (
    <SubTabScreen name="sub_ranking">
      <FlashList
        key={`ranking-series-${contentScreenSize}`}
        ref={list}
        data={items}
        numColumns={numColumns}
        keyExtractor={({videoId}) => videoId}
        renderItem={({item, index}) => (
          <View style={styles.cell}>
            <TopChartRanking
              series={item}
              index={index}
              testID={buildBookTestID(TEST_ID_PREFIX, index, items.length)}
            />
          </View>
        )}
        {...getRetainedScrollProps(items.length, {remountKey: contentScreenSize, columnsPerRow: numColumns})}
        ListHeaderComponent={
          <CustomText
            text={t('sectionsTopChart2')}
            type={EText.Title1Bold}
            color={theme.textOnColor}
            addStyles={styles.title}
          />
        }
        ListFooterComponent={
          items.length > 0 ? undefined : (
            <SubTabPlaceholder>
              <RankingSeriesSkeleton numColumns={numColumns} />
            </SubTabPlaceholder>
          )
        }
        onEndReached={onEndReached}
        onEndReachedThreshold={1}
        overrideProps={focusRoom}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
    </SubTabScreen>
  );
}

const createStyles = (bottomInset: number) =>
  StyleSheet.create({
    title: {marginBottom: verticalScale(12)},
    cell: {paddingRight: horizontalScale(6)},
    content: {
      paddingTop: verticalScale(24),
      paddingBottom: bottomInset + verticalScale(24),
      paddingLeft: horizontalScale(16),
      paddingRight: horizontalScale(10),
    },
  });

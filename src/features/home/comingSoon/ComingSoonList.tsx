import {useRef} from 'react';
import {FlatList, type StyleProp, type ViewStyle} from 'react-native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {openSeries} from '#/navigation/openSeries';
import {selectListedComingSoonSeries} from '#/state/home/mainScreenSelectors';
import {buildBookTestID} from '#/ui/format/testIds';
import {SideSwipeArea} from '#/ui/lists/SideSwipeArea';
import {useStyles} from '#/ui/styles/useStyles';

import {ComingSoonBlock} from './ComingSoonBlock';
import {useComingSoonDescription} from './useComingSoonDescription';
import {useEngagementFirst} from './useEngagementFirst';

const PLACE = 'coming_soon';

type Props = {addStyles?: StyleProp<ViewStyle>; testIdSectionPrefix?: string};

/** The series about to come out, in a row. */
export function ComingSoonList({addStyles, testIdSectionPrefix}: Props) {
  const series = useAppSelector(selectListedComingSoonSeries);
  const contentStyle = useStyles(createContentStyle);
  const list = useRef<FlatList<SeriesRecord>>(null);
  const {present, modals} = useComingSoonDescription();
  const askBefore = useEngagementFirst(PLACE);
  if (series.length === 0) return null;

  function open(item: SeriesRecord, index: number) {
    if (item.isPrePremiere) {
      openSeries({series: item, place: PLACE, section: PLACE, index});
      return;
    }
    const event = {place: PLACE, id: 'description', source: PLACE};
    AnalyticsModule.getInstance().logEvent('section_shown', event);
    present(item);
  }
  return (
    <>
      <SideSwipeArea>
        <FlatList
          ref={list}
          horizontal
          nestedScrollEnabled
          data={series}
          keyExtractor={({videoId}) => videoId}
          renderItem={({item, index}) => (
            <ComingSoonBlock
              item={item}
              testID={testIdSectionPrefix && buildBookTestID(testIdSectionPrefix, index, series.length)}
              onPress={() => askBefore(() => open(item, index))}
              onFocus={() => list.current?.scrollToIndex({index, viewPosition: 0.5, animated: false})}
            />
          )}
          initialNumToRender={4}
          onScrollToIndexFailed={({index, averageItemLength}) =>
            list.current?.scrollToOffset({offset: index * averageItemLength, animated: false})
          }
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[contentStyle, addStyles]}
          testID={testIdSectionPrefix && 'coming_soon_list'}
        />
      </SideSwipeArea>
      {modals}
    </>
  );
}

const createContentStyle = () => ({paddingHorizontal: horizontalScale(16)});

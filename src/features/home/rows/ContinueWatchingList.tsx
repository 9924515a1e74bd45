/*
 * Feeds the viewer's watch history into a horizontal row and puts a progress mark on each card.
 * The card's look comes from the section's type, and reaching the row's end calls what the history
 * paging hook returns.
 */
import {useAppSelector} from '#/core/store/hooks';
import {WatchedProgress} from '#/features/catalogue/cards/WatchedProgress';
import {selectContinueWatchingSeries} from '#/features/library/history/continueWatchingSeries';
import {useWatchHistoryPages} from '#/features/library/history/useWatchHistoryPages';
import {selectorSeriesFetching} from '#/state/catalogue/seriesSelectors';

import {type HomeRow} from './HomeRow';
import {SeriesHorizontalList} from './SeriesHorizontalList';
import {useRowLook} from './useRowLook';

/** What the viewer has begun, the latest first. */
export function ContinueWatchingList({row}: {row: HomeRow}) {
  const {renderCard} = useRowLook(row.section.sectionType);
  const series = useAppSelector(selectContinueWatchingSeries);
  // A missing list with no fetch running counts as failed. An empty list is truthy, so it doesn't.
  const hasFailed = useAppSelector(state => !series && !selectorSeriesFetching(state));
  // The paging hook is called inside the JSX, so it must stay in a part that every render reaches.
  return (
    <SeriesHorizontalList
      row={row}
      series={series}
      hasFailed={hasFailed}
      renderCard={card => renderCard({...card, children: <WatchedProgress seriesId={card.item.videoId} />})}
      onEndReached={useWatchHistoryPages()}
    />
  );
}

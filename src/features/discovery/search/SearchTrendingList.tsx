import {useEffect, useState} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {shuffleArray} from '#/core/lists/shuffleArray';
import {EMPTY_LIST} from '#/core/store/emptyList';
import {useAppSelector} from '#/core/store/hooks';
import {ListPlaceholder} from '#/features/catalogue/grid/ListPlaceholder';
import {selectorLocalizedTopChartByPeriod} from '#/state/home/mainScreenSelectors';

import {FoundSeriesList} from './FoundSeriesList';
import {SearchSpinner} from './SearchSpinner';

/** This week's chart, in another order each time. */
export function SearchTrendingList({place, activeCategory}: {place: string; activeCategory: string}) {
  const chart = useAppSelector(selectorLocalizedTopChartByPeriod)?.weekly ?? EMPTY_LIST;
  const [shown, setShown] = useState(() => ({chart, series: shuffleArray(chart)}));
  if (shown.chart !== chart) setShown({chart, series: shuffleArray(chart)});

  const count = chart.length;
  useEffect(() => {
    if (count === 0) return;
    AnalyticsModule.getInstance().logEvent('question_shown', {
      place,
      id: 'Search',
      option: String(count),
      type: 'Trending',
    });
  }, [count, place]);
  if (count === 0)
    return (
      <ListPlaceholder>
        <SearchSpinner />
      </ListPlaceholder>
    );
  return <FoundSeriesList series={shown.series} activeCategory={activeCategory} />;
}

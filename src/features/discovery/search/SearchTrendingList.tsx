import {useEffect, useState} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {shuffleArray} from '#/core/lists/shuffleArray';
import {EMPTY_LIST} from '#/core/store/emptyList';
import {useAppSelector} from '#/core/store/hooks';
import {ListPlaceholder} from '#/features/catalogue/grid/ListPlaceholder';
import {selectorLocalizedTopChartByPeriod} from '#/state/home/mainScreenSelectors';

import {FoundSeriesList} from './FoundSeriesList';
import {NothingFound} from './NotFound';
import {SearchSpinner} from './SearchSpinner';

/** This week's chart, in another order each time. */
export function SearchTrendingList({place, activeCategory}: {place: string; activeCategory: string}) {
  const charts = useAppSelector(selectorLocalizedTopChartByPeriod);
  const chart = charts?.weekly ?? EMPTY_LIST;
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
  if (!charts)
    return (
      <ListPlaceholder>
        <SearchSpinner />
      </ListPlaceholder>
    );
  if (count === 0) return <NothingFound />;
  return <FoundSeriesList series={shown.series} activeCategory={activeCategory} />;
}

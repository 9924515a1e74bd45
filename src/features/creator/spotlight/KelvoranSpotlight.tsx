import {useAppSelector} from '#/core/store/hooks';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {selectorKelvoranFailedAttempts} from '#/state/creator/kelvoranSelectors';

import {useKelvoranChannel} from '../series/useKelvoranChannel';
import {SpotlightCarousel} from './SpotlightCarousel';
import {SpotlightPlaceholder} from './SpotlightPlaceholder';

/** The creator's series among Home's rows. */
export function KelvoranSpotlight() {
  const {isAvailable, isLoading, carousel, todayKey} = useKelvoranChannel();
  const series = useSeriesCards(carousel);
  const isLate = useAppSelector(selectorKelvoranFailedAttempts) > 0;
  // It may take long now: no gap among the rows meanwhile.
  if (isAvailable && isLoading && !isLate) return <SpotlightPlaceholder />;
  if (!isAvailable || series.length === 0) return null;
  // Other series begin with their first.
  const key = series.map(({videoId}) => videoId).join();
  return <SpotlightCarousel key={key} series={series} todayKey={todayKey} />;
}

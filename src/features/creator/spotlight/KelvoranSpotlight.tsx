import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';

import {useKelvoranChannel} from '../series/useKelvoranChannel';
import {SpotlightCarousel} from './SpotlightCarousel';
import {SpotlightPlaceholder} from './SpotlightPlaceholder';

/** The creator's series among Home's rows. */
export function KelvoranSpotlight() {
  const {isAvailable, isLoading, carousel, todayKey} = useKelvoranChannel();
  const series = useSeriesCards(carousel);
  if (isAvailable && isLoading) return <SpotlightPlaceholder />;
  if (!isAvailable || series.length === 0) return null;
  // Other series begin with their first.
  const key = series.map(({videoId}) => videoId).join();
  return <SpotlightCarousel key={key} series={series} todayKey={todayKey} />;
}

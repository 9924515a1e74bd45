import {EBadgeSurface} from '#/ui/media/posterBadges';

import {HomePoster} from '../cards/HomePoster';
import {type SeriesCardProps} from '../cards/SeriesCard';

export const RefreshGoldenItem = (card: SeriesCardProps) => (
  <HomePoster {...card} badgeSurface={EBadgeSurface.EarlyAccessSection} />
);

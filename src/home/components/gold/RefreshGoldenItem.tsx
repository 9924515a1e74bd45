import {EBadgeSurface} from '#/ui/media/posterBadges';

import {RefreshPosterItem} from '../cards/RefreshPosterItem';
import {type SeriesCardProps} from '../cards/SeriesCard';

export const RefreshGoldenItem = (props: SeriesCardProps) => (
  <RefreshPosterItem {...props} badgeSurface={EBadgeSurface.EarlyAccessSection} />
);

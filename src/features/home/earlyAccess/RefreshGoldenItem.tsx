import {HomePoster} from '#/features/catalogue/cards/HomePoster';
import {type SeriesCardProps} from '#/features/catalogue/cards/SeriesCardProps';
import {EBadgeSurface} from '#/ui/media/badgeRules';

export const RefreshGoldenItem = (card: SeriesCardProps) => (
  <HomePoster {...card} badgeSurface={EBadgeSurface.EarlyAccessSection} />
);

import {isPosterBadgesRedesignEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type EBadgeSurface} from '#/ui/media/badgeRules';
import {type BadgeSize} from '#/ui/media/PosterBadge';

import {CornerIcon} from './CornerIcon';
import {type BadgedSeries, SeriesBadges} from './SeriesBadges';

type Props = {
  item: BadgedSeries;
  /** Of the cover below; the corner icon follows it. */
  coverWidth: number;
  surface?: EBadgeSurface;
  badgeSize?: BadgeSize;
};

/** What a classic card lays over its cover: badges, or the older single icon. */
export const BulletPoster = ({item, coverWidth, surface, badgeSize}: Props) =>
  isPosterBadgesRedesignEnabled() ? (
    <SeriesBadges item={item} surface={surface} size={badgeSize} />
  ) : (
    <CornerIcon item={item} coverWidth={coverWidth} surface={surface} />
  );

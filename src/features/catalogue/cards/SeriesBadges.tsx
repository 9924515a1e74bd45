/*
 * Decides whether a series shows badges at all, then hands its facts to PosterBadges, which draws
 * them. The onboarding series can be hidden here, unless the caller has named the badges itself.
 */
import {useAppSelector} from '#/core/store/hooks';
import {selectorOnboardingSeriesId} from '#/state/profile/userSelectors';
import {EBadgeSurface, type EPosterBadge} from '#/ui/media/badgeRules';
import {type BadgeLook, type BadgeSize} from '#/ui/media/PosterBadge';
import {PosterBadges} from '#/ui/media/PosterBadges';

import {isKelvoranChannelSeries} from '../series/isKelvoranChannelSeries';
import {isOnboardingSeriesBadgeHidden} from './isOnboardingSeriesBadgeHidden';
import {type SeriesCard} from './SeriesCard';

/** What badges tell of a series. */
export type BadgedSeries = Pick<
  SeriesCard,
  'videoId' | 'byteVideoLangs' | 'isExclusive' | 'isGoldExclusive' | 'isPrePremiere' | 'newUntil'
>;

type Props = {
  item: BadgedSeries;
  /**
   * Besides being passed on, it decides whether the channel is looked up: with a surface other
   * than EarlyAccessSection, or none, isKelvoran is false.
   */
  surface?: EBadgeSurface;
  look?: BadgeLook;
  size?: BadgeSize;
  /** Drawn as they are; without them the rules choose. */
  badges?: readonly EPosterBadge[];
};

/** The badges of a series on its poster. */
export function SeriesBadges({item, surface, look, size, badges}: Props) {
  // Read before the early return, since hooks must run in the same order on each render.
  const onboardingSeriesId = useAppSelector(selectorOnboardingSeriesId);
  // An empty list counts as given badges too, so it skips this check.
  if (!badges && isOnboardingSeriesBadgeHidden(item, onboardingSeriesId)) return null;
  return (
    <PosterBadges
      videoId={item.videoId}
      byteVideoLangs={item.byteVideoLangs}
      isExclusive={item.isExclusive}
      isGoldExclusive={item.isGoldExclusive}
      isPrePremiere={item.isPrePremiere}
      isKelvoran={surface === EBadgeSurface.EarlyAccessSection && isKelvoranChannelSeries(item.videoId)}
      surface={surface}
      look={look}
      size={size}
      badges={badges}
    />
  );
}

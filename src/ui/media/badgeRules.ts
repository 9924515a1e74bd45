/** What a poster's corner can say about its series. */
export const EPosterBadge = {
  Dubbed: 'dubbed',
  EarlyAccess: 'earlyAccess',
  New: 'new',
  Trending: 'trending',
  Exclusive: 'exclusive',
  Kelvoran: 'kelvoran',
} as const;
export type EPosterBadge = (typeof EPosterBadge)[keyof typeof EPosterBadge];

/** Where a poster stands. */
export const EBadgeSurface = {
  Default: 'default',
  TopChart: 'topChart',
  Exclusives: 'exclusives',
  Categories: 'categories',
  NewTab: 'newTab',
  EarlyAccessSection: 'earlyAccessSection',
} as const;
export type EBadgeSurface = (typeof EBadgeSurface)[keyof typeof EBadgeSurface];

const {Dubbed, EarlyAccess, New, Trending, Exclusive, Kelvoran} = EPosterBadge;

export const ALLOWED_BADGES_BY_SURFACE: Readonly<Record<EBadgeSurface, readonly EPosterBadge[]>> = {
  default: [Dubbed, EarlyAccess, New, Trending, Exclusive],
  topChart: [Dubbed, EarlyAccess, New, Exclusive],
  exclusives: [Dubbed, EarlyAccess, New, Trending],
  categories: [Dubbed, EarlyAccess, New, Exclusive],
  newTab: [],
  earlyAccessSection: [EarlyAccess, Kelvoran, Exclusive],
};

export type BadgeFacts = {
  isDubbed?: boolean;
  isExclusive?: boolean;
  isGoldExclusive?: boolean;
  isPrePremiere?: boolean;
  isKelvoran?: boolean;
  isNew?: boolean;
  isTrending?: boolean;
  surface?: EBadgeSurface;
};

/** The badges of one poster, the most important first. */
export function getPosterBadges({surface = EBadgeSurface.Default, ...facts}: BadgeFacts) {
  const isExclusive = facts.isExclusive || facts.isGoldExclusive;
  const candidates: [EPosterBadge, boolean | undefined][] = [
    [Dubbed, facts.isDubbed],
    [Kelvoran, facts.isKelvoran && (facts.isPrePremiere || isExclusive)],
    [EarlyAccess, facts.isPrePremiere],
    [New, facts.isNew],
    [Trending, facts.isTrending],
    [Exclusive, isExclusive],
  ];
  // A surface that comes as data may be one that this version doesn't know.
  const allowed = ALLOWED_BADGES_BY_SURFACE[surface] ?? ALLOWED_BADGES_BY_SURFACE.default;
  return candidates
    .filter(([badge, applies]) => applies && allowed.includes(badge))
    .map(([badge]) => badge)
    .slice(0, surface === EBadgeSurface.EarlyAccessSection ? 1 : 2);
}

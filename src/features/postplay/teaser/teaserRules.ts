import {ONE_DAY_IN_MS} from '#/core/constants/time';
import {
  EExclusiveTeaserGroup,
  type ExclusiveTeaserRecord,
  type ExclusiveTeaserRelease,
} from '#/core/records/ExclusiveTeaserRecord';
import {getPendingExclusiveTeaser} from '#/state/catalogue/exclusiveTeaserRules';

const RELEASE_DELAY_MS = 7 * ONE_DAY_IN_MS;

type Finale = {
  teaser: ExclusiveTeaserRecord | null;
  seriesId: string;
  /** It has a continuation, and the viewer watched what that continues. */
  isContinued: boolean;
  isTestArm: boolean;
  /** What other devices know has been read. */
  isAccountRestored: boolean;
  now: number;
};

/** What a finished series starts: a group for the viewer, once, and the wait for its continuation, one at a time. */
export function decideFinale({teaser, seriesId, isContinued, isTestArm, isAccountRestored, now}: Finale): {
  group?: EExclusiveTeaserGroup;
  release?: ExclusiveTeaserRelease;
} {
  if (!isContinued || (!teaser && !isAccountRestored)) return {};
  const assigned = isTestArm ? EExclusiveTeaserGroup.Test : EExclusiveTeaserGroup.Control;
  const starts =
    (teaser?.group ?? assigned) === EExclusiveTeaserGroup.Test &&
    !teaser?.releases[seriesId] &&
    !getPendingExclusiveTeaser(teaser?.releases, now);
  return {
    ...(!teaser && {group: assigned}),
    ...(starts && {release: {finishedAt: now, releaseAt: now + RELEASE_DELAY_MS}}),
  };
}

/** Once after the finale, while the continuation is still to come. */
export function isTeaserStepDue(teaser: ExclusiveTeaserRecord | null, seriesId: string, now: number) {
  const release = teaser?.releases[seriesId];
  return (
    teaser?.group === EExclusiveTeaserGroup.Test &&
    release !== undefined &&
    !release.shownAt &&
    release.releaseAt > now
  );
}

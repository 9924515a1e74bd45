import {type ExclusiveTeaserRecord, type ExclusiveTeaserRelease} from '#/core/records/ExclusiveTeaserRecord';

type Releases = ExclusiveTeaserRecord['releases'];

/** The first release that is still to come. */
export function getPendingExclusiveTeaser(releases: Releases | undefined, now: number) {
  const pending = Object.entries(releases ?? {}).find(([, {releaseAt}]) => releaseAt > now);
  return pending ? {seriesId: pending[0], release: pending[1]} : null;
}

export const isExclusiveContinuationOut = (release: ExclusiveTeaserRelease | null, now: number) =>
  release !== null && release.releaseAt <= now;

/** The first continuation that is out and was never opened. */
export function getUnopenedContinuationId(releases: Releases | undefined, now: number) {
  const isUnopened = ({releaseAt, openedAt}: ExclusiveTeaserRelease) => releaseAt <= now && !openedAt;
  return Object.entries(releases ?? {}).find(([, release]) => isUnopened(release))?.[0] ?? null;
}

/** On the viewer's own calendar. */
export const isExclusiveReleaseDay = ({releaseAt}: ExclusiveTeaserRelease, now: number) =>
  new Date(releaseAt).toDateString() === new Date(now).toDateString();

/** The device's record with what the account's stored copy knows besides. */
export function mergeExclusiveTeaser(
  local: ExclusiveTeaserRecord | null,
  remote: ExclusiveTeaserRecord | null | undefined,
): ExclusiveTeaserRecord | null {
  if (!remote || !local) return remote ?? local;
  const releases: Releases = {...remote.releases};
  for (const [seriesId, release] of Object.entries(local.releases))
    releases[seriesId] = {...releases[seriesId], ...release};
  return {...local, releases};
}

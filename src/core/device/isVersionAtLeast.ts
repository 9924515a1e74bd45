export function isVersionAtLeast(version: string, major: number, minor = 0) {
  const [ownMajor = 0, ownMinor = 0] = version.split('.').map(Number);
  if (!Number.isFinite(ownMajor) || !Number.isFinite(ownMinor)) return false;
  return ownMajor > major || (ownMajor === major && ownMinor >= minor);
}

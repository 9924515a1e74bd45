/** The entry whose key the first fitting candidate contains; of several the one with the longest key. */
export function findPhKeyMatch<Value>(
  entries: Readonly<Record<string, Value>> | undefined,
  candidates: readonly (string | null | undefined)[],
): [key: string, value: Value] | undefined {
  for (const candidate of candidates) {
    if (!candidate) continue;
    const [longest] = Object.entries(entries ?? {})
      .filter(([key]) => candidate.includes(key))
      .sort(([one], [other]) => other.length - one.length);
    if (longest) return longest;
  }
  return undefined;
}

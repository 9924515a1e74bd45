// The phone's JavaScript engine lacks some of what Node's has.
const missing = [
  [Array.prototype, 'toSorted'],
  [Object, 'groupBy'],
  [Map, 'groupBy'],
  [Promise, 'allSettled', 'any', 'try', 'withResolvers'],
  [Set.prototype, 'union', 'intersection', 'difference', 'isSubsetOf', 'isSupersetOf', 'isDisjointFrom'],
  [Intl, 'DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'],
  [globalThis, 'Iterator'],
];
for (const [owner, ...names] of missing) for (const name of names) delete owner[name];

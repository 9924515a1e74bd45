// The phone's JavaScript engine lacks some of what Node's has. What newer versions of Node bring besides, it has.
const missing = [
  [Array.prototype, 'toSorted'],
  [Object, 'groupBy'],
  [Map, 'groupBy'],
  [globalThis, 'Iterator', 'FinalizationRegistry'],
];
for (const [owner, ...names] of missing) for (const name of names) delete owner[name];

const known = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
for (const name of Object.getOwnPropertyNames(Intl)) if (!known.includes(name)) delete Intl[name];

function check([, flags]) {
  if (String(flags).includes('v')) throw new SyntaxError('Invalid regular expression: Invalid flags');
}
globalThis.RegExp = new Proxy(RegExp, {
  apply(target, self, args) {
    check(args);
    return Reflect.apply(target, self, args);
  },
  construct(target, args, newTarget) {
    check(args);
    return Reflect.construct(target, args, newTarget);
  },
});

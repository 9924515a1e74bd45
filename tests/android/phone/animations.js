const reanimatedFlags = require('react-native-reanimated/src/featureFlags/staticFlags.json');
const workletsFlags = require('react-native-worklets/src/featureFlags/staticFlags.json');
const anyModule = require('./anyModule');

// The thread that animates stands still: a shared value keeps what it began with.
globalThis.__workletsModuleProxy = anyModule({getStaticFeatureFlag: name => workletsFlags[name]}, method =>
  method.startsWith('create') ? {} : undefined,
);
globalThis.__reanimatedModuleProxy = anyModule(
  {getStaticFeatureFlag: name => reanimatedFlags[name], getSettledUpdates: () => []},
  () => undefined,
);

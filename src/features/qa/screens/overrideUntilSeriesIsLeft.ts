import {
  clearAllConfigOverrides,
  getAlternativeConfigsSummary,
  setConfigOverride,
} from '#/core/storage/configOverrides';
import {isSeriesStackActive} from '#/navigation/isSeriesStackActive';
import {navigationRef} from '#/navigation/Navigation';

type Overrides = Readonly<Record<string, string | undefined>>;

let restore: (() => void) | undefined;

/** Undefined takes an override away. */
function putInForce(changes: Overrides) {
  const {configs} = getAlternativeConfigsSummary();
  clearAllConfigOverrides();
  for (const [key, text] of Object.entries({...configs, ...changes}))
    if (text !== undefined) setConfigOverride(key, text);
}

/** Shows what follows a series as another configuration would have it. Back on the tabs the viewer's own counts. */
export function overrideUntilSeriesIsLeft(overrides: Record<string, string>) {
  restore?.();
  const {configs} = getAlternativeConfigsSummary();
  const before = Object.fromEntries(Object.keys(overrides).map(key => [key, configs[key]]));
  putInForce(overrides);

  let hasBegun = false;
  const stopListening = navigationRef.addListener('state', () => {
    hasBegun ||= isSeriesStackActive();
    if (hasBegun && !isSeriesStackActive()) restore?.();
  });
  restore = () => {
    restore = undefined;
    stopListening();
    putInForce(before);
  };
}

import {type ComponentType, startTransition, useEffect, useState} from 'react';

import {getRetryDelay} from '#/core/network/getRetryDelay';
import {clock} from '#/platform/clock/clock';

import {ScreenLoader} from './ScreenLoader';

type Loading = {isLoaded: () => boolean; preload: () => Promise<void>};
type LazyComponent<Props> = ComponentType<Props> & Loading;

/** Its code comes from the network in a browser, which may be away for a while. */
async function loadPatiently<Component>(load: () => Promise<Component>, failures = 0): Promise<Component> {
  try {
    return await load();
  } catch {
    await clock.sleep(getRetryDelay(failures + 1));
    return loadPatiently(load, failures + 1);
  }
}

/** For what has to wait for a component's code; most components bring theirs along. A screen is drawn before all else. */
export function useIsLoaded(component: object, isScreen = false) {
  const loading = 'preload' in component ? (component as Loading) : undefined;
  const [isLoaded, setIsLoaded] = useState(() => loading?.isLoaded() ?? true);
  useEffect(() => {
    const show = () => setIsLoaded(true);
    if (!isLoaded) void loading?.preload().then(() => (isScreen ? show() : startTransition(show)));
  }, [isLoaded, isScreen, loading]);
  return isLoaded;
}

/**
 * React's own lazy components keep the viewer waiting for at least 0.3 s, loaded or not. These are drawn
 * at once when their code is there.
 */
function lazyComponent<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Waiting: ComponentType,
  isScreen = false,
) {
  let Loaded: ComponentType<Props> | undefined;
  let loading: Promise<void> | undefined;
  const Lazy: LazyComponent<Props> = Object.assign(
    (props: Props) => (useIsLoaded(Lazy, isScreen) && Loaded ? <Loaded {...props} /> : <Waiting />),
    {
      isLoaded: () => Loaded !== undefined,
      preload: () =>
        (loading ??= loadPatiently(load).then(Component => {
          Loaded = Component;
        })),
    },
  );
  return Lazy;
}

const Nothing = () => null;

/** A modal, or a part of a screen, whose code is loaded when it is first drawn. */
export const lazyModal = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Waiting: ComponentType = Nothing,
) => lazyComponent(load, Waiting);

/** A screen that isn't needed for the app's first picture: its code is loaded when it is first opened. */
export const lazyScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazyComponent(load, ScreenLoader, true);

import {type ComponentType, Suspense} from 'react';

import {theme} from '#/core/theme/theme';

import {Loader} from './Loader';

/** For a lazily loaded screen: a loader stands in its place until its code is there. */
export const withSuspend = <Props extends object>(Screen: ComponentType<Props>) =>
  function SuspendedScreen(props: Props) {
    return (
      <Suspense fallback={<Loader bgColor={theme.bgPrimary} />}>
        <Screen {...props} />
      </Suspense>
    );
  };

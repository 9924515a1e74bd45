import {Suspense, useEffect, useState} from 'react';

import {useHasBeen} from '#/app/modals/useHasBeen';
import {selectorIsRemoteConfigInit} from '#/app/state/appSelectors';
import {selectorIsStartupModalOpen} from '#/app/state/startupModalManagerSelectors';
import {useAppSelector, useAppStore} from '#/core/store/hooks';

import {buildStartupModals} from './buildStartupModals';
import {runStartupModals} from './runStartupModals';
import {type StartupModalEntry} from './StartupModalEntry';
import {startupModals} from './startupModals';

/** Hosts the launch modals once configuration tells which ones there are. */
export const StartupModalManagerWrapper = () =>
  useAppSelector(selectorIsRemoteConfigInit) && <StartupModalHost />;

function StartupModalHost() {
  const store = useAppStore();
  // Later configuration waits for the next start.
  const [registry] = useState(() => buildStartupModals(startupModals));
  useEffect(() => runStartupModals(store, registry), [registry, store]);
  return registry.modals.map(modal => <StartupModal key={modal.name} {...modal} />);
}

function StartupModal({name, component: Modal}: StartupModalEntry) {
  const isNeeded = useHasBeen(useAppSelector(selectorIsStartupModalOpen(name)));
  return (
    isNeeded && (
      <Suspense fallback={null}>
        <Modal />
      </Suspense>
    )
  );
}

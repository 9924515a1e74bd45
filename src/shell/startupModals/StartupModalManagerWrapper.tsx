import {Suspense, useEffect, useState} from 'react';

import {useAppSelector, useAppStore} from '#/core/store/hooks';
import {useHasBeen} from '#/navigation/modals/useHasBeen';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorIsStartupModalOpen} from '#/state/app/startupModalManagerSelectors';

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

import {useEffect, useState} from 'react';

import {useAppDispatch, useAppSelector, useAppStore} from '#/core/store/hooks';
import {useHasBeen} from '#/navigation/modals/useHasBeen';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorIsAside} from '#/state/app/layers';
import {selectorIsStartupModalOpen} from '#/state/app/startupModalManagerSelectors';
import {closeStartupModal} from '#/state/app/startupModalManagerSlice';
import {AsideContext} from '#/ui/sheets/AsideContext';

import {features} from '../features';
import {buildStartupModals, type StartupModalEntry} from './buildStartupModals';
import {runStartupModals} from './runStartupModals';

const launchModals = features.flatMap(feature => feature.launchModals ?? []);

/** Hosts the launch modals once configuration tells which ones there are. */
export const StartupModalManagerWrapper = () =>
  useAppSelector(selectorIsRemoteConfigInit) && <StartupModalHost />;

function StartupModalHost() {
  const store = useAppStore();
  // Later configuration waits for the next start.
  const [registry] = useState(() => buildStartupModals(launchModals));
  useEffect(() => runStartupModals(store, registry), [registry, store]);
  return registry.modals.map(modal => <StartupModal key={modal.name} {...modal} />);
}

function StartupModal({name, component: Modal}: StartupModalEntry) {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(selectorIsStartupModalOpen(name));
  const isNeeded = useHasBeen(isOpen);
  const isAside = useAppSelector(selectorIsAside(name));
  return (
    isNeeded && (
      <AsideContext value={isAside}>
        <Modal isOpen={isOpen} onClose={end => dispatch(closeStartupModal({name, ...end}))} />
      </AsideContext>
    )
  );
}

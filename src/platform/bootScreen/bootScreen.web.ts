import type {BootScreen} from './bootScreen';

/** Part of the page, public/index.html. */
export const bootScreen: BootScreen = {
  hide: () => document.getElementById('boot-screen')?.remove(),
};

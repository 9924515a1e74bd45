import {hide, preventAutoHideAsync, setOptions} from 'expo-splash-screen';

/** What the platform shows before the app draws anything. It stays until it is hidden. */
export interface BootScreen {
  hide(): void;
}

setOptions({fade: true, duration: 200});
void preventAutoHideAsync();

export const bootScreen: BootScreen = {hide};

import {createAppStore} from './createAppStore';

/** The one store of the running app. Everything below the shell reaches it through `core/store/appStore`. */
export const {store, persistor} = createAppStore();

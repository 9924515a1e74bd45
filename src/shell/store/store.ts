// A build on local services may prepare the device before anything is read from it.
import '#/platform/services';

import {createAppStore} from './createAppStore';

/** The one store of the running app. Everything below the shell reaches it through `core/store/appStore`. */
export const {store} = createAppStore();

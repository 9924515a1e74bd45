import {type Store} from '@reduxjs/toolkit';
import {type PropsWithChildren} from 'react';
import {Provider} from 'react-redux';

/** For `render` and `renderHook`: what they draw finds the store. */
export const inStore = (store: Store) => ({
  wrapper: ({children}: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
});

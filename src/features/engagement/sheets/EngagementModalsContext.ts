import {createContext} from 'react';

import {engagementModals} from './engagementModals';

/** How components open the sheets. No provider is needed: the app has one host for all modals. */
export const EngagementModalsContext = createContext(engagementModals);

import {createContext} from 'react';

/** True around a prompt that a link has led past: it is out of sight, and comes back as it was. */
export const AsideContext = createContext(false);

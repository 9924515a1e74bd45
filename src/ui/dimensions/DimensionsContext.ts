import {createContext, use} from 'react';

import {getDimensionsInfo} from './DimensionsInfo';

export const DimensionsContext = createContext(getDimensionsInfo(0, 0));

/** The window's layout record; the same object until the window's size changes. */
export const useDimensions = () => use(DimensionsContext);

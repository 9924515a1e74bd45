import {type ReactNode} from 'react';

/** Browsers do it by themselves, and a press area would also take the taps on the field. */
export const KeyboardDismissArea = ({children}: {children: ReactNode}) => children;

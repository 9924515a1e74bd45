/** Android's lists leave a pull at their top to the sheet by themselves. */
export const keepPulls = (_sheet: object | null): (() => void) | undefined => undefined;

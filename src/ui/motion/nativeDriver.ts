/** The interface's thread runs animations of React Native by itself. */
export const useNativeDriver = true;

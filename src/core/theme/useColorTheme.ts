import {useColorScheme} from 'react-native';

import {theme} from './theme';

type ColorTheme = {theme: typeof theme; isDark: boolean};

// Kept apart from the hook, so that the record changes only with the system's scheme.
const inDark: ColorTheme = {theme, isDark: true};
const inLight: ColorTheme = {theme, isDark: false};

export const useColorTheme = () => (useColorScheme() === 'dark' ? inDark : inLight);

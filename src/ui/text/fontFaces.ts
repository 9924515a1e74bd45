import {type FontSource} from 'expo-font';

import {type EFont} from '#/core/constants/enumerations/EFont';

/** What is left to load at the app's start: nothing, the app's package registers all faces (app.json). */
export const fontFaces: Partial<Record<EFont, FontSource>> = {};

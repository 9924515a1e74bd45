/** The localisation documents to read with a series: the app language's and the English one. */
export const getLocalizationDocIds = (language: string) => [...new Set([language, 'en'])].filter(Boolean);

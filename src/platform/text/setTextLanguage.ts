/** Tells how words are divided and read aloud. Android goes by the device's languages. */
export const setTextLanguage = (_language: string) => {};

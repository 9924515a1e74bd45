const REGIONAL_IDS: Record<string, string | undefined> = {uk: 'uk-UA', fil: 'fil-PH'};

/** How the messaging service calls a language. */
export const getLocalizationIdForCustomerIO = (language: string) => REGIONAL_IDS[language] ?? language;

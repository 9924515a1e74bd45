import {AppConstants} from '#/core/constants/AppConstants';

/** The languages of the help centre, as they stand in its addresses. */
export const HELP_CENTER_LANGUAGES = ['en', 'pt-BR', 'fr', 'it', 'pl', 'es'] as const;

function findSegment(language: string) {
  const fits = (segment: string) =>
    segment.startsWith(language) || language.startsWith(segment.split('-')[0]!);
  return (language && HELP_CENTER_LANGUAGES.find(fits)) || 'en';
}

export const getHelpCenterUri = (language?: string | null) =>
  `${AppConstants.HELP_CENTER_BASE_URL}/${findSegment(language ?? '')}/`;

export const getFaqUri = (language: string) => getHelpCenterUri(language) + AppConstants.FAQ_COLLECTION_PATH;

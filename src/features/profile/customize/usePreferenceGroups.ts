/*
 * Builds the groups of options in display order and a lookup from an id to its title. The lookup
 * is filled from the same groups, so chips and summary use the same words.
 */
import {useTranslation} from 'react-i18next';

import {useAppSelector} from '#/core/store/hooks';
import {type TranslationKey} from '#/translations/TranslationKey';

import {
  PREFERENCE_ALL_ID,
  PREFERENCE_CONTENT_OPTIONS,
  PREFERENCE_STYLE_OPTIONS,
  selectGenreOptions,
} from './preferences';

/** What can be preferred, with its titles in the viewer's language. */
export function usePreferenceGroups() {
  const {t} = useTranslation();
  const genres = useAppSelector(selectGenreOptions);
  const translate = ({id, titleKey}: {id: string; titleKey: TranslationKey}) => ({id, title: t(titleKey)});
  const groups = [
    {title: t('preferencesContent'), options: PREFERENCE_CONTENT_OPTIONS.map(translate)},
    {title: t('preferencesStyle'), options: PREFERENCE_STYLE_OPTIONS.map(translate)},
    {title: t('preferencesGenre'), options: genres},
  ];
  const titles = new Map(groups.flatMap(({options}) => options.map(({id, title}) => [id, title] as const)));
  // Added after the groups are built, so this id can be named without being offered as a chip.
  titles.set(PREFERENCE_ALL_ID, t('preferencesAll'));
  return {groups, getTitle: (id: string) => titles.get(id)};
}

import {useTranslation} from 'react-i18next';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppSelector} from '#/core/store/hooks';
import {isRecentRelease} from '#/features/catalogue/releases/recentReleases';
import {selectorOrderedTagsByIds} from '#/features/catalogue/tags/visibleTags';
import {getServerNow} from '#/state/app/getServerNow';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {type BadgeItem} from './fitBadgesToWidth';

/** What is special about the series, then its tags. */
export function useBadges({releaseDate, byteVideoLangs, tags}: SeriesRecord): BadgeItem[] {
  const {t} = useTranslation();
  const language = useAppSelector(selectorLanguage);
  const isNew = useAppSelector(state => isRecentRelease(releaseDate, getServerNow(state)));
  const tagItems = useAppSelector(state => selectorOrderedTagsByIds(state, tags));
  const isDubbed = language !== 'en' && byteVideoLangs?.includes(language);
  const mark = (key: string, label: string) => ({key, label, compact: true, hasArrow: false});
  return [
    ...(isDubbed ? [mark('dubbed', t('dubbedBadge'))] : []),
    ...(isNew ? [mark('new', t('newTab'))] : []),
    ...tagItems.map(({tagSlug, title}) => ({
      key: tagSlug,
      label: title[language] || title.en || '',
      compact: false,
      hasArrow: true,
    })),
  ].filter(({label}) => label);
}

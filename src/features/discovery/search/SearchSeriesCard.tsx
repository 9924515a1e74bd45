import {type FocusEvent} from 'react-native';
import {useTranslation} from 'react-i18next';

import {PlayIcon} from '#/assets/icons/PlayIcon';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {type TranslationKey} from '#/translations/TranslationKey';
import {capitalizeEveryFirstLetter} from '#/ui/format/capitalizeEveryFirstLetter';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';

import {SeriesRow} from './SeriesRow';

type Props = {
  series: SeriesCard;
  /** In its list, from 0. */
  index: number;
  /** The key of the chosen category; empty for none. */
  activeCategory: string;
  onFocus?: (event: FocusEvent) => void;
};

const SHOWN_TAGS = 2;

/** The chosen category leads; what trends is no category of a series. */
function pickTags(titles: readonly string[], trending: string, category: string) {
  const tags = titles.filter(title => title !== trending && title !== 'Trending');
  const first = tags.includes(category) ? [category] : [];
  return [...first, ...tags.filter(title => title !== category)].slice(0, SHOWN_TAGS);
}

/** A series that was found. */
export function SearchSeriesCard({series, index, activeCategory, onFocus}: Props) {
  const {t} = useTranslation();
  const {horizontal} = useLayoutScale();
  const category = activeCategory ? t(activeCategory as TranslationKey) : '';
  return (
    <SeriesRow
      item={series}
      place="search"
      section="Search"
      index={index}
      fromSearch
      tags={pickTags(series.tagTitles, t('trendingTag'), category).map(capitalizeEveryFirstLetter)}
      testID={`search_book_${index + 1}`}
      onFocus={onFocus}
    >
      <PlayIcon width={30 * horizontal} opacity={0.8} />
    </SeriesRow>
  );
}

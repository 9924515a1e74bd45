import {useTranslation} from 'react-i18next';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppSelector} from '#/core/store/hooks';
import {selectorIsSeriesSaved} from '#/state/library/savedSelectors';

import {toggleSaved} from './toggleSaved';

type Options = {
  series?: Pick<SeriesRecord, 'videoId' | 'name'>;
  place: string;
  /** What both events say in place of "user", which stands for the viewer's own choice. */
  option?: string;
  disableMyListTooltip?: boolean;
};

/** For a button on a card that puts its series on My List, or takes it away. */
export function useSeriesBookmark({series, place, option, disableMyListTooltip}: Options) {
  const {t} = useTranslation();
  const isSaved = useAppSelector(state => selectorIsSeriesSaved(state, series?.videoId ?? ''));
  function toggleBookmark() {
    if (!series?.videoId) return;
    const said = option ?? (isSaved ? undefined : 'user');
    toggleSaved(
      series,
      {...(said && {option: said}), place},
      {disableMyListTooltip, toastTopOffset: 60, toastSubtitle: t('addedToMyListToastSubtitle')},
    );
  }
  return {isSaved, toggleBookmark};
}

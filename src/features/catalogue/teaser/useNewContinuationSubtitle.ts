import {useTranslation} from 'react-i18next';

import {useAppSelector} from '#/core/store/hooks';
import {
  selectorIsExclusiveReleaseDay,
  selectorUnopenedExclusiveContinuationId,
} from '#/state/catalogue/exclusiveTeaserSelectors';

/** What the card of a series says whose continuation is out and was never opened; null for all others. */
export function useNewContinuationSubtitle(seriesId: string | undefined) {
  const {t} = useTranslation();
  const isNew = useAppSelector(
    state => seriesId !== undefined && selectorUnopenedExclusiveContinuationId(state) === seriesId,
  );
  const isToday = useAppSelector(state => isNew && selectorIsExclusiveReleaseDay(state, seriesId!));
  if (!isNew) return null;
  return t(isToday ? 'exclusiveTeaserNewToday' : 'exclusiveTeaserExclusiveEpisodes');
}

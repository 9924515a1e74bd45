import {useAppSelector} from '#/core/store/hooks';
import {buildSearchFilters} from '#/features/catalogue/search/searchIndex';
import {selectorIncludeStageSeries} from '#/state/qa/cheatsSelectors';

type Options = Omit<Parameters<typeof buildSearchFilters>[0], 'includesStage'>;

/** They follow the configuration, which withdraws series while the app runs. */
export const useSearchFilters = (options: Options) =>
  useAppSelector(state => buildSearchFilters({...options, includesStage: selectorIncludeStageSeries(state)}));

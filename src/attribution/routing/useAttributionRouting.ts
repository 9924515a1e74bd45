import {useEffect} from 'react';

import {selectorPhKeys} from '#/catalogue/state/seriesSelectors';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selecterConversionData} from '#/profile/state/userSelectors';

import {routeConversionData} from './routeConversionData';

/** Leads to what a link or a campaign names, as soon as that is known. */
export function useAttributionRouting() {
  const dispatch = useAppDispatch();
  const record = useAppSelector(selecterConversionData);
  const phKeys = useAppSelector(selectorPhKeys);

  useEffect(() => {
    if (record) dispatch(routeConversionData(record));
  }, [dispatch, phKeys, record]);
}

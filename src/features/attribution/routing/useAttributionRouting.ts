import {useEffect} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorPhKeys} from '#/state/catalogue/seriesSelectors';
import {selecterConversionData} from '#/state/profile/userSelectors';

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

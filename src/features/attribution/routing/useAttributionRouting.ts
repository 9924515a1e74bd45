import {useEffect} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorPhKeys} from '#/state/catalogue/seriesSelectors';
import {selecterConversionData} from '#/state/profile/userSelectors';

import {isLinkedTabThere, routeConversionData} from './routeConversionData';

/** Leads to what a link or a campaign names, as soon as that is known. */
export function useAttributionRouting() {
  const dispatch = useAppDispatch();
  const record = useAppSelector(selecterConversionData);
  const phKeys = useAppSelector(selectorPhKeys);
  const isRemoteConfigInit = useAppSelector(selectorIsRemoteConfigInit);
  // One that the start had to go on without can come later.
  const isTabThere = useAppSelector(state => isLinkedTabThere(record, state));

  useEffect(() => {
    if (record) dispatch(routeConversionData(record));
  }, [dispatch, isRemoteConfigInit, isTabThere, phKeys, record]);
}

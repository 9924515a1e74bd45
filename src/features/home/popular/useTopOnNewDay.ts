import {type RefObject, useEffect, useRef} from 'react';
import {type FlashListRef} from '@shopify/flash-list';

import {useAppSelector} from '#/core/store/hooks';
import {selectorHomeScreenUpdatedAt} from '#/state/home/mainScreenSelectors';

/** A new day has a Home of its own: who comes back far down in yesterday's begins at the top. */
export function useTopOnNewDay<Item>(list: RefObject<FlashListRef<Item> | null>) {
  const day = useAppSelector(state => selectorHomeScreenUpdatedAt(state)?.slice(0, 10));
  const lastDay = useRef(day);
  useEffect(() => {
    if (lastDay.current && day !== lastDay.current)
      list.current?.scrollToOffset({offset: 0, animated: false});
    lastDay.current = day;
  }, [day, list]);
}

import {type RefObject, useEffect, useRef} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {selectorHomeScreenUpdatedAt} from '#/state/home/mainScreenSelectors';
import {type FeedList} from '#/ui/lists/useFeedScrollToTop';

/** A new day has a Home of its own: who comes back far down in yesterday's begins at the top. */
export function useTopOnNewDay(list: RefObject<FeedList | null>) {
  const day = useAppSelector(state => selectorHomeScreenUpdatedAt(state)?.slice(0, 10));
  const lastDay = useRef(day);
  useEffect(() => {
    if (lastDay.current && day !== lastDay.current)
      list.current?.scrollToOffset({offset: 0, animated: false});
    lastDay.current = day;
  }, [day, list]);
}

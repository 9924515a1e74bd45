import {type RefObject, useState} from 'react';
import {useScrollToTop} from '@react-navigation/native';
import {type FlashListRef} from '@shopify/flash-list';

import {isAndroidVersionLowerThan13} from '#/core/device/systemVersion';

export type FeedList = Pick<
  FlashListRef<unknown>,
  'getAbsoluteLastScrollOffset' | 'getFirstItemOffset' | 'scrollToOffset'
>;

/** A second press of the tab brings the list back to its top: softly from nearby, at once from far down. */
export function useFeedScrollToTop(list: RefObject<FeedList | null>) {
  const [target] = useState(() => ({
    current: {
      scrollToTop() {
        const {current} = list;
        if (!current) return;
        const isInHeader = current.getAbsoluteLastScrollOffset() <= current.getFirstItemOffset();
        current.scrollToOffset({offset: 0, animated: isInHeader || isAndroidVersionLowerThan13});
      },
    },
  }));
  useScrollToTop(target);
}

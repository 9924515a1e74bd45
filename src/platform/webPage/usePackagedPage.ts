import {useEffect, useState} from 'react';

import {isPackagedPage, readPackagedPage} from '../services';

/** The HTML text of a page that comes with the app: nothing until it is read. */
export function usePackagedPage(url: string) {
  const [page, setPage] = useState<{url: string; text: string}>();
  const isPackaged = isPackagedPage(url);
  useEffect(() => {
    let isWanted = isPackaged;
    if (isPackaged)
      void readPackagedPage(url).then(text => {
        if (isWanted) setPage({url, text});
      });
    return () => {
      isWanted = false;
    };
  }, [isPackaged, url]);
  return {isPackaged, text: page?.url === url ? page.text : undefined};
}

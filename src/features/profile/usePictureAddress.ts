import {useEffect, useState} from 'react';

import {findPicture} from '#/platform/services';

/** Where a picture of the image delivery network is loaded from. */
export function usePictureAddress(url: string) {
  const [found, setFound] = useState<{url: string; address: string}>();
  useEffect(() => {
    if (url) void findPicture(url).then(address => setFound({url, address}));
  }, [url]);
  return found?.url === url ? found.address : undefined;
}

import {useEffect, useState} from 'react';

import {videoDownloads} from '#/platform/downloads/videoDownloads';

/** What the device has left for downloads; nothing while, or where, it isn't known. Asked again when `used` changes. */
export function useFreeBytes(used: number) {
  const [free, setFree] = useState<number>();
  useEffect(() => {
    videoDownloads.getFreeBytes().then(setFree, () => undefined);
  }, [used]);
  return free;
}

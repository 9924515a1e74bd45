import {createRequest} from '#/core/store/createRequest';
import {renewWatchSeriesHistoryRequest} from '#/state/library/watchHistoryRequests';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';

import {readHistoryEntry} from './readHistoryEntry';

/** What is held may be of yesterday, and the viewer may have gone on watching on another device. */
export const renewWatchSeriesHistory = createRequest(
  renewWatchSeriesHistoryRequest,
  async (series, {getState}) => {
    const findHeld = () => selectorWatchHistoryById(getState(), series.videoId)?.updatedAt;
    const held = findHeld();
    const entry = await readHistoryEntry(series);
    // What was written meanwhile is newer, whatever the clocks say.
    return findHeld() === held ? entry : null;
  },
  {retries: false},
);

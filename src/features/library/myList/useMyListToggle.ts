import {useAppSelector} from '#/core/store/hooks';
import {selectorIsSeriesSaved} from '#/state/library/savedSelectors';

import {toggleSaved} from './toggleSaved';

export type MyListToggle = {
  /** Without it `toggle` does nothing. */
  videoId?: string;
  seriesName?: string;
  /** What the events say. */
  option?: string;
  place?: string;
};

/** For a button that puts a series on My List and takes it away again. */
export function useMyListToggle({videoId = '', seriesName = '', option = 'user', place}: MyListToggle) {
  const isSaved = useAppSelector(state => selectorIsSeriesSaved(state, videoId));
  function toggle() {
    const said = {...(!isSaved && {option}), ...(place && {place})};
    if (videoId) toggleSaved({videoId, name: seriesName}, said);
  }
  return {isSaved, toggle};
}

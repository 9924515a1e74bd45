import {useRef, useState} from 'react';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {retryFailedById} from '#/features/downloads/tasks/downloadTasks';
import {useDownloadEpisodes} from '#/features/downloads/tasks/useDownloadEpisodes';
import {clock} from '#/platform/clock/clock';

const NOTHING: ReadonlySet<string> = new Set();
/** After a drag the browser still tells of a tap. */
const TAP_FOLLOWS_MS = 80;

export type EpisodeSelection = ReturnType<typeof useEpisodeSelection>;

/** Which episodes the viewer has chosen, by taps and by drawing a finger across them. */
export function useEpisodeSelection(seriesId: string, episodes: readonly EpisodeRecord[]) {
  const {downloadEpisodes, nonSelectableIds} = useDownloadEpisodes(seriesId);
  const [chosen, setChosen] = useState(NOTHING);
  const drag = useRef<{selects: boolean; visited: Set<string>} | null>(null);
  const draggedAt = useRef(-Infinity);
  // An episode may have begun to load meanwhile.
  const selection = new Set([...chosen].filter(id => !nonSelectableIds.has(id)));

  function choose(id: string, isChosen: boolean) {
    setChosen(current => {
      const next = new Set(current);
      if (isChosen) next.add(id);
      else next.delete(id);
      return next;
    });
  }
  const isFailed = (id: string) => downloadEpisodes[id]?.status === 'failed';

  return {
    selection,
    clear: () => setChosen(NOTHING),
    toggleAll() {
      const free = episodes.map(({chapterId}) => chapterId).filter(id => !nonSelectableIds.has(id));
      setChosen(selection.size > 0 ? NOTHING : new Set(free));
    },
    canChooseAny: episodes.some(({chapterId}) => !nonSelectableIds.has(chapterId)),
    handlePress(id: string) {
      if (nonSelectableIds.has(id) || clock.monotonicNow() - draggedAt.current < TAP_FOLLOWS_MS) return;
      if (isFailed(id)) void retryFailedById(seriesId, id);
      else choose(id, !selection.has(id));
    },
    handleDragStart(id?: string) {
      drag.current = null;
      if (id === undefined || nonSelectableIds.has(id)) return;
      if (isFailed(id)) return void retryFailedById(seriesId, id);
      drag.current = {selects: !selection.has(id), visited: new Set([id])};
      choose(id, drag.current.selects);
    },
    handleDragUpdate(id?: string) {
      const {current} = drag;
      if (!current || id === undefined || nonSelectableIds.has(id) || current.visited.has(id)) return;
      current.visited.add(id);
      if (!isFailed(id)) choose(id, current.selects);
    },
    handleDragEnd() {
      drag.current = null;
      draggedAt.current = clock.monotonicNow();
    },
  };
}

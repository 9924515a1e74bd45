import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {type RootState} from '#/core/store/RootState';
import {findNote, findUntoldNote, forgetNote, notePlace} from '#/features/library/history/placeNotes';

/**
 * Notes on the device where the viewer is. The history learns that only when an episode pauses or ends, which a crash
 * or a closed page doesn't wait for.
 */
export const noteLastPlace = (
  state: RootState,
  seriesId: string,
  {chapterId, position: episodeNumber}: EpisodeListEntry,
  position: number,
) => notePlace(state, {seriesId, chapterId, episodeNumber, position});

export const forgetLastPlace = forgetNote;

/** Where the viewer was in the series, unless the history has heard of it since. */
export const findLastPlace = findNote;

/** The history must hear of it: few notes are kept. */
export const findPlaceElsewhere = findUntoldNote;

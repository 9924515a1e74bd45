import {type SeriesRecord} from '#/core/records/SeriesRecord';

type Liked = Pick<SeriesRecord, 'likes'>;

/** For sorting: the best liked comes first. */
export const byLikes = (one: Liked, other: Liked) => (other.likes ?? 0) - (one.likes ?? 0);

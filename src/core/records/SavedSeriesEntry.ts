import {key, or, type Shape, text} from '../documents/Shape';

/** `users/{uid}/savedSeries/{id}` */
export type SavedSeriesEntry = {id: string; addedAt: string};

/** `users/{uid}/likedSeries/{id}` */
export type LikedSeriesEntry = {id: string};

export const likedSeriesShape: Shape<LikedSeriesEntry> = {id: key};

export const savedSeriesShape: Shape<SavedSeriesEntry> = {id: key, addedAt: or(text, '')};

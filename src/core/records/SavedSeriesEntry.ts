/** `users/{uid}/savedSeries/{id}` */
export type SavedSeriesEntry = {id: string; addedAt: string};

/** `users/{uid}/likedSeries/{id}` */
export type LikedSeriesEntry = {id: string};

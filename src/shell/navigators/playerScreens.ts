// What plays video over the whole screen shares most of its code: one piece for a browser to load.
export {ExploreFeedScreen} from '#/features/discovery/explore/feed/ExploreFeedScreen';
export {HorizontalPlayerScreen} from '#/features/movies/player/HorizontalPlayerScreen';
export {OfflinePlayerScreen} from '#/features/player/offline/OfflinePlayerScreen';
export {ByteSeriesScreen} from '#/features/player/ByteSeriesScreen';

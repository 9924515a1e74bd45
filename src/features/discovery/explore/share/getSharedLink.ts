import {AppConstants} from '#/core/constants/AppConstants';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

/** Opens the series in the app, also when the app finds it in the clipboard. */
export const getSharedLink = ({deepLink, videoId}: Pick<SeriesRecord, 'deepLink' | 'videoId'>) =>
  deepLink || `${AppConstants.CLIPBOARD_LINK_PREFIXES[0]}/series/${encodeURIComponent(videoId)}`;

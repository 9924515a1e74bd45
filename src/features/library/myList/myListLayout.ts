import {moderateScale} from '#/core/scaling/scaling';

/** Where the lists begin below their headers. */
export const getMyListTop = (safeTop: number) =>
  safeTop + moderateScale(16) + moderateScale(36) + moderateScale(18);

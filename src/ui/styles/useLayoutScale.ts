import {horizontalScale, verticalScale} from '#/core/scaling/scaling';

import {useStyles} from './useStyles';

const getLayoutScale = () => ({horizontal: horizontalScale(1), vertical: verticalScale(1)});

/** The size of one design unit on each axis. */
export const useLayoutScale = () => useStyles(getLayoutScale);

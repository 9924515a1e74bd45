import {deviceHeight} from '#/core/scaling/scaling';

/** How far the column of actions stands from the bottom. */
export const getPlayerActionsBottom = () => 0.2 * deviceHeight;

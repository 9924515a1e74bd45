import {type DimensionValue} from 'react-native';

import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';

/** Numbers are design units; a text is a share of the parent. */
export type ControlSizes = {width?: DimensionValue; height?: number};

/** With `grows` a control gets higher when its text needs it. */
export const getControlSize = ({width, height}: ControlSizes, grows: boolean) => ({
  width: typeof width === 'number' ? horizontalScale(width) : width,
  maxWidth: CONTROL_MAX_WIDTH,
  ...(height !== undefined && {[grows ? 'minHeight' : 'height']: verticalScale(height)}),
});

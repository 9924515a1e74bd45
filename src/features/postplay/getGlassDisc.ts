import {horizontalScale} from '#/core/scaling/scaling';

import {GLASS} from './colors';

/** The look of a round button with an icon, `size` in design units. */
export function getGlassDisc(size: number) {
  const width = horizontalScale(size);
  return {
    ...GLASS,
    width,
    height: width,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: width / 2,
  } as const;
}

import {horizontalScale} from '#/core/scaling/scaling';

import {GLASS} from './colors';

/** Turns a text button into a disc for an icon. */
export function getRoundButton() {
  const size = horizontalScale(48);
  return {
    ...GLASS,
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 0,
    paddingHorizontal: 0,
    borderRadius: size / 2,
  } as const;
}

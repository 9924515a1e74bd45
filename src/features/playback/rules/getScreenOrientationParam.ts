/** The `screen_orientation` of player events. */
export const getScreenOrientationParam = (isHorizontalFormat: boolean): 'horizontal' | 'vertical' =>
  isHorizontalFormat ? 'horizontal' : 'vertical';

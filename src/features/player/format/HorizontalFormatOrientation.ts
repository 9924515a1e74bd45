import {useHorizontalFormatOrientation} from '#/features/playback/landscape/useHorizontalFormatOrientation';

/** Draws nothing: turns the phone with the player. */
export function HorizontalFormatOrientation() {
  useHorizontalFormatOrientation();
  return null;
}

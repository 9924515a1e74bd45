export const DESIGN_WIDTH = 375;
export const DESIGN_HEIGHT = 812;

/** A wider window is a large screen; a screen whose shorter side is below this is a phone. */
export const LARGE_SCREEN_MIN_WIDTH = 500;

/** For centred full-width blocks on large screens, through `horizontalScale`. */
export const ADAPTIVE_MAX_WIDTH = 450;
export const CONTROL_MAX_WIDTH = 600;
export const SHEET_MAX_WIDTH = 600;
export const CONTENT_MAX_WIDTH = 760;

/** The card of a sheet that opens over the landscape players. */
export const MOVIE_SHEET_WIDTH = 360;
export const MOVIE_SHEET_BOTTOM_INSET = 12;
export const MOVIE_SHEET_RADIUS = 20;

export const NAVIGATION_RAIL_WIDTH = 96;
export const NAVIGATION_RAIL_EXPANDED_WIDTH = 220;

/** For every modal window that opens over the player. */
export const PLAYER_SAFE_MODAL_ORIENTATIONS = ['portrait', 'portrait-upside-down', 'landscape'] as const;

/** Stands in for a picture that has no hash of its own. */
export const BLACK_BLURHASH = 'L00000fQfQfQfQfQfQfQfQfQfQfQ';

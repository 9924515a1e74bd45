/** For an address: without what may be asked or offered on the way. */
export const QUIET = 'c_enable_pq_form=false&c_exit_recs_skip=true&rcj_enable_movie_promotion={}';

/** For an address: the player's controls wait for slow machines. */
export const STEADY_CONTROLS = 'playerControlsHideTimeoutMs=600000';

/** The question for the player's format in its more menu, as events name it. */
export const FORMAT_QUESTION_PLACE = 'player_more';
export const FORMAT_QUESTION_ID = 'screen_orientation';

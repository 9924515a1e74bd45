/** An age-restricted series goes to no other screen before the viewer has confirmed. */
export const canCastEpisode = ({canPlay, isAgePending}: {canPlay: boolean; isAgePending: boolean}) =>
  canPlay && !isAgePending;

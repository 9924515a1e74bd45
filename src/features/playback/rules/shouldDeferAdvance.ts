type End = {isLast: boolean; isNextPlayable: boolean; isAppActive: boolean};

/** In the background only the next episode may follow by itself. */
export const shouldDeferAdvance = ({isLast, isNextPlayable, isAppActive}: End) =>
  !isAppActive && (isLast || !isNextPlayable);

type Finish = {
  isPending: boolean;
  isLandscape: boolean;
  isLandscapeLockAvailable: boolean;
  rotationTimedOut?: boolean;
};

/** The device still turns upright: what follows the player has to wait. */
export const isHorizontalFinishContentHidden = ({
  isPending,
  isLandscape,
  isLandscapeLockAvailable,
  rotationTimedOut = false,
}: Finish) => isPending && isLandscape && isLandscapeLockAvailable && !rotationTimedOut;

export const isHorizontalFinishReady = (finish: Finish) =>
  finish.isPending && !isHorizontalFinishContentHidden(finish);

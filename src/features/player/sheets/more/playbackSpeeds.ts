/** One for each mark of the speed slider, at equal distances. */
export const PLAYBACK_SPEEDS = [0.5, 0.75, 1, 1.25, 1.5, 2] as const;

export const getSpeedLabel = (speed: number) => `${Number.isInteger(speed) ? speed.toFixed(1) : speed}x`;

/** As events name it: double speed is the only whole number with a decimal. */
export const getSpeedOption = (speed: number) => (speed === 2 ? '2.0' : String(speed));

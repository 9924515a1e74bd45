import {ReduceMotion, type WithSpringConfig} from 'react-native-reanimated';

/** The kit's springs. Anything that springs takes one of these. */
export const springs = {
  /** Answers a finger: quick, with no bounce to speak of. */
  press: {damping: 26, stiffness: 420, mass: 0.8},
  /** Moves a plate, a thumb or a card to its place, with a hint of life. */
  move: {damping: 22, stiffness: 240, mass: 0.9},
  /** Brings in something that deserves notice. */
  enter: {damping: 15, stiffness: 170, mass: 0.9},
} satisfies Record<string, WithSpringConfig>;

/** For opacity, colour and other changes that move nothing: they stay under reduced motion. */
export const evenWhenReduced = {reduceMotion: ReduceMotion.Never};

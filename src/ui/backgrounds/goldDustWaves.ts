/*
 * Builds the plain data of the dust: random sparkles grouped into waves whose phases are a quarter
 * of a cycle apart. Nothing here draws or keeps state, so a new call gives a new pattern.
 */
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {random} from '#/platform/random/random';

type Sparkle = {id: string; cx: number; cy: number; r: number; haloOpacity: number};
export type DustWave = {
  id: number;
  /** Its phase in the cycle, from 0 up to 1. */
  offset: number;
  /** Half of the way that it travels. */
  rise: number;
  halfWidth: number;
  halfHeight: number;
  halo: number;
  particles: Sparkle[];
};

export const GOLD_DUST_LIFE_MS = 4800;

const WAVES = 4;
const SPARKLES = 11;
const SIZES = [1.4, 1.8, 2.2, 2.6, 3, 3.4, 4, 4.6, 5];
/**
 * Must equal the greatest of `SIZES`, since the margin around a wave is reckoned from it.
 */
const LARGEST_SIZE = 5;
const SMALLEST_DIAMETER = 1.2;

/** Chance decides where the sparkles are; the waves follow each other evenly. */
export function createGoldDustWaves(scale: number): DustWave[] {
  const phase = random();
  // Sparkles stop shrinking at 0.6 while the area goes on: scale 0.5 halves the radii but draws
  // sizes at 0.6.
  const sizeFactor = Math.max(scale, 0.6);
  const radiusX = horizontalScale(50 * scale);
  const radiusY = verticalScale(44 * scale);
  const halo = moderateScale(6);
  // Room for the largest sparkle and its halo on the very edge, which the SVG would otherwise cut
  // off.
  const margin = moderateScale(LARGEST_SIZE * sizeFactor) / 2 + halo;
  return Array.from({length: WAVES}, (_, id) => ({
    id,
    offset: (phase + id / WAVES) % 1,
    rise: verticalScale(9 * scale),
    halfWidth: radiusX + margin,
    halfHeight: radiusY + margin,
    halo,
    particles: Array.from({length: SPARKLES}, (_sparkle, index) =>
      createSparkle(`${id}-${index}`, radiusX, radiusY, sizeFactor),
    ),
  }));
}

/**
 * Distance runs from 0.2 to 1 of the radius, which leaves the middle empty. The index into `SIZES`
 * needs `random()` to stay below 1.
 */
function createSparkle(id: string, radiusX: number, radiusY: number, sizeFactor: number): Sparkle {
  const angle = random() * 2 * Math.PI;
  const distance = 0.2 + 0.8 * random();
  const size = SIZES[Math.floor(random() * SIZES.length)]! * sizeFactor;
  const share = random() >= 0.58 ? 1 : random() < 0.5 ? 0.45 : 0.65;
  // The floor catches the tiniest: 1.4 * 0.45 = 0.63 becomes 1.2 before scaling. Larger radii get
  // stronger halos, about 0.22 at r = 2.5.
  const r = moderateScale(Math.max(SMALLEST_DIAMETER, size * share)) / 2;
  return {
    id,
    cx: Math.cos(angle) * radiusX * distance,
    cy: Math.sin(angle) * radiusY * distance,
    r,
    haloOpacity: 0.75 * (1 - Math.exp(-(r ** 2) / 18)),
  };
}

/** Keyframes from moments: `[milliseconds, value]`, in their order. */
export const atMoments = <Value extends object>(duration: number, moments: readonly [number, Value][]) => ({
  animationName: Object.fromEntries(moments.map(([at, value]) => [`${(at / duration) * 100}%`, value])),
  animationDuration: duration,
  animationTimingFunction: 'linear' as const,
  animationFillMode: 'both' as const,
});

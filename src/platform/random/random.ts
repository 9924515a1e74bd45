let source: () => number = Math.random;

/** Uniform random numbers from 0 up to 1, replaceable for repeatable runs. */
export const random = () => source();

export const randomControls = {
  use(next: () => number) {
    source = next;
  },
  reset() {
    source = Math.random;
  },
};

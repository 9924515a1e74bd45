declare module '*.png' {
  /** What an image view takes as its source. */
  const source: number;
  export default source;
}

/** Where the list opens for an episode number; without one at its beginning, with the trailers. */
export const getOpeningIndex = (episode: number, countTrailers: number) =>
  episode > 0 ? episode - 1 + countTrailers : 0;

let isDiskFull = false;

/** What tests and the console use to see how downloads fail. */
export const downloadControls = {
  isDiskFull: () => isDiskFull,
  fillDisk(isFull = true) {
    isDiskFull = isFull;
  },
};

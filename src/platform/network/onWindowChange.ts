/** Only a browser's window tells of its network. */
export const onWindowChange = (_listener: () => void) => {};

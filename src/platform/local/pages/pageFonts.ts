/** Pages on the device know no fonts but the system's. */
export const pageFonts = '';

/** Where little fits below each other, as on a phone that lies on its side. */
export const isLowWindow = (height: number) => height < 520;

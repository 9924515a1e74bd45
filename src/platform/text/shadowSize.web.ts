export const shadowSize = (size: number) => size;

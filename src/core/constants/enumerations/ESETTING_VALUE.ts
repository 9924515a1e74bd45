export const ESETTING_VALUE = {
  GRANTED: 'granted',
  DENIED: 'denied',
} as const;
export type ESETTING_VALUE = (typeof ESETTING_VALUE)[keyof typeof ESETTING_VALUE];

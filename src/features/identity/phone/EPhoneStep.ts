/** The steps of linking a number. The last one stands for "all done". */
export const EPhoneStep = {EnterPhone: 1, EnterCode: 2, Verified: 3} as const;
export type EPhoneStep = (typeof EPhoneStep)[keyof typeof EPhoneStep];

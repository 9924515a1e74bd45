/** Native lists leave a touch alone once a gesture has it. */
export const HoldScrollBlock = (_: {isHolding: boolean}) => null;

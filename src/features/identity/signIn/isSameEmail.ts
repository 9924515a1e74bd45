/** Nobody's e-mail is the same as nobody's. */
export const isSameEmail = (one: string | null | undefined, other: string | null | undefined) =>
  Boolean(one) && one?.toLowerCase() === other?.toLowerCase();

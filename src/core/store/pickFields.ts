export const pickFields = <State extends object, Field extends keyof State>(
  state: State,
  fields: readonly Field[],
) => Object.fromEntries(fields.map(field => [field, state[field]])) as Pick<State, Field>;

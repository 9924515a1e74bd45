/** A table in which every member's text is its own name. */
export const namesAsTexts = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, name])) as {readonly [Member in Name]: Member};

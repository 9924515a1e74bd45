/** A native module that has every method: those of `own`, and `otherwise` for all others. */
module.exports = (own, otherwise) =>
  new Proxy(own, {
    get(_, name) {
      if (name in own || typeof name === 'symbol' || name === 'then') return own[name];
      // No arrow function: some are classes, and packages extend them.
      return function (...args) {
        return otherwise(name, ...args);
      };
    },
    has: () => true,
  });

// A device always has a store.
export {};

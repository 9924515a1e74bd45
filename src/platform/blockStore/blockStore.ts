/** One text a key that outlives the app's removal. Any operation may fail; no store: undefined. */
export interface BlockStore {
  retrieve(key: string): Promise<string | null>;
  /** True when the entry goes to the device's backup too. */
  store(key: string, value: string): Promise<boolean>;
  delete(key: string): Promise<boolean>;
}

// Android's own store needs a native module, which isn't written yet: there the slot counts as missing.
export const blockStore: BlockStore | undefined = undefined;

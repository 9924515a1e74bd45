/** Named texts that outlive the app's process. What is put in one turn is saved as a whole. */
export interface SavedEntries {
  /** All entries whose key starts with the prefix, by key. */
  read(prefix: string): Promise<[key: string, text: string][]>;
  /** null removes the entry. */
  put(key: string, text: string | null): void;
}

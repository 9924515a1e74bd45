import {files} from '../files/files';

/** One text a key that outlives the app's removal. Any operation may fail; no store: undefined. */
export interface BlockStore {
  retrieve(key: string): Promise<string | null>;
  /** True when the entry goes to the device's backup too. */
  store(key: string, value: string): Promise<boolean>;
  delete(key: string): Promise<boolean>;
}

// The one folder that plugins/withBackupRules.js lets into the backup.
const pathOf = (key: string) => `${files.documentsPath}/restore/${key}`;

/**
 * Files that the system's own encrypted backup carries to the next installation. It runs about once a day and
 * only where the viewer has it switched on: a new installation may find no entry, an older one, or one that
 * was deleted meanwhile.
 */
export const blockStore: BlockStore | undefined = {
  async retrieve(key) {
    const path = pathOf(key);
    return (await files.exists(path)) ? files.read(path) : null;
  },
  async store(key, value) {
    await files.write(pathOf(key), value);
    return true;
  },
  async delete(key) {
    const path = pathOf(key);
    const wasThere = await files.exists(path);
    await files.delete(path);
    return wasThere;
  },
};

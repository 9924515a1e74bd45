import {Directory, File, Paths} from 'expo-file-system';

/** Text files. A path is an address that begins with `documentsPath`. */
export interface Files {
  readonly documentsPath: string;
  /** Makes the folders on the way and replaces an older file. */
  write(path: string, text: string): Promise<void>;
  /** Fails when there is no such file. */
  read(path: string): Promise<string>;
  /** Of a file or a folder. */
  exists(path: string): Promise<boolean>;
  /** A file, or a folder with all that it holds. Nothing there is no failure. */
  delete(path: string): Promise<void>;
}

export const files: Files = {
  documentsPath: Paths.document.uri.replace(/\/$/, ''),
  async write(path, text) {
    const file = new File(path);
    file.parentDirectory.create({intermediates: true, idempotent: true});
    file.write(text);
  },
  read: path => new File(path).text(),
  exists: async path => Paths.info(path).exists,
  async delete(path) {
    const {exists, isDirectory} = Paths.info(path);
    if (exists) (isDirectory ? new Directory(path) : new File(path)).delete();
  },
};

import {answerOf, openIndexedDb} from '../indexedDb';
import type {Files} from './files';

const STORE = 'texts';
let opening: Promise<IDBDatabase> | undefined;

async function store(mode: IDBTransactionMode) {
  // A failed opening may succeed the next time.
  opening ??= openIndexedDb('files', STORE).catch(error => {
    opening = undefined;
    throw error;
  });
  return (await opening).transaction(STORE, mode).objectStore(STORE);
}

/** Everything inside a folder. "0" follows "/" in the order of keys. */
const inside = (folder: string) => IDBKeyRange.bound(`${folder}/`, `${folder}0`, false, true);

export const files: Files = {
  documentsPath: 'file:///documents',
  async write(path, text) {
    await answerOf((await store('readwrite')).put(text, path));
  },
  async read(path) {
    const text: string | undefined = await answerOf((await store('readonly')).get(path));
    if (text === undefined) throw new Error(`No file ${path}`);
    return text;
  },
  async exists(path) {
    const texts = await store('readonly');
    const [file, content] = await Promise.all([
      answerOf(texts.count(path)),
      answerOf(texts.count(inside(path))),
    ]);
    return file + content > 0;
  },
  async delete(path) {
    const texts = await store('readwrite');
    await Promise.all([answerOf(texts.delete(path)), answerOf(texts.delete(inside(path)))]);
  },
};

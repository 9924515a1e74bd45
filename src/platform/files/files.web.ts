import {answerOf, createIndexedStore} from '../indexedDb';
import type {Files} from './files';

const openTexts = createIndexedStore('files', 'texts');

/** Everything inside a folder. "0" follows "/" in the order of keys. */
const inside = (folder: string) => IDBKeyRange.bound(`${folder}/`, `${folder}0`, false, true);

export const files: Files = {
  documentsPath: 'file:///documents',
  async write(path, text) {
    await answerOf((await openTexts('readwrite')).put(text, path));
  },
  async read(path) {
    const text: string | undefined = await answerOf((await openTexts('readonly')).get(path));
    if (text === undefined) throw new Error(`No file ${path}`);
    return text;
  },
  async exists(path) {
    const texts = await openTexts('readonly');
    const [file, content] = await Promise.all([
      answerOf(texts.count(path)),
      answerOf(texts.count(inside(path))),
    ]);
    return file + content > 0;
  },
  async delete(path) {
    const texts = await openTexts('readwrite');
    await Promise.all([answerOf(texts.delete(path)), answerOf(texts.delete(inside(path)))]);
  },
};

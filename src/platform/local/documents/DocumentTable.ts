import {type Fields} from '#/platform/documents/DocumentDatabase';

/** By document id. null: known not to exist. The fields are never changed in place. */
export type DocumentMap = Map<string, Fields | null>;

export function splitPath(path: string) {
  const cut = path.lastIndexOf('/');
  return {collection: path.slice(0, cut), id: path.slice(cut + 1)};
}

/** Documents by collection. */
export class DocumentTable {
  private collections = new Map<string, DocumentMap>();

  collection(path: string): DocumentMap {
    let documents = this.collections.get(path);
    if (!documents) this.collections.set(path, (documents = new Map()));
    return documents;
  }

  get(path: string) {
    const {collection, id} = splitPath(path);
    return this.collections.get(collection)?.get(id);
  }

  set(path: string, fields: Fields | null) {
    const {collection, id} = splitPath(path);
    this.collection(collection).set(id, fields);
  }

  paths() {
    return [...this.collections].flatMap(([collection, documents]) =>
      [...documents].flatMap(([id, fields]) => (fields ? `${collection}/${id}` : [])),
    );
  }

  clear() {
    this.collections.clear();
  }
}

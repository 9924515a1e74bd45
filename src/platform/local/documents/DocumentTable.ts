import {type Fields} from '#/platform/documents/DocumentDatabase';

/** By document id. null: known not to exist. The fields are never changed in place. */
export type DocumentMap = Map<string, Fields | null>;

export function splitPath(path: string) {
  const cut = path.lastIndexOf('/');
  return {collection: path.slice(0, cut), id: path.slice(cut + 1)};
}

/** Makes the documents below its path. */
export type DocumentPart = () => Record<string, Fields>;

/** Documents by collection. */
export class DocumentTable {
  private readonly collections = new Map<string, DocumentMap>();
  private readonly parts = new Map<string, DocumentPart>();

  /** What the table holds unless something else is set: made when it is first asked for. */
  expect(parts: Record<string, DocumentPart>) {
    for (const [path, part] of Object.entries(parts)) this.parts.set(path, part);
  }

  collection(path: string): DocumentMap {
    this.makePartsFor(path);
    return this.existing(path);
  }

  private existing(path: string) {
    let documents = this.collections.get(path);
    if (!documents) this.collections.set(path, (documents = new Map()));
    return documents;
  }

  get(path: string) {
    const {collection, id} = splitPath(path);
    this.makePartsFor(collection);
    return this.collections.get(collection)?.get(id);
  }

  set(path: string, fields: Fields | null) {
    const {collection, id} = splitPath(path);
    this.existing(collection).set(id, fields);
  }

  paths() {
    for (const path of [...this.parts.keys()]) this.make(path);
    return [...this.collections].flatMap(([collection, documents]) =>
      [...documents].flatMap(([id, fields]) => (fields ? `${collection}/${id}` : [])),
    );
  }

  clear() {
    this.collections.clear();
    this.parts.clear();
  }

  private makePartsFor(collection: string) {
    if (this.parts.size === 0) return;
    this.make('');
    for (let end = collection.indexOf('/'); end > 0; end = collection.indexOf('/', end + 1))
      this.make(collection.slice(0, end));
    this.make(collection);
  }

  private make(path: string) {
    const part = this.parts.get(path);
    if (!part) return;
    this.parts.delete(path);
    for (const [document, fields] of Object.entries(part())) {
      const {collection, id} = splitPath(document);
      const documents = this.existing(collection);
      if (!documents.has(id)) documents.set(id, fields);
    }
  }
}

import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {type DocumentSnapshot, type Fields} from '#/platform/documents/DocumentDatabase';

import {getShape} from './collectionShapes';
import {filledText, findUnusableField, recordOf} from './Shape';

const reported = new Set<string>();

/**
 * The document as its type says. A field that was emptied or filled with something else counts as missing. Nothing when
 * the document lacks what nobody can do without.
 */
export const readFields = <Document = Fields>(snapshot: DocumentSnapshot) =>
  read<Document>(snapshot, snapshot.data() ?? {});

/** With its id; a stored field `id` wins. */
export function readRecord<Document>(snapshot: DocumentSnapshot) {
  const fields: Fields = {id: snapshot.id, ...snapshot.data()};
  fields.id = filledText(fields.id) ?? snapshot.id;
  return read<Document>(snapshot, fields);
}

function read<Document>({id, ref: {path}}: DocumentSnapshot, fields: Fields) {
  const shape = getShape(path);
  if (!shape) return fields as Document;
  const record = recordOf(shape)(fields, id);
  if (!record && !reported.has(path)) {
    reported.add(path);
    crashReporter.log(`document_left_out path=${path} field=${findUnusableField(fields, shape, id)}`);
  }
  return record as Document | undefined;
}

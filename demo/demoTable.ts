export class DemoDataError extends Error {
  override name = 'DemoDataError';
}

type Row = {id?: unknown; name?: unknown};

/** Checks a table of `demo/data` as far as its readers rely on it, so that a broken file names itself. */
export function demoTable<Checked extends Row>(
  file: string,
  rows: unknown,
  required: readonly (keyof Checked & string)[],
): Checked[] {
  if (!Array.isArray(rows) || rows.length === 0)
    throw new DemoDataError(`demo/data/${file}.json is no list of rows`);
  rows.forEach((row: Row | null, index) => {
    const missing = required.find(field => !(row as Checked | null)?.[field]);
    if (missing)
      throw new DemoDataError(
        `demo/data/${file}.json: row ${index + 1} (${String(row?.id ?? row?.name)}) has no "${missing}"`,
      );
  });
  return rows as Checked[];
}

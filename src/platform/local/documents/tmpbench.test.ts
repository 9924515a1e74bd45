import {createDocumentDatabase} from './createDocumentDatabase';
import {createSavedEntries} from './createSavedEntries';
import {LocalDocumentClient} from './LocalDocumentClient';
import {LocalDocumentServer} from './LocalDocumentServer';
test('bench', async () => {
  const docs: Record<string, object> = {};
  for (let i = 0; i < 10000; i++)
    docs[`series/s${(i * 7919) % 10007}`] = {
      likes: (i * 7919) % 20011,
      status: i % 3 ? 'prod' : 'stage',
      isRemoveContentApp: i % 10 === 0,
      releaseDate: `2026-${i % 12}-${i % 28}`,
      name: 'x' + i,
      a: 1,
      b: 2,
      c: 3,
      d: 4,
      e: 5,
    };
  const saved = createSavedEntries('b');
  const server = new LocalDocumentServer(async () => docs as never, saved);
  const db = createDocumentDatabase(new LocalDocumentClient(server, saved));
  const out: string[] = [];
  const run = async (name: string, q: () => Promise<unknown>) => {
    const times: number[] = [];
    for (let n = 0; n < 30; n++) {
      const t = performance.now();
      await q();
      times.push(performance.now() - t);
    }
    out.push(
      `${name} first ${times[0]!.toFixed(1)} median ${times.sort((a, b) => a - b)[15]!.toFixed(2)} max ${times[29]!.toFixed(1)}`,
    );
  };
  const s = db.collection('series');
  const q = s
    .where('status', '==', 'prod')
    .where('isRemoveContentApp', '==', false)
    .orderBy('likes', 'desc')
    .limit(30);
  await db.doc('series/s1').get();
  await run('limited', () => q.get());
  await run('limited, text order', () =>
    s
      .where('status', '==', 'prod')
      .where('releaseDate', '!=', '')
      .orderBy('releaseDate', 'desc')
      .limit(50)
      .get(),
  );
  await run('all', () => s.orderBy('likes').get());
  await run('limited after all cached', () => q.get());
  console.log(out.join('\n'));
});

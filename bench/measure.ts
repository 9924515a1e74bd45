const quantile = (sorted: readonly number[], share: number) =>
  sorted[Math.min(sorted.length - 1, Math.floor(sorted.length * share))] ?? NaN;

export function describe(name: string, times: readonly number[], budget: string) {
  const sorted = [...times].sort((one, other) => one - other);
  const [p10, p50, p90] = [0.1, 0.5, 0.9].map(share => quantile(sorted, share).toFixed(3));
  return `${name}: ${p50} ms at the median (p10 ${p10}, p90 ${p90}, n ${times.length}); budget ${budget}`;
}

/** Runs it until it is warm, then times each run. */
export async function measure(name: string, budget: string, run: (index: number) => unknown, runs = 300) {
  const times: number[] = [];
  for (let index = 0; index < runs + 50; index++) {
    const start = process.hrtime.bigint();
    const result = run(index);
    if (result instanceof Promise) await result;
    if (index >= 50) times.push(Number(process.hrtime.bigint() - start) / 1e6);
  }
  process.stdout.write(`${describe(name, times, budget)}\n`);
}

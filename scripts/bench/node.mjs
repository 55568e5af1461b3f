/** Measures the benchmarks of one built module, in a process of their own, and prints what came out as JSON. */
import { pathToFileURL } from 'node:url';

const ROUNDS = 15;
const SAMPLE_MS = 10;
const WARM_UP_MS = 150;

const { default: benches } = await import(pathToFileURL(process.argv[2]).href);
const results = [];
for (const { name, run, yardstick, limit } of [benches].flat()) {
  const [ms, yardstickMs] = await compare(run, yardstick);
  results.push({ name, limit, ms, ratio: ms / yardstickMs });
}
console.log(JSON.stringify(results));

/** The milliseconds of both. Samples take turns, so that whatever slows the machine for a while slows both. */
async function compare(run, yardstick) {
  const tasks = [run, yardstick];
  const repeats = [];
  for (const task of tasks) repeats.push(await repeatsFor(task));
  const samples = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    for (const [index, task] of tasks.entries()) samples[index].push(await msPerRun(task, repeats[index]));
  }
  return samples.map(median);
}

/** Warms the task up, and tells how often it must run for a sample that the clock can tell apart. */
async function repeatsFor(task) {
  const start = performance.now();
  let runs = 0;
  let elapsed = 0;
  while (elapsed < WARM_UP_MS) {
    await task();
    runs++;
    elapsed = performance.now() - start;
  }
  return Math.max(1, Math.round((runs * SAMPLE_MS) / elapsed));
}

async function msPerRun(task, repeats) {
  const start = performance.now();
  for (let count = 0; count < repeats; count++) {
    const result = task();
    if (result instanceof Promise) await result;
  }
  return (performance.now() - start) / repeats;
}

function median(samples) {
  return samples.toSorted((a, b) => a - b)[Math.floor(samples.length / 2)];
}

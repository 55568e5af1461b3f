const SAMPLES = 5;
const SAMPLE_MS = 60;

/** Prints the milliseconds that each benchmark of a file takes, as one line of JSON. */
export function measure(benches) {
  const times = [benches].flat().map(({ name, run }) => [name, msPerRun(run)]);
  globalThis.print(JSON.stringify(Object.fromEntries(times)));
}

/** The median, after a first run that may fill what is kept from then on. */
function msPerRun(run) {
  if (run() instanceof Promise) return null;
  const samples = Array.from({ length: SAMPLES }, () => {
    const start = Date.now();
    let runs = 0;
    while (runs === 0 || Date.now() - start < SAMPLE_MS) {
      run();
      runs += 1;
    }
    return (Date.now() - start) / runs;
  });
  return samples.sort((a, b) => a - b)[Math.floor(SAMPLES / 2)];
}

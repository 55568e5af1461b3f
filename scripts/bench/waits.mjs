import { spawnSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { phoneBundle } from './hermes.mjs';

const WAITS = fileURLToPath(new URL('../../apps/mobile/tests/waits/', import.meta.url));
const YEARS = [0, 1, 5];
const RUNS = 3;

/** Milliseconds on this computer, after five years. A phone's core is 3 to 6 times slower. */
const GOALS = {
  start: 150,
  'start, longest turn': 16,
  'the rest, read behind the first screen, longest turn': 16,
  'what the first screen asks once all is read': 16,
  'notices after a start, longest turn': 16,
  'the coach gets ready, longest turn': 16,
  'the first chat message': 20,
  'the first change after a start': 5,
  'the first change after a sync': 5,
  'notices after a workout, longest turn': 16,
  'the weekly review after a change': 30,
  'the progress page after a change': 30,
};

/** Measures in the phone's engine, or in Node without its compiler, which is about as fast. */
export async function printWaits(hermes) {
  const entry = `require(${JSON.stringify(`${WAITS}waits.ts`)});`;
  const bundle = await phoneBundle(entry, { 'device/database': `${WAITS}database.js` });
  const found = YEARS.map((years) => leastOf(years, bundle, hermes));
  console.log(['ms', 'goal', ...YEARS.map((years) => `${years} years`)].join('\t'));
  for (const name of Object.keys(found[0])) {
    console.log([name, GOALS[name] ?? '', ...found.map((waits) => Math.round(waits[name]))].join('\t'));
  }
}

/** The least of some runs: the others had to wait for something that isn't the app's. */
function leastOf(years, bundle, hermes) {
  const script = bundle.replace(/\.js$/, `-${years}.js`);
  const code = script.replace(/js$/, 'hbc');
  writeFileSync(script, `globalThis.YEARS = ${years};\n${readFileSync(bundle, 'utf8')}`);
  if (hermes) run(hermes, ['-O', '-w', '-emit-binary', '-out', code, script]);
  const runs = Array.from({ length: RUNS }, () =>
    JSON.parse(hermes ? run(hermes, [code]) : run(process.execPath, ['--jitless', '--no-warnings', script])),
  );
  return Object.fromEntries(
    Object.keys(runs[0]).map((name) => [name, Math.min(...runs.map((waits) => waits[name]))]),
  );
}

function run(program, options) {
  const { status, stdout, stderr, error } = spawnSync(program, options, { encoding: 'utf8' });
  if (status !== 0) throw new Error(error?.message ?? stderr + stdout);
  return stdout.trim().split('\n').at(-1);
}

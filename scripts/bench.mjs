/**
 * Runs the benchmarks (`*.bench.ts`, beside the code), or those whose path holds the word given:
 *
 *   npm run bench -- readiness
 *   npm run bench -- browser     the built app in Chromium, with five years of data
 *   npm run bench -- waits       what a user waits for after none, one and five years, beside its goal
 *
 * Each prints its time as a ratio to a yardstick measured in the same breath, so that a slow machine changes
 * nothing. Fails when a ratio is over its limit. With HERMES, the path of the phone's engine, it prints the time there
 * as well; the package `hermes-engine-cli` brings one.
 */
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { build } from 'vite';
import { measureInBrowser } from './bench/browser.mjs';
import { hermesBench, runsOnHermes } from './bench/hermes.mjs';
import { printWaits } from './bench/waits.mjs';
import { generate } from './generate.mjs';

const ROOT = fileURLToPath(new URL('..', import.meta.url));
const BUILT = join(ROOT, 'node_modules/.cache/bench');
const MEASURE = join(ROOT, 'scripts/bench/node.mjs');

const word = process.argv[2] ?? '';
if (word === 'waits') {
  await generate();
  await printWaits(process.env.HERMES);
  process.exit();
}
const usesBrowser = 'browser'.includes(word);
const files = ['packages', 'apps']
  .flatMap((folder) => readdirSync(join(ROOT, folder)).map((name) => join(folder, name, 'src')))
  .flatMap((source) => readdirSync(join(ROOT, source), { recursive: true }).map((path) => join(source, path)))
  .filter((path) => path.endsWith('.bench.ts') && path.includes(word));
if (usesBrowser) for await (const result of measureInBrowser()) report(result);
if (files.length === 0) {
  if (!usesBrowser) console.log('No benchmark matches.');
  process.exit();
}

const inputs = files.map((path) => [path.replaceAll(/[\\/]/g, '-').replace(/\.ts$/, ''), join(ROOT, path)]);
await generate();
await build({
  root: ROOT,
  // What the app's files need beside the phone is told there once.
  configFile: join(ROOT, 'vitest.config.ts'),
  logLevel: 'error',
  ssr: { noExternal: [/expo/, /react-native/] },
  build: {
    ssr: true,
    outDir: BUILT,
    emptyOutDir: true,
    // A missing export is the type check's to tell; here it may concern no benchmark at all.
    rolldownOptions: { input: Object.fromEntries(inputs), shimMissingExports: true },
  },
});

const { HERMES } = process.env;
const onHermes = HERMES && (await hermesBench(resolve(HERMES), files.filter(runsOnHermes)));
for (const [index, [name]] of inputs.entries()) {
  const hermesMs = onHermes && runsOnHermes(files[index]) ? onHermes(files[index]) : {};
  for (const result of measureInNode(name)) report(result, hermesMs[result.name]);
}
if (!HERMES) {
  console.log(
    'Measured in Node alone. HERMES=PATH names the program of the phone’s engine, to measure there too.',
  );
}

function measureInNode(name) {
  const { status, stdout } = spawnSync(process.execPath, [MEASURE, join(BUILT, `${name}.js`)], {
    encoding: 'utf8',
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  if (status !== 0) throw new Error(`${name} failed`);
  return JSON.parse(stdout.trim().split('\n').at(-1));
}

function report({ name, count, ratio, limit, ms }, hermesMs) {
  const isOver = !((count ?? ratio) <= limit);
  if (isOver) process.exitCode = 1;
  if (count !== undefined) {
    console.log(`${isOver ? '✗' : '✓'} ${name}: ${count}, at most ${limit}`);
    return;
  }
  const times = [`${short(ms)} ms`, ...(hermesMs ? [`${short(hermesMs)} ms on Hermes`] : [])].join(', ');
  console.log(`${isOver ? '✗' : '✓'} ${name}: ${short(ratio)} × its yardstick, at most ${limit} (${times})`);
}

function short(value) {
  return value >= 100 ? Math.round(value) : Number(value.toPrecision(3));
}

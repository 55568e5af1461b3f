/**
 * Runs the benchmarks (`*.bench.ts`, beside the code), or those whose path holds the word given:
 *
 *   npm run bench -- readiness
 *
 * Each prints its time as a ratio to a yardstick measured in the same breath, so that a slow machine changes
 * nothing. Fails when a ratio is over its limit.
 */
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { build } from 'vite';
import { generate } from './generate.mjs';

const ROOT = fileURLToPath(new URL('..', import.meta.url));
const BUILT = join(ROOT, 'node_modules/.cache/bench');

const files = ['packages', 'apps']
  .flatMap((folder) => readdirSync(join(ROOT, folder)).map((name) => join(folder, name, 'src')))
  .flatMap((source) => readdirSync(join(ROOT, source), { recursive: true }).map((path) => join(source, path)))
  .filter((path) => path.endsWith('.bench.ts') && path.includes(process.argv[2] ?? ''));
if (files.length === 0) {
  console.log('No benchmark matches.');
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
const measure = fileURLToPath(new URL('bench-measure.mjs', import.meta.url));
const failed = inputs.filter(
  ([name]) =>
    spawnSync(process.execPath, [measure, join(BUILT, `${name}.js`)], { stdio: 'inherit' }).status !== 0,
);
process.exitCode = failed.length === 0 ? 0 : 1;

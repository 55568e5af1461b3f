/**
 * Installs what the tests need and runs all of them at once: types, lint and unit tests, and the app in the browser, as
 * soon as it is built and a browser is fetched where there is none. A page spends most of its time waiting, so the unit
 * tests let it go first. The chat learns meanwhile: only its own tests and what takes the whole app wait for it.
 * With `--phone` it builds the app for phones as well: their compiler finds what their engine can't run, each screen is
 * opened once, and what the app asks of the phone is held against the libraries' Kotlin.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildWeb } from './build-web.mjs';
import { generate } from './generate.mjs';
import { QUICK } from './generators/index.mjs';
import { installPackages } from './install.mjs';
import { expo, run } from './run.mjs';

/** The compiler that makes a phone's bytecode. */
const HERMES_FILES = { darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' };
const HERMES = `../hermes-compiler/hermesc/${HERMES_FILES[process.platform] ?? 'linux64-bin/hermesc'}`;

installPackages();

const WORK = mkdtempSync(join(tmpdir(), 'velmo-tests-'));
const browser = check('A browser', () => run('tsx', ['apps/mobile/tests/fetch-browser.mjs']));
const lint = check('Lint and import arrows', () => run('biome', ['check']));
await generate(QUICK);
const counts = (
  await Promise.all([
    browser,
    lint,
    check('Types of the packages', () => run('tsc', ['--noEmit'])),
    check('Types of the server', () => run('tsc', ['--noEmit', '-p', 'apps/server'])),
    tests('Unit tests', 'unit*', { isPatient: true }),
    generate().then(checkWholeApp),
  ])
).flat(2);
rmSync(WORK, { recursive: true });

const sum = (name) => counts.reduce((total, count) => total + count[name], 0);
console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`);
process.exitCode = sum('failed') > 0 ? 1 : 0;

/** With the chat, which is in whatever is made of all the app. */
function checkWholeApp() {
  return Promise.all([
    browserTests(),
    check('Types of the app', typesOfApp),
    tests('Tests of the chat', 'chat', { isPatient: true, workers: '25%' }),
    ...(process.argv.includes('--phone')
      ? [
          check('The app as phones have it', checkPhoneBuild),
          check("The app's calls to the phone", checkDeviceCalls),
        ]
      : []),
  ]);
}

async function browserTests() {
  const built = await check('The app for browsers', buildWeb);
  await browser;
  return [built, await tests('Browser tests', 'browser')];
}

/** The types of the routes are made from the files in `src/app`. */
async function typesOfApp() {
  await expo('customize', 'tsconfig.json');
  await run('tsc', ['--noEmit', '-p', 'apps/mobile']);
}

async function checkPhoneBuild() {
  const folder = join(WORK, 'android');
  await expo('export', '--platform', 'android', '--no-bytecode', '--no-minify', '--output-dir', folder);
  const script = readdirSync(folder, { recursive: true }).find((file) => file.endsWith('.js'));
  const bundle = join(folder, script);
  await run(HERMES, ['-emit-binary', '-O0', '-w', '-out', join(WORK, 'app.hbc'), bundle]);
  await run('tsx', ['apps/mobile/tests/phone-build/open-screens.mjs', bundle]);
}

async function checkDeviceCalls() {
  const bundle = join(WORK, 'device.js');
  const entry = ['--entry-file', 'tests/phone-build/device-files.js', '--bundle-output', bundle];
  const readable = ['--dev', 'false', '--minify', 'false', '--bytecode', 'false'];
  await expo('export:embed', '--platform', 'android', ...entry, ...readable);
  await run('tsx', ['apps/mobile/tests/phone-build/call-devices.mjs', bundle]);
}

/** A check counts as one test. */
function check(title, work) {
  return report(title, work, (error) => (error ? { passed: 0, failed: 1 } : { passed: 1, failed: 0 }));
}

/** By itself vitest would leave a core to whoever works meanwhile. */
function tests(title, project, { workers = '100%', ...options } = {}) {
  const file = join(WORK, `${title}.json`);
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile.json=${file}`];
  return report(
    title,
    () => run('vitest', ['run', '--project', project, `--maxWorkers=${workers}`, ...reporters], options),
    (error) => {
      const { numPassedTests, numFailedTests } = readReport(file);
      // A file that can't even be read fails without a test of its own.
      return { passed: numPassedTests, failed: error ? Math.max(1, numFailedTests) : 0 };
    },
  );
}

function readReport(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return { numPassedTests: 0, numFailedTests: 0 };
  }
}

/** Says how the work went, with all that it printed if it failed. */
async function report(title, work, count) {
  const start = performance.now();
  const error = await work().then(
    () => undefined,
    (reason) => reason,
  );
  const result = count(error);
  const seconds = ((performance.now() - start) / 1000).toFixed(0);
  if (error) console.log(`\n${error.message}`);
  console.log(
    `${error ? '✗' : '✓'} ${title}: ${result.passed} passed, ${result.failed} failed (${seconds} s)`,
  );
  return result;
}

/**
 * Runs the phone's build, as `expo export --platform android --no-bytecode` makes it, without a phone: it leads a
 * newcomer through the first run, on a real database, and opens each screen. Finds what a browser forgives: faults of
 * the files that only a phone loads, and words outside of a text view. `npm test -- --phone` runs it:
 *
 *   node apps/mobile/tests/phone-build/open-screens.mjs BUNDLE.js
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { runInThisContext } from 'node:vm';
import { forgetComputer, installPlatform, offered } from './platform.mjs';
import { press, reportLayout, shownTexts, strayTexts, turnedTexts } from './screen-tree.mjs';

/** The shortest way to the app. */
const FIRST_RUN = [
  ...['سني ١٨ أو أكتر، يلا نبدأ', 'تخطّى', 'تخطّى', 'تبني عضل', 'بتمرن بانتظام'],
  ...['نكمل', 'نكمل', 'نكمل', 'من غير أجهزة', 'جهّز خطتي', 'هستكشف لوحدي'],
];

const { setTimeout } = globalThis;
const folder = mkdtempSync(join(tmpdir(), 'velmo-phone-'));
const faults = new Set();
let place = 'the start';
const failed = (error) => faults.add(`${place}: ${error?.stack ?? error}`);
process.on('uncaughtException', failed).on('unhandledRejection', failed);

installPlatform(folder, failed);
// The app goes on after some errors, and tells them only here.
const { log } = console;
Object.assign(console, { log() {}, info() {}, warn: failed, error: failed });
const routes = readdirSync(new URL('../../src/app', import.meta.url), { recursive: true })
  .filter((file) => /^(\(tabs\).)?[a-z-]+\.tsx$/.test(file) && file !== 'developer.tsx')
  .map((file) => file.replace(/^\(tabs\).|\.tsx$/g, '').replace('index', ''));
await openAll().catch(failed);

rmSync(folder, { recursive: true });
log([...faults, `${routes.length} screens opened, ${faults.size} faults`].join('\n\n'));
process.exit(faults.size > 0 ? 1 : 0);

async function openAll() {
  const build = readFileSync(process.argv[2], 'utf8');
  forgetComputer();
  runInThisContext(build, { filename: 'app.js' });
  offered('AppRegistry').runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  for (const answer of FIRST_RUN) {
    place = answer;
    await until(() => shownTexts().includes(answer));
    await untilChanged(() => press(answer));
    // Some answers show that they are chosen, and then the next question, which can be passed over only a moment later.
    await pause(1500);
  }
  for (const route of routes) {
    place = `/${route}`;
    await untilChanged(() => offered('RCTDeviceEventEmitter').emit('url', { url: `velmo:///${route}` }));
    for (const text of strayTexts()) failed(`"${text}" stands outside of a text view`);
    for (const text of turnedTexts()) failed(`"${text}" stands at the wrong side`);
  }
}

async function untilChanged(change) {
  const before = shownTexts().join();
  change();
  await until(() => shownTexts().length > 0 && shownTexts().join() !== before);
}

/** Waits for the screen as long as a slow computer may take. */
async function until(isThere) {
  for (let waited = 0; waited < 15_000; waited += 50) {
    await pause(50);
    reportLayout();
    if (isThere()) return;
  }
  throw new Error(`Still shown: ${shownTexts().join(' | ')}`);
}

function pause(ms) {
  return new Promise((resolve) => setTimeout(resolve, ms));
}

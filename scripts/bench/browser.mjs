/**
 * Uses the built app as somebody does who has trained and eaten with it for five years, and measures what they wait
 * for. The limits are milliseconds on a phone.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { launchBrowser } from '../../apps/mobile/tests/browser.mjs';
import { startApi } from '../api.mjs';
import { buildWeb, WEB_FOLDER } from '../build-web.mjs';
import { run } from '../run.mjs';
import { serve } from '../serve.mjs';
import { traced } from './work-time.mjs';

const YARDSTICK_MS = 100;
const ROUNDS = 2;
/** Five years take a busy computer minutes to save. */
const PATIENCE_MS = 300_000;
const IDLE_MS = 10_000;
const SYNC_PAUSE_MS = 30_000;
const HOME = '[data-testid^="tour.home."]';
const TABS = ['Workout', 'Food', 'Progress', 'Me'];
const FIELDS = [
  ['the food search', '/food-add', 'input'],
  ['the exercise search', '/training?tab=library', 'input'],
  ['the chat', '/coach', 'textarea'],
];

/** Gives each figure as soon as it is known. */
export async function* measureInBrowser() {
  const work = mkdtempSync(join(tmpdir(), 'velmo-bench-'));
  const empty = join(work, 'empty');
  const env = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  await buildWeb();
  await run('expo', ['export', '--platform', 'web', '--output-dir', empty], {
    folder: 'scripts/bench/empty-app',
    env,
  });
  const api = await startApi({ folder: join(work, 'server'), tell: () => {} });
  const servers = [await serve(WEB_FOLDER, 0, api), await serve(empty, 0)];
  const browser = await launchBrowser();
  try {
    const [app, emptyApp] = servers.map(({ url }) => url);
    const phone = await newPhone(browser);
    await liveFiveYears(phone, app);
    yield* await opening(phone, app, emptyApp);
    yield await redrawsOfHome(phone, app);
    yield* await tabs(phone, app);
    for (const field of FIELDS) yield await keys(phone, app, field);
    yield* await loggedSet(phone, app);
  } finally {
    await browser.close();
    for (const { server } of servers) server.close();
    api.close();
    rmSync(work, { recursive: true });
  }
}

async function newPhone(browser) {
  const phone = await browser.newContext({
    viewport: { width: 390, height: 800 },
    locale: 'en-EG',
    colorScheme: 'dark',
    timezoneId: 'Africa/Cairo',
  });
  phone.setDefaultTimeout(PATIENCE_MS);
  await phone.addInitScript(countRedraws);
  await phone.addInitScript(markOpening, HOME);
  return phone;
}

/** With an account, which brings a plan for the week. */
async function liveFiveYears(phone, app) {
  const page = await phone.newPage();
  const button = (name) => page.getByRole('button', { name, exact: true });
  await page.goto(`${app}/developer?show=store&language=en`);
  await button('Set up').click();
  await page.getByText('The setup is saved').waitFor();

  const account = { email: 'five-years@velmo.example', password: 'a long enough password' };
  const post = (path, body) =>
    fetch(app + path, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
  await post('/v1/auth/register', { ...account, locale: 'ar-EG' });
  const [, token] = /token=([\w-]+)/.exec(await (await fetch(`${app}/mail`)).text()) ?? [];
  await post('/v1/auth/verify-email', { token });
  await page.goto(`${app}/account`);
  await page.getByRole('tab', { name: 'Sign in', exact: true }).click();
  await page.getByLabel('Email', { exact: true }).fill(account.email);
  await page.getByLabel('Password', { exact: true }).fill(account.password);
  const plan = page.waitForResponse('**/v1/plan/bundle');
  await button('Sign in').click();
  await plan;
  await page.goto(`${app}/developer?show=store&language=en`);
  await button('Add five years').click();
  await page.getByText(/^26000 logged/).waitFor();
  await untilSynced(page);
  await page.goto(app);
  await quiet(page);
  // Whoever has trained is asked about usage stats once, on a day without a workout to do.
  const refusal = button('No thanks');
  if (await refusal.isVisible()) {
    await refusal.click();
    await quiet(page);
  }
  await page.close();
}

async function opening(phone, app, emptyApp) {
  const open = async (url) => {
    const page = await phone.newPage();
    const isHome = () => performance.getEntriesByName('home').length > 0;
    const act = async () => {
      await page.goto(url);
      await page.waitForFunction(isHome);
    };
    const trace = await traced(page, act);
    await page.close();
    return trace;
  };
  const rounds = [];
  for (let round = 0; round < ROUNDS; round++) {
    const [full, empty] = [await open(app), await open(emptyApp)];
    const coldMs = (trace) => trace.msBetween(trace.momentOf('started'), trace.momentOf('home'));
    const ms = coldMs(full);
    rounds.push([
      result(
        'Home after the saved data is there',
        100,
        full,
        full.msBetween(full.momentOf('ready'), full.momentOf('home')),
      ),
      // An empty app opens no database and reads no five years, which take most of this.
      { name: 'cold start, to an empty app with the same router', ms, ratio: ms / coldMs(empty), limit: 6.5 },
    ]);
  }
  return best(rounds);
}

async function redrawsOfHome(phone, app) {
  const page = await openPage(phone, app);
  const counts = [];
  // The minute that Home tells of may end once.
  for (let round = 0; round < 2; round++) {
    await page.evaluate(() => {
      globalThis.redraws = 0;
    });
    await page.waitForTimeout(IDLE_MS);
    counts.push(await page.evaluate(() => globalThis.redraws));
  }
  await page.close();
  return { name: 'redraws of Home in 10 seconds without a change', count: Math.min(...counts), limit: 0 };
}

async function tabs(phone, app) {
  const rounds = [];
  for (let round = 0; round < ROUNDS; round++) {
    const page = await openPage(phone, app);
    const results = [];
    for (const [index, name] of TABS.entries()) {
      await page.evaluate(markShown, ['[data-testid="tab-header"]', index + 2]);
      const trace = await traced(page, await clickOn(page.getByRole('tab', { name, exact: true })));
      const ms = trace.msBetween(trace.momentOf('click'), trace.momentOf('shown'));
      results.push(result(`opening the tab ${name}`, 300, trace, ms));
    }
    rounds.push(results);
    await page.close();
  }
  return best(rounds);
}

async function keys(phone, app, [place, path, field]) {
  const page = await openPage(phone, app + path);
  await page.locator(`${field}:visible`).last().click();
  await page.waitForTimeout(1000);
  const rounds = [];
  for (const key of ['c', 'h', 'i']) {
    const trace = await traced(page, () => page.keyboard.press(key));
    rounds.push([result(`a key press in ${place}`, 50, trace, trace.longestMs(trace.momentOf('keydown')))]);
  }
  await page.close();
  return best(rounds)[0];
}

async function loggedSet(phone, app) {
  const page = await openPage(phone, `${app}/developer?show=store&language=en`);
  // Home offers none on a day of rest.
  await page.getByRole('button', { name: 'Start a workout', exact: true }).click();
  await quiet(page);
  await page.goto(`${app}/workout`);
  // Finished warm-ups fold together, and are gone before they are seen as saved.
  const open = page.locator('[data-testid^="complete-"][aria-checked="false"]:not([aria-label*="warm-up"])');
  await open.first().waitFor();
  await quiet(page);
  const rounds = [];
  for (let round = 0; round < ROUNDS; round++) {
    const id = await open.first().getAttribute('data-testid');
    // The ring is green while the set is being saved, and the row once it is.
    await page.evaluate(markShown, [`[data-testid="${id}"][aria-busy="true"]`, 1, 'green']);
    await page.evaluate(markShown, [`[data-testid="${id}"][aria-checked="true"]`, 1, 'saved']);
    const trace = await traced(page, await clickOn(open.first()));
    const until = (mark) => trace.msBetween(trace.momentOf('click'), trace.momentOf(mark));
    rounds.push([
      result('a logged set green', 100, trace, until('green')),
      result('a logged set saved, and its rest begun', 200, trace, until('saved')),
    ]);
  }
  await page.close();
  return best(rounds);
}

async function openPage(phone, url) {
  const page = await phone.newPage();
  await page.goto(url);
  await quiet(page);
  return page;
}

/** Finds the place first: looking for it is work too. */
async function clickOn(element) {
  await element.scrollIntoViewIfNeeded();
  const { x, y, width, height } = await element.boundingBox();
  return () => element.page().mouse.click(x + width / 2, y + height / 2);
}

/** Five years take their time to the server: until then the app has something to do. */
async function untilSynced(page) {
  const isSync = (request) => request.url().includes('/v1/sync');
  const next = () => page.waitForRequest(isSync, { timeout: SYNC_PAUSE_MS }).catch(() => undefined);
  while (await next());
}

/** Until the page has come to rest. */
async function quiet(page) {
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(3000);
}

const result = (name, limitMs, { yardstickMs }, ms) => ({
  name,
  ms,
  ratio: ms / yardstickMs,
  limit: limitMs / YARDSTICK_MS,
});

/** Of each figure the lowest: the others had to wait for something that isn't the app's. */
const best = (rounds) =>
  rounds[0].map((_, index) =>
    rounds.map((results) => results[index]).reduce((one, other) => (other.ratio < one.ratio ? other : one)),
  );

/** React tells its developer tools of each time that it has drawn. */
function countRedraws() {
  globalThis.redraws = 0;
  const nothing = () => {};
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    renderers: new Map(),
    inject: () => 1,
    onCommitFiberRoot: () => {
      globalThis.redraws += 1;
    },
    onPostCommitFiberRoot: nothing,
    onCommitFiberUnmount: nothing,
  };
}

/** Marks when the frame, which is hidden until the saved data is there, is shown, and when Home has come. */
function markOpening(home) {
  performance.mark('started');
  const hidden = '[aria-hidden="true"][style*="visibility: hidden"]';
  let frame;
  const observer = new MutationObserver(() => {
    frame ??= document.querySelector(hidden);
    if (frame && !frame.matches(hidden) && performance.getEntriesByName('ready').length === 0)
      performance.mark('ready');
    if (!document.querySelector(home)) return;
    performance.mark('home');
    observer.disconnect();
  });
  observer.observe(document, { subtree: true, childList: true, attributeFilter: ['style'] });
}

/** Marks when there are as many elements for a selector. */
function markShown([selector, count, name = 'shown']) {
  const observer = new MutationObserver(() => {
    if (document.querySelectorAll(selector).length < count) return;
    performance.mark(name);
    observer.disconnect();
  });
  observer.observe(document, { subtree: true, childList: true, attributes: true });
}

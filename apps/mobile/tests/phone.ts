import {
  type Browser,
  type BrowserContext,
  chromium,
  devices,
  type Locator,
  type Page,
} from 'playwright-core';
import { test as base, expect, inject } from 'vitest';

declare module 'vitest' {
  interface ProvidedContext {
    app: string;
    browser: string;
  }
}

/**
 * Gives a test a phone of its own (`phone`, with empty storage), with an empty tab (`page`) or the app at home after the
 * first run, with nothing over it (`home`). An error in the page fails the test.
 */
export const test = base.extend<{ browser: Browser; phone: BrowserContext; page: Page; home: Page }>({
  browser: [
    // biome-ignore lint/correctness/noEmptyPattern: the names in the pattern are the fixtures that it needs
    async ({}, use) => {
      const browser = await chromium.connect(inject('browser'));
      await use(browser);
      await browser.close();
    },
    { scope: 'worker' },
  ],
  phone: async ({ browser, task }, use) => {
    const phone = await browser.newContext({
      ...devices['Pixel 7'],
      baseURL: inject('app'),
      locale: 'ar-EG',
      timezoneId: 'Africa/Cairo',
    });
    // A busy computer takes many times as long for everything.
    phone.setDefaultTimeout(300_000);
    await phone.addInitScript(waitForSheets);
    const errors: string[] = [];
    phone.on('weberror', (event) => errors.push(event.error().message));
    await use(phone);
    if (task.result?.state === 'fail') await tellPages(phone);
    await phone.close();
    expect(errors).toEqual([]);
  },
  page: async ({ phone }, use) => use(await phone.newPage()),
  home: async ({ phone }, use) => {
    const page = await phone.newPage();
    await endSetup(page);
    await page.goto('/');
    await tapAgain(page.getByTestId('tour.offer.later'));
    await use(page);
  },
});

/** Says what the user had before them when the test failed. */
async function tellPages(phone: BrowserContext): Promise<void> {
  for (const page of phone.pages()) {
    const shown = await page.locator('body').ariaSnapshot({ timeout: 10_000 }).catch(String);
    console.log(`${page.url()} showed:\n${shown}`);
  }
}

/**
 * A sheet slides in for a quarter of a second, and is a dialog once it has arrived. No thumb is faster, but a test is: it
 * would touch a button, and let go where the button has moved on.
 */
function waitForSheets(): void {
  const style = new CSSStyleSheet();
  style.replaceSync('[aria-modal]:not([role="dialog"]) * { pointer-events: none !important }');
  document.adoptedStyleSheets = [style];
}

/** Ends the first run as a developer may: its questions have a test of their own. */
async function endSetup(page: Page): Promise<void> {
  await page.goto('/developer?show=store&language=en');
  await page.getByRole('button', { name: 'Set up' }).click();
  await page.getByText('The setup is saved').waitFor();
}

/** As a hasty thumb does: the second tap falls on whatever has come up there. */
export const tapTwice = (button: Locator, apartMs?: number) => tapQuickly([button, button], apartMs);

/** Taps one button after another without a look at what that does. */
export async function tapQuickly(buttons: readonly Locator[], apartMs = 150): Promise<void> {
  const page = buttons[0]?.page();
  if (!page) return;
  const places: { x: number; y: number }[] = [];
  for (const button of buttons) {
    await button.tap({ trial: true });
    const box = await button.boundingBox();
    if (!box) throw new Error('Nothing to tap');
    places.push({ x: box.x + box.width / 2, y: box.y + box.height / 2 });
  }
  const finger = await page.context().newCDPSession(page);
  // However long a busy computer takes, for the finger it is this.
  let timestamp = Date.now() / 1000;
  for (const place of places) {
    // A busy page would answer the first so late that the finger seemed to rest there, which does something else.
    await Promise.all([
      finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [place], timestamp }),
      finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp }),
    ]);
    await page.waitForTimeout(apartMs);
    timestamp += apartMs / 1000;
  }
  await finger.detach();
}

/** For a button where the last tap was: someone who has looked at the page doesn't tap twice. */
export async function tapAgain(button: Locator): Promise<void> {
  await button.page().waitForTimeout(600);
  await button.tap();
}

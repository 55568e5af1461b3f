import { expect } from 'vitest';
import { test } from './phone';

test('has the clips of a workout before they are needed, and fetches them once', async ({ phone, page }) => {
  const fetched: string[] = [];
  phone.on('requestfinished', (request) => {
    const [, clip] = /\/v3\/clips\/(\w+)/.exec(request.url()) ?? [];
    if (clip) fetched.push(clip);
  });
  await page.goto('/developer?show=store&language=en');
  await page.getByRole('button', { name: 'Log sets' }).click();
  await expect.poll(() => fetched).toEqual(['ab_wheel_rollout']);
  await expect.poll(() => page.evaluate(storedIndex)).toMatch(/ab_wheel_rollout/);

  await page.reload();
  await page.getByText(/ logged, /).waitFor();
  // What is coming is looked at three seconds after the start.
  await page.waitForTimeout(4000);
  expect(fetched).toHaveLength(1);
});

test('shows a demonstration whole, and moves it until it is paused', async ({ page }) => {
  await page.goto('/developer?show=media&language=en');
  await page.getByRole('button', { name: 'Seated military press', exact: true }).first().click();
  // The card further down has the same name.
  const picture = page.getByRole('img', { name: /^Seated military press · / }).first();
  const pages = picture.locator('img');
  const opacityOfEnd = () =>
    pages.last().evaluate((image) => getComputedStyle(image.parentElement ?? image).opacity);
  const often = { interval: 50 };
  await expect.poll(opacityOfEnd, often).toBe('1');
  await expect.poll(opacityOfEnd, often).toBe('0');
  expect(await pages.first().boundingBox()).toEqual(await picture.boundingBox());

  await page.getByRole('button', { name: 'Pause demonstration' }).click();
  await page.getByRole('button', { name: 'End position' }).click();
  await page.waitForTimeout(1500);
  expect(await opacityOfEnd()).toBe('1');
});

/** Runs in the page: the list of what the app has stored, empty while there is none. */
async function storedIndex(): Promise<string> {
  const root = await navigator.storage.getDirectory();
  const folder = await root.getDirectoryHandle('media');
  const file = await folder.getFileHandle('index.json').catch(() => undefined);
  return (await file?.getFile())?.text() ?? '';
}

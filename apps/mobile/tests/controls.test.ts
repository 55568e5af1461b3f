import type { Locator, Page } from 'playwright-core';
import { expect } from 'vitest';
import { test } from './phone';

test('a sheet follows the finger, and closes after a long drag', async ({ page }) => {
  await page.goto('/developer?language=en&show=page');
  await page.getByRole('button', { name: 'Choose the rest' }).click();
  const title = page.getByRole('heading', { name: 'Rest between sets' });
  const topOf = async () => Math.round((await title.boundingBox())?.y ?? 0);
  const isStill = async () => {
    const top = await topOf();
    await page.waitForTimeout(100);
    return top === (await topOf());
  };
  await expect.poll(isStill).toBe(true);
  const top = await topOf();

  const finger = await putFinger(page, title);
  await finger.moveDown(40);
  expect(await topOf()).toBe(top + 40);
  await finger.lift();
  await expect.poll(topOf).toBe(top);

  const again = await putFinger(page, title);
  await again.moveDown(250);
  await again.lift();
  await title.waitFor({ state: 'detached' });
});

test('a tap on a muscle picks it', async ({ page }) => {
  await page.goto('/developer?language=en&show=body-map');
  await page.getByLabel('Calves').and(page.locator('path')).last().tap();
  await page.getByRole('button', { name: 'Calves', pressed: true }).waitFor();
});

test('a list of thousands draws only the rows in sight, and finds one while the keyboard stays', async ({
  page,
}) => {
  await page.goto('/developer?language=en&show=list');
  await page.getByRole('button', { name: 'Show all exercises' }).click();
  const rows = page.getByLabel(/press/i);
  await rows.first().waitFor();
  expect(await rows.count()).toBeLessThan(100);

  const search = page.getByRole('searchbox');
  await search.fill('Tempo bench press');
  await page.getByLabel(/^Tempo bench press/).waitFor();
  await page.getByRole('button', { name: 'Clear search' }).click();
  expect(await search.inputValue()).toBe('');
  expect(await search.evaluate((input) => input === document.activeElement)).toBe(true);
});

test.for(['ar-EG', 'en'])(
  'a strip in %s shows the chosen one, and that more follows',
  async (language, { page }) => {
    await page.goto(`/developer?language=${language}&show=list`);
    const strip = page.getByRole('group', { name: /Muscle|العضلة/ });
    const chosen = strip.getByRole('button', { pressed: true });
    await expect.poll(async () => middleOf(chosen)).toBeCloseTo(await middleOf(strip), -1);
    // One fade at each side.
    expect(await strip.locator('svg').count()).toBe(2);
  },
);

async function middleOf(element: Locator): Promise<number> {
  const box = await element.boundingBox();
  return box ? box.x + box.width / 2 : Number.NaN;
}

test('a key that appears under the thumb hears no double tap, but a keyboard at once', async ({ page }) => {
  await page.goto('/developer?language=en&show=choices');
  const meal = (count: number) => page.getByRole('button', { name: `Log meal ${count}` });
  await meal(1).scrollIntoViewIfNeeded();
  const box = await meal(1).boundingBox();
  const tap = () => page.touchscreen.tap((box?.x ?? 0) + 100, (box?.y ?? 0) + 20);
  await page.waitForTimeout(700);
  await tap();
  await meal(2).waitFor();
  await tap();
  await page.waitForTimeout(700);
  expect(await meal(2).isVisible()).toBe(true);
  await tap();
  await meal(3).focus();
  await page.keyboard.press('Enter');
  await meal(4).waitFor();
});

test('a sheet gives the keyboard’s focus to its panel, and leaves it in the field that was chosen', async ({
  page,
}) => {
  await page.goto('/developer?language=en&show=page');
  await page.getByRole('button', { name: 'Read more' }).click();
  const sheet = page.getByRole('dialog');
  const focused = sheet.locator(':focus');
  await expect.poll(() => focused.getAttribute('aria-label')).toBe('Why?');
  // It lies below what is in sight.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await page.waitForTimeout(300);
  expect(await focused.getAttribute('aria-label')).toBe('Note');
});

test('the main action of a long page stands at its foot, and lets go at its own place', async ({ page }) => {
  await page.goto('/developer?language=en&show=docks');
  const action = page.getByRole('button', { name: 'Log as breakfast' });
  const after = page.getByText('Vitamins and minerals');
  const room = async () => ((await after.boundingBox())?.y ?? 0) - ((await action.boundingBox())?.y ?? 0);
  // Far above its own place, which is right before what follows.
  await expect.poll(room).toBeGreaterThan(200);
  await after.scrollIntoViewIfNeeded();
  await expect.poll(room).toBeLessThan(120);
  await expect.poll(room).toBeGreaterThan(50);
});

/** Touches the middle of an element, and stays there. */
async function putFinger(page: Page, element: Locator) {
  const box = await element.boundingBox();
  if (!box) throw new Error('Nothing to touch');
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x, y });
  return {
    moveDown: async (distance: number) => {
      for (let step = 1; step <= 10; step += 1) {
        await touch('touchMove', { x, y: y + (distance * step) / 10 });
        await page.waitForTimeout(20);
      }
    },
    lift: () => touch('touchEnd'),
  };
}

import type { Locator, Page } from 'playwright-core';
import { describe, expect } from 'vitest';
import { test } from './phone';

const languages = [
  {
    language: 'ar-EG',
    title: 'المعرض',
    save: 'احفظ التمرين',
    month: 'شهر',
    load: 'الوزن بالكيلو',
    rtl: true,
  },
  {
    language: 'en',
    title: 'Gallery',
    save: 'Save the workout',
    month: 'Month',
    load: 'Load in kg',
    rtl: false,
  },
];

describe.each(languages)('the kit in $language', ({ language, title, save, month, load, rtl }) => {
  const open = async (page: Page, more = '') => {
    await page.goto(`/developer?language=${language}${more}`);
    await page.getByRole('heading', { name: title }).waitFor();
  };

  test('runs in the direction of the language', async ({ page }) => {
    await open(page, '&show=controls');
    const [first, second] = await Promise.all(
      ['span-week', 'span-month'].map((id) => page.getByTestId(id).boundingBox()),
    );
    expect((first?.x ?? 0) > (second?.x ?? 0)).toBe(rtl);
  });

  test('works by keyboard', async ({ page }) => {
    await open(page, '&show=controls');
    await page.getByTestId('span-week').focus();
    await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');
    await page.getByRole('tab', { name: month, selected: true }).waitFor();
  });

  test('takes a number in the digits of any keyboard', async ({ page }) => {
    await open(page, '&show=page');
    await page.getByLabel(load).fill('٩٠٫٥');
    await page.getByTestId('load').getByText('90.5').waitFor();
    expect(await page.getByLabel(load).inputValue()).toBe(rtl ? '٩٠٫٥' : '90.5');
  });

  test('keeps its whole text on a small phone with large text', async ({ page }) => {
    await page.setViewportSize({ width: 320, height: 640 });
    await open(page, '&text=large');
    expect(await page.getByRole('button', { name: save }).first().isVisible()).toBe(true);
    expect(await cutTexts(page)).toEqual([]);
  });
});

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

/** The texts that reach past the screen, or of which lines or ends are hidden. */
function cutTexts(page: Page): Promise<(string | null)[]> {
  return page.evaluate(() => {
    const texts = [...document.querySelectorAll('[dir="auto"]')].filter((text) => text.textContent);
    return texts
      .filter((text) => {
        const { left, right } = text.getBoundingClientRect();
        const { overflow, lineHeight } = getComputedStyle(text);
        const hiddenHeight = text.scrollHeight - text.clientHeight;
        const isCut =
          text.scrollWidth > text.clientWidth + 1 || hiddenHeight > Number.parseFloat(lineHeight) / 2;
        return left < 0 || right > innerWidth || (overflow !== 'visible' && isCut);
      })
      .map((text) => text.textContent);
  });
}

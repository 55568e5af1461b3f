import type { Page } from 'playwright-core';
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

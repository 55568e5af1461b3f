import type { Page } from 'playwright-core';
import { describe, expect } from 'vitest';
import { layoutFaults } from './layout-faults';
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
    await page.keyboard.press('Shift+Tab');
    await page.keyboard.press('Space');
    await page.locator('[data-testid=span-week][aria-selected=true]').waitFor();
  });

  test('takes a number in the digits of any keyboard', async ({ page }) => {
    await open(page, '&show=page');
    await page.getByLabel(load).fill('٩٠٫٥');
    await page.getByTestId('load').getByText('90.5').waitFor();
    const input = page.getByLabel(load);
    expect(await input.inputValue()).toBe(rtl ? '٩٠٫٥' : '90.5');

    // What is typed in the middle stays there, also when its digits are rewritten.
    await input.evaluate((element: HTMLInputElement) => element.setSelectionRange(1, 1));
    await input.pressSequentially('12');
    expect(await input.inputValue()).toBe(rtl ? '٩١٢٠٫٥' : '9120.5');
  });

  test('keeps everything whole and in its place on a small phone with large text', async ({ page }) => {
    await page.setViewportSize({ width: 360, height: 640 });
    await open(page, '&text=large');
    expect(await page.getByRole('button', { name: save }).first().isVisible()).toBe(true);
    // On a busy computer the page still moves after its first texts; what is cut for good stays cut.
    await expect.poll(() => layoutFaults(page)).toEqual([]);
    expect(await page.locator('[role=button] [role=button]').count()).toBe(0);
  });
});

test('the Arabic faces can be told apart, and count in digits of one width', async ({ page }) => {
  await page.goto('/developer?show=text');
  await page.getByRole('heading', { name: 'المعرض' }).waitFor();
  const widthOf = (text: string, face: string) =>
    page.evaluate(
      ([content = '', fontFamily = '']) => {
        const span = document.createElement('span');
        Object.assign(span.style, { fontFamily, fontSize: '100px', fontVariantNumeric: 'tabular-nums' });
        span.textContent = content;
        document.body.append(span);
        const { width } = span.getBoundingClientRect();
        span.remove();
        return Math.round(width);
      },
      [text, face],
    );
  expect(await widthOf('٠:٠٠', 'Cairo_700Bold')).toBe(await widthOf('٣:٥٢', 'Cairo_700Bold'));
  const [body, title] = [
    await widthOf('بنش بالبار', 'Cairo_400Regular'),
    await widthOf('بنش بالبار', 'Cairo_500Medium'),
  ];
  expect(title / body).toBeGreaterThan(1.03);
});

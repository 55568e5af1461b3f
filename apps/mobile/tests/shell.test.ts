import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { test } from './phone';

test('opens in Arabic, right to left, and leads to five places', async ({ home: page }) => {
  const tabs = page.getByRole('tab');
  await tabs.first().waitFor();
  const names = await Promise.all((await tabs.all()).map((tab) => tab.innerText()));
  expect(names.map((name) => name.split('\n').at(-1))).toEqual([
    'الرئيسية',
    'التمرين',
    'الأكل',
    'التقدّم',
    'أنا',
  ]);
  const [home, me] = await Promise.all([tabs.first().boundingBox(), tabs.last().boundingBox()]);
  expect(home?.x).toBeGreaterThan(me?.x ?? Number.POSITIVE_INFINITY);
  await tabs.nth(1).click();
  await page.getByRole('heading', { name: 'التمرين' }).waitFor();
  expect(new URL(page.url()).pathname).toBe('/training');
  await page.getByRole('tab', { name: 'الأكل' }).focus();
  await page.keyboard.press('Space');
  await page.getByRole('heading', { name: 'الأكل', exact: true }).waitFor();
});

test('shows the tour once, from whatever screen it is asked for again', async ({ home: page }) => {
  await page.goto('/settings');
  await page.getByRole('button', { name: 'اتفرّج على الجولة' }).click();
  const ways = page.getByText('تخطّى الجولة');
  await ways.first().waitFor();
  expect(await ways.count()).toBe(1);
});

test('leads a link that it doesn’t know to the first place', async ({ home: page }) => {
  await page.goto('/no/such/screen');
  await page.getByRole('tab', { name: 'الرئيسية', selected: true }).waitFor();
  expect(new URL(page.url()).pathname).toBe('/');
});

test('a second tab says that the app is open elsewhere, and works once the first is closed', async ({
  phone,
  home: page,
}) => {
  const second = await phone.newPage();
  await second.goto('/');
  await second.getByText('The app is open in another tab').waitFor();
  expect(await second.getByRole('button').allInnerTexts()).toEqual(['جرّب تاني']);
  await page.close();
  await second.getByRole('button', { name: 'جرّب تاني' }).click();
  await second.getByRole('tab').first().waitFor();
});

test('keeps every set that was saved when it is closed in the middle of a workout', async ({
  phone,
  page,
}) => {
  const counts = async (open: Page) => {
    const [logged = 0, confirmed = 0] = (await open.getByText(/ logged, /).innerText()).match(/\d+/g) ?? [];
    return { logged: Number(logged), confirmed: Number(confirmed) };
  };
  await page.goto('/developer?show=store&language=en');
  await page.getByRole('button', { name: 'Log sets' }).click();
  await page.getByText(/, [1-9]\d confirmed/).waitFor();
  const { confirmed } = await counts(page);
  await page.close();

  const again = await phone.newPage();
  await again.goto('/developer?show=store&language=en');
  await again.getByText(/^[1-9]\d* logged, 0 confirmed/).waitFor();
  const { logged } = await counts(again);
  expect(logged).toBeGreaterThanOrEqual(confirmed);
  expect(logged).toBeLessThan(120);
});

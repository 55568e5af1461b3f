import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { test } from './phone';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const answer = (page: Page, name: string | RegExp) => page.getByRole('radio', { name, exact: true });
const goOn = (page: Page) => button(page, 'نكمل').click();

test('leads a newcomer without an account or a network to a ready app', { timeout: 90_000 }, async ({
  phone,
  page,
}) => {
  await phone.route('**/v1/**', (route) => route.abort());
  expect(await button(page, 'يلا نبدأ').isDisabled()).toBe(true);
  await answer(page, 'مصري').click();
  await button(page, 'يلا نبدأ').click();

  await page.getByLabel('الاسم الأول').fill('كريم');
  await page.keyboard.press('Enter');
  await page.getByRole('textbox', { name: 'اسم المستخدم' }).waitFor();
  expect(await page.getByRole('textbox', { name: 'اسم المستخدم' }).inputValue()).toBe('karim');
  await goOn(page);
  await page.getByLabel('سنك (اختياري)').fill('٣١');
  await answer(page, 'راجل').click();
  await goOn(page);
  // What is shown as chosen is saved, and so is the step. Then the phone ends the app.
  await answer(page, 'أيوه').click();
  await page.getByText(/^تمام، بالراحة/).waitFor();
  await page.close();
  const again = await phone.newPage();
  await again.goto('/');
  await again.getByLabel('الطول (سم)').fill('١٧٨');
  await again.getByLabel('الوزن (كجم)').fill('٨١٫٥');
  await goOn(again);
  await answer(again, /^تبني عضل/).click();
  await answer(again, /^بتمرن بانتظام/).click();
  await answer(again, /^حديد/).waitFor();
  await goOn(again);
  await button(again, /^بنش/).waitFor();
  await goOn(again);
  await again.getByRole('radio', { name: '٤ مقترح', checked: true }).waitFor();
  await again.getByRole('radio', { name: '٥ في الأسبوع' }).click();
  await goOn(again);
  await answer(again, /^من غير أجهزة/).click();
  await button(again, 'جهّز خطتي').click();

  await again.getByRole('heading', { name: 'كله تمام يا كريم!' }).waitFor();
  for (const row of ['الهدف: تبني عضل', 'الجدول: ٥ أيام × ٤٥ د', /^المكان: من غير أجهزة/]) {
    expect(await button(again, row).count()).toBe(1);
  }
  await again.getByRole('heading', { name: 'فيه ألم: هنمشي بالراحة' }).waitFor();
  await again.getByRole('link', { name: 'هستكشف لوحدي' }).click();
  await again.getByRole('tab', { name: 'الرئيسية', selected: true }).waitFor();
  await again.reload();
  await again.getByRole('tab', { name: 'الرئيسية', selected: true }).waitFor();
});

test('passes over one question at a time, however fast the thumb is', async ({ page }) => {
  await answer(page, 'مصري').click();
  await button(page, 'يلا نبدأ').click();
  await page.getByLabel('الاسم الأول').waitFor();
  await page.waitForTimeout(400);
  await button(page, 'تخطّى').dblclick({ force: true });
  await page.getByLabel('سنك (اختياري)').waitFor();
  await page.waitForTimeout(400);
  expect(await page.getByLabel('سنك (اختياري)').count()).toBe(1);
});

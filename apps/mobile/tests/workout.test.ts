import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { tapTwice, test } from './phone';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

// The app is opened three times before the first tap: a busy computer takes long for that.
test('logs a workout with a thumb, from its first exercise to the recap', { timeout: 120_000 }, async ({
  home: page,
}) => {
  await page.getByRole('tab', { name: 'التمرين' }).tap();
  await button(page, /تمرين فاضي/).tap();

  await button(page, 'ضيف تمرين').first().tap();
  await page.getByTestId('workout.add-search').fill('بنش بار');
  await button(page, /^بنش بار مستوي/).tap();
  const ticks = page.getByRole('checkbox', { name: /^بنش بار مستوي/ });
  await expect.poll(() => ticks.count()).toBe(2);

  // The first digit replaces what the field holds, and the pad leads through the fields.
  await page
    .getByTestId(/^set\.load\./)
    .first()
    .tap();
  await type(page, '٦٠');
  await button(page, 'روح للعدّات').tap();
  await type(page, '١٠');
  await button(page, 'روح للخانة اللي بعدها').tap();
  await button(page, 'سجّل المجموعة').tap();
  await page.getByTestId('workout.rest-panel').waitFor();
  expect(await ticks.first().isChecked()).toBe(true);

  // The next set has the same load. A wet thumb taps twice, and the set stays logged.
  expect(
    await page
      .getByTestId(/^set\.load\./)
      .last()
      .innerText(),
  ).toBe('٦٠');
  await tapTwice(ticks.last());
  await button(page, /^كل المجموعات اتحفظت/).waitFor();

  await page.getByTestId('workout.finish').tap();
  await button(page, 'تمام').tap();
  await page.getByRole('heading', { name: 'تمرين حر' }).waitFor();
});

async function type(page: Page, digits: string) {
  for (const digit of digits) await button(page, digit).tap();
}

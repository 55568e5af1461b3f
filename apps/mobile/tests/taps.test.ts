import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { tapQuickly, tapTwice, test } from './phone';

/** As on a cheap phone: what a tap does is still under way when the next one comes. */
async function slowly(page: Page, act: () => Promise<void>): Promise<void> {
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 6 });
  await act();
  await phone.detach();
}

test('a double tap on a slow phone does one thing, and taps on two buttons do both', async ({
  home: page,
}) => {
  await page.goto('/training-modes');
  const hints = page.getByRole('switch', { name: /^تشجيع خفيف/ });
  let isOn = await hints.isChecked();
  await slowly(page, async () => {
    for (const apartMs of [0, 250, 500]) {
      await tapTwice(page.getByText(/^تشجيع خفيف/), apartMs);
      // By then a second change would have come too, and the next tap is another one.
      await page.waitForTimeout(1000);
      isOn = !isOn;
      await expect.poll(() => hints.isChecked()).toBe(isOn);
    }
  });

  await page.goto('/hybrid-calisthenics');
  const inTurn = page.getByRole('radio', { name: /^أيام متبادلة/ });
  const switchOn = page.getByRole('button', { name: 'شغّل الهايبرد' });
  await slowly(page, () => tapQuickly([inTurn, switchOn], 100));
  await page.getByText('أسلوبك دلوقتي').waitFor();
  await expect.poll(() => inTurn.isChecked()).toBe(true);

  await page.goto('/quick-add');
  await page.getByLabel('السعرات').fill('450');
  await slowly(page, () => tapTwice(page.getByTestId('quick-add.save'), 500));
  await page.waitForURL('/food');
  await page.getByText('٤٥٠', { exact: true }).first().waitFor();
  expect(await page.getByText('٩٠٠').count()).toBe(0);
});

import type { Locator, Page } from 'playwright-core';
import { expect } from 'vitest';
import { tapAgain, tapQuickly, tapTwice, test } from './phone';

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
  const inTurn = page.getByRole('radio', { name: /^أيام بالتبادل/ });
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

test('whoever has trained for years logs the first set within 17 taps of the first launch', async ({
  page,
}) => {
  let taps = 0;
  const tap = async (control: Locator) => {
    taps += 1;
    await tapAgain(control);
  };
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const answer = (name: string | RegExp) => page.getByRole('radio', { name, exact: true });
  const goOn = () => tap(button('نكمل'));
  const { keyboard } = page;
  /** The keyboard's own key leads from field to field. Whoever doesn't use it taps instead, so it counts. */
  const enter = async () => {
    taps += 1;
    await keyboard.press('Enter');
  };

  await page.goto('/');
  await tap(button('سني ١٨ أو أكتر، يلا نبدأ'));
  await page.getByLabel('الاسم الأول').and(page.locator(':focus')).waitFor();
  await keyboard.type('عمر');
  await enter();
  await keyboard.type('31');
  await tap(answer('راجل'));
  await goOn();
  await tap(answer('لأ'));
  await page.getByLabel('الطول (سم)').and(page.locator(':focus')).waitFor();
  await keyboard.type('178');
  await enter();
  await keyboard.type('82');
  await goOn();
  await tap(answer(/^تبني عضل/));
  await tap(answer(/^خبرة طويلة/));
  await answer(/^حديد/).waitFor();
  await goOn();
  await page.getByText(/^عندك فكرة عن أوزانك/).waitFor();
  await goOn();
  await answer('٤ مقترح').waitFor();
  await goOn();
  await tap(answer(/^جيم عادي/));
  await tap(button('ابدأ أول تمرين'));
  const first = button(/^التمرين ١: /);
  await tap(first);
  const name = (await first.getAttribute('aria-label'))?.replace(/^.*?: |، .*$/g, '');
  await tap(page.getByTestId(/^set\.load\./).first());
  // Typing counts no more here than on the phone's own keyboard.
  for (const digit of '٤٠') await tapAgain(button(digit));
  const set = page.getByRole('checkbox', { name: new RegExp(`^${name}، مجموعة ١`) });
  await tap(set);
  await expect.poll(() => set.isChecked()).toBe(true);
  expect(taps).toBeLessThanOrEqual(17);
});

import { expect } from 'vitest';
import { endSetup, tapTwice, test } from './phone';

test('the tour points at the very control it tells of, and leads through the tabs', async ({ phone }) => {
  const page = await phone.newPage();
  await endSetup(page);
  await page.goto('/');
  await page.getByRole('button', { name: 'لا شكراً' }).click();
  await page.getByTestId('tour.offer.yes').click();

  const frame = await page.getByTestId('coach-mark.frame').boundingBox();
  const control = await page.getByTestId('tour.home.today').boundingBox();
  if (!frame || !control) throw new Error('Nothing is pointed at');
  // The air around the control, and the frame's own width.
  expect(control.y - frame.y).toBeCloseTo(10, 0);
  expect(frame.height - control.height).toBeCloseTo(20, 0);

  await page.getByTestId('coach-mark.try').click();
  await page.getByTestId('tour.resume-chip').click();
  for (const path of ['/training', '/food', '/progress', '/profile']) {
    await tapTwice(page.getByTestId('coach-mark.next'));
    await expect.poll(() => new URL(page.url()).pathname).toBe(path);
  }
  await tapTwice(page.getByTestId('coach-mark.next'));
  await page.getByTestId('tour.finished.start').click();
  await expect.poll(() => new URL(page.url()).pathname).toBe('/');
});

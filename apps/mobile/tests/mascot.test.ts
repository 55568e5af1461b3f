import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { test } from './phone';

test('the coach moves only while he is seen, and not for users who want no motion', async ({ page }) => {
  await page.goto('/developer?language=en&show=mascot');
  await expect.poll(() => isMoving(page)).toBe(true);

  const end = page.getByRole('heading', { name: 'The turning points' });
  await end.evaluate((heading) => heading.scrollIntoView());
  await expect.poll(() => isMoving(page)).toBe(false);
  await page.getByTestId('kivo-wave').first().scrollIntoViewIfNeeded();
  await expect.poll(() => isMoving(page)).toBe(true);

  await page.emulateMedia({ reducedMotion: 'reduce' });
  await expect.poll(() => isMoving(page)).toBe(false);
});

test('the coach wears his watch on the same arm in Arabic', async ({ page }) => {
  await page.goto('/developer?show=mascot');
  const coach = page.getByTestId('kivo-wave').first();
  const middle = await coach.boundingBox();
  const watch = await coach.locator('rect[fill="#F2542D"]').boundingBox();
  expect(watch?.x).toBeGreaterThan((middle?.x ?? 0) + (middle?.width ?? 0) / 2);
});

/** He never stops breathing: while he lives, no two moments are alike. */
async function isMoving(page: Page): Promise<boolean> {
  const poses = await page
    .getByTestId('kivo-wave')
    .first()
    .evaluate(async (coach) => {
      const pose = () =>
        Array.from(coach.querySelectorAll<HTMLElement>('[style*=transform]'), ({ style }) => style.transform);
      const before = pose().join();
      await new Promise((resolve) => setTimeout(resolve, 200));
      return [before, pose().join()];
    });
  return poses[0] !== poses[1];
}

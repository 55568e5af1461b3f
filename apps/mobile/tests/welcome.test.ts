import { test } from './phone';

test('a goal is still there after a reload', async ({ page }) => {
  await page.getByLabel('اكتب هدف جديد').fill('خمس عقلات');
  await page.getByRole('button', { name: 'احفظ الهدف' }).click();
  await page.getByText('خمس عقلات').waitFor();
  await page.reload();
  await page.getByText('خمس عقلات').waitFor();
});

test('a second tab says that the app is open elsewhere, and works once the first is closed', async ({
  phone,
  page,
}) => {
  await page.getByText('لسه ما اخترتش هدف').waitFor();
  const second = await phone.newPage();
  await second.goto('/');
  await second.getByText('The app is open in another tab').waitFor();
  await page.close();
  await second.getByLabel('اكتب هدف جديد').fill('عشر عقلات');
  await second.getByRole('button', { name: 'احفظ الهدف' }).click();
  await second.getByText('عشر عقلات').waitFor();
});

import { json } from 'node:stream/consumers';
import type { BrowserContext, Page } from 'playwright-core';
import { expect, inject } from 'vitest';
import { test } from './phone';

const PASSWORD = 'a long enough password';
const newEmail = () => `${crypto.randomUUID()}@velmo.example`;
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true });

/** Opens the newest mail to an address, as its reader does. */
async function openMail(page: Page, email: string): Promise<void> {
  await page.goto('/mail');
  await page.getByRole('listitem').filter({ hasText: email }).getByRole('link').first().click();
}

async function openAccount(phone: BrowserContext, query = ''): Promise<Page> {
  const page = await phone.newPage();
  await page.goto(`/account${query}`);
  return page;
}

async function signIn(page: Page, email: string): Promise<void> {
  await field(page, 'الإيميل').fill(email);
  await field(page, 'كلمة السر').fill(PASSWORD);
  await button(page, 'دخول').click();
}

/** An account whose owner has confirmed the address. */
async function madeAccount(): Promise<string> {
  const email = newEmail();
  const post = (path: string, body: object) =>
    fetch(inject('app') + path, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
  await post('/v1/auth/register', { email, password: PASSWORD, locale: 'ar-EG' });
  const mails = await (await fetch(`${inject('app')}/mail`)).text();
  const [, token] = /token=([\w-]+)/.exec(mails.slice(mails.indexOf(email))) ?? [];
  expect((await post('/v1/auth/verify-email', { token })).ok).toBe(true);
  return email;
}

test('opens a mail’s link itself when no other tab has the app', async ({ phone }) => {
  const email = await madeAccount();
  const page = await openAccount(phone);
  await field(page, 'الإيميل').fill(email);
  await button(page, 'نسيت كلمة السر').click();
  await page.getByText('هيوصلك عليه رابط تغيير كلمة السر').waitFor();
  await openMail(page, email);
  await page.waitForURL('**/account');
  await field(page, '١٢ حرف على الأقل').fill(`${PASSWORD}, and new`);
  await button(page, 'احفظ كلمة السر').click();
  await page.getByText('كلمة السر اتغيّرت.').waitFor();
  await signIn(page, email);
  await page.getByText('الإيميل أو كلمة السر غلط.').waitFor();
  expect(await field(page, 'كلمة السر').inputValue()).toBe(PASSWORD);
});

test('lets AI see nothing once that is switched off, even if the server hears of it late', async ({
  phone,
}) => {
  // This server has no AI to offer, but keeps what users allow.
  const status = { aiConfigured: true, provider: 'openai', policyVersion: '1' };
  await phone.route('**/v1/status', (route) => route.fulfill({ json: status }));
  const page = await openAccount(phone);
  const email = await madeAccount();
  await signIn(page, email);
  const photos = page.getByRole('switch', { name: 'صور الأكل ومراجعة طريقة الأداء' });
  await photos.click();
  await page.getByText('مسموح • OpenAI').waitFor();

  await phone.route('**/v1/consents', (route) => route.abort());
  await photos.click();
  await page.getByText('ما اتحفظش. جرّب تاني.').waitFor();
  await phone.unroute('**/v1/consents');
  const withdrawal = page.waitForRequest('**/v1/consents');
  await page.reload();
  expect((await withdrawal).postDataJSON()).toMatchObject({ purpose: 'food_photo', granted: false });
  await expect.poll(() => page.getByText('مقفول', { exact: true }).count()).toBe(2);
  expect(await photos.isChecked()).toBe(false);

  await page.getByRole('button', { name: /^سجّل خروج/ }).click();
  await page.getByText('من غير حساب مفيش أي حاجة بتتبعت').waitFor();
  await signIn(page, email);
  await expect.poll(() => page.getByText('مقفول', { exact: true }).count()).toBe(2);
});

test('gives all data along, and then deletes the account', async ({ phone }) => {
  const email = await madeAccount();
  const page = await openAccount(phone, '?delete=1');
  await signIn(page, email);
  await page.getByText('متزامن').waitFor();

  const exported = async (name: string) => {
    const [download] = await Promise.all([page.waitForEvent('download'), button(page, name).click()]);
    return (await json(await download.createReadStream())) as { readonly data: { cloudOwnerId: unknown } };
  };
  const current = field(page, 'كلمة السر الحالية');
  const { cloudOwnerId } = (await exported('صدّر بياناتك من الموبايل')).data;
  await current.first().fill(PASSWORD);
  expect(await exported('صدّر بيانات حسابك')).toMatchObject({ account: { email } });
  await expect.poll(() => current.first().inputValue()).toBe('');

  await current.last().fill('not my password');
  await field(page, 'اكتب «احذف»').fill('إحذف');
  await button(page, 'احذف حسابي نهائياً').click();
  await page.getByText('كلمة السر الحالية مش صحيحة.').waitFor();
  await current.last().fill(PASSWORD);
  await button(page, 'احذف حسابي نهائياً').click();
  await page.getByText('إيصال الحذف:').waitFor();
  await page.getByText('على موبايلك بس').waitFor();
  const { data } = await exported('صدّر بياناتك من الموبايل');
  expect([typeof cloudOwnerId, data.cloudOwnerId]).toEqual(['string', null]);
  await signIn(page, email);
  await page.getByText('الإيميل أو كلمة السر غلط.').waitFor();
});

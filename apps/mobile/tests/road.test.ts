import type { Locator, Page } from 'playwright-core';
import { expect } from 'vitest';
import { tapAgain, tapTwice, test } from './phone';

const EMAIL = `${crypto.randomUUID()}@velmo.example`;
const PASSWORD = 'a long enough password';
const DAY_MS = 86_400_000;
const DONE_TODAY = 'تمرين النهارده خلص';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const answer = (page: Page, name: string | RegExp) => page.getByRole('radio', { name, exact: true });
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true });
const goOn = (page: Page) => tapAgain(button(page, 'نكمل'));

test('leads a newcomer from the first page to a finished workout, and into the day after', async ({
  phone,
  page: firstPage,
}) => {
  // The first run needs neither an account nor a network.
  await phone.route('**/v1/**', (route) => route.abort());
  await firstPage.goto('/');
  await tellAboutYourself(firstPage);
  // The phone ends the app in the middle of it.
  await firstPage.close();
  const page = await phone.newPage();
  await page.goto('/');
  await tellAboutTraining(page);
  await phone.unroute('**/v1/**');

  await followTour(page);

  await askForAccount(page);
  const plan = page.waitForResponse('**/v1/plan/bundle');
  const mail = await phone.newPage();
  await mail.goto('/mail');
  await mail.getByRole('listitem').filter({ hasText: EMAIL }).getByRole('link').tap();
  // The link signs in, and leads back to the page that was wanted.
  expect((await plan).status()).toBe(200);
  await expect.poll(() => new URL(page.url()).pathname).toBe('/friends');
  await mail.close();

  await page.goto('/generate');
  await button(page, 'ابدأ التمرين').waitFor();
  // Whatever follows is on the phone.
  await phone.route('**/v1/**', (route) => route.abort());
  await train(page);

  await phone.clock.install({ time: Date.now() + DAY_MS });
  await page.reload();
  // Some days between two workouts have something light, so what comes depends on the weekday.
  const restDay = page.getByTestId('tour.home.restDay');
  await restDay.or(page.getByTestId('tour.home.today')).first().waitFor();
  await expect.poll(() => page.getByText(DONE_TODAY, { exact: true }).count()).toBe(0);
  if (await restDay.isVisible()) await page.getByTestId('upcoming-workout').waitFor();
});

async function tellAboutYourself(page: Page): Promise<void> {
  await answer(page, 'مصري').tap();
  await button(page, 'سني ١٨ أو أكتر، يلا نبدأ').tap();
  await page.getByLabel('الاسم الأول').fill('كريم');
  // No question is passed over, however fast the thumb is.
  await tapTwice(button(page, 'نكمل'));
  // What is shown as chosen is saved, and so is the step.
  await answer(page, 'أيوه').tap();
  await page.getByText(/^تمام، هنبدأ واحدة واحدة/).waitFor();
  await answer(page, 'لأ').tap();
  await page.getByText(/^احكيلي عن جسمك/).waitFor();
}

async function tellAboutTraining(page: Page): Promise<void> {
  await page.getByLabel('الطول (سم)').fill('١٧٨');
  await page.getByLabel('الوزن (كجم)').fill('٨١٫٥');
  await answer(page, 'لأ').tap();
  await goOn(page);
  await answer(page, /^تبني عضل/).tap();
  await answer(page, /^لسه في الأول/).tap();
  await answer(page, '٣ مقترح').waitFor();
  await goOn(page);
  await answer(page, /^جيم عادي/).tap();
  await page.getByRole('heading', { name: 'كله تمام يا كريم!' }).waitFor();
  for (const row of ['الهدف: تبني عضل', 'الجدول: ٣ أيام × ٤٥ د', /^المكان: جيم عادي/]) {
    expect(await button(page, row).count()).toBe(1);
  }
}

/** The tour points at the very control that it tells of, and leads through the tabs. */
async function followTour(page: Page): Promise<void> {
  await button(page, 'جولة في فيلمو مع كيفو').tap();
  const frame = await page.getByTestId('coach-mark.frame').boundingBox();
  const control = await page.getByTestId('tour.home.today').boundingBox();
  if (!frame || !control) throw new Error('Nothing is pointed at');
  // The air around the control, and the frame's own width.
  expect(control.y - frame.y).toBeCloseTo(10, 0);
  expect(frame.height - control.height).toBeCloseTo(20, 0);

  await page.getByTestId('coach-mark.try').tap();
  await page.getByTestId('tour.resume-chip').tap();
  for (const path of ['/', '/training', '/food', '/progress', '/profile']) {
    await tapTwice(page.getByTestId('coach-mark.next'));
    await expect.poll(() => new URL(page.url()).pathname).toBe(path);
  }
  await tapTwice(page.getByTestId('coach-mark.next'));
  await page.getByTestId('tour.finished.later').tap();
}

async function askForAccount(page: Page): Promise<void> {
  await page.goto('/friends');
  await button(page, 'اعمل حساب').tap();
  await field(page, 'الإيميل').fill(EMAIL);
  await field(page, 'كلمة السر').fill(PASSWORD);
  await tapAgain(button(page, 'اعمل حساب').last());
  await page.getByText('فاضل خطوة.').waitFor();
}

/** A workout with a set corrected, one skipped, a drop set, rests, a swap and an exercise more. */
async function train(page: Page): Promise<void> {
  await button(page, 'ابدأ التمرين').tap();
  // Which exercises there are is up to the day.
  const lifts = page.getByRole('button', { name: /^التمرين [٠-٩]+: / });
  const nameOf = async (place: number) =>
    (await lifts.nth(place).getAttribute('aria-label'))?.replace(/^.*: |، .*$/g, '') ?? '';
  const place = Number((await lifts.first().getAttribute('data-testid'))?.split('.').at(-1));
  const first = await nameOf(0);
  const second = await nameOf(1);
  const sets = page.getByRole('checkbox', { name: new RegExp(`^${first}، مجموعة [٠-٩]`) });
  const load = page.getByTestId(/^set\.load\./).first();
  const options = page.getByRole('button', { name: 'خيارات التمرين' });

  // A part of the warm-up is enough. From then on the workout stays with what is being done.
  await page.getByRole('checkbox').first().tap();
  await lifts.first().tap();

  // The first digit replaces what the field holds, and the pad leads through the fields, one for a double tap too.
  await load.tap();
  await type(page, '٦٠');
  await tapTwice(button(page, 'روح للعدّات'));
  await type(page, '١٠');
  await tapAgain(button(page, 'سجّل المجموعة'));
  await tapAgain(page.getByTestId('workout.skip-rest'));
  await button(page, `التمرين ١: ${first}، الحالي`).waitFor();

  // The first set is corrected, and the others follow it. A wet thumb taps twice, and the set stays logged.
  await sets.first().tap();
  await load.tap();
  await type(page, '٥٠');
  await button(page, 'اقفل لوحة الأرقام').tap();
  await tapTwice(sets.first());
  await expect.poll(() => sets.first().isChecked()).toBe(true);
  await button(page, `${first}، مجموعة ٢، الوزن كجم، ٥٠`).waitFor();

  const planned = await sets.count();
  await button(page, `${first}، مجموعة ٢، خيارات المجموعة`).tap();
  await button(page, 'تخطّى المجموعة دي').tap();
  await expect.poll(() => sets.count()).toBe(planned - 1);
  for (let done = 1; done < planned - 1; done += 1) {
    await sets.nth(done).tap();
    await tapAgain(page.getByTestId('workout.skip-rest'));
  }
  // The page has just closed the gap that the rest left.
  await tapAgain(options.nth(place));
  await button(page, 'مجموعة نزول (دروب سِت)').tap();
  await page.getByRole('checkbox', { name: `${first}، دروب سِت` }).tap();
  await button(page, `التمرين ١: ${first}، اتعمل`).waitFor();
  await standsStill(options.first());

  await options.nth(place + 1).tap();
  await button(page, 'بدّل بتمرين تاني').tap();
  await page.getByTestId('workout.swap-for-me').tap();
  await expect.poll(() => nameOf(1)).not.toBe(second);

  const lastPlace = await lifts.count();
  await button(page, 'ضيف تمرين').tap();
  await page.getByTestId('workout.add-search').fill('عقلة بمساعده');
  await button(page, /^عقلة بمساعدة، /).tap();
  await expect.poll(() => lifts.count()).toBe(lastPlace + 1);

  await page.getByTestId('workout.finish').tap();
  await page.getByTestId('workout.confirm').tap();
  // The highlights come first where the lift has a rank.
  const next = page.getByTestId('reveal.next');
  const recap = page.getByRole('heading', { name: 'ملخص التمرين' });
  await next.or(recap).first().waitFor();
  while (await next.isVisible()) await tapAgain(next);
  await recap.waitFor();
  await tapAgain(page.getByTestId('recap.done'));
  await page.getByText(DONE_TODAY, { exact: true }).waitFor();
}

/** The next set comes into sight by itself, and a tap on a moving page counts for nothing. */
async function standsStill(part: Locator): Promise<void> {
  let last: number | undefined;
  await expect
    .poll(
      async () => {
        const before = last;
        last = (await part.boundingBox())?.y;
        return last === before;
      },
      { interval: 500 },
    )
    .toBe(true);
}

async function type(page: Page, digits: string): Promise<void> {
  for (const digit of digits) await button(page, digit).tap();
}

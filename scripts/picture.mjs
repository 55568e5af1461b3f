/** Renews the README's picture of the app: node scripts/picture.mjs */
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { launchBrowser } from '../apps/mobile/tests/browser.mjs';
import { buildWeb, WEB_FOLDER } from './build-web.mjs';
import { serve } from './serve.mjs';

const PICTURE = fileURLToPath(new URL('../docs/app.png', import.meta.url));
const PHONE = { width: 390, height: 800 };
/**
 * Four fifths of `PHONE` on both sides, so that resizing cuts nothing off; change the two
 * together.
 */
const SHOWN = { width: 312, height: 640 };
const GAP = 18;

await buildWeb();
const app = await serve(WEB_FOLDER, 0);
const browser = await launchBrowser();
const context = await browser.newContext({
  viewport: PHONE,
  colorScheme: 'dark',
  locale: 'ar-EG',
  timezoneId: 'Africa/Cairo',
  hasTouch: true,
  isMobile: true,
  baseURL: app.url,
});
const page = await context.newPage();
const press = (name) => page.getByRole('button', { name, exact: true }).click();
const settle = () => page.waitForTimeout(1500);

/**
 * `prepare` acts on a page that has settled, and the shot follows at once, so it must do its own
 * waiting for whatever it changes.
 */
async function picture(path, prepare = async () => {}) {
  await page.goto(path);
  await settle();
  await prepare();
  return page.screenshot();
}

// Buttons are found by their exact Arabic names, so these steps depend on the language in the
// address and on the app's wording.
await page.goto('/developer?show=store&language=ar');
await press('خلّص الإعداد');
await page.getByText('الإعداد اتحفظ').waitFor();
await press('لا شكراً');
await press('ضيف سنة');
await press('كُل يومين');
await settle();
const food = await picture('/food');
const progress = await picture('/progress');
/**
 * Sends a message and gives the answer three seconds to appear before the shot.
 */
const chat = await picture('/coach', async () => {
  await page.getByRole('textbox').fill('منمتش كويس وتعبان، ومعايا نص ساعة بس النهارده');
  await page.getByTestId('coach.send').click();
  await page.waitForTimeout(3000);
});
await page.goto('/developer?show=store&language=ar');
await press('ابدأ تمرين');
await settle();
const workout = await picture('/workout', async () => {
  await page
    .getByTestId(/^complete-/)
    .first()
    .click();
  await settle();
});
/**
 * Taken last, after a set of the workout was ticked off, though it stands first in the finished
 * row.
 */
const home = await picture('/');
await browser.close();
app.server.close();

/**
 * With `dest-in`, a shot stays only where this rectangle covers it, which leaves its rounded
 * corners transparent.
 */
const corners = Buffer.from(
  `<svg width="${SHOWN.width}" height="${SHOWN.height}"><rect width="100%" height="100%" rx="26"/></svg>`,
);
const phones = await Promise.all(
  [home, workout, food, progress, chat].map(async (shot, place) => ({
    input: await sharp(shot)
      .resize(SHOWN)
      .composite([{ input: corners, blend: 'dest-in' }])
      .png()
      .toBuffer(),
    left: place * (SHOWN.width + GAP),
    top: 0,
  })),
);
/**
 * Each phone takes 312 + 18 pixels, less the gap after the last: 5 × 330 − 18 = 1632.
 */
const width = phones.length * (SHOWN.width + GAP) - GAP;
await sharp({ create: { width, height: SHOWN.height, channels: 4, background: '#0000' } })
  .composite(phones)
  .png({ palette: true })
  .toFile(PICTURE);

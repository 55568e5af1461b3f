/** Renews the README's picture of the app: node apps/mobile/tests/picture.mjs */
import { fileURLToPath } from 'node:url';
import { buildWeb, WEB_FOLDER } from '../../../scripts/build-web.mjs';
import { serve } from '../../../scripts/serve.mjs';
import { launchBrowser } from './browser.mjs';

await buildWeb();
const app = await serve(WEB_FOLDER, 0);
const browser = await launchBrowser();
const page = await browser.newPage({ viewport: { width: 390, height: 620 }, locale: 'ar-EG' });
await page.goto(app.url);

await page.getByRole('tab').first().waitFor();
await page.screenshot({ path: fileURLToPath(new URL('../../../docs/app.png', import.meta.url)) });
await browser.close();
app.server.close();

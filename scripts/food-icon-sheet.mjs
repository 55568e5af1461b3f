/**
 * Draws every food icon, or those named, at 96 and 32 points on the light and the dark badge, into one picture:
 *
 *   node scripts/food-icon-sheet.mjs SHEET.png [ID…]
 *
 * What nobody could name at 32 points is to be drawn again.
 */
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'vite';
import { launchBrowser } from '../apps/mobile/tests/browser.mjs';
import { ROOT } from './root.mjs';

const BUILT = join(ROOT, 'node_modules/.cache/food-icon-sheet');

const [file, ...ids] = process.argv.slice(2);
if (!file) throw new Error('Name the picture to write.');

await build({
  root: ROOT,
  // What the app's files need beside the phone is told there once.
  configFile: join(ROOT, 'vitest.config.ts'),
  logLevel: 'error',
  ssr: { noExternal: [/react-native/, /inline-style-prefixer/] },
  build: { ssr: 'apps/mobile/tests/food-icon-sheet.mjs', outDir: BUILT, emptyOutDir: true },
});
const { foodIconSheet } = await import(pathToFileURL(join(BUILT, 'food-icon-sheet.js')));

const browser = await launchBrowser();
const page = await browser.newPage({ viewport: { width: ids.length > 0 ? 1560 : 2480, height: 300 } });
await page.setContent(foodIconSheet(ids));
await page.screenshot({ path: resolve(file), fullPage: true });
await browser.close();

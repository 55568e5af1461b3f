import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'chrome', 'chrome.exe'];

export function launchBrowser() {
  return chromium.launch({ executablePath: findBrowser() });
}

/** The Chromium that `CHROMIUM` names, or the one on PATH, or one fetched for the tests. */
export function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  const installed = folders.flatMap((folder) => NAMES.map((name) => join(folder, name))).find(existsSync);
  if (installed) return installed;

  const fetched = chromium.executablePath();
  if (!existsSync(fetched)) {
    spawnSync('npx playwright-core install chromium', {
      shell: true,
      stdio: ['ignore', 'inherit', 'inherit'],
    });
  }
  if (existsSync(fetched)) return fetched;
  throw new Error('The browser tests need Chromium: install it, or set CHROMIUM to its path.');
}

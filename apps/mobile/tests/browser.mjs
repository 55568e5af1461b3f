import { execFileSync, execSync } from 'node:child_process';
import { existsSync, mkdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';
import { ROOT } from '../../../scripts/root.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'chrome', 'chrome.exe'];
const PACKAGE = '@sparticuz/chromium@138.0.2';
const FETCHED = join(ROOT, 'node_modules/.cache/chromium');

export function launchBrowser() {
  return chromium.launch(findBrowser());
}

/**
 * How to start the Chromium that `CHROMIUM` names, or the one on PATH, or Playwright's own; where there is none, one is
 * fetched.
 */
export function findBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const installed = [
    ...folders.flatMap((folder) => NAMES.map((name) => join(folder, name))),
    chromium.executablePath(),
  ];
  const executablePath = process.env.CHROMIUM || installed.find(existsSync);
  if (executablePath) return { executablePath };

  if (process.platform === 'linux' && process.arch === 'x64') return fetchedBrowser();
  execSync('npx playwright-core install chromium', { stdio: 'inherit' });
  return { executablePath: chromium.executablePath() };
}

/** One that comes from where all packages do, which other downloads may not, and needs nothing that is missing. */
function fetchedBrowser() {
  if (!existsSync(FETCHED)) {
    console.log('Fetching Chromium for the tests…');
    const fresh = `${FETCHED}.${process.pid}`;
    mkdirSync(fresh, { recursive: true });
    execSync(`npm install --no-save --no-audit --no-fund --ignore-scripts --prefix . ${PACKAGE}`, {
      cwd: fresh,
      stdio: ['ignore', 'ignore', 'inherit'],
    });
    // It unpacks into the folder for passing files, and its libraries only on the servers that it is made for.
    execFileSync(process.execPath, ['--input-type=module', '--eval', UNPACK], {
      cwd: fresh,
      env: { ...process.env, TMPDIR: fresh, AWS_EXECUTION_ENV: 'nodejs20.x' },
    });
    rmSync(join(fresh, 'node_modules'), { recursive: true });
    writeFileSync(join(fresh, 'fonts.conf'), FONTS);
    renameSync(fresh, FETCHED);
  }
  const env = {
    ...process.env,
    LD_LIBRARY_PATH: join(FETCHED, 'al2023/lib'),
    FONTCONFIG_FILE: join(FETCHED, 'fonts.conf'),
  };
  return { executablePath: join(FETCHED, 'chromium'), env };
}

const UNPACK = `
  import chromium from '@sparticuz/chromium';
  await chromium.executablePath();
`;

/** Pages without fonts of their own get the machine's, if it has any, or the app's. */
const FONTS = `<?xml version="1.0"?>
<fontconfig>
  <include ignore_missing="yes">/etc/fonts/fonts.conf</include>
  <dir>${join(ROOT, 'apps/mobile/assets/fonts')}</dir>
  <dir>${join(FETCHED, 'fonts')}</dir>
  <cachedir>${join(FETCHED, 'font-cache')}</cachedir>
</fontconfig>
`;

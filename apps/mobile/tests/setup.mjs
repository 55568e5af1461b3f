import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { startApi } from '../../../scripts/api.mjs';
import { buildWeb, WEB_FOLDER } from '../../../scripts/build-web.mjs';
import { serve } from '../../../scripts/serve.mjs';
import { findBrowser } from './browser.mjs';

/** Builds and serves the app, and starts the one browser that all test files share. */
export default async function setup(project) {
  const installed = findBrowser();
  await buildWeb();
  // A copy, so that a build that starts meanwhile changes nothing under the tests.
  const folder = mkdtempSync(join(tmpdir(), 'velmo-web-'));
  cpSync(WEB_FOLDER, join(folder, 'app'), { recursive: true });

  const api = await startApi({ folder: join(folder, 'server'), tell: () => {}, ai: false });
  const [app, browser] = await Promise.all([
    serve(join(folder, 'app'), 0, api),
    chromium.launchServer(installed),
  ]);
  project.provide('app', app.url);
  project.provide('browser', browser.wsEndpoint());
  return async () => {
    await browser.close();
    app.server.close();
    api.close();
    rmSync(folder, { recursive: true });
  };
}

import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { generate } from './generate.mjs';
import { ROOT } from './root.mjs';
import { expo } from './run.mjs';

const SOURCES = ['package-lock.json', 'packages', 'apps/mobile'];
const NOT_SOURCES = /(^|\/)(node_modules|dist|tests|\.[^/]+|[^/]+\.(test|testing|bench|d)\.tsx?)$/;

export const WEB_FOLDER = join(ROOT, 'apps/mobile/dist');

/** Builds the app for browsers, unless that was done since its sources changed. */
export async function buildWeb() {
  await generate();
  const mark = join(WEB_FOLDER, '.sources');
  const sources = fingerprint();
  if (existsSync(mark) && readFileSync(mark, 'utf8') === sources) return;

  const fresh = join(ROOT, `apps/mobile/.expo/web-${process.pid}`);
  try {
    await expo('export', '--platform', 'web', '--output-dir', fresh);
    writeFileSync(join(fresh, '.sources'), sources);
    rmSync(WEB_FOLDER, { recursive: true, force: true });
    renameSync(fresh, WEB_FOLDER);
  } finally {
    rmSync(fresh, { recursive: true, force: true });
  }
}

/** Changes with the name, size or time of any file that the app is built from. */
function fingerprint() {
  const hash = createHash('sha256');
  const add = (path) => {
    if (NOT_SOURCES.test(path)) return;
    const file = statSync(join(ROOT, path));
    if (file.isDirectory()) for (const name of readdirSync(join(ROOT, path)).sort()) add(`${path}/${name}`);
    else hash.update(`${path} ${file.size} ${file.mtimeMs}\n`);
  };
  SOURCES.forEach(add);
  return hash.digest('hex');
}

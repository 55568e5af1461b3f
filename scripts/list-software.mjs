/**
 * Lists the packages that the phone's app is made of, with their licences and authors, for its page of credits. Run by
 * hand when a dependency comes or goes:
 *
 *   node scripts/list-software.mjs
 */
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ROOT } from './root.mjs';
import { expo } from './run.mjs';

const APP = join(ROOT, 'apps/mobile');
const LIST = join(APP, 'src/screens/credits/software.json');

const { packages } = readJson(join(ROOT, 'package-lock.json'));
const names = [...new Set([...(await bundledPackages()), ...dependencies()])].sort();
const credits = Object.fromEntries(names.map((name) => [name, creditOf(name)]));
writeFileSync(LIST, `${JSON.stringify(credits, null, 2)}\n`);
console.log(`${names.length} packages`);

async function bundledPackages() {
  const folder = mkdtempSync(join(tmpdir(), 'velmo-bundle-'));
  await expo('export', '--platform', 'android', '--source-maps', '--output-dir', folder);
  const map = readdirSync(folder, { recursive: true }).find((file) => file.endsWith('.map'));
  const { sources } = readJson(join(folder, map));
  rmSync(folder, { recursive: true });
  return sources.flatMap((source) => /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(source)?.[1] ?? []);
}

/** Some bring only code of the phone's own, which no bundle shows. */
function dependencies() {
  const own = Object.keys(readJson(join(APP, 'package.json')).dependencies);
  return own.filter((name) => !name.startsWith('@velmo/'));
}

/** "MIT · Copyright (c) …" */
function creditOf(name) {
  const place = Object.keys(packages).find((path) => path.endsWith(`node_modules/${name}`));
  const folder = join(ROOT, place);
  const files = existsSync(folder)
    ? readdirSync(folder).filter((file) => /^licen[cs]e(\W|_|$)/i.test(file))
    : [];
  const holders = files
    .flatMap((file) => readFileSync(join(folder, file), 'utf8').split('\n'))
    .map((line) => line.trim().replace(/[.,]$/, ''))
    .filter((line) => /^(©|copyright (\(c\)|©|\d))/i.test(line));
  return [packages[place].license, ...new Set(holders)].join(' · ');
}

function readJson(path) {
  return JSON.parse(readFileSync(path, 'utf8'));
}

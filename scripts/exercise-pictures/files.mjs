import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { ROOT } from '../root.mjs';

const POSES = fileURLToPath(new URL('poses', import.meta.url));
const readJson = (name) => JSON.parse(readFileSync(new URL(name, import.meta.url), 'utf8'));

export const inProject = (path) => join(ROOT, path);

/** Every exercise that is drawn here, by id. */
export function readPoses() {
  const files = readdirSync(POSES).filter((file) => file.endsWith('.json'));
  const groups = files.map((file) => JSON.parse(readFileSync(join(POSES, file), 'utf8')));
  return Object.assign({}, ...groups);
}

/** Which exercises a picture `serves` beside its own, since they are done alike, and which it only `resembles`. */
export const readRelatives = () => readJson('relatives.json');

/** Which of two licensed drawings is the start, and which exercises they show or only resemble. */
export const readMatches = () => readJson('drawing-matches.json');

export const digest = (...contents) =>
  createHash('sha256').update(contents.join('\n')).digest('hex').slice(0, 8);

/** Calls `write` only if the file isn't there. A file's name tells its content, so one that stands is right. */
export async function writeOnce(path, write) {
  const file = inProject(path);
  if (existsSync(file)) return;
  mkdirSync(dirname(file), { recursive: true });
  await write(file);
}

/** Deletes what a folder holds beside the files that are wanted there. */
export function keepOnly(folder, paths) {
  const wanted = new Set(paths);
  for (const name of readdirSync(inProject(folder))) {
    if (!wanted.has(`${folder}/${name}`)) rmSync(inProject(`${folder}/${name}`));
  }
}

/** Runs `work` on every item, a few at a time, and gives the results in order. */
export async function mapInParallel(items, work, workers = 6) {
  const results = [];
  let next = 0;
  const run = async () => {
    while (next < items.length) {
      const i = next++;
      results[i] = await work(items[i], i);
    }
  };
  await Promise.all(Array.from({ length: workers }, run));
  return results;
}

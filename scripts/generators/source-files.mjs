import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { ROOT } from '../root.mjs';

/** How texts are folded for search, in what is made for it too. */
export const FOLDING = 'packages/localisation/src/fold-arabic.ts';

/** The files of a folder that the app is built from, as sorted paths from the project's root. */
export function sourceFiles(folder) {
  return readdirSync(join(ROOT, folder), { recursive: true })
    .map((path) => `${folder}/${path.replaceAll('\\', '/')}`)
    .filter((path) => /\.(tsx?|json)$/.test(path) && !/\.(test|testing|bench)\.tsx?$/.test(path))
    .sort();
}

/** Every package's and app's `src`. */
export function sourceFolders() {
  return ['packages', 'apps']
    .flatMap((folder) => readdirSync(join(ROOT, folder)).map((name) => `${folder}/${name}/src`))
    .filter((folder) => existsSync(join(ROOT, folder)));
}

/** Loads a module of the project that is written in TypeScript, as it stands now. */
export async function load(path) {
  const { tsImport } = await import('tsx/esm/api');
  return tsImport(pathToFileURL(join(ROOT, path)).href, import.meta.url);
}

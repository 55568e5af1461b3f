import { existsSync, mkdtempSync, rmSync, statfsSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { generate } from './generate.mjs';
import { GENERATORS, QUICK } from './generators/index.mjs';

/** Tests read generated files: what they are made from may have changed since, also between two runs of a watch. */
export default async function setup(project) {
  const generators = project.name === 'chat' ? GENERATORS : QUICK;
  await generate(generators);
  project.onTestsRerun(() => generate(generators));
  return tidyUpAfterTests();
}

/** The tests' processes are ended before they could remove their files, so all of these lie in one folder. */
function tidyUpAfterTests() {
  const folder = mkdtempSync(join(hasRoom(MEMORY) ? MEMORY : tmpdir(), 'velmo-tests-'));
  // As the systems name it.
  for (const name of ['TMPDIR', 'TEMP', 'TMP']) process.env[name] = folder;
  return () => rmSync(folder, { recursive: true, force: true });
}

/** Linux keeps the files of this folder in memory: on a disk, databases wait for each change to be written. */
const MEMORY = '/dev/shm';

function hasRoom(folder) {
  if (!existsSync(folder)) return false;
  const { bavail, bsize } = statfsSync(folder);
  return bavail * bsize > 2 ** 30;
}

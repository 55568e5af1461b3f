import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { generate } from './generate.mjs';

/** Tests read generated files: what they are made from may have changed since, also between two runs of a watch. */
export default async function setup(project) {
  await generate();
  project.onTestsRerun(() => generate());
  return tidyUpAfterTests();
}

/** The tests' processes are ended before they could remove their files, so all of these lie in one folder. */
function tidyUpAfterTests() {
  const folder = mkdtempSync(join(tmpdir(), 'velmo-tests-'));
  // As the systems name it.
  for (const name of ['TMPDIR', 'TEMP', 'TMP']) process.env[name] = folder;
  return () => rmSync(folder, { recursive: true, force: true });
}

import { generate } from './generate.mjs';

/** Tests read generated files: what they are made from may have changed since, also between two runs of a watch. */
export default async function setup(project) {
  await generate();
  project.onTestsRerun(() => generate());
}

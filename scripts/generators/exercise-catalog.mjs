import { load, sourceFiles } from './source-files.mjs';

const SOURCE = 'packages/exercise-catalog/src';
const CATALOG = `${SOURCE}/catalog.generated.ts`;
const SEARCH_TEXTS = `${SOURCE}/search-texts.generated.ts`;

/** The finished catalog, put together from its tables, and what each exercise is found by. */
export const exerciseCatalog = {
  name: 'exercise-catalog',
  inputs: () => sourceFiles(SOURCE).filter((path) => path !== CATALOG && path !== SEARCH_TEXTS),
  async make() {
    const [{ assembleCatalog }, { catalogModule, searchModule }] = await Promise.all([
      load(`${SOURCE}/build/assemble-catalog.ts`),
      load(`${SOURCE}/build/write-catalog.ts`),
    ]);
    const exercises = assembleCatalog();
    return { [CATALOG]: catalogModule(exercises), [SEARCH_TEXTS]: searchModule(exercises) };
  },
};

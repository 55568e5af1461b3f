import { load, sourceFiles } from './source-files.mjs';

const SOURCE = 'packages/exercise-catalog/src';
const CATALOG = `${SOURCE}/catalog.generated.ts`;
const SEARCH_TEXTS = `${SOURCE}/search-texts.generated.ts`;
const NAMES = `${SOURCE}/foreign-names/names.generated.ts`;
const MADE = [CATALOG, SEARCH_TEXTS, NAMES];

/** The finished catalog, put together from its tables, and what each exercise is found and recognised by. */
export const exerciseCatalog = {
  name: 'exercise-catalog',
  inputs: () => sourceFiles(SOURCE).filter((path) => !MADE.includes(path)),
  async make() {
    const [{ assembleCatalog }, { catalogModule, namesModule, searchModule }] = await Promise.all([
      load(`${SOURCE}/build/assemble-catalog.ts`),
      load(`${SOURCE}/build/write-catalog.ts`),
    ]);
    const exercises = assembleCatalog();
    return {
      [CATALOG]: catalogModule(exercises),
      [SEARCH_TEXTS]: searchModule(exercises),
      [NAMES]: namesModule(exercises),
    };
  },
};

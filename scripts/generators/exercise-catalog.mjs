import { FOLDING, load, sourceFiles } from './source-files.mjs';

const SOURCE = 'packages/exercise-source/src';
const TARGET = 'packages/exercise-catalog/src';
const CATALOG = `${TARGET}/catalog.generated.ts`;
const SEARCH_TEXTS = `${TARGET}/search-texts.generated.ts`;
const NAMES = `${TARGET}/foreign-names/names.generated.ts`;
const MADE = [CATALOG, SEARCH_TEXTS, NAMES];

/** The finished catalog, put together from its tables, and what each exercise is found and recognised by. */
export const exerciseCatalog = {
  name: 'exercise-catalog',
  inputs: () => [FOLDING, ...[SOURCE, TARGET].flatMap(sourceFiles).filter((path) => !MADE.includes(path))],
  async make() {
    const { assembleCatalog, catalogModule, namesModule, searchModule } = await load(`${SOURCE}/index.ts`);
    const exercises = assembleCatalog();
    return {
      [CATALOG]: catalogModule(exercises),
      [SEARCH_TEXTS]: searchModule(exercises),
      [NAMES]: namesModule(exercises),
    };
  },
};

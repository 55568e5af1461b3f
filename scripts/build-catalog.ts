/**
 * Puts the exercise catalog together and writes it as the app reads it:
 *
 *   npx tsx scripts/build-catalog.ts
 *
 * A test fails when the written catalog is older than what it is made from.
 */
import { writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { assembleCatalog } from '../packages/exercise-catalog/src/build/assemble-catalog';
import { catalogModule, searchModule } from '../packages/exercise-catalog/src/build/write-catalog';

const SOURCE = fileURLToPath(new URL('../packages/exercise-catalog/src/', import.meta.url));

const exercises = assembleCatalog();
writeFileSync(`${SOURCE}catalog.generated.ts`, catalogModule(exercises));
writeFileSync(`${SOURCE}search-texts.generated.ts`, searchModule(exercises));
console.log(`${exercises.length} exercises`);

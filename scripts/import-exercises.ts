/**
 * Makes the table of facts that the catalog takes from three open exercise datasets.
 *
 *   npx tsx scripts/import-exercises.ts FOLDER
 *
 * FOLDER holds `exercises-wger.json`, `exercises-everkinetic.json` and `exercises-dataset.json`. Only facts are
 * taken over: names, muscles, equipment and the credit. Licences stand in packages/exercise-source/LICENSES.md.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { ImportedFact } from '../packages/exercise-source/src/import/imported-fact';

type WgerRecord = {
  id: number;
  name: string;
  category: string;
  muscles: string[];
  secondary: string[];
  equipment: string[];
  author: string;
  licence: string;
  /** Copied by hand: neither the licence nor the author was read from the record. */
  unsure?: 1;
};
type EverkineticRecord = {
  id: number;
  name: string;
  /** Compound or isolation. */
  type: string | null;
  muscles: string[];
  secondary: string[];
  equipment: string[];
};
type DatasetRecord = {
  id: string;
  name: string;
  bodyPart: string;
  target: string;
  synergist: string;
  secondary: string[];
  equipment: string;
};

const OUTPUT = '../packages/exercise-source/src/import/imported-facts.generated.ts';

/** Unsure records that tables of the catalog build upon; the others stay out. */
const WANTED_UNSURE = new Set([2555, 2645, 2655, 2662, 2670, 2671, 2691]);

const folder = process.argv[2];
if (folder === undefined) {
  console.error('Usage: npx tsx scripts/import-exercises.ts FOLDER');
  process.exit(1);
}

const facts = withoutRepeatedNames([...wgerFacts(), ...everkineticFacts(), ...datasetFacts()]);
writeFileSync(fileURLToPath(new URL(OUTPUT, import.meta.url)), source(facts));
console.log(`${facts.length} exercises`);

function wgerFacts(): ImportedFact[] {
  return read<WgerRecord>('exercises-wger.json')
    .filter((record) => !record.unsure || WANTED_UNSURE.has(record.id))
    .sort((a, b) => a.id - b.id)
    .map((record) => [
      `wger_${record.id}`,
      record.name,
      record.muscles,
      record.secondary,
      record.equipment,
      record.category,
      record.author || 'wger.de contributors',
      record.licence,
    ]);
}

function everkineticFacts(): ImportedFact[] {
  return read<EverkineticRecord>('exercises-everkinetic.json')
    .sort((a, b) => a.id - b.id)
    .map((record) => [
      `everkinetic_${record.id}`,
      record.name,
      record.muscles,
      record.secondary,
      record.equipment,
      record.type ?? '',
    ]);
}

function datasetFacts(): ImportedFact[] {
  return read<DatasetRecord>('exercises-dataset.json')
    .map((record) => ({ ...record, name: mended(record.name) }))
    .sort((a, b) => compare(a.name, b.name) || compare(a.id, b.id))
    .map((record) => [
      `dataset_${record.id}`,
      record.name,
      [record.target],
      [...new Set([record.synergist, ...record.secondary])],
      [record.equipment],
      record.bodyPart,
    ]);
}

/** An exercise that several sources have comes in once, from the first of them. */
function withoutRepeatedNames(all: readonly ImportedFact[]): ImportedFact[] {
  const seen = new Set<string>();
  return all.filter(([, name]) => {
    const key = name
      .toLowerCase()
      .replace(/[^a-z0-9]+/g, ' ')
      .trim();
    return !seen.has(key) && seen.add(key);
  });
}

/** A degree sign that went through a wrong character set comes as two characters. */
function mended(name: string): string {
  return name.replaceAll('в°', '°');
}

function source(facts: readonly ImportedFact[]): string {
  return [
    '// Made by scripts/import-exercises.ts from three open datasets; licences and credits: LICENSES.md. Do not edit.',
    "import type { ImportedFact } from './imported-fact';",
    '',
    'export const IMPORTED_FACTS: readonly ImportedFact[] = [',
    ...facts.map((fact) => `${JSON.stringify(fact)},`),
    '];',
    '',
  ].join('\n');
}

function read<T>(file: string): T[] {
  return JSON.parse(readFileSync(join(folder ?? '', file), 'utf8'));
}

function compare(a: string, b: string): number {
  if (a === b) return 0;
  return a < b ? -1 : 1;
}

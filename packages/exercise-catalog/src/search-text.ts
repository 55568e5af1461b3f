import { EQUIPMENT } from './equipment';
import type { ExerciseDraft } from './exercise';
import { directMuscles, MUSCLES } from './muscles';
import { normalizeSearch } from './normalize-search';

const MUSCLE_NAMES = new Map<string, string>(MUSCLES.map(({ id, name }) => [id, `${name.ar} ${name.en}`]));
const EQUIPMENT_NAMES = new Map(EQUIPMENT.map(({ id, name }) => [id, `${name.ar} ${name.en}`]));

/** Stands in each search text behind the words of its names. */
export const NAMES_END = '\t';

/**
 * The words by which an exercise is found, folded as typed words are: those of its names, then those of its muscles
 * and equipment. A word that stands inside another is left out: whoever types it finds the longer one.
 */
export function searchText(exercise: Pick<ExerciseDraft, SearchedFields>): string {
  const { name, aliases, equipmentAlternatives } = exercise;
  const names = longestWords([name.ar, name.en, ...aliases]);
  const others = longestWords([
    ...directMuscles(exercise).flatMap((id) => MUSCLE_NAMES.get(id) ?? []),
    ...equipmentAlternatives.flat().flatMap((id) => EQUIPMENT_NAMES.get(id) ?? []),
  ]).filter((word) => !names.some((named) => named.includes(word)));
  return names.join(' ') + NAMES_END + others.join(' ');
}

function longestWords(texts: readonly string[]): string[] {
  const words = [...new Set(normalizeSearch(texts.join(' ')).split(/\s+/))];
  return words.filter((word) => !words.some((other) => other !== word && other.includes(word)));
}

type SearchedFields = 'name' | 'aliases' | 'muscles' | 'equipmentAlternatives';

import { EQUIPMENT } from './equipment';
import type { ExerciseDraft } from './exercise';
import { MUSCLES } from './muscles';
import { normalizeSearch } from './normalize-search';

const MUSCLE_NAMES = new Map<string, string>(MUSCLES.map(({ id, name }) => [id, `${name.ar} ${name.en}`]));
const EQUIPMENT_NAMES = new Map(EQUIPMENT.map(({ id, name }) => [id, `${name.ar} ${name.en}`]));

/**
 * The words by which an exercise is found, folded as typed words are. A word that stands inside another is left
 * out: whoever types it finds the longer one.
 */
export function searchText(exercise: Pick<ExerciseDraft, SearchedFields>): string {
  const { name, aliases, muscles, equipmentAlternatives } = exercise;
  const targets = muscles.filter(({ role }) => role === 'direct').map(({ muscleId }) => muscleId);
  const texts = [
    name.ar,
    name.en,
    ...aliases,
    ...targets.flatMap((id) => MUSCLE_NAMES.get(id) ?? []),
    ...equipmentAlternatives.flat().flatMap((id) => EQUIPMENT_NAMES.get(id) ?? []),
  ];
  const words = [...new Set(normalizeSearch(texts.join(' ')).split(/\s+/))];
  return words.filter((word) => !words.some((other) => other !== word && other.includes(word))).join(' ');
}

type SearchedFields = 'name' | 'aliases' | 'muscles' | 'equipmentAlternatives';

import type { MuscleId } from '@velmo/contracts';
import type { MovementPattern } from '@velmo/exercise-catalog/making';
import { arDigits } from '@velmo/exercise-catalog/making';
import {
  EQUIPMENT_WORDS_AR,
  MUSCLE_WORDS_AR,
  NAME_EQUIPMENT_RULES,
  NAME_MODIFIER_RULES,
  NAME_STOPWORDS,
  PATTERN_WORDS_AR,
} from './imported-name-words';
import { norm } from './norm';

/**
 * A short Arabic name for an exercise whose source has only an English one: the movement, how it is done and
 * with what. English words without an Arabic twin follow in brackets, so that names stay apart.
 */
export function importedArabicName(
  englishName: string,
  pattern: MovementPattern,
  equipment: readonly string[],
  directMuscles: readonly MuscleId[],
): string {
  const fullName = norm(englishName);
  const version = VERSION.exec(fullName)?.[1] ?? '';
  const name = fullName.replace(VERSION, ' ');
  const { modifiers, rest } = takeModifiers(name);

  const head = headWord(pattern, directMuscles[0]);
  const equipmentWord = namedEquipment(name) ?? listedEquipment(equipment);
  const details = [...new Set(modifiers), ...(equipmentWord ? [equipmentWord] : [])];
  const main = [head, ...details.filter((word) => !head.includes(word))].join(' ');

  const untold = [...untranslatedWords(rest).slice(0, MAX_ENGLISH_WORDS), arDigits(version)];
  const brackets = untold.filter((word) => word !== '').join(' ');
  return brackets ? `${main} (${brackets})` : main;
}

const VERSION = /\bv\.? ?(\d+)\b/;
const MAX_ENGLISH_WORDS = 4;

/** Each rule reads what the ones before it left, so that no word is told twice. */
function takeModifiers(name: string): { modifiers: readonly string[]; rest: string } {
  const modifiers: string[] = [];
  let rest = name;
  for (const [words, arabic] of NAME_MODIFIER_RULES) {
    if (!words.test(rest)) continue;
    modifiers.push(arabic);
    rest = rest.replace(words, ' ');
  }
  return { modifiers, rest };
}

function headWord(pattern: MovementPattern, muscleId: MuscleId | undefined): string {
  return PATTERN_WORDS_AR[pattern] ?? (muscleId ? `تمرين ${MUSCLE_WORDS_AR[muscleId]}` : 'تمرين');
}

function namedEquipment(name: string): string | undefined {
  return NAME_EQUIPMENT_RULES.find(([words]) => words.test(name))?.[1];
}

function listedEquipment(equipment: readonly string[]): string | undefined {
  return equipment.map((id) => EQUIPMENT_WORDS_AR[id]).find((word) => word !== undefined);
}

function untranslatedWords(name: string): string[] {
  return name
    .split(/[^a-z0-9-]+/)
    .filter((word) => word !== '' && !NAME_STOPWORDS.has(word) && !/^\d+$/.test(word));
}

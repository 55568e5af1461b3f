/*
 * Names a list of exercises in one phrase that stays short however many there are.
 */
import { arabicDigits, type LocalizedText } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { asWritten, textList } from '@velmo/training-engine';

const MOST_NAMES = 4;

/** The first few by name; the rest is a number. */
export function namesOfLifts(exerciseIds: readonly string[]): LocalizedText {
  // An id that the catalog doesn't know is shown through `asWritten`, so no lift drops out of the
  // count.
  const names = exerciseIds.map((id) => exerciseById(id)?.name ?? asWritten(id));
  const others = names.length - MOST_NAMES;
  // Five lifts are still all named, as only one would be left over. Six become four names "and 2
  // more".
  if (others < 2) return textList(names);
  const first = textList(names.slice(0, MOST_NAMES));
  return { ar: `${first.ar} و${arabicDigits(others)} كمان`, en: `${first.en} and ${others} more` };
}

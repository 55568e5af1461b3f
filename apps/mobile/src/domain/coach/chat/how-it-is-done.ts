/*
 * Builds the reply that tells how an exercise is done: its name and up to four numbered steps in
 * each language, with a link to the exercise's page.
 */
import type { LocalizedText } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { arabicNumber } from '@velmo/training-engine';
import { hasUsableInstructions, isForeignLine, stepsOf } from '../../training/exercises/exercise-content';
import { nameOf } from './exercise-texts';
import { explained } from './readers/questions';
import type { Finding } from './reading';

const MOST_STEPS = 4;

/** An exercise step by step, with its page for the rest; undefined where its steps aren't known in both languages. */
export function howItIsDone(exerciseId: string): Finding | undefined {
  const exercise = exerciseById(exerciseId);
  if (!exercise) return undefined;
  const { ar, en } = stepsOf(exercise);
  // One foreign line among the Arabic steps is enough to give no reply, even if that line comes
  // after the fourth.
  if (!hasUsableInstructions(en) || ar.length === 0 || ar.some(isForeignLine)) return undefined;
  const name = nameOf(exerciseId);
  // Places count from 0, so six steps come out as 1 to 4.
  const numbered = (steps: readonly string[], numberOf: (place: number) => string) =>
    steps.slice(0, MOST_STEPS).map((step, at) => `${numberOf(at + 1)}. ${step}`);
  const told: LocalizedText = {
    ar: [`${name.ar}:`, ...numbered(ar, arabicNumber)].join('\n'),
    en: [`${name.en}:`, ...numbered(en, String)].join('\n'),
  };
  return { ...explained(told), place: `/exercise/${exerciseId}` };
}

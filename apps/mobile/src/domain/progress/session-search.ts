import type { LocalizedText } from '@velmo/contracts';
import { exerciseById, normalizeSearch } from '@velmo/exercise-catalog';
import type { SessionSummary } from './session-summaries';

/** What a workout is found by: its title as the user sees it, and all names of its exercises. */
export const searchedText = (
  { session, exercises }: SessionSummary,
  name: (text: LocalizedText) => string,
): string => [normalizeSearch(name(session.plan.title)), ...exercises.map(foldedExercise)].join(' ');

const foldedExercises = new Map<string, string>();

function foldedExercise(id: string): string {
  const known = foldedExercises.get(id);
  if (known !== undefined) return known;
  const exercise = exerciseById(id);
  const words = exercise ? [exercise.name.ar, exercise.name.en, ...exercise.aliases] : [];
  const text = normalizeSearch(words.join(' '));
  foldedExercises.set(id, text);
  return text;
}

import type { AppLocale } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { neutralArabic } from '@velmo/localisation';

const ARABIC = /\p{Script=Arabic}/u;
const WORD = /\p{L}{2}/u;

/** The steps of an exercise in the language of the screen. */
export function exerciseContentLines(
  { steps, instructions }: Pick<ExerciseRecord, 'steps' | 'instructions'>,
  locale: AppLocale,
): readonly string[] {
  const { ar, en } = steps ?? instructions;
  if (locale === 'en') return en;
  if (locale === 'ar-EG') return ar;
  // Standard Arabic is looked up by the English line, where each has its own.
  const isParallel = ar.length === en.length;
  return ar.map((line, at) => (ARABIC.test(line) ? neutralArabic(line, (isParallel && en[at]) || '') : line));
}

/** Some sources number their steps and say nothing more. */
export const hasUsableInstructions = (lines: readonly string[]): boolean =>
  lines.some((line) => WORD.test(line));

/** Whether a line stands among Arabic ones in another script. */
export const isForeignLine = (line: string): boolean => !ARABIC.test(line);

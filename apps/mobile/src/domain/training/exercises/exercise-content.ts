import type { AppLocale, LocalizedText } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { neutralArabic } from '@velmo/localisation';

const ARABIC = /\p{Script=Arabic}/u;
const WORD = /\p{L}{2}/u;

/** These stand at hundreds of exercises, and tell nothing about any of them. */
const SAY_NOTHING: ReadonlySet<string> = new Set([
  'Choose resistance you can control.',
  'Pick a version you can do with good form.',
  'Move under control and breathe normally.',
]);

type WithSteps = Pick<ExerciseRecord, 'steps' | 'instructions'>;

/** How an exercise is done, step by step. */
export function stepsOf({ steps, instructions }: WithSteps): ExerciseRecord['instructions'] {
  const { ar, en } = steps ?? instructions;
  const isStep = (_line: string, at: number) => !SAY_NOTHING.has(en[at] ?? '');
  return { ar: ar.filter(isStep), en: en.filter(isStep) };
}

/** The tip of an exercise, where it has one of its own. */
export const tipOf = ({ cues }: Pick<ExerciseRecord, 'cues'>): LocalizedText | undefined =>
  cues.en === '' || SAY_NOTHING.has(cues.en) ? undefined : cues;

/** The steps of an exercise in the language of the screen. */
export function exerciseContentLines(exercise: WithSteps, locale: AppLocale): readonly string[] {
  const { ar, en } = stepsOf(exercise);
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

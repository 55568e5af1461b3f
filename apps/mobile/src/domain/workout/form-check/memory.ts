import type { FormCheckResult, FormObservation } from '@velmo/contracts';

/** What is kept of a review: what was worth a word, and sure enough. */
export type FormMemoryEntry = {
  readonly exerciseId: string;
  readonly atUtc: string;
  readonly observations: readonly Pick<FormObservation, 'cueKey' | 'severity' | 'confidence' | 'text'>[];
};

export const FORM_MEMORY_MAX = 60;
const MOST_OF_AN_EXERCISE = 5;
const LONGEST_TEXT = 220;

/** The memory with one more review, the newest first. One that saw nothing, or another exercise, leaves no trace. */
export function rememberFormCheck(
  memory: readonly FormMemoryEntry[],
  exerciseId: string,
  { canAssess, exerciseMatches, observations }: FormCheckResult,
  atUtc: string,
): readonly FormMemoryEntry[] {
  if (!canAssess || !exerciseMatches) return memory;
  const entry: FormMemoryEntry = {
    exerciseId,
    atUtc,
    observations: observations
      .filter(({ severity, confidence }) => severity !== 'info' && confidence !== 'low')
      .map(({ cueKey, severity, confidence, text }) => ({
        cueKey,
        severity,
        confidence,
        text: text.slice(0, LONGEST_TEXT),
      })),
  };
  const isOfThis = (other: FormMemoryEntry) => other.exerciseId === exerciseId;
  return newestFirst([
    entry,
    ...memory.filter(isOfThis).slice(0, MOST_OF_AN_EXERCISE - 1),
    ...memory.filter((other) => !isOfThis(other)),
  ]).slice(0, FORM_MEMORY_MAX);
}

export const newestFirst = (entries: readonly FormMemoryEntry[]): readonly FormMemoryEntry[] =>
  [...entries].sort((a, b) => (a.atUtc === b.atUtc ? 0 : a.atUtc < b.atUtc ? 1 : -1));

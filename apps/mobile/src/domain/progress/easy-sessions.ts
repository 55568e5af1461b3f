import { isExtraBlock, resolveTrainingFormula } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';

/** The workouts planned with more reps in reserve than usual, as in a lighter week or in Ramadan. */
export function easySessions(
  { profile, sessions }: Pick<AppState, 'profile' | 'sessions'>,
  now: string,
): ReadonlySet<string> {
  const { targetRir: usualRir } = resolveTrainingFormula(profile, now);
  return new Set(
    sessions
      .filter(({ plan }) => plan.blocks.every((block) => isExtraBlock(block) || block.targetRir > usualRir))
      .map(({ id }) => id),
  );
}

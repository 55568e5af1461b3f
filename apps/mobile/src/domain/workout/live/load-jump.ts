import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { assessLoadJump, type LoadJumpCheck, loadToKg, takesExternalLoad } from '@velmo/training-engine';
import { type LoadUnit, prefillLoad } from '../../basics/units/load-units';
import { isTimedExercise } from '../../training/exercises/how-to-log';

export type LoadJump = LoadJumpCheck & { readonly message: NonNullable<LoadJumpCheck['message']> };

/** What to tell the user before a set whose load is far above what they lifted lately; mostly nothing. */
export function loadJumpOf(
  set: SetEvent,
  log: readonly SetEvent[],
  unit: LoadUnit,
  now: string,
): LoadJump | undefined {
  const exercise = exerciseById(set.exerciseId);
  const loadKg = loadToKg(set.load);
  if (!exercise || set.kind !== 'working' || loadKg === null || set.reps === null) return undefined;
  if (!takesExternalLoad(exercise) || isTimedExercise(exercise)) return undefined;
  const check = assessLoadJump({
    exercise,
    events: log,
    now,
    proposedKg: loadKg,
    reps: set.reps,
    userId: set.userId,
    figure: (kg) => prefillLoad(kg, unit, set.load.semantics).value ?? kg,
  });
  const { level, message } = check;
  return message && (level === 'warn' || level === 'caution') ? { ...check, message } : undefined;
}

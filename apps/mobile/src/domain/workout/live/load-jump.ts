import type { AppLocale, ChooseText, LocalizedText, SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage, interpolateMessage } from '@velmo/localisation';
import { assessLoadJump, type LoadJumpCheck, loadToKg, takesExternalLoad } from '@velmo/training-engine';
import { type LoadUnit, prefillLoad, unitWord } from '../../basics/units/load-units';
import { isTimedExercise } from '../../training/exercises/how-to-log';

export type LoadJump = LoadJumpCheck & { readonly message: LocalizedText; readonly set: SetEvent };

/** What to tell the user before a set whose load is far above what they lifted lately; mostly nothing. */
export function loadJumpOf(set: SetEvent, log: readonly SetEvent[], now: string): LoadJump | undefined {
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
  });
  const { level, message } = check;
  return message && (level === 'warn' || level === 'caution') ? { ...check, message, set } : undefined;
}

/** The same as the user reads it, in loads that their gym has. */
export function loadJumpText(jump: LoadJump, unit: LoadUnit, text: ChooseText, locale: AppLocale): string {
  const { lastTopKg, message, saferKg, set, strengthJumpPercent } = jump;
  const shown = (kg: number | null) => prefillLoad(kg, unit, set.load.semantics).value ?? 0;
  const values = {
    safer: shown(saferKg),
    last: shown(lastTopKg),
    unit: unitWord(unit, text),
    percent: strengthJumpPercent ?? 0,
    reps: countMessage('reps', set.reps ?? 0, locale),
  };
  return interpolateMessage(text(message.ar, message.en), values, locale);
}

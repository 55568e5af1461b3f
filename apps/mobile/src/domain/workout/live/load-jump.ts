import type { AppLocale, ChooseText, SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage, interpolateMessage } from '@velmo/localisation';
import {
  assessLoadJump,
  LOAD_JUMP_TEXT,
  type LoadJumpCheck,
  loadToKg,
  takesExternalLoad,
} from '@velmo/training-engine';
import { type LoadUnit, prefillLoad, unitWord } from '../../basics/units/load-units';
import { isTimedExercise } from '../../training/exercises/how-to-log';

export type LoadJump = LoadJumpCheck & { readonly level: 'warn' | 'caution'; readonly set: SetEvent };

/** What to tell the user before a set whose load is far above what they lifted lately; mostly nothing. */
export function loadJumpOf(set: SetEvent, log: readonly SetEvent[], now: string): LoadJump | undefined {
  const exercise = exerciseById(set.exerciseId);
  const loadKg = loadToKg(set.load);
  if (!exercise || set.kind !== 'working' || loadKg === null || set.reps === null) return undefined;
  if (!takesExternalLoad(exercise) || isTimedExercise(exercise)) return undefined;
  const { reps, userId } = set;
  const checked = (proposedKg: number) =>
    assessLoadJump({ exercise, events: log, now, proposedKg, reps, userId });
  const check = checked(loadKg);
  const { level } = check;
  if (level !== 'warn' && level !== 'caution') return undefined;
  const meant = isSlip(check) ? checked(loadKg / 10) : undefined;
  const saferKg = meant && isLikely(meant) ? loadKg / 10 : check.saferKg;
  return { ...check, level, saferKg, set };
}

/** Nobody means to lift four times as much as lately: the number was mistyped. */
const SLIP_PERCENT = 300;
/** A load that asks for so much less than lately was hardly the one that was meant. */
const MOST_BELOW_PERCENT = 30;

const isSlip = ({ strengthJumpPercent }: LoadJumpCheck): boolean =>
  (strengthJumpPercent ?? 0) >= SLIP_PERCENT;

const isLikely = ({ level, strengthJumpPercent }: LoadJumpCheck): boolean =>
  level === 'ok' && (strengthJumpPercent ?? 0) >= -MOST_BELOW_PERCENT;

/** What is said of it, in loads that the user's gym has. */
export function loadJumpText(jump: LoadJump, unit: LoadUnit, text: ChooseText, locale: AppLocale): string {
  const { lastTopKg, level, saferKg, set, strengthJumpPercent } = jump;
  if (isSlip(jump)) {
    return text(
      'الرقم ده أعلى بكتير من أوزانك. فيه رقم زيادة، أو علامة ناقصة؟',
      "That's far more than you've lifted so far. Is there a digit too many, or a point missing?",
    );
  }
  const shown = (kg: number | null) => prefillLoad(kg, unit, set.load.semantics).value ?? 0;
  const values = {
    safer: shown(saferKg),
    last: shown(lastTopKg),
    unit: unitWord(unit, text),
    percent: strengthJumpPercent ?? 0,
    reps: countMessage('reps', set.reps ?? 0, locale),
  };
  const { ar, en } = LOAD_JUMP_TEXT[level];
  return interpolateMessage(text(ar, en), values, locale);
}

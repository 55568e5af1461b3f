import type { AppLocale, ChooseText, EquipmentProfile, SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { countMessage, interpolateMessage } from '@velmo/localisation';
import {
  assessLoadJump,
  estimateOneRepMax,
  hasListedLoads,
  LOAD_JUMP_TEXT,
  type LoadJumpCheck,
  loadForReps,
  loadToKg,
  roundPlannedLoadKg,
  takesExternalLoad,
} from '@velmo/training-engine';
import { isDone } from '../../basics/log/workout-sets';
import { type LoadUnit, prefillLoad, toKg, unitWord } from '../../basics/units/load-units';
import { isTimedExercise } from '../../training/exercises/how-to-log';
import { isAlike } from './workout-past';

export type LoadJump = LoadJumpCheck & {
  readonly level: 'warn' | 'caution';
  readonly set: SetEvent;
  /** It looks like the weight of both dumbbells. */
  readonly isPair?: true;
  /** It has a digit too many for what the user has told of the lift, or for any dumbbell. */
  readonly isMistyped?: true;
  /** It looks like a number of the other unit. */
  readonly isOtherUnit?: true;
  /** The reps, not the load, seem to have a digit too many; these were probably done. */
  readonly meantReps?: number;
};

/** Nobody does so many times the reps that were asked for, nor so many more than ever lately. */
const REP_SLIP_FACTOR = 5;
/** Fewer may well be a light set to the very end. */
const FEWEST_SLIPPED_REPS = 30;

/** The question whether the reps of a set were mistyped, as 80 for 8; mostly nothing. */
export function repSlipOf(
  set: SetEvent,
  log: readonly SetEvent[],
  proposedReps: number | null,
): LoadJump | undefined {
  const { kind, reps } = set;
  if (!reps || reps < FEWEST_SLIPPED_REPS || kind === 'warmup') return undefined;
  const most = Math.max(proposedReps ?? 0, ...othersDone(set, log).map((other) => other.reps ?? 0));
  if (most === 0 || reps < REP_SLIP_FACTOR * most) return undefined;
  return {
    level: 'caution',
    saferKg: null,
    lastTopKg: null,
    strengthJumpPercent: null,
    calibration: null,
    message: null,
    reasons: [],
    set,
    meantReps: Math.floor(reps / 10),
  };
}

/** The other sets of the same exercise that were done. */
const othersDone = ({ id, exerciseId }: SetEvent, log: readonly SetEvent[]): readonly SetEvent[] =>
  log.filter((other) => other.exerciseId === exerciseId && other.id !== id && isDone(other));

const JUDGED_KINDS: readonly SetEvent['kind'][] = ['working', 'warmup'];

/**
 * What to tell the user before a set whose load is far above what they lifted lately, or above the one that was proposed
 * for their first time; mostly nothing.
 */
export function loadJumpOf(
  set: SetEvent,
  log: readonly SetEvent[],
  now: string,
  proposed?: SetEvent['load'],
  toldLifts: readonly Pick<SetEvent, 'exerciseId'>[] = [],
): LoadJump | undefined {
  const exercise = exerciseById(set.exerciseId);
  const loadKg = loadToKg(set.load);
  if (!exercise || !JUDGED_KINDS.includes(set.kind) || loadKg === null || set.reps === null) return undefined;
  if (!takesExternalLoad(exercise) || isTimedExercise(exercise)) return undefined;
  const { reps, userId } = set;
  const checked = (proposedKg: number) =>
    assessLoadJump({ exercise, events: log, now, proposedKg, reps, userId });
  const check = checked(loadKg);
  // Only its plan tells how heavy a warm-up set should be.
  const level = set.kind === 'warmup' || isFindingLoad(set, log) ? 'firstTime' : check.level;
  if (check.level === 'firstTime' && isPair(set, exercise, log)) {
    // Not even two of them weigh that, or none of those that were lifted so far comes near the half of it.
    const mostKg = ARM_ALONE.includes(exercise.pattern) ? HEAVIEST_BY_ARM_KG : HEAVIEST_DUMBBELL_KG;
    if (loadKg > 2 * Math.min(mostKg, FAR_ABOVE_HELD * heaviestHeldKg(log))) {
      return { ...check, level: 'warn', saferKg: loadKg / 10, set, isMistyped: true };
    }
    return { ...check, level: 'caution', saferKg: loadKg / 2, set, isPair: true };
  }
  const proposedKg = proposed && loadToKg(proposed);
  const meantKg = inOtherUnitKg(set.load);
  const isUsual = (kg: number | null | undefined) => Boolean(kg) && isAbout(meantKg, kg ?? 0);
  if (set.kind === 'working' && (isUsual(check.lastTopKg) || isUsual(proposedKg))) {
    return { ...check, level: 'caution', saferKg: meantKg, set, isOtherUnit: true };
  }
  if (level === 'firstTime' && proposedKg) {
    const strengthJumpPercent = Math.round((loadKg / proposedKg - 1) * 100);
    const slip = { ...check, level: 'warn', saferKg: proposedKg, strengthJumpPercent, set } as const;
    if (isSlip(slip)) return slip;
    // Proposed by what the user lifts, not by a guess that may be far too low.
    const isTold =
      set.kind === 'working' && toldLifts.some(({ exerciseId }) => exerciseId === set.exerciseId);
    return isTold && strengthJumpPercent >= MOST_ABOVE_TOLD_PERCENT
      ? { ...slip, isMistyped: true }
      : undefined;
  }
  if (level !== 'warn' && level !== 'caution') return undefined;
  const meant = isSlip(check) ? checked(loadKg / 10) : undefined;
  if (meant && isLikely(meant)) return { ...check, level, saferKg: loadKg / 10, set };
  // After an easy set the next one was made heavier already: nobody is sent back from there, nor stopped a step above it.
  const risenKg = set.kind === 'working' && proposedKg && proposedKg < loadKg ? proposedKg : 0;
  if (level === 'caution' && loadKg <= NEAR_PROPOSED * risenKg) return undefined;
  return { ...check, level, saferKg: Math.max(check.saferKg ?? 0, risenKg) || null, set };
}

const NEAR_PROPOSED = 1.05;

/** The same with a safer load that stands at the place, where that has only certain ones. */
export function withSaferLoadOf(equipment: EquipmentProfile, jump: LoadJump): LoadJump {
  const exercise = exerciseById(jump.set.exerciseId);
  if (!exercise || jump.saferKg === null || !hasListedLoads(exercise, equipment)) return jump;
  return { ...jump, saferKg: roundPlannedLoadKg(jump.saferKg, exercise, equipment) };
}

/**
 * Whether the user looks for their load in the first workout of an exercise: they begin with a light one, as they were
 * told, and as long as they don't say how hard it was, it speaks for no strength.
 */
function isFindingLoad(set: SetEvent, log: readonly SetEvent[]): boolean {
  const done = othersDone(set, log);
  return done.length > 0 && done.every(({ sessionId, rir }) => sessionId === set.sessionId && rir === null);
}

/** The same number, had it been typed where the other unit stands. */
const inOtherUnitKg = ({ value, unit }: SetEvent['load']): number =>
  toKg(value ?? 0, unit === 'lb' ? 'kg' : 'lb');

/** Twice the load, as that of both dumbbells, is no other unit yet. */
const ABOUT = 1.08;
const isAbout = (kg: number, usualKg: number): boolean => kg <= ABOUT * usualKg && usualKg <= ABOUT * kg;

/** Whether the user has said today that such a load is meant as it stands: a set of another exercise was logged so. */
export const isUnitMeant = (
  { exerciseId }: SetEvent,
  setsOfWorkout: readonly SetEvent[],
  pastOf: (exerciseId: string) => readonly SetEvent[],
  now: string,
): boolean =>
  setsOfWorkout.some(
    (set) =>
      set.exerciseId !== exerciseId &&
      isDone(set) &&
      loadJumpOf(set, pastOf(set.exerciseId), now)?.isOtherUnit === true,
  );

/** Two dumbbells together are a little lighter than the bar that somebody lifts as often. */
const FAR_ABOVE_BAR = 1.4;

/** Few gyms have heavier ones. */
const HEAVIEST_DUMBBELL_KG = 50;

/** Few raise or curl a heavier one, with a single joint of the arm. */
const HEAVIEST_BY_ARM_KG = 30;
const ARM_ALONE: readonly ExerciseRecord['pattern'][] = [
  'elbow_extension',
  'elbow_flexion',
  'horizontal_abduction',
  'horizontal_adduction',
  'shoulder_abduction',
  'shoulder_flexion',
];

/** One exercise takes heavier dumbbells than another, but not so many times as heavy. */
const FAR_ABOVE_HELD = 2;

/** The heaviest dumbbell that was lifted so far, whatever for; infinite where there was none. */
function heaviestHeldKg(log: readonly SetEvent[]): number {
  const held = log.filter((set) => set.load.semantics === 'perDumbbell' && isDone(set));
  const kg = Math.max(0, ...held.map(({ load }) => loadToKg(load) ?? 0));
  return kg || Number.POSITIVE_INFINITY;
}

/** Whether the first load of a dumbbell is too much for one, by itself or by what the user lifts with a bar. */
function isPair({ load, reps, side }: SetEvent, exercise: ExerciseRecord, log: readonly SetEvent[]): boolean {
  if (load.semantics !== 'perDumbbell') return false;
  if ((loadToKg(load) ?? 0) > HEAVIEST_DUMBBELL_KG) return true;
  if (exercise.oneImplement || side !== 'bilateral') return false;
  const barKg = log.flatMap((set) => {
    const other = exerciseById(set.exerciseId);
    const kg = loadToKg(set.load);
    const tells = set.kind === 'working' && isDone(set) && set.load.semantics === 'barTotal';
    if (!tells || !other || !isAlike(other, exercise) || !kg || !set.reps) return [];
    return loadForReps(estimateOneRepMax(kg, set.reps, set.rir), reps ?? 0, set.rir ?? 0);
  });
  return barKg.length > 0 && 2 * (loadToKg(load) ?? 0) >= FAR_ABOVE_BAR * Math.max(...barKg);
}

/** Nobody means to lift four times as much as lately: the number was mistyped. */
const SLIP_PERCENT = 300;
const MOST_ABOVE_TOLD_PERCENT = 75;
/** A load that asks for so much less than lately was hardly the one that was meant. */
const MOST_BELOW_PERCENT = 30;

const isSlip = ({ strengthJumpPercent }: LoadJumpCheck): boolean =>
  (strengthJumpPercent ?? 0) >= SLIP_PERCENT;

const isLikely = ({ level, strengthJumpPercent }: LoadJumpCheck): boolean =>
  level === 'ok' && (strengthJumpPercent ?? 0) >= -MOST_BELOW_PERCENT;

/** What is said of it, in loads that the user's gym has. */
export function loadJumpText(jump: LoadJump, unit: LoadUnit, text: ChooseText, locale: AppLocale): string {
  const { lastTopKg, level, saferKg, set, strengthJumpPercent } = jump;
  if (jump.meantReps) {
    return text(
      'عدّات أكتر بكتير من المعتاد. فيه رقم زيادة؟',
      "That's far more reps than usual. Did you type one digit too many?",
    );
  }
  if (jump.isPair) {
    return text(
      'ده وزن دمبل واحد ولا الدمبلين مع بعض؟ هنا بنسجّل وزن دمبل واحد.',
      'Is that one dumbbell, or both together? Here you log the weight of one.',
    );
  }
  if (jump.isOtherUnit) {
    return unit === 'kg'
      ? text('الرقم ده بالرطل؟ هنا بنسجّل بالكيلو.', 'Is that in pounds? Weights here are in kilos.')
      : text('الرقم ده بالكيلو؟ هنا بنسجّل بالرطل.', 'Is that in kilos? Weights here are in pounds.');
  }
  if (jump.isMistyped || isSlip(jump)) {
    return text(
      'الوزن ده أعلى بكتير من أوزانك. فيه رقم زيادة، أو فاصلة ناقصة؟',
      "That's much more than you've ever lifted. Is there a digit too many, or a decimal point missing?",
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

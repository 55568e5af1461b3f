import { round1, type SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { loadToKg, type PlanBlock, takesExternalLoad } from '@velmo/training-engine';
import { isDone } from '../basics/log/workout-sets';
import { fromKg, type LoadUnit, toKg } from '../basics/units/load-units';
import { isTimedExercise } from '../training/exercises/how-to-log';
import { doneSet } from './entry/entered-set';
import type { VoiceSet } from './spoken-set';

/** "amount": neither the phrase nor the plan tells how many. "values": the numbers are no set. */
export type SaidFault = 'amount' | 'values';

/**
 * Which of the open sets, in the order of the workout, a phrase is about. A load means a lift, also before the stretches
 * of the warm-up are done, and the load of the work isn't a warm-up set.
 */
export function setMeantBy(
  { load, unit }: VoiceSet,
  open: readonly SetEvent[],
  usualUnit: LoadUnit,
): SetEvent | undefined {
  if (load === undefined) return open[0];
  const saidKg = toKg(load, unit ?? usualUnit);
  const isWorkLoad = ({ exerciseId }: SetEvent) =>
    open.some((set) => {
      const workKg = set.exerciseId === exerciseId && set.kind === 'working' ? loadToKg(set.load) : null;
      return workKg !== null && saidKg >= workKg;
    });
  const isMeant = (set: SetEvent) => {
    const exercise = exerciseById(set.exerciseId);
    return exercise && takesExternalLoad(exercise) && !(set.kind === 'warmup' && isWorkLoad(set));
  };
  return open.find(isMeant) ?? open[0];
}

/** The planned set as a phrase tells it, done now. What the phrase leaves out is as the last time, or as planned. */
export function saidSet(
  planned: SetEvent,
  said: VoiceSet,
  {
    log,
    block,
    unit,
    now,
  }: {
    readonly log: readonly SetEvent[];
    readonly block?: PlanBlock | undefined;
    readonly unit: LoadUnit;
    readonly now: string;
  },
): SetEvent | SaidFault {
  const exercise = exerciseById(planned.exerciseId);
  if (!exercise) return 'values';
  const last = said.sameAsLast ? lastSetLike(planned, log) : undefined;
  const isTimed = isTimedExercise(exercise);
  // A number without a word means what the field on screen counts.
  const bareSeconds = said.reps && said.reps * (countsMinutes(planned, block) ? 60 : 1);
  const amount = isTimed
    ? (said.seconds ?? bareSeconds ?? last?.durationSeconds ?? planned.durationSeconds)
    : (said.reps ?? last?.reps ?? planned.reps);
  if (!amount) return 'amount';

  const { value, unit: from } =
    said.load === undefined
      ? hasLoad(last)
        ? last.load
        : planned.load
      : { value: said.load, unit: said.unit };
  const load = takesExternalLoad(exercise) && value !== null ? converted(value, from ?? unit, unit) : null;
  const effort = {
    rir: said.rir ?? null,
    rpe: null,
    effortSource: said.rir === undefined ? 'unknown' : 'reportedRir',
  } as const;
  return doneSet(planned, { amount, load, unit, effort, now }) ?? 'values';
}

/** Whether the time of a cardio set is typed in minutes; rounds of intervals are typed in seconds. */
const countsMinutes = ({ kind }: Pick<SetEvent, 'kind'>, block?: PlanBlock): boolean =>
  kind === 'cardio' && block?.intensity !== 'intervals';

function lastSetLike({ exerciseId, side, kind }: SetEvent, log: readonly SetEvent[]): SetEvent | undefined {
  let last: SetEvent | undefined;
  for (const set of log) {
    if (set.exerciseId !== exerciseId || set.side !== side || set.kind !== kind || !isDone(set)) continue;
    if (!last || set.occurredAtUtc > last.occurredAtUtc) last = set;
  }
  return last;
}

const hasLoad = (set: SetEvent | undefined): set is SetEvent => typeof set?.load.value === 'number';

const converted = (value: number, from: LoadUnit, to: LoadUnit): number =>
  from === to ? value : round1(fromKg(toKg(value, from), to));

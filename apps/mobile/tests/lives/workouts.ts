import { clamp, type SetEvent } from '@velmo/contracts';
import type { SessionPlan } from '@velmo/training-engine';
import { doneSet } from '../../src/domain/workout/entry/entered-set';
import { restAfterTrainingSet } from '../../src/domain/workout/set-order';
import type { PlayedApp } from './played-app';

/** How strong somebody is: the load that they lift once, by the way in which an exercise counts it. */
export type Strength = {
  readonly ofBarbell: number;
  readonly perDumbbell: number;
  readonly ofMachine: number;
  /** Push-ups and the like in one set. */
  readonly bodyweightReps: number;
  readonly weeklyGain: number;
};

/** On a day that "fails", sets end below the reps that were planned; on one that "runs", a run takes the plan's place. */
export type WorkoutDay = 'asPlanned' | 'tired' | 'fails' | 'endsEarly' | 'runs' | 'skips' | 'away';

const SECONDS_PER_REP = 4;

/** Does what today's plan says, set by set. Gives the id of the workout. */
export async function train(
  app: PlayedApp,
  plan: SessionPlan,
  strength: Strength,
  weeks: number,
  how: WorkoutDay,
  neverRates = false,
): Promise<string> {
  const sessionId = await app.actions().startWorkout(plan);
  const setsOf = (id: string) => app.state().sets.filter((set) => set.sessionId === id);
  const planned = setsOf(sessionId);
  const count = how === 'endsEarly' ? Math.ceil(planned.length * 0.6) : planned.length;
  for (const set of planned.slice(0, count)) {
    const block = plan.blocks.find(({ exerciseId }) => exerciseId === set.exerciseId);
    const [least = 1, most = set.reps ?? 1] = block?.repRange ?? [];
    app.passMinutes((set.durationSeconds ?? SECONDS_PER_REP * (set.reps ?? most)) / 60);
    const goal = { least, most, rir: block?.targetRir ?? 2, isRated: !neverRates && set.kind !== 'warmup' };
    const form = { tired: 0.9, fails: 0.8 }[String(how)] ?? 1;
    const done = effort(set, goal, strength, weeks, form, app.now());
    if (!done) continue;
    const rest = restAfterTrainingSet(plan, setsOf(sessionId), set.id);
    await app.actions().logSet(done, rest);
    app.passMinutes(rest / 60);
  }
  await app.actions().finishWorkout(sessionId);
  return sessionId;
}

const UNTOLD = { rir: null, rpe: null, effortSource: 'unknown' } as const;

/** A planned set as somebody of this strength does it; they choose the load themselves where the plan names none. */
function effort(
  set: SetEvent,
  goal: { readonly least: number; readonly most: number; readonly rir: number; readonly isRated: boolean },
  strength: Strength,
  weeks: number,
  formToday: number,
  now: string,
): SetEvent | null {
  const { reps, durationSeconds, kind } = set;
  const unit = set.load.unit ?? 'kg';
  const given = { unit, now } as const;
  if (reps === null) {
    const amount = durationSeconds ?? 30;
    return doneSet(set, { ...given, amount, load: set.load.value, effort: UNTOLD });
  }
  const form = (1 + strength.weeklyGain * weeks) * formToday;
  const mostKg = mostOf(set, strength);
  const most = mostKg === null ? null : mostKg * (unit === 'lb' ? 2.2 : 1);
  const step = unit === 'lb' ? 5 : 2.5;
  const load =
    most === null ? set.load.value : (set.load.value ?? chosenLoad(most * form, reps + goal.rir, step));
  const [, ofReps = 1] = HARD_MOVES.find(([movement]) => movement.test(set.exerciseId)) ?? [];
  const possible =
    most === null || !load ? strength.bodyweightReps * ofReps * form : 30 * ((most * form) / load - 1);
  // Up to the top of the range, as long as the reps to be left are left; on a bad day they go for its bottom.
  const wanted = kind === 'warmup' ? reps : clamp(Math.floor(possible) - goal.rir, goal.least, goal.most);
  const amount = Math.max(1, Math.min(wanted, Math.floor(possible)));
  const rir = Math.max(0, Math.min(5, Math.floor(possible) - amount));
  const told = goal.isRated ? ({ rir, rpe: null, effortSource: 'reportedRir' } as const) : UNTOLD;
  return doneSet(set, { ...given, amount, load, effort: told });
}

/** What they lift once, as the exercise counts its load; null for their own body. */
function mostOf({ exerciseId, load }: SetEvent, strength: Strength): number | null {
  const [, share = 1] = SHARES.find(([movement]) => movement.test(exerciseId)) ?? [];
  if (load.semantics === 'barTotal') return strength.ofBarbell * share;
  // Balls and sandbags say nothing of how their load is read.
  if (['perDumbbell', 'unknown'].includes(load.semantics)) return strength.perDumbbell * share;
  if (load.semantics === 'machineStack') return strength.ofMachine * share;
  if (load.semantics === 'plateLoadedPerSide') return (strength.ofMachine * share) / 2;
  return null;
}

/** What they lift of the load that their strength names. */
const SHARES = [
  [/calf|leg_press/, 1.5],
  [/raise|curl|fly|extension|kickback|pushdown|crunch|triceps|skullcrusher/, 0.45],
  [/ohp|overhead|shoulder_press/, 0.6],
] as const;

/** The share of their push-ups that they manage of what is harder. */
const HARD_MOVES = [
  [/one_arm|muscle_up|planche|lever|handstand|hspu|archer/, 0.1],
  [/pull_?up|chin_?up|dip$|pistol|toes_to_bar|nordic/, 0.5],
] as const;

const chosenLoad = (most: number, reps: number, step: number): number =>
  Math.max(step, Math.round(most / (1 + reps / 30) / step) * step);

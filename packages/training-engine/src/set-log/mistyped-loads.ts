import { type LoadSemantics, onceEach, type SetEvent } from '@velmo/contracts';
import { growingGroups } from '../basics/growing-groups';
import { DAY_MS } from '../basics/numbers';
import { isSameLift } from './same-lift';
import { loadToKg } from './set-log';

/** What shows so many times the strength of the workouts around it, and didn't stay, was mistyped. */
const JUMP = 1.7;
/** A whole workout may be true until the next ones tell: on another machine, or after some that were far too easy. */
const JUMP_OF_WORKOUT = 3;
const WORKOUTS_BEFORE = 6;
const WORKOUTS_AFTER = 3;
/** Who comes back after so long may well lift half of what they left. */
const BREAK_MS = 56 * DAY_MS;
/** What is moved beside the load, so that 2 kg after 1 are no jump. */
const BESIDE_KG = 5;
const BESIDE_SPECIAL_KG: Readonly<Partial<Record<LoadSemantics, number>>> = {
  perDumbbell: 2.5,
  addedToBodyweight: 20,
};
const MOST_TELLING_REPS = 12;

/** One with a lift, and what its sets show of the user's strength. */
type Workout = { readonly sets: SetEvent[]; readonly kgs: number[]; bestKg: number };

// These run for every set of years, and each call of an imported function costs a phone twice as much.
const [readKg, sameLift] = [loadToKg, isSameLift];

/**
 * The sets of a log, in order of time, as they count: a load that only a slip of the finger can have made is unknown. It is
 * the very same list where there is none.
 */
export function withoutMistypedLoads(sets: readonly SetEvent[]): readonly SetEvent[] {
  const mistyped = new Set([...groupsOf(sets).values()].flatMap(mistypedIn));
  return mistyped.size === 0 ? sets : sets.map((set) => (mistyped.has(set) ? withUnknownLoad(set) : set));
}

/** Whether the load of a performed set is unknown because it was mistyped. */
export const isMistyped = (set: SetEvent): boolean => written.has(set);

/** A performed set as the user wrote it, to be shown and mended. */
export const asWrittenDown = (set: SetEvent): SetEvent => written.get(set) ?? set;

const written = new WeakMap<SetEvent, SetEvent>();

const withUnknownLoad = onceEach((set: SetEvent): SetEvent => {
  const unknown = { ...set, load: { ...set.load, value: null } };
  written.set(unknown, set);
  return unknown;
});

const groupsOf = growingGroups(({ exerciseId }: SetEvent) => exerciseId);

/** Of the sets of an exercise. A set that is logged changes the list of its exercise alone. */
const mistypedIn = onceEach((sets: readonly SetEvent[]): readonly SetEvent[] =>
  liftsIn(sets).flatMap(mistypedOf),
);

function liftsIn(sets: readonly SetEvent[]): readonly (readonly Workout[])[] {
  const lifts: { readonly like: SetEvent; readonly workouts: Workout[] }[] = [];
  for (const set of sets) {
    const { completion, kind, load, reps, sessionId, userId } = set;
    // More help is no more strength.
    if (kind !== 'working' || completion !== 'completed' || load.semantics === 'assistance') continue;
    const loadKg = load.value && reps ? readKg(load) : null;
    if (!loadKg || !reps) continue;
    const besideKg = BESIDE_SPECIAL_KG[load.semantics] ?? BESIDE_KG;
    const kg = (besideKg + loadKg) * (1 + Math.min(reps, MOST_TELLING_REPS) / 30);
    let lift = lifts.find(({ like }) => like.userId === userId && sameLift(like, set));
    if (!lift) {
      lift = { like: set, workouts: [] };
      lifts.push(lift);
    }
    const workout = lift.workouts.at(-1);
    if (workout?.sets[0]?.sessionId === sessionId) {
      workout.sets.push(set);
      workout.kgs.push(kg);
      if (kg > workout.bestKg) workout.bestKg = kg;
    } else lift.workouts.push({ sets: [set], kgs: [kg], bestKg: kg });
  }
  return lifts.map(({ workouts }) => workouts);
}

/** Each workout is judged by those before it that hold, and by whether it stayed. */
function mistypedOf(workouts: readonly Workout[]): readonly SetEvent[] {
  const mistyped: SetEvent[] = [];
  const bests: number[] = [];
  workouts.forEach((workout, place) => {
    const { kgs, sets } = workout;
    const beforeKg = Math.max(0, ...bests.slice(-WORKOUTS_BEFORE));
    if (workout.bestKg <= JUMP * beforeKg) {
      bests.push(workout.bestKg);
      return;
    }
    const later = workouts.slice(place + 1, place + 1 + WORKOUTS_AFTER);
    const after = beforeKg > 0 ? later : later.filter((other) => isSoonAfter(workout, other));
    const isSlip = (kg: number, at: number) =>
      kg > JUMP * beforeKg &&
      (after.length > 0
        ? !hasStayed(kg, beforeKg, after)
        : isBeyondBelief(kg, beforeKg, Math.max(0, ...kgs.filter((_, other) => other !== at))));
    const slips = kgs.map(isSlip);
    mistyped.push(...sets.filter((_, at) => slips[at]));
    const bestKg = Math.max(0, ...kgs.filter((_, at) => !slips[at]));
    if (bestKg > 0) bests.push(bestKg);
  });
  return mistyped;
}

/** Whether the next workouts come near to it. A digit too many may come again, so that all of them have to then. */
function hasStayed(kg: number, beforeKg: number, after: readonly Workout[]): boolean {
  const times = after.filter(({ bestKg }) => JUMP * bestKg >= kg).length;
  const isTenfold = beforeKg > 0 && kg > JUMP_OF_WORKOUT * beforeKg;
  return isTenfold ? times === after.length : 2 * times >= after.length;
}

/** The same while no later workout tells, by the best of the others in its own. */
function isBeyondBelief(kg: number, beforeKg: number, besideKg: number): boolean {
  const isLone = kg > JUMP * besideKg;
  const knownKg = isLone ? Math.max(beforeKg, besideKg) : beforeKg;
  return knownKg > 0 && kg > (isLone && beforeKg > 0 ? JUMP : JUMP_OF_WORKOUT) * knownKg;
}

const isSoonAfter = ({ sets: [first] }: Workout, { sets: [later] }: Workout): boolean =>
  Date.parse(later?.occurredAtUtc ?? '') - Date.parse(first?.occurredAtUtc ?? '') < BREAK_MS;

import { type LoadSemantics, onceEach, type SetEvent } from '@velmo/contracts';
import { growingGroups } from '../basics/growing-groups';
import { DAY_MS } from '../basics/numbers';
import { isSameLift } from './same-lift';
import { isOneSided, loadToKg } from './set-log';

/** What shows so many times the strength of the workouts around it, and didn't stay, was mistyped. */
const JUMP = 1.7;
/** A whole workout may be true until the next ones tell: on another machine, or after some that were far too easy. */
const JUMP_OF_WORKOUT = 3;
const WORKOUTS_BEFORE = 6;
const WORKOUTS_AFTER = 3;
/** So often and so soon another gym is seen again, with loads that differ by no more than this. */
const TIMES_BACK = 2;
const WORKOUTS_BETWEEN = 50;
const ABOUT = 1.3;
/** Who comes back after so long may well lift half of what they left. */
const BREAK_MS = 56 * DAY_MS;
/** What is moved beside the load, so that 2 kg after 1 are no jump. */
const BESIDE_KG = 5;
const BESIDE_SPECIAL_KG: Readonly<Partial<Record<LoadSemantics, number>>> = {
  perDumbbell: 2.5,
  addedToBodyweight: 20,
  assistance: 20,
};
const MOST_TELLING_REPS = 12;
/** Who has only light dumbbells at home does so many with them, and could lift far more. */
const REPS_OF_TOO_LIGHT = 15;
/** As a share of those with the heavier ones: who always does fifteen has no lighter dumbbells for that. */
const SHARE_OF_TOO_LIGHT = 1.5;

/** One with a lift, and what its sets show of the user's strength. */
type Workout = { readonly sets: SetEvent[]; readonly kgs: number[]; bestKg: number };
type Lift = { readonly like: SetEvent; readonly workouts: Workout[] };

// These run for every set of years, and each call of an imported function costs a phone twice as much.
const [readKg, sameLift, isOfOneSide] = [loadToKg, isSameLift, isOneSided];

/**
 * The sets of a log, in order of time, as they count: a load that only a slip of the finger can have made is unknown. It is
 * the very same list where there is none.
 */
export function withoutMistypedLoads(sets: readonly SetEvent[]): readonly SetEvent[] {
  const mistyped = [...groupsOf(sets).values()].flatMap(mistypedIn);
  if (mistyped.length === 0) return sets;
  const counted = sets.concat();
  // They are few: to look for each is much quicker than to ask of all the others.
  for (const set of mistyped) counted[counted.indexOf(set)] = withUnknownLoad(set);
  return counted;
}

/** Whether the load of a performed set is unknown because it was mistyped. */
export const isMistyped = (set: SetEvent): boolean => written.has(set);

/** A performed set as the user wrote it, to be shown and mended. */
export const asWrittenDown = (set: SetEvent): SetEvent => written.get(set) ?? set;

const written = new WeakMap<SetEvent, SetEvent>();

const withUnknownLoad = onceEach((set: SetEvent): SetEvent => {
  if (isMistyped(set)) return set;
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
  const lifts: Lift[] = [];
  let lift: Lift | undefined;
  for (const set of sets) {
    const kg = shownKg(set);
    if (kg === null) continue;
    // Most are the same lift as the one before.
    if (!lift || !isOfLift(lift, set)) lift = lifts.find((other) => isOfLift(other, set));
    if (!lift) {
      lift = { like: set, workouts: [] };
      lifts.push(lift);
    }
    const workout = lift.workouts.at(-1);
    if (workout?.sets[0]?.sessionId === set.sessionId) {
      workout.sets.push(set);
      workout.kgs.push(kg);
      if (kg > workout.bestKg) workout.bestKg = kg;
    } else lift.workouts.push({ sets: [set], kgs: [kg], bestKg: kg });
  }
  return lifts.map(({ workouts }) => workouts);
}

/** One leg alone presses half of what both do together. */
const isOfLift = ({ like }: Lift, set: SetEvent): boolean =>
  like.userId === set.userId && sameLift(like, set) && isOfOneSide(like) === isOfOneSide(set);

/** What a set shows of the user's strength; null where it shows none. */
function shownKg(set: SetEvent): number | null {
  const { completion, kind, reps } = set;
  // What was judged already is judged alike: some rules fold a part of what was folded.
  const load = set.load.value === null ? asWrittenDown(set).load : set.load;
  if (kind !== 'working' || completion !== 'completed' || !load.value || !reps) return null;
  const loadKg = readKg(load) ?? 0;
  // More help is less strength, and nobody is helped by more than they weigh.
  const liftedKg = load.semantics === 'assistance' ? (load.bodyweightKg ?? 0) - loadKg : loadKg;
  const besideKg = BESIDE_SPECIAL_KG[load.semantics] ?? BESIDE_KG;
  return liftedKg > 0 ? (besideKg + liftedKg) * (1 + Math.min(reps, MOST_TELLING_REPS) / 30) : null;
}

/** Each workout is judged by those before it that hold, and by whether it stayed or came back. */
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
        ? !hasStayed(kg, sets[at]?.reps ?? 0, beforeKg, after) && !comesBack(kg, beforeKg, place, workouts)
        : isBeyondBelief(kg, beforeKg, kgs.slice(0, at), kgs.slice(at + 1)));
    const slips = kgs.map(isSlip);
    mistyped.push(...sets.filter((_, at) => slips[at]));
    const bestKg = Math.max(0, ...kgs.filter((_, at) => !slips[at]));
    if (bestKg > 0) bests.push(bestKg);
  });
  return mistyped;
}

const isTenfold = (kg: number, beforeKg: number): boolean => beforeKg > 0 && kg > JUMP_OF_WORKOUT * beforeKg;

/**
 * Whether most of the next workouts come near to it; where as many do as don't, the very next one tells. A digit too many may
 * come again, so that all of them have to then.
 */
function hasStayed(kg: number, reps: number, beforeKg: number, after: readonly Workout[]): boolean {
  const isNear = ({ bestKg }: Workout) => JUMP * bestKg >= kg;
  if (isTenfold(kg, beforeKg)) return after.every(isNear);
  const repsOfTooLight = Math.max(REPS_OF_TOO_LIGHT, SHARE_OF_TOO_LIGHT * reps);
  const mayBeNear = (workout: Workout) =>
    isNear(workout) || workout.sets.some((set) => (set.reps ?? 0) >= repsOfTooLight);
  const more = 2 * after.filter(mayBeNear).length - after.length;
  return more > 0 || (more === 0 && after.slice(0, 1).some(mayBeNear));
}

/** Whether it is what the user lifts elsewhere, as in a second gym: there are other such jumps to about as much. */
function comesBack(kg: number, beforeKg: number, place: number, workouts: readonly Workout[]): boolean {
  if (isTenfold(kg, beforeKg)) return false;
  const from = Math.max(1, place - WORKOUTS_BETWEEN);
  const times = workouts.slice(from, place + 1 + WORKOUTS_BETWEEN).filter(({ bestKg }, at) => {
    const isJump = bestKg > JUMP * (workouts[from + at - 1]?.bestKg ?? 0);
    return from + at !== place && isJump && ABOUT * bestKg >= kg && bestKg <= ABOUT * kg;
  }).length;
  return times >= TIMES_BACK;
}

/** The same while no later workout tells, by the other sets of its own. */
function isBeyondBelief(
  kg: number,
  beforeKg: number,
  earlier: readonly number[],
  later: readonly number[],
): boolean {
  const besideKg = Math.max(0, ...earlier, ...later);
  const isLone = kg > JUMP * besideKg;
  const knownKg = isLone ? Math.max(beforeKg, besideKg) : beforeKg;
  // Who does an exercise for the first time looks for their load, and that upwards.
  const isSearch = beforeKg === 0 && later.length === 0;
  return knownKg > 0 && kg > (isLone && !isSearch ? JUMP : JUMP_OF_WORKOUT) * knownKg;
}

const isSoonAfter = ({ sets: [first] }: Workout, { sets: [later] }: Workout): boolean =>
  Date.parse(later?.occurredAtUtc ?? '') - Date.parse(first?.occurredAtUtc ?? '') < BREAK_MS;

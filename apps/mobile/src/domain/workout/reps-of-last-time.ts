import { clamp, type EquipmentProfile, groupBy, MS_PER_DAY, type SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  detrainingFactor,
  isEasedToday,
  isLoweredSlowly,
  loadToKg,
  MOST_REPS,
  needsCalibration,
  noWeakerThanLater,
  type PlanBlock,
  RIR_AT_STANDSTILL,
  RIR_OF_CAREFUL,
  repsEased,
  repsThatTell,
  repsToAdd,
  rirAsAnswered,
  stoodStill,
  type WorkoutSession,
} from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { isDone } from '../basics/log/workout-sets';
import { isSameInGym, type LoadUnit } from '../basics/units/load-units';
import { hasNothingHeavier, withOnlyWeight } from '../person/places/own-weights';
import { exerciseRows, lastSession } from './live/exercise-rows';
import type { ExercisePast, WorkoutPast } from './live/workout-past';
import { displayLoad, shownLoad } from './loads/load-texts';

/** The planned sets as they are asked for: by those of last time, or so that the first one tells the load. */
export const withRepsAsked = (
  sets: readonly SetEvent[],
  blocks: readonly PlanBlock[],
  past: WorkoutPast,
  { equipment, sessions }: Pick<AppState, 'equipment' | 'sessions'>,
): readonly SetEvent[] =>
  blocks.reduce(
    (asked, block) => withSetThatTells(asked, block, past.of(block.exerciseId), equipment),
    withRepsOfLastTime(sets, blocks, past, sessions),
  );

/**
 * The planned sets, each with as many reps as it had last time with the same load, within the plan's range: who did 10,
 * 10 and 8 isn't asked for three times 9, and who did 12, 10 and 10 is asked for one more in the second. What a later set
 * still had goes in the one before it too. A set that left less than it is to leave now is asked for as many fewer. Where more
 * is to be left in reserve than then, as in a lighter week, and nobody told what was left, or the reps have become slow ones,
 * the plan's reps stay.
 */
function withRepsOfLastTime(
  sets: readonly SetEvent[],
  blocks: readonly PlanBlock[],
  past: WorkoutPast,
  sessions: readonly WorkoutSession[],
): readonly SetEvent[] {
  const reps = new Map<string, number>();
  const planThen = (exerciseId: string, sessionId: string | undefined) =>
    sessions.find(({ id }) => id === sessionId)?.plan.blocks.find((block) => block.exerciseId === exerciseId);
  for (const block of blocks) {
    const { exerciseId, reasons, setPlan, tempo } = block;
    const isEased = isEasedToday(reasons);
    const { repRange, targetRir } = isEased ? asUsual(block) : block;
    const planned = sets.find((set) => set.exerciseId === exerciseId && set.kind === 'working');
    const last = lastLike(planned, past.of(exerciseId));
    const untold = leftUntold(last, past.of(exerciseId).recent);
    const then = planThen(exerciseId, last[0]?.sessionId);
    const isSlower = isLoweredSlowly(tempo) && !isLoweredSlowly(then?.tempo);
    const isTold = last.some((set) => rirAsAnswered(set, last) !== null);
    const leavesMore = targetRir > (then?.targetRir ?? targetRir);
    // What strength has faded since, the plan has taken off.
    const isLongAgo = planned !== undefined && detrainingFactor(daysBetween(last[0], planned)) < 1;
    if (setPlan || isSlower || isLongAgo || (leavesMore && !isTold)) continue;
    const own = sets.filter((set) => set.exerciseId === exerciseId && set.reps === block.repRange[0]);
    const asked = new Map<SetEvent['side'], number>();
    const missed = new Map<SetEvent['side'], number>();
    for (const { set, previous } of exerciseRows(own, last)) {
      const before = asked.get(set.side);
      // A set that last time hadn't goes on like the one before it.
      if (!previous && before !== undefined && set.kind !== 'dropSegment') reps.set(set.id, before);
      if (!previous?.reps || !hasLoadOf(set, previous)) continue;
      // Many tell of their first set alone, and those after it left no more.
      const told = repsMissing(previous, last, targetRir, untold) ?? missed.get(set.side);
      if (told !== undefined) missed.set(set.side, told);
      const missing = told ?? repsMissingLater(previous, last, targetRir);
      // A set loses a rep to the one before it, not two.
      const nearer = (before ?? 0) - 1;
      const possible =
        missing > 0
          ? Math.max(previous.reps - missing, Math.min(previous.reps - 1, nearer))
          : Math.max(
              previous.reps + repsMore(previous, last, targetRir),
              Math.min(previous.reps + 1, nearer),
            );
      // A tired set that fell short of its range is led back into it rep by rep; in a lighter week fewer were asked for.
      const [fewest, most] = repRange;
      const wasShort = previous.reps < (then?.repRange[0] ?? fewest);
      const wished = clamp(possible, wasShort ? Math.min(fewest, previous.reps + 1) : fewest, most);
      asked.set(set.side, wished);
      reps.set(set.id, wished);
    }
    const working = own.filter(({ kind }) => kind === 'working');
    raiseToLater(working, reps);
    if (!isTold && !isSought(block)) keepLastSet(working, last, repRange[0], reps);
    if (isEased) easeEach(own, last, reps);
  }
  return sidesAlike(sets.map((set) => ({ ...set, reps: reps.get(set.id) ?? set.reps })));
}

/** What a plan for somebody tired would have asked for on any other day. */
const asUsual = ({
  repRange: [low, high],
  targetRir,
}: PlanBlock): Pick<PlanBlock, 'repRange' | 'targetRir'> => ({
  repRange: [low + 1, high + 1],
  targetRir: targetRir - 1,
});

function easeEach(sets: readonly SetEvent[], last: readonly SetEvent[], reps: Map<string, number>): void {
  for (const { set, previous } of exerciseRows(sets, last)) {
    const usual = reps.get(set.id);
    const before = previous && hasLoadOf(set, previous) ? previous.reps : null;
    if (usual) reps.set(set.id, repsEased(usual, before ?? usual));
  }
}

/**
 * The first set of an exercise whose load is still to be found asks for more of its range than the others: for as many as tell the
 * load, but with one that has been lifted for no more than a rep beyond what went.
 */
function withSetThatTells(
  sets: readonly SetEvent[],
  block: PlanBlock,
  { last, recent }: ExercisePast,
  equipment: EquipmentProfile,
): readonly SetEvent[] {
  const { exerciseId, loadSuggestion, repRange, setPlan, targetRir } = block;
  const exercise = exerciseById(exerciseId);
  // With nothing heavier there, no load is looked for.
  const isFound =
    !exercise ||
    !needsCalibration(block, exercise) ||
    hasNothingHeavier(withOnlyWeight(block, equipment), exercise, equipment);
  if (isFound || setPlan || targetRir >= RIR_OF_CAREFUL) return sets;
  const first = sets.find((set) => set.exerciseId === exerciseId && set.kind === 'working');
  const isKnown = loadSuggestion?.source !== 'history' && last.some((set) => first && hasLoadOf(first, set));
  if (isKnown) return sets;
  const isFirst = ({ id, pairedSetId }: SetEvent) =>
    id === first?.id || (pairedSetId !== null && pairedSetId === first?.pairedSetId);
  const telling = repsThatTell(repRange, first && mostDoneWith(first, recent));
  return sets.map((set) => (isFirst(set) ? { ...set, reps: Math.max(set.reps ?? 0, telling) } : set));
}

/** How often the load of a set went at the best, or a heavier one; undefined where none did. */
function mostDoneWith(set: SetEvent, done: readonly SetEvent[]): number | undefined {
  const kg = loadToKg(set.load);
  const reps = done.flatMap((other) =>
    other.kind === 'working' && kg && (hasLoadOf(set, other) || (loadToKg(other.load) ?? 0) > kg)
      ? (other.reps ?? [])
      : [],
  );
  return reps.length > 0 ? Math.max(...reps) : undefined;
}

const daysBetween = (one: SetEvent | undefined, other: SetEvent): number =>
  one ? (Date.parse(other.occurredAtUtc) - Date.parse(one.occurredAtUtc)) / MS_PER_DAY : 0;

/** Also where they came to this load only later. */
function raiseToLater(sets: readonly SetEvent[], reps: Map<string, number>): void {
  const asked = noWeakerThanLater(sets.map(({ id, side }) => ({ side, reps: reps.get(id) ?? 0 })));
  for (const [place, { id }] of sets.entries()) if (asked[place]) reps.set(id, asked[place]);
}

/** Rounds after which the last one has lost a rep to the first. */
const ROUNDS_THAT_TIRE = 3;

/** Who did the same in each set has one more in the first ones before the last, the most tired one, gets it too. */
function keepLastSet(
  sets: readonly SetEvent[],
  last: readonly SetEvent[],
  fewest: number,
  reps: Map<string, number>,
): void {
  const rows = exerciseRows(sets, last);
  const isEven = rows.every(
    ({ set, previous }) => previous && previous.reps === fewest - 1 && hasLoadOf(set, previous),
  );
  const sides = new Set(sets.map(({ side }) => side)).size;
  if (!isEven || rows.length < ROUNDS_THAT_TIRE * sides) return;
  for (const { set } of rows.slice(-sides)) reps.set(set.id, fewest - 1);
}

const isSought = (block: PlanBlock): boolean => {
  const exercise = exerciseById(block.exerciseId);
  return !exercise || needsCalibration(block, exercise);
};

/**
 * Whether an exercise begins with more reps than it had last time with the same load, or the next set has fewer, and so stops
 * earlier; undefined where no set had that load. Who went on beyond the most that is ever asked for doesn't stop earlier.
 */
export function repsBesideLast(
  sets: readonly SetEvent[],
  { last }: Pick<ExercisePast, 'last'>,
): 'more' | 'same' | 'fewer' | undefined {
  const working = sets.filter(({ kind }) => kind === 'working');
  const pairs = exerciseRows(working, last).flatMap(({ set, previous }) => {
    // The first set may have been a lighter one, which told the load of the others.
    const same =
      previous && hasLoadOf(set, previous) ? previous : last.find((other) => hasLoadOf(set, other));
    return same ? [{ set, more: (set.reps ?? 0) - (same.reps ?? 0) }] : [];
  });
  const [first] = pairs;
  const next = pairs.find(({ set }) => !isDone(set));
  if (next && next.more < 0 && (next.set.reps ?? 0) < MOST_REPS) return 'fewer';
  return first && (first.more > 0 ? 'more' : 'same');
}

/** How many reps too many a set of last time was for what it was to leave; undefined where nobody told. */
function repsMissing(
  set: SetEvent,
  last: readonly SetEvent[],
  targetRir: number,
  untold: number | null = null,
): number | undefined {
  const left = rirAsAnswered(set, last) ?? untold;
  return left === null ? undefined : Math.max(0, targetRir - left);
}

/** How many more a set is asked for that left more than it was to leave, in its user's words. */
const repsMore = (set: SetEvent, last: readonly SetEvent[], targetRir: number): number =>
  repsToAdd(set.reps ?? 0, rirAsAnswered(set, last) ?? 0, targetRir);

/** What the last workout left where nobody told it; null for one of this app, whose plan knows that. */
function leftUntold(last: readonly SetEvent[], recent: readonly SetEvent[]): number | null {
  if (last[0]?.source !== 'imported') return null;
  const workouts = groupBy(
    recent.filter(({ kind, source }) => kind === 'working' && source === 'imported'),
    ({ sessionId }) => sessionId,
  );
  const done = [...workouts.values()].reverse().map((sets) => {
    const kg = Math.max(...sets.map(({ load }) => loadToKg(load) ?? 0));
    const heaviest = sets.filter(({ load }) => (loadToKg(load) ?? 0) === kg);
    const [firstReps = 0] = noWeakerThanLater(heaviest.map(({ side, reps }) => ({ side, reps: reps ?? 0 })));
    return { kg, firstReps };
  });
  return stoodStill(done) ? RIR_AT_STANDSTILL : null;
}

/** The same of a set of which nobody told, by a later one: each one before that left a rep more. */
function repsMissingLater(set: SetEvent, last: readonly SetEvent[], targetRir: number): number {
  const alike = last.filter((other) => other.side === set.side && hasLoadOf(set, other));
  const later = alike.slice(alike.indexOf(set) + 1);
  const place = later.findIndex((other) => repsMissing(other, last, targetRir) !== undefined);
  const told = later[place];
  if (!told) return 0;
  const moreReps = Math.max(0, (told.reps ?? 0) - (set.reps ?? 0));
  return Math.max(0, (repsMissing(told, last, targetRir) ?? 0) - moreReps - place - 1);
}

/**
 * The reps that a planned set asks for once another load is typed: those of last time for who takes the load of last time,
 * since their place may have no heavier dumbbell. Undefined where nothing tells them.
 */
export function repsForTypedLoad(
  planned: SetEvent,
  typedLoad: string | undefined,
  previous: SetEvent | undefined,
  unit: LoadUnit,
): number | undefined {
  if (!typedLoad || planned.load.value === null || !previous || previous.load.value === null)
    return undefined;
  const isOfLastTime = typedLoad === displayLoad(previous.load.value, previous.load.unit, unit);
  return isOfLastTime && typedLoad !== shownLoad(planned, unit) ? (previous.reps ?? undefined) : undefined;
}

/** Both sides of a set are asked for as many reps: the weaker one decides. */
function sidesAlike(sets: readonly SetEvent[]): readonly SetEvent[] {
  const idOf = ({ id, pairedSetId }: SetEvent) => pairedSetId ?? id;
  const pairs = groupBy(sets, idOf);
  return sets.map((set) => {
    const reps = (pairs.get(idOf(set)) ?? []).flatMap((side) => side.reps ?? []);
    return set.reps === null ? set : { ...set, reps: Math.min(...reps) };
  });
}

/** Heavy days and days with more reps take turns: the time before the last one may have been the one like today. */
function lastLike(planned: SetEvent | undefined, { last, recent }: ExercisePast): readonly SetEvent[] {
  if (!planned || last.some((set) => hasLoadOf(planned, set))) return last;
  const working = recent.filter(({ kind }) => kind === 'working');
  const before = lastSession(working, last[0]?.sessionId ?? '');
  return before.some((set) => hasLoadOf(planned, set)) ? before : last;
}

const hasLoadOf = (set: SetEvent, other: SetEvent): boolean => isSameInGym(set.load, other.load);

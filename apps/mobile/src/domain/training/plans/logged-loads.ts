import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  isBigLift,
  isLoadReason,
  loadStepAtKg,
  loadToKg,
  mainMuscle,
  mostHeldKg,
  type PlanBlock,
  type ReasonToken,
  reasonsThatHold,
  repsAgain,
  resolveTrainingFormula,
  rirAsAnswered,
  roundPlannedLoadKg,
  type SessionPlan,
  smartWarmupCount,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { isDone } from '../../basics/log/workout-sets';
import { POUND_STEP, toKg } from '../../basics/units/load-units';
import { applyRamadanPlan } from '../session-plan/ramadan-plan';
import { withWarmupSets } from '../session-plan/with-warmup-sets';
import { prescriptionForAdded } from './swaps';

type Log = Pick<AppState, 'id' | 'sets' | 'sessions' | 'profile' | 'equipment' | 'unit'>;

const FIRST_TIME = 'FIRST_TIME_CALIBRATION_SET';
/** A load that rises by more waits for the next plan, which knows how many more reps it takes. */
const MOST_RISE = 0.1;
/** Plans ask for no longer sets, whatever somebody has done. */
const MOST_REPS = 20;
/** Among so many each exercise comes again. */
const MOST_WORKOUTS = 8;

/** A plan of this phone as it is on a day: after the workouts that it doesn't know of yet, and in Ramadan. */
export const planOfDay = (
  plan: SessionPlan,
  state: Log & Pick<AppState, 'ramadan' | 'timezone'>,
  now: string,
): SessionPlan => applyRamadanPlan(withLoggedLoads(plan, state, now), state.ramadan, now, state.timezone);

/**
 * The plan with the loads that follow from the workouts since it was made. A new one comes a moment after each workout, but
 * not without a network, and not to an app that was closed at once.
 */
export function withLoggedLoads(plan: SessionPlan, state: Log, now: string): SessionPlan {
  const since = state.sessions
    .filter(({ finishedAt }) => finishedAt !== null && finishedAt > plan.createdAtUtc)
    .slice(-MOST_WORKOUTS);
  const [first] = since;
  if (!first) return plan;
  // Their sets are the last ones of years.
  const before = state.sets.findLastIndex(({ occurredAtUtc }) => occurredAtUtc < first.startedAt);
  const done = state.sets
    .slice(before + 1)
    .filter((set) => set.userId === state.id && set.kind === 'working' && isDone(set));
  const blocks = plan.blocks.map((block, place) => {
    const isSame = ({ exerciseId }: Pick<PlanBlock, 'exerciseId'>) => exerciseId === block.exerciseId;
    const sets = done.filter(isSame);
    const last = since.findLast(
      (session) =>
        sets.some(({ sessionId }) => sessionId === session.id) &&
        (isNew(block) || isAlike(session.plan.blocks.find(isSame), block)),
    );
    const latest = sets.findLast(({ load }) => load.value !== null);
    const latestSets = sets.filter(({ sessionId }) => sessionId === latest?.sessionId);
    if (!last) return latest ? asTrueAfter(heaviestKg(latestSets), block) : block;
    const lastSets = sets.filter(({ sessionId }) => sessionId === last.id);
    const loaded = asTrueAfter(
      heaviestKg(latestSets),
      loadedAfter(lastSets, last.plan.blocks.find(isSame), block, state, now),
    );
    return isNew(block) ? ledUpTo(loaded, plan.blocks.slice(0, place), state, now) : loaded;
  });
  return blocks.some((block, place) => block !== plan.blocks[place]) ? { ...plan, blocks } : plan;
}

const heaviestKg = (sets: readonly SetEvent[]): number =>
  Math.max(0, ...sets.map(({ load }) => loadToKg(load) ?? 0));

/** A stored week tells of the load before it as it was to be. */
function asTrueAfter(lastKg: number, block: PlanBlock): PlanBlock {
  const exercise = exerciseById(block.exerciseId);
  if (!exercise) return block;
  const reasons = reasonsThatHold(block.reasons, exercise, block.suggestedLoadKg, lastKg);
  return reasons === block.reasons ? block : { ...block, reasons: [...reasons] };
}

/** Nobody could plan lighter sets before a load that wasn't known. The first big lift for a muscle has them. */
function ledUpTo(
  block: PlanBlock,
  earlier: readonly PlanBlock[],
  { equipment, profile }: Log,
  now: string,
): PlanBlock {
  const exercise = exerciseById(block.exerciseId);
  if (!exercise || !isBigLift(exercise)) return block;
  const isWarm = earlier.some(({ exerciseId, role }) => {
    const other = role === 'warmup' ? undefined : exerciseById(exerciseId);
    return other !== undefined && mainMuscle(other) === mainMuscle(exercise);
  });
  const { smartWarmupSets, warmupSets } = resolveTrainingFormula(profile, now);
  const count = smartWarmupSets ? smartWarmupCount(block.repRange[0], true) : warmupSets;
  return isWarm ? block : withWarmupSets(block, count, equipment);
}

const isNew = ({ reasons }: PlanBlock): boolean => reasons.some(({ code }) => code === FIRST_TIME);

/**
 * Heavy days and those with more reps have loads of their own, and so has a week that is to be easier, in which nothing
 * rises.
 */
const isAlike = (before: PlanBlock | undefined, block: PlanBlock): boolean =>
  before !== undefined &&
  !block.setPlan &&
  !block.reasons.some(({ code }) => code === 'LOAD_ESTIMATE_DELOAD') &&
  before.targetRir >= block.targetRir &&
  repDayOf(before) === repDayOf(block) &&
  // From week to week the reps of a load rise, and after a step they are few again.
  (isOnItsWayUp(before) ||
    isOnItsWayUp(block) ||
    before.suggestedLoadKg === block.suggestedLoadKg ||
    (before.repRange[0] <= block.repRange[1] + 1 && block.repRange[0] <= before.repRange[1] + 1));

const isOnItsWayUp = ({ reasons }: PlanBlock): boolean =>
  reasons.some(({ code }) => code === 'REPS_EXTENDED_SMALL_STEPS' || code.startsWith('LOAD_STEP_'));

const repDayOf = ({ reasons }: PlanBlock): string | undefined =>
  reasons.find(({ code }) => code.startsWith('UNDULATION_'))?.code;

/** Who did all reps of the range with a load gets the next one, if that is near; else it stays. */
function loadedAfter(
  sets: readonly SetEvent[],
  before: PlanBlock | undefined,
  block: PlanBlock,
  state: Log,
  now: string,
): PlanBlock {
  const { exerciseId, reasons, repRange, suggestedLoadKg, targetRir } = block;
  const lastKg = heaviestKg(sets);
  const heaviest = sets.filter(({ load }) => loadToKg(load) === lastKg);
  const suggestion = prescriptionForAdded(state, { exerciseId, events: heaviest, now, repRange });
  if (!suggestion) return block;
  // A step that the plan has after a workout that went as planned is due: it knows how many more reps it takes.
  const wentAsPlanned =
    before?.suggestedLoadKg === lastKg && heaviest.every(({ reps }) => (reps ?? 0) >= before.repRange[0]);
  if (wentAsPlanned && isOnItsWayUp(block) && (suggestedLoadKg ?? 0) > lastKg) return block;
  const isFull = heaviest.every(({ reps }) => reps !== null && reps >= repRange[1]);
  // Slow reps stand in for a load that isn't there.
  const isSlow = reasons.some(({ code }) => code === 'SLOWER_REPS_FOR_LOAD');
  const isDue = isFull && !isSlow && mayRise(exerciseId, state, now);
  const loadKg = isDue ? nextLoadKg(exerciseId, lastKg, state) : lastKg;
  const fewest = Math.min(...heaviest.map(({ reps }) => reps ?? 0));
  if (isDue && loadKg === lastKg && loadKg === suggestedLoadKg && fewest < MOST_REPS) {
    return withMoreReps(block, fewest + 1);
  }
  // What was lifted in an easier week takes nothing away.
  const wasEasier = before !== undefined && before.targetRir > targetRir;
  if (wasEasier && loadKg <= (suggestedLoadKg ?? 0)) return block;
  // Another load than planned is asked for as often as it was then, not as the planned one.
  const isOther = before !== undefined && !isNew(block) && loadKg !== suggestedLoadKg;
  const range =
    loadKg === lastKg
      ? oneMore(
          isOther ? before.repRange : repRange,
          heaviest,
          before,
          mostDoneAfterHard(heaviest, sets, block, state),
        )
      : repRange;
  if (loadKg === suggestedLoadKg) return { ...block, repRange: range };
  const reason: ReasonToken =
    loadKg > lastKg
      ? { code: 'LOAD_STEP_FROM_ESTIMATED_MAX', args: { reps: repRange[0] } }
      : { code: 'LOAD_HELD_FOR_REP_PROGRESSION' };
  return {
    ...block,
    repRange: range,
    suggestedLoadKg: loadKg,
    loadSuggestion: { ...suggestion, loadKg },
    reasons: [...reasons.filter(({ code }) => !isLoadReason(code)), reason],
  };
}

/** Where the next load is too far, the reps go on beyond their range, rather than stand still until a new plan comes. */
const withMoreReps = (block: PlanBlock, reps: number): PlanBlock => ({
  ...block,
  repRange: [reps, Math.max(block.repRange[1], reps)],
  reasons: [
    ...block.reasons.filter(({ code }) => !isLoadReason(code)),
    { code: 'REPS_EXTENDED_SMALL_STEPS' },
  ],
});

/**
 * A load that stays is asked for once more than it went in each set of the last time, as far as the range goes. Who fell short
 * of what was asked then is asked for no more than that, however far the stored week has gone on.
 */
function oneMore(
  [low, high]: PlanBlock['repRange'],
  sets: readonly SetEvent[],
  before: PlanBlock | undefined,
  mostDone: number | undefined,
): PlanBlock['repRange'] {
  const fewest = Math.min(...sets.map(({ reps }) => reps ?? 0));
  const asked = before?.repRange[0] ?? low;
  const next = fewest < asked ? repsAgain(asked, sets[0]?.reps ?? 0, mostDone) : fewest + 1;
  if (fewest < low) return [Math.min(low, next), high];
  const shown = Math.min(fewest, MOST_REPS);
  return [Math.max(shown, Math.min(shown + 1, high)), Math.max(shown, high)];
}

/** The most that went with a load in its last two workouts, where the last one left less than it was to. */
function mostDoneAfterHard(
  heaviest: readonly SetEvent[],
  ofExercise: readonly SetEvent[],
  { exerciseId, targetRir }: PlanBlock,
  { sets: all }: Log,
): number | undefined {
  const [first] = heaviest;
  const wasHard = heaviest.some((set) => (rirAsAnswered(set, ofExercise) ?? targetRir) < targetRir);
  if (!first || !wasHard) return undefined;
  const before = all.findLast(
    (set) =>
      set.exerciseId === exerciseId &&
      set.sessionId !== first.sessionId &&
      set.occurredAtUtc < first.occurredAtUtc &&
      loadToKg(set.load) === loadToKg(first.load),
  );
  return Math.max(first.reps ?? 0, before?.reps ?? 0);
}

function mayRise(exerciseId: string, { profile }: Log, now: string): boolean {
  const isCareful = resolveTrainingFormula(profile, now).progressionPace === 'conservative';
  return !isCareful && exerciseById(exerciseId)?.loadSemantics !== 'assistance';
}

function nextLoadKg(exerciseId: string, kg: number, { equipment, unit }: Log): number {
  const exercise = exerciseById(exerciseId);
  if (!exercise) return kg;
  const nextKg =
    unit === 'lb'
      ? kg + toKg(POUND_STEP, 'lb')
      : roundPlannedLoadKg(kg + loadStepAtKg(kg, exercise, equipment), exercise, equipment);
  const mostKg = Math.min(kg * (1 + MOST_RISE), mostHeldKg(exercise));
  return nextKg <= mostKg ? Math.max(kg, nextKg) : kg;
}

import {
  type LocalizedText,
  MS_PER_HOUR,
  type MuscleId,
  muscleIdSchema,
  type PowerliftingLift,
} from '@velmo/contracts';
import { type ExerciseRecord, exerciseById, powerliftingMovement } from '@velmo/exercise-catalog';
import {
  daysToMeet,
  emptyBarKg,
  isForMeet,
  loadForRpe,
  type PlanBlock,
  POWERLIFTING_LIFTS,
  performedSets,
  type ReasonToken,
  SPLIT_TEMPLATES,
  setsBetween,
  TRUNK_MUSCLES,
} from '@velmo/training-engine';
import { withoutCareSessions } from '../care-session';
import { alternativesFor } from '../lifting/alternatives';
import { demandOf } from '../lifting/demand';
import { suitabilityFor } from '../lifting/exercise-choice';
import { fillSession } from '../lifting/fill-session';
import { isBentOverRow } from '../lifting/lift-kinds';
import { loadedBlocks } from '../lifting/loaded-block';
import { loadAtHand } from '../lifting/loads-at-hand';
import { muscleNeeds } from '../lifting/muscle-needs';
import { isFor, PULL } from '../lifting/pillars';
import { type PlannedLift, secondsOfPicks } from '../lifting/planned-lift';
import { reasonsOfLimits } from '../lifting/reasons-of-limits';
import { framedWorkout, sessionFrame } from '../lifting/session-frame';
import { isVeryShortSession } from '../lifting/short-sessions';
import { titleOf as titleOfPart } from '../lifting/titles';
import { inTrainingOrder } from '../lifting/training-order';
import type { PlannedWorkout } from '../planned-workout';
import type { Today } from '../today';
import { chosenLift } from './lift-choice';
import { type Lifter, lifterOf } from './lifter';
import { type LiftingDay, lastDayBeforeMeet, liftsTomorrow, nextLiftingDay, restedDay } from './lifting-days';
import { mainLifts } from './main-lifts';
import { dayOfMeet, meetSession } from './meet-day';
import { strongmanEvent } from './strongman';

/** A few exercises help the lifts; more would only tire the lifter for them. */
const MOST_EXERCISES = 6;
const MOST_FOR_SIZE = 7;
const SUPPORT_REPS: [number, number] = [6, 10];
const HEAVY_AXIAL = 0.8;
const DAYS_WITH_UPPER_DAYS = 4;
/** Where a session has a single lift, each of them begins one of the days. */
const DAYS_FOR_EACH_LIFT = 3;
/** Two sets of rows, for which even a session without time for much else leaves out a set of presses. */
const SECONDS_OF_PULL = 270;
const MINUTES_FOR_MORE = 60;
/** Bigger calves put nothing on the bar. */
const LIFTS_NOTHING: MuscleId = 'calves';
const FOR_SPARE_TIME: readonly MuscleId[] = ['biceps', 'triceps', 'deltoid_lateral', 'deltoid_posterior'];
/** Legs that have lunged squat badly for days. */
const MAKES_SORE: ExerciseRecord['pattern'] = 'lunge';
/** After squats and deadlifts the lower back has done its work, for the next day too, and so have the hips; before them it rests. */
const isDoneByLifts = (exercise: ExerciseRecord): boolean =>
  exercise.pattern === 'hip_extension' || isBentOverRow(exercise);
/** Backs that pull a heavy bar off the floor hinge with one as well. */
const isHingeWithDumbbells = ({ loadSemantics, pattern }: ExerciseRecord): boolean =>
  pattern === 'hinge' && loadSemantics === 'perDumbbell';
const BACK_RESTS_MS = 36 * MS_PER_HOUR;

const FEWEST_SUPPORTS = 2;
/** Openers are lifted in these, and nothing beside them is to be felt on the platform. */
const DAYS_WITH_FEW_SUPPORTS = 14;
const RIR_BEFORE_MEET = 4;

const NAMES: Readonly<Record<PowerliftingLift, LocalizedText>> = {
  squat: { ar: 'سكوات', en: 'squat' },
  bench: { ar: 'بنش', en: 'bench' },
  deadlift: { ar: 'ديدلفت', en: 'deadlift' },
};

/** The competition lifts first, then what helps them; null where none of the lifts is possible. */
export function powerliftingSession(today: Today): PlannedWorkout | null {
  if (dayOfMeet(today) === 'meet') return meetSession(today);
  const lifter = lifterOf(today);
  const { block, resolved } = lifter;
  // The nearer a meet, the less may tire the lifts for it.
  const isNearMeet = block.source === 'meet' && block.phase === 'peak';
  const isAlmostMeet =
    isNearMeet &&
    (daysToMeet(today.date, today.profile) ?? Number.POSITIVE_INFINITY) <= DAYS_WITH_FEW_SUPPORTS;
  const isForSize = resolved.emphasis === 'powerbuilding';
  // After the heavy lift everything is as for who lifts for size alone.
  const beside: Today = isForSize ? { ...today, profile: { ...today.profile, goal: 'hypertrophy' } } : today;
  const demand = {
    ...lifter.demand,
    ...(isForSize && { formula: demandOf(beside).formula }),
    fewerSets: lifter.demand.fewerSets + Number(isNearMeet),
    ...(isAlmostMeet && {
      rir: Math.max(RIR_BEFORE_MEET, lifter.demand.rir),
      heavyRir: Math.max(RIR_BEFORE_MEET, lifter.demand.heavyRir),
    }),
  };
  const isPossible = (lift: PowerliftingLift) =>
    !lifter.painful.has(lift) && chosenLift({ lift, work: 'heavy' }, lifter, today) !== undefined;
  const canLift = POWERLIFTING_LIFTS.some((lift) => chosenLift({ lift, work: 'heavy' }, lifter, today));
  if (!canLift) return null;

  const benchOnly = block.source === 'meet' && resolved.settings.meet?.benchOnly === true;
  const due =
    block.phase === 'taper'
      ? lastDayBeforeMeet(today, daysToMeet(today.date, today.profile) ?? 0, benchOnly)
      : nextLiftingDay(
          withoutCareSessions(today.log, today.profile),
          today,
          isForSize || isVeryShortSession(today.profile.durationMinutes)
            ? Math.max(DAYS_FOR_EACH_LIFT, today.profile.scheduledWeekdays.length)
            : today.profile.scheduledWeekdays.length,
          benchOnly,
          isPossible,
        );
  const rested = restedDay(due, today);
  const hasSupports = !isForMeet(block);
  const day = isForSize && hasSupports ? rested.slice(0, 1) : rested;
  const suitability = suitabilityFor(beside, demand);
  const needs = muscleNeeds(beside, muscleIdSchema.options);
  const isForBench = benchOnly && block.phase !== 'base';
  const part = partOfBody(day, today, isForBench, isForSize);
  const { id: focus, muscles: ofPart } = part;
  const muscles = isForSize ? ofPart : ofPart.filter((muscleId) => muscleId !== LIFTS_NOTHING);

  const isShort = today.profile.durationMinutes < MINUTES_FOR_MORE;
  const pick = (seconds: number, extraIds: readonly string[] = []) => {
    const main = mainLifts(
      day,
      today,
      lifter,
      needs,
      seconds - (hasSupports && isShort ? SECONDS_OF_PULL : 0),
    );
    const event = hasSupports
      ? strongmanEvent(today, lifter, needs, seconds - secondsOfPicks(main.lifts))
      : [];
    const planned = [...main.lifts, ...event];
    const isSpineDay = main.lifts.some(({ lift }) => lift !== 'bench');
    const lifts = today.lifts.filter(
      (exercise) =>
        !extraIds.includes(exercise.id) &&
        isSupport(exercise.id, lifter) &&
        !(isSpineDay && isDoneByLifts(exercise)) &&
        !(isNearMeet && exercise.pattern === MAKES_SORE) &&
        !(isForSize && isHingeWithDumbbells(exercise)) &&
        !(isBentOverRow(exercise) && (hasLoadedSpine(today) || liftsTomorrow(today))),
    );
    const supportsFor = (trained: readonly MuscleId[], planned: readonly PlannedLift[], most: number) => {
      const open = needs.filter(({ muscleId }) => trained.includes(muscleId));
      // A third day for the legs in a week leaves time, of which arms and shoulders grow.
      const needsForSpareTime = isForSize
        ? needs.filter(
            ({ muscleId, state }) =>
              FOR_SPARE_TIME.includes(muscleId) && !trained.includes(muscleId) && state === 'fresh',
          )
        : [];
      const left = seconds - secondsOfPicks(planned);
      const session = { today: beside, demand, suitability, needs: open, lifts, seconds: left, planned };
      return fillSession({ ...session, needsForSpareTime }).slice(0, most);
    };
    const usualSupports = hasSupports ? (isForSize ? MOST_FOR_SIZE : MOST_EXERCISES) - planned.length : 0;
    const most = isAlmostMeet ? Math.min(FEWEST_SUPPORTS, usualSupports) : usualSupports;
    const first = supportsFor(muscles, planned, most);
    // After presses the row comes before any crunches.
    const hasPull = (some: readonly PlannedLift[]) => some.some(({ exercise }) => isFor(PULL, exercise));
    const withPull =
      main.lifts.some(({ lift }) => lift === 'bench') && !hasPull(first)
        ? supportsFor(
            muscles.filter((muscleId) => !TRUNK_MUSCLES.includes(muscleId)),
            planned,
            most,
          )
        : first;
    const own = hasPull(withPull) ? withPull : first;
    // Two exercises are no workout: where a bar is all there is, the trunk fills it.
    const isThin = hasSupports && own.length < FEWEST_SUPPORTS;
    const forTrunk = isThin ? supportsFor(TRUNK_MUSCLES, [...planned, ...own], FEWEST_SUPPORTS) : [];
    return { main, event, supports: inTrainingOrder([...own, ...forTrunk]).map(withMoreReps) };
  };
  const frame = sessionFrame(today, (seconds) => {
    const { main, event, supports } = pick(seconds);
    return [...main.lifts, ...event, ...supports].map(({ exercise }) => exercise.id);
  });
  const { main, event, supports } = pick(frame.seconds, frame.exerciseIds);
  const picks: PlannedLift[] = [...main.lifts, ...event, ...supports];
  if (picks.length === 0) return null;

  return framedWorkout(today, frame, demand, {
    focus,
    // Without a lift that the user can do it's a day like others.
    title: main.lifts.length > 0 ? titleOf(main.lifts) : titleOfPart(part),
    blocks: [
      ...main.lifts.map((lift) => lift.block),
      ...loadedBlocks([...event, ...supports], beside, demand, main.lifts).map((each) =>
        withLoadFromMax(each, today, lifter),
      ),
    ],
    alternatives: picks.map((each) => alternativesFor(each, picks, beside, demand, suitability)),
    reasons: [
      ...reasonsOfDay(lifter, main.lifts.length > 0),
      ...main.reasons,
      ...demand.reasons,
      ...reasonsOfLimits(today),
    ],
  });
}

/** Whether the back is still tired of squats or deadlifts. */
function hasLoadedSpine({ log, now }: Today): boolean {
  const nowMs = Date.parse(now);
  return setsBetween(performedSets(log, now), nowMs - BACK_RESTS_MS, nowMs).some(
    ({ exerciseId }) => (powerliftingMovement(exerciseId)?.axial ?? 0) >= HEAVY_AXIAL,
  );
}

/** Called by the split's names, so that the week shows which of its days this is. */
function partOfBody(
  day: LiftingDay,
  { profile }: Today,
  isForBench: boolean,
  isForSize: boolean,
): { readonly id: string; readonly muscles: readonly MuscleId[] } {
  const [upper, lower] = SPLIT_TEMPLATES.upper_lower;
  const [whole] = SPLIT_TEMPLATES.full_body;
  // On the way to a meet of the bench press alone a few light squats and deadlifts are enough for the legs.
  if (upper && isForBench) return { ...upper, muscles: [...upper.muscles, ...TRUNK_MUSCLES] };
  const benches = day.filter(({ lift }) => lift === 'bench').length;
  if (upper && benches === day.length) return upper;
  if (lower && benches === 0) {
    // The days for the bench have their rows, where there are two of them; a chest grows little from a single one.
    const hasUpperDays = profile.scheduledWeekdays.length >= DAYS_WITH_UPPER_DAYS;
    const ofUpperDays: readonly MuscleId[] = isForSize ? ['chest', ...PULL] : PULL;
    return hasUpperDays ? lower : { ...lower, muscles: [...lower.muscles, ...ofUpperDays] };
  }
  return whole ?? { id: 'full_body', muscles: muscleIdSchema.options };
}

function titleOf(day: readonly { readonly lift: PowerliftingLift }[]): LocalizedText {
  const names = [...new Set(day.map(({ lift }) => NAMES[lift]))];
  return {
    ar: `باور ليفتنج: ${names.map(({ ar }) => ar).join('، ')}`,
    en: `Powerlifting: ${names.map(({ en }) => en).join(', ')}`,
  };
}

/** Neither what hurts, nor another lift of the week, nor a second heavy load for the spine. */
function isSupport(exerciseId: string, { painful }: Lifter): boolean {
  const movement = powerliftingMovement(exerciseId);
  if (!movement) return true;
  const { lift, role, axial } = movement;
  return role === 'variation' && axial < HEAVY_AXIAL && !(lift && painful.has(lift));
}

/** Support is for the muscles; the lifts themselves are heavy enough. */
function withMoreReps(lift: PlannedLift): PlannedLift {
  const { exercise, dose } = lift;
  const isHeavy = dose.repRange[0] < SUPPORT_REPS[0] && exercise.loadSemantics !== 'bodyweightOnly';
  return isHeavy ? { ...lift, dose: { ...dose, repRange: SUPPORT_REPS } } : lift;
}

function reasonsOfDay({ block, resolved }: Lifter, hasLifts: boolean): ReasonToken[] {
  const { phase, week, weeks, daysToMeet: daysAway, meetIgnored } = block;
  const codes = {
    PL_LIFTS_FIRST: hasLifts,
    PL_TAPER: phase === 'taper',
    PL_DELOAD: phase === 'deload',
    PL_MEET_PASSED: meetIgnored === 'past',
    PL_MEET_NEEDS_CONFIRMATION: meetIgnored === 'needs_confirmation',
    PL_MEET_PAUSED_CARE: meetIgnored === 'care',
  };
  return [
    { code: resolved.emphasis === 'powerbuilding' ? 'PL_POWERBUILDING_MODE' : 'PL_MODE' },
    { code: 'PL_PHASE', args: { week: week + 1, weeks } },
    ...(daysAway === undefined ? [] : [{ code: 'PL_MEET_COUNTDOWN', args: { days: Math.ceil(daysAway) } }]),
    ...Object.entries(codes).flatMap(([code, holds]) => (holds ? [{ code }] : [])),
  ];
}

const FIRST_TIME = 'FIRST_TIME_CALIBRATION_SET';
/** The first time should rather be too light. */
const FIRST_TIME_SHARE = 0.9;

/** What is akin to a competition lift starts from its max. */
function withLoadFromMax(block: PlanBlock, today: Today, { estimates, demand }: Lifter): PlanBlock {
  const exercise: ExerciseRecord | undefined = exerciseById(block.exerciseId);
  const movement = powerliftingMovement(block.exerciseId);
  const maxKg = movement?.lift && estimates[movement.lift].e1rmKg;
  const isUnknown = block.reasons.some(({ code }) => code === FIRST_TIME);
  if (!exercise || !maxKg || !movement || !isUnknown) return block;
  const share = FIRST_TIME_SHARE * demand.formula.startingLoadMultiplier;
  const kg = loadForRpe(maxKg * movement.ratio, block.repRange[0], 10 - block.targetRir) * share;
  return {
    ...block,
    suggestedLoadKg: Math.max(emptyBarKg(exercise, today.equipment), loadAtHand(kg, exercise, today, 'down')),
    reasons: block.reasons.map((reason) =>
      reason.code === FIRST_TIME ? { code: 'PL_ACCESSORY_FROM_MAX' } : reason,
    ),
  };
}

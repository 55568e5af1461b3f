import { type EquipmentProfile, painRegionSchema, remembered, type TrainingProfile } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { leavesOut } from '@velmo/planner';
import {
  AREA_OF_REGION,
  activeCareMode,
  type BlockAlternative,
  CARE_PROGRAMS,
  careStage,
  harmfulTo,
  isBarredInPregnancy,
  isCareFirst,
  isEquipmentEligible,
  isExerciseAllowed,
  isLightPlan,
  loadsRegion,
  mainMuscle,
  type PlanBlock,
  type PlanBundleDay,
  type PlanDecision,
  practisedExercises,
  programAdjustmentEffects,
  type ReasonToken,
  type SessionPlan,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { isPregnant } from '../../person/body/pregnancy';
import { placeAsKnown } from '../../person/places/equipment-status';
import { swapFromAlternative, withoutBlockAt } from '../session-plan/plan-blocks';
import { bodyToday } from './body-today';
import { easeBeside } from './ease-beside';
import { isOptional } from './optional-session';
import { wishesAt } from './session-override';
import { asksWhatHurts, hasUnplacedPain, UNPLACED_PAIN_CODE } from './unplaced-pain';

/**
 * A planned day without what would do harm now, and what the user has ruled out. The plan on this phone may be older than a
 * pain, an injury, an area that is looked after, a pregnancy or such a word, and without a network no other one comes. One
 * that is older than the settings (`isOld`) may also need kit that isn't there, or what is left out by now. Where nothing was
 * meant to stand in for a lift, one of the other days of its `week` does, rather than leave the workout short.
 */
export function sparedDay(
  state: AppState,
  day: PlanBundleDay,
  now: string,
  isOld = false,
  week: readonly PlanBundleDay[] = ALONE,
): PlanBundleDay {
  // The same hour gives the same record, so that nothing is drawn anew.
  const hourEnd = `${new Date(now).toISOString().slice(0, 13)}:59:59.999Z`;
  const body = bodyToday(state, now);
  const kit = isOld ? state.equipment : undefined;
  // They matter beside what is too hard, and the log is long.
  const isTooHard = body.programAdjustments?.some(({ reason }) => reason === 'tooHard');
  const practised = isTooHard ? practisedExercises(state.sets, now).join(' ') : '';
  const safe = spared(day, body, painfulMoves(state, now), hourEnd, isPregnant(state), kit, week, practised);
  return hasUnplacedPain(state, now) ? askingWhatHurts(safe) : safe;
}

const ALONE: readonly PlanBundleDay[] = [];

const askingWhatHurts = remembered((day: PlanBundleDay): PlanBundleDay => {
  const { decision } = day;
  if (decision.kind !== 'workout' && decision.kind !== 'rest') return day;
  if (asksWhatHurts(decision.reasons)) return day;
  return { ...day, decision: { ...decision, reasons: [{ code: UNPLACED_PAIN_CODE }, ...decision.reasons] } };
});

/** Tells of an exercise whether it would do harm now. */
export const harmNow = (state: AppState, now: string): Harm =>
  harmTo(bodyToday(state, now), painfulMoves(state, now), now, isPregnant(state));

type Harm = (exerciseId: string) => boolean;
type Alternatives = readonly (readonly BlockAlternative[])[];

/** What somebody may add to their training: what would do harm now, or was ruled out, comes last and only by name. */
export function harmlessFirst(
  found: readonly ExerciseRecord[],
  query: string,
  state: AppState,
  now: string,
): readonly ExerciseRecord[] {
  const isHarmful = harmNow(state, now);
  const body = bodyToday(state, now);
  const { active } = programAdjustmentEffects(body, now);
  const isLeftOut = leavesOut(body, active, practisedExercises(state.sets, now));
  const { drills, isTooMuch } = careFirst(body);
  const harmful = new Set(
    found.filter((exercise) => isHarmful(exercise.id) || isLeftOut(exercise.id) || isTooMuch(exercise)),
  );
  const harmless = found.filter((exercise) => !harmful.has(exercise));
  if (query.trim() !== '') return [...harmless, ...harmful];
  const own = harmless.filter(({ id }) => drills.has(id));
  return own.length > 0 ? [...own, ...harmless.filter(({ id }) => !drills.has(id))] : harmless;
}

/** Who trains for what hurts alone begins with the drills for it, and spares it in all else. */
function careFirst(body: TrainingProfile) {
  const care = isCareFirst(body) ? activeCareMode(body) : null;
  const areas = care?.areas ?? [];
  const drills = new Set(
    areas.flatMap((area) =>
      CARE_PROGRAMS[area].stages[care ? careStage(care, area) : 1].entries.map(({ id }) => id),
    ),
  );
  const regions = painRegionSchema.options.filter((region) => areas.includes(AREA_OF_REGION[region]));
  const isTooMuch = (exercise: ExerciseRecord): boolean =>
    !drills.has(exercise.id) && regions.some((region) => loadsRegion(exercise, region));
  return { drills, isTooMuch };
}

function harmTo(body: TrainingProfile, painful: readonly string[], now: string, pregnant: boolean): Harm {
  const isHarmful = harmfulTo(body, now);
  return (exerciseId) => {
    const exercise = exerciseById(exerciseId);
    if (!exercise) return false;
    return (
      painful.includes(exercise.pattern) || isHarmful(exercise) || (pregnant && isBarredInPregnancy(exercise))
    );
  };
}

/** Why something is taken out of a day. Days that are planned for rest have other reasons. */
const SPARING = {
  pregnant: 'PREGNANCY_CARE',
  hurt: 'PAIN_MOVEMENT_EXCLUDED',
  inCare: 'CARE_AREAS_PROTECTED',
} as const;
const SPARING_CODES: ReadonlySet<string> = new Set(Object.values(SPARING));

const NONE: readonly string[] = [];
const painfulMoves = (state: AppState, now: string): readonly string[] =>
  wishesAt(state, now)?.painPatterns ?? NONE;

const spared = remembered(
  (
    day: PlanBundleDay,
    body: TrainingProfile,
    painful: readonly string[],
    now: string,
    pregnant: boolean,
    kit: EquipmentProfile | undefined,
    week: readonly PlanBundleDay[],
    practised: string,
  ): PlanBundleDay => {
    // On most days nothing has to be looked up in the catalog, which takes a phone long to read.
    const { active, injuredRegions } = programAdjustmentEffects(body, now);
    const isHurt = painful.length > 0 || injuredRegions.size > 0;
    const isWell = !pregnant && !isHurt && activeCareMode(body) === null;
    const isRuledOut =
      body.excludedExerciseIds.length > 0 || active.some(({ kind }) => kind === 'avoidExercise');
    if (isWell && !isRuledOut && !kit) return day;
    const isHarmful = isWell ? () => false : harmTo(body, painful, now, pregnant);
    const isLeftOut = leavesOut(body, active, practised.split(' '));
    const isOut: Harm = (exerciseId) =>
      isLeftOut(exerciseId) || isHarmful(exerciseId) || (kit !== undefined && !suits(exerciseId, body, kit));
    const tooHard = active.flatMap(({ reason, exerciseIds }) => (reason === 'tooHard' ? exerciseIds : []));
    const code = pregnant ? SPARING.pregnant : isHurt ? SPARING.hurt : SPARING.inCare;
    const offered = withoutHarder(day, tooHard);
    const left = sparedDecision(day.decision, offered, liftsOf(week), isOut, isHarmful, { code }, pregnant);
    // Nobody misses the treadmill of a gym on a day that asked for no more.
    const wasOptional =
      left === NOTHING_LEFT &&
      day.decision.kind === 'workout' &&
      isOptional(day.decision.plan, body, `${day.date}T12:00:00Z`);
    const decision = wasOptional ? NOTHING_DUE : left;
    const sessions = day.sessions
      .map((session) => ({ ...session, plan: sparedPlan(session.plan, [], [], isOut) }))
      .filter(({ plan }) => plan.blocks.length > 0);
    const isSame =
      decision === day.decision && day.sessions.every(({ plan }, place) => plan === sessions[place]?.plan);
    if (isSame) return day;
    return {
      ...day,
      decision,
      sessions,
      ...(pregnant && { crossfitBenchmarks: [] }),
    };
  },
);

function sparedDecision(
  decision: PlanDecision,
  alternatives: Alternatives,
  others: readonly PlanBlock[],
  isOut: Harm,
  isHarmful: Harm,
  told: ReasonToken,
  pregnant: boolean,
): PlanDecision {
  if (decision.kind !== 'workout') return decision;
  const plan = sparedPlan(decision.plan, alternatives, isLightPlan(decision.plan) ? [] : others, isOut);
  if (plan === decision.plan && !pregnant) return decision;
  const isSpared = pregnant || decision.plan.blocks.some(({ exerciseId }) => isHarmful(exerciseId));
  const reasons = isSpared
    ? [told, ...decision.reasons.filter(({ code }) => code !== told.code)]
    : decision.reasons;
  if (!plan.blocks.some(isMain)) {
    return isSpared ? { kind: 'rest', options: [], reasons, reconsiderAfter: null } : NOTHING_LEFT;
  }
  return { ...decision, reasons, plan: pregnant ? withHeldLoads(plan) : plan };
}

const NOTHING_LEFT: PlanDecision = Object.freeze({
  kind: 'constraintsConflict',
  conflicts: [
    { code: 'NO_ELIGIBLE_EXERCISE', detail: 'Everything planned was ruled out, or needs other kit.' },
  ],
  permittedChanges: [],
});

const NOTHING_DUE: PlanDecision = Object.freeze({
  kind: 'rest',
  options: [],
  reasons: [{ code: 'REST_REQUESTED_OR_RECOMMENDED' }],
  reconsiderAfter: null,
});

/** Whether nothing is left of the day's workout. A plan that knows why may have another one for it. */
export const isEmptied = (decision: PlanDecision): boolean =>
  decision === NOTHING_LEFT ||
  (decision.kind === 'rest' && decision.reasons.some(({ code }) => SPARING_CODES.has(code)));

function suits(exerciseId: string, body: TrainingProfile, kit: EquipmentProfile): boolean {
  const exercise = exerciseById(exerciseId);
  return !exercise || (isExerciseAllowed(exercise, body) && isEquipmentEligible(exercise, placeAsKnown(kit)));
}

/** What may take the place of each exercise of a day: nothing harder, where that one is too hard. */
function withoutHarder({ decision, alternatives }: PlanBundleDay, tooHard: readonly string[]): Alternatives {
  if (tooHard.length === 0 || decision.kind !== 'workout') return alternatives;
  return decision.plan.blocks.map(({ exerciseId }, place) => {
    const offered = alternatives[place] ?? [];
    return tooHard.includes(exerciseId)
      ? offered.filter((other) => easeBeside(other.exerciseId, exerciseId) !== 'harder')
      : offered;
  });
}

/** The lifts of a week by rule; programs and workouts for time have theirs in an order of their own. */
const liftsOf = (week: readonly PlanBundleDay[]): readonly PlanBlock[] =>
  week.flatMap(({ decision }) =>
    decision.kind === 'workout' && !isLightPlan(decision.plan)
      ? decision.plan.blocks.filter((block) => isMain(block) && !block.setPlan)
      : [],
  );

/** Each exercise that would do harm makes room for one that doesn't, if possible for the same muscle, or goes. */
function sparedPlan(
  plan: SessionPlan,
  alternatives: Alternatives,
  others: readonly PlanBlock[],
  isHarmful: Harm,
): SessionPlan {
  return plan.blocks.reduce((left, old, place) => {
    const { exerciseId } = old;
    if (!isHarmful(exerciseId)) return left;
    const index = left.blocks.findIndex((block) => block.exerciseId === exerciseId);
    const isPlanned = (id: string) => left.blocks.some((block) => block.exerciseId === id);
    const isOpen = (each: { readonly exerciseId: string }) =>
      !isHarmful(each.exerciseId) && !isPlanned(each.exerciseId);
    const open = isMain(old) && !old.setPlan ? others.filter(isOpen) : [];
    const block = open.find((each) => muscleOf(each) === muscleOf(old)) ?? open[0];
    const other =
      alternatives[place]?.find(isOpen) ??
      (block && { exerciseId: block.exerciseId, kind: 'variation' as const, block });
    return other ? swapFromAlternative(left, index, other).plan : withoutBlockAt(left, index);
  }, plan);
}

const muscleOf = ({ exerciseId }: PlanBlock) => {
  const exercise = exerciseById(exerciseId);
  return exercise && mainMuscle(exercise);
};

const isMain = ({ role = 'main' }: PlanBlock): boolean => role === 'main';

/** No load is higher than the one of last time, and nothing asks for more. */
const withHeldLoads = (plan: SessionPlan): SessionPlan => ({
  ...plan,
  blocks: plan.blocks.map((block) => ({
    ...withHeldLoad(block),
    reasons: block.reasons.filter(({ code }) => !PUSHES.has(code)),
  })),
});

const PUSHES: ReadonlySet<string> = new Set([
  'LOAD_HELD_FOR_REP_PROGRESSION',
  'LOAD_STEP_AFTER_EXTRA_REPS',
  'REPS_EXTENDED_SMALL_STEPS',
  'TRY_HARDER_VARIATION',
]);

function withHeldLoad(block: PlanBlock): PlanBlock {
  const { loadSuggestion: suggestion } = block;
  const lastKg = suggestion?.basis.referenceLoadKg ?? null;
  if (!suggestion || lastKg === null || suggestion.loadKg === null) return block;
  // Less help makes an exercise harder.
  const isHarder =
    suggestion.loadSemantics === 'assistance' ? suggestion.loadKg < lastKg : suggestion.loadKg > lastKg;
  if (!isHarder) return block;
  return { ...block, suggestedLoadKg: lastKg, loadSuggestion: { ...suggestion, loadKg: lastKg } };
}

import {
  careCheckInSchema,
  equipmentSnapshotSchema,
  MAX_EXCLUDED_EXERCISES,
  MS_PER_DAY,
  PLAN_BUNDLE_HISTORY_DAYS,
  PLAN_BUNDLE_MAX_EVENTS,
  PLAN_BUNDLE_MAX_WORKOUTS,
  type PlanBundleOptions,
  type PlanBundleWorkout,
  planBundleFeedbackSchema,
  remembered,
  type SetEvent,
  setEventSnapshotSchema,
  trainingProfileSnapshotSchema,
} from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { type SoundRequest, toldByPlan } from '@velmo/planner';
import type { PlannerInput, SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

/** The set that has just been logged may be a moment ahead. */
const CLOCK_SLACK_MS = 60_000;
const MAX_CHECK_INS = 200;
const MAX_PREVIOUS_PLANS = 12;

/** What the app asks the server to plan from. */
export function planBundleRequest(
  input: PlannerInput,
  {
    state,
    ownerId,
    variant,
    previousPlans,
  }: {
    readonly state: AppState;
    readonly ownerId: string;
    readonly variant: string;
    readonly previousPlans: readonly SessionPlan[];
  },
): SoundRequest {
  const { profile, equipment, now, feedback, bodyweightKg, careCheckIns } = input;
  const workouts = toldWorkouts(state, now);
  return {
    profile: {
      ...known(profile, trainingProfileSnapshotSchema),
      id: ownerId,
      excludedExerciseIds: asManyAsFit(profile.excludedExerciseIds),
    },
    equipment: known(equipment, equipmentSnapshotSchema),
    events: recentSets(input, state.id).map((set) => ownSet(set, ownerId)),
    ...(workouts.length > 0 && { workouts }),
    now,
    timezone: state.timezone,
    unit: state.unit,
    feedback: known(feedback, planBundleFeedbackSchema),
    ...(bodyweightKg !== null && { bodyweightKg }),
    ...(careCheckIns.length > 0 && {
      careCheckIns: careCheckIns.slice(-MAX_CHECK_INS).map((checkIn) => known(checkIn, careCheckInSchema)),
    }),
    ...(previousPlans.length > 0 && { previousPlans: previousPlans.slice(-MAX_PREVIOUS_PLANS) }),
    options: optionsOf(input, variant),
  };
}

const optionsOf = (input: PlannerInput, variant: string): PlanBundleOptions => ({
  ...(variant !== '' && { todayOnly: true, variant }),
  ...(input.ignoreScheduledDay && { ignoreScheduledDay: true }),
  ...(input.crowdedGym && { crowdedGym: true }),
  ...(input.style && { style: input.style }),
  ...(input.durationMinutes !== undefined && { durationMinutes: input.durationMinutes }),
});

/**
 * Who is sore in many places has more ruled out than a request may hold. Plans hardly ever choose an imported exercise, and
 * the phone takes out by itself what still comes.
 */
function asManyAsFit(exerciseIds: readonly string[]): string[] {
  if (exerciseIds.length <= MAX_EXCLUDED_EXERCISES) return [...exerciseIds];
  const isImported = (id: string) => exerciseById(id)?.reviewStatus === 'sourceImported';
  const likely = exerciseIds.filter((id) => !isImported(id));
  return [...likely, ...exerciseIds.filter(isImported)].slice(0, MAX_EXCLUDED_EXERCISES);
}

/** There are thousands of them, of which a new plan mostly knows all but the last. */
const ownSet = remembered(
  (set: SetEvent, ownerId: string): SetEvent => ({
    ...known(set, setEventSnapshotSchema),
    userId: ownerId,
  }),
);

/** The user's sets of the last months, newest first. */
function recentSets({ events, now }: PlannerInput, userId: string): SetEvent[] {
  const nowMs = Date.parse(now);
  // Most of a long log is older, which the first letters of a date tell far sooner than its milliseconds.
  const firstDay = new Date(nowMs - (PLAN_BUNDLE_HISTORY_DAYS + 1) * MS_PER_DAY).toISOString().slice(0, 10);
  const isRecent = ({ occurredAtUtc }: SetEvent) => {
    if (occurredAtUtc < firstDay) return false;
    const agoMs = nowMs - Date.parse(occurredAtUtc);
    return agoMs >= -CLOCK_SLACK_MS && agoMs <= PLAN_BUNDLE_HISTORY_DAYS * MS_PER_DAY;
  };
  const recent = events
    .filter((set) => set.userId === userId && !set.deletedAtUtc && isRecent(set))
    .reverse();
  // Most logs are in order, which a phone sees far sooner than it sorts them.
  const isInOrder = recent.every(
    ({ occurredAtUtc }, place) => occurredAtUtc <= (recent[place - 1]?.occurredAtUtc ?? occurredAtUtc),
  );
  if (!isInOrder) recent.sort((one, other) => compare(other.occurredAtUtc, one.occurredAtUtc));
  return recent.slice(0, PLAN_BUNDLE_MAX_EVENTS);
}

/** What the sets alone would get wrong of the last months' workouts. */
function toldWorkouts({ sessions }: AppState, now: string): PlanBundleWorkout[] {
  const firstDay = new Date(Date.parse(now) - PLAN_BUNDLE_HISTORY_DAYS * MS_PER_DAY).toISOString();
  return sessions
    .flatMap(({ id: sessionId, startedAt, plan, standIns, fewestAsked }) => {
      if (startedAt < firstDay) return [];
      const { reps, ...others } = toldByPlan(plan);
      const told = {
        ...others,
        ...(reps && { reps: { ...reps, ...fewestAsked } }),
        ...(standIns && { standIns }),
      };
      return Object.keys(told).length > 0 ? [{ sessionId, ...told }] : [];
    })
    .slice(-PLAN_BUNDLE_MAX_WORKOUTS);
}

const compare = (one: string, other: string): number => (one < other ? -1 : one > other ? 1 : 0);

/** The members that the server's record has; it would refuse any other. */
const known = <Value extends object>(value: Value, { shape }: { readonly shape: object }): Value =>
  pick(value, Object.keys(shape));

/** There are thousands of sets, and lists of their members would take four times as long. */
function pick<Value extends object>(value: Value, keys: readonly string[]): Value {
  const picked: Record<string, unknown> = {};
  for (const key of keys) {
    const member = value[key as keyof Value];
    if (member !== undefined) picked[key] = member;
  }
  return picked as Value;
}

import {
  type EquipmentProfile,
  type MuscleId,
  type SetEvent,
  type TrainingProfile,
  type TrainingSplit,
  withTrainingStyle,
} from '@velmo/contracts';
import { IMPLIED_EQUIPMENT, MUSCLES } from '@velmo/exercise-catalog';
import { localDay } from '@velmo/localisation';
import {
  estimateReadiness,
  type PlannerInput,
  PREFERENCE_MINUTES,
  rankRecoveredMuscles,
  recentCardioStrain,
  type SessionPlan,
  type TrainingFeedback,
  targetMuscleCount,
  withCardioStrain,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { SessionOverride } from '../../../state/records/session-override';
import { activeWorkout } from '../../basics/log/active-workout';
import { plannerBodyweightKg } from '../../person/body/bodyweight';
import { isPregnant } from '../../person/body/pregnancy';
import { feedbackOfToday, isRestAsked } from '../../person/health/check-in';
import { withWearableSleep } from '../../person/health/wearable-readiness';
import { effectiveEquipment } from '../../person/places/equipment-status';
import { bodyToday } from './body-today';
import type { PlanOptions } from './plan-cache';
import { sessionOverrideFor } from './session-override';
import { hasUnplacedPain } from './unplaced-pain';

/** The session lengths that screens offer, in minutes. */
export const DURATION_PRESETS: readonly number[] = Object.freeze([15, 20, 30, 45, 60, 75, 90, 120]);

const LEGS: readonly MuscleId[] = [
  'quadriceps',
  'hamstrings',
  'glutes',
  'calves',
  'hip_abductors',
  'adductors',
  'tibialis',
];

/** The muscles of a session that the user asks for by name. */
export const FOCUS_MUSCLES: Readonly<Record<string, readonly MuscleId[]>> = Object.freeze({
  push: ['chest', 'deltoid_anterior', 'deltoid_lateral', 'triceps'],
  pull: ['lats', 'upper_back', 'traps', 'deltoid_posterior', 'biceps'],
  legs: LEGS,
  lower: LEGS,
  upper: [
    'chest',
    'lats',
    'upper_back',
    'traps',
    'deltoid_anterior',
    'deltoid_lateral',
    'deltoid_posterior',
    'biceps',
    'triceps',
    'forearms',
  ],
  full: MUSCLES.map(({ id }) => id),
  abs: ['abs', 'obliques'],
  arms: ['biceps', 'triceps', 'forearms'],
  chest: ['chest'],
  back: ['lats', 'upper_back', 'spinal_erectors'],
  shoulders: ['deltoid_anterior', 'deltoid_lateral', 'deltoid_posterior'],
});

/** What many have at home. */
export const HOME_KIT: readonly string[] = [
  'bodyweight',
  'wall',
  'dumbbells',
  'bands',
  'kettlebell',
  'bench',
];

/** What there is to train with at a place; for any other place, what each has. */
const PLACE_KIT: Readonly<Record<string, readonly string[]>> = {
  dumbbells: ['bodyweight', 'dumbbells'],
  home: HOME_KIT,
  travel: ['bodyweight', 'wall', 'bands'],
};

/** All that the server needs to know to plan, as it stands now. */
export function plannerInputForState(
  state: AppState,
  now: string,
  ignoreScheduledDay = false,
  options: PlanOptions = {},
  previousPlans: readonly SessionPlan[] = [],
): PlannerInput {
  const override = sessionOverrideFor(state, localDay(now, state.timezone));
  // A proposal may hold a fraction; plans are made for whole minutes.
  const minutes = override?.durationMinutes && Math.round(override.durationMinutes);
  const profile = profileOfDay(withGoalLifts(bodyToday(state, now), state), minutes, override?.split);
  const feedback = feedbackFor(state, now, override);
  const style = isPregnant(state) ? undefined : (options.style ?? override?.style);
  const focused = { ...profile, ...focusSettings(state, now, profile, feedback, options) };
  return {
    profile:
      options.preset === 'cardio'
        ? // Of a longer week some days would be for strength.
          { ...withTrainingStyle(focused, 'weightlifting'), goal: 'cardio', daysPerWeek: 1 }
        : focused,
    equipment: presetEquipment(equipmentNow(state, now), options.preset),
    events: state.sets,
    now,
    feedback,
    ignoreScheduledDay,
    previousPlans,
    careCheckIns: state.careCheckIns ?? [],
    bodyweightKg: plannerBodyweightKg(state),
    ...(override?.crowdedGym && { crowdedGym: true }),
    ...(style && { style }),
    // The profile can't hold every length that a day may have, nor tell that it is all the time there is.
    ...(minutes !== undefined && { durationMinutes: minutes }),
  };
}

/** The equipment that a kind of place leaves; nothing counts that the user hasn't confirmed. */
export function presetEquipment(equipment: EquipmentProfile, preset = 'gym'): EquipmentProfile {
  if (preset === 'gym' || preset === 'cardio') return { ...equipment, confirmedOnly: true };
  const kit = PLACE_KIT[preset] ?? [...IMPLIED_EQUIPMENT];
  const availability = Object.entries(equipment.availability).map(
    ([id, status]) => [id, kit.includes(id) ? status : 'absent'] as const,
  );
  return { ...equipment, confirmedOnly: true, availability: Object.fromEntries(availability) };
}

/** Who has a goal for a lift wants to do it. */
function withGoalLifts(profile: TrainingProfile, { liftGoals = [] }: AppState): TrainingProfile {
  const favourites = new Set([
    ...profile.favoriteExerciseIds,
    ...liftGoals.map(({ exerciseId }) => exerciseId),
  ]);
  return { ...profile, favoriteExerciseIds: [...favourites] };
}

/** The profile with what the user changed for the day; it holds only the usual lengths of a session. */
function profileOfDay(
  profile: TrainingProfile,
  minutes: number | undefined,
  split: TrainingSplit | undefined,
): TrainingProfile {
  const [shortest, longest] = PREFERENCE_MINUTES;
  return {
    ...profile,
    ...(minutes !== undefined && { durationMinutes: Math.min(longest, Math.max(shortest, minutes)) }),
    ...(split && { split }),
  };
}

function feedbackFor(state: AppState, now: string, override: SessionOverride | undefined): TrainingFeedback {
  const told = feedbackOfToday(state, now);
  const answered = { ...told, restRequested: hasUnplacedPain(state, now) || isRestAsked(state, now) };
  const rested = withWearableSleep(answered, state, now);
  const pains = override?.painPatterns ?? [];
  const feedback =
    pains.length > 0
      ? { ...rested, painPatterns: [...new Set([...(rested.painPatterns ?? []), ...pains])] }
      : rested;
  return withCardioStrain(feedback, recentCardioStrain({ events: state.sets, userId: state.id, now }));
}

/** The settings of a session for just the muscles that a request names; none when it leaves them to the program. */
function focusSettings(
  state: AppState,
  now: string,
  profile: TrainingProfile,
  feedback: TrainingFeedback,
  { focus, muscles: selected = [] }: PlanOptions,
): Partial<TrainingProfile> {
  if (focus === undefined) return {};
  const muscles =
    focus === 'selected'
      ? selected
      : focus === 'recovered'
        ? recoveredMuscles(state, now, profile.durationMinutes, feedback)
        : FOCUS_MUSCLES[focus];
  if (!muscles) return {};
  return {
    split: 'custom',
    customSlots: [{ id: focus, muscles: [...muscles] }],
    musclePriority: Object.fromEntries(muscles.map((muscle) => [muscle, 2])),
  };
}

/** As many of the most rested muscles as fit into the session. */
function recoveredMuscles(
  { sets, id: userId }: AppState,
  now: string,
  minutes: number,
  feedback: TrainingFeedback,
): MuscleId[] {
  const isOwn = (set: SetEvent) => set.userId === userId;
  // The engine remembers what it has read of the log itself; a copy would be read anew.
  const input = { events: sets.every(isOwn) ? sets : sets.filter(isOwn), now, feedback };
  const readiness = estimateReadiness(input);
  const isRested = (muscle: MuscleId) => ['likelyReady', 'unknown'].includes(readiness[muscle].band);
  const ranked = rankRecoveredMuscles(input).filter(isRested);
  return ranked.length > 0
    ? ranked.slice(0, targetMuscleCount(minutes))
    : MUSCLES.map(({ id }) => id).filter(isRested);
}

function equipmentNow(state: AppState, now: string): EquipmentProfile {
  return effectiveEquipment(state.equipment, activeWorkout(state)?.id ?? null, now, state.timezone);
}

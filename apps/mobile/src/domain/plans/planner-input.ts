import type { EquipmentProfile, MuscleId, TrainingProfile } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';
import { localDay } from '@velmo/localisation';
import {
  estimateReadiness,
  type PlannerInput,
  rankRecoveredMuscles,
  recentCardioStrain,
  type SessionPlan,
  type TrainingFeedback,
  targetMuscleCount,
  withCardioStrain,
} from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import type { SessionOverride } from '../../state/records/session-override';
import { withWearableSleep } from '../health/wearable-readiness';
import { effectiveEquipment } from '../places/equipment-status';
import { sessionOverrideFor } from '../workout/session-override';
import type { PlanOptions } from './plan-cache';

/** The session lengths that screens offer, in minutes. */
export const DURATION_PRESETS: readonly number[] = Object.freeze([15, 30, 45, 60, 75, 90, 120]);

/** A check-in counts for a day. */
const FEEDBACK_MS = 24 * 60 * 60 * 1000;
const SHORTEST_MINUTES = 15;
const LONGEST_MINUTES = 120;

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

/** What there is to train with at a place; for any other place, the body and a wall. */
const PLACE_KIT: Readonly<Record<string, readonly string[]>> = {
  dumbbells: ['bodyweight', 'dumbbells'],
  home: ['bodyweight', 'wall', 'dumbbells', 'bands', 'kettlebell', 'bench'],
  travel: ['bodyweight', 'wall', 'bands'],
};
const BARE_KIT: readonly string[] = ['bodyweight', 'wall'];

/** All that the server needs to know to plan, as it stands now. */
export function plannerInputForState(
  state: AppState,
  now: string,
  ignoreScheduledDay = false,
  options: PlanOptions = {},
  previousPlans: readonly SessionPlan[] = [],
): PlannerInput {
  const override = sessionOverrideFor(state, localDay(now, state.timezone));
  const profile = withOverride(state.profile, override);
  const feedback = feedbackFor(state, now, override);
  const muscles = focusMuscles(state, now, profile, feedback, options);
  const style = options.style ?? override?.style;
  const minutes = override?.durationMinutes;
  return {
    profile: {
      ...profile,
      ...(muscles && focusedOn(options.focus, muscles)),
      ...(options.preset === 'cardio' && { goal: 'cardio' }),
    },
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
    // The profile can't hold every length that a day may have.
    ...(minutes !== undefined && minutes !== profile.durationMinutes && { durationMinutes: minutes }),
  };
}

/** The equipment that a kind of place leaves; nothing counts that the user hasn't confirmed. */
export function presetEquipment(equipment: EquipmentProfile, preset = 'gym'): EquipmentProfile {
  if (preset === 'gym' || preset === 'cardio') return { ...equipment, confirmedOnly: true };
  const kit = PLACE_KIT[preset] ?? BARE_KIT;
  const availability = Object.entries(equipment.availability).map(
    ([id, status]) => [id, kit.includes(id) ? status : 'absent'] as const,
  );
  return { ...equipment, confirmedOnly: true, availability: Object.fromEntries(availability) };
}

/** The latest plausible bodyweight. */
export function plannerBodyweightKg({ bodyweights }: Pick<AppState, 'bodyweights'>): number | null {
  let latest: AppState['bodyweights'][number] | undefined;
  for (const entry of bodyweights) {
    const isPlausible = entry.kg >= 30 && entry.kg <= 350;
    if (isPlausible && (!latest || entry.date >= latest.date)) latest = entry;
  }
  return latest?.kg ?? null;
}

function withOverride(profile: TrainingProfile, override: SessionOverride | undefined): TrainingProfile {
  const { durationMinutes, split } = override ?? {};
  return {
    ...profile,
    ...(durationMinutes !== undefined && {
      durationMinutes: Math.min(LONGEST_MINUTES, Math.max(SHORTEST_MINUTES, durationMinutes)),
    }),
    ...(split && { split }),
  };
}

function feedbackFor(state: AppState, now: string, override: SessionOverride | undefined): TrainingFeedback {
  const { feedbackReportedAtUtc } = state;
  const isOld =
    feedbackReportedAtUtc !== undefined && Date.parse(now) - Date.parse(feedbackReportedAtUtc) > FEEDBACK_MS;
  const reported: TrainingFeedback = isOld
    ? { soreness: {}, energy: 'normal', restRequested: false }
    : state.feedback;
  const rested = withWearableSleep(reported, state, now);
  const pains = override?.painPatterns ?? [];
  const feedback =
    pains.length > 0
      ? { ...rested, painPatterns: [...new Set([...(rested.painPatterns ?? []), ...pains])] }
      : rested;
  return withCardioStrain(feedback, recentCardioStrain({ events: state.sets, userId: state.id, now }));
}

/** The muscles that a request names; undefined when it leaves them to the program. */
function focusMuscles(
  state: AppState,
  now: string,
  profile: TrainingProfile,
  feedback: TrainingFeedback,
  { focus, muscles = [] }: PlanOptions,
): readonly MuscleId[] | undefined {
  if (focus === undefined) return undefined;
  if (focus === 'selected') return muscles;
  if (focus !== 'recovered') return FOCUS_MUSCLES[focus];
  const input = { events: state.sets.filter(({ userId }) => userId === state.id), now, feedback };
  const readiness = estimateReadiness(input);
  const isRested = (muscle: MuscleId) => {
    const band = readiness[muscle].band;
    return band === 'likelyReady' || band === 'unknown';
  };
  const ranked = rankRecoveredMuscles(input).filter(isRested);
  return ranked.length > 0
    ? ranked.slice(0, targetMuscleCount(profile.durationMinutes))
    : MUSCLES.map(({ id }) => id).filter(isRested);
}

const focusedOn = (focus = 'selected', muscles: readonly MuscleId[]): Partial<TrainingProfile> => ({
  split: 'custom',
  customSlots: [{ id: focus, muscles: [...muscles] }],
  musclePriority: Object.fromEntries(muscles.map((muscle) => [muscle, 2])),
});

function equipmentNow({ equipment, sessions, timezone }: AppState, now: string): EquipmentProfile {
  const active = sessions.find(({ status }) => status === 'active');
  return effectiveEquipment(equipment, active?.id ?? null, now, timezone);
}

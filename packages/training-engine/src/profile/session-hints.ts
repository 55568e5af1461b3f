import {
  type CoachSessionHints,
  checks,
  type EquipmentProfile,
  type MuscleId,
  type TrainingGoal,
} from '@velmo/contracts';
import { EQUIPMENT, EXERCISES } from '@velmo/exercise-catalog';
import { clamp } from '../basics/numbers';
import { patternsOutToday } from '../basics/pain-region-patterns';
import { type ReasonToken, token } from '../basics/reason-token';
import type { PlannerInput, TrainingFeedback } from '../basics/session';
import type { PreferenceProposal } from './preference-patch';

/** A planner input whose day may be without feedback. */
type PlannerDraft = Omit<PlannerInput, 'feedback'> & { readonly feedback?: TrainingFeedback };

export type HintedSession = {
  readonly planner: PlannerInput;
  readonly equipment: EquipmentProfile;
  /** What the hints would change for good; null for nothing. Whoever wants it applies it. */
  readonly preferencePatch: PreferenceProposal | null;
  /** The hints that name nothing known. */
  readonly ignored: readonly string[];
  readonly reasons: readonly ReasonToken[];
};

/** What one kind of hint adds to the answer. */
type Findings = { readonly ignored: string[]; readonly reasons: ReasonToken[] };

const sessionMinutes = checks.integerIn(10, 180);

/** The planner input after what the coach learned about today, and what came of it. */
export function applyCoachSessionHints({
  planner,
  hints,
}: {
  readonly planner: PlannerDraft;
  readonly hints: CoachSessionHints;
}): HintedSession {
  const findings: Findings = { ignored: [], reasons: [] };
  const minutes = sessionMinutes.safeParse(hints.todayDurationMinutes);
  if (minutes.success) findings.reasons.push(token('TODAY_DURATION_OVERRIDE', { minutes: minutes.data }));
  const feedback = feedbackAfter(planner.feedback ?? {}, hints, findings);
  const equipment = equipmentAfter(planner.equipment, hints, findings);
  if (hints.crowdedGym) findings.reasons.push(token('CROWDED_GYM_FLEXIBLE_PICKS'));
  return {
    planner: {
      ...planner,
      ...(minutes.success && { durationMinutes: minutes.data }),
      feedback,
      equipment,
      ...(hints.crowdedGym && { crowdedGym: true }),
    },
    equipment,
    preferencePatch: lastingWishes(planner, hints),
    ...findings,
  };
}

function feedbackAfter(
  before: TrainingFeedback,
  hints: CoachSessionHints,
  { ignored, reasons }: Findings,
): TrainingFeedback {
  const feedback = { ...before };
  if (hints.todaySoreness && hints.todaySoreness.length > 0) {
    feedback.soreness = sorest(before.soreness, hints.todaySoreness);
    reasons.push(token('SORE_MUSCLES_LIGHTER'));
  }
  if (hints.todaySleep) feedback.sleep = hints.todaySleep;
  if (hints.todayEnergy) feedback.energy = hints.todayEnergy;
  if (hints.todayEnergy === 'low') reasons.push(token('LOW_ENERGY_REDUCED_DOSE'));

  const { painPatterns = [] } = before;
  const painful = new Set([...painPatterns, ...hints.painRegions.flatMap(patternsOutToday)]);
  if (hints.painPattern) {
    if (EXERCISES.some(({ pattern }) => pattern === hints.painPattern)) painful.add(hints.painPattern);
    else ignored.push(`pattern:${hints.painPattern}`);
  }
  if (painful.size !== painPatterns.length) {
    feedback.painPatterns = [...painful];
    reasons.push(token('PAIN_MOVEMENT_EXCLUDED'));
  }
  return feedback;
}

/** A hint never makes a muscle less sore than the user said. */
function sorest(
  before: TrainingFeedback['soreness'],
  hinted: NonNullable<CoachSessionHints['todaySoreness']>,
): NonNullable<TrainingFeedback['soreness']> {
  const soreness = { ...before };
  for (const { muscleId, level } of hinted) {
    soreness[muscleId] = Math.max(soreness[muscleId] ?? 0, clamp(level, 1, 3)) as 1 | 2 | 3;
  }
  return soreness;
}

function equipmentAfter(
  before: EquipmentProfile,
  { unavailableEquipmentIds }: CoachSessionHints,
  { ignored, reasons }: Findings,
): EquipmentProfile {
  const availability = { ...before.availability };
  for (const id of unavailableEquipmentIds) {
    if (id !== 'bodyweight' && EQUIPMENT.some((item) => item.id === id)) availability[id] = 'absent';
    else ignored.push(`equipment:${id}`);
  }
  if (unavailableEquipmentIds.some((id) => availability[id] === 'absent')) {
    reasons.push(token('EQUIPMENT_ABSENT_SUBSTITUTED'));
  }
  return { ...before, availability };
}

function lastingWishes(
  { profile }: PlannerDraft,
  { muscleEmphasis, goalEmphasis }: CoachSessionHints,
): PreferenceProposal | null {
  if (muscleEmphasis.length === 0 && !goalEmphasis) return null;
  const musclePriority = Object.fromEntries(
    muscleEmphasis.map(({ muscleId, weight }) => [muscleId, clamp(weight, 0.5, 2)]),
  ) as Partial<Record<MuscleId, number>>;
  const goal: TrainingGoal | null = goalEmphasis;
  return {
    schemaVersion: 1,
    basePreferenceVersion: profile.preferenceVersion,
    userId: profile.id,
    scope: 'preferences',
    patch: { ...(muscleEmphasis.length > 0 && { musclePriority }), ...(goal && { goal }) },
  };
}

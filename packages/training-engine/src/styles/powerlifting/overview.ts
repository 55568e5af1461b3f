/*
 * Puts together everything shown about a lifter's powerlifting from their profile, log, equipment
 * and the time. The settings are resolved first, since each later step reads them. The maxes come
 * next: estimates from the log, raised to what the planned loads have proven. Attempts, spinal
 * load, the lagging lift and the max tests all read these raised maxes, so that they agree with
 * each other. Nothing is stored between calls; the same input is worked out anew each time.
 */
import type {
  EquipmentProfile,
  PowerliftingLift,
  PowerliftingSettings,
  SetEvent,
  TrainingProfile,
} from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { round1 } from '../../basics/numbers';
import { applyCareRestrictions } from '../../care/care-restrictions';
import { deloadWeekActive } from '../../profile/formula';
import { performedSets } from '../../set-log/performed-sets';
import { type AttemptPlan, planAttempts } from './attempts';
import { barStep } from './bar-steps';
import { type LiftEstimate, laggingLiftFromRatios, liftEstimates } from './lift-estimates';
import { type PerLift, POWERLIFTING_LIFTS, perLift } from './lifts';
import {
  type MaxTestBlocker,
  type MaxTestMode,
  maxTestBlocker,
  maxTestMode,
  maxTestsToday,
  type SafetyKit,
  safetyKit,
} from './max-test';
import { type PlannedLifter, plannedMax } from './planned-max';
import { gated, powerliftingSettings, type ResolvedPowerlifting } from './settings';
import { type AxialReadiness, axialSummary } from './spine-load';
import { blockOfDay, type PowerliftingBlock } from './training-block';

/** Where a lift gets stuck. */
export type WeakPointRegion = NonNullable<PowerliftingSettings['weakPoints']>[number]['region'];
export type WeakPoints = Partial<PerLift<WeakPointRegion>>;

/** All that the user is told of their powerlifting. */
export type PowerliftingOverview = {
  readonly resolved: ResolvedPowerlifting;
  readonly block: PowerliftingBlock;
  readonly estimates: PerLift<LiftEstimate>;
  readonly attempts: PerLift<AttemptPlan | undefined>;
  /** What the planned third attempts add up to. */
  readonly totalKg: number | undefined;
  readonly axial: AxialReadiness;
  readonly weakPoints: WeakPoints;
  readonly laggingLift: PowerliftingLift | undefined;
  readonly maxTest: {
    readonly blocker: MaxTestBlocker | undefined;
    /**
     * Given for each lift whether or not a test is due; what is due now stands in pending.
     */
    readonly modes: PerLift<MaxTestMode>;
    readonly kit: SafetyKit;
    /** The tests that are due. */
    readonly pending: PerLift<MaxTestMode | undefined>;
  };
};

export function powerliftingOverview({
  profile,
  events,
  now,
  equipment,
  isDeloadDue = deloadWeekActive(profile, now),
}: {
  readonly profile: TrainingProfile;
  readonly events: readonly SetEvent[];
  readonly now: string;
  readonly equipment?: EquipmentProfile | undefined;
  /**
   * Left out or undefined, it is worked out from the profile; a caller who already knows passes it
   * in.
   */
  readonly isDeloadDue?: boolean | undefined;
}): PowerliftingOverview {
  const resolved = powerliftingSettings(profile, now);
  const { settings } = resolved;
  // Worked out before the block, which leaves the way to a meet when care rules out one of its
  // lifts.
  const careBlocksMeet = careExcludesCompetitionLift(profile, resolved);
  // Somebody without any performed set counts as starting now, so that the block has a date to
  // begin from.
  const firstSetAtUtc = performedSets(events, now)[0]?.occurredAtUtc ?? now;
  const shown = liftEstimates({ events, settings, now, beginner: resolved.beginner });
  const lifter = { profile, events, now, resolved };
  const estimates = perLift((lift) => withPlannedMax(shown[lift], lifter));
  const { timezone } = profile;
  const deload = isDeloadDue;
  const block = blockOfDay({ resolved, profile, now, careBlocksMeet, timezone, firstSetAtUtc, deload });
  // Without equipment the step stays undefined, and planAttempts is left to its own rounding.
  const attempts = attemptsOf(resolved, estimates, equipment && barStep(equipment));
  // Without equipment the kit rests on the settings alone, such as whether there is a spotter.
  const kit = safetyKit(equipment ?? { availability: {} }, settings);
  return {
    resolved,
    block,
    estimates,
    attempts,
    totalKg: totalOf(attempts, settings.meet?.benchOnly),
    axial: axialSummary(events, now, estimates),
    weakPoints: activeWeakPoints(settings, now),
    laggingLift: laggingLiftFromRatios(estimates),
    maxTest: {
      blocker: maxTestBlocker(profile, resolved),
      modes: perLift((lift) => maxTestMode({ lift, estimate: estimates[lift], kit, settings, events, now })),
      kit,
      pending: maxTestsToday({ profile, resolved, block, estimates, kit, events, now }),
    },
  };
}

/** Planned sets leave something in reserve, so that the log alone shows less than who does them can lift. */
function withPlannedMax(estimate: LiftEstimate, lifter: PlannedLifter): LiftEstimate {
  const { e1rmKg, lift, source } = estimate;
  // Just a max drawn from the log is raised; one with another source, or a lift without any, stays
  // as it is.
  if (source !== 'history' || e1rmKg === undefined) return estimate;
  // shownKg leaves out the gain that dueKg adds for time passed, which the lifter has not yet
  // proven.
  const { shownKg } = plannedMax(lifter.resolved.competitionIds[lift], lifter);
  // The higher one wins, so that planned loads never lower an estimate: 200 from the log and 196
  // from the plans stay 200, while 204 from the plans becomes the max.
  return { ...estimate, e1rmKg: Math.max(e1rmKg, round1(shownKg)) };
}

/** Whether the areas under care rule out a lift that the user competes in. */
export function careExcludesCompetitionLift(
  profile: TrainingProfile,
  { care, competitionIds }: ResolvedPowerlifting,
): boolean {
  if (!care) return false;
  const { excludedExerciseIds, restrictedPatterns } = applyCareRestrictions(profile);
  return POWERLIFTING_LIFTS.some((lift) => {
    const exerciseId = competitionIds[lift];
    const pattern = exerciseById(exerciseId)?.pattern;
    // One lift is enough, ruled out by itself or by its movement pattern. An exercise without a
    // known pattern is judged by its id alone.
    return (
      excludedExerciseIds.includes(exerciseId) ||
      (pattern !== undefined && restrictedPatterns.includes(pattern))
    );
  });
}

/** The weak points that still count; of several for one lift the last. */
export function activeWeakPoints({ weakPoints = [] }: PowerliftingSettings, now: string): WeakPoints {
  const nowMs = Date.parse(now);
  // Without an end a point counts for good; one that ends at this very moment is already over.
  const active = weakPoints.filter(({ untilUtc }) => !untilUtc || Date.parse(untilUtc) > nowMs);
  // A later entry overwrites an earlier one with the same key, so the order of the settings
  // decides. Lifts without an active point get no key.
  return Object.fromEntries(active.map(({ lift, region }) => [lift, region]));
}

const attemptsOf = (
  resolved: ResolvedPowerlifting,
  estimates: PerLift<LiftEstimate>,
  step: number | undefined,
): PerLift<AttemptPlan | undefined> =>
  perLift((lift) => {
    // A lift without a max is planned from 0, for which no plan is expected; totalOf relies on
    // that to leave the total out.
    const { e1rmKg = 0 } = estimates[lift];
    const goalKg = resolved.settings.meet?.goals?.[lift];
    return planAttempts(e1rmKg, { step, first: gated(resolved), goalKg });
  });

function totalOf(
  { squat, bench, deadlift }: PerLift<AttemptPlan | undefined>,
  benchOnly = false,
): number | undefined {
  if (benchOnly) return bench?.third;
  // A missing plan makes the whole sum undefined rather than a total of two lifts: 205, 132.5 and
  // 235 make 572.5 kg, but without the bench there is none.
  return squat && bench && deadlift && squat.third + bench.third + deadlift.third;
}

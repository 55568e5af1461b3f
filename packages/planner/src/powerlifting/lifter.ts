import { MS_PER_DAY, type PowerliftingLift } from '@velmo/contracts';
import { type ExerciseRecord, powerliftingMovement } from '@velmo/exercise-catalog';
import {
  isLightPhase,
  type PlannedLifter,
  type PlannedMax,
  type PowerliftingOverview,
  performedSets,
  plannedMax,
  powerliftingOverview,
} from '@velmo/training-engine';
import { type Demand, demandOf } from '../lifting/demand';
import type { Today } from '../today';

/** Where a powerlifter stands today. */
export type Lifter = PowerliftingOverview & {
  /** For what isn't a competition lift. */
  readonly demand: Demand;
  /** The lifts that hurt in the last days. */
  readonly painful: ReadonlySet<PowerliftingLift>;
  /** Whether an exercise suits the lifter and the place; the lifts themselves are what a beginner learns here. */
  readonly isSuitable: (exercise: ExerciseRecord) => boolean;
};

const PAIN_DAYS = 2;
const LIGHT_RIR = 4;

export function lifterOf(today: Today): Lifter {
  const { profile, equipment, log, asksAt: now, request, allows } = today;
  const usual = demandOf(today);
  const isDeloadDue = usual.isLightOn(now);
  const overview = powerliftingOverview({
    profile: { ...profile, timezone: request.timezone },
    events: log,
    now,
    equipment,
    isDeloadDue,
  });
  const { block, resolved } = overview;
  const isLightToday = isLightPhase(block);
  const isLight = isLightToday && !isDeloadDue;
  const wasToRecover = recoveryByLifts({ profile, events: log, now, resolved });
  const experience = profile.experience === 'beginner' ? 'intermediate' : profile.experience;
  return {
    ...overview,
    demand: {
      ...usual,
      fewerSets: usual.fewerSets + Number(isLight),
      ...(isLight && { rir: Math.max(LIGHT_RIR, usual.rir), heavyRir: Math.max(LIGHT_RIR, usual.heavyRir) }),
      isLightOn: (instant) =>
        instant === now ? isLightToday : usual.isLightOn(instant) || wasToRecover(instant),
    },
    painful: painfulLifts(today),
    isSuitable: (exercise) => allows(exercise, experience),
  };
}

/**
 * Whether a past day was in a week to recover, as the lifts of the nearest day with one tell: the phases move with each
 * meet that is entered or put off later.
 */
function recoveryByLifts(lifter: PlannedLifter): (instant: string) => boolean {
  const ids = Object.values(lifter.resolved.competitionIds);
  let days: PlannedMax['days'] | undefined;
  return (instant) => {
    days ??= ids.flatMap((id) => plannedMax(id, lifter).days);
    const distance = ({ atMs }: { readonly atMs: number }) => Math.abs(atMs - Date.parse(instant));
    const nearest = days.reduce<PlannedMax['days'][number] | undefined>(
      (best, day) => (!best || distance(day) < distance(best) ? day : best),
      undefined,
    );
    return nearest?.wasToRecover ?? false;
  };
}

function painfulLifts({ log, now }: Today): Set<PowerliftingLift> {
  const sinceMs = Date.parse(now) - PAIN_DAYS * MS_PER_DAY;
  const hurt = performedSets(log, now).filter(
    ({ painReported, occurredAtUtc }) => painReported && Date.parse(occurredAtUtc) >= sinceMs,
  );
  return new Set(hurt.flatMap(({ exerciseId }) => powerliftingMovement(exerciseId)?.lift ?? []));
}

import { MS_PER_DAY, type PowerliftingLift } from '@velmo/contracts';
import { type ExerciseRecord, powerliftingMovement } from '@velmo/exercise-catalog';
import {
  isLightPhase,
  latestSetEvents,
  type PowerliftingOverview,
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
  const { profile, equipment, log, now, request, allows } = today;
  const usual = demandOf(today);
  const overview = powerliftingOverview({
    profile: { ...profile, timezone: request.timezone },
    events: log,
    now,
    equipment,
    isDeloadOn: usual.isLightOn,
  });
  const { blockOn } = overview;
  const isLightOn = (instant: string) => isLightPhase(blockOn(instant));
  const isLight = isLightOn(now) && !usual.isLightOn(now);
  const experience = profile.experience === 'beginner' ? 'intermediate' : profile.experience;
  return {
    ...overview,
    block: blockOn(now),
    demand: {
      ...usual,
      fewerSets: usual.fewerSets + Number(isLight),
      ...(isLight && { rir: Math.max(LIGHT_RIR, usual.rir), heavyRir: Math.max(LIGHT_RIR, usual.heavyRir) }),
      isLightOn,
    },
    painful: painfulLifts(today),
    isSuitable: (exercise) => allows(exercise, experience),
  };
}

function painfulLifts({ log, now }: Today): Set<PowerliftingLift> {
  const sinceMs = Date.parse(now) - PAIN_DAYS * MS_PER_DAY;
  const hurt = latestSetEvents(log, now).filter(
    ({ painReported, occurredAtUtc }) => painReported && Date.parse(occurredAtUtc) >= sinceMs,
  );
  return new Set(hurt.flatMap(({ exerciseId }) => powerliftingMovement(exerciseId)?.lift ?? []));
}

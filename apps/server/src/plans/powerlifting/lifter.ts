import { dayInZone, MS_PER_DAY, type PowerliftingLift } from '@velmo/contracts';
import { type ExerciseRecord, powerliftingMovement } from '@velmo/exercise-catalog';
import {
  careExcludesCompetitionLift,
  latestSetEvents,
  type PowerliftingBlock,
  type PowerliftingOverview,
  performedSets,
  powerliftingBlock,
  powerliftingOverview,
} from '@velmo/training-engine';
import { type Demand, demandOf } from '../lifting/demand';
import type { Today } from '../today';

/** Where a powerlifter stands today. */
export type Lifter = PowerliftingOverview & {
  /** For what isn't a competition lift. */
  readonly demand: Demand;
  /** The phase to which another day belonged. */
  readonly blockOn: (instant: string) => PowerliftingBlock;
  /** The lifts that hurt in the last days. */
  readonly painful: ReadonlySet<PowerliftingLift>;
  /** Whether an exercise suits the lifter and the place; the lifts themselves are what a beginner learns here. */
  readonly isSuitable: (exercise: ExerciseRecord) => boolean;
};

const DAYS_BEFORE_REST = 14;
const FIRST_WEEKS = { phase: 'base', week: 0, weeks: 2 } as const;
const PAIN_DAYS = 2;
const LIGHT_RIR = 4;
/** Whether a week is there to recover. */
export const isLightPhase = (block: Pick<PowerliftingBlock, 'phase'>): boolean =>
  block.phase === 'deload' || isForMeet(block);
/** The last days before a meet hold a lift each, and nothing else. */
export const isForMeet = ({ phase }: Pick<PowerliftingBlock, 'phase'>): boolean =>
  phase === 'taper' || phase === 'meet';

export function lifterOf(today: Today): Lifter {
  const { profile, equipment, log, now, request, allows } = today;
  const overview = powerliftingOverview({ profile, events: log, now, equipment });
  const usual = demandOf(today);
  const { resolved } = overview;
  const careBlocksMeet = careExcludesCompetitionLift(profile, resolved);
  const firstSetMs = Date.parse(performedSets(log, now)[0]?.occurredAtUtc ?? now);
  const blockOn = (instant: string) => {
    // A day has one phase, whether it is planned in the morning or was trained at night.
    const noon = `${dayInZone(request.timezone, Date.parse(instant)) ?? instant.slice(0, 10)}T12:00:00.000Z`;
    const deload = usual.isLightOn(instant);
    const block = powerliftingBlock({ resolved, profile, now: noon, careBlocksMeet, deload });
    // Whoever has only begun has nothing to recover from.
    const hasJustBegun = Date.parse(instant) - firstSetMs < DAYS_BEFORE_REST * MS_PER_DAY;
    return block.phase === 'deload' && hasJustBegun ? { ...block, ...FIRST_WEEKS } : block;
  };
  const isLightOn = (instant: string) => isLightPhase(blockOn(instant));
  const isLight = isLightOn(now) && !usual.isLightOn(now);
  const experience = profile.experience === 'beginner' ? 'intermediate' : profile.experience;
  return {
    ...overview,
    block: blockOn(now),
    blockOn,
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

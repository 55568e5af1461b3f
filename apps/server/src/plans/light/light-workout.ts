import type { MuscleId } from '@velmo/contracts';
import {
  careDayAdjustment,
  careGentleBlocks,
  type PlanBlock,
  resolveTrainingMix,
  type SessionPlan,
  type WeekPlanDay,
} from '@velmo/training-engine';
import type { PlannedWorkout } from '../bundle-day';
import { careSession } from '../care-session';
import { secondsOf } from '../session-plan';
import type { Today } from '../today';
import { cardioSession } from './cardio-session';
import { functionalSession } from './circuit';
import { mobilityBlocks, mobilitySession, stretchSession } from './drill-sessions';

type Purpose = Pick<WeekPlanDay, 'kind' | 'cardioStyle' | 'withMobility' | 'downgraded' | 'capped'>;

/** The session of a day that isn't for lifting; null when nothing fits the user. */
export function lightWorkout(today: Today, day: Purpose, minutes?: number): PlannedWorkout | null {
  const mix = resolveTrainingMix(today.profile, today.now);
  switch (day.kind) {
    case 'care':
      return planned(gentleIfNeeded(careSession(today), today), 'CARE_DAY_PLANNED');
    case 'cardio':
      return planned(cardioDay(today, day, minutes ?? mix.cardioSessionMinutes), 'CARDIO_DAY_PLANNED');
    case 'functional':
      return planned(functionalSession(today, mix.functionalSessionMinutes), 'FUNCTIONAL_DAY_PLANNED');
    case 'mobility':
      return planned(mobilitySession(today, mix.mobilitySessionMinutes), 'MOBILITY_DAY_PLANNED');
    case 'stretch':
      return planned(stretchSession(today, mix.stretchSessionMinutes), 'STRETCH_DAY_PLANNED');
    default:
      return null;
  }
}

const planned = (plan: SessionPlan | null, code: string): PlannedWorkout | null =>
  plan && { plan, alternatives: plan.blocks.map(() => []), reasons: [{ code }] };

const LEGS: readonly MuscleId[] = ['quadriceps', 'hamstrings', 'glutes', 'calves'];
const SORE = 2;

/** Nobody gains from hard rounds on a bad day. */
const isTiredToday = ({ feedback: { energy, sleep, soreness = {} } }: Today): boolean =>
  energy === 'low' || sleep === 'poor' || LEGS.some((muscle) => (soreness[muscle] ?? 0) >= SORE);

function cardioDay(today: Today, day: Purpose, minutes: number): SessionPlan | null {
  const isEased = day.cardioStyle === 'intervals' && isTiredToday(today);
  const reasons = [
    ...(isEased ? [{ code: 'INTERVALS_EASED_TODAY' }] : []),
    ...(day.downgraded ? [{ code: 'INTERVALS_MOVED_BEFORE_LEG_DAY' }] : []),
    ...(day.capped ? [{ code: 'INTERVALS_WEEKLY_CAP' }] : []),
  ];
  const style = isEased ? 'zone2' : (day.cardioStyle ?? 'zone2');
  const plan = cardioSession(today, style, minutes, reasons);
  if (!plan || !day.withMobility) return plan;
  const { mobilitySessionMinutes } = resolveTrainingMix(today.profile, today.now);
  return withBlocks(plan, [
    ...plan.blocks,
    ...mobilityBlocks(today, mobilitySessionMinutes * 60, 'mobility'),
  ]);
}

/** After a flare of the last days one set of each drill is enough. */
function gentleIfNeeded(plan: SessionPlan | null, { request, now }: Today): SessionPlan | null {
  if (!plan) return null;
  const { level } = careDayAdjustment({
    painBefore: 0,
    checkIns: request.careCheckIns,
    now,
    sessionId: plan.id,
  });
  return level === 'gentle' ? withBlocks(plan, careGentleBlocks(plan.blocks)) : plan;
}

const withBlocks = (plan: SessionPlan, blocks: readonly PlanBlock[]): SessionPlan => ({
  ...plan,
  blocks: [...blocks],
  estimatedSeconds: secondsOf(blocks),
});

import { MS_PER_DAY, type PowerliftingLift } from '@velmo/contracts';
import {
  latestSetEvents,
  type ResolvedPowerlifting,
  rpePercent,
  setLoadKg,
  showsStrength,
} from '@velmo/training-engine';
import type { Today } from '../today';
import type { Lifter } from './lifter';
import type { LiftPart } from './lifting-days';
import { workSets } from './work-sets';

const RECENT_DAYS = 21;
/** Ratings of more reps in reserve than these say no more than that it was easy. */
const TELLING_RIR = 4;
const WORK: readonly LiftPart['work'][] = ['heavy', 'variation', 'light'];

/**
 * By effort the load follows from the max itself; by percent from the training max, of which the reps would be all
 * but the last two.
 */
export const shareOfMax = (
  reps: number,
  rpe: number,
  { dosing, trainingMaxPct }: Pick<ResolvedPowerlifting, 'dosing' | 'trainingMaxPct'>,
): number =>
  dosing === 'rpe' ? rpePercent(reps, rpe) : trainingMaxPct * rpePercent(reps, Math.min(10, rpe + 2));

/**
 * The max from which a lift's loads are written. Planned sets leave something in reserve, so that the log alone shows
 * less than the lifter can do, and the next loads would be lighter each time. Where the heaviest load of the last weeks
 * was done as planned, the next one goes a step beyond it.
 */
export function maxToPlanWith(
  lift: PowerliftingLift,
  today: Today,
  lifter: Lifter,
  stepKg: number,
): number | undefined {
  const { e1rmKg, source } = lifter.estimates[lift];
  if (e1rmKg === undefined || source !== 'history') return e1rmKg;
  return Math.max(e1rmKg, maxBehindHeaviest(lift, today, lifter, stepKg) ?? 0);
}

function maxBehindHeaviest(
  lift: PowerliftingLift,
  { log, now }: Today,
  { resolved, demand, blockOn }: Lifter,
  stepKg: number,
): number | undefined {
  const sinceMs = Date.parse(now) - RECENT_DAYS * MS_PER_DAY;
  const sets = latestSetEvents(log, now).filter(
    (set) =>
      set.exerciseId === resolved.competitionIds[lift] &&
      Date.parse(set.occurredAtUtc) >= sinceMs &&
      showsStrength(set) &&
      !demand.isLightOn(set.occurredAtUtc),
  );
  const heaviestKg = Math.max(0, ...sets.map((set) => setLoadKg(set) ?? 0));
  const heaviest = sets.filter((set) => heaviestKg > 0 && setLoadKg(set) === heaviestKg);
  const last = heaviest.at(-1);
  if (!last) return undefined;

  const planned = WORK.flatMap((work) => workSets(work, blockOn(last.occurredAtUtc))).find(
    ({ reps }) => reps === last.reps,
  );
  const ofThatDay = heaviest.filter(({ sessionId }) => sessionId === last.sessionId);
  if (!planned || ofThatDay.some(({ reps }) => reps !== planned.reps)) return undefined;
  const left = ofThatDay.flatMap(({ rir, rpe }) => rir ?? (rpe === null ? [] : 10 - rpe));
  const isTold = left.length > 0 && Math.min(...left) <= TELLING_RIR;
  // Who doses by effort has told the max by it.
  if (isTold && resolved.dosing === 'rpe') return undefined;
  // Without a word on the effort, a load has to be done twice before more comes.
  const mayRise = isTold
    ? Math.min(...left) >= 10 - planned.rpe
    : left.length > 0 || heaviest.some(({ sessionId }) => sessionId !== last.sessionId);
  const nextKg = mayRise ? heaviestKg + stepKg : heaviestKg;
  return nextKg / shareOfMax(planned.reps, planned.rpe, resolved);
}

import type { ExerciseRecord } from '@velmo/exercise-catalog';
import type { PlanBlock, SessionPlan } from '@velmo/training-engine';
import { secondsOf, sessionPlan } from '../session-plan';
import type { Today } from '../today';
import { chooseDrills, drillBlock, drillsOfRole } from './drills';

/** Joints from the warm-up on, then slow flows, and some balance at the end. */
export function mobilitySession(today: Today, minutes: number): SessionPlan | null {
  const blocks = mobilityBlocks(today, minutes * 60, undefined);
  if (blocks.length === 0) return null;
  return sessionPlan(today, {
    focus: 'mobility',
    title: { ar: 'مرونة وتوازن', en: 'Mobility and balance' },
    blocks,
    minutes,
  });
}

const SHARES = { warmup: 0.3, flow: 0.5 };

export function mobilityBlocks(today: Today, seconds: number, role: PlanBlock['role']): PlanBlock[] {
  const drillsOf = (sessionRole: ExerciseRecord['sessionRole'], time: number) =>
    chooseDrills(today, drillsOfRole(today, sessionRole), time);
  const opening = drillsOf('warmup', seconds * SHARES.warmup);
  const flows = drillsOf('flow', seconds * SHARES.flow);
  const blockOf = (drill: ExerciseRecord, sets = 1) =>
    drillBlock(drill, role, [{ code: 'MOBILITY_BLOCK' }], today, sets);
  const time = secondsOf([...opening, ...flows].map((drill) => blockOf(drill)));
  const drills = [...opening, ...flows, ...drillsOf('balance', seconds - time)];
  // Who can do only a few of them does each of them more often.
  const sets = [3, 2].find((many) => secondsOf(drills.map((drill) => blockOf(drill, many))) <= seconds);
  return drills.map((drill) => blockOf(drill, sets));
}

/** An easy start, then one stretch after the other. */
export function stretchSession(today: Today, minutes: number): SessionPlan | null {
  const opening = chooseDrills(today, drillsOfRole(today, 'warmup'), OPENING_SECONDS).map((drill) =>
    drillBlock(drill, 'warmup', [{ code: 'WARMUP_BLOCK' }], today),
  );
  const stretches = chooseDrills(
    today,
    drillsOfRole(today, 'cooldown'),
    minutes * 60 - secondsOf(opening),
  ).map((drill) => drillBlock(drill, undefined, [{ code: 'STRETCH_DAY_PLANNED' }], today));
  if (stretches.length === 0) return null;
  return sessionPlan(today, {
    focus: 'stretch',
    title: { ar: 'إطالة', en: 'Stretching' },
    blocks: [...opening, ...stretches],
    minutes,
  });
}

const OPENING_SECONDS = 120;

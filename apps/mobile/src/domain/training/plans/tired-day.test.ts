/*
 * Checks that an answer of low energy raises the reps in reserve of a day's workout once, and for
 * that day alone. Both tests call planFromToday before they ask, since asked reads the decision
 * back through decisionOfDay. Times are offsets from one instant, so an answer can fall before or
 * after the making of the plan, an hour earlier.
 */
import { MS_PER_DAY, MS_PER_HOUR } from '@velmo/contracts';
import { type PlanDecision, type ReasonToken, setCues } from '@velmo/training-engine';
import { testBlock } from '@velmo/training-engine/testing/sample-sessions';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { withAnswer } from '../../person/health/check-in';
import { decisionOfDay } from './plan-of-day';
import { PLAN_OWNER, planFromToday } from './sample-bundle.testing';

const nowMs = Date.now();
const later = (ms: number) => new Date(nowMs + ms).toISOString();
const NOW = later(0);
const state = { ...initialState(), cloudOwnerId: PLAN_OWNER };
const { versions } = sampleSession(1).plan;

/** As it was planned an hour ago. */
function workout(reserve: number, blockReasons: readonly ReasonToken[], reasons: readonly ReasonToken[]) {
  const squat = testBlock('barbell_squat', { targetRir: reserve, reasons: [...blockReasons] });
  // The curl starts at 3 in both plans, so its reserve shows whether the whole day was eased or
  // just the squat.
  const blocks = [squat, testBlock('db_curl', { targetRir: 3 })];
  const plan = { ...sampleSession(1).plan, blocks, createdAtUtc: later(-MS_PER_HOUR) };
  return { kind: 'workout', plan, reasons, versions } satisfies PlanDecision;
}
const USUAL = workout(3, [], []);
const TIRED = { code: 'LOW_ENERGY_EXTRA_RESERVE' };
const EASED = workout(4, [{ code: 'HEAVY_LIFT_EASED_TODAY' }], [TIRED]);

function asked(of: typeof state, now = NOW) {
  // askedAt stays at NOW while now moves, so the two can differ by a second or by a week.
  const decision = decisionOfDay(of, now, { askedAt: NOW });
  if (decision.kind !== 'workout') throw new Error(decision.kind);
  const { plan, reasons } = decision;
  return {
    reserves: plan.blocks.map(({ targetRir }) => targetRir),
    tellsOfTired: reasons.some(({ code }) => code === TIRED.code),
    cues: setCues(plan.blocks[0]?.reasons ?? []).length,
  };
}

it('ends the sets of who is tired a rep earlier on that day, with any plan', () => {
  planFromToday(USUAL, USUAL);
  const tired = withAnswer(state, { energy: 'low' }, NOW);
  expect(asked(state)).toMatchObject({ reserves: [3, 3], tellsOfTired: false });
  expect(asked(tired)).toMatchObject({ reserves: [4, 4], tellsOfTired: true });
  // A screen asks with the time at which it began to show the plan.
  expect(asked(tired, later(-1000))).toEqual(asked(tired));
  // Tomorrow they are asked anew, also where a day hasn't passed by then.
  const usual = { reserves: [3, 3], tellsOfTired: false };
  // This answer is a millisecond short of 24 hours old, so a limit on age alone would still let it
  // count.
  expect(asked(withAnswer(state, { energy: 'low' }, later(1 - MS_PER_DAY)))).toMatchObject(usual);
});

it('tells nobody on another day that they are tired', () => {
  planFromToday(EASED);
  // The answer is an hour older than the plan, which already holds the squat at 4: easing again
  // would give [5, 4].
  expect(asked(withAnswer(state, { energy: 'low' }, later(-2 * MS_PER_HOUR)))).toMatchObject({
    reserves: [4, 3],
    tellsOfTired: true,
    cues: 1,
  });
  // Without a network it comes again after a week.
  expect(asked(state, later(7 * MS_PER_DAY))).toEqual({ reserves: [3, 3], tellsOfTired: false, cues: 0 });
});

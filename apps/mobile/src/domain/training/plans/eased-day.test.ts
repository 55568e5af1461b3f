/*
 * Checks how a planned workout changes on the day somebody says they have low energy, and what is
 * left of that on other days. Each test first calls planFromToday, which sets the days that
 * planForState then answers with; the two share that plan without passing it on, so the order
 * matters. The answer about energy travels in the state, and the moment asked about is a separate
 * argument, so a test can move either one against the other.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import { type PlanDecision, setCues } from '@velmo/training-engine';
import { testBlock } from '@velmo/training-engine/testing/sample-sessions';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { withAnswer } from '../../person/health/check-in';
import { PLAN_OWNER, planFromToday } from './sample-bundle.testing';
import { planForState } from './todays-plan';

const NOW = new Date().toISOString();
const state = { ...initialState(), cloudOwnerId: PLAN_OWNER };
const tired = withAnswer(state, { energy: 'low' }, NOW);
const { plan } = sampleSession(1);
/**
 * The three blocks cover a big lift with a known load, a lift that isn't big, and a big one with
 * one's own body. The reasons go to the decision, where a code that already tells of tiredness
 * stops a second easing.
 */
const workout = (...reasons: readonly { readonly code: string }[]): PlanDecision => ({
  kind: 'workout',
  plan: {
    ...plan,
    blocks: [
      testBlock('barbell_squat', { repRange: [8, 12], targetRir: 2, suggestedLoadKg: 60 }),
      testBlock('db_curl', { repRange: [8, 12], targetRir: 2 }),
      testBlock('bodyweight_squat', { repRange: [16, 20], targetRir: 2 }),
    ],
  },
  reasons,
  versions: plan.versions,
});

/**
 * Gives the fewest reps and the reserve of each block, the two figures that easing moves. A
 * decision that is no workout throws, so a day of rest can't pass for an unchanged plan.
 */
const asked = (of: typeof state, now = NOW) => {
  const decision = planForState(of, now, { askedAt: NOW });
  if (decision.kind !== 'workout') throw new Error(decision.kind);
  return decision.plan.blocks.map(({ repRange: [fewest], targetRir }) => [fewest, targetRir]);
};

it('ends the big lifts of who is tired a rep earlier on that day, until a plan comes that does so itself', () => {
  planFromToday(workout(), workout());
  const usual = [
    [8, 2],
    [8, 2],
    [16, 2],
  ];
  expect(asked(state)).toEqual(usual);
  // With 60 kg known, the squat goes from 8 reps with 2 in reserve to 7 with 3. The bodyweight
  // squat has no load to find, so it too gives up a rep, 16 to 15.
  expect(asked(tired)).toEqual([
    [7, 3],
    [8, 2],
    [15, 3],
  ]);
  // Here the clock lies a second before the answer, as on a screen that opened earlier. The later
  // of the two times is taken, so the answer still counts.
  expect(asked(tired, new Date(Date.parse(NOW) - 1000).toISOString())).toEqual(asked(tired));
  expect(planForState(tired, NOW)).toMatchObject({ reasons: [{ code: 'LOW_ENERGY_EXTRA_RESERVE' }] });
  expect(asked(tired, new Date(Date.parse(NOW) + MS_PER_DAY).toISOString())).toEqual(usual);
  planFromToday(workout({ code: 'LOW_ENERGY_EXTRA_RESERVE' }));
  // The plan brings the code itself, so its figures stay. Easing it again would ask for 7 reps
  // with 3 in reserve.
  expect(asked(tired)).toEqual(usual);
});

it('leaves as they are the steps of a ladder and what spares a sore area, as the next plan does', () => {
  const spares = [{ code: 'CARE_AREA_WORKS_EASY' }];
  const blocks = [testBlock('pushup'), testBlock('leg_press', { reasons: spares }), testBlock('db_bench')];
  const day: PlanDecision = {
    kind: 'workout',
    plan: { ...plan, blocks },
    reasons: [],
    versions: plan.versions,
  };
  planFromToday(day);
  const reserves = (of: typeof state) => asked(of).map(([, targetRir]) => targetRir);
  // Push-up and bench press rise from 2 to 3, while the leg press keeps 2 because its reason says
  // that it spares a sore area.
  expect(reserves(tired)).toEqual([3, 2, 3]);
  const onLadders = { ...tired, profile: { ...tired.profile, style: 'hybrid_calisthenics' as const } };
  // In this style the push-up is a step of a ladder and keeps its 2; the bench press is no step
  // and is still eased.
  expect(reserves(onLadders)).toEqual([2, 2, 3]);
});

it('tells nobody on another day that they are tired', () => {
  const block = testBlock('barbell_squat', { targetRir: 3, reasons: [{ code: 'HEAVY_LIFT_EASED_TODAY' }] });
  const reasons = [{ code: 'LOW_ENERGY_EXTRA_RESERVE' }];
  const versions = plan.versions;
  planFromToday({ kind: 'workout', plan: { ...plan, blocks: [block] }, reasons, versions }, workout());
  const on = (days: number) => {
    const decision = planForState(state, new Date(Date.parse(NOW) + days * MS_PER_DAY).toISOString());
    if (decision.kind !== 'workout') throw new Error(decision.kind);
    const [first] = decision.plan.blocks;
    return [first?.targetRir, ...[...decision.reasons, ...(first?.reasons ?? [])].map(({ code }) => code)];
  };
  // Nobody has answered in this state, so the day comes back before any code could be taken out.
  expect(on(0)).toEqual([3, 'LOW_ENERGY_EXTRA_RESERVE', 'HEAVY_LIFT_EASED_TODAY']);
  // It was missed, and comes a day later; without a network it comes again after a week.
  expect(on(1)).toEqual([2]);
  expect(on(7)).toEqual([2, 'PLAN_REPEATED']);
});

it('tells nobody that they are tired today for what they said yesterday, though the plan still goes by it', () => {
  const eased = testBlock('barbell_squat', { targetRir: 3, reasons: [{ code: 'HEAVY_LIFT_EASED_TODAY' }] });
  const reasons = [{ code: 'LOW_ENERGY_EXTRA_RESERVE' }];
  const { versions } = plan;
  const day: PlanDecision = { kind: 'workout', plan: { ...plan, blocks: [eased] }, reasons, versions };
  planFromToday(day, day);
  const told = (hoursAgo: number) => {
    const at = new Date(Date.parse(NOW) - hoursAgo * 3_600_000).toISOString();
    const decision = planForState(withAnswer(state, { energy: 'low' }, at), NOW);
    if (decision.kind !== 'workout') throw new Error(decision.kind);
    const [first] = decision.plan.blocks;
    return {
      reserve: first?.targetRir,
      lines: [...decision.reasons, ...setCues(first?.reasons ?? [])].length,
    };
  };
  // The two lines are the reason of the day and the cue of the set.
  expect(told(0)).toEqual({ reserve: 3, lines: 2 });
  // The reserve of 3 stays, but the reason of the day goes, and that of the block becomes a code
  // without a text.
  expect(told(24)).toEqual({ reserve: 3, lines: 0 });
});

import type { TrainingProfile } from '@velmo/contracts';
import { createDefaultProfile } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import {
  acceptProgramAdjustment,
  isProgramAdjustmentReviewDue,
  rollbackProgramAdjustment,
} from './accept-adjustment';
import { createProgramAdjustmentProposal } from './adjustment-proposal';

const NOW = '2026-03-08T12:00:00.000Z';
const PROFILE: TrainingProfile = {
  ...createDefaultProfile(),
  id: 'user',
  durationMinutes: 45,
  weeklyTargets: { chest: 9 },
};

type Question = Parameters<typeof createProgramAdjustmentProposal>[0];

const propose = (changes: Partial<Question> = {}, profile: Partial<TrainingProfile> = {}) =>
  createProgramAdjustmentProposal({
    profile: { ...PROFILE, ...profile },
    assessment: { status: 'possiblePerformancePlateau', exposures: 6, spanDays: 35.04, change: 0.01 },
    adherence: 0.9,
    fatigueHigh: false,
    belowTarget: true,
    lastAdjustmentUtc: null,
    now: NOW,
    exerciseId: 'barbell_bench',
    ...changes,
  });

const chest = (sets: number) => ({ weeklyTargets: { chest: sets } });
const hurtShoulder = {
  id: 'shoulder',
  kind: 'injury',
  muscles: [],
  exerciseIds: [],
  regions: ['shoulder'],
  startsAtUtc: '2026-03-01T12:00:00.000Z',
  endsAtUtc: null,
  source: 'user',
} satisfies NonNullable<TrainingProfile['programAdjustments']>[number];

it.each<[string, Partial<Question>, Partial<TrainingProfile>, string, (number | string)[]]>([
  ['adds a set on a plateau', {}, {}, 'smallVolumeIncrease', [9, 10]],
  ['adds none to a small target', {}, chest(6), 'smallVolumeIncrease', []],
  ['adds none to what hurts', {}, { programAdjustments: [hurtShoulder] }, 'hold', []],
  ['waits after a change', { lastAdjustmentUtc: '2026-02-23T12:00:00.000Z' }, {}, 'hold', []],
  ['takes a third when tired', { fatigueHigh: true }, chest(6), 'lighterWeek', [6, 4]],
  ['keeps two sets', { fatigueHigh: true }, chest(2), 'lighterWeek', []],
  ['never gives more for less', { fatigueHigh: true }, chest(1), 'lighterWeek', []],
  ['leaves a target out of bounds alone', { fatigueHigh: true }, chest(20), 'hold', []],
  ['shortens what is missed', { adherence: 0.6 }, { durationMinutes: 30 }, 'shorterPlan', [30, 20]],
  ['shortens only so far', { adherence: Number.NaN }, { durationMinutes: 20 }, 'shorterPlan', []],
])('%s', (_, changes, profile, kind, values) => {
  const proposal = propose(changes, profile);
  expect(proposal).toMatchObject({ kind, status: values.length > 0 ? 'proposed' : 'notActionable' });
  expect(proposal.changes.flatMap(({ from, to }) => [from, to])).toEqual(values);
});

it('names a proposal by what it says', () => {
  const { id } = propose();
  // Worked out by another program.
  expect(id).toBe('adj-b9d54f44');
  expect(propose({ now: '2026-03-08T14:00:00+02:00' }).id).toBe(id);
  expect(propose({}, { preferenceVersion: 7 }).id).not.toBe(id);
});

it('is accepted, reviewed and taken back', () => {
  const proposal = propose();
  const accepted = acceptProgramAdjustment({ proposal, profile: PROFILE, now: NOW });
  if (!accepted.ok) throw new Error(accepted.issues[0]);
  const { profile, rollback } = accepted;
  expect(profile).toEqual({ ...PROFILE, ...chest(10), preferenceVersion: PROFILE.preferenceVersion + 1 });
  expect(isProgramAdjustmentReviewDue(rollback, '2026-04-05T11:59:59.000Z')).toBe(false);
  expect(isProgramAdjustmentReviewDue(rollback, proposal.reviewAtUtc)).toBe(true);

  const undone = rollbackProgramAdjustment({ rollback, profile, now: NOW });
  if (!undone.ok) throw new Error(undone.issues[0]);
  expect(undone.profile).toEqual({ ...PROFILE, preferenceVersion: PROFILE.preferenceVersion + 2 });
  expect(isProgramAdjustmentReviewDue(undone.rollback, proposal.reviewAtUtc)).toBe(false);
  expect(rollbackProgramAdjustment({ ...undone, now: NOW })).toEqual({
    ok: false,
    issues: ['ALREADY_ROLLED_BACK'],
  });
  expect(rollbackProgramAdjustment({ rollback, profile: { ...profile, ...chest(8) }, now: NOW })).toEqual({
    ok: false,
    issues: ['VALUE_CHANGED_SINCE_APPLY'],
  });
});

it.each([
  ['INVALID_PROPOSAL', { ...propose(), reviewDays: 0 }, PROFILE],
  ['NOT_ACTIONABLE', propose({}, chest(6)), PROFILE],
  ['STALE_PREFERENCE_VERSION', propose(), { ...PROFILE, preferenceVersion: 9 }],
  ['VALUE_CHANGED_SINCE_PROPOSAL', propose(), { ...PROFILE, ...chest(8) }],
])('answers %s', (issue, proposal, profile) => {
  expect(acceptProgramAdjustment({ proposal, profile, now: NOW })).toEqual({ ok: false, issues: [issue] });
});

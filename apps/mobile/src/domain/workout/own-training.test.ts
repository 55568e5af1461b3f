import { newCareMode } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleId, sampleSession } from '../../state/samples';
import { withRestForPain } from '../person/health/check-in';
import { planForState } from '../training/plans/todays-plan';
import { isAccountOffered, type OwnTraining, ownTraining } from './own-training';

const NOW = '2026-03-02T10:00:00.000Z';
const { profile, feedback } = initialState();
const careMode = newCareMode({
  ...{ areas: ['knee'], plan: 'careFirst', sessionsPerWeek: 3, sessionMinutes: 20 },
  ...{ herniaClearance: true, now: NOW },
});
const done = { ...sampleSession(1), status: 'completed' as const, startedAt: NOW, finishedAt: NOW };
const hurt = { feedback: { ...feedback, restRequested: true } };

it.each<[string, Partial<AppState>, OwnTraining]>([
  ['a workout', {}, 'starter'],
  ['a session of care', { profile: { ...profile, careMode } }, 'care'],
  ['no more today', { sessions: [done] }, 'done'],
  ['no more care today', { sessions: [done], profile: { ...profile, careMode } }, 'done'],
  ['the way to care mode for a newcomer in pain', hurt, 'pain'],
  ['no more today, though it hurts', { ...hurt, sessions: [done] }, 'done'],
  ['nothing for who has a plan', { cloudOwnerId: sampleId(7, 1) }, 'none'],
])('the phone has %s', (_, own, expected) => {
  expect(ownTraining({ ...initialState(), ...own }, NOW)).toBe(expected);
});

it('an account is offered after the first workout, and not after each', () => {
  const after = (count: number) => isAccountOffered({ sessions: Array(count).fill(done) });
  expect([0, 1, 2, 12, 13].map(after)).toEqual([false, true, false, false, true]);
});

it('who trains without an account rests between their days, once they have begun', () => {
  const wednesday = '2026-03-04T10:00:00.000Z';
  const own = { ...initialState(), profile: { ...profile, scheduledWeekdays: [1, 4] } };
  const kindAfter = (session: AppState['sessions'][number] | undefined, now = wednesday) =>
    planForState({ ...own, sessions: session ? [session] : [] }, now).kind;
  const brought = { ...done, plan: { ...done.plan, focus: 'imported' } };
  expect([kindAfter(undefined), kindAfter(brought)]).toEqual(['needsClarification', 'needsClarification']);
  expect(kindAfter(done)).toBe('rest');
  expect(kindAfter(done, '2026-03-05T10:00:00.000Z')).toBe('needsClarification');
});

it('who trains without an account rests after a workout that hurt, and is told why', () => {
  const hurt = withRestForPain({ ...initialState(), sessions: [done] }, done.startedAt);
  expect(planForState(hurt, '2026-03-03T10:00:00.000Z')).toMatchObject({
    kind: 'rest',
    reasons: [{ code: 'REST_AFTER_PAIN' }],
  });
});

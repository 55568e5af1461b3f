import type { ProgramAdjustment } from '@velmo/contracts';
import { expect, it, test } from 'vitest';
import type { AppState } from '../../../../state/app-state';
import { initialState } from '../../../../state/initial-state';
import type { CoachNotice } from '../../../../state/records/notices';
import { sampleSession } from '../../../../state/samples';
import { withoutAdjustment } from '../../../training/program/adjustment-changes';
import { coachNoticesDue } from './notices-due';

const now = '2026-03-10T07:00:00.000Z';
const notice: CoachNotice = {
  id: 'coach-checkin-1',
  topic: 'physique',
  title: { ar: 'إيه الأخبار؟', en: 'How is it?' },
  body: { ar: 'قولّي', en: 'Tell me' },
  path: '/coach',
  atUtc: now,
  source: 'coach_local',
  createdAtUtc: now,
  reason: { ar: 'متابعة', en: 'A follow-up' },
};
const state: AppState = {
  ...initialState(),
  notifications: true,
  onboardingDone: true,
  coachNotices: [notice],
};

test.each([
  ['2026-03-10T06:59:00.000Z', false],
  ['2026-03-10T06:59:01.000Z', true],
  ['2026-03-25T06:59:59.000Z', true],
  ['2026-03-25T07:00:00.000Z', false],
])('a message for %s is due: %s', (atUtc, isDue) => {
  expect(coachNoticesDue({ ...state, coachNotices: [{ ...notice, atUtc }] }, now)).toHaveLength(
    isDue ? 1 : 0,
  );
});

test.each<[string, Partial<AppState>]>([
  ['notifications are off', { notifications: false }],
  ['the coach is silenced', { notificationPrefs: { coach: false } }],
  ['the app is being set up', { onboardingDone: false }],
  ['the user trains', { sessions: [sampleSession(1, { status: 'active' })] }],
])('nothing is due while %s', (_, changes) => {
  expect(coachNoticesDue({ ...state, ...changes }, now)).toEqual([]);
});

it('calls nobody to train who is to see a doctor first', () => {
  const careCheckIns = [{ sessionId: 'care', atUtc: now, painBefore: 6, painAfter: null, redFlag: true }];
  const coachNotices = [notice, { ...notice, topic: 'workout' as const }];
  expect(coachNoticesDue({ ...state, coachNotices }, now)).toHaveLength(2);
  expect(coachNoticesDue({ ...state, coachNotices, careCheckIns }, now)).toHaveLength(1);
});

it('asks nobody about new meals who has no meal plan', () => {
  const coachNotices = [{ ...notice, id: 'coach-nutrition-checkin-1', topic: 'nutrition' as const }];
  const nutritionPlan = {} as NonNullable<AppState['nutritionPlan']>;
  expect(coachNoticesDue({ ...state, coachNotices }, now)).toEqual([]);
  expect(coachNoticesDue({ ...state, coachNotices, nutritionPlan }, now)).toHaveLength(1);
});

it('opens only the screens that the coach may open', () => {
  const elsewhere = { ...notice, path: '/settings' as CoachNotice['path'] };
  const { id, title, body, reason } = notice;
  const shown = { id, title, body, reason, atUtc: now, category: 'progress' };
  expect(coachNoticesDue({ ...state, coachNotices: [notice, elsewhere] }, now)).toEqual([
    { ...shown, path: '/coach' },
    { ...shown, path: '/recommendations' },
  ]);
});

it('tells once when a ban, an injury, or more or less work ends, unless it was ended before', () => {
  const endsAtUtc = '2026-03-12T09:00:00.000Z';
  const startsAtUtc = '2026-02-19T09:00:00.000Z';
  const change = { muscles: [], exerciseIds: [], regions: [], source: 'coach_local' as const };
  const programAdjustments: ProgramAdjustment[] = [
    {
      ...change,
      id: 'ban',
      kind: 'avoidExercise',
      exerciseIds: ['barbell_squat'],
      startsAtUtc,
      endsAtUtc,
    },
    { ...change, id: 'less', kind: 'reduceMuscle', muscles: ['chest'], startsAtUtc, endsAtUtc },
    { ...change, id: 'more', kind: 'focusMuscle', muscles: ['lats'], startsAtUtc, endsAtUtc },
    { ...change, id: 'knee', kind: 'injury', regions: ['knee'], startsAtUtc, endsAtUtc },
  ];
  const told = (profile: AppState['profile']) =>
    coachNoticesDue({ ...state, coachNotices: [], profile }, now).map(({ atUtc, body }) => [atUtc, body.en]);
  const profile = { ...state.profile, programAdjustments };
  expect(told(profile)).toEqual([
    [endsAtUtc, expect.stringContaining('Barbell squat can come up in your workouts again')],
    [endsAtUtc, expect.stringContaining('less work for chest')],
    [endsAtUtc, expect.stringContaining('extra work for lats')],
    [endsAtUtc, expect.stringContaining('If it still hurts')],
  ]);
  expect(told(withoutAdjustment(profile, 'ban', now))).toHaveLength(3);
  const early = '2026-03-10T04:30:00.000Z';
  const atDawn = { ...state, coachNotices: [], profile: withoutAdjustment(profile, 'knee', early) };
  expect(coachNoticesDue(atDawn, early)).toHaveLength(3);
  // No squat comes back to a knee that is still hurt.
  const lasting = programAdjustments.map((each) =>
    each.id === 'knee' ? { ...each, endsAtUtc: null } : each,
  );
  expect(told({ ...profile, programAdjustments: lasting })).toHaveLength(2);
});

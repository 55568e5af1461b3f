/*
 * Checks the context that goes with requests to the cloud coach: what it holds for a user with
 * much to tell, what it leaves out for a new one, and how it handles input that is too long or
 * invalid. The initial state, set to Cairo time, is the base that each test spreads its changes
 * over.
 */
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { addGym } from '../../person/places/gyms';
import { testCheck } from '../../progress/physique/physique.testing';
import { coachUserContext } from './user-context';

const now = '2026-03-10T07:00:00.000Z';
const state: AppState = { ...initialState(), timezone: 'Africa/Cairo' };

it('tells the cloud coach of the user, in the form that it accepts', () => {
  const notice = { topic: 'workout', atUtc: now, source: 'coach_ai' } as const;
  // The physique check is 9 days and 22 hours before now and is expected as 9, so whole days are
  // counted. The 31 notices are one more than are sent.
  const told: AppState = {
    ...addGym(state, 'club', 'Club'),
    physiqueChecks: [testCheck('2026-02-28T09:00:00.000Z')],
    unit: 'lb',
    targets: { energyKcal: 2100, proteinG: 130, carbG: 245, fatG: 65 },
    nutritionBody: {
      sex: 'male',
      heightCm: 180,
      birthYear: 1990,
      context: 'none',
      goal: 'lose',
      targetsMode: 'smart',
    },
    coachNoticeLog: Array.from({ length: 31 }, (_, index) => ({ ...notice, id: `notice-${index}` })),
  };
  const context = coachUserContext(told, now, 'barbell_bench');
  expect(context).toMatchObject({
    version: 1,
    nowUtc: now,
    targets: { energyKcal: 2100 },
    physique: { lagging: [], daysAgo: 9, everyWeeks: 4, reminders: true },
    nutrition: { goal: 'lose', enabled: true },
    memory: { physique: { daysAgo: 9, checks: 1 } },
    currentExerciseId: 'barbell_bench',
  });
  expect(coachUserContext(state, now)).not.toHaveProperty('targets');
  expect(context?.places?.map(({ name }) => name)).toContain('Club');
  // The first notice is the one dropped, so the end of the log must be what is kept.
  expect(context?.recentNotices).toHaveLength(30);
  expect(context?.recentNotices?.at(-1)?.id).toBe('notice-30');
});

it('cuts long names of places', () => {
  const { equipment } = state;
  const gymProfiles = [{ id: equipment.id, name: 'g'.repeat(100), equipment }];
  expect(coachUserContext({ ...state, gymProfiles }, now)?.places?.[0]?.name).toBe('g'.repeat(80));
});

it('does without a memory that isn’t valid, but not without a valid profile', () => {
  const withProfile = (changes: Partial<AppState['profile']>) =>
    coachUserContext({ ...state, profile: { ...state.profile, ...changes } }, now);
  // An id of 101 characters is refused by the memory's schema but accepted in the profile, so only
  // the memory goes missing. A duration of 500 breaks the profile itself, and the whole context is
  // null.
  const long = withProfile({ excludedExerciseIds: ['x'.repeat(101)] });
  expect(long?.profile.excludedExerciseIds).toHaveLength(1);
  expect(long).not.toHaveProperty('memory');
  expect(withProfile({ durationMinutes: 500 })).toBeNull();
});

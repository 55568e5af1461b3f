import { RECOMMENDED_TRAINING_MIX } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleSession, sampleSet } from '../../state/samples';
import { withAnswer } from '../person/health/check-in';
import { withRegionToggled } from '../training/care/told-pain';
import { withTodaysLength } from '../training/plans/session-length';
import { withWishForToday } from '../training/wish-for-today';
import { starterWorkout, workoutWithoutPlan } from './starter-workout';

const NOW = '2026-03-02T10:00:00.000Z';
const start = initialState();
const with_ = (items: readonly string[], minutes = 60): AppState => ({
  ...start,
  profile: { ...start.profile, experience: 'beginner', durationMinutes: minutes },
  equipment: {
    ...start.equipment,
    confirmedOnly: true,
    availability: Object.fromEntries(items.map((id) => [id, 'present' as const])),
  },
});
const idsOf = (state: AppState) => starterWorkout(state, NOW).blocks.map(({ exerciseId }) => exerciseId);

it('trains the whole body with what there is, in the time there is, and spares what hurts', () => {
  const bare = with_(['bodyweight', 'wall']);
  expect(idsOf(bare)).toEqual(['bodyweight_squat', 'knee_pushup', 'superman', 'glute_bridge', 'dead_bug']);
  expect(idsOf(with_(['bodyweight', 'dumbbells'])).slice(0, 3)).toEqual([
    'goblet_squat',
    'db_floor_press',
    'seated_db_row',
  ]);
  expect(idsOf(with_(['bodyweight', 'wall'], 10))).toHaveLength(3);
  expect(idsOf(withRegionToggled(bare, 'knee', NOW)).filter((id) => id.includes('squat'))).toEqual([]);
  const standing = { ...bare.profile, adaptiveLimits: { seatedOnly: false, noFloor: true } };
  expect(idsOf({ ...bare, profile: standing })).toEqual([
    'bodyweight_squat',
    'wall_pushup',
    'calf_raise',
    'tandem_stance',
  ]);
  const pregnancy = { toldAtUtc: new Date().toISOString() };
  expect(idsOf({ ...bare, pregnancy })).not.toContain('glute_bridge');
  const seated = with_(['bodyweight', 'dumbbells']);
  expect(idsOf({ ...seated, profile: { ...seated.profile, adaptiveLimits: { seatedOnly: true } } })).toEqual([
    'db_shoulder_press',
    'seated_db_row',
    'db_lateral_raise',
    'db_curl',
  ]);
});

it('asks for no more in a pregnancy than a plan would, and for no more than there is time for', () => {
  const { profile, ...home } = with_(['bodyweight', 'dumbbells']);
  const strong = { ...profile, goal: 'strength' as const, experience: 'intermediate' as const };
  const state: AppState = { ...home, profile: strong };
  const squatOf = (own: AppState) => workoutWithoutPlan(own, NOW).blocks[0];
  expect(squatOf(state)).toMatchObject({ repRange: [4, 6], targetRir: 2 });
  const pregnancy = { toldAtUtc: new Date().toISOString() };
  expect(squatOf({ ...state, pregnancy })).toMatchObject({ repRange: [10, 15], targetRir: 4 });
  expect(workoutWithoutPlan(withTodaysLength(state, 20, NOW), NOW).estimatedSeconds).toBeLessThanOrEqual(
    1200,
  );
});

it('keeps to the body of who trains calisthenics, whatever weights are at home', () => {
  const { profile, ...home } = with_(['bodyweight', 'wall', 'dumbbells']);
  const trained = { ...profile, goal: 'calisthenics' as const, experience: 'intermediate' as const };
  expect(idsOf({ ...home, profile: trained }).slice(0, 3)).toEqual([
    'bodyweight_squat',
    'pushup',
    'superman',
  ]);
  const beginner = { ...profile, goal: 'calisthenics' as const };
  expect(idsOf({ ...home, profile: beginner }).slice(0, 2)).toEqual(['bodyweight_squat', 'knee_pushup']);
  expect(idsOf({ ...home, profile: { ...trained, birthYear: 1955 } })[1]).toBe('knee_pushup');
});

it('promises no workout of the whole body where nothing of it can be done', () => {
  const { profile, ...bare } = with_(['bodyweight', 'wall']);
  const plan = starterWorkout(
    { ...bare, profile: { ...profile, adaptiveLimits: { seatedOnly: true } } },
    NOW,
  );
  expect([plan.blocks, plan.title.en]).toEqual([[], 'Freestyle workout']);
});

it('gives who has trained before the one of their workouts whose turn it is', () => {
  const bare = with_(['bodyweight', 'dumbbells']);
  const state: AppState = {
    ...bare,
    profile: { ...bare.profile, experience: 'intermediate', daysPerWeek: 2 },
  };
  const days = [
    ['db_bench', 'db_curl', 'plank'],
    ['goblet_squat', 'db_rdl', 'glute_bridge'],
    ['db_floor_press', 'db_curl', 'dead_bug'],
  ];
  const sets = days.flatMap((ids, day) =>
    ids.map((exerciseId, place) => ({
      ...sampleSet(10 * day + place, day),
      exerciseId,
      occurredAtUtc: `2026-02-2${day}T10:0${place}:00.000Z`,
    })),
  );
  expect(idsOf({ ...state, sets })).toEqual(['goblet_squat', 'db_rdl', 'glute_bridge']);
  expect(idsOf(state).slice(0, 2)).toEqual(['goblet_squat', 'db_floor_press']);
});

it('goes around the workout with drills, and goes easy on who is tired', () => {
  const { profile, ...home } = with_(['bodyweight', 'wall'], 30);
  const trainingMix = { ...RECOMMENDED_TRAINING_MIX, warmupMinutes: 5, cooldownMinutes: 5 };
  const state: AppState = { ...home, profile: { ...profile, trainingMix } };
  const setsOf = (own: AppState) =>
    workoutWithoutPlan(own, NOW).blocks.flatMap(({ role, sets }) => (role ? [] : [sets]));
  const roles = workoutWithoutPlan(state, NOW).blocks.map(({ role }) => role);
  expect([roles[0], roles.at(-1)]).toEqual(['warmup', 'cooldown']);
  expect(setsOf(state)).toEqual([2, 2, 2, 2, 2]);
  expect(setsOf(withAnswer(state, { energy: 'low' }, NOW))).toEqual([1, 1, 1, 1, 1]);
  expect(workoutWithoutPlan(withTodaysLength(state, 15, NOW), NOW).estimatedSeconds).toBeLessThanOrEqual(900);
});

it('leaves out what the coach has said that it leaves out today', () => {
  const state = with_(['bodyweight', 'wall']);
  const shoulder = { painPatterns: ['horizontal_push'], painRegions: ['shoulder' as const] };
  expect(idsOf(withWishForToday(state, shoulder, NOW))).not.toContain('knee_pushup');
  const noLegs = { quadriceps: 3, hamstrings: 3, glutes: 3 } as const;
  expect(idsOf(withAnswer(state, { soreness: noLegs }, NOW))).toEqual([
    'knee_pushup',
    'superman',
    'calf_raise',
    'dead_bug',
  ]);
});

it('asks who did six push-ups for six, and not for ten again', () => {
  const state = with_(['bodyweight', 'wall']);
  const plan = starterWorkout(state, NOW);
  const session = { ...sampleSession(1), plan, status: 'completed' as const };
  const sets = [6, 5].map((reps, place) => ({
    ...sampleSet(place, 1),
    ...{ userId: state.id, sessionId: session.id, exerciseId: 'knee_pushup', reps },
    occurredAtUtc: `2026-02-28T10:0${place}:00.000Z`,
  }));
  const next = starterWorkout({ ...state, sessions: [session], sets }, NOW);
  expect(next.blocks.find(({ exerciseId }) => exerciseId === 'knee_pushup')?.repRange[0]).toBe(5);
});

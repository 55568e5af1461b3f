import type { ExerciseFeedbackEntry } from '@velmo/contracts';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { newCareMode } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../../state/samples';
import {
  learnedPreferences,
  progressEstimates,
  progressionReview,
  withExerciseFeedback,
} from './progression-review';

const NOW = '2026-03-08T12:00:00.000Z';
const START: AppState = initialState();
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * 86_400_000).toISOString();
const boring = (days: number): ExerciseFeedbackEntry => ({
  exerciseId: 'barbell_bench',
  sessionId: sampleId(2, days),
  answer: 'boring',
  atUtc: daysAgo(days),
});

it('suggests what the answers say, until that is waved off', () => {
  const bored = withExerciseFeedback(withExerciseFeedback(START, boring(2)), boring(1));
  const [learned] = learnedPreferences(bored, NOW);
  expect(learned).toMatchObject({ kind: 'rotateOut', exerciseId: 'barbell_bench' });
  expect(progressionReview(bored, NOW).learned).toEqual([learned]);
  const dismissed = { ...bored, recommendationsDismissed: [learned?.id ?? ''] };
  expect(progressionReview(dismissed, NOW).learned).toEqual([]);
  expect(learnedPreferences(dismissed, NOW)).toEqual([learned]);
});

describe('muscles that lack sets', () => {
  const sets = [1, 3, 6, 8, 10, 13, 15, 17, 20].map((days, place) =>
    sampleSet(place, place, {
      userId: START.id,
      exerciseId: 'db_curl',
      occurredAtUtc: daysAgo(days),
      recordedAtUtc: daysAgo(days),
    }),
  );
  const equipment = createDefaultEquipment();
  const estimates = (changes: Partial<AppState>) =>
    progressEstimates({ ...START, equipment, sets, ...changes }, NOW);
  /** Those that would be named first, if nothing spoke against it. */
  const wanted = ['calves', 'lats', 'deltoid_lateral'] as const;
  const weeklyTargets = Object.fromEntries(wanted.map((muscle) => [muscle, 18]));
  const profileWith = (changes: Partial<AppState['profile']>) => ({
    profile: { ...START.profile, weeklyTargets, ...changes },
  });
  const namedOf = (changes: Partial<AppState>) => {
    const { undertrained } = estimates({ ...profileWith({}), ...changes });
    return wanted.filter((wish) => undertrained.some(({ muscle }) => muscle === wish));
  };
  const soreAnkle = {
    ...{ id: 'ankle', kind: 'injury' as const, muscles: [], exerciseIds: [], regions: ['ankle' as const] },
    ...{ startsAtUtc: daysAgo(1), endsAtUtc: daysAgo(-13), source: 'user' as const },
  };
  const deloadWeek = { startsAtUtc: daysAgo(1), endsAtUtc: daysAgo(-6), source: 'user' as const };
  const careMode = newCareMode({
    areas: ['shoulder'],
    plan: 'alongside',
    sessionsPerWeek: 1,
    sessionMinutes: 15,
    now: daysAgo(5),
  });

  it.each<[string, Partial<AppState>, readonly string[]]>([
    ['whoever is well, in a gym', {}, wanted],
    ['an injured ankle', profileWith({ programAdjustments: [soreAnkle] }), ['lats', 'deltoid_lateral']],
    ['a shoulder under care', profileWith({ careMode }), ['calves', 'lats']],
    ['a room without any kit', { equipment: createDefaultEquipment('room', 'bodyweight') }, ['calves']],
    ['CrossFit', profileWith({ style: 'crossfit' }), []],
    ['a lighter week', profileWith({ deloadWeek }), []],
    ['a pregnancy', { pregnancy: { toldAtUtc: new Date().toISOString() } }, []],
  ])('are only those that more work would help: %s', (_who, changes, expected) => {
    expect(namedOf(changes)).toEqual(expected);
  });

  it('stand beside the doses of those that were trained', () => {
    expect(estimates({}).doses.map(({ muscle }) => muscle)).toContain('biceps');
    expect(estimates({}).trends).toEqual([]);
  });
});

it('still sees the need for a lighter week after the plan has begun to ask for more effort', () => {
  const days = Array.from({ length: 56 }, (_, day) => day).filter((day) => day % 7 < 3);
  const sets = days.flatMap((day) =>
    Array.from({ length: 6 }, (_, place) =>
      sampleSet(10 * day + place, day, {
        userId: START.id,
        occurredAtUtc: daysAgo(day + 0.5),
        recordedAtUtc: daysAgo(day + 0.5),
      }),
    ),
  );
  const plannedWith = (reserveOn: (day: number) => number) =>
    days.map((day) => {
      const session = sampleSession(day);
      const blocks = session.plan.blocks.map((block) => ({ ...block, targetRir: reserveOn(day) }));
      return { ...session, plan: { ...session.plan, blocks } };
    });
  const hardWeeks = (reserveOn: (day: number) => number) => {
    const profile = {
      ...START.profile,
      experience: 'intermediate' as const,
      trainingFormula: { targetRir: 1 },
    };
    return progressionReview({ ...START, sets, profile, sessions: plannedWith(reserveOn) }, NOW).deload
      .hardWeeks;
  };
  expect(hardWeeks(() => 2)).toBe(8);
  expect(hardWeeks((day) => (day >= 28 && day < 35 ? 4 : 2))).toBe(4);
  // Nobody is offered one within one.
  expect(hardWeeks((day) => (day < 2 ? 4 : 2))).toBe(0);
});

it('offers no lighter week for lifts that fall in a pregnancy, and for weeks after it', () => {
  const lifts = ['barbell_bench', 'barbell_squat', 'barbell_row', 'lat_pulldown'];
  const sets = Array.from({ length: 24 }, (_, workout) =>
    lifts.flatMap((exerciseId, lift) =>
      [0, 1, 2].map((place) => {
        const time = daysAgo(workout * 2.3 + 0.5);
        const number = workout * 12 + lift * 3 + place;
        const set = sampleSet(number, workout);
        return {
          ...set,
          userId: START.id,
          exerciseId,
          load: { ...set.load, value: 60 + 2 * workout },
          occurredAtUtc: time,
          recordedAtUtc: time,
        };
      }),
    ),
  ).flat();
  const levelFor = (changes: Partial<AppState>) =>
    progressionReview({ ...START, sets, ...changes }, NOW).deload.level;
  expect(levelFor({})).not.toBe('none');
  const ago = (weeks: number) => new Date(Date.now() - weeks * 7 * 86_400_000).toISOString();
  expect(levelFor({ pregnancy: { toldAtUtc: ago(5) } })).toBe('none');
  expect(levelFor({ pregnancy: { toldAtUtc: ago(20), endedAtUtc: ago(1) } })).toBe('none');
  expect(levelFor({ pregnancy: { toldAtUtc: ago(90), endedAtUtc: ago(60) } })).not.toBe('none');
});

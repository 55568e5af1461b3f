import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { createSetEvent } from '@velmo/training-engine';
import { describe, expect, test } from 'vitest';
import { positionForRatio, ratioForPoints, tierLabel } from './strength-position';
import { RANKED_EXERCISE_IDS, thresholdsOf } from './strength-tier-table';
import {
  rateLift,
  rateStateLift,
  type StrengthRating,
  setForNextDivision,
  strengthSummary,
} from './strength-tiers';

const NOW = '2026-03-02T18:00:00.000Z';
const DAY_MS = 86_400_000;
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * DAY_MS).toISOString();
const weighed = (kg: number, date = daysAgo(800)) => ({ id: date, date, kg });

let made = 0;
function lifted(kg: number, reps: number, fields: Partial<SetEvent> = {}): SetEvent {
  const set = createSetEvent({
    id: `set-${made++}`,
    sessionId: 'session',
    userId: 'me',
    exerciseId: 'barbell_bench',
    occurredAtUtc: daysAgo(10),
    reps,
    ...fields,
  });
  return { ...set, load: { ...set.load, value: kg, ...fields.load } };
}

const stateOf = (sets: readonly SetEvent[], kg = 80) => ({
  id: 'me',
  sets,
  bodyweights: [weighed(kg)],
  strengthTable: 'men' as const,
});
const rate = (...sets: SetEvent[]) => rateStateLift(stateOf(sets), 'barbell_bench', NOW);
const english = ({ en }: { readonly en: string }) => en;
const labelOf = (rating: StrengthRating) =>
  rating.status === 'rated' ? tierLabel(rating.position, english) : rating.status;

test('a bench press of 100 kg for three at 80 kg is Gold I', () => {
  const set = lifted(100, 3);
  expect(rate(lifted(90, 3), set)).toEqual({
    status: 'rated',
    version: 'strength-tiers-v1',
    position: { tier: 2, division: 1, points: 8 },
    ratio: 1.375,
    e1rmKg: 110,
    bodyweightKg: 80,
    best: { eventId: set.id, sessionId: 'session', kg: 100, reps: 3, occurredAtUtc: set.occurredAtUtc },
    nextE1rmKg: 120,
    divisionStartE1rmKg: 106.7,
  });
});

test('who lifts what the next division takes is in it', () => {
  for (const id of RANKED_EXERCISE_IDS) {
    for (const thresholds of Object.values(thresholdsOf(id) ?? {})) {
      for (let points = 0; points <= 12; points++) {
        const border = ratioForPoints(points, thresholds);
        expect(positionForRatio((border * 73) / 73, thresholds).points, `${id} ${points}`).toBe(points);
        expect(positionForRatio(border - 0.0001, thresholds).points).toBe(Math.max(0, points - 1));
      }
    }
  }
});

test.each([
  [100, 3, 2.5, { kg: 100, reps: 6 }],
  // More than ten say too little.
  [82.5, 10, 2.5, { kg: 90, reps: 10 }],
  [52.5, 9, 2.5, { kg: 57.5, reps: 9 }],
])('after %d kg × %d the next division takes a set that is rated', (kg, reps, stepKg, expected) => {
  const rating = rate(lifted(kg, reps));
  const next = rating.status === 'rated' && setForNextDivision(rating, stepKg);
  expect(next).toEqual(expected);
  const reached = next && rate(lifted(next.kg, next.reps));
  expect(reached && reached.status === 'rated' && reached.position.points).toBe(
    rating.status === 'rated' && rating.position.points + 1,
  );
});

test('the lowest and the highest division have no end', () => {
  expect(rate(lifted(20, 1))).toMatchObject({ position: { points: 0 }, divisionStartE1rmKg: 0 });
  const diamond = rate(lifted(152, 1));
  expect(diamond).toMatchObject({ position: { tier: 4, division: null, points: 12 }, nextE1rmKg: null });
  expect(labelOf(diamond)).toBe('Diamond');
  expect(labelOf(rate(lifted(60, 1)))).toBe('Silver III');
});

describe('the best set', () => {
  const weak = lifted(50, 5);
  test.each<[string, SetEvent]>([
    ['more than ten reps', lifted(100, 11)],
    ['a year ago', lifted(100, 5, { occurredAtUtc: daysAgo(365) })],
    ['a warm-up', lifted(100, 5, { kind: 'warmup' })],
    ['pain', lifted(100, 5, { painReported: true })],
    ['another technique', lifted(100, 5, { techniqueChange: true })],
    ['broken off', lifted(100, 5, { completion: 'aborted' })],
    ['another user', lifted(100, 5, { userId: 'you' })],
    ['a certain machine', lifted(100, 5, { equipmentInstanceId: 'machine' })],
    ['no load', lifted(0, 5)],
  ])('is none with %s', (_, set) => {
    expect(rate(weak, set)).toMatchObject({ best: { eventId: weak.id } });
  });

  test('is the earliest of equal ones, and one of up to ten reps', () => {
    const earlier = lifted(80, 10, { occurredAtUtc: daysAgo(364.9) });
    expect(rate(lifted(80, 10), earlier, lifted(80, 10))).toMatchObject({ best: { eventId: earlier.id } });
  });

  test('lies in the window that ends when a workout did', () => {
    const sets = [
      lifted(60, 5, { occurredAtUtc: daysAgo(5) }),
      lifted(100, 5, { occurredAtUtc: daysAgo(4) }),
    ];
    const before = rateStateLift(stateOf(sets), 'barbell_bench', NOW, daysAgo(5));
    expect(before).toMatchObject({ best: { kg: 60 } });
  });
});

test('each set counts with the bodyweight of its day', () => {
  const bodyweights = [weighed(100, daysAgo(5)), weighed(0, daysAgo(30)), weighed(80, daysAgo(20))];
  const rateAt = (days: number) => {
    const sets = [lifted(80, 1, { occurredAtUtc: daysAgo(days) })];
    const rating = rateStateLift({ ...stateOf(sets), bodyweights }, 'barbell_bench', NOW);
    return rating.status === 'rated' && rating.bodyweightKg;
  };
  expect([40, 10, 5.1, 1].map(rateAt)).toEqual([80, 80, 100, 100]);
});

test('tells what is missing', () => {
  const state = stateOf([lifted(100, 3)]);
  const { strengthTable: _, ...unchosen } = state;
  expect(rateStateLift(unchosen, 'barbell_bench', NOW).status).toBe('needsTable');
  expect(rateStateLift({ ...state, bodyweights: [weighed(0)] }, 'barbell_bench', NOW).status).toBe(
    'needsBodyweight',
  );
  expect(rateStateLift(state, 'barbell_squat', NOW).status).toBe('noEligibleSets');
  for (const id of ['db_bench', 'no_such_lift'])
    expect(rateStateLift(state, id, NOW).status).toBe('unsupported');
  expect(labelOf(rateStateLift({ ...state, strengthTable: 'women' }, 'barbell_bench', NOW))).toBe('Diamond');

  const exercise = exerciseById('barbell_bench');
  if (!exercise) throw new Error('no bench press');
  const oneArm = { ...exercise, loadSemantics: 'perDumbbell' as const };
  const { status } = rateLift({ ...state, exercise: oneArm, events: state.sets, userId: 'me', asOf: NOW });
  expect(status).toBe('unsupported');
});

test('the overall tier is the mean of at least three lifts', () => {
  const lift = (exerciseId: string, kg: number) => lifted(kg, 1, { exerciseId });
  const two = [lift('barbell_bench', 300), lift('barbell_squat', 300)];
  expect(strengthSummary(stateOf(two), NOW)).toMatchObject({ overall: null, missing: 1 });

  const five = [...two, lift('barbell_deadlift', 300), lift('barbell_ohp', 20), lift('barbell_row', 20)];
  const { overall, lifts, missing } = strengthSummary(stateOf(five), NOW);
  expect(lifts.map(({ id }) => id)).toEqual(RANKED_EXERCISE_IDS);
  expect(overall).toEqual({ tier: 2, division: 2, points: 7 });
  expect(missing).toBe(0);
});

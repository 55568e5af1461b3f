import type { NutritionBody } from '@velmo/nutrition';
import { describe, expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import type { HealthObservation } from '../../../state/records/health-observation';
import { sampleId, sampleSession, sampleSet } from '../../../state/samples';
import { activityEvidence } from './activity-evidence';
import { computeSmartTargets } from './smart-targets';

const NOW = '2026-03-20T18:00:00.000Z';
const at = (day: number, hour = 10, minute = 0) =>
  new Date(Date.UTC(2026, 2, day, hour, minute)).toISOString();

const BODY: NutritionBody = {
  sex: 'male',
  heightCm: 180,
  birthYear: 1996,
  context: 'none',
  goal: 'maintain',
  targetsMode: 'smart',
};
const person = (body: Partial<NutritionBody> = {}) => ({
  ...initialState(),
  nutritionBody: { ...BODY, ...body },
  bodyweights: [{ id: sampleId(5, 1), date: at(1), kg: 80 }],
});

const imported = (title: string, start: string, end: string, value = 45): HealthObservation => ({
  id: `${title}${start}`,
  source: 'health_connect',
  sourceRecordId: title,
  kind: 'cardio',
  start,
  end,
  value,
  title,
});

describe('activityEvidence', () => {
  const workout = (number: number, startedAt: string, finishedAt: string) =>
    sampleSession(number, { startedAt, finishedAt });
  const cardio = { kind: 'cardio', durationSeconds: 1200 } as const;

  it('parts a workout into lifting and cardio', () => {
    const state = {
      ...person(),
      sessions: [
        workout(1, at(10), at(10, 11)),
        workout(2, at(12), at(12, 10, 15)),
        workout(3, at(-20), at(-20, 11)),
        workout(4, at(15), at(15, 20)),
      ],
      sets: [
        sampleSet(1, 1),
        sampleSet(2, 1, cardio),
        sampleSet(3, 1, { ...cardio, deletedAtUtc: at(10, 11) }),
        sampleSet(4, 2, { ...cardio, durationSeconds: 300 }),
        sampleSet(5, 3),
        sampleSet(6, 4),
      ],
    };
    expect(activityEvidence(state, NOW)).toEqual({
      liftingMinutes28d: [40, 150],
      cardio28d: [
        { minutes: 20, met: 7 },
        { minutes: 5, met: 7 },
      ],
      plannedDaysPerWeek: state.profile.daysPerWeek,
      plannedMinutes: state.profile.durationMinutes,
      plannedCardioMinutes: 0,
    });
  });

  it('takes a care session for what it is: drills and an easy walk', () => {
    const session = workout(1, at(10), at(10, 10, 20));
    const state = {
      ...person(),
      sessions: [{ ...session, plan: { ...session.plan, focus: 'care' as const } }],
      sets: [sampleSet(1, 1), sampleSet(2, 1, { ...cardio, durationSeconds: 300 })],
    };
    expect(activityEvidence(state, NOW)).toMatchObject({
      liftingMinutes28d: [],
      cardio28d: [{ minutes: 20, met: 2.5 }],
    });
  });

  it('takes from the phone what wasn’t logged here, and knows what is done on foot', () => {
    const state = {
      ...person(),
      sessions: [workout(1, at(10), at(10, 11))],
      healthImports: [
        imported('Morning walk', at(11), at(11, 11)),
        imported('Indoor cycling', at(12), at(12, 11), 300),
        imported('Run', at(10, 10, 50), at(10, 11, 30)),
      ],
    };
    expect(activityEvidence(state, NOW).cardio28d).toEqual([
      { minutes: 45, met: 6, ambulatory: true },
      { minutes: 240, met: 6, ambulatory: false },
    ]);
  });
});

describe('computeSmartTargets', () => {
  it('needs body, age and weight', () => {
    const state = person();
    expect(computeSmartTargets(state, NOW)).toMatchObject({ status: 'ok', bmrKcal: 1780 });
    expect(computeSmartTargets({ ...state, bodyweights: [] }, NOW)).toBeNull();
    expect(computeSmartTargets(initialState(), NOW)).toBeNull();
  });

  it('refuses who may still be 17, a pregnancy and a typing error', () => {
    const statusOf = (state: ReturnType<typeof person>) => computeSmartTargets(state, NOW)?.status;
    expect(statusOf(person({ birthYear: 2008 }))).toBe('review_required');
    expect(statusOf(person({ birthYear: 2007 }))).toBe('ok');
    expect(statusOf(person({ sex: 'female', context: 'pregnancy' }))).toBe('review_required');
    const mistyped = { ...person(), bodyweights: [{ id: sampleId(5, 1), date: at(1), kg: 300 }] };
    expect(statusOf(mistyped)).toBe('needs_input');
  });
});

import { describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleSession, sampleSet } from '../../../state/samples';
import { testCheck } from './physique.testing';
import { physiqueDue } from './physique-checks';
import { physiqueMemory, physiqueMemoryLine } from './physique-memory';
import { physiqueNotices } from './physique-notices';
import { physiqueNudge } from './physique-nudge';

const NOW = '2026-01-29T09:00:00.000Z';
const START: AppState = { ...initialState(), timezone: 'Africa/Cairo' };
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * 86_400_000).toISOString();
/** Cairo's winter clock. */
const at = (day: string, time: string) => new Date(`${day}T${time}:00+02:00`).toISOString();

/** A best bench press so many days ago. */
const bench = (days: number, kg: number) => {
  const set = sampleSet(days, days, {
    userId: START.id,
    reps: 3,
    occurredAtUtc: daysAgo(days),
    recordedAtUtc: daysAgo(days),
  });
  return { ...set, load: { ...set.load, value: kg } };
};
const workouts = (count: number) => Array.from({ length: count }, (_, number) => sampleSession(number));
const stronger = [...[50, 36, 17, 10].map((days) => bench(days, 100)), bench(3, 115)];

const THIN = { bodyFacts: { heightCm: 172 }, bodyweights: [{ id: 'weight', kg: 50, date: NOW }] };

describe('photos of the body', () => {
  it.each([
    ['2026-01-29T08:00:00.000Z', 1, false],
    ['2026-01-29T09:00:00.000Z', 0, true],
    ['2026-01-30T09:00:00.001Z', -1, true],
  ])('of the first of January are due four weeks later, asked at %s', (now, daysLeft, overdue) => {
    const state = { physiqueChecks: [testCheck('2026-01-01T09:00:00.000Z')] };
    expect(physiqueDue(state, now)).toMatchObject({ daysLeft, overdue, dueAt: NOW });
  });

  it('that couldn’t be read don’t count', () => {
    const checks = [testCheck(daysAgo(20)), testCheck(daysAgo(1), { canAssess: false })];
    expect(physiqueDue({ physiqueChecks: checks }, NOW).daysLeft).toBe(8);
    expect(physiqueDue({ physiqueChecks: checks.slice(1) }, NOW).daysLeft).toBeNull();
  });
});

describe('the nudge', () => {
  it.each<[string, Partial<AppState>, object | null]>([
    ['five workouts', { sessions: workouts(5), sets: stronger }, null],
    ['six workouts', { sessions: workouts(6) }, { kind: 'first', sessions: 6 }],
    ['six workouts of somebody far too light', { sessions: workouts(6), sets: stronger, ...THIN }, null],
    [
      'six workouts and new strength',
      { sessions: workouts(6), sets: stronger },
      { kind: 'strength', sinceDays: 42, anchor: 'first' },
    ],
    [
      'new strength since the photos',
      { physiqueChecks: [testCheck(daysAgo(20))], sets: stronger },
      { kind: 'strength', sinceDays: 20 },
    ],
    [
      'photos of ten days ago',
      { physiqueChecks: [testCheck(daysAgo(10))], sets: stronger },
      { kind: 'ok', daysLeft: 18 },
    ],
    [
      'photos that are due in three days',
      { physiqueChecks: [testCheck(daysAgo(25))], sets: stronger },
      { kind: 'ok', daysLeft: 3 },
    ],
    [
      'photos that are due',
      { physiqueChecks: [testCheck(daysAgo(28))], sets: stronger },
      { kind: 'due', overdueDays: 0, weeks: 4 },
    ],
  ])('after %s', (_name, changes, nudge) => {
    const found = physiqueNudge({ ...START, ...changes }, NOW);
    if (nudge === null) expect(found).toBeNull();
    else expect(found).toMatchObject(nudge);
  });
});

describe('the notice', () => {
  const endedOn = (finishedAt: string) => ({
    ...START,
    sessions: workouts(6).map((session) => ({ ...session, finishedAt })),
  });
  const six = endedOn(daysAgo(2));
  const told = (state: AppState, now = NOW) => physiqueNotices(state, now, at);

  it.each([
    ['2026-01-29T07:59:59.000Z', '2026-01-29T08:00:00.000Z'],
    ['2026-01-29T08:00:00.000Z', '2026-01-30T08:00:00.000Z'],
    ['2026-01-29T22:30:00.000Z', '2026-01-30T08:00:00.000Z'],
  ])('made at %s comes at the next ten o’clock in Cairo', (now, atUtc) => {
    expect(told(six, now)).toMatchObject([
      { id: 'physique-first', atUtc, path: '/physique', category: 'progress' },
    ]);
  });

  it('comes once, except for photos that are due', () => {
    const delivered = (id: string) => ({
      noticeEngagement: { scheduled: [], delivered: [{ id, kind: 'physique', atUtc: NOW }] },
    });
    expect(told({ ...six, ...delivered('physique-first') })).toEqual([]);
    expect(told({ ...six, sets: stronger, ...delivered('physique-strength-first') })).toEqual([]);
    const check = testCheck(daysAgo(30));
    const due = { ...START, physiqueChecks: [check], ...delivered(`physique-due-${check.id}`) };
    expect(told(due)).toMatchObject([{ id: `physique-due-${check.id}`, atUtc: '2026-01-30T08:00:00.000Z' }]);
  });

  it('tells nobody who is away that they get stronger', () => {
    expect(told({ ...endedOn(daysAgo(8)), sets: stronger })).toEqual([]);
  });

  it('stays away where it isn’t wanted', () => {
    expect(told({ ...six, physiqueSettings: { everyWeeks: 4, reminders: false } })).toEqual([]);
    const nutritionBody = { context: 'pregnancy' } as AppState['nutritionBody'];
    expect(told({ ...six, ...(nutritionBody && { nutritionBody }) })).toEqual([]);
  });

  it('never asks a minor for photos', () => {
    const born = (birthYear: number) => told({ ...six, profile: { ...six.profile, birthYear } });
    expect([born(2007).length, born(2008).length]).toEqual([1, 0]);
    expect(told({ ...six, profile: { ...six.profile, adult: false } })).toEqual([]);
  });

  it('speaks of earlier photos only where there are some', () => {
    const [first] = told({ ...six, sets: stronger });
    expect(first?.reason?.en).toBe('Your lifts have clearly gone up over the last 6 weeks.');
    expect(first?.body.en).toContain('Take your starting photos');
    const [next] = told({ ...six, sets: stronger, physiqueChecks: [testCheck(daysAgo(20))] });
    expect(next?.body.en).toContain('Take your progress photos and see for yourself.');
  });

  it('names the strongest lift, and counts the others in good Arabic', () => {
    const other = (exerciseId: string, days: number, kg: number) => ({
      ...bench(days, kg),
      id: `${exerciseId} ${days}`,
      exerciseId,
    });
    const squats = [50, 36, 17, 10, 3].map((days) => other('barbell_squat', days, days > 3 ? 100 : 108));
    const sets = [...stronger, ...squats];
    const [notice] = told({ ...six, sets });
    expect(notice?.body.en).toMatch(/: \+15%\. Plus 1 more lift\. Your physique/);
    expect(notice?.body.ar).toContain('\u2066+١٥٪\u2069 وتمرين تاني كمان. غالباً');
    expect(told(six)[0]?.body.ar).toContain('خلّصت ٦ تمارين.');
    const due = { ...START, physiqueChecks: [testCheck(daysAgo(28))], physiqueSettings: { everyWeeks: 2 } };
    expect(told(due as unknown as AppState)[0]?.body.ar).toContain('عدّى أسبوعين على آخر صور.');
  });
});

describe('what the coach remembers', () => {
  it('is the latest check-in, in one line', () => {
    const lagging = [{ muscle: 'calves' as const, confidence: 'high' as const, reason: 'Smaller.' }];
    const checks = [testCheck(daysAgo(9), { lagging }), testCheck(daysAgo(60))];
    expect(physiqueMemory(checks, NOW)).toEqual({
      daysAgo: 9,
      lagging: ['calves'],
      strengths: [],
      overallChange: null,
      checks: 2,
    });
    expect(physiqueMemoryLine(checks, NOW)).toEqual({
      ar: expect.stringContaining('آخر صور متابعة: من ٩ أيام · نركّز على: '),
      en: expect.stringMatching(/^Last physique check-in: 9 days ago · focus on: calves/),
    });
    expect(physiqueMemoryLine([testCheck(NOW)], NOW)).toEqual({
      ar: 'آخر صور متابعة: النهارده',
      en: 'Last physique check-in: today',
    });
  });

  it('is nothing without one, and no more than two years', () => {
    expect(physiqueMemory([], NOW)).toBeUndefined();
    expect(physiqueMemoryLine(undefined, NOW)).toBeNull();
    expect(physiqueMemory([testCheck(daysAgo(1000))], NOW)?.daysAgo).toBe(730);
  });
});

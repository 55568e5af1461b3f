/*
 * Tests the physique functions with plain data around one fixed time: the choice of earlier
 * photos, the request, the focus on lagging muscles, trends, the recognition of messages and the
 * error texts. Small builders make check-ins, readings and adjustments, so that each case shows
 * just the fields it depends on.
 */
import type { PhysiqueCheckResult } from '@velmo/contracts';
import { createDefaultProfile } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSet } from '../../../state/samples';
import { isPhysiqueRequest } from './is-physique-request';
import { muscleChanges, muscleTrend } from './muscle-development';
import { testCheck } from './physique.testing';
import { baselineFor } from './physique-baseline';
import { physiqueErrorText } from './physique-error-text';
import {
  activePhysiqueFocus,
  applyPhysiqueFocus,
  directExercisesFor,
  focusCandidates,
  focusWeeks,
} from './physique-focus';
import { buildPhysiqueRequest, physiqueResultStats } from './physique-request';

const NOW = '2026-03-08T12:00:00.000Z';
/**
 * A negative number gives a later date: daysAgo(-9) is nine days after NOW.
 */
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * 86_400_000).toISOString();
const profile = createDefaultProfile();

describe('the photos to compare with', () => {
  // Each photo has the view "front", even the one used for the side. The expected result below
  // therefore depends on the ids in photoIds, not on the view.
  const photo = (id: string) => ({ id, date: NOW, uri: `${id}.jpg`, view: 'front' as const });
  // 0.4 days are 9.6 hours, so this check-in was at 02:24 UTC on the same day as NOW.
  const today = testCheck(daysAgo(0.4), {}, { photoIds: { front: 'today' } });
  const deleted = testCheck(daysAgo(10), {}, { photoIds: { front: 'gone' } });
  const older = testCheck(daysAgo(30), {}, { photoIds: { front: 'gone', side: 'side' } });

  it('are the newest ones of an earlier day that still exist', () => {
    const photos = [photo('today'), photo('side')];
    // Today's check-in is too recent, though its photo exists, and the one of ten days ago points
    // only to a photo that is gone. That leaves the oldest, with its side photo alone.
    expect(baselineFor([older, deleted, today], photos, ['front', 'side'], NOW)).toEqual({
      check: older,
      photos: { side: photos[1] },
      days: 30,
    });
    // With only the front asked for, the oldest check-in has nothing to offer either, as its front
    // photo is gone.
    expect(baselineFor([older, deleted, today], photos, ['front'], NOW)).toBeNull();
  });
});

describe('the request', () => {
  const front = { pose: 'front' as const, image: 'photo' };
  const ask = (more = {}) =>
    buildPhysiqueRequest({
      requestId: sampleId(9, 1),
      current: [front],
      baseline: [],
      baselineDays: 30,
      profile,
      locale: 'ar',
      ...more,
    });

  it('tells what the photos are for, and no age of photos that it lacks', () => {
    // The 30 days passed in become null because there are no earlier photos for them to describe.
    expect(ask({ languageTag: 'ar-EG' })).toEqual({
      requestId: sampleId(9, 1),
      current: [front],
      baseline: [],
      baselineDays: null,
      goal: profile.goal,
      experience: profile.experience,
      sex: 'unspecified',
      phase: 'unknown',
      locale: 'ar',
      languageTag: 'ar-EG',
    });
    // Capitals at the start and an underscore both break the pattern. Such a tag is left out
    // instead of making the whole request fail.
    expect(ask({ languageTag: 'AR_eg' })).not.toHaveProperty('languageTag');
  });

  // The schema refuses each of these, and the builder answers with null instead of throwing. The
  // last two cases need a photo in the baseline: without one, the builder would set the days to
  // null itself.
  it.each([
    ['no photo', { current: [] }],
    ['two photos of one pose', { current: [front, front] }],
    ['a photo that is too large', { current: [{ pose: 'front', image: 'x'.repeat(900_001) }] }],
    ['earlier photos of unknown age', { baseline: [front], baselineDays: null }],
    ['photos of three years ago', { baseline: [front], baselineDays: 1000 }],
  ])('isn’t made with %s', (_name, more) => {
    expect(ask(more)).toBeNull();
  });
});

describe('a focus', () => {
  const reading = (muscle: 'calves' | 'chest' | 'lats', visibility: 'clear' | 'partial' = 'clear') => ({
    muscle,
    development: 2,
    visibility,
    change: null,
    note: 'Smaller.',
  });
  // An entry of the lagging list. focusCandidates looks up the reading of the same muscle, so a
  // test needs both to get a candidate.
  const behind = (muscle: 'calves' | 'chest' | 'lats', confidence: 'low' | 'high' = 'high') => ({
    muscle,
    confidence,
    reason: 'Smaller.',
  });
  const start = initialState();
  const candidates = (result: Partial<PhysiqueCheckResult>, changes = {}, sets = start.sets) =>
    focusCandidates(testCheck(NOW, result), { ...start, sets, profile: { ...profile, ...changes } }, NOW);
  // Runs from a day before NOW to nine days after it, so it is in force when the candidates are
  // chosen.
  const adjustment = (kind: 'reduceMuscle' | 'injury', fields: object) => ({
    programAdjustments: [
      { id: 'one', kind, startsAtUtc: daysAgo(1), endsAtUtc: daysAgo(-9), source: 'user', ...fields },
    ],
  });

  it('is offered for two muscles that were clearly seen', () => {
    const muscles = [reading('calves', 'partial'), reading('chest'), reading('lats')];
    const lagging = [behind('calves'), behind('chest'), behind('lats', 'low')];
    // The calves were seen only in part and the lats are judged with low confidence, which leaves
    // the chest.
    expect(candidates({ muscles, lagging }).map(({ muscle }) => muscle)).toEqual(['chest']);
    expect(candidates({ muscles, lagging, canAssess: false })).toEqual([]);
  });

  // Three ways for a muscle to be spared. The injury names only a region, so the chest has to be
  // derived from the shoulder.
  it.each([
    [
      'a muscle with less work',
      adjustment('reduceMuscle', { muscles: ['chest'], regions: [], exerciseIds: [] }),
    ],
    ['a restricted muscle', { restrictedMuscles: ['chest'] }],
    [
      'the chest when dips hurt the shoulder',
      adjustment('injury', { muscles: [], regions: ['shoulder'], exerciseIds: [] }),
    ],
  ])('is never offered for %s', (_name, changes) => {
    expect(candidates({ muscles: [reading('chest')], lagging: [behind('chest')] }, changes)).toEqual([]);
  });

  it('comes with the sets that the muscle gets, two sides being one', () => {
    const sets = Array.from({ length: 14 }, (_, number) =>
      sampleSet(number, 0, { userId: start.id, occurredAtUtc: daysAgo(3), recordedAtUtc: daysAgo(3) }),
    );
    const chest = { muscles: [reading('chest')], lagging: [behind('chest')] };
    // The 14 sets count as 3.5 a week, a quarter of them. That is below the target of 9, hence
    // underTrained.
    expect(candidates(chest, { weeklyTargets: { lats: 8 } }, sets)).toEqual([
      { ...behind('chest'), weeklySets: 3.5, target: 9, underTrained: true },
    ]);
    const sides = sets.map((set, place) => ({
      ...set,
      side: place % 2 ? ('left' as const) : ('right' as const),
    }));
    // Alternating sides turn the 14 sets into 7 pairs; a quarter of that is 1.75, given as 1.8.
    expect(candidates(chest, {}, sides)[0]?.weeklySets).toBe(1.8);
  });

  it('takes the place of the one before, and leaves other changes alone', () => {
    // The second chest is dropped as a duplicate before the limit of two applies, so the lats stay
    // and the calves fall out. Four weeks from ten days ago end 18 days after NOW.
    const first = applyPhysiqueFocus(profile, ['chest', 'chest', 'lats', 'calves'], 4, daysAgo(10));
    expect(first?.adjustment).toMatchObject({
      kind: 'laggingMuscle',
      muscles: ['chest', 'lats'],
      endsAtUtc: daysAgo(-18),
      source: 'physique',
    });
    // Apart from its id it differs from the first focus only in its source, so the source alone
    // must decide that it survives.
    const own = { ...first?.adjustment, id: 'own', source: 'user' as const };
    const before = { ...profile, ...first?.profile };
    const withOwn = { ...before, programAdjustments: [...(before.programAdjustments ?? []), own] };
    const second = applyPhysiqueFocus(withOwn as typeof profile, ['calves'], 4, NOW);
    // The earlier focus was ended and then pruned, so it is gone from the list, not merely
    // inactive.
    expect(second?.profile.programAdjustments).toEqual([own, second?.adjustment]);
    expect(second && activePhysiqueFocus(second.profile, NOW)).toEqual(second?.adjustment);
    expect(applyPhysiqueFocus(profile, [], 4, NOW)).toBeNull();
  });

  it('lasts until after the next photos', () => {
    // Two weeks are added to each interval: 2 gives 4 and 6 gives 8, just within the bounds of 4
    // and 8.
    const settings = ([2, 3, 4, 6] as const).map((everyWeeks) => focusWeeks({ everyWeeks }));
    expect(settings).toEqual([4, 5, 6, 8]);
    expect(directExercisesFor('chest', 2)).toHaveLength(2);
  });
});

it('follows each muscle from check-in to check-in', () => {
  const read = (muscle: 'chest' | 'lats', development: number) => ({
    muscle,
    development,
    visibility: 'clear' as const,
    change: null,
    note: 'Seen.',
  });
  // Out of order on purpose: the results below must run from oldest to latest whatever the order
  // of the list.
  const checks = [
    testCheck(daysAgo(1), { muscles: [read('chest', 3), read('lats', 4)] }),
    testCheck(daysAgo(60), { muscles: [read('chest', 3)] }),
    testCheck(daysAgo(30), { muscles: [read('lats', 2)], overallChange: 'some_progress' }),
  ];
  expect(muscleTrend(checks, 'lats')).toEqual([
    { date: daysAgo(30), development: 2 },
    { date: daysAgo(1), development: 4 },
  ]);
  // The lats, which rose by 2, come before the unchanged chest. Each muscle counts only the
  // check-ins that have a reading of it, so both have 2 points out of three check-ins.
  expect(muscleChanges(checks)).toEqual([
    { muscle: 'lats', first: 2, latest: 4, points: 2 },
    { muscle: 'chest', first: 3, latest: 3, points: 2 },
  ]);
  expect(checks.map(({ result }) => physiqueResultStats(result).change)).toEqual([
    'none',
    'none',
    'some_progress',
  ]);
});

// Capitals make no difference, but a word for photo isn't enough by itself: the last message asks
// about a picture of food.
it.each([
  ['Please RATE MY BODY', true],
  ['How is my physique?', true],
  ['Do my check-in photos', true],
  ['weak points from my pictures', true],
  ['شوف صورة المتابعة', true],
  ['حلل عضلاتي', true],
  ['Two physiques', false],
  ['Rate my diet', false],
  ['صورة الأكل', false],
])('reads "%s" as a request about the body: %s', (message, expected) => {
  expect(isPhysiqueRequest(message)).toBe(expected);
});

it('has a text for every failure', () => {
  expect(physiqueErrorText('RATE_LIMITED').en).toBe('Too many requests. Wait a minute.');
  // toBe compares references, which works because both codes lack an entry and fall back to the
  // same object.
  expect(physiqueErrorText('UNKNOWN')).toBe(physiqueErrorText('NETWORK_UNAVAILABLE'));
});

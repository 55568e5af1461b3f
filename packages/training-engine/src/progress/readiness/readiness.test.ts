/*
 * Checks readiness against logs dated back from one fixed NOW, so the real clock has no say. The
 * helpers shape a log by its age or by the fatigue it leaves, and the estimate turns that into
 * scores and bands. Many cases sit just on either side of a limit, so a small change to a
 * threshold shows here.
 */
import type { MuscleId, SetEvent } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { createDefaultProfile } from '../../profile/profile';
import { DEFAULT_CONFIG } from '../../set-log/engine-config';
import { projectTraining } from '../../set-log/projection';
import { benchSet } from '../../testing/sample-sets.testing';
import {
  estimateReadiness,
  rankRecoveredMuscles,
  readinessConfig,
  sorenessPolicy,
  targetMuscleCount,
} from './readiness';

const NOW = '2026-03-08T12:00:00.000Z';
const bench = (days: number, fields: Partial<SetEvent> = {}) => benchSet(NOW, days, fields);
const readiness = (events: SetEvent[], more = {}) => estimateReadiness({ events, now: NOW, ...more });
/** So many sets that the chest has this much fatigue left. */
const tiredBy = (residual: number) => {
  // Twenty sets leave twenty times this, and the logarithm counts the days of halving until the
  // wanted rest remains: from 20 to 5 takes two days. That holds only while fatigue halves once a
  // day.
  const one = projectTraining([bench(0)], undefined, undefined, NOW).muscles.chest.residual;
  const days = Math.log2((one * 20) / residual);
  return Array.from({ length: 20 }, () => bench(days));
};
const bandAfter = (residual: number, band?: 'likelyReady' | 'somewhatTaxed') =>
  readiness(tiredBy(residual), band && { previous: { chest: { band } } }).chest.band;

it('knows nothing of a muscle that was never trained', () => {
  expect(readiness([]).chest).toEqual({
    muscleId: 'chest',
    score: null,
    residual: 0,
    leftScore: null,
    rightScore: null,
    band: 'unknown',
    confidence: 'low',
    reasons: [{ code: 'READINESS_IS_ESTIMATE' }],
  });
  // Soreness of 2 decides the band even without a score, while 1 is too little to replace unknown.
  const sore = readiness([], { feedback: { soreness: { chest: 2 } } }).chest;
  expect([sore.band, sore.reasons.length]).toEqual(['preferLighter', 2]);
  expect(readiness([], { feedback: { soreness: { chest: 1 } } }).chest.band).toBe('unknown');
});

it('knows a muscle that only gentle exercises train beside the lifts', () => {
  const raise = bench(1, { exerciseId: 'prone_t_raise', kind: 'skill' });
  const squat = bench(1, { exerciseId: 'barbell_squat' });
  expect(readiness([squat]).deltoid_posterior.band).toBe('unknown');
  // The score is 100 because the raise leaves no fatigue. Without the squat no muscle counts as
  // worked, so gentle sets are ignored.
  expect(readiness([raise, squat]).deltoid_posterior).toMatchObject({ score: 100, band: 'likelyReady' });
  expect(readiness([raise]).deltoid_posterior.band).toBe('unknown');
});

// A known band holds a little past its border: likelyReady down to 70 instead of 75, somewhatTaxed
// from 45 up to just under 80.
it.each([
  [4, undefined, 'somewhatTaxed'],
  [4, 'likelyReady', 'likelyReady'],
  [9.5, undefined, 'preferLighter'],
  [9.5, 'somewhatTaxed', 'somewhatTaxed'],
  [10, 'somewhatTaxed', 'preferLighter'],
  [3, 'somewhatTaxed', 'somewhatTaxed'],
  [2.5, 'somewhatTaxed', 'likelyReady'],
] as const)('with fatigue %s, after %s, is %s', (residual, previous, band) => {
  expect(bandAfter(residual, previous)).toBe(band);
});

it.each([
  [3, 0, 'somewhatTaxed'],
  [3, 12, 'somewhatTaxed'],
  [3, 20, 'likelyReady'],
  [1, 0, 'likelyReady'],
  [12, 0, 'preferLighter'],
] as const)('after %s sets, %s hours ago, is %s', (sets, hours, band) => {
  // Three older workouts lift confidence above low, so the 16-hour rule applies. It caps the score
  // at 69, within somewhatTaxed; one set is too little to set it off, and twelve score lower
  // anyway.
  const before = [20, 25, 30].map((days) => bench(days, { sessionId: `${days} days ago` }));
  const today = Array.from({ length: sets }, () => bench(hours / 24));
  expect(readiness([...before, ...today]).chest.band).toBe(band);
});

// With fewer than three sessions the cap lasts 36 hours, so 22 hours is still inside it and 48 is
// not.
it('leaves who is new to it the day after a workout to recover', () => {
  const after = (hours: number) => readiness([1, 2, 3].map(() => bench(hours / 24))).chest.band;
  expect([22, 48].map(after)).toEqual(['somewhatTaxed', 'likelyReady']);
});

it('tells the sides apart', () => {
  const both = readiness([bench(0)]).chest;
  expect([both.leftScore, both.rightScore]).toEqual([both.score, both.score]);
  const left = readiness([bench(0, { side: 'left' })]).chest;
  expect([left.leftScore, left.rightScore]).toEqual([both.score, null]);
  // One side's set weighs less on the muscle as a whole. Scores end at 100, so a null for both
  // would fail here.
  expect(left.score).toBeGreaterThan(both.score ?? 100);
});

it.each([
  [2, 'low'],
  [3, 'medium'],
  [8, 'high'],
])('after %s sessions is known with %s confidence', (sessions, confidence) => {
  const events = Array.from({ length: sessions }, (_, days) => bench(days));
  expect(readiness(events).chest.confidence).toBe(confidence);
});

it('ranks the most recovered muscles first, and what hurts last', () => {
  const lastThree = (days: number, painMuscles: MuscleId[] = []) =>
    rankRecoveredMuscles({ events: [bench(days)], now: NOW, feedback: { painMuscles } }).slice(-3);
  // The lowest score comes last.
  expect(lastThree(0)).toEqual(['deltoid_anterior', 'triceps', 'chest']);
  // All have recovered, and those never trained still come first.
  expect(lastThree(60, ['lats'])).toEqual(['triceps', 'deltoid_posterior', 'lats']);
});

it('lets fatigue fade as fast as the user’s formula says', () => {
  const profile = createDefaultProfile();
  // The same object must come back, not an equal copy.
  expect(readinessConfig(profile, NOW)).toBe(DEFAULT_CONFIG);
  const slow = { ...profile, trainingFormula: { ...profile.trainingFormula, recoveryHalfLifeHours: 30 } };
  expect(readinessConfig(slow, NOW)).toEqual({ ...DEFAULT_CONFIG, halfLifeHours: 30 });
});

it('aims at as many muscles as there is time for', () => {
  // At 18 minutes a muscle, rounded up, 45 minutes give 2.5 and so 3; 120 give 7, cut to 6.
  // Without a time it is 3.
  expect([45, 60, 30, 120, undefined].map(targetMuscleCount)).toEqual([3, 4, 2, 6, 3]);
});

it('spares a muscle from soreness of two on', () => {
  expect([0, 1, 2, 3].map((level) => sorenessPolicy(level).level)).toEqual([0, 0, 2, 3]);
});

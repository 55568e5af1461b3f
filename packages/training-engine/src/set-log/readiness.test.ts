/*
 * Follows fatigue from a single set up to the advice built on it: first the exposure and the style
 * factors of one set, then the projection of a log, then bands, confidence, ranking and the number
 * of muscles to aim at. All logs are laid out around one fixed moment. The band cases need a given
 * amount of fatigue, which `tiredBy` reaches by choosing how old its sets are.
 */
import type { MuscleId, SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, it } from 'vitest';
import { DEFAULT_CONFIG } from './engine-config';
import { computeExposure } from './exposure';
import { projectTraining } from './projection';
import { estimateReadiness, rankRecoveredMuscles, sorenessPolicy, targetMuscleCount } from './readiness';
import { crossfitFatigueMultiplier, powerliftingFatigueMultiplier } from './style-fatigue';
import { testSet } from './test-set';

const NOW = '2026-03-08T12:00:00.000Z';
const DAY_MS = 86_400_000;
const daysAgo = (days: number, ms = 0) => new Date(Date.parse(NOW) - days * DAY_MS + ms).toISOString();
/**
 * `changes` comes last so that a case can replace anything, the time included. Ten reps with two
 * in reserve is the plain set whose figures are all 1 below.
 */
const bench = (days: number, changes: Partial<SetEvent> = {}) =>
  testSet({ exerciseId: 'barbell_bench', occurredAtUtc: daysAgo(days), reps: 10, rir: 2, ...changes });
/**
 * Both credits are 1, so what comes out are the bare factors of the set.
 */
const exercise = {
  modality: 'strength' as const,
  defaultDurationSeconds: 40,
  muscles: [{ muscleId: 'chest' as const, role: 'direct' as const, setCredit: 1, fatigueCredit: 1 }],
};

describe('one set', () => {
  // The three numbers are `fractional`, `adjusted` and `fatigue`. Volume and fatigue part ways: an
  // unfinished set has no volume but half the fatigue, and one far from failure keeps its full
  // fraction while `adjusted` halves.
  it.each<[string, Partial<SetEvent>, [number, number, number]]>([
    ['of ten, two short of failure', {}, [1, 1, 1]],
    ['to failure', { rir: 0 }, [1, 1, 1.2]],
    ['far from failure', { rir: 6 }, [1, 0.5, 0.75]],
    ['of 40', { reps: 40 }, [1, 1, 1.75]],
    ['of one', { reps: 1 }, [1, 1, 0.5]],
    ['not finished', { completion: 'partial' }, [0, 0, 0.5]],
    ['to warm up', { kind: 'warmup' }, [0, 0, 0.2]],
    ['to warm up, not finished', { kind: 'warmup', completion: 'partial' }, [0, 0, 0.2]],
    ['of nothing', { reps: 0 }, [0, 0, 0]],
  ])('%s', (_case, changes, expected) => {
    const [exposure] = computeExposure(bench(0, changes), exercise as never);
    // Where no exposure comes back, -1 makes the case fail; a default of 0 would let the set of
    // nothing pass.
    const { fractional, adjusted, fatigue } = exposure ?? { fractional: -1, adjusted: -1, fatigue: -1 };
    [fractional, adjusted, fatigue].forEach((value, index) => {
      expect(value).toBeCloseTo(expected[index] ?? Number.NaN, 10);
    });
  });

  // The factors multiply: 1.15 × 1.15 is 1.3225, not 1.3.
  it.each([
    ['step_up', { restBeforeSeconds: 45, reps: 10 }, 1],
    ['step_up', { restBeforeSeconds: 20, reps: 15 }, 1.15 * 1.15],
    ['pushup', { restBeforeSeconds: 10, reps: 40 }, 1.15 * 1.3 * 1.1],
  ])('of %s in a hurry (%j) tires %s times as much', (id, changes, factor) => {
    expect(crossfitFatigueMultiplier({ id }, bench(0, changes))).toBeCloseTo(factor, 10);
  });

  // `rir` is set to null because `bench` gives 2 otherwise. A single without any effort noted
  // still gets 1.2, while six reps to failure stay at 1.
  it.each([
    [{ reps: 3, rir: null, rpe: 8 }, 1.2],
    [{ reps: 5, rir: null, rpe: 8 }, 1],
    [{ reps: 1, rir: null }, 1.2],
    [{ reps: 6, rir: 0 }, 1],
  ])('of a heavy squat with %j tires %s times as much', (changes, factor) => {
    expect(powerliftingFatigueMultiplier({ id: 'barbell_squat' }, bench(0, changes))).toBe(factor);
  });
});

describe('the last week and what is left of it', () => {
  const chest = (...events: SetEvent[]) => projectTraining(events, undefined, undefined, NOW).muscles.chest;

  it('counts a set for seven days, and its fatigue halves every day', () => {
    // Read from the catalog, so that a changed credit doesn't break the test.
    const credit = exerciseById('barbell_bench')?.muscles.find(
      ({ muscleId }) => muscleId === 'chest',
    )?.setCredit;
    expect(chest(bench(7)).total).toBe(credit);
    expect(chest(bench(7, { occurredAtUtc: daysAgo(7, -1) })).total).toBe(0);
    const fresh = chest(bench(0)).residual;
    expect(chest(bench(1)).residual).toBeCloseTo(fresh / 2, 12);
    expect(chest(bench(2)).residual).toBeCloseTo(fresh / 4, 12);
  });

  it('counts a one-sided set on its side, and half in all', () => {
    const [both, left] = [chest(bench(0)), chest(bench(0, { side: 'left' }))];
    // The side that worked gets as much as from a two-sided set; only the figures for the whole
    // body are halved.
    expect(left).toMatchObject({
      left: both.total,
      right: 0,
      total: both.total / 2,
      residual: both.residual / 2,
    });
  });

  it('counts a drop set as one harder set, in whatever order it was recorded', () => {
    const cluster = { parentClusterId: 'a', sessionId: 's' };
    const drops = [2, 3].map((minutes) =>
      bench(0, { ...cluster, kind: 'dropSegment', occurredAtUtc: daysAgo(0, (minutes - 5) * 60_000) }),
    );
    // The head is one minute old and the drops three and two, so by the clock they even come
    // before the set they belong to.
    const head = bench(0, { ...cluster, occurredAtUtc: daysAgo(0, -60_000) });
    const alone = chest({ ...head, parentClusterId: null });
    const together = chest(...drops, head);
    expect(together.residual).toBeCloseTo(alone.residual * 1.25, 12);
    // Drops add fatigue but no volume.
    expect(together.total).toBe(alone.total);
  });

  it('names what it doesn’t know once, and refuses a configuration that can’t be', () => {
    const unknown = [0, 1].map((days) => bench(days, { exerciseId: 'gone' }));
    expect(projectTraining(unknown, undefined, undefined, NOW).unknownExerciseIds).toEqual(['gone']);
    for (const config of [{ halfLifeHours: 10 }, { sensitivity: 0 }]) {
      // The log is empty, so the refusal depends on the settings alone.
      expect(() => projectTraining([], undefined, { ...DEFAULT_CONFIG, ...config }, NOW)).toThrow(
        'Invalid training projection context',
      );
    }
  });
});

describe('readiness', () => {
  const readiness = (events: SetEvent[], more = {}) => estimateReadiness({ events, now: NOW, ...more });
  /** So many sets that the chest has this much fatigue left. */
  const tiredBy = (residual: number) => {
    const one = projectTraining([bench(0)], undefined, undefined, NOW).muscles.chest.residual;
    // Twenty sets of fatigue `one` that halve daily leave 20 × `one` / 2^days, solved here for the
    // days. With `one` at 1 and 4 wanted that is log2(5), about 2.3 days. More than twenty fresh
    // sets can give would make the days negative, and sets in the future don't count.
    const days = Math.log2((one * 20) / residual);
    return Array.from({ length: 20 }, () => bench(days));
  };
  // Without a band the second argument is undefined and `readiness` falls back to its empty
  // default, so no earlier answer is handed in.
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
    // Soreness of 2 gives a band and a second reason even without any training; a level of 1
    // leaves the muscle unknown.
    const sore = readiness([], { feedback: { soreness: { chest: 2 } } }).chest;
    expect([sore.band, sore.reasons.length]).toEqual(['preferLighter', 2]);
    expect(readiness([], { feedback: { soreness: { chest: 1 } } }).chest.band).toBe('unknown');
  });

  // The band before holds on near a border, so that it doesn't flip back and forth: 4 is somewhat
  // taxed at first sight but stays ready after ready. On the way down 3 is not yet enough to be
  // ready again, and 2.5 is.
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

  it('tells the sides apart', () => {
    const { score, leftScore, rightScore } = readiness([bench(0, { side: 'left' })]).chest;
    // The right side has never worked, so it has no score at all rather than a full one. The left
    // bears the whole set, the body only half, hence the lower score on the left.
    expect(rightScore).toBeNull();
    expect(leftScore).toBeLessThan(score ?? 0);
  });

  it.each([
    [2, 'low'],
    [3, 'medium'],
    [8, 'high'],
  ])('after %s sessions is known with %s confidence', (sessions, confidence) => {
    // The index is the age in days, so eight sets reach back seven days.
    const events = Array.from({ length: sessions }, (_, days) => bench(days));
    expect(readiness(events).chest.confidence).toBe(confidence);
  });

  it('ranks the most recovered muscles first, and what hurts last', () => {
    const ranked = (painMuscles: MuscleId[] = []) =>
      rankRecoveredMuscles({ events: [bench(0)], now: NOW, feedback: { painMuscles } });
    // Only the chest has worked, so it comes last until pain puts the untrained lats behind it.
    expect(ranked().at(-1)).toBe('chest');
    expect(ranked(['lats']).at(-1)).toBe('lats');
  });

  it('aims at as many muscles as there is time for', () => {
    // Up to an hour this fits one muscle for each 15 minutes, but 120 minutes give 6 and not 8. No
    // time given counts like 45 minutes.
    expect([45, 60, 30, 120, undefined].map(targetMuscleCount)).toEqual([3, 4, 2, 6, 3]);
    // A soreness of 1 is treated as none.
    expect([0, 1, 2, 3].map((level) => sorenessPolicy(level).level)).toEqual([0, 0, 2, 3]);
  });
});

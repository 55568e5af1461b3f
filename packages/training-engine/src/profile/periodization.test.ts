/*
 * Runs `periodizationPhase` against one fixed time, `NOW`, so that every expected week can be
 * worked out by hand. The built-in wave is driven by the `trainingWeek` passed in, the own wave by
 * the time between `startedAtUtc` and `NOW`. Both formulas use cycles of five weeks, so index 4 is
 * the lighter week and index 5 starts again at 0.
 */
import { describe, expect, it } from 'vitest';
import { periodizationPhase } from './periodization';

const NOW = '2026-03-01T10:00:00.000Z';
const builtIn = { periodization: 'none', defaultWave: true, mesocycleWeeks: 5 } as const;
const own = { periodization: 'rirWave', defaultWave: false, mesocycleWeeks: 5 } as const;

/**
 * A negative number gives a time after `NOW`, and a fraction works too: 0.1 is 16.8 hours before
 * it.
 */
const weeksAgo = (weeks: number): string =>
  new Date(Date.parse(NOW) - weeks * 7 * 24 * 60 * 60 * 1000).toISOString();

describe('the phase of a training cycle', () => {
  it('raises effort with the built-in wave, then eases off', () => {
    // Values below 0 count as 0 and fractions are floored, so 1.9 is still week 1; 9 % 5 = 4 lands
    // on the lighter week.
    const phases = [-2, 0, 1.9, 2, 3, 9].map((trainingWeek) =>
      periodizationPhase({ formula: builtIn, now: NOW, trainingWeek, experience: 'advanced' }),
    );
    expect(phases.map(({ week, targetRir }) => [week, targetRir])).toEqual([
      [0, 3],
      [0, 3],
      [1, 2],
      [2, 1],
      [3, 1],
      [4, 4],
    ]);
    expect(phases[4]).toMatchObject({ active: true, weeks: 5, deload: false, volumeMultiplier: 1 });
    expect(phases[5]).toMatchObject({ active: true, weeks: 5, deload: true, volumeMultiplier: 0.5 });
  });

  it('needs a training week and room for the built-in wave', () => {
    const phase = { active: false, week: 0, weeks: 0, deload: false, targetRir: null, volumeMultiplier: 1 };
    const user = { now: NOW, experience: 'advanced' } as const;
    // Three weeks fall short of the least length of four, so even a known training week gives no
    // wave.
    expect(
      periodizationPhase({ ...user, formula: { ...builtIn, mesocycleWeeks: 3 }, trainingWeek: 1 }),
    ).toEqual(phase);
    expect(periodizationPhase({ ...user, formula: builtIn })).toEqual(phase);
    expect(
      periodizationPhase({ ...user, formula: { ...builtIn, defaultWave: false }, trainingWeek: 1 }),
    ).toEqual(phase);
  });

  it('raises volume too with the own wave, and spares beginners and older adults the last rep', () => {
    const wave = (user: { experience: 'beginner' | 'intermediate'; birthYear?: number }) =>
      [0, 1, 2, 3, 4, 5].map((weeks) => {
        const phase = periodizationPhase({ ...user, formula: own, now: NOW, startedAtUtc: weeksAgo(weeks) });
        return [phase.targetRir, phase.volumeMultiplier];
      });
    const usual = [
      [3, 1],
      [2, 1.1],
      [1, 1.2],
      [0, 1.3],
      [4, 0.5],
      [3, 1],
    ];
    // Only week 3 differs: its target of 3 - 3 = 0 is held at 1.
    const careful = usual.map(([rir, volume]) => [rir === 0 ? 1 : rir, volume]);
    expect(wave({ experience: 'intermediate', birthYear: 1967 })).toEqual(usual);
    expect(wave({ experience: 'beginner' })).toEqual(careful);
    // One birth year decides: 2026 - 1966 is 60, while 1967 gives 59 and the usual wave.
    expect(wave({ experience: 'intermediate', birthYear: 1966 })).toEqual(careful);
  });

  // A missing or unreadable start yields NaN and a future one a negative count; both end as week
  // 0.
  it.each([undefined, 'yesterday', weeksAgo(-3)])(
    'starts the own wave when its start is %s',
    (startedAtUtc) => {
      const phase = periodizationPhase({ formula: own, now: NOW, startedAtUtc, experience: 'advanced' });
      expect(phase).toMatchObject({ active: true, week: 0, weeks: 5 });
    },
  );

  it('gives way to a lighter week until it ends', () => {
    // The end itself is no longer part of the lighter week, so at exactly `NOW` the own wave is
    // back, one week after its start.
    const formula = { ...own, deloadUntilUtc: NOW };
    const user = { formula, startedAtUtc: weeksAgo(1), experience: 'advanced' } as const;
    const before = periodizationPhase({ ...user, now: weeksAgo(0.1) });
    expect(before).toEqual({
      active: true,
      week: 0,
      weeks: 1,
      deload: true,
      targetRir: 4,
      volumeMultiplier: 0.5,
    });
    expect(periodizationPhase({ ...user, now: NOW })).toMatchObject({ week: 1, deload: false });
  });
});

/*
 * Builds the script of one set as a flat list of timed steps and finds the step at which a running
 * clock stands. The level gives the counts and seconds; the total and the list of drills are
 * worked out from the steps, so they can't disagree with them. No state is kept: the caller passes
 * the elapsed time on each call.
 */
import type { PelvicFloorDrillId } from './drills';
import { type PelvicFloorLevel, pelvicLevel } from './levels';
import type { PelvicFloorFocus } from './pelvic-settings';

export type PelvicFloorStep = {
  readonly drill: PelvicFloorDrillId;
  readonly kind: 'inhale' | 'exhale' | 'hold' | 'release' | 'quick' | 'squeeze' | 'cough';
  readonly seconds: number;
  /** From 1 to `reps`. */
  readonly rep: number;
  readonly reps: number;
};

/** The timed script of one set. */
export type PelvicFloorPlan = {
  readonly level: PelvicFloorLevel;
  readonly focus: PelvicFloorFocus;
  readonly steps: readonly PelvicFloorStep[];
  readonly totalSeconds: number;
  /** In the order of their first use. */
  readonly drills: readonly PelvicFloorDrillId[];
};

/** Where a running clock stands in a set. */
export type PelvicFloorPhase = {
  readonly complete: boolean;
  /** Of the current step; the number of steps once the set is complete. */
  readonly index: number;
  readonly step?: PelvicFloorStep;
  /** Whole seconds left of the step. */
  readonly remainingSeconds: number;
};

export function pelvicFloorPlan(level: number, focus: PelvicFloorFocus = 'strength'): PelvicFloorPlan {
  const row = pelvicLevel(level);
  // Breathing alone is 10 breaths of 10 seconds at every level; the plan still carries the level.
  const steps = focus === 'relax' ? breaths(10) : strengthSteps(row);
  return {
    level: row,
    focus,
    steps,
    totalSeconds: steps.reduce((sum, { seconds }) => sum + seconds, 0),
    drills: [...new Set(steps.map(({ drill }) => drill))],
  };
}

export function pelvicPhase({ steps }: Pick<PelvicFloorPlan, 'steps'>, elapsedMs: number): PelvicFloorPhase {
  // A negative time, or one that isn't a finite number, counts as the start, so it can't complete
  // a set.
  const elapsed = Number.isFinite(elapsedMs) ? Math.max(0, elapsedMs / 1000) : 0;
  let end = 0;
  for (const [index, step] of steps.entries()) {
    end += step.seconds;
    // With 3.5 seconds gone, the first inhale, which ends at 4, shows 1 second; at exactly 4 the
    // comparison fails and the exhale shows 6. Rounding up keeps a running step from showing 0.
    if (end > elapsed) return { complete: false, index, step, remainingSeconds: Math.ceil(end - elapsed) };
  }
  return { complete: true, index: steps.length, remainingSeconds: 0 };
}

/**
 * A count of 0 gives no steps, so at levels 1 and 2 the knack is in neither the steps nor the
 * drills.
 */
const strengthSteps = (level: PelvicFloorLevel): PelvicFloorStep[] => [
  ...breaths(2),
  ...repeated('pf_long_hold', level.holds, [
    ['hold', level.holdSeconds],
    ['release', level.relaxSeconds],
  ]),
  ...repeated('pf_quick_flicks', level.quick, [
    ['quick', 1],
    ['release', level.quickRelaxSeconds],
  ]),
  ...repeated('pf_knack', level.knack, [
    ['squeeze', 2],
    ['cough', 2],
    ['release', 4],
  ]),
  ...breaths(2),
];

const breaths = (reps: number): PelvicFloorStep[] =>
  repeated('pf_relax_breathing', reps, [
    ['inhale', 4],
    ['exhale', 6],
  ]);

type TimedKind = readonly [kind: PelvicFloorStep['kind'], seconds: number];

/**
 * Finishes all kinds of one repetition before the next: hold, release, hold, release.
 */
const repeated = (drill: PelvicFloorDrillId, reps: number, kinds: readonly TimedKind[]): PelvicFloorStep[] =>
  Array.from({ length: reps }, (_, index) =>
    kinds.map(([kind, seconds]) => ({ drill, kind, seconds, rep: index + 1, reps })),
  ).flat();

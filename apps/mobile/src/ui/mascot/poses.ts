import type { MascotMood } from '../../domain/basics/mascot-moods';

/**
 * How he stands. Angles are degrees, clockwise as the viewer sees them; lengths are units of the canvas. "L" is his arm
 * on the viewer's left.
 */
export type MascotPose = {
  /** Whole arms, about the shoulder. */
  readonly uL: number;
  readonly uR: number;
  /** Forearms, about the elbow, on top of that. */
  readonly fL: number;
  readonly fR: number;
  /** About the neck. */
  readonly head: number;
  readonly lookX: number;
  readonly lookY: number;
  /** Lifts him; up is negative. */
  readonly bob: number;
  /** These turn and stretch him about his feet. */
  readonly tilt: number;
  readonly sx: number;
  readonly sy: number;
};

const STANDING: MascotPose = {
  uL: 6,
  fL: 4,
  uR: -6,
  fR: -4,
  head: 0,
  lookX: 0,
  lookY: 0,
  bob: 0,
  tilt: 0,
  sx: 1,
  sy: 1,
};

export const POSES: Readonly<Record<MascotMood, MascotPose>> = Object.freeze({
  idle: STANDING,
  nod: STANDING,
  curl: { ...STANDING, uL: 8, fL: 6, uR: -8, fR: 0, lookX: 2 },
  wave: { ...STANDING, uL: 120, fL: 60, head: -3 },
  cheer: { ...STANDING, uL: 90, fL: 90, uR: -90, fR: -90 },
  think: { ...STANDING, uL: -50, fL: -120, uR: 35, fR: 60, head: -6, lookX: 2, lookY: -2.5 },
  concern: { ...STANDING, uL: -20, fL: -31, uR: 20, fR: 31, head: 4, lookY: 1.5, sy: 0.985 },
  sleep: { ...STANDING, uL: 3, fL: 2, uR: -3, fR: -2, head: 10, sy: 0.985 },
});

/** How he stands while nothing moves: a curl is shown half way up. */
export const stillPose = (mood: MascotMood): MascotPose =>
  mood === 'curl' ? { ...POSES.curl, fR: -115 } : POSES[mood];

import type { MascotMood } from '../../domain/basics/mascot-moods';
import { type MascotPose, POSES } from './poses';

/** All that can move: his pose, his eyelids (`blink`, 1 is open) and the clock of what hangs in the air (`fx`). */
export type Channel = keyof MascotPose | 'blink' | 'fx';

export type Values = Readonly<Record<Channel, number>>;

export type Step = {
  /** A step without an aim waits. */
  readonly to?: number;
  readonly ms: number;
  readonly curve?: Curve;
};

/** What a channel does from the pose on. A round ends where it began. */
export type Motion = { readonly once?: readonly Step[]; readonly round?: readonly Step[] };

export type Motions = Readonly<Partial<Record<Channel, Motion>>>;

/** What he does in a mood, once he has taken its pose. */
export const motionsOf = (mood: MascotMood): Motions => MOTIONS[mood];

/** Where everything is when he has just taken a mood's pose. */
export const startOf = (mood: MascotMood): Values => ({ ...POSES[mood], blink: 1, fx: 0 });

/** Where everything is that many milliseconds later. */
export function valuesAt(mood: MascotMood, ms: number): Values {
  const moved = Object.entries(motionsOf(mood)).map(([channel, { once = [], round = [] }]) => {
    const start = startOf(mood)[channel as Channel];
    const onceMs = lengthOf(once);
    if (ms < onceMs || round.length === 0) return [channel, valueAt(once, start, ms)];
    return [channel, valueAt(round, valueAt(once, start, onceMs), (ms - onceMs) % lengthOf(round))];
  });
  return { ...startOf(mood), ...Object.fromEntries(moved) };
}

/** Where a channel is that many milliseconds after it began its steps at `from`. */
export function valueAt(steps: readonly Step[], from: number, ms: number): number {
  let value = from;
  let left = ms;
  for (const step of steps) {
    const aim = step.to ?? value;
    if (left < step.ms) return value + (aim - value) * CURVES[step.curve ?? 'inOut'](left / step.ms);
    value = aim;
    left -= step.ms;
  }
  return value;
}

export const lengthOf = (steps: readonly Step[]): number => steps.reduce((sum, { ms }) => sum + ms, 0);

type Curve = keyof typeof CURVES;

const CURVES = {
  linear: (t: number) => t,
  in: (t: number) => t * t,
  out: (t: number) => t * (2 - t),
  inOut: (t: number) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2),
};

const to = (value: number, ms: number, curve?: Curve): Step => ({ to: value, ms, ...(curve && { curve }) });
const wait = (ms: number): Step => ({ ms });

function breathing({ sx, sy }: MascotPose, ms = 1800) {
  return {
    sy: { round: [to(sy * 1.012, ms), to(sy, ms)] },
    sx: { round: [to(sx * 0.996, ms), to(sx, ms)] },
  } satisfies Motions;
}

const clock = (ms: number): Motion => ({ round: [to(1, ms, 'linear'), to(0, 0)] });

/** One blink, then two. */
const BLINKING: Motion = {
  round: [
    wait(2600),
    to(0.1, 70),
    to(1, 90),
    wait(3400),
    to(0.1, 70),
    to(1, 80),
    wait(140),
    to(0.1, 70),
    to(1, 90),
  ],
};

const AWAKE: Motions = { ...breathing(POSES.idle), blink: BLINKING };

/** He crouches, takes off, lands with weight, and then breathes. */
const JUMP = {
  bob: [wait(140), to(-14, 280, 'out'), to(0, 240, 'in')],
  sy: [to(0.94, 140), to(1.03, 200), wait(80), to(1, 240), to(0.96, 90), to(1, 160)],
  sx: [to(1.03, 140), to(0.985, 200), wait(80), to(1, 240), to(1.02, 90), to(1, 160)],
  fL: [to(105, 140), wait(610), to(90, 160)],
  fR: [to(-105, 140), wait(610), to(-90, 160)],
};

const MOTIONS: Readonly<Record<MascotMood, Motions>> = {
  idle: AWAKE,
  nod: { ...AWAKE, head: { once: [to(7, 180), to(0, 200), to(6, 170), to(0, 220)] } },
  curl: {
    ...AWAKE,
    fx: clock(1500),
    fR: { round: [to(-150, 600), wait(250), to(0, 900), wait(500)] },
    lookY: { round: [to(-1.5, 600), wait(250), to(0, 900), wait(500)] },
  },
  wave: {
    ...AWAKE,
    fL: { round: [to(85, 220), to(40, 220), to(85, 220), to(40, 220), to(60, 180), wait(1000)] },
  },
  cheer: {
    fx: clock(1500),
    bob: { once: JUMP.bob },
    fL: { once: JUMP.fL },
    fR: { once: JUMP.fR },
    sy: { once: JUMP.sy, ...breathing(POSES.cheer).sy },
    sx: { once: JUMP.sx, ...breathing(POSES.cheer).sx },
  },
  think: {
    ...AWAKE,
    fx: clock(1500),
    head: { once: [to(-3, 1400), to(-7, 1400)], round: [to(-3, 1400), to(-7, 1400)] },
  },
  concern: { ...breathing(POSES.concern), blink: BLINKING },
  sleep: { ...breathing(POSES.sleep, 2400), fx: clock(2400) },
};

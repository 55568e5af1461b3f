import type { WodFormat } from '@velmo/contracts';
import { type BenchmarkWod, LEVEL_PLAN, type ReasonToken, type WodTemplate } from '@velmo/training-engine';
import type { Athlete } from './athlete';
import type { Movements, PossibleMovement } from './movements';

/** One movement with its dose for a round or an interval. */
export type DosedMovement = PossibleMovement & {
  readonly amount: number;
  readonly unit: PossibleMovement['movement']['unit'];
};

/** A workout of the day that is ready to be put into a plan. */
export type WrittenWod = {
  readonly format: WodFormat;
  readonly movements: readonly DosedMovement[];
  readonly estimatedSeconds: number;
  /** How often a movement comes. */
  readonly rounds: number;
  readonly args: NonNullable<ReasonToken['args']>;
};

/** Who gets tired slows down. */
const FATIGUE = 1.25;
/** Between two movements. */
const CHANGE_SECONDS = 5;
const SHORTEST_CAP_MINUTES = 6;
const NEWCOMER_MINUTES = 6;
/** Of each minute at the most, so that some rest is left. */
const EMOM_WORK_SECONDS = 40;
const EMOM_MINUTES = 12;
const TABATA = { work: 20, rest: 10, rounds: 8, stationRest: 60 };
const INTERVAL_MINUTES = 10;
/** One pass of a short workout for time, and of a long list, against a single round. */
const PASSES = { for_time: 3, chipper: 2.5 };

/** For who can neither run nor row anywhere, nor do a push-up yet. */
const IN_PLACE_OF_OTHERS: readonly PossibleMovement['movement']['slot'][] = [
  'lunge',
  'squat',
  'hinge',
  'core',
];

/**
 * Null where the place, the limits or the time have nothing for the template; legs and trunk may stand in for one of several
 * movements.
 */
export function writtenWod(
  { id, format, slots, prefer }: WodTemplate,
  movements: Movements,
  athlete: Athlete,
  mostMinutes: number,
  hasStandIns = false,
): WrittenWod | null {
  const scheme = format === 'rep_scheme' ? schemeOf(id, athlete) : undefined;
  const most = Math.max(...(scheme ?? []));
  const total = scheme?.reduce((sum, reps) => sum + reps, 0) ?? 0;
  const suits = (one: PossibleMovement) =>
    !scheme ||
    (one.movement.unit === 'reps' &&
      most <= MOST_OF_DOSE * one.movement.dose[athlete.level] &&
      total <= mostInScheme(one, athlete));
  const chosen: PossibleMovement[] = [];
  for (const slot of slots) {
    const find = (some: typeof slot) => movements.forSlot(some, prefer, chosen).find(suits);
    const next = find(slot) ?? (hasStandIns && slots.length > 1 ? find(IN_PLACE_OF_OTHERS) : undefined);
    // Nobody does jumping jacks for ten minutes: alone stands only what covers ground or a machine counts.
    if (slots.length === 1 && next?.movement.unit === 'seconds') return null;
    if (!next) return null;
    chosen.push(next);
  }
  return dosedWod(id, format, chosen, athlete, mostMinutes);
}

const schemeOf = (template: string, { level }: Athlete): readonly number[] =>
  (template === 'gym_ladder' ? LEVEL_PLAN.ladders : LEVEL_PLAN.repSchemes)[level];

/** Over all rounds: forty pull-ups are for who does nine in a row, or whose level is used to as many. */
const MOST_TIMES_IN_SCHEME = 4.5;
const mostInScheme = (one: PossibleMovement, { level }: Athlete): number =>
  soonFails(one)
    ? MOST_TIMES_IN_SCHEME * (one.mostReps || one.movement.dose[level])
    : Number.POSITIVE_INFINITY;

/** The first round of a falling scheme may ask for so many times the usual: twelve pull-ups, but no twelve wall walks. */
const MOST_OF_DOSE = 2.2;

function dosedWod(
  template: string,
  format: WodFormat,
  chosen: readonly PossibleMovement[],
  athlete: Athlete,
  mostMinutes: number,
): WrittenWod | null {
  const { level, isLight, isNewcomer, settings, share } = athlete;
  const usualMinutes = (minutes: number) => (isLight ? Math.round(minutes * share) : minutes);
  const write: Write = (movements, shape, rounds, estimatedSeconds) =>
    estimatedSeconds <= mostMinutes * 60
      ? { format, movements, estimatedSeconds, rounds, args: { template, ...shape } }
      : null;
  const dosed = (passes = 1) => chosen.map((one) => usualDose(one, athlete, passes));

  switch (format) {
    case 'amrap': {
      const wished = isNewcomer ? NEWCOMER_MINUTES : usualMinutes(LEVEL_PLAN.amrapMinutes[level]);
      const minutes = Math.min(wished, Math.floor(mostMinutes));
      const secondsFor = (rounds: number) =>
        roundSeconds(inReason(dosed(), rounds, level)) * FATIGUE * rounds;
      // Fewer reps make quicker rounds, and so more of them.
      let rounds = 1;
      while (rounds < MOST_ROUNDS && secondsFor(rounds + 0.5) < minutes * 60) rounds++;
      const time = Math.min(minutes, Math.ceil(secondsFor(rounds + 0.5) / 60));
      return write(inReason(dosed(), rounds, level), { minutes: time }, rounds, time * 60);
    }
    case 'emom': {
      const cycles = Math.max(
        2,
        Math.min(4, Math.floor(Math.min(mostMinutes, usualMinutes(EMOM_MINUTES)) / chosen.length)),
      );
      const minutes = cycles * chosen.length;
      const movements = dosed().map((one) => within(one, EMOM_WORK_SECONDS));
      return write(movements, { minutes, every: 60 }, cycles, minutes * 60);
    }
    case 'tabata': {
      // All that one has, eight times over, is nothing to recover with, unless somebody asks for it.
      if (isLight && settings.today?.format !== 'tabata') return null;
      const station = TABATA.rounds * (TABATA.work + TABATA.rest);
      const seconds = chosen.length * station + (chosen.length - 1) * TABATA.stationRest;
      const movements = chosen.map((one) => inSeconds(one, TABATA.work));
      const { work, rest } = TABATA;
      return write(movements, { minutes: Math.ceil(seconds / 60), work, rest }, TABATA.rounds, seconds);
    }
    case 'interval': {
      const [work, rest] = LEVEL_PLAN.interval[level];
      const minutes = Math.min(
        isNewcomer ? NEWCOMER_MINUTES : usualMinutes(INTERVAL_MINUTES),
        Math.floor(mostMinutes),
      );
      const rounds = Math.max(1, Math.floor((minutes * 60) / (work + rest)));
      const movements = chosen.map((one) => within(usualDose(one, athlete, 9), work));
      const each = Math.max(1, Math.round(rounds / chosen.length));
      return write(movements, { minutes, rounds, work, rest }, each, minutes * 60);
    }
    case 'rep_scheme': {
      const scheme = schemeOf(template, athlete);
      const reps = scheme.reduce((sum, count) => sum + count, 0);
      const movements = chosen.map((one) => ({ ...one, amount: 1, unit: 'reps' as const }));
      return forTime(write, movements, reps, { scheme: scheme.join('-') }, scheme.length);
    }
    case 'rounds_for_time': {
      const rounds = isNewcomer ? 2 : LEVEL_PLAN.rftRounds[level];
      return forTime(write, dosed(), rounds, { rounds }, rounds);
    }
    case 'for_time':
    case 'chipper':
      return forTime(write, dosed(isNewcomer ? 2 : PASSES[format]), 1, {}, 1);
  }
}

/** A benchmark as it is written, with what the athlete does in place of what they can't; null where that isn't possible. */
export function benchmarkWod(
  benchmark: BenchmarkWod,
  movements: Movements,
  athlete: Athlete,
): WrittenWod | null {
  const { id, format, scheme, rounds, minutes, capMinutes, advancedOnly } = benchmark;
  if ((advancedOnly && athlete.level < 2) || !athlete.mayTakeBenchmarks) return null;
  const found = benchmark.movements.map(({ exerciseId, amount, unit, rx }) => {
    const possible = movements.possible(exerciseId);
    if (!possible) return undefined;
    const { factor, from, movement } = possible;
    return {
      ...possible,
      // Some benchmarks have loads of their own.
      movement: rx && !from ? { ...movement, rx } : movement,
      unit,
      amount: factor === 1 ? amount : rounded(amount * factor, unit),
    };
  });
  const dosed = found.filter((one) => one !== undefined);
  if (dosed.length < found.length) return null;
  const total = scheme?.reduce((sum, count) => sum + count, 0) ?? rounds ?? 1;
  const workSeconds = roundSeconds(dosed, scheme ? 0 : CHANGE_SECONDS) * total * FATIGUE;
  const cap = capMinutes ? capMinutes * 60 : undefined;
  return {
    format,
    movements: dosed,
    estimatedSeconds: Math.round(minutes ? minutes * 60 : Math.min(cap ?? workSeconds, workSeconds)),
    rounds: scheme?.length ?? rounds ?? 1,
    args: {
      template: id,
      benchmark: id,
      ...(scheme && { scheme: scheme.join('-') }),
      ...(rounds && { rounds }),
      ...(minutes && { minutes }),
      ...(cap && { cap }),
    },
  };
}

type Write = (
  movements: readonly DosedMovement[],
  shape: NonNullable<ReasonToken['args']>,
  rounds: number,
  estimatedSeconds: number,
) => WrittenWod | null;

/** The cap lets all but the slowest finish. */
function forTime(
  write: Write,
  movements: readonly DosedMovement[],
  times: number,
  shape: NonNullable<ReasonToken['args']>,
  rounds: number,
): WrittenWod | null {
  const seconds = Math.round(roundSeconds(movements, times > 10 ? 0 : CHANGE_SECONDS) * times * FATIGUE);
  const capMinutes = Math.max(SHORTEST_CAP_MINUTES, Math.ceil((seconds * 1.4) / 60));
  return write(movements, { ...shape, cap: capMinutes * 60 }, rounds, seconds);
}

function usualDose(one: PossibleMovement, { level, share }: Athlete, passes: number): DosedMovement {
  const { unit, dose, eccentric } = one.movement;
  // Lowering a load is what makes untrained muscles sore for days.
  const amount = dose[level] * one.factor * (eccentric ? share : Math.sqrt(share));
  return {
    ...one,
    unit,
    amount: rounded(Math.min(amount * passes, Math.max(amount, mostInPass(one, level))), unit),
  };
}

/**
 * What soon fails is done in so many bites at the most, by level: whoever manages eight push-ups in a row would stand before 25 for
 * minutes. Nor does anybody begin with a hundred landings.
 */
const MOST_BITES = [2, 3, 3] as const;
const mostInPass = (one: PossibleMovement, level: Athlete['level']): number =>
  soonFails(one) || isCountedJump(one) ? MOST_BITES[level] * one.mostReps : Number.POSITIVE_INFINITY;
const isCountedJump = ({ movement: { slot, tags, unit } }: PossibleMovement): boolean =>
  unit === 'reps' && (slot === 'jump' || tags?.includes('jump') === true);
const soonFails = ({ exercise, movement: { modality, slot, unit } }: PossibleMovement): boolean =>
  unit === 'reps' &&
  (slot === 'push' || slot === 'pull' || modality === 'W' || exercise.demands.includes('hanging'));

/** Of landings, presses, pulls and loads nobody recovers from more in a workout, in usual amounts. Air squats go on and on. */
const MOST_DOSES = 5;
const MOST_ROUNDS = 10;
const SOON_SORE: readonly PossibleMovement['movement']['slot'][] = ['jump', 'push', 'pull'];

const inReason = (
  movements: readonly DosedMovement[],
  rounds: number,
  level: Athlete['level'],
): DosedMovement[] =>
  movements.map((one) => {
    const { slot, dose, modality } = one.movement;
    const most = Math.floor((MOST_DOSES * dose[level] * one.factor) / rounds);
    return SOON_SORE.includes(slot) || modality === 'W'
      ? { ...one, amount: Math.min(one.amount, Math.max(1, most)) }
      : one;
  });

function within(one: DosedMovement, seconds: number): DosedMovement {
  const fitting = Math.floor(seconds / one.movement.secondsPerUnit);
  // Nobody writes down 13 of something.
  const most = fitting > 10 ? fitting - (fitting % 2) : fitting;
  return { ...one, amount: rounded(Math.max(1, Math.min(one.amount, most)), one.unit) };
}

const inSeconds = (one: PossibleMovement, seconds: number): DosedMovement => ({
  ...one,
  unit: 'seconds',
  amount: seconds,
});

const roundSeconds = (movements: readonly DosedMovement[], changeSeconds = CHANGE_SECONDS): number =>
  movements.reduce((sum, one) => sum + secondsOf(one) + changeSeconds, 0);

export const secondsOf = ({ amount, unit, movement }: DosedMovement): number =>
  unit === 'seconds' ? amount : amount * movement.secondsPerUnit;

/** In amounts that one can count or read from a machine. */
function rounded(amount: number, unit: DosedMovement['unit']): number {
  const to = (step: number) => Math.max(step, Math.round(amount / step) * step);
  if (unit === 'meters') return to(amount > 60 ? 50 : 5);
  if (unit === 'seconds') return to(5);
  return to(amount > 16 ? 5 : 1);
}

import type { TrainingFormula, TrainingFormulaChange, TrainingProfile } from '@velmo/contracts';
import { type ResolvedTrainingFormula, resolveTrainingFormula } from '@velmo/training-engine';
import { describeFormulaChange } from '../../formula-lines';
import { says } from '../denials';
import { nicknameIn } from '../exercise-names';
import { withoutQuestions } from '../questions';
import { cardioMinutesIn, repCountIn, repRangeIn, restIn, setCountIn } from './formula-numbers';
import * as words from './formula-words';

export type FormulaAnswer = {
  /** Only what changes. */
  readonly change: Partial<TrainingFormulaChange>;
  /** Minutes of the message are a rest or cardio, not how long workouts last. */
  readonly consumedMinutes: boolean;
  /** What changes, line by line the same in both languages. */
  readonly ar: readonly string[];
  readonly en: readonly string[];
};

type Request = {
  readonly text: string;
  readonly formula: ResolvedTrainingFormula;
  /** It is about some muscles: the work of all others stays. */
  readonly muscleSpecific: boolean;
  /** Numbers beside a lift are for that lift alone. */
  readonly isAboutOneExercise: boolean;
};

type FormulaRule = (request: Request) => TrainingFormula | undefined;

/** Reads a change of the rules by which all workouts are prescribed. Those that come later hold over those before. */
export function interpretFormulaRequest(
  typed: string,
  profile: TrainingProfile,
  { muscleSpecific = false, now }: { readonly muscleSpecific?: boolean; readonly now?: string } = {},
): FormulaAnswer | null {
  const text = withoutQuestions(typed);
  const formula = resolveTrainingFormula(profile, now);
  const request = {
    text,
    formula,
    muscleSpecific,
    isAboutOneExercise: nicknameIn(text) !== undefined || words.ONE_EXERCISE.test(text),
  };
  const change: Partial<TrainingFormulaChange> = Object.assign(
    {},
    says(text, words.RESET) && { resetToDefaults: true },
    ...RULES.map((rule) => rule(request)),
  );
  if (Object.keys(change).length === 0) return null;
  const lines = describeFormulaChange(change);
  return {
    change,
    consumedMinutes: restIn(text)?.inMinutes === true || Boolean(cardioMinutesIn(text)),
    ar: lines.map(({ ar }) => ar),
    en: lines.map(({ en }) => en),
  };
}

const reps: FormulaRule = ({ text, formula, isAboutOneExercise }) => {
  if (!isAboutOneExercise) {
    const range = repRangeIn(text);
    if (range !== undefined) return range ? repRanges(range, range) : undefined;
    const count = repCountIn(text);
    if (count === null) return undefined;
    if (count) return repRanges([count, Math.min(20, count + 2)], [count, Math.min(20, count + 2)]);
  }
  const isTooMany = says(text, words.TOO_MANY_REPS);
  if (isTooMany || says(text, words.TOO_FEW_REPS)) {
    const shift = isTooMany ? fewerReps : moreReps;
    return repRanges(shift(formula.compoundRepRange), shift(formula.isolationRepRange));
  }
  if (says(text, words.HEAVIER)) return repRanges([5, 8], [8, 12]);
  return says(text, words.LIGHTER) ? repRanges([10, 15], [12, 20]) : undefined;
};

type Range = readonly [number, number];

const repRanges = (compound: Range, isolation: Range): TrainingFormula => ({
  compoundRepMin: compound[0],
  compoundRepMax: compound[1],
  isolationRepMin: isolation[0],
  isolationRepMax: isolation[1],
});

const fewerReps = ([low, high]: Range): Range => repRange(low - 2, high - 3);
const moreReps = ([low, high]: Range): Range => repRange(low + 2, high + 3);

function repRange(low: number, high: number): Range {
  const min = held(low, 4, 18);
  return [min, held(high, min + 2, 20)];
}

const sets: FormulaRule = ({ text, formula: { setsPerExercise }, muscleSpecific, isAboutOneExercise }) => {
  const count = isAboutOneExercise ? undefined : setCountIn(text);
  if (count) return { setsPerExercise: count };
  if (muscleSpecific || isAboutOneExercise) return undefined;
  const step = stepOf(text, words.MORE_SETS, words.FEWER_SETS);
  return step === 0 ? undefined : { setsPerExercise: held(setsPerExercise + step, 1, 5) };
};

const rest: FormulaRule = ({ text, formula: { compoundRestSeconds, isolationRestSeconds } }) => {
  const seconds = restIn(text)?.seconds;
  if (seconds) return rests(seconds, seconds);
  const step = 30 * stepOf(text, words.LONGER_REST, words.SHORTER_REST);
  return step === 0 ? undefined : rests(compoundRestSeconds + step, isolationRestSeconds + step);
};

const rests = (compound: number, isolation: number): TrainingFormula => ({
  compoundRestSeconds: held(compound, 30, 300),
  isolationRestSeconds: held(isolation, 30, 240),
});

const effort: FormulaRule = ({ text, formula, isAboutOneExercise }) => {
  if (says(text, words.TOO_SORE)) return eased(formula, 0.85);
  // A hard exercise is no reason to ease all others.
  if (isAboutOneExercise) return undefined;
  if (says(text, words.HARDER)) return hardened(formula);
  return says(text, words.EASIER) ? eased(formula) : undefined;
};

type Formula = Request['formula'];
const withReserve = ({ targetRir }: Formula, change: number) => ({
  targetRir: held(targetRir + change, 0, 4),
});
/** Every workout harder, and easier. */
export const hardened = (formula: Formula) => withReserve(formula, -1);
export const eased = (formula: Formula, volume = 0.9) => ({
  ...withReserve(formula, 1),
  ...weeklyVolume(formula.weeklyVolumeMultiplier * volume),
});

const volume: FormulaRule = ({ text, formula, muscleSpecific }) => {
  const step = muscleSpecific ? 0 : stepOf(text, words.MORE_VOLUME, words.LESS_VOLUME);
  return step === 0 ? undefined : weeklyVolume(formula.weeklyVolumeMultiplier + 0.15 * step);
};

const weeklyVolume = (multiplier: number) => ({
  weeklyVolumeMultiplier: Math.round(held(multiplier, 0.5, 1.5) * 100) / 100,
});

const warmup: FormulaRule = ({ text }) => {
  if (words.NO_WARMUP.test(text)) return { warmupSets: 0 };
  return says(text, words.WARMUP) ? { warmupSets: 2 } : undefined;
};

const finisher: FormulaRule = ({ text }) => {
  const minutes = cardioMinutesIn(text);
  if (minutes !== undefined) return minutes ? { cardioFinisherMinutes: minutes } : undefined;
  return says(text, words.CARDIO_FINISHER) ? { cardioFinisherMinutes: 10 } : undefined;
};

const cycles: FormulaRule = ({ text, formula: { periodization, mesocycleWeeks } }) =>
  says(text, words.PERIODIZATION)
    ? { periodization: 'rirWave', mesocycleWeeks: periodization === 'rirWave' ? mesocycleWeeks : 5 }
    : undefined;

/** The first phrase that a message says sets its values. */
const choice =
  (...choices: readonly (readonly [phrase: RegExp, values: TrainingFormula])[]): FormulaRule =>
  ({ text }) =>
    choices.find(([phrase]) => says(text, phrase))?.[1];

const RULES: readonly FormulaRule[] = [
  reps,
  sets,
  rest,
  effort,
  volume,
  choice(
    [words.FASTER_PROGRESS, { progressionPace: 'fast', loadIncrementMultiplier: 1.5 }],
    [words.SLOWER_PROGRESS, { progressionPace: 'conservative', loadIncrementMultiplier: 1 }],
  ),
  choice([words.START_LIGHTER, { startingLoadMultiplier: 0.85 }]),
  choice([words.MACHINES, { freeWeightBias: -0.6 }], [words.FREE_WEIGHTS, { freeWeightBias: 0.6 }]),
  choice([words.BODYWEIGHT, { bodyweightBias: 0.6 }]),
  choice(
    [words.ENOUGH_OF_THE_SAME, { variety: 0.9 }],
    [words.SAME_EXERCISES, { variety: 0.1 }],
    [words.MORE_VARIETY, { variety: 0.9 }],
  ),
  warmup,
  finisher,
  cycles,
  choice([words.SLOW_RECOVERY, { recoveryHalfLifeHours: 30 }]),
  choice([words.FIXED_SET_LOADS, { autoregulateSets: false }]),
  choice([words.SAME_REPS, { repUndulation: false }], [words.HEAVY_AND_LIGHT_DAYS, { repUndulation: true }]),
];

/** 1 for more, -1 for less, 0 when neither is wished. */
function stepOf(text: string, more: RegExp, less: RegExp): -1 | 0 | 1 {
  if (says(text, more)) return 1;
  return says(text, less) ? -1 : 0;
}

const held = (value: number, min: number, max: number): number => Math.min(max, Math.max(min, value));

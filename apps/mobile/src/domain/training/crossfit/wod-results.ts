import type { ChooseText, CrossfitTier, TrainingProfile, WodScore } from '@velmo/contracts';
import { countMessage, toWesternDigits } from '@velmo/localisation';
import {
  BENCHMARKS,
  type BenchmarkWod,
  benchmarkRecords,
  isBenchmarkPr,
  type Wod,
  withWodScore,
} from '@velmo/training-engine';
import { wodTime } from './wod-clock';

/** What the user has entered of a result. */
export type WodScoreForm = {
  readonly tier: CrossfitTier;
  readonly effort?: WodScore['effort'];
  /** The time cap came before the end. */
  readonly capped?: boolean;
  /** As it was typed. */
  readonly time?: string;
  readonly rounds?: number;
  /** Extra reps, those done before the cap, or whatever the workout counts. */
  readonly reps?: number;
};

export type BenchmarkBoardRow = {
  readonly benchmark: BenchmarkWod;
  /** The best result of each level that has one. */
  readonly best: Readonly<Partial<Record<CrossfitTier, WodScore>>>;
};

const MOST_METERS = 100_000;

const LONGEST_SECONDS = 4 * 60 * 60;
const LONGEST_ID = 80;

/** Seconds, from "7:20" in any digits and with any point; a bare number below 60 means minutes. */
export function parseWodTime(text: string): number | null {
  const plain = toWesternDigits(text.trim()).replace(/[.,٫]/g, ':');
  const [, first, second] = /^(\d{1,3})(?::(\d{1,2}))?$/.exec(plain) ?? [];
  if (first === undefined || Number(second ?? 0) >= 60) return null;
  const isMinutes = second !== undefined || Number(first) < 60;
  const seconds = isMinutes ? Number(first) * 60 + Number(second ?? 0) : Number(first);
  return seconds >= 1 && seconds <= LONGEST_SECONDS ? seconds : null;
}

/** The result to store, or what of it can't be read. */
export function scoreFromForm(
  wod: Wod,
  planId: string,
  form: WodScoreForm,
  atUtc: string,
): { readonly score: WodScore } | { readonly error: 'time' | 'reps' } {
  const result = resultOf(wod, form);
  if (typeof result === 'string') return { error: result };
  return {
    score: {
      id: `wod-${planId}`.slice(0, LONGEST_ID),
      atUtc,
      format: wod.format,
      tier: form.tier,
      planId,
      ...(wod.benchmarkId && { benchmarkId: wod.benchmarkId }),
      ...(form.effort && { effort: form.effort }),
      ...result,
    },
  };
}

/** What was written down of a planned workout for time or rounds. Its sets are done then, ticked or not. */
export const scoreOf = (
  plannedId: string,
  { crossfit }: Pick<TrainingProfile, 'crossfit'>,
): WodScore | undefined => crossfit?.scores?.find(({ planId }) => planId === plannedId);

/** The form that a stored result comes from. */
export function formOfScore({ tier, effort, capped, timeSeconds, rounds, reps }: WodScore): WodScoreForm {
  return {
    tier,
    ...(effort && { effort }),
    ...(capped && { capped }),
    ...(timeSeconds !== undefined && !capped && { time: wodTime(timeSeconds) }),
    ...(rounds !== undefined && { rounds }),
    ...(reps !== undefined && { reps }),
  };
}

/** Stores a result, and tells whether it is a record: the first one of a benchmark at a level is none yet. */
export function saveWodScore(
  profile: TrainingProfile,
  score: WodScore,
): { readonly profile: TrainingProfile; readonly pr: boolean } {
  const previous = profile.crossfit?.scores ?? [];
  const hasRival = previous.some(
    ({ id, benchmarkId, tier }) =>
      id !== score.id && benchmarkId === score.benchmarkId && tier === score.tier,
  );
  return {
    profile: { ...profile, crossfit: withWodScore(profile.crossfit, score) },
    pr: hasRival && isBenchmarkPr(score, previous),
  };
}

/** A result in a few words, such as "7 rounds + 12". */
export function scoreText(
  { capped, timeSeconds, rounds, reps = 0, scoreUnit }: WodScore,
  number: (value: number) => string,
  text: ChooseText,
): string {
  const counted = (key: 'reps' | 'rounds', count: number) =>
    text(countMessage(key, count, 'ar-EG'), countMessage(key, count, 'en'));
  if (capped) return text('خلص الوقت + ', 'Time cap + ') + counted('reps', reps);
  if (timeSeconds !== undefined) {
    return wodTime(timeSeconds).replace(/\d/g, (digit) => number(Number(digit)));
  }
  if (rounds !== undefined) return `${counted('rounds', rounds)} + ${number(reps)}`;
  if (scoreUnit === 'calories') return `${number(reps)} ${text('سعرة', 'cal')}`;
  if (scoreUnit === 'meters') return `${number(reps)} ${text('متر', 'm')}`;
  return counted('reps', reps);
}

/** Every benchmark with the user's best results. */
export function benchmarkBoard(scores: readonly WodScore[]): BenchmarkBoardRow[] {
  const records = benchmarkRecords(scores);
  return BENCHMARKS.map((benchmark) => {
    const best = TIERS.flatMap((tier) => {
      const score = records.get(`${benchmark.id}|${tier}`);
      return score ? [[tier, score] as const] : [];
    });
    return { benchmark, best: Object.fromEntries(best) };
  });
}

/** From the hardest down. */
export const TIERS: readonly CrossfitTier[] = ['rx', 'scaled', 'foundations'];

/** What the workout counts, or the name of the entry that is missing. */
function resultOf(wod: Wod, form: WodScoreForm): Partial<WodScore> | 'time' | 'reps' {
  const { scoring, timeCapSeconds } = wod;
  const { capped = false, time = '', rounds = 0 } = form;
  if (scoring === 'time' && !capped) {
    const timeSeconds = parseWodTime(time);
    return timeSeconds === null ? 'time' : { timeSeconds };
  }
  if (scoring === 'rounds_reps') return { rounds: Math.max(0, rounds), reps: Math.max(0, form.reps ?? 0) };
  const { reps = Number.NaN } = form;
  if (!(reps >= 0 && reps <= MOST_METERS)) return 'reps';
  if (scoring === 'time') return { capped, reps, ...(timeCapSeconds && { timeSeconds: timeCapSeconds }) };
  const isMeasured = scoring === 'calories' || scoring === 'meters';
  return { reps: Math.round(reps), ...(isMeasured && { scoreUnit: scoring }) };
}

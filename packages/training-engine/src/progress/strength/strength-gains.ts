import { groupBy, type LocalizedText, plainOrder, type SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { DAY_MS } from '../../basics/numbers';
import { estimatedOneRepMax, showsStrength } from '../../load/one-rep-max';
import { liftKey } from '../../set-log/same-lift';
import { externalKg } from '../effort';
import { ownSets, setsWithin } from '../own-sets';

/** A lift on which the user became clearly stronger. */
export type StrengthGain = {
  readonly exerciseId: string;
  readonly name: LocalizedText;
  readonly before: number;
  readonly after: number;
  /** As a fraction of `before`. */
  readonly percent: number;
  /** The estimated one-repetition maximum in kg, or repetitions where only the body is lifted. */
  readonly measure: 'e1rm' | 'reps';
};

type Lifted = Pick<StrengthGain, 'exerciseId' | 'measure'> & {
  /** Which lift it is, on which side. */
  readonly lift: string;
  /** The estimate, or the repetitions. */
  readonly kg: number;
  readonly atMs: number;
};

/** The least gains that count. */
export const LOADED_GAIN = 0.075;
export const REPS_GAIN_MIN = 3;
export const REPS_GAIN = 0.2;

/** Strength grows slowly: a shorter time shows only good and bad days. */
export const PHYSIQUE_MIN_DAYS_FOR_JUMP = 14;

const EARLIER_DAYS = 42;
/** What was lifted before a break is no gain when it comes back. */
const REMEMBERED_DAYS = 182;
const LATER_DAYS = 28;
const MOST_REPS = 15;
const JUMPS: Readonly<Record<StrengthGain['measure'], number>> = { e1rm: 0.12, reps: 0.35 };
/** The last bits of a number, which change nothing. */
const TOLERANCE = 1e-9;

/** The last answer: screens ask again and again within an hour, and the log is long. */
let last: { readonly events: readonly SetEvent[]; readonly key: string; readonly gains: StrengthGain[] } = {
  events: [],
  key: '',
  gains: [],
};

/** The lifts trained before `fromUtc` whose best of the last weeks beats all of then, the largest gain first. */
export function strengthGains(
  events: readonly SetEvent[],
  userId: string,
  fromUtc: string,
  toUtc: string,
): StrengthGain[] {
  const key = [userId, fromUtc.slice(0, 13), toUtc.slice(0, 13)].join('|');
  if (last.events !== events || last.key !== key) {
    last = { events, key, gains: findGains(events, userId, fromUtc, toUtc) };
  }
  return last.gains;
}

/** Whether the gains are so clear that the body may show them. */
export const isStrengthJump = (gains: readonly StrengthGain[]): boolean =>
  gains.length >= 2 || gains.some(({ percent, measure }) => percent >= JUMPS[measure] - TOLERANCE);

function findGains(
  events: readonly SetEvent[],
  userId: string,
  fromUtc: string,
  toUtc: string,
): StrengthGain[] {
  const [fromMs, toMs] = [Date.parse(fromUtc), Date.parse(toUtc)];
  if (!(toMs - fromMs >= PHYSIQUE_MIN_DAYS_FOR_JUMP * DAY_MS)) return [];
  const sets = ownSets(events, userId, toUtc);
  const earlier = setsWithin(sets, fromMs - REMEMBERED_DAYS * DAY_MS, fromMs - 1).flatMap(liftedIn);
  const later = setsWithin(sets, Math.max(fromMs, toMs - LATER_DAYS * DAY_MS), toMs).flatMap(liftedIn);
  const best = new Map<string, StrengthGain>();
  for (const lifted of groupBy([...later, ...earlier], ({ lift }) => lift).values()) {
    const gain = gainOf(lifted, fromMs);
    if (gain && gain.percent > (best.get(gain.exerciseId)?.percent ?? 0)) best.set(gain.exerciseId, gain);
  }
  return [...best.values()].sort((a, b) => b.percent - a.percent || plainOrder(a.exerciseId, b.exerciseId));
}

/** Nothing for a set that can't be compared with others. */
function liftedIn(set: SetEvent): readonly Lifted[] {
  const { exerciseId, side, load, reps } = set;
  if (!reps || reps < 1 || reps > MOST_REPS || !showsStrength(set)) return [];
  const isBodyOnly = load.semantics === 'bodyweightOnly';
  const loadKg = isBodyOnly ? null : externalKg(set);
  if (!isBodyOnly && !loadKg) return [];
  const measure = isBodyOnly ? 'reps' : 'e1rm';
  return [
    {
      exerciseId,
      measure,
      lift: `${liftKey(set)}|${side}`,
      kg: loadKg ? estimatedOneRepMax(loadKg, reps) : reps,
      atMs: Date.parse(set.occurredAtUtc),
    },
  ];
}

/** What the sets of one lift gained since a moment, if it is enough to count. */
function gainOf(lifted: readonly Lifted[], fromMs: number): StrengthGain | undefined {
  const [first] = lifted;
  if (!first) return undefined;
  const { exerciseId, measure } = first;
  const earlier = lifted.filter(({ atMs }) => atMs < fromMs);
  if (!earlier.some(({ atMs }) => atMs >= fromMs - EARLIER_DAYS * DAY_MS)) return undefined;
  const before = Math.max(...earlier.map(({ kg }) => kg));
  const after = Math.max(...lifted.filter(({ atMs }) => atMs >= fromMs).map(({ kg }) => kg));
  if (before <= 0 || after <= 0) return undefined;
  const percent = (after - before) / before;
  const isEnough =
    measure === 'e1rm'
      ? percent >= LOADED_GAIN - TOLERANCE
      : after - before >= REPS_GAIN_MIN && percent >= REPS_GAIN - TOLERANCE;
  if (!isEnough) return undefined;
  const name = exerciseById(exerciseId)?.name ?? { ar: exerciseId, en: exerciseId };
  return { exerciseId, name, before, after, percent, measure };
}

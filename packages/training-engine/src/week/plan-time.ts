import type { TrainingProfile } from '@velmo/contracts';
import { finite } from '../basics/numbers';
import type { PlanBlock, SessionPlan } from '../basics/session';
import { olderAdult } from '../profile/formula';
import { isExtraBlock, isWodBlock } from './mix';

type ExtraRole = 'warmup' | 'functional' | 'finisher' | 'mobility' | 'cooldown';
type Intensity = NonNullable<PlanBlock['intensity']>;

/** Where the time of a plan goes. */
export type PlanTime = {
  /** "session" for cardio, mobility, care and the like, which have no extras of their own. */
  readonly kind: 'lifting' | 'session';
  /** What the main work is called. */
  readonly main: 'lifting' | 'training' | 'wod';
  readonly liftingSeconds: number;
  readonly extraSeconds: number;
  readonly totalSeconds: number;
  /** The part of the main work that is the workout of the day. */
  readonly wodSeconds: number;
  readonly parts: readonly {
    readonly role: ExtraRole;
    readonly seconds: number;
    readonly intensity?: Intensity;
  }[];
};

/** How hard a cardio block should be, in three ways of telling. */
export type CardioEffortTarget = {
  readonly kind: Intensity;
  /** On the scale of 10. */
  readonly rpe: readonly [number, number];
  readonly talk: 'fewWords' | 'sentences';
  /** Beats a minute; null where the age isn't known. */
  readonly heartRate: readonly [number, number] | null;
  /** Heart rates mislead older adults more often, above all with heart medicine. */
  readonly talkTestFirst: boolean;
};

/** Easy time before the first interval round, when the block names none. */
export const INTERVAL_EASY_START_SECONDS = 300;
export const FINISHER_EASY_START_SECONDS = 120;

export const EXTRA_PART_ORDER: readonly ExtraRole[] = Object.freeze([
  'warmup',
  'functional',
  'finisher',
  'mobility',
  'cooldown',
] as const);

const OWN_SESSIONS: readonly string[] = ['cardio', 'mobility', 'stretch', 'functional', 'care', 'chair'];

/** Cardio, mobility and the like, as a workout of their own. Years of workouts are asked, so that it reads no block. */
export const isLightPlan = ({ focus }: Pick<SessionPlan, 'focus'>): boolean => OWN_SESSIONS.includes(focus);

export function planTime(plan: Pick<SessionPlan, 'focus' | 'blocks' | 'estimatedSeconds'>): PlanTime {
  const totalSeconds = Math.max(0, plan.estimatedSeconds);
  const main = mainWork(plan.blocks);
  if (isLightPlan(plan)) {
    return {
      kind: 'session',
      main,
      liftingSeconds: 0,
      extraSeconds: 0,
      totalSeconds,
      wodSeconds: 0,
      parts: [],
    };
  }

  const parts = EXTRA_PART_ORDER.filter((role) => main !== 'wod' || role !== 'warmup').flatMap((role) =>
    partOf(role, plan.blocks),
  );
  const extraSeconds = Math.min(
    totalSeconds,
    parts.reduce((sum, { seconds }) => sum + seconds, 0),
  );
  const liftingSeconds = totalSeconds - extraSeconds;
  return {
    kind: 'lifting',
    main,
    liftingSeconds,
    extraSeconds,
    totalSeconds,
    wodSeconds: Math.min(liftingSeconds, secondsOf(plan.blocks.filter(isWodBlock))),
    parts,
  };
}

export function cardioEffortTarget(
  block: Pick<PlanBlock, 'role' | 'intensity'>,
  profile: Pick<TrainingProfile, 'birthYear' | 'experience'>,
  now?: string,
): CardioEffortTarget {
  const kind = block.intensity ?? (block.role === 'finisher' ? 'zone2' : 'easy');
  const isOlder = olderAdult(profile, now);
  const heartRate = (low: number, high: number) => heartRates(profile.birthYear, now, low, high);
  const shared = { kind, talkTestFirst: isOlder } as const;
  switch (kind) {
    case 'intervals': {
      const isGentle = isOlder || profile.experience === 'beginner';
      const rates = heartRate(0.8, isOlder ? 0.85 : 0.9);
      return { ...shared, rpe: [7, isGentle ? 7 : 8], talk: 'fewWords', heartRate: rates };
    }
    case 'zone2':
      return { ...shared, rpe: [4, 5], talk: 'sentences', heartRate: heartRate(0.6, 0.7) };
    default:
      return { ...shared, rpe: [3, 4], talk: 'sentences', heartRate: heartRate(0.5, 0.6) };
  }
}

function mainWork(blocks: readonly PlanBlock[]): PlanTime['main'] {
  const codes = blocks.flatMap(({ reasons }) => reasons.map(({ code }) => code));
  if (codes.includes('CROSSFIT_WOD')) return 'wod';
  const isSkillWork =
    blocks.some(({ role }) => role === 'skill') || codes.some((code) => /^(CALI|HYBRID)_/.test(code));
  return isSkillWork ? 'training' : 'lifting';
}

function partOf(role: ExtraRole, blocks: readonly PlanBlock[]): PlanTime['parts'] {
  const extras = blocks.filter((block) => block.role === role && isExtraBlock(block));
  const seconds = secondsOf(extras);
  if (seconds === 0) return [];
  const intensity = role === 'finisher' ? extras.find((block) => block.intensity)?.intensity : undefined;
  return [{ role, seconds, ...(intensity && { intensity }) }];
}

const secondsOf = (blocks: readonly PlanBlock[]): number =>
  blocks.reduce((sum, { estimatedSeconds }) => sum + Math.max(0, estimatedSeconds), 0);

/** Shares of the highest heart rate that is usual at the user's age. */
function heartRates(
  birthYear: number | undefined,
  now: string | undefined,
  low: number,
  high: number,
): CardioEffortTarget['heartRate'] {
  const age = (now === undefined ? new Date() : new Date(now)).getUTCFullYear() - (birthYear || Number.NaN);
  if (!finite(age) || age < 13 || age > 100) return null;
  const highest = 208 - 0.7 * age;
  return [Math.round(highest * low), Math.round(highest * high)];
}

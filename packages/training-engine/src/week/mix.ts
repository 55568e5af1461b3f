import type { TrainingMix, TrainingProfile } from '@velmo/contracts';
import type { PlanBlock } from '../basics/session';
import { olderAdult } from '../profile/formula';
import { trainsForCardio } from '../profile/lifting-days';

type MixProfile = Pick<TrainingProfile, 'birthYear'> & {
  readonly durationMinutes?: number | undefined;
  readonly daysPerWeek?: number | undefined;
  /** A stored mix may hold only some of its fields. */
  readonly trainingMix?: Partial<TrainingMix> | undefined;
};

/** No extras around lifting; also what counts for every field that the user hasn't set. */
export const OFF_TRAINING_MIX: TrainingMix = Object.freeze({
  warmupMinutes: 0,
  cooldownMinutes: 0,
  cardioDaysPerWeek: 0,
  cardioStyle: 'zone2',
  cardioSessionMinutes: 30,
  mobilityBlockMinutes: 0,
  mobilitySessionsPerWeek: 0,
  mobilitySessionMinutes: 15,
  stretchSessionsPerWeek: 0,
  stretchSessionMinutes: 15,
  functionalBlockMinutes: 0,
  functionalSessionsPerWeek: 0,
  functionalSessionMinutes: 20,
  weeklyCardioMinutes: 150,
  weeklyMobilitySessions: 2,
  nudges: true,
});

export const RECOMMENDED_TRAINING_MIX: TrainingMix = Object.freeze({
  ...OFF_TRAINING_MIX,
  warmupMinutes: 5,
  cooldownMinutes: 5,
  cardioDaysPerWeek: 1,
  mobilitySessionsPerWeek: 1,
});

/** Older joints take a warm-up and some mobility work every time. */
export const OLDER_ADULT_MIX_DEFAULTS = Object.freeze({ warmupMinutes: 5, mobilityBlockMinutes: 5 });

const EXTRA_ROLES: readonly PlanBlock['role'][] = [
  'warmup',
  'functional',
  'finisher',
  'mobility',
  'cooldown',
];
const SHORTEST_FINISHER_MINUTES = 5;

/** The extras in force: what the user saved, over the defaults. */
export function resolveTrainingMix(profile: MixProfile, now?: string): TrainingMix {
  if (profile.trainingMix) return { ...OFF_TRAINING_MIX, ...profile.trainingMix };
  return olderAdult(profile, now) ? { ...OFF_TRAINING_MIX, ...OLDER_ADULT_MIX_DEFAULTS } : OFF_TRAINING_MIX;
}

/** The extras after a change. Who sets their cardio themselves leaves a program of running. */
export function changedTrainingMix(
  profile: MixProfile,
  change: Partial<TrainingMix>,
  now?: string,
): TrainingMix {
  const { running, ...mix } = resolveTrainingMix(profile, now);
  const { cardioDaysPerWeek, cardioSessionMinutes, cardioStyle } = change;
  const isOwn = cardioDaysPerWeek === 0 || cardioSessionMinutes !== undefined || cardioStyle !== undefined;
  return { ...mix, ...(running && !isOwn && { running }), ...change };
}

/** Who has fifteen minutes doesn't have twenty-five: the joints are warmed up, and stretches wait for another day. */
const SHORTEST_TO_STRETCH_MINUTES = 25;
const IN_A_HURRY = { warmupMinutes: 3, cooldownMinutes: 0 };
/** Older joints have their whole warm-up, which moves them as much as more drills at the end would. */
const OLDER_IN_A_HURRY = { cooldownMinutes: 0, mobilityBlockMinutes: 0 };

/** Who lifts on six days has the seventh off. */
const DAYS_WITH_ONE_OFF = 6;
const NOTHING_BETWEEN = { cardioDaysPerWeek: 0, mobilitySessionsPerWeek: 0 };

export function recommendedTrainingMix(
  profile: MixProfile & Partial<Pick<TrainingProfile, 'goal' | 'style'>>,
  now?: string,
): TrainingMix {
  const { cardioSessionMinutes } = RECOMMENDED_TRAINING_MIX;
  const { daysPerWeek = 0, durationMinutes = cardioSessionMinutes, goal } = profile;
  const isForHeart = goal !== undefined && trainsForCardio({ ...profile, goal });
  const usual = {
    ...RECOMMENDED_TRAINING_MIX,
    // Who has twenty minutes has no thirty on the days between.
    cardioSessionMinutes: Math.min(cardioSessionMinutes, durationMinutes),
    ...(daysPerWeek >= DAYS_WITH_ONE_OFF && !isForHeart && NOTHING_BETWEEN),
  };
  const isInHurry = durationMinutes < SHORTEST_TO_STRETCH_MINUTES;
  if (olderAdult(profile, now)) {
    return { ...usual, ...OLDER_ADULT_MIX_DEFAULTS, ...(isInHurry && OLDER_IN_A_HURRY) };
  }
  return { ...usual, ...(isForHeart && FOR_HEART), ...(isInHurry && IN_A_HURRY) };
}

/** A heart that only ever works steadily soon stops getting fitter. */
const FOR_HEART = { cardioStyle: 'intervals' } as const;

/** Minutes that the extras add to a lifting session. */
export function mixExtraMinutes(mix: TrainingMix, finisherMinutes = 0): number {
  return (
    mix.warmupMinutes +
    mix.cooldownMinutes +
    mix.mobilityBlockMinutes +
    mix.functionalBlockMinutes +
    (finisherMinutes >= SHORTEST_FINISHER_MINUTES ? finisherMinutes : 0)
  );
}

/**
 * Whether the user may leave a block out. A workout of the day is main work, whatever its parts are called, and so is the
 * walk of a care session.
 */
export function isExtraBlock(block: Pick<PlanBlock, 'role' | 'reasons'>): boolean {
  return EXTRA_ROLES.includes(block.role) && !isWodBlock(block) && !isCareWalk(block);
}

export const isCareWalk = ({ reasons }: Pick<PlanBlock, 'reasons'>): boolean =>
  reasons.some(({ code }) => code === 'CARE_WALK');

/** Whether a block belongs to a workout of the day. */
export const isWodBlock = ({ reasons }: Pick<PlanBlock, 'reasons'>): boolean =>
  reasons.some(({ code }) => code === 'CROSSFIT_WOD' || code === 'CROSSFIT_MOVE');

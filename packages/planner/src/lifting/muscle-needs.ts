import { type CareArea, MS_PER_DAY, type MuscleId, onceEach, type SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  activeCareMode,
  estimateReadiness,
  isBigLift,
  mainMuscle,
  olderAdult,
  performedSets,
  readinessConfig,
  recentCardioStrain,
  setsPerWeeklyTarget,
  setsSince,
  TRUNK_MUSCLES,
} from '@velmo/training-engine';
import { styleOf, type Today } from '../today';
import { isStrengthWork, isWeighed } from './lift-kinds';
import type { MuscleNeed } from './muscle-need';
import { isPillar, PULL, PUSH } from './pillars';
import { timesAWeekOf } from './room-in-week';
import { isShortSession } from './short-sessions';
import { ownSetsThisWeek, setsOfTheWeek } from './week-of-sets';
import { isBesideWish, wishFor } from './wishes';

/** Sets a week for muscles that the user's targets don't name; the front of the shoulders has a press of its own. */
const UNNAMED_WEEKLY_SETS = { big: 6, small: 4 };

/** A muscle this sore is left alone. */
const VERY_SORE = 3;
const SORE = 2;

export function muscleNeeds(today: Today, muscles: readonly MuscleId[]): MuscleNeed[] {
  const { profile, now, feedback } = today;
  const done = setsOfTheWeek(today);
  const served = ownSetsThisWeek(today);
  const setsOfTarget = setsPerWeeklyTarget(profile, now);
  const readiness = readinessOf(today);
  const ran = musclesOfLongRun(today);
  const worked = workedMuscles(today);
  const dueToday = musclesDue(today, muscles);
  return muscles
    .filter((muscleId) => (feedback.soreness?.[muscleId] ?? 0) < VERY_SORE)
    .map((muscleId) => {
      const { factor: wish, reasons } = wishFor(muscleId, today);
      const factor = wish + (isForLaterLife(muscleId, today) || isForCare(muscleId, today) ? 0.3 : 0);
      const isSore = (feedback.soreness?.[muscleId] ?? 0) >= SORE;
      const isSpared = sparedInCare(profile).includes(muscleId);
      const share =
        shareOf(muscleId, profile) * (isSpared ? SHARE_OF_SPARED : 1) * shareForStrength(muscleId, today);
      const hasNoLift = !worked.has(muscleId);
      // Calves that run get stronger by being raised with a weight, which no run does for them.
      const hasRun = ran.includes(muscleId) && !(muscleId === 'calves' && trainsToRun(profile));
      const isTaxed = readiness[muscleId].band === 'preferLighter' || hasRun;
      return {
        muscleId,
        isWished: wish > 1,
        isSpared,
        weight:
          factor *
          share *
          (isSore || isTaxed ? 0.5 : 1) *
          (hasNoLift ? SHARE_OF_DRILLED : 1) *
          shareForSize(muscleId, today),
        weeklySets: Math.max(
          1,
          (profile.weeklyTargets[muscleId] ?? UNNAMED_WEEKLY_SETS[isPillar(muscleId) ? 'big' : 'small']) *
            factor *
            share *
            (muscleId === 'upper_back' && !worked.has('lats') ? ROWS_FOR_BOTH : 1) *
            setsOfTarget,
        ),
        doneSets: done.get(muscleId) ?? 0,
        wasServed: servedBy(muscleId).some((id) => served.has(id)),
        ownSets: served.get(muscleId) ?? 0,
        isDue: dueToday.includes(muscleId),
        isOwed: muscleId === 'calves' && profile.goal === 'stability' && !served.has(muscleId),
        isForSize: profile.goal === 'hypertrophy' && ARMS.includes(muscleId),
        hasNoLift,
        state: isSore ? 'sore' : isTaxed ? 'taxed' : 'fresh',
        reasons,
      };
    });
}

/** Presses and rows alone leave them behind. */
const ARMS: readonly MuscleId[] = ['biceps', 'triceps'];
const SMALL_FOR_SIZE: readonly MuscleId[] = ['deltoid_lateral', ...ARMS];
const MINUTES_FOR_SMALL = 45;

/**
 * What the goal asks for each week beside the big lifts. Calves that run are raised with a weight, too; who stands steadily does
 * so on strong ones, and on a firm trunk, which waits for a day when both are due. Nobody goes without them for long.
 */
function musclesDue(today: Today, muscles: readonly MuscleId[]): readonly MuscleId[] {
  const isForBalance = today.profile.goal === 'stability';
  const isForCalves =
    ((isForBalance || trainsToRun(today.profile)) && !ownSetsThisWeek(today).has('calves')) ||
    (!isShortSession(today.profile.durationMinutes) && isForgotten('calves', today));
  return [
    ...musclesDueForSize(today, muscles),
    ...muscles.filter(
      (muscleId) =>
        (isForCalves && muscleId === 'calves') ||
        (isForBalance && !isForCalves && muscleId === 'abs') ||
        (isForUprightSpine(muscleId, today) && !ownSetsThisWeek(today).has(muscleId)) ||
        (isBesideWish(muscleId, today) && (ownSetsThisWeek(today).get(muscleId) ?? 0) < SETS_BESIDE_WISH),
    ),
  ];
}
/** Weak vertebrae lean on the muscles beside them, which rows and presses hardly train. */
const isForUprightSpine = (muscleId: MuscleId, { profile }: Today): boolean =>
  muscleId === 'spinal_erectors' && profile.adaptiveLimits?.osteoporosis === true;
/** Two days of them. */
const SETS_BESIDE_WISH = 4;

/** Whether somebody who has trained for longer had no exercise for a muscle of late. */
function isForgotten(muscleId: MuscleId, { log, now }: Today): boolean {
  const sinceMs = Date.parse(now) - DAYS_WITHOUT * MS_PER_DAY;
  const sets = performedSets(log, now);
  const isFor = ({ exerciseId }: SetEvent) => {
    const exercise = exerciseById(exerciseId);
    return exercise !== undefined && isStrengthWork(exercise) && mainMuscle(exercise) === muscleId;
  };
  const [first] = sets;
  return (
    first !== undefined && Date.parse(first.occurredAtUtc) < sinceMs && !setsSince(sets, sinceMs).some(isFor)
  );
}
const DAYS_WITHOUT = 14;

/** Who wants size trains arms and the side of the shoulders each week, some on each of their days, the neglected first. */
function musclesDueForSize(today: Today, muscles: readonly MuscleId[]): readonly MuscleId[] {
  const { goal, durationMinutes } = today.profile;
  if (goal !== 'hypertrophy' || durationMinutes < MINUTES_FOR_SMALL) return [];
  const served = ownSetsThisWeek(today);
  const done = setsOfTheWeek(today);
  const timesAWeek = timesAWeekOf(today);
  const isWaiting = (muscleId: MuscleId) =>
    muscles.includes(muscleId) && !served.has(muscleId) && shareOf(muscleId, today.profile) >= 1;
  const waiting = SMALL_FOR_SIZE.filter(isWaiting);
  const ofToday = Math.max(
    ...waiting.map((muscleId) => Math.ceil(SMALL_FOR_SIZE.length / timesAWeek(muscleId))),
    0,
  );
  return waiting.sort((one, other) => (done.get(one) ?? 0) - (done.get(other) ?? 0)).slice(0, ofToday);
}

/** A side plank is an exercise for the belly too. */
const servedBy = (muscleId: MuscleId): readonly MuscleId[] =>
  TRUNK_MUSCLES.includes(muscleId) ? TRUNK_MUSCLES : [muscleId];

/** Where nothing is pulled from above, rows stand against all presses. */
const ROWS_FOR_BOTH = 1.5;

/** Where nothing but arms raised on the belly is there for the upper back, it waits for what is pulled for real. */
const SHARE_OF_DRILLED = 0.7;
const workedMuscles = onceEach(
  ({ lifts }: Today): ReadonlySet<MuscleId | undefined> =>
    new Set(lifts.filter(isStrengthWork).map(mainMuscle)),
);

/**
 * Who wants to get strong presses overhead with the bar that they have, rather than do push-ups on each day because nothing holds
 * that bar over a bench: once a week is enough for those.
 */
function shareForStrength(muscleId: MuscleId, today: Today): number {
  const loaded = loadedMuscles(today);
  const isLightPress =
    PUSH.includes(muscleId) && !loaded.has(muscleId) && PUSH.some((other) => loaded.has(other));
  const served = ownSetsThisWeek(today);
  const isItsTurn = !served.has(muscleId) && PUSH.some((other) => served.has(other));
  return today.profile.goal === 'strength' && isLightPress && !isItsTurn ? SHARE_OF_UNLOADED : 1;
}
const SHARE_OF_UNLOADED = 0.6;
const loadedMuscles = onceEach(
  ({ lifts }: Today): ReadonlySet<MuscleId | undefined> =>
    new Set(lifts.filter((each) => isBigLift(each) && isWeighed(each)).map(mainMuscle)),
);

/**
 * Who wants to get stronger, or to run, has more of a firm trunk and calves than of round shoulders; nor does a press overhead that is
 * to get stronger stay out for a day in favour of those.
 */
function shareForSize(muscleId: MuscleId, today: Today): number {
  const { profile } = today;
  if (!SIZE_MUSCLES.includes(muscleId)) return 1;
  // What a powerlifter does beside the three lifts is there for these.
  if (profile.goal === 'strength') {
    return styleOf(today) === 'powerlifting' ? SHARE_BESIDE_OTHERS : SHARE_BESIDE_PRESSES;
  }
  return profile.goal !== 'hypertrophy' && trainsToRun(profile) ? SHARE_BESIDE_OTHERS : 1;
}
const trainsToRun = ({ trainingMix }: Today['profile']): boolean => trainingMix?.running !== undefined;
const SIZE_MUSCLES: readonly MuscleId[] = ['deltoid_lateral', 'deltoid_posterior', 'biceps', 'triceps'];
const SHARE_BESIDE_PRESSES = 0.4;
const SHARE_BESIDE_OTHERS = 0.6;

/** Arms that push wheels all day need what draws the shoulders back, rather than more of what lifts them. */
const SHARE_ON_WHEELS: Readonly<Partial<Record<MuscleId, number>>> = {
  deltoid_posterior: 2.5,
  deltoid_lateral: 0.6,
};
/** Shoulders that hang forward need it too, beside the rest. */
const SHARE_HANGING_FORWARD = 1.6;
const HANGING_FORWARD: readonly CareArea[] = ['rounded_back', 'winged_scapula'];

const shareOf = (muscleId: MuscleId, profile: Today['profile']): number => {
  if (profile.adaptiveLimits?.seatedOnly) return SHARE_ON_WHEELS[muscleId] ?? 1;
  const hangsForward = activeCareMode(profile)?.areas.some((area) => HANGING_FORWARD.includes(area));
  return hangsForward && muscleId === 'deltoid_posterior' ? SHARE_HANGING_FORWARD : 1;
};

/** Whose shoulder is looked after pulls on more days than they press; a sore elbow works in each press and row already. */
const SHARE_OF_SPARED = 0.6;
const SPARED_FOR: Readonly<Partial<Record<CareArea, readonly MuscleId[]>>> = {
  shoulder: PUSH,
  elbow_wrist: ARMS,
};
const sparedInCare = (profile: Today['profile']): readonly MuscleId[] =>
  activeCareMode(profile)?.areas.flatMap((area) => SPARED_FOR[area] ?? []) ?? [];

/** Several kinds of workouts are thought over for one day. */
const readinessOf = onceEach(({ profile, log, now, feedback }: Today) =>
  estimateReadiness({ events: log, now, feedback, config: readinessConfig(profile, now) }),
);

/** A long run is felt on the day after it. */
const musclesOfLongRun = onceEach(({ log, now, profile }: Today): readonly MuscleId[] => {
  const events = setsSince(performedSets(log, now), Date.parse(now) - 2 * MS_PER_DAY);
  return recentCardioStrain({ events, userId: profile.id, now }).muscles;
});

/**
 * Bones get stronger where muscles carry weight with them, and hips and spine are those that break: a strong upper back keeps the
 * spine upright, while a second leg curl carries nothing.
 * Who is to get up from a chair for many years more has something for the thighs on each day.
 */
const isForLaterLife = (muscleId: MuscleId, { profile, now }: Today): boolean =>
  (profile.adaptiveLimits?.osteoporosis === true && FOR_BONES.includes(muscleId)) ||
  (muscleId === 'quadriceps' && olderAdult(profile, now));
const FOR_BONES: readonly MuscleId[] = ['quadriceps', 'glutes', 'hamstrings', 'upper_back'];

/** Whether what is looked after gains more from this muscle than from others. */
const isForCare = (muscleId: MuscleId, { profile }: Today): boolean =>
  activeCareMode(profile)?.areas.some((area) => STRONGER_FOR[area]?.includes(muscleId)) ?? false;
/** Hips carry a sore back better than legs that curl, and hold the pelvis; what draws the shoulders back holds them there. */
const STRONGER_FOR: Readonly<Partial<Record<CareArea, readonly MuscleId[]>>> = {
  lower_back: ['glutes'],
  sciatica: ['glutes'],
  stenosis: ['glutes'],
  sacroiliac: ['glutes'],
  anterior_tilt: ['glutes'],
  rounded_back: [...PULL, 'deltoid_posterior'],
  winged_scapula: [...PULL, 'deltoid_posterior'],
};

import { type SetEvent, shiftDate, type TrainingStyle, weekdayOf } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  daysToMeet,
  isCareFirst,
  isLightPlan,
  isTrainingStopped,
  olderAdult,
  type PlanBundleDay,
  type PlanDecision,
  performedSets,
  planTrainingWeek,
  type ReasonToken,
  type RestOption,
  trainsForCardio,
} from '@velmo/training-engine';
import { careSession, needsGentleCare } from './care-session';
import { benchmarksOf, crossfitSession } from './crossfit/crossfit-session';
import { isTiring, workoutDue } from './day-due';
import { dayOfSets } from './day-of-sets';
import { heartSession } from './heart-session';
import { calisthenicsSession } from './ladders/calisthenics-session';
import { hybridSession } from './ladders/hybrid-session';
import { isWeighed } from './lifting/lift-kinds';
import { liftingSession } from './lifting/lifting-session';
import { isShortSession } from './lifting/short-sessions';
import { splitOf } from './lifting/slot-of-the-day';
import { cardioSession } from './light/cardio-session';
import { chairSession } from './light/chair-session';
import { lightWorkout, type Purpose } from './light/light-workout';
import { readySessions } from './light/ready-sessions';
import type { PlannedWorkout } from './planned-workout';
import { dayOfMeet } from './powerlifting/meet-day';
import { powerliftingSession } from './powerlifting/powerlifting-session';
import { shortVersion } from './short-version';
import { hasChosenBenchmark, styleOf, type Today } from './today';

/** What a day brings: safety first, then the wish to rest, then what the user's week has in mind for it. */
export function planDay(today: Today): PlanBundleDay {
  const day = dayAlone(today);
  const { decision, alternatives } = day;
  if (decision.kind === 'safetyStop') return day;
  const short =
    decision.kind === 'workout' && isTrainingDay(today)
      ? shortVersion(today, { ...decision, alternatives }, workoutOf)
      : undefined;
  return {
    ...day,
    ...(short && { short }),
    sessions: readySessions(today),
    // Whoever looks at CrossFit may choose one before it is their program.
    ...(isKitKnown(today) && { crossfitBenchmarks: benchmarksOf(today) }),
  };
}

/** The same without what may be done in its place, which takes as long again. */
export function dayAlone(today: Today): PlanBundleDay {
  const stop = safetyStop(today);
  const workout = stop ? null : workoutOfDay(today);
  return {
    date: today.date,
    decision: stop ?? (workout ? asDecision(workout) : withoutWorkout(today)),
    alternatives: workout?.alternatives ?? [],
    sessions: [],
  };
}

/** The day's workout alone; null where the user had better rest, or nothing is known of the place. */
export const workoutOfDay = (today: Today): PlannedWorkout | null =>
  restReason(today) === null && isKitKnown(today) ? workoutOf(today) : null;

function safetyStop({ request, feedback }: Today): PlanDecision | null {
  if (feedback.urgentSymptoms || isTrainingStopped(request)) {
    return { kind: 'safetyStop', copyKey: 'CARE_RED_FLAG_STOP' };
  }
  const needsAdvice = feedback.unsupportedMedicalContext || feedback.unresolvedInjury;
  return needsAdvice ? { kind: 'safetyStop', copyKey: 'MEDICAL_ADVICE_STOP' } : null;
}

const REST: ReasonToken = { code: 'REST_REQUESTED_OR_RECOMMENDED' };

/** Why the user had better rest, or null when the day is one for training. */
function restReason(today: Today): ReasonToken | null {
  const { date, feedback, profile } = today;
  if (feedback.illness) return REST;
  if (isForced(today)) return null;
  if (feedback.restRequested) return REST;
  if (today.isFirst && hasTrained(today)) return { code: 'TRAINED_TODAY' };
  const { kind } = purposeOf(today);
  if (TIRING.includes(kind) && dayOfMeet(today) === 'rest') {
    const days = daysToMeet(date, profile) ?? 0;
    return days > 0 ? { code: 'PL_MEET_COUNTDOWN', args: { days } } : REST;
  }
  // Between sessions of care the sore joint rests first, and nobody is asked to walk on it.
  const isExtra = isCareFirst(profile) && kind !== 'care';
  return kind === 'rest' || (isExtra && needsGentleCare(today)) ? REST : null;
}

const TIRING: readonly Purpose['kind'][] = ['lift', 'cardio', 'functional'];

/** The user wants to train today, whatever the week says. */
const isForced = ({ isFirst, request }: Today): boolean =>
  isFirst && request.options.ignoreScheduledDay === true;

/** Nobody who stretches in the morning, or goes home after the warm-up, has done the day's lifting, or its cardio. */
function hasTrained(today: Today): boolean {
  const { events, now, workouts } = today.request;
  const dayOf = dayOfSets(today);
  const { kind, minutes, run } = purposeOf(today);
  // Lifting is more than the cardio between two workouts, but no run, nor what somebody trains for.
  const mayLiftInstead = minutes === undefined && run === undefined;
  const isLifting = isTiring(today);
  const isCardio = ({ modality }: ExerciseRecord) => modality === 'cardio';
  const needsCardio = kind === 'cardio' && today.eligible.some(isCardio);
  const ofToday = performedSets(events, now).filter(
    (set) => dayOf(set) === today.date && set.kind !== 'warmup',
  );
  if (ofToday.length === 0) return false;
  const own = kind === 'lift' ? workoutOf(today) : null;
  const isLightDay = own !== null && isLightPlan(own.plan);
  const counts = (set: SetEvent): boolean => {
    if (kind === 'lift') return isLightDay || !workouts.get(set.sessionId)?.light;
    if (!needsCardio || (mayLiftInstead && isLifting(set))) return true;
    const exercise = exerciseById(set.exerciseId);
    return exercise !== undefined && isCardio(exercise);
  };
  return ofToday.some(counts);
}

/** What the user's week keeps the day for, or what their training days are for if they want to train all the same. */
function purposeOf(today: Today): Purpose {
  const { profile, now, date } = today;
  if (dayOfMeet(today) === 'meet') return LIFTING;
  const week = planTrainingWeek(profile, now);
  const day = week[weekdayOf(date)];
  const isMadeUp = profile.makeUpDays?.includes(date) === true;
  const isWanted = isMadeUp || isForced(today) || hasChosenBenchmark(today) || !day;
  if (!isWanted || (day?.kind === 'care' && !isMadeUp)) return day ?? LIFTING;
  // Whoever trains nothing but a sore joint makes up for that, and not for squats.
  if (isCareFirst(profile)) return CARE;
  return week.find(({ minutes }) => minutes !== undefined) ?? LIFTING;
}

const LIFTING: Purpose = { kind: 'lift' };
const CARE: Purpose = { kind: 'care' };

const isKitKnown = ({ equipment }: Today): boolean =>
  Object.values(equipment.availability).includes('present');

const isForLifting = (today: Today): boolean => purposeOf(today).kind === 'lift';

/** Some keep their training days for cardio. */
const isTrainingDay = (today: Today): boolean =>
  dayOfMeet(today) !== 'meet' && (isForLifting(today) || purposeOf(today).minutes !== undefined);

function workoutOf(today: Today): PlannedWorkout | null {
  const purpose = purposeOf(today);
  return purpose.kind === 'lift' ? workoutDue(today, liftingDay) : lightDay(today, purpose);
}

function liftingDay(today: Today): PlannedWorkout | null {
  // Where somebody's limits leave no lift, the day may still raise the pulse.
  const hasLimits = today.profile.adaptiveLimits !== undefined;
  return (
    easyDayBetween(today) ??
    styledSession(today) ??
    insteadOfStyle(today) ??
    chairDay(today) ??
    (hasLimits ? lightDay(today, { kind: 'cardio' }) : null)
  );
}

/** Who trains seated and has nothing to lift still has their own arms and legs, every other day. */
function chairDay(today: Today): PlannedWorkout | null {
  const { adaptiveLimits, durationMinutes } = today.profile;
  if (!adaptiveLimits?.seatedOnly || isFromDayBefore(today, isCounted)) return null;
  const sets = isShortSession(durationMinutes) ? 2 : 3;
  const plan = chairSession(today, durationMinutes, sets);
  if (!plan) return null;
  const isEarly = plan.estimatedSeconds < (durationMinutes * 60) / 2;
  const reasons = isEarly ? [{ code: 'ENOUGH_FOR_TODAY' }] : [];
  return { plan, alternatives: plan.blocks.map(() => []), reasons };
}

const DAYS_OF_HARD_WEEK = 5;

/**
 * From sixty on nobody recovers from a workout for time on each day, nor does anybody from the same exercises: on most days
 * of a week an easy one lies between.
 */
function easyDayBetween(today: Today): PlannedWorkout | null {
  const { profile, now } = today;
  const isHard = styleOf(today) === 'crossfit' ? olderAdult(profile, now) : isSameEachDay(today);
  const isOnMostDays = profile.scheduledWeekdays.length >= DAYS_OF_HARD_WEEK;
  if (!isHard || !isOnMostDays || isForced(today) || !isFromDayBefore(today, isTiring(today))) return null;
  const minutes = Math.min(MOST_EASY_MINUTES, profile.durationMinutes);
  const cardio = lightWorkout(today, { kind: 'cardio', cardioStyle: 'zone2', minutes, withMobility: true });
  // Seated, the pulse may rise only with weights in the hands, which wouldn't be an easy day.
  const isLoaded = cardio?.plan.blocks.some(({ exerciseId }) => {
    const exercise = exerciseById(exerciseId);
    return exercise !== undefined && isWeighed(exercise);
  });
  const easy = cardio && !isLoaded ? cardio : lightWorkout(today, { kind: 'mobility' });
  return easy && { ...easy, reasons: [{ code: 'EASY_DAY_BETWEEN' }, ...easy.reasons] };
}

const MOST_EASY_MINUTES = 40;

/** Kit or limits may leave so little that no split divides it. */
const isSameEachDay = (today: Today): boolean =>
  styleOf(today) !== 'powerlifting' && today.profile.split === 'auto' && splitOf(today).slots.length === 1;

/** Whether some set of the day before was of this kind. */
function isFromDayBefore(today: Today, isMeant: (set: SetEvent) => boolean): boolean {
  const dayBefore = shiftDate(today.date, -1);
  const dayOf = dayOfSets(today);
  return today.log.some((set) => isMeant(set) && dayOf(set) === dayBefore);
}

const isCounted = ({ reps }: SetEvent): boolean => reps !== null;

/** Not everybody can do cardio or go round a circuit, but nearly all can loosen up. */
const lightDay = (today: Today, purpose: Purpose): PlannedWorkout | null =>
  lightWorkout(today, purpose) ?? lightWorkout(today, { kind: 'mobility' });

/** Plain lifting, which tells why it isn't the style that the user asked for. */
function insteadOfStyle(today: Today): PlannedWorkout | null {
  const lifting = trainsForCardio(today.profile) ? heartSession(today) : liftingSession(today);
  const code = STYLE_MISSING[styleOf(today)];
  return lifting && code ? { ...lifting, reasons: [{ code }, ...lifting.reasons] } : lifting;
}

const STYLE_MISSING: Readonly<Partial<Record<TrainingStyle, string>>> = {
  crossfit: 'CROSSFIT_NO_WOD',
  powerlifting: 'PL_LIFT_UNAVAILABLE',
};

/** The workout of the user's own style; null for plain lifting, and where the style has nothing for the place. */
function styledSession(today: Today): PlannedWorkout | null {
  switch (styleOf(today)) {
    case 'calisthenics':
      return calisthenicsSession(today);
    case 'hybrid_calisthenics':
      return hybridSession(today);
    case 'crossfit':
      return crossfitSession(today);
    case 'powerlifting':
      return powerliftingSession(today);
    default:
      return null;
  }
}

const asDecision = ({ plan, reasons }: PlannedWorkout): PlanDecision => ({
  kind: 'workout',
  plan,
  reasons,
  versions: plan.versions,
});

function withoutWorkout(today: Today): PlanDecision {
  const reason = restReason(today);
  if (reason === null) return isKitKnown(today) ? NOTHING_FITS : KIT_UNKNOWN;
  return { kind: 'rest', options: restOptions(today), reasons: [reason], reconsiderAfter: null };
}

const NOTHING_FITS: PlanDecision = {
  kind: 'constraintsConflict',
  conflicts: [
    { code: 'NO_ELIGIBLE_EXERCISE', detail: 'No exercise fits the equipment, the limits and the time.' },
  ],
  permittedChanges: [],
};

const KIT_UNKNOWN: PlanDecision = {
  kind: 'needsClarification',
  questionCode: 'EQUIPMENT_UNKNOWN',
  affectedScope: 'equipment',
  safeInterimOptions: [],
};

const WALK_MINUTES = 20;
const DRILLS: readonly RestOption[] = [
  { activityId: 'mobility_flow', title: { ar: 'مرونة', en: 'Mobility' }, minutes: 10 },
  { activityId: 'stretch_session', title: { ar: 'إطالة', en: 'Stretching' }, minutes: 10 },
];

function restOptions(today: Today): RestOption[] {
  const care = careSession(today);
  const options = [...walkOf(today), ...DRILLS];
  if (!care) return options;
  const minutes = Math.ceil(care.estimatedSeconds / 60);
  return [{ activityId: 'care_session', title: care.title, minutes }, ...options];
}

/** Who can't walk is offered what stands in its place, by its own name. */
function walkOf(today: Today): RestOption[] {
  const plan = cardioSession(today, 'easy', WALK_MINUTES);
  return plan ? [{ activityId: 'walking', title: plan.title, minutes: WALK_MINUTES }] : [];
}

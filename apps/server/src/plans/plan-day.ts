import type { TrainingStyle } from '@velmo/contracts';
import {
  activeCareMode,
  isTrainingStopped,
  latestSetEvents,
  planTrainingWeek,
  workoutDays,
} from '@velmo/training-engine';
import type { PlanBundleDay, PlanDecision, PlannedWorkout, RestOption } from './bundle-day';
import { benchmarksOf, crossfitSession } from './crossfit/crossfit-session';
import { calisthenicsSession } from './ladders/calisthenics-session';
import { hybridSession } from './ladders/hybrid-session';
import { liftingSession } from './lifting/lifting-session';
import { lightWorkout } from './light/light-workout';
import { readySessions } from './light/ready-sessions';
import { powerliftingSession } from './powerlifting/powerlifting-session';
import { shortVersion } from './short-version';
import { hasChosenBenchmark, styleOf, type Today } from './today';

/** What a day brings: safety first, then the wish to rest, then what the user's week has in mind for it. */
export function planDay(today: Today): PlanBundleDay {
  const { date } = today;
  const stop = safetyStop(today);
  if (stop) return { date, decision: stop, alternatives: [], sessions: [] };
  const workout = workoutOfDay(today);
  const short = workout && isForLifting(today) ? shortVersion(today, workoutOf) : undefined;
  return {
    date,
    ...(short && { short }),
    decision: workout ? asDecision(workout) : withoutWorkout(today),
    alternatives: workout?.alternatives ?? [],
    sessions: readySessions(today),
    // Whoever looks at CrossFit may choose one before it is their program.
    ...(isKitKnown(today) && { crossfitBenchmarks: benchmarksOf(today) }),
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

/** Why the user had better rest, or null when the day is one for training. */
function restReason(today: Today): string | null {
  const { feedback } = today;
  if (feedback.illness) return 'REST_REQUESTED_OR_RECOMMENDED';
  if (isForced(today)) return null;
  if (feedback.restRequested) return 'REST_REQUESTED_OR_RECOMMENDED';
  if (today.isFirst && hasTrained(today)) return 'TRAINED_TODAY';
  return purposeOf(today).kind === 'rest' && !hasChosenBenchmark(today)
    ? 'REST_REQUESTED_OR_RECOMMENDED'
    : null;
}

/** The user wants to train today, whatever the week says. */
const isForced = ({ isFirst, request }: Today): boolean =>
  isFirst && request.options.ignoreScheduledDay === true;

/** Nobody who stretches in the morning has done the day's lifting. */
function hasTrained(today: Today): boolean {
  const { events, now, timezone, workouts } = today.request;
  const dayOf = workoutDays(timezone);
  const isForLight = !isForLifting(today);
  return latestSetEvents(events, now).some(
    (set) => dayOf(set) === today.date && (isForLight || !workouts.get(set.sessionId)?.light),
  );
}

/** What the user's week keeps the day for. */
function purposeOf({ profile, now, date }: Today) {
  const weekday = new Date(date).getUTCDay();
  const day = planTrainingWeek(profile, now)[weekday];
  const isMadeUp = profile.makeUpDays?.includes(date) ?? false;
  return !day || (isMadeUp && day.kind !== 'care') ? { weekday, kind: 'lift' as const } : day;
}

const isKitKnown = ({ equipment }: Today): boolean =>
  Object.values(equipment.availability).includes('present');

function isForLifting(today: Today): boolean {
  const { kind } = purposeOf(today);
  return kind === 'lift' || ((isForced(today) || hasChosenBenchmark(today)) && kind !== 'care');
}

function workoutOf(today: Today): PlannedWorkout | null {
  const day = purposeOf(today);
  // Not everybody can do cardio or go round a circuit, but nearly all can loosen up.
  if (!isForLifting(today)) return lightWorkout(today, day) ?? lightWorkout(today, { kind: 'mobility' });
  const { goal } = today.profile;
  if (goal === 'cardio') return lightWorkout(today, { kind: 'cardio' }, today.profile.durationMinutes);
  return styledSession(today) ?? insteadOfStyle(today);
}

/** Plain lifting, which tells why it isn't the style that the user asked for. */
function insteadOfStyle(today: Today): PlannedWorkout | null {
  const lifting = liftingSession(today);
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
  return { kind: 'rest', options: restOptions(today), reasons: [{ code: reason }], reconsiderAfter: null };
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

const REST_OPTIONS: readonly RestOption[] = [
  { activityId: 'walking', title: { ar: 'مشي خفيف', en: 'An easy walk' }, minutes: 20 },
  { activityId: 'mobility_flow', title: { ar: 'مرونة', en: 'Mobility' }, minutes: 10 },
  { activityId: 'stretch_session', title: { ar: 'إطالة', en: 'Stretching' }, minutes: 10 },
];

function restOptions({ profile }: Today): RestOption[] {
  const care = activeCareMode(profile);
  if (!care) return [...REST_OPTIONS];
  const title = { ar: 'جلسة عناية', en: 'Care session' };
  return [{ activityId: 'care_session', title, minutes: care.sessionMinutes }, ...REST_OPTIONS];
}

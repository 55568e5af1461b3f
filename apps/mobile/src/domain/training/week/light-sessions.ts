/*
 * Decides when a light day is better than lifting, asks for the ready-made session that suits it,
 * and explains why there is none. Readiness scores are reduced to the list of lifting muscles
 * still recovering, and its length decides the suggestion. The sessions come from the bundled
 * plans and may be null; the caller then asks for the text that tells the reason.
 */
import type { LocalizedText, MuscleId } from '@velmo/contracts';
import { isTrainingStopped, type SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { SAFETY_STOP_TEXT } from '../care/safety-stop';
import { readySession, readySessionsNeedConnection, type SessionRequest } from '../plans/bundle-days';
import { PLAN_NEEDED_TEXT } from '../plans/plan-needed';

/** How ready each muscle is, of 100; null where nothing is known. */
type ReadinessScores = Readonly<Partial<Record<MuscleId, { readonly score: number | null }>>>;

type ActiveSessionRequest = SessionRequest & { readonly readiness?: ReadinessScores };

/**
 * Only these count towards a light day; a tired muscle outside the list doesn't. The list of
 * recovering muscles keeps this order.
 */
const LIFTING_MUSCLES: readonly MuscleId[] = [
  'chest',
  'lats',
  'upper_back',
  'quadriceps',
  'hamstrings',
  'glutes',
  'deltoid_anterior',
  'deltoid_lateral',
  'triceps',
  'biceps',
];
/**
 * A score of exactly 60 counts as recovered, 59 doesn't.
 */
const RECOVERED_SCORE = 60;
const MUSCLES_FOR_A_LIGHT_DAY = 3;
const LONGEST_CHAIR_MINUTES = 30;

/**
 * A muscle with no entry or a null score is taken as 60 and so as recovered: missing knowledge
 * never suggests a light day.
 */
export const recoveringLiftingMuscles = (readiness: ReadinessScores): MuscleId[] =>
  LIFTING_MUSCLES.filter((muscle) => (readiness[muscle]?.score ?? RECOVERED_SCORE) < RECOVERED_SCORE);

/** Whether a light session would do more good today than lifting. */
export const suggestsActiveRecovery = (readiness: ReadinessScores): boolean =>
  recoveringLiftingMuscles(readiness).length >= MUSCLES_FOR_A_LIGHT_DAY;

/** A ready-made cardio or mobility session; an easier one for who is still recovering. */
export const activeSessionPlan = (
  state: AppState,
  now: string,
  { kind, minutes, style, recovering, readiness }: ActiveSessionRequest,
): SessionPlan | null =>
  readySession(state, now, {
    kind,
    minutes,
    ...(style && { style }),
    ...((recovering || readiness) && { recovering: true }),
  });

/**
 * A usual workout of 45 minutes gives a chair session of 30, one of 20 stays at 20.
 */
export const chairSessionPlan = (state: AppState, now: string): SessionPlan | null =>
  readySession(state, now, {
    kind: 'chair',
    minutes: Math.min(LONGEST_CHAIR_MINUTES, state.profile.durationMinutes),
  });

/** What to say when there is no such session. */
export const noSessionText = (
  state: AppState,
  now: string,
): { readonly title: LocalizedText; readonly body: LocalizedText } => {
  // A safety stop comes first, so that a stopped user isn't told to go online or to change their
  // equipment.
  if (isTrainingStopped(state)) return SAFETY_STOP_TEXT;
  return readySessionsNeedConnection(state, now) ? SESSIONS_NEED_CONNECTION : NOTHING_FITS;
};

export const SESSIONS_NEED_CONNECTION = {
  title: PLAN_NEEDED_TEXT.title,
  body: {
    ar: 'الجلسات دي بتتجهّز على السيرفر مع خطتك. افتح النت مرة واحدة، وهتتحفظ على موبايلك وتبقى جاهزة من غير نت.',
    en: "We prepare these sessions on our server with your plan. Go online once to save them on your phone; after that they're ready even without internet.",
  },
};

export const NOTHING_FITS = {
  title: { ar: 'مفيش تمارين مناسبة', en: 'Nothing fits right now' },
  body: {
    ar: 'مفيش تمرين مناسب لأجهزتك وإعداداتك. راجع أجهزة الجيم أو التمارين اللي استبعدتها.',
    en: "No exercise fits your equipment and settings. Check your gym's equipment list or the exercises you've left out.",
  },
};

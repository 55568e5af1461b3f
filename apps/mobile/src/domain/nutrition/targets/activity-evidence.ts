import { groupBy, MS_PER_DAY, MS_PER_MINUTE } from '@velmo/contracts';
import { type ActivityEvidence, CARDIO_MET, type CardioEvidence } from '@velmo/nutrition';
import { activeCareMode, resolveTrainingMix } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeDurationMs } from '../../basics/log/session-clock';
import { dailyAverage } from '../../person/health/observations';

const WINDOW_DAYS = 28;
/** A workout that nobody ended isn't so long. */
const MAX_LIFTING_MINUTES = 150;
const MIN_LIFTING_MINUTES = 10;
const MAX_CARDIO_MINUTES = 240;
const IMPORTED_CARDIO_MET = 6;
/** Of drills, mostly lying down, and an easy walk. */
const CARE_MET = 2.5;
const AVERAGE_DAYS = 14;
const MIN_STEP_DAYS = 5;
const MIN_ENERGY_DAYS = 7;

/** Activities whose effort the steps don't show. */
const NOT_ON_FOOT = /cycl|bik|swim|row|padel|tennis|yoga|pilates|strength|weight|دراج|سباح|تجديف/i;

type Active = Pick<AppState, 'profile' | 'sessions' | 'sets' | 'healthImports' | 'timezone'>;

/** How much the user has moved of late, for the energy that they need. */
export function activityEvidence(state: Active, now: string): ActivityEvidence {
  const { profile, healthImports = [], timezone } = state;
  const sinceMs = Date.parse(now) - WINDOW_DAYS * MS_PER_DAY;
  const workouts = recentWorkouts(state, sinceMs);
  const mix = resolveTrainingMix(profile, now);
  const care = activeCareMode(profile);
  const avgSteps = dailyAverage(healthImports, 'steps', timezone, now, AVERAGE_DAYS, MIN_STEP_DAYS);
  const avgActiveKcal = dailyAverage(
    healthImports,
    'active_energy',
    timezone,
    now,
    AVERAGE_DAYS,
    MIN_ENERGY_DAYS,
  );
  return {
    liftingMinutes28d: workouts.flatMap(({ liftingMinutes }) => liftingMinutes ?? []),
    cardio28d: [
      ...workouts.flatMap(({ cardioMinutes, met = CARDIO_MET }) =>
        cardioMinutes > 0 ? [{ minutes: cardioMinutes, met }] : [],
      ),
      ...importedCardio(state, sinceMs),
    ],
    ...(care?.plan === 'careFirst'
      ? { plannedDaysPerWeek: care.sessionsPerWeek, plannedMinutes: care.sessionMinutes }
      : {
          plannedDaysPerWeek: profile.daysPerWeek,
          plannedMinutes: profile.durationMinutes,
          plannedCardioMinutes: mix.cardioDaysPerWeek * mix.cardioSessionMinutes,
        }),
    ...observedDays(state, now),
    ...(avgSteps !== null && { avgSteps }),
    ...(avgActiveKcal !== null && { avgActiveKcal }),
  };
}

/** Four workouts in the first week are four a week, not one. */
function observedDays(
  { sessions, healthImports = [] }: Active,
  now: string,
): Pick<ActivityEvidence, 'observedDays'> {
  const starts = [
    ...sessions.filter(({ status }) => status === 'completed').map(({ startedAt }) => startedAt),
    ...healthImports.filter(({ kind }) => kind === 'cardio').map(({ start }) => start),
  ].map((start) => Date.parse(start));
  const days = Math.ceil(
    (Date.parse(now) - starts.reduce((first, ms) => Math.min(first, ms), Date.parse(now))) / MS_PER_DAY,
  );
  return days > 0 && days < WINDOW_DAYS ? { observedDays: days } : {};
}

type WorkoutMinutes = {
  readonly cardioMinutes: number;
  readonly liftingMinutes: number | undefined;
  /** Of the cardio, where it isn't the usual one. */
  readonly met?: number;
};

function recentWorkouts({ sessions, sets }: Active, sinceMs: number): WorkoutMinutes[] {
  const recent = sessions.filter(
    ({ status, finishedAt, startedAt }) =>
      status === 'completed' && finishedAt !== null && Date.parse(startedAt) >= sinceMs,
  );
  const ids = new Set(recent.map(({ id }) => id));
  const done = sets.filter(
    ({ sessionId, deletedAtUtc, completion }) =>
      ids.has(sessionId) && !deletedAtUtc && completion !== 'planned',
  );
  const setsOf = groupBy(done, ({ sessionId }) => sessionId);
  return recent.map((session) => {
    const own = setsOf.get(session.id) ?? [];
    const cardio = own.filter(({ kind }) => kind === 'cardio');
    const cardioMinutes = cardio.reduce((sum, { durationSeconds }) => sum + (durationSeconds ?? 0), 0) / 60;
    const restMinutes = activeDurationMs(session) / MS_PER_MINUTE - cardioMinutes;
    if (session.plan.focus === 'care') {
      const minutes = Math.min(MAX_LIFTING_MINUTES, cardioMinutes + Math.max(0, restMinutes));
      return { cardioMinutes: minutes, liftingMinutes: undefined, met: CARE_MET };
    }
    const isLifting = own.length > cardio.length && restMinutes >= MIN_LIFTING_MINUTES;
    return {
      cardioMinutes,
      liftingMinutes: isLifting ? Math.min(MAX_LIFTING_MINUTES, restMinutes) : undefined,
    };
  });
}

/** What the phone's health store knows of and the user didn't log here. */
function importedCardio({ healthImports = [], sessions }: Active, sinceMs: number): CardioEvidence[] {
  const logged = sessions
    .filter(({ finishedAt }) => finishedAt !== null && Date.parse(finishedAt) >= sinceMs)
    .map(({ startedAt, finishedAt }) => spanOf(startedAt, finishedAt ?? startedAt));
  return healthImports
    .filter(({ kind, start }) => kind === 'cardio' && Date.parse(start) >= sinceMs)
    .filter(({ start, end }) => {
      const span = spanOf(start, end);
      return !logged.some(({ startMs, endMs }) => startMs < span.endMs && endMs > span.startMs);
    })
    .map(({ value, title }) => ({
      minutes: Math.min(MAX_CARDIO_MINUTES, value),
      met: IMPORTED_CARDIO_MET,
      ambulatory: !NOT_ON_FOOT.test(title),
    }));
}

const spanOf = (start: string, end: string) => ({ startMs: Date.parse(start), endMs: Date.parse(end) });

/*
 * Adds up the user's completed sets of the current local week into strength workouts, cardio
 * minutes and mobility sessions, and sets them against targets from the profile. One pass puts
 * every set into at most one of three branches, using its kind, the exercise's modality and the
 * session's plan. Mobility is judged after that pass, because it depends on the whole time of a
 * session. Days are marked along the way, mobility on the day its session began.
 */
import { type SetEvent, type TrainingProfile, weekStartOf } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../basics/catalog-index';
import { dayOrUtcDay } from '../basics/days';
import { isMobilityWorkout } from '../basics/mobility-workout';
import { DAY_MS, finite } from '../basics/numbers';
import type { PlanBlock, WorkoutSession } from '../basics/session';
import { trainsForCardio } from '../profile/lifting-days';
import { eventsOfUser, performedSets, setsSince } from '../set-log/performed-sets';
import { isMobilityModality } from '../set-log/set-log';
import { workoutDays } from '../set-log/workout-days';
import { resolveTrainingMix } from './mix';
import { INTERVAL_EASY_START_SECONDS } from './plan-time';
import { planTrainingWeek } from './week-plan';

/**
 * `done` may go beyond `target`; neither is capped here.
 */
type Progress = { readonly done: number; readonly target: number };
type DayMarks = { readonly lift: boolean; readonly cardio: boolean; readonly mobility: boolean };

/** How far the user is with the current local week. */
export type WeeklyHealthProgress = {
  /** Its first day. */
  readonly weekStart: string;
  readonly strength: Progress;
  /**
   * In minutes, unlike the other two, which count sessions.
   */
  readonly cardioMinutes: Progress;
  readonly mobility: Progress;
  /** By local day; only days on which something was done. */
  readonly days: Readonly<Record<string, DayMarks>>;
};

type WeekInput = {
  readonly profile: TrainingProfile;
  readonly events: readonly SetEvent[];
  readonly sessions: readonly Pick<WorkoutSession, 'id' | 'plan'>[];
  readonly now: string;
  readonly catalog?: readonly ExerciseRecord[];
};

export function weeklyHealthProgress({
  profile,
  events,
  sessions,
  now,
  catalog = EXERCISES,
}: WeekInput): WeeklyHealthProgress {
  const weekStart = weekStartOf(dayOrUtcDay(now, profile.timezone), profile);
  const dayOf = workoutDays(profile.timezone);
  const exercises = firstById(catalog);
  const plans = new Map(sessions.map(({ id, plan }) => [id, plan]));
  const days: Record<string, DayMarks> = {};
  // Keeps the marks a day already has, so a lift and a ride on one day both show.
  const mark = (day: string, what: keyof DayMarks) => {
    days[day] = { lift: false, cardio: false, mobility: false, ...days[day], [what]: true };
  };

  // Kept in seconds and rounded once at the end, so short rounds don't each lose a fraction.
  let cardioSeconds = 0;
  const easyStarts = new Set<string>();
  const mobilitySessions = new Map<string, { readonly firstDay: string; seconds: number }>();
  const strengthSessions = new Set<string>();

  // No zone is a day ahead of UTC, and the evening before tells where a night's workout belongs.
  const sinceMs = Date.parse(weekStart) - DAY_MS;
  for (const set of setsSince(performedSets(eventsOfUser(events, profile.id), now), sinceMs)) {
    // Asked before anything is skipped, since an earlier set of a session can decide the day of a
    // later one. A workout from Sunday 23:30 to Monday 00:30 stays in the old week as a whole.
    const day = dayOf(set);
    // Days are ISO dates, so comparing them as text puts them in order of time.
    if (set.completion !== 'completed' || day < weekStart) continue;
    const modality = exercises.get(set.exerciseId)?.modality;
    const plan = plans.get(set.sessionId);
    const seconds = set.durationSeconds ?? 0;

    // Either sign is enough, so a cardio set counts even if the catalog doesn't know its exercise.
    if (set.kind === 'cardio' || modality === 'cardio') {
      cardioSeconds += seconds;
      if (seconds <= 0) continue;
      mark(day, 'cardio');
      // A workout of the day may be nothing but running.
      if (plan?.focus === 'crossfit') {
        strengthSessions.add(set.sessionId);
        mark(day, 'lift');
      }
      // A plan can have an easy block of the same exercise before the rounds, so the match asks
      // for both.
      const block = plan?.blocks.find((each) => each.exerciseId === set.exerciseId && comesInRounds(each));
      if (!block) continue;
      // Added for every logged round: two rounds with 90 seconds of rest add 180.
      cardioSeconds += Math.max(0, block.restSeconds);
      // The easy start is added once per exercise and session, however many rounds follow.
      const outing = `${set.sessionId} ${set.exerciseId}`;
      if (!easyStarts.has(outing)) cardioSeconds += easyStartSeconds(block);
      easyStarts.add(outing);
    } else if (isMobilityModality(modality) || plan?.focus === 'care') {
      const session = mobilitySessions.get(set.sessionId) ?? { firstDay: day, seconds: 0 };
      // A set with reps but no time adds a single second, so it leaves a trace without passing for
      // minutes of work.
      session.seconds += seconds || (set.reps ? 1 : 0);
      mobilitySessions.set(set.sessionId, session);
    } else if ((set.kind === 'working' || set.kind === 'skill') && ((set.reps ?? 0) > 0 || seconds > 0)) {
      // The set of ids counts a session once, whatever its number of exercises.
      strengthSessions.add(set.sessionId);
      mark(day, 'lift');
    }
  }

  const doneMobility = [...mobilitySessions].filter(([id, { seconds }]) =>
    isMobilityWorkout(seconds, plans.get(id)),
  );
  for (const [, { firstDay }] of doneMobility) mark(firstDay, 'mobility');

  const mix = resolveTrainingMix(profile, now);
  // For those who train for cardio, the strength target is the number of lifting days in the
  // planned week. For others it is the number of chosen weekdays, or `daysPerWeek` if none are
  // chosen, and at least 1.
  return {
    weekStart,
    strength: {
      done: strengthSessions.size,
      target: trainsForCardio(profile)
        ? planTrainingWeek(profile, now).filter(({ kind }) => kind === 'lift').length
        : Math.max(1, profile.scheduledWeekdays.length || profile.daysPerWeek),
    },
    cardioMinutes: { done: Math.round(cardioSeconds / 60), target: mix.weeklyCardioMinutes },
    mobility: { done: doneMobility.length, target: mix.weeklyMobilitySessions },
    days,
  };
}

/** Nobody logs the easy minutes before and between the rounds, nor the walks between runs. */
const comesInRounds = ({ intensity, reasons }: Pick<PlanBlock, 'intensity' | 'reasons'>): boolean =>
  intensity === 'intervals' || reasons.some(({ code }) => code === 'INTERVALS_START_EASY');

/**
 * Takes the length the plan gave in its reason, so 3 minutes become 180 seconds. A block known by
 * its `intervals` intensity alone has no such number and gets the standard length.
 */
function easyStartSeconds({ reasons }: Pick<PlanBlock, 'reasons'>): number {
  const minutes = reasons.find(({ code }) => code === 'INTERVALS_START_EASY')?.args?.minutes;
  return finite(minutes) ? minutes * 60 : INTERVAL_EASY_START_SECONDS;
}

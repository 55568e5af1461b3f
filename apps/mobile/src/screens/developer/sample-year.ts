/*
 * Builds a training history backwards from the earliest session in the state, or from now if there
 * is none. `withAYear` lays 52 weeks of the `WORKOUTS` table over that time, and `workoutOf` makes
 * one session and its sets for each entry. Week 0 is the oldest and week 51 the latest, and loads,
 * distance and bodyweight all follow from that number. The results are appended, so existing
 * records stay.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import { createSetEvent } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { sampleMeal, sampleSession } from '../../state/samples';
import { uuid } from '../../state/uuid';

const WEEKS = 52;
const SETS = 5;

/** Days before the end of a week, whether a run ends the workout, and what is lifted: from which load, how often. */
const WORKOUTS = [
  {
    daysBefore: 6,
    run: false,
    title: { ar: 'صدر وكتف', en: 'Chest and shoulders' },
    lifts: [
      ['barbell_bench', 55, 8],
      ['barbell_ohp', 32.5, 8],
      ['db_lateral_raise', 7, 12],
      ['triceps_pushdown', 20, 12],
    ],
  },
  {
    daysBefore: 5,
    run: false,
    title: { ar: 'ضهر وباي', en: 'Back and biceps' },
    lifts: [
      ['barbell_deadlift', 80, 5],
      ['barbell_row', 45, 8],
      ['lat_pulldown', 45, 10],
      ['db_curl', 10, 10],
    ],
  },
  {
    daysBefore: 3,
    run: false,
    title: { ar: 'رجل', en: 'Legs' },
    lifts: [
      ['barbell_squat', 70, 6],
      ['leg_press', 120, 10],
      ['leg_curl', 30, 12],
    ],
  },
  {
    daysBefore: 1,
    run: true,
    title: { ar: 'الجزء العلوي', en: 'Upper body' },
    lifts: [
      ['barbell_bench', 50, 10],
      ['cable_row', 45, 10],
      ['db_lateral_raise', 7, 15],
    ],
  },
] as const;

/**
 * Trains four times a week, runs once and logs four meals a day, getting stronger and a little lighter, until yesterday. Asked
 * again, it adds the year before.
 */
export function withAYear(state: AppState): AppState {
  // `Date.now()` is the upper limit and also the answer when there are no sessions. Every
  // `startedAt` has to be a readable date, as a NaN here would make `toISOString` throw.
  const firstMs = Math.min(Date.now(), ...state.sessions.map(({ startedAt }) => Date.parse(startedAt)));
  const at = (daysBefore: number, minutes = 0) =>
    new Date(firstMs - daysBefore * MS_PER_DAY + minutes * 60_000).toISOString();
  const workouts = numbers(WEEKS).flatMap((week) =>
    WORKOUTS.map((workout) =>
      workoutOf(state, workout, week, (minutes) => at(daysTo(week, workout), minutes)),
    ),
  );
  // One weighing a week, two days before its end, which is no training day. The `week % 3` term
  // adds 0, 0.3 or 0.6 kg so that the line is not straight: week 0 gives 84 kg and week 51 gives
  // 80.43, rounded to 80.4.
  const weights = numbers(WEEKS).map((week) => ({
    id: uuid(),
    date: at((WEEKS - 1 - week) * 7 + 2),
    kg: Math.round((84 - week * 0.07 + (week % 3) * 0.3) * 10) / 10,
  }));
  return {
    ...state,
    profile: { ...state.profile, birthYear: state.profile.birthYear ?? 1992 },
    sessions: [...state.sessions, ...workouts.map(({ session }) => session)],
    sets: [...state.sets, ...workouts.flatMap(({ sets }) => sets)],
    bodyweights: [...state.bodyweights, ...weights],
    meals: [...state.meals, ...numbers(4 * 365).map((number) => sampleMeal(number))],
  };
}

const numbers = (count: number) => Array.from({ length: count }, (_, number) => number);

/**
 * Week 51 with `daysBefore` 1 is 1 day back, and week 0 with `daysBefore` 6 is 51 × 7 + 6 = 363
 * days back.
 */
const daysTo = (week: number, { daysBefore }: (typeof WORKOUTS)[number]) =>
  (WEEKS - 1 - week) * 7 + daysBefore;

function workoutOf(
  { id: userId }: AppState,
  { title, lifts, run }: (typeof WORKOUTS)[number],
  week: number,
  at: (minutes?: number) => string,
) {
  const id = uuid();
  const { plan } = sampleSession(0);
  // The first block of the sample plan is the pattern for every lift; only its exercise changes. A
  // plan without blocks would give none here.
  const blocks = lifts.flatMap(([exerciseId]) =>
    plan.blocks.slice(0, 1).map((block) => ({ ...block, exerciseId })),
  );
  const session = sampleSession(0, {
    id,
    plan: { ...plan, id, title, blocks },
    startedAt: at(),
    finishedAt: at(55 + (week % 4) * 5),
  });
  // Lifts start 12 minutes apart and sets 2 minutes apart, so the five sets of one lift end before
  // the next begins. Bench from 55 kg comes to 68.49 in week 51, which rounds to 68.75 in steps of
  // 1.25.
  const lifted = lifts.flatMap(([exerciseId, firstKg, reps], place) =>
    numbers(SETS).map((number) => {
      // A quarter more in a year, as the plates allow.
      const kg = Math.round((firstKg * (1 + (week / WEEKS) * 0.25)) / 1.25) * 1.25;
      const set = createSetEvent({
        id: uuid(),
        userId,
        sessionId: id,
        exerciseId,
        occurredAtUtc: at(place * 12 + number * 2),
        reps: reps + (week % 3) - 1,
        rir: 2,
        effortSource: 'reportedRir',
        ...(number === 0 && { kind: 'warmup' as const }),
      });
      // Only the value is replaced, and the rest of the load stays as `createSetEvent` made it.
      // The first set is the warm-up at half the load, so 55 kg is preceded by 27.5.
      return { ...set, load: { ...set.load, value: number === 0 ? kg / 2 : kg } };
    }),
  );
  // Made for every workout, but returned only where `run` is set. The distance grows by 8 m a
  // week, from 2800 m to 3208 m.
  const ran = createSetEvent({
    id: uuid(),
    userId,
    sessionId: id,
    exerciseId: 'outdoor_run',
    occurredAtUtc: at(54),
    durationSeconds: 1200,
    distanceMeters: 2800 + week * 8,
    avgHeartRate: 158,
  });
  return { session, sets: run ? [...lifted, ran] : lifted };
}

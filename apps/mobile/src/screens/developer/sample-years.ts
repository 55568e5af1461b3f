/*
 * Fills any number of 52-week years with training, food and weighings, day by day. `withYears`
 * first lists the days before the earliest session, oldest first, and everything else is worked
 * out from a `Day`: its number picks the workout and the small ups and downs, and `passed` sets
 * how far the user has come. Because progress is a share of the whole span, loads rise by the same
 * quarter whether one year is asked for or ten. New records are appended to those in the state.
 */
import { localDay, type SetEvent, shiftDate } from '@velmo/contracts';
import { zonedNoonIso } from '@velmo/nutrition';
import { createSetEvent } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { sampleMeal, sampleSession } from '../../state/samples';
import { uuid } from '../../state/uuid';

/**
 * 364 rather than 365, so that a span is made of whole weeks and each `weekday` comes up equally
 * often.
 */
const DAYS_A_YEAR = 52 * 7;
const MEALS_A_DAY = 4;
/**
 * Has to equal the lifts of a workout times `SETS_A_LIFT`, here 5 × 5. With more, `liftedSetOf`
 * would run past the last lift and fall back to the first.
 */
const SETS_A_WORKOUT = 25;
const SETS_A_LIFT = 5;
/**
 * Two and a half minutes from the start of one set to the next, in milliseconds.
 */
const SET_MS = 150_000;

/** What is lifted on a day of the week, from which load, how often. A run takes the place of the last set. */
const WORKOUTS = [
  {
    weekday: 1,
    run: false,
    title: { ar: 'صدر وكتف', en: 'Chest and shoulders' },
    lifts: [
      ['barbell_bench', 55, 8],
      ['barbell_ohp', 32.5, 8],
      ['incline_db_press', 18, 10],
      ['db_lateral_raise', 7, 12],
      ['triceps_pushdown', 20, 12],
    ],
  },
  {
    weekday: 2,
    run: false,
    title: { ar: 'ضهر وباي', en: 'Back and biceps' },
    lifts: [
      ['barbell_deadlift', 80, 5],
      ['barbell_row', 45, 8],
      ['lat_pulldown', 45, 10],
      ['cable_row', 45, 10],
      ['db_curl', 10, 10],
    ],
  },
  {
    weekday: 4,
    run: false,
    title: { ar: 'رجل', en: 'Legs' },
    lifts: [
      ['barbell_squat', 70, 6],
      ['barbell_rdl', 60, 8],
      ['leg_press', 120, 10],
      ['leg_curl', 30, 12],
      ['leg_press_calf_raise', 80, 15],
    ],
  },
  {
    weekday: 6,
    run: true,
    title: { ar: 'الجزء العلوي', en: 'Upper body' },
    lifts: [
      ['barbell_bench', 50, 10],
      ['cable_row', 45, 10],
      ['db_lateral_raise', 7, 15],
      ['triceps_pushdown', 20, 15],
      ['db_curl', 8, 12],
    ],
  },
] as const;

type Workout = (typeof WORKOUTS)[number];
type Day = {
  /**
   * Counted from the oldest day, which is 0.
   */
  readonly number: number;
  readonly localDay: string;
  readonly noon: string;
  /** How much of the time has passed, 0 to 1. */
  readonly passed: number;
};
type Done = Pick<SetEvent, 'id' | 'userId' | 'sessionId' | 'occurredAtUtc'>;

/**
 * Trains four times a week, runs once, and logs four meals and a weighing a day, getting stronger and a little lighter,
 * until yesterday. Asked again, it adds the time before.
 */
export function withYears(state: AppState, years: number): AppState {
  // The day of the earliest session is itself left out, so the new days end on the day before it.
  const days = daysBefore(firstDay(state), years * DAYS_A_YEAR, state.timezone);
  // `weekday` is a place in the seven-day cycle that starts on the oldest day, not a day of the
  // calendar. Day 8 gives 8 % 7 = 1, the chest workout, and days 0, 3 and 5 of a cycle are for
  // rest.
  const workouts = days.flatMap((day) =>
    WORKOUTS.filter(({ weekday }) => weekday === day.number % 7).map((workout) =>
      workoutOf(state, workout, day),
    ),
  );
  return {
    ...state,
    profile: { ...state.profile, birthYear: state.profile.birthYear ?? 1992 },
    sessions: [...state.sessions, ...workouts.map(({ session }) => session)],
    sets: [...state.sets, ...workouts.flatMap(({ sets }) => sets)],
    bodyweights: [...state.bodyweights, ...days.map(weighingOf)],
    meals: [...state.meals, ...days.flatMap(mealsOf)],
  };
}

function firstDay({ sessions, timezone }: AppState): string {
  // Starting from the current time makes today the answer when there are no sessions. The result
  // is a day in the user's time zone, as `shiftDate` works on days.
  const first = sessions.reduce((ms, { startedAt }) => Math.min(ms, Date.parse(startedAt)), Date.now());
  return localDay(first, timezone);
}

const daysBefore = (end: string, count: number, timezone: string): Day[] =>
  numbers(count).map((number) => {
    // For a count of 364 the shift runs from -364 to -1, so `end` is never reached. `passed`
    // likewise stops just short of 1, at 363 / 364.
    const day = shiftDate(end, number - count);
    return { number, localDay: day, noon: zonedNoonIso(day, timezone), passed: number / count };
  });

/**
 * Falls by almost 3.6 kg over the span, with 0, 0.3 or 0.6 kg on top by day. Day 0 gives 84 kg;
 * the last day of one year gives 80.4.
 */
const weighingOf = ({ number, noon, passed }: Day) => ({
  id: uuid(),
  date: noon,
  kg: Math.round((84 - 3.6 * passed + (number % 3) * 0.3) * 10) / 10,
});

/**
 * The running index gives `sampleMeal` a different number for each meal: day 2, meal 3 is 2 × 4 +
 * 3 = 11. The ids and the date are then replaced, so that each meal is an entry of its own on this
 * day.
 */
const mealsOf = ({ number, localDay, noon }: Day) =>
  numbers(MEALS_A_DAY).map((meal) => ({
    ...sampleMeal(number * MEALS_A_DAY + meal),
    id: uuid(),
    clientMutationId: uuid(),
    occurredAt: noon,
    localDay,
  }));

function workoutOf({ id: userId }: AppState, workout: Workout, day: Day) {
  const id = uuid();
  const after = (ms: number) => new Date(Date.parse(day.noon) + ms).toISOString();
  const { plan } = sampleSession(0);
  const blocks = workout.lifts.flatMap(([exerciseId]) =>
    plan.blocks.slice(0, 1).map((block) => ({ ...block, exerciseId })),
  );
  // The session lasts 26, 28, 30 or 32 set lengths, by week: 65, 70, 75 or 80 minutes. The last
  // set starts after 60 minutes and so falls within it.
  const session = sampleSession(0, {
    id,
    plan: { ...plan, id, title: workout.title, blocks },
    startedAt: day.noon,
    finishedAt: after((SETS_A_WORKOUT + 1 + (weekOf(day) % 4) * 2) * SET_MS),
  });
  const sets = numbers(SETS_A_WORKOUT).map((place) => {
    const done = { id: uuid(), userId, sessionId: id, occurredAtUtc: after(place * SET_MS) };
    // The run takes place 24, so on that day the last lift has a warm-up and three sets instead of
    // four.
    const isRun = workout.run && place === SETS_A_WORKOUT - 1;
    return isRun ? runOf(done, day) : liftedSetOf(done, workout, place, day);
  });
  return { session, sets };
}

const runOf = (done: Done, { passed }: Day) =>
  createSetEvent({
    ...done,
    exerciseId: 'outdoor_run',
    durationSeconds: 1200,
    distanceMeters: Math.round(2800 + 400 * passed),
    avgHeartRate: 158,
  });

function liftedSetOf(done: Done, { lifts }: Workout, place: number, day: Day) {
  // Places 0 to 4 belong to the first lift, 5 to 9 to the second, and so on. The first place of
  // each five is its warm-up.
  const [exerciseId, firstKg, reps] = lifts[Math.floor(place / SETS_A_LIFT)] ?? lifts[0];
  const isWarmup = place % SETS_A_LIFT === 0;
  const set = createSetEvent({
    ...done,
    exerciseId,
    reps: reps + (weekOf(day) % 3) - 1,
    rir: 2,
    effortSource: 'reportedRir',
    ...(isWarmup && { kind: 'warmup' as const }),
  });
  // A quarter more in the end, as the plates allow.
  const kg = Math.round((firstKg * (1 + day.passed / 4)) / 1.25) * 1.25;
  // Halfway through, bench from 55 kg is 55 × 1.125 = 61.875, which rounds to 62.5 in steps of
  // 1.25. Its warm-up is half of that, 31.25, and is not rounded again.
  return { ...set, load: { ...set.load, value: isWarmup ? kg / 2 : kg } };
}

const weekOf = ({ number }: Day): number => Math.floor(number / 7);

const numbers = (count: number) => Array.from({ length: count }, (_, number) => number);

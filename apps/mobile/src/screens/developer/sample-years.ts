import { localDay, shiftDate } from '@velmo/contracts';
import { zonedNoonIso } from '@velmo/nutrition';
import type { AppState } from '../../state/app-state';
import { sampleId, sampleMeal, sampleSession, sampleSet } from '../../state/samples';

const WEEKS_A_YEAR = 52;
const DAYS_OF_WORKOUTS = [0, 2, 4, 5];
const SETS_A_WORKOUT = 25;
const SET_MS = 180_000;
const MEALS_A_DAY = 4;

const EXERCISES = [
  ['barbell_bench', 'barbell_row', 'incline_db_press', 'db_lateral_raise', 'triceps_pushdown'],
  ['barbell_squat', 'barbell_rdl', 'leg_press', 'leg_curl', 'ab_wheel_rollout'],
] as const;

/** Four workouts a week, and four meals and a weighing a day, until yesterday. */
export function withYears(state: AppState, years: number): AppState {
  const weeks = years * WEEKS_A_YEAR;
  const today = localDay(Date.now(), state.timezone);
  const days = numbers(weeks * 7).map((day) => {
    const localDate = shiftDate(today, day - weeks * 7);
    return { localDate, noon: zonedNoonIso(localDate, state.timezone) };
  });
  const workouts = days.filter((_, day) => DAYS_OF_WORKOUTS.includes(day % 7));
  return {
    ...state,
    sessions: [
      ...state.sessions,
      ...workouts.map(({ noon }, number) => sampleSession(number, { startedAt: noon, finishedAt: noon })),
    ],
    sets: [...state.sets, ...workouts.flatMap(({ noon }, workout) => setsOf(state, workout, noon))],
    meals: [
      ...state.meals,
      ...days.flatMap(({ localDate, noon }, day) =>
        numbers(MEALS_A_DAY).map((meal) => ({
          ...sampleMeal(day * MEALS_A_DAY + meal),
          occurredAt: noon,
          localDay: localDate,
        })),
      ),
    ],
    bodyweights: [
      ...state.bodyweights,
      ...days.map(({ noon }, day) => ({ id: sampleId(5, day), date: noon, kg: 80 - (day % 28) / 10 })),
    ],
  };
}

function setsOf({ id: userId }: AppState, workout: number, startedAt: string) {
  const exercises = EXERCISES[workout % 2] ?? EXERCISES[0];
  // A little heavier every ten weeks.
  const value = 40 + 2.5 * Math.floor(workout / 40);
  return numbers(SETS_A_WORKOUT).map((number) => {
    const exerciseId = exercises[number % exercises.length] ?? exercises[0];
    const occurredAtUtc = new Date(Date.parse(startedAt) + number * SET_MS).toISOString();
    const changes = {
      userId,
      exerciseId,
      variantId: exerciseId,
      occurredAtUtc,
      recordedAtUtc: occurredAtUtc,
    };
    const set = sampleSet(workout * SETS_A_WORKOUT + number, workout, changes);
    return { ...set, load: { ...set.load, unit: 'kg' as const, value } };
  });
}

const numbers = (count: number) => Array.from({ length: count }, (_, number) => number);

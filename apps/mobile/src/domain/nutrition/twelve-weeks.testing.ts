import { type JobActivity, type NutritionPreferences, shiftDate, weekdayOf } from '@velmo/contracts';
import { bodyMassIndex, type NutritionBody, restingEnergyKcal, SEX_COEFFICIENT } from '@velmo/nutrition';
import { OFF_TRAINING_MIX } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../state/samples';
import { dayEaten, setPlanItemsEaten } from './planning/eaten-plan-items';
import { withNewWeek } from './planning/new-week';
import { nutritionPrefs } from './preferences';
import { confirmFoodDay } from './reviews/food-days';
import {
  acceptNutritionProposal,
  type NutritionProposal,
  nutritionReviewProposal,
} from './reviews/trend-review';
import { targetsForDay, withPlannedTargets } from './targets/planned-targets';
import { computeSmartTargets } from './targets/smart-targets';
import { setTrendConsent } from './targets/trend-consent';

/** Somebody with a goal, and what their days burn besides, which the app isn't told. */
export type Eater = {
  readonly sex: NutritionBody['sex'];
  readonly age: number;
  readonly heightCm: number;
  readonly weightKg: number;
  readonly goal: NutritionBody['goal'];
  readonly job?: JobActivity;
  readonly prefs?: Partial<NutritionPreferences>;
  /** Workouts on these weekdays. */
  readonly trains?: {
    readonly weekdays: readonly number[];
    readonly minutes: number;
    readonly isCardio?: boolean;
  };
  /** The weekdays whose food they log; all without them. */
  readonly logs?: readonly number[];
};

export type EatenWeek = {
  readonly weightKg: number;
  readonly bmi: number;
  /** On the week's first day. */
  readonly targetKcal: number;
  readonly eatenKcal: number;
  readonly burntKcal: number;
  readonly review: NutritionProposal;
  readonly state: AppState;
};

const START = '2026-01-03';
const TIMEZONE = 'Africa/Cairo';
const WEEKS = 12;
const KCAL_PER_KG = 7700;
/** Of the resting energy, by the joint report of FAO, WHO and UNU (2004) at its lower end for each job. */
const DAY_FACTOR: Readonly<Record<JobActivity, number>> = {
  desk: 1.45,
  standing: 1.55,
  active: 1.7,
  manual: 1.85,
};
const MET = { lifting: 4, cardio: 8 };
const WEIGH_IN_WEEKDAYS = [0, 2, 4, 6];
/** What water does to the scale, day by day. */
const WATER_KG = [0, 0.4, -0.3, 0.2, -0.5, 0.3, -0.1];

const at = (day: string, clock = '20:00') => `${day}T${clock}:00.000Z`;

/** Lives twelve weeks by the app: eats what it plans, logs it, steps on the scale and agrees to each proposal. */
export function twelveWeeks(eater: Eater): EatenWeek[] {
  let ids = 0;
  const id = () => {
    ids += 1;
    return sampleId(9, ids);
  };
  let state = beginner(eater);
  let weightKg = eater.weightKg;
  return Array.from({ length: WEEKS }, (_, week) => {
    const firstDay = shiftDate(START, week * 7);
    const change = (next: AppState, now: string) => {
      state = withPlannedTargets(state, next, now);
    };
    const morning = at(firstDay, '06:00');
    const weigh = (day: string, ahead: number) => {
      if (!WEIGH_IN_WEEKDAYS.includes(weekdayOf(day))) return;
      const kg = Math.round((weightKg + (WATER_KG[(week + ahead) % 7] ?? 0)) * 10) / 10;
      change(
        { ...state, bodyweights: [...state.bodyweights, { id: id(), date: at(day, '05:00'), kg }] },
        at(day),
      );
    };
    weigh(firstDay, 0);
    const review = nutritionReviewProposal(state, morning);
    if (review.deltaKcal !== 0) change(acceptNutritionProposal(state, review, id(), morning), morning);
    change(withNewWeek(state, morning, `week-${week}`).state, morning);
    const targetKcal = targetsForDay(state, firstDay).energyKcal;
    let eatenKcal = 0;
    let burntKcal = 0;
    for (let ahead = 0; ahead < 7; ahead += 1) {
      const day = shiftDate(firstDay, ahead);
      if (ahead > 0) weigh(day, ahead);
      const eatenToday = eatDay(state, day, id);
      const isLogged = eater.logs?.includes(weekdayOf(day)) ?? true;
      if (isLogged) change(eatenToday.state, at(day));
      change(withWorkout(state, eater, day, id), at(day));
      if (isLogged) change(confirmFoodDay(state, day, true, at(shiftDate(day, 1), '05:00')), at(day));
      const burnt = burntOn(eater, weightKg, day);
      eatenKcal += eatenToday.kcal / 7;
      burntKcal += burnt / 7;
      weightKg += (eatenToday.kcal - burnt) / KCAL_PER_KG;
    }
    return {
      weightKg,
      bmi: bodyMassIndex(weightKg, eater.heightCm),
      targetKcal,
      eatenKcal,
      burntKcal,
      review,
      state,
    };
  });
}

function beginner({ sex, age, heightCm, weightKg, goal, job = 'desk', prefs, trains }: Eater): AppState {
  const fresh = initialState();
  const now = at(START, '05:30');
  const scheduledWeekdays = [...(trains?.weekdays ?? [])];
  const state: AppState = {
    ...fresh,
    timezone: TIMEZONE,
    region: { foodPacks: ['EG'], englishExerciseSubtitles: false, country: 'EG' },
    profile: {
      ...fresh.profile,
      ...(trains?.isCardio
        ? {
            daysPerWeek: 0,
            scheduledWeekdays: [],
            trainingMix: {
              ...OFF_TRAINING_MIX,
              cardioDaysPerWeek: Math.min(4, scheduledWeekdays.length),
              cardioSessionMinutes: Math.min(60, trains.minutes),
            },
          }
        : { daysPerWeek: scheduledWeekdays.length, scheduledWeekdays }),
      durationMinutes: trains?.minutes ?? fresh.profile.durationMinutes,
    },
    nutritionBody: {
      sex,
      heightCm,
      birthYear: 2026 - age,
      context: 'none',
      goal,
      targetsMode: 'smart',
    },
    bodyweights: [{ id: sampleId(8, 1), date: at(shiftDate(START, -1)), kg: weightKg }],
  };
  const told = { ...state, nutritionPrefs: { ...nutritionPrefs(state, now), jobActivity: job, ...prefs } };
  const smart = computeSmartTargets(told, now);
  if (smart?.status !== 'ok') throw new Error('No targets');
  const { energyKcal, proteinG, carbG, fatG } = smart.average;
  return setTrendConsent({ ...told, targets: { energyKcal, proteinG, carbG, fatG } }, true, now);
}

/** Eats what is planned. */
function eatDay(
  before: AppState,
  day: string,
  id: () => string,
): { readonly state: AppState; readonly kcal: number } {
  const { nutritionPlan: plan } = before;
  const meals = plan?.days.find((each) => each.day === day)?.meals ?? [];
  const state = meals.reduce(
    (all, meal) =>
      plan
        ? setPlanItemsEaten(all, {
            plan,
            day,
            meal,
            itemIds: meal.items.map((item) => item.id),
            eaten: true,
            now: at(day),
            id,
          })
        : all,
    before,
  );
  return { state, kcal: dayEaten(state, day).energyKcal };
}

function withWorkout(state: AppState, { trains }: Eater, day: string, id: () => string): AppState {
  if (!trains?.weekdays.includes(weekdayOf(day))) return state;
  const number = state.sessions.length + 1;
  const startedAt = at(day, '16:00');
  const finishedAt = new Date(Date.parse(startedAt) + trains.minutes * 60_000).toISOString();
  const cardio = trains.isCardio && ({ kind: 'cardio', durationSeconds: trains.minutes * 60 } as const);
  return {
    ...state,
    sessions: [...state.sessions, sampleSession(number, { startedAt, finishedAt })],
    sets: [...state.sets, { ...sampleSet(number, number, cardio || {}), id: id() }],
  };
}

function burntOn({ sex, age, heightCm, job = 'desk', trains }: Eater, weightKg: number, day: string): number {
  const resting = restingEnergyKcal({ weightKg, heightCm, age, coefficient: SEX_COEFFICIENT[sex] });
  const minutes = trains?.weekdays.includes(weekdayOf(day)) ? trains.minutes : 0;
  const met = trains?.isCardio ? MET.cardio : MET.lifting;
  return resting * DAY_FACTOR[job] + ((met - 1) * weightKg * minutes) / 60;
}

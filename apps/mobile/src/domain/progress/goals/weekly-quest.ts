import {
  dayOrUtcDay,
  daysBetween,
  daysOfWeek,
  type LocalizedText,
  nextWeekStart,
  weekdayOf,
} from '@velmo/contracts';
import {
  deriveConsistency,
  isCardioPossible,
  isCareFirst,
  isLightPlan,
  mixExtraMinutes,
  OFF_TRAINING_MIX,
  type PlanBlock,
  resolveTrainingFormula,
  resolveTrainingMix,
  type SessionPlan,
  type WeekPlanDay,
  type WorkoutSession,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { bodyToday } from '../../training/plans/body-today';
import { finishedOn, isEasyPlan } from '../../training/week/today';
import { healthProgress, weekPlan } from '../../training/week/training-week';

export type QuestItem = {
  readonly id: 'workouts' | 'mobility' | 'cardio';
  readonly label: LocalizedText;
  readonly done: number;
  readonly target: number;
};

export type WeeklyQuest = {
  readonly items: readonly QuestItem[];
  /** Parts that the week no longer holds, since a workout took their day. */
  readonly replaced: readonly LocalizedText[];
  /** After today. */
  readonly daysLeft: number;
  readonly complete: boolean;
};

/** Whether there is more to tell than how many workouts it is, which stands in the week itself. */
export const asksForMore = ({ items, replaced }: WeeklyQuest): boolean =>
  replaced.length > 0 || items.some(({ id }) => id !== 'workouts');

export type QuestState = Pick<AppState, 'profile' | 'timezone' | 'sets' | 'sessions' | 'equipment'> &
  Parameters<typeof bodyToday>[0];

type DatedPlanDay = WeekPlanDay & { readonly date: string };

/** The week's training in up to three counters: whoever does what is planned has done them all. */
export function weeklyQuest(state: QuestState, now: string): WeeklyQuest {
  const { mobility, cardioMinutes, weekStart } = healthProgress(state, now);
  const { profile, sets: events, sessions } = state;
  const { weeklyDays, weekBeganOn, askedThisWeek } = deriveConsistency({ profile, events, sessions, now });
  const { weeklyCardioMinutes, weeklyMobilitySessions } = OFF_TRAINING_MIX;
  const today = dayOrUtcDay(now, state.timezone);
  const isInCare = isCareFirst(profile);
  const canAskForCardio = mayAskForCardio(state, now);
  const done = doneInWeek(state, weekStart);
  const isLifted = liftedInstead(done);
  const planned = plannedWeek(state, canAskForCardio, now);
  const asPlanned = daysOfWeek(weekStart, profile)
    .filter((date) => date >= weekBeganOn)
    .flatMap((date): readonly DatedPlanDay[] => {
      const day = planned[weekdayOf(date)];
      return day ? [{ ...day, date }] : [];
    });
  const wentToLifting = ({ date, minutes, run }: DatedPlanDay) =>
    minutes === undefined && run === undefined && isLifted(date);
  const week = asPlanned.map(
    (day): DatedPlanDay =>
      wentToLifting(day) ? { weekday: day.weekday, kind: 'lift', date: day.date } : day,
  );
  // The usual goals are more than most plans hold. One that the user chose stays.
  // Who takes days off is asked for nothing on them.
  const offDays = profile.restDays ?? [];
  const asked = week.filter(({ date }) => !offDays.includes(date));
  const cardioGoal =
    cardioMinutes.target === weeklyCardioMinutes
      ? Math.min(weeklyCardioMinutes, plannedCardioMinutes(state, asked, done, now))
      : cardioMinutes.target;
  const cardioTarget = canAskForCardio ? cardioGoal : 0;
  const mobilityDays = isInCare ? [] : asked.filter(holdsMobility);
  const mobilityTarget =
    mobility.target === weeklyMobilitySessions
      ? Math.min(weeklyMobilitySessions, mobilityDays.length)
      : mobility.target;
  const all: readonly QuestItem[] = [
    { id: 'workouts', label: { ar: 'تمارين', en: 'Workouts' }, done: weeklyDays, target: askedThisWeek },
    { id: 'mobility', label: { ar: 'مرونة', en: 'Mobility' }, ...mobility, target: mobilityTarget },
    {
      id: 'cardio',
      label: { ar: 'دقايق كارديو', en: 'Cardio minutes' },
      ...cardioMinutes,
      target: cardioTarget,
    },
  ];
  const extras = all.filter(({ id, target }) => id !== 'workouts' && target > 0);
  const taken = isInCare ? [] : asPlanned.filter((day) => day.kind !== 'lift' && wentToLifting(day));
  const replaced = all.filter(
    ({ id, target }) =>
      target === 0 &&
      ((id === 'mobility' && taken.some(holdsMobility)) || (id === 'cardio' && taken.some(isForCardio))),
  );
  // Whoever has no fixed days trains on any of them, and care sessions are the workouts of who has no others.
  const isTraining =
    isInCare || profile.scheduledWeekdays.length === 0 || week.some(({ kind }) => kind === 'lift');
  const items = isTraining || extras.length === 0 ? [...all.slice(0, 1), ...extras] : extras;
  return {
    // Whoever has joined in the middle of a week may have done many times what is asked of the rest.
    items: items.map((item) => ({ ...item, done: Math.min(item.done, item.target) })),
    replaced: replaced.map(({ label }) => label),
    daysLeft: daysBetween(today, nextWeekStart(today, profile)) - 1,
    complete: items.every(({ done, target }) => done >= target),
  };
}

/** Between care sessions cardio is for who feels like it, and nobody is held to a goal, even their own, that would hurt. */
const mayAskForCardio = (state: QuestState, now: string): boolean =>
  !isCareFirst(state.profile) && isCardioPossible(bodyToday(state, now), state.equipment, now);

/** The week as plans fill it: who isn't asked for cardio loosens up instead. */
const plannedWeek = (
  { profile }: QuestState,
  canAskForCardio: boolean,
  now: string,
): readonly WeekPlanDay[] =>
  weekPlan({ profile }, now).map((day) =>
    isForCardio(day) && !canAskForCardio ? { ...day, kind: 'mobility' } : day,
  );

const isForCardio = ({ kind }: WeekPlanDay): boolean => kind === 'cardio';

const holdsMobility = ({ kind, withMobility }: WeekPlanDay): boolean =>
  withMobility === true || kind === 'mobility' || kind === 'stretch' || kind === 'care';

/** Tells the days that went to lifting alone: nobody is still asked for what was planned there. */
const liftedInstead =
  (done: DoneOnDays) =>
  (date: string): boolean => {
    const plans = (done.get(date) ?? []).map(({ plan }) => plan);
    return plans.length > 0 && !plans.some(isLightPlan);
  };

/** The workouts of each day of a week; that of an evening may have begun after midnight. */
type DoneOnDays = ReadonlyMap<string, readonly WorkoutSession[]>;

const doneInWeek = (state: QuestState, weekStart: string): DoneOnDays =>
  new Map(daysOfWeek(weekStart, state.profile).map((date) => [date, finishedOn(state, date)]));

/** A session that was shorter than usual, as the first ones are, counts as long as it was planned. */
function plannedCardioMinutes(
  { profile }: QuestState,
  week: readonly WeekPlanDay[],
  done: DoneOnDays,
  now: string,
): number {
  const { cardioSessionMinutes } = resolveTrainingMix(profile, now);
  const onCardioDays = week.filter(isForCardio).map(({ minutes = cardioSessionMinutes }) => minutes);
  // Alone, a finisher that is too short to be planned comes to nothing.
  const finisher = mixExtraMinutes(
    OFF_TRAINING_MIX,
    resolveTrainingFormula(profile, now).cardioFinisherMinutes,
  );
  const afterLifting = finisher > 0 ? week.filter(({ kind }) => kind === 'lift').map(() => finisher) : [];

  const plans = [...done.values()].flat().map(({ plan }) => plan);
  return (
    withDone(onCardioDays, plans.filter(isPlannedCardio)) +
    withDone(
      afterLifting,
      plans.filter((plan) => !isLightPlan(plan)),
    )
  );
}

/** The minutes of the planned days, of which the first have gone as these plans say. */
const withDone = (days: readonly number[], done: readonly SessionPlan[]): number =>
  [...done.slice(0, days.length).map(cardioMinutesOf), ...days.slice(done.length)].reduce(
    (sum, minutes) => sum + minutes,
    0,
  );

/** An easy walk beside the plan takes the place of none of its sessions. */
const isPlannedCardio = (plan: SessionPlan): boolean => plan.focus === 'cardio' && !isEasyPlan(plan);

/** A day of cardio may carry some mobility work too, and one of lifting ends with a few minutes. */
function cardioMinutesOf({ focus, blocks }: SessionPlan): number {
  const isCardio = ({ role }: PlanBlock) => (focus === 'cardio' ? role !== 'mobility' : role === 'finisher');
  const seconds = blocks.filter(isCardio).reduce((sum, { estimatedSeconds }) => sum + estimatedSeconds, 0);
  return Math.floor(seconds / 60);
}

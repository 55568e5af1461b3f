import { dayOrUtcDay, type LocalizedText, shiftDate, weekdayOf } from '@velmo/contracts';
import {
  mixExtraMinutes,
  OFF_TRAINING_MIX,
  resolveTrainingFormula,
  resolveTrainingMix,
  type WeekPlanDay,
} from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { finishedSessions } from '../progress/session-rows';
import { healthProgress, weekPlan } from './training-week';

export type QuestItem = {
  readonly id: 'workouts' | 'mobility' | 'cardio';
  readonly label: LocalizedText;
  readonly done: number;
  readonly target: number;
};

export type WeeklyQuest = {
  readonly items: readonly QuestItem[];
  /** After today. The week ends on Sunday. */
  readonly daysLeft: number;
  readonly complete: boolean;
};

type TrainedState = Pick<AppState, 'profile' | 'timezone' | 'sets' | 'sessions'>;

/** The week's training in up to three counters: whoever does what is planned has done them all. */
export function weeklyQuest(state: TrainedState, now: string): WeeklyQuest {
  const { strength, mobility, cardioMinutes, weekStart } = healthProgress(state, now);
  const { weeklyCardioMinutes, weeklyMobilitySessions } = OFF_TRAINING_MIX;
  const week = weekPlan(state, now);
  // The usual goals are more than most plans hold. One that the user chose stays.
  const cardioTarget =
    cardioMinutes.target === weeklyCardioMinutes
      ? Math.min(weeklyCardioMinutes, plannedCardioMinutes(state, week, weekStart, now))
      : cardioMinutes.target;
  const mobilityTarget =
    mobility.target === weeklyMobilitySessions
      ? Math.min(weeklyMobilitySessions, week.filter(holdsMobility).length)
      : mobility.target;
  const all: readonly QuestItem[] = [
    { id: 'workouts', label: { ar: 'تمارين قوة', en: 'Strength' }, ...strength },
    { id: 'mobility', label: { ar: 'مرونة', en: 'Mobility' }, ...mobility, target: mobilityTarget },
    { id: 'cardio', label: { ar: 'دقايق كارديو', en: 'Cardio min' }, ...cardioMinutes, target: cardioTarget },
  ];
  const isCareOnly = week.some(({ kind }) => kind === 'care') && !week.some(({ kind }) => kind === 'lift');
  const extras = all.filter(({ id, target }) => id !== 'workouts' && target > 0);
  const items = isCareOnly && extras.length > 0 ? extras : [...all.slice(0, 1), ...extras];
  return {
    items,
    daysLeft: (7 - weekdayOf(dayOrUtcDay(now, state.timezone))) % 7,
    complete: items.every(({ done, target }) => done >= target),
  };
}

const holdsMobility = ({ kind, withMobility }: WeekPlanDay): boolean =>
  withMobility === true || kind === 'mobility' || kind === 'stretch' || kind === 'care';

/** A session that was shorter than usual, as the first ones are, counts as long as it was planned. */
function plannedCardioMinutes(
  { profile, sessions, timezone }: TrainedState,
  week: readonly WeekPlanDay[],
  weekStart: string,
  now: string,
): number {
  const daysOf = (kind: WeekPlanDay['kind']) => week.filter((day) => day.kind === kind).length;
  // Reading the zone takes its time, so the sessions of earlier weeks go first.
  const earliest = shiftDate(weekStart, -1);
  const isOfWeek = (startedAt: string) =>
    startedAt >= earliest && dayOrUtcDay(startedAt, timezone) >= weekStart;
  const done = finishedSessions(sessions)
    .filter(({ plan, startedAt }) => plan.focus === 'cardio' && isOfWeek(startedAt))
    .slice(0, daysOf('cardio'))
    .map(({ plan }) => Math.floor(plan.estimatedSeconds / 60));
  const ahead = (daysOf('cardio') - done.length) * resolveTrainingMix(profile, now).cardioSessionMinutes;
  // Alone, a finisher that is too short to be planned comes to nothing.
  const finisher = mixExtraMinutes(
    OFF_TRAINING_MIX,
    resolveTrainingFormula(profile, now).cardioFinisherMinutes,
  );
  const afterLifting = daysOf('lift') * finisher;
  return done.reduce((sum, minutes) => sum + minutes, ahead + afterLifting);
}

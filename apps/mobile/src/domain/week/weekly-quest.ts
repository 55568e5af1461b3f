import { dayOrUtcDay, type LocalizedText, weekdayOf } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import { healthProgress } from './training-week';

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

/** The week's training in up to three counters. */
export function weeklyQuest(
  state: Pick<AppState, 'profile' | 'timezone' | 'sets' | 'sessions'>,
  now: string,
): WeeklyQuest {
  const { strength, mobility, cardioMinutes } = healthProgress(state, now);
  const all: readonly QuestItem[] = [
    { id: 'workouts', label: { ar: 'تمارين قوة', en: 'Strength' }, ...strength },
    { id: 'mobility', label: { ar: 'مرونة', en: 'Mobility' }, ...mobility },
    { id: 'cardio', label: { ar: 'دقايق كارديو', en: 'Cardio min' }, ...cardioMinutes },
  ];
  const items = all.filter(({ id, target }) => id === 'workouts' || target > 0);
  return {
    items,
    daysLeft: (7 - weekdayOf(dayOrUtcDay(now, state.timezone))) % 7,
    complete: items.every(({ done, target }) => done >= target),
  };
}

import { dayOrUtcDay, localDay, nextWeekStart } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { localTimeOn } from '../../basics/clock/wall-clock';
import { rememberedAnswer } from '../../basics/remembered-answer';
import { type ProgressMetrics, progressMetrics } from '../progress-metrics';
import { gemsForLevel } from './engagement-rules';

/** What rewards that the user keeps at it. Strength doesn't count here. */
export type EngagementNumbers = ProgressMetrics & {
  /** How much of the way to the next level is done, from 0 to 1. */
  readonly levelProgress: number;
  /** Weeks in a row in which the user reached the week's goal. */
  readonly streakWeeks: number;
  /** Whether this week will end the run. */
  readonly isWeekLost: boolean;
  /** The length of the run that last week ended. */
  readonly endedWeeks: number;
};

/** All views share one answer, until the training or the user's local day is another. */
export const engagementNumbers = rememberedAnswer(
  ['id', 'timezone', 'sets', 'sessions', 'bodyweights', 'profile', 'liftGoals', 'muscleGoals'],
  (state, now): EngagementNumbers => {
    const metrics = progressMetrics(state, now);
    const { gems, level, nextLevelGems, consistency } = metrics;
    const start = gemsForLevel(level);
    return {
      ...metrics,
      levelProgress: (gems - start) / Math.max(1, nextLevelGems - start),
      streakWeeks: consistency.consistentWeeks,
      isWeekLost: consistency.isWeekLost,
      endedWeeks: consistency.endedWeeks,
    };
  },
  ({ timezone }, before, now) => localDay(before, timezone) === localDay(now, timezone),
);

/** When the run of weeks ends for who doesn't train until then: with this week, or with the next once this one is done. */
export function endOfStreak(state: AppState, now: string): string {
  const { isRunOpen } = engagementNumbers(state, now).consistency;
  const { profile, timezone } = state;
  const nextWeek = nextWeekStart(dayOrUtcDay(now, timezone), profile);
  return localTimeOn(isRunOpen ? nextWeek : nextWeekStart(nextWeek, profile), timezone, '00:00');
}

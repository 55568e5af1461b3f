import type { TrainingMix } from '@velmo/contracts';
import type { WeeklyHealthProgress } from './health-progress';
import type { WeekPlanDay } from './week-plan';

export type DailyNudge = {
  readonly kind: 'post_lift_walk' | 'rest_day_mobility';
  readonly minutes: number;
  readonly gems: number;
};

/** What was offered on a local day, and how the user answered. */
export type NudgeRecord = {
  readonly day: string;
  readonly kind: DailyNudge['kind'];
  readonly outcome?: 'accepted' | 'dismissed';
};

type Today = {
  readonly mix: Pick<TrainingMix, 'nudges'>;
  /** Whether a workout is running. */
  readonly active: boolean;
  readonly history: readonly NudgeRecord[];
  readonly today: string;
  readonly progress: Pick<WeeklyHealthProgress, 'days' | 'cardioMinutes' | 'mobility'>;
  readonly todayKind: WeekPlanDay['kind'];
};

const WALK: DailyNudge = Object.freeze({ kind: 'post_lift_walk', minutes: 10, gems: 10 });
const MOBILITY: DailyNudge = Object.freeze({ kind: 'rest_day_mobility', minutes: 20, gems: 10 });

/** The one thing to suggest today, if any. It stays until it is answered; then the day is done. */
export function pickDailyNudge(input: Today): DailyNudge | null {
  const shown = input.history.find(({ day }) => day === input.today);
  if (!input.mix.nudges || input.active || shown?.outcome) return null;
  const nudge = candidate(input);
  return !shown || shown.kind === nudge?.kind ? nudge : null;
}

function candidate({ progress, today, todayKind }: Today): DailyNudge | null {
  const marks = progress.days[today];
  const wantsCardio = progress.cardioMinutes.done < progress.cardioMinutes.target;
  if (marks?.lift && !marks.cardio && wantsCardio) return WALK;
  const isFree = !marks && todayKind === 'rest';
  return isFree && progress.mobility.done < progress.mobility.target ? MOBILITY : null;
}

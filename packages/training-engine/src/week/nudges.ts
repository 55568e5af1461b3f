import { shiftDate, type TrainingMix } from '@velmo/contracts';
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

const QUIET_DAYS = 7;

const WALK: DailyNudge = Object.freeze({ kind: 'post_lift_walk', minutes: 10, gems: 10 });
const MOBILITY: DailyNudge = Object.freeze({ kind: 'rest_day_mobility', minutes: 20, gems: 10 });

/** The one thing to suggest today, if any. It stays until it is answered; then the day is done. */
export function pickDailyNudge(input: Today): DailyNudge | null {
  const shown = input.history.find(({ day }) => day === input.today);
  if (!input.mix.nudges || input.active || shown?.outcome) return null;
  const nudge = candidate(input);
  if (!nudge || (!shown && isPassedBy(nudge, input))) return null;
  return !shown || shown.kind === nudge.kind ? nudge : null;
}

/** Whoever leaves an offer without an answer sees it once a week. */
function isPassedBy({ kind }: DailyNudge, { history, today }: Today): boolean {
  return history.some(
    ({ kind: offered, day, outcome }) =>
      offered === kind && !outcome && day < today && day > shiftDate(today, -QUIET_DAYS),
  );
}

function candidate({ progress, today, todayKind }: Today): DailyNudge | null {
  const marks = progress.days[today];
  const wantsCardio = progress.cardioMinutes.done < progress.cardioMinutes.target;
  if (marks?.lift && !marks.cardio && wantsCardio) return WALK;
  const isFree = !marks && todayKind === 'rest';
  return isFree && progress.mobility.done < progress.mobility.target ? MOBILITY : null;
}

import { instantInDays, type LocalizedText } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import { isLightPlan, type WeekPlanDay } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { isPlanOutdated, planForState } from '../plans/todays-plan';
import { extraMinutesOf } from '../session-plan/plan-texts';
import { finishedOn, isEveningLeft } from '../week/today';
import { localWeekday, weekPlan } from '../week/training-week';
import { WEEK_DAY_KINDS } from '../week/week-day-kinds';

const DAYS = [0, 1, 2, 3, 4, 5, 6];

/** How long the extras of the next lifting take, drills for a sore area among them; undefined where no plan tells. */
export function plannedExtraMinutes(state: AppState, now: string): number | undefined {
  if (isPlanOutdated(state, now)) return undefined;
  for (const days of DAYS) {
    const decision = planForState(state, instantInDays(now, days, state.timezone), { askedAt: now });
    if (decision.kind === 'workout' && !isLightPlan(decision.plan)) return extraMinutesOf(decision.plan);
  }
  return undefined;
}

/** Short enough for a seventh of the screen. A custom day goes by its own name. */
export const SPLIT_SLOT_LABELS: Readonly<Record<string, LocalizedText>> = Object.freeze({
  full_body: { ar: 'الجسم كله', en: 'Full body' },
  minimalist: { ar: 'مختصر', en: 'Minimal' },
  upper: { ar: 'علوي', en: 'Upper' },
  lower: { ar: 'سفلي', en: 'Lower' },
  push: { ar: 'دفع', en: 'Push' },
  pull: { ar: 'سحب', en: 'Pull' },
  legs: { ar: 'رجل', en: 'Legs' },
  anterior: { ar: 'أمامي', en: 'Front' },
  posterior: { ar: 'خلفي', en: 'Back' },
  chest_back: { ar: 'صدر وضهر', en: 'Chest and back' },
  shoulders_arms: { ar: 'كتف ودراع', en: 'Shoulders and arms' },
  chest: { ar: 'صدر', en: 'Chest' },
  back: { ar: 'ضهر', en: 'Back' },
  shoulders: { ar: 'كتف', en: 'Shoulders' },
  arms: { ar: 'دراع', en: 'Arms' },
});

export type ComingDay = {
  readonly weekday: number;
  readonly kind: WeekPlanDay['kind'];
  readonly label: LocalizedText;
};

/**
 * What the next seven days are for, today first. What a workout trains is told by the plans on this phone alone: who orders the
 * parts of a split is the planner, and a guess would turn round when its week comes.
 */
export function comingDays(state: AppState, now: string): readonly ComingDay[] {
  const { profile, timezone } = state;
  const week = weekPlan(state, now);
  const isOld = isPlanOutdated(state, now);
  const hasTrained = finishedOn(state, localDay(now, timezone)).length > 0;
  return DAYS.flatMap((days) => {
    const then = instantInDays(now, days, timezone);
    const day = week[localWeekday(then, timezone)];
    if (!day) return [];
    const { weekday } = day;
    const planned = isOld ? undefined : planForState(state, then, { askedAt: now });
    const done = days === 0 ? focusDone(state, now) : undefined;
    const focus = done ?? (planned?.kind === 'workout' ? planned.plan.focus : undefined);
    // Who has trained rests from that.
    const isFree = planned?.kind === 'rest' && (days > 0 || !hasTrained);
    // A workout that was moved may stand on a day that is none for lifting, and an easy day on one that is.
    const ofWeek = isFree ? 'rest' : (kindOn(localDay(then, timezone), profile) ?? day.kind);
    const kind =
      focus === undefined ? ofWeek : isLightPlan({ focus }) ? (lightKind(focus) ?? ofWeek) : 'lift';
    const isOwn = profile.customSlots?.some(({ id }) => id === focus) === true;
    const part = kind !== 'lift' || focus === undefined ? undefined : SPLIT_SLOT_LABELS[focus];
    const own = isOwn && focus !== undefined ? { ar: focus, en: focus } : undefined;
    return [{ weekday, kind, label: own ?? part ?? WEEK_DAY_KINDS[kind] }];
  });
}

/** What the user has made of a single day. */
const kindOn = (
  day: string,
  { makeUpDays, restDays }: AppState['profile'],
): WeekPlanDay['kind'] | undefined =>
  restDays?.includes(day) ? 'rest' : makeUpDays?.includes(day) ? 'lift' : undefined;

/** What was trained today, or is being trained. In the night that is still the workout of the evening before. */
function focusDone(state: AppState, now: string): string | undefined {
  const running = isEveningLeft(state, now) ? undefined : activeWorkout(state);
  const begun = [...finishedOn(state, localDay(now, state.timezone)), ...(running ? [running] : [])];
  return begun.findLast(({ plan }) => !isLightPlan(plan))?.plan.focus;
}

const lightKind = (focus: string): WeekPlanDay['kind'] | undefined =>
  Object.hasOwn(WEEK_DAY_KINDS, focus) ? (focus as WeekPlanDay['kind']) : undefined;

import type { LocalizedText } from '@velmo/contracts';
import type { SplitSlot, WeekPlanDay, WorkoutSession } from '@velmo/training-engine';

/** Sessions that leave the split where it is. */
export const NON_LIFT_FOCUSES: readonly string[] = Object.freeze([
  'mobility',
  'stretch',
  'functional',
  'care',
  'cardio',
]);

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

type DoneSession = Pick<WorkoutSession, 'status'> & {
  readonly plan?: Pick<WorkoutSession['plan'], 'focus'> | undefined;
};

export type SlotRotation = {
  /** Sunday first. */
  readonly week: readonly Pick<WeekPlanDay, 'weekday' | 'kind'>[];
  readonly slots: readonly Pick<SplitSlot, 'id'>[];
  readonly sessions: readonly DoneSession[];
  /** 0 is Sunday. */
  readonly todayWeekday: number;
  /** What today's plan trains, where there is one: the days follow from it. */
  readonly todaysFocus?: string | undefined;
  /** What the plans on this phone train, by weekday. */
  readonly planned?: ReadonlyMap<number, string> | undefined;
};

/** What the coming lift days train, by weekday. They follow one another by workouts done, not by the calendar. */
export function rotationLabels({
  week,
  slots,
  sessions,
  todayWeekday,
  todaysFocus,
  planned = todaysFocus === undefined ? NOTHING_PLANNED : new Map([[todayWeekday, todaysFocus]]),
}: SlotRotation): ReadonlyMap<number, LocalizedText> {
  const labels = new Map<number, LocalizedText>();
  if (slots.length === 0) return labels;
  let next = sessions.filter(isLiftDone).length;
  for (const { weekday, kind } of [...week.slice(todayWeekday), ...week.slice(0, todayWeekday)]) {
    if (kind !== 'lift') continue;
    const focus = planned.get(weekday);
    const place = slots.findIndex(({ id }) => id === focus);
    if (place >= 0) next = place;
    const { id = '' } = slots[next % slots.length] ?? {};
    // Without the kit for its own part, the plan trains another one.
    const planLabel = focus === undefined ? undefined : SPLIT_SLOT_LABELS[focus];
    labels.set(weekday, planLabel ?? SPLIT_SLOT_LABELS[id] ?? { ar: id, en: id });
    next += 1;
  }
  return labels;
}

const NOTHING_PLANNED: ReadonlyMap<number, string> = new Map();

const isLiftDone = ({ status, plan }: DoneSession): boolean =>
  status === 'completed' && !NON_LIFT_FOCUSES.includes(plan?.focus ?? '');

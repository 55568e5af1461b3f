import { dayOrUtcDay, type LocalizedText, MS_PER_DAY, shiftDate } from '@velmo/contracts';
import { dayReader, isPlanned, plannedDayReader, type WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { isLight } from '../plans/is-light';

/** How the user's training stands today. */
export type TrainingToday = {
  readonly today: string;
  /** A workout of today is complete. */
  readonly doneToday: boolean;
  /** Whole days since the latest complete workout began. */
  readonly daysSinceLast?: number;
};

export function trainingToday(state: Trained, now: string): TrainingToday {
  const { sessions, timezone } = state;
  const today = dayOrUtcDay(now, timezone);
  let lastStart = '';
  for (const { status, startedAt } of sessions) {
    if (status === 'completed' && startedAt > lastStart) lastStart = startedAt;
  }
  if (!lastStart) return { today, doneToday: false };
  return {
    today,
    doneToday: finishedOn(state, today).length > 0,
    daysSinceLast: Math.floor((Date.parse(now) - Date.parse(lastStart)) / MS_PER_DAY),
  };
}

type Trained = Pick<AppState, 'sessions' | 'timezone' | 'profile'>;

/** The complete workouts of a day. One that began in the night may be that of the evening before. */
export const finishedOn = (state: Trained, day: string): readonly WorkoutSession[] => {
  const { finished, dayOf } = finishedAround(state, day);
  return finished.filter(({ startedAt, plan }) => dayOf(Date.parse(startedAt), isLight(plan)) === day);
};

/** Whether it is night, and the workout that was planned for the evening can still be done. */
export function isEveningLeft(state: Trained, now: string): boolean {
  const today = dayOrUtcDay(now, state.timezone);
  const { finished, dayOf } = finishedAround(state, today);
  for (const { startedAt, plan } of finished) dayOf(Date.parse(startedAt), isLight(plan));
  return dayOf(Date.parse(now)) < today;
}

/**
 * A long history lies far off, and naming the day of each of its workouts would take a phone long. Those of a week tell
 * whose workout each night's was.
 */
function finishedAround({ sessions, timezone, profile }: Trained, day: string) {
  const [from, to] = [shiftDate(day, -8), shiftDate(day, 2)];
  const finished = sessions
    .filter(
      ({ status, startedAt, finishedAt }) =>
        status === 'completed' && finishedAt !== null && startedAt >= from && startedAt < to,
    )
    .sort((one, other) => Date.parse(one.startedAt) - Date.parse(other.startedAt));
  return { finished, dayOf: plannedDayReader(timezone, (each) => isPlanned(each, profile)) };
}

/** The days on which a workout began that is over. */
export function trainedDays(
  { sessions, timezone }: Pick<AppState, 'sessions' | 'timezone'>,
  now: string,
): ReadonlySet<string> {
  const dayOf = dayReader(timezone);
  return new Set(
    sessions.flatMap(({ status, startedAt, finishedAt }) =>
      status === 'completed' && finishedAt && Date.parse(finishedAt) <= Date.parse(now)
        ? [dayOf(Date.parse(startedAt))]
        : [],
    ),
  );
}

/** Sessions that tire nobody. */
export const EASY_FOCUSES: readonly string[] = ['mobility', 'stretch', 'care'];

/** A word for who is done for today: some stretching isn't praised like a heavy workout. */
export function doneText({ sessions }: Pick<AppState, 'sessions'>): DoneText {
  const last = sessions
    .filter(({ status }) => status === 'completed')
    .reduce<(typeof sessions)[number] | undefined>(
      (latest, each) => (latest && latest.startedAt > each.startedAt ? latest : each),
      undefined,
    );
  return last && EASY_FOCUSES.includes(last.plan.focus) ? EASY_DONE : HARD_DONE;
}

type DoneText = { readonly praise: LocalizedText; readonly reason?: LocalizedText };

const EASY_DONE: DoneText = {
  praise: {
    ar: 'تمام كده. جسمك هيشكرك في التمرين الجاي.',
    en: 'All done. Your next workout will feel better.',
  },
};
const HARD_DONE: DoneText = {
  praise: { ar: 'شغل عالي! كُل كويس ونام كويس.', en: 'Great work. Eat well and sleep well.' },
  reason: {
    ar: 'العضلات بتكبر وقت الراحة، مش وقت التمرين بس.',
    en: 'Muscles grow while you rest, not only while you train.',
  },
};

import { dayOrUtcDay, type LocalizedText, MS_PER_DAY } from '@velmo/contracts';
import { dayReader } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

/** How the user's training stands today. */
export type TrainingToday = {
  readonly today: string;
  /** A workout that began today is complete. */
  readonly doneToday: boolean;
  /** Whole days since the latest complete workout began. */
  readonly daysSinceLast?: number;
};

export function trainingToday(
  { sessions, timezone }: Pick<AppState, 'sessions' | 'timezone'>,
  now: string,
): TrainingToday {
  const today = dayOrUtcDay(now, timezone);
  let lastStart = '';
  for (const { status, startedAt } of sessions) {
    if (status === 'completed' && startedAt > lastStart) lastStart = startedAt;
  }
  if (!lastStart) return { today, doneToday: false };
  return {
    today,
    doneToday: dayOrUtcDay(lastStart, timezone) === today,
    daysSinceLast: Math.floor((Date.parse(now) - Date.parse(lastStart)) / MS_PER_DAY),
  };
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

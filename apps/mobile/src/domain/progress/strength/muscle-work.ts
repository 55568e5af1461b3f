import { type MuscleId, remembered, round1 } from '@velmo/contracts';
import { deriveMuscleAdaptation, eventsOfUser, judgingMuscles, weekOfSets } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { endOfDay } from '../../basics/clock/wall-clock';
import { rememberedAnswer, withinTheHour } from '../../basics/remembered-answer';
import { easySessions, plannedEffort } from '../readiness/easy-sessions';

type Log = Pick<AppState, 'id' | 'sets' | 'sessions' | 'profile'>;

/** The sets of each muscle in the last seven days. */
export const setsOfTheWeek = rememberedAnswer(
  ['id', 'sets', 'timezone'],
  ({ id, sets, timezone }, now) => weekOfSets(sets, id, endOfDay(now, timezone)),
  withinTheHour,
);

/** A muscle's sets as one counts them: nobody does seven tenths of one, and what it only helped with is none. */
export const wholeSets = (sets: number): number => (sets < 1 ? 0 : Math.round(sets));

/** What suits each muscle. */
export const muscleAdaptation = rememberedAnswer(
  ['id', 'sets', 'sessions', 'profile'],
  (log: Log, now) => deriveMuscleAdaptation(questionOf(log, now)),
  withinTheHour,
);

/** Looks at one muscle after the other, for who can't wait for all at once: `muscleAdaptation` is quick then. */
export const lookingAtMuscles = (log: Log, now: string): Iterable<unknown> =>
  judgingMuscles(questionOf(log, now));

const questionOf = ({ id, sets, sessions, profile }: Log, now: string) => ({
  profile,
  events: eventsOfUser(sets, id),
  now,
  easySessionIds: easySessions({ profile, sessions }, now),
  plannedEffort: plannedEffort(sessions),
});

/** The working sets a week that suit each muscle now: what every page and text measures its work by. */
export const weeklySetTargets = (log: Log, now: string): Readonly<Record<MuscleId, number>> =>
  targetsOf(muscleAdaptation(log, now));

const targetsOf = remembered(
  (adaptation: ReturnType<typeof deriveMuscleAdaptation>) =>
    Object.fromEntries(
      Object.entries(adaptation).map(([muscle, { weeklyTarget }]) => [muscle, round1(weeklyTarget)]),
    ) as Record<MuscleId, number>,
);

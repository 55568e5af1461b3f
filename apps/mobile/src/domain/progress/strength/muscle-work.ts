import { type MuscleId, remembered, round1 } from '@velmo/contracts';
import { deriveMuscleAdaptation, eventsOfUser, weekOfSets } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { rememberedAnswer, withinTheHour } from '../../basics/remembered-answer';
import { easySessions, plannedEffort } from '../readiness/easy-sessions';

/** What each muscle got in the last seven days, and what suits it. */
export const muscleWork = rememberedAnswer(
  ['id', 'sets', 'sessions', 'profile'],
  ({ id, sets, sessions, profile }, now) => ({
    projection: weekOfSets(sets, id, now),
    adaptation: deriveMuscleAdaptation({
      profile,
      events: eventsOfUser(sets, id),
      now,
      easySessionIds: easySessions({ profile, sessions }, now),
      plannedEffort: plannedEffort(sessions),
    }),
  }),
  withinTheHour,
);

/** The working sets a week that suit each muscle now: what every page and text measures its work by. */
export const weeklySetTargets = (
  log: Pick<AppState, 'id' | 'sets' | 'sessions' | 'profile'>,
  now: string,
): Readonly<Record<MuscleId, number>> => targetsOf(muscleWork(log, now).adaptation);

const targetsOf = remembered(
  (adaptation: ReturnType<typeof deriveMuscleAdaptation>) =>
    Object.fromEntries(
      Object.entries(adaptation).map(([muscle, { weeklyTarget }]) => [muscle, round1(weeklyTarget)]),
    ) as Record<MuscleId, number>,
);

import { type WeeklyEffortReport, weeklyEffortReport } from '@velmo/training-engine';
import { endOfDay } from '../../basics/clock/wall-clock';
import { rememberedAnswer, withinTheHour } from '../../basics/remembered-answer';
import { easySessions, plannedEffort } from '../readiness/easy-sessions';

/** Whether the user trains too hard or too easily, week by week: the same wherever the app tells of it. */
export const trainingEffort = rememberedAnswer(
  ['id', 'sets', 'sessions', 'profile', 'timezone'],
  (state, now): WeeklyEffortReport =>
    weeklyEffortReport({
      events: state.sets,
      userId: state.id,
      now: endOfDay(now, state.timezone),
      deloadWeek: state.profile.deloadWeek,
      easySessionIds: easySessions(state, now),
      plannedEffort: plannedEffort(state.sessions),
    }),
  withinTheHour,
);

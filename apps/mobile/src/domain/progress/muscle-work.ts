import { deriveMuscleAdaptation, eventsOfUser, weekOfSets } from '@velmo/training-engine';
import { rememberedAnswer, withinTheHour } from './remembered-answer';

/** What each muscle got in the last seven days, and what suits it. */
export const muscleWork = rememberedAnswer(
  ['id', 'sets', 'profile'],
  ({ id, sets, profile }, now) => ({
    projection: weekOfSets(sets, id, now),
    adaptation: deriveMuscleAdaptation({ profile, events: eventsOfUser(sets, id), now }),
  }),
  withinTheHour,
);

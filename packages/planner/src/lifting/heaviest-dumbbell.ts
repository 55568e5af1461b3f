import { remembered } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { loadToKg, performedSets } from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import { type PastSession, pastSessions } from './past-sessions';

/** More reps than these come before a heavier dumbbell; with it there are fewer again. */
const LONG_SET = 16;
const REPS_LESS = 4;
const TIMES_DUE = 2;

/** Dumbbells that the user has had in their hands, whatever for; the lightest first. */
export const dumbbellsUsed = remembered(({ request: { events, now } }: Today): readonly number[] => {
  const kgs = performedSets(events, now).flatMap(({ exerciseId, load }) =>
    exerciseById(exerciseId)?.loadSemantics === 'perDumbbell' ? (loadToKg(load) ?? []) : [],
  );
  return [...new Set(kgs)].sort((one, other) => one - other);
});

/**
 * The heaviest dumbbell of a place whose heavier ones never came when they were due, whatever the exercise; infinite where
 * nothing speaks for that. No screen asks what dumbbells somebody has.
 */
export const heaviestDumbbellKg = remembered((today: Today, demand: Demand): number => {
  const { events, now } = today.request;
  const exercises = [...new Set(performedSets(events, now).map(({ exerciseId }) => exerciseId))]
    .flatMap((id) => exerciseById(id) ?? [])
    .filter(({ loadSemantics }) => loadSemantics === 'perDumbbell');
  const histories = exercises.map((exercise) => pastSessions(exercise, today, demand));
  const heaviestKg = Math.max(0, ...histories.flat().map(({ kg }) => kg));
  const hasStayed = (session: PastSession, before: PastSession | undefined): boolean =>
    session.kg === heaviestKg &&
    before?.kg === heaviestKg &&
    before.fewestReps >= LONG_SET &&
    session.firstReps <= before.firstReps - REPS_LESS;
  const timesDue = histories
    .map((sessions) => sessions.filter((session, place) => hasStayed(session, sessions[place + 1])).length)
    .reduce((total, times) => total + times, 0);
  return timesDue >= TIMES_DUE ? heaviestKg : Number.POSITIVE_INFINITY;
});

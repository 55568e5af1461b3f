/*
 * Works out the numbers of the Progress header from the state: recent workouts, volume, gems,
 * level and goals. The sets are grouped by session to give the rows, while the consistency record
 * gives the workouts and badges from which gems, and from them the level, are counted. Goals are
 * measured separately, each list in the order of the state's own. The whole answer is remembered
 * until a field it names changes.
 */
import {
  type ConsistencyRecord,
  deriveConsistency,
  type LiftProgress,
  liftProgress,
  setsBySession,
} from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import type { LiftGoal, MuscleGoal } from '../../state/records/goals';
import { rememberedAnswer } from '../basics/remembered-answer';
import { type SessionRow, sessionRows } from './history/session-rows';
import { ENGAGEMENT_RULES, levelOfGems } from './rewards/engagement-rules';
import { setsOfTheWeek } from './strength/muscle-work';

/** What the user has done, in numbers. */
export type ProgressMetrics = {
  /** The last workouts, oldest first. */
  readonly rows: readonly SessionRow[];
  /**
   * The sum over the rows above, so an older workout that drops out of them leaves it too.
   */
  readonly totalVolumeKgReps: number;
  /**
   * Counted anew from the consistency record, not kept as a balance.
   */
  readonly gems: number;
  readonly level: number;
  /** The gems at which the next level begins. */
  readonly nextLevelGems: number;
  readonly liftGoals: readonly (LiftProgress & { readonly goal: LiftGoal })[];
  readonly muscleGoals: readonly {
    readonly goal: MuscleGoal;
    /** Of the last seven days. */
    readonly sets: number;
    readonly achieved: boolean;
  }[];
  readonly consistency: ConsistencyRecord;
};

const { gemsPerWorkout, gemsPerBadge } = ENGAGEMENT_RULES;

/**
 * Each state field that the work below reads has to be in this list, also those read by the
 * helpers, such as timezone for the week's sets. Otherwise a change to it would leave the old
 * answer standing.
 */
export const progressMetrics = rememberedAnswer(
  ['id', 'sets', 'sessions', 'bodyweights', 'profile', 'timezone', 'liftGoals', 'muscleGoals'],
  (state, now): ProgressMetrics => {
    const { id: userId, sets: events, sessions, bodyweights, profile } = state;
    const rows = sessionRows(sessions, setsBySession(events, userId, now), bodyweights, now);
    const consistency = deriveConsistency({ profile, events, sessions, now });
    const { completedSessions, achievements } = consistency;
    // With 10 gems a workout and 25 a badge, three workouts and two badges make 30 + 50 = 80.
    const gems = completedSessions * gemsPerWorkout + achievements.length * gemsPerBadge;
    return {
      rows,
      totalVolumeKgReps: rows.reduce((sum, { volumeKgReps }) => sum + volumeKgReps, 0),
      gems,
      ...levelOfGems(gems),
      liftGoals: liftGoalProgress(state, now),
      muscleGoals: muscleGoalProgress(state, now),
      consistency,
    };
  },
);

function liftGoalProgress(
  { id, sets, liftGoals = [] }: Pick<AppState, 'id' | 'sets' | 'liftGoals'>,
  now: string,
): ProgressMetrics['liftGoals'] {
  // The answers come in the order of the goals given, and are joined to them by place.
  const lifts = liftProgress(sets, id, now, liftGoals);
  return liftGoals.map((goal, place) => ({ goal, ...(lifts[place] ?? NOT_BEGUN) }));
}

const NOT_BEGUN: LiftProgress = { bestKg: 0, achieved: false };

function muscleGoalProgress(
  state: Pick<AppState, 'id' | 'sets' | 'muscleGoals' | 'timezone'>,
  now: string,
): ProgressMetrics['muscleGoals'] {
  const { muscleGoals = [] } = state;
  // Without goals the week's sets needn't be counted at all.
  if (muscleGoals.length === 0) return [];
  const setsOf = setsOfTheWeek(state, now);
  return muscleGoals.map((goal) => {
    const done = setsOf[goal.muscleId];
    // Rounded to a tenth for showing, but judged unrounded: 9.96 sets appear as 10 and don't yet
    // reach a goal of 10.
    return { goal, sets: Math.round(done * 10) / 10, achieved: done >= goal.weeklySets };
  });
}

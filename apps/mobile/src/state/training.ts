import {
  checks,
  type EquipmentProfile,
  type ExerciseFeedbackEntry,
  isRecord,
  type ProgramAdjustmentRollback,
  type SetEvent,
  type TrainingProfile,
} from '@velmo/contracts';
import {
  focusNames,
  type PersonalChallenge,
  retireLegacyPelvicCare,
  type SessionPlan,
  type WorkoutSession,
} from '@velmo/training-engine';
import type { ChangedByCoach } from './records/changed-by-coach';
import type { EditedPlan } from './records/edited-plan';
import { type LiftGoal, liftGoalSchema, type MuscleGoal, muscleGoalSchema } from './records/goals';
import type { GymProfile } from './records/gym-profile';
import { type RamadanSettings, ramadanSettingsSchema } from './records/ramadan-settings';
import { MAX_ROUTINES, type Routine, routineSchema } from './records/routine';
import type { SessionOverride } from './records/session-override';
import type { SessionRating } from './records/session-rating';
import type { SetCorrection } from './records/set-correction';
import { isTypedSet, type TypedSet } from './records/typed-set';
import type { WorkoutPreview } from './records/workout-preview';
import { isTime } from './sound-values';
import { type Damaged, stateKeys } from './state-key';

export type Earned = {
  /** Weeks in a row in which the user reached the week's goal. */
  readonly streakWeeks: number;
  /** When they are over, unless the user trains on. */
  readonly streakEndsAtUtc?: string;
  /** This week will end them. */
  readonly isWeekLost?: boolean;
  /** The length of the run that last week ended. */
  readonly endedWeeks?: number;
  readonly gems: number;
  readonly level: number;
};

/** Training settings, workouts and the set log. */
export type TrainingState = {
  readonly profile: TrainingProfile;
  /** At the current place. */
  readonly equipment: EquipmentProfile;
  readonly gymProfiles?: readonly GymProfile[];
  /** At most one is active. */
  readonly sessions: readonly WorkoutSession[];
  /** Planned and logged sets of all sessions. */
  readonly sets: readonly SetEvent[];
  /** By the id of a set of the running workout. */
  readonly typedSets?: Readonly<Record<string, TypedSet>>;
  /** Oldest first. */
  readonly setCorrections?: readonly SetCorrection[];
  /** By session id. */
  readonly sessionRatings?: Readonly<Record<string, SessionRating>>;
  /** The sessions whose results the user has uncovered. */
  readonly resultsRevealed?: readonly string[];
  /** By exercise id. */
  readonly exerciseNotes?: Readonly<Record<string, string>>;
  readonly exerciseFeedbackLog?: readonly ExerciseFeedbackEntry[];
  readonly routines?: readonly Routine[];
  /** Whatever changes the next plan removes it. */
  readonly nextWorkoutPreview?: WorkoutPreview;
  readonly editedPlan?: EditedPlan;
  /** For today; the start of a workout removes it. */
  readonly nextSessionOverride?: SessionOverride;
  readonly changedByCoach?: ChangedByCoach;
  /** For tomorrow. */
  readonly upcomingSessionOverride?: SessionOverride;
  readonly ramadan?: RamadanSettings;
  /** Which strength table rates lifts. */
  readonly strengthTable?: 'men' | 'women';
  readonly liftGoals?: readonly LiftGoal[];
  readonly muscleGoals?: readonly MuscleGoal[];
  /** Accepted proposals, each with what undoes it. The profile holds the adjustments that run for a time. */
  readonly programAdjustments?: readonly ProgramAdjustmentRollback[];
  readonly personalChallenges?: readonly PersonalChallenge[];
  /** What keeping at it has earned, as it was reckoned last: reading years of training would hold up the first screen. */
  readonly earned?: Earned;
  readonly recommendationsDismissed: readonly string[];
  /** The first day of the week whose missed days the user has waved off. */
  readonly missedCardDismissedWeek?: string;
  /** Since when the clock of a workout for time runs. */
  readonly wodClock?: { readonly planId: string; readonly startedAtUtc: string };
};

const MAX_GOALS = 100;

// It is asked about every set of years, and each call of an imported function costs a phone twice as much.
const [isPart] = [isRecord];

/** Home and Training read these of it. */
const isSoundPlan = ({ title, blocks, versions }: Damaged<SessionPlan> = {}): boolean =>
  typeof title?.ar === 'string' &&
  typeof title.en === 'string' &&
  isRecord(versions) &&
  Array.isArray(blocks) &&
  blocks.every((block) => Array.isArray(block?.reasons));

/** Early versions kept workouts by their focus alone. */
function withTitles(stored: unknown): readonly WorkoutSession[] {
  const sessions = stored as readonly WorkoutSession[];
  const lacksTitle = (session?: Damaged<WorkoutSession>) =>
    isRecord(session?.plan) && session.plan.title === undefined;
  if (!Array.isArray(stored) || !stored.some(lacksTitle)) return sessions;
  return sessions.map((session) =>
    lacksTitle(session)
      ? { ...session, plan: { ...session.plan, title: focusNames[session.plan.focus] ?? WORKOUT } }
      : session,
  );
}

const WORKOUT = { ar: 'تمرين', en: 'Workout' };

export const trainingKeys = stateKeys<TrainingState>({
  profile: {
    kind: 'record',
    entities: ['profile', 'preferences'],
    upgrade: (stored) => {
      const profile = stored as TrainingProfile;
      return isRecord(stored) ? retireLegacyPelvicCare(profile) : profile;
    },
    savedWhenMended: true,
  },
  equipment: { kind: 'record', entities: ['preferences'], savedWhenMended: true },
  gymProfiles: {
    kind: 'records?',
    isSound: ({ equipment }) => isRecord(equipment?.availability),
    entities: ['preferences'],
  },
  sessions: {
    kind: 'records',
    upgrade: withTitles,
    isSound: ({ startedAt, plan }) => isTime(startedAt) && isSoundPlan(plan),
    stored: 'rows',
    entities: ['workout'],
  },
  sets: {
    kind: 'records',
    isSound: ({ load }) => isPart(load),
    stored: 'rows',
    atFirst: 1000,
    entities: ['set'],
  },
  setCorrections: { kind: 'records?', stored: 'record', entities: ['set'] },
  sessionRatings: { kind: 'record?' },
  resultsRevealed: { kind: 'texts?' },
  typedSets: { kind: 'record?', isSound: (typed) => Object.values(typed).every(isTypedSet) },
  exerciseNotes: { kind: 'record?' },
  exerciseFeedbackLog: { kind: 'records?', stored: 'record' },
  routines: {
    kind: 'records?',
    inProfile: () => checks.listOf(routineSchema, 0, MAX_ROUTINES),
    newest: MAX_ROUTINES,
  },
  nextWorkoutPreview: {
    kind: 'record?',
    isSound: ({ plan, earlierPlans }) => isSoundPlan(plan) && Array.isArray(earlierPlans),
    stored: 'record',
  },
  editedPlan: { kind: 'record?', isSound: ({ plan }) => isSoundPlan(plan), stored: 'record' },
  nextSessionOverride: { kind: 'record?' },
  changedByCoach: {
    kind: 'record?',
    isSound: ({ earlier = [], ...last }) =>
      Array.isArray(earlier) &&
      [last, ...earlier].every((change) => change?.was !== undefined && change.became !== undefined),
  },
  upcomingSessionOverride: { kind: 'record?' },
  ramadan: { kind: 'record?', inProfile: () => ramadanSettingsSchema },
  strengthTable: { kind: 'text?' },
  liftGoals: {
    kind: 'records?',
    inProfile: () => checks.listOf(liftGoalSchema, 0, MAX_GOALS),
    newest: MAX_GOALS,
  },
  muscleGoals: {
    kind: 'records?',
    inProfile: () => checks.listOf(muscleGoalSchema, 0, MAX_GOALS),
    newest: MAX_GOALS,
  },
  programAdjustments: { kind: 'records?' },
  personalChallenges: { kind: 'records?' },
  earned: {
    kind: 'record?',
    isSound: ({ streakWeeks, gems, level }) => [streakWeeks, gems, level].every(Number.isFinite),
    stored: 'record',
  },
  recommendationsDismissed: { kind: 'texts' },
  missedCardDismissedWeek: { kind: 'text?' },
  wodClock: { kind: 'record?', isSound: ({ startedAtUtc }) => isTime(startedAtUtc) },
});

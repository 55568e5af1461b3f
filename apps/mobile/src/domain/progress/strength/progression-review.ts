import type { ExerciseFeedbackEntry } from '@velmo/contracts';
import {
  appendExerciseFeedback,
  type DeloadAssessment,
  isExtraBlock,
  type LearnedPreference,
  learnExerciseAffinity,
  learnExercisePreferences,
  type MuscleDoseTrend,
  muscleDoseTrends,
  type PlanBlock,
  type ProgressionTrack,
  progressionTracks,
  type StrengthTrend,
  topStrengthTrends,
  type UndertrainedMuscle,
  type WeeklyEffortReport,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { rememberedAnswer, withinTheHour } from '../../basics/remembered-answer';
import { easySessions } from '../readiness/easy-sessions';
import { deloadNeed } from '../readiness/tiredness';
import { liftAssessments, liftsThat } from './lift-assessments';
import { weeklySetTargets } from './muscle-work';
import { trainingEffort } from './training-effort';
import { musclesLackingSets } from './undertrained';

export type ProgressionReview = {
  readonly deload: DeloadAssessment;
  readonly effort: WeeklyEffortReport;
  readonly tracks: readonly ProgressionTrack[];
  /** Without those that the user has waved off. */
  readonly learned: readonly LearnedPreference[];
};

export type ProgressEstimates = {
  readonly trends: readonly StrengthTrend[];
  readonly doses: readonly MuscleDoseTrend[];
  readonly undertrained: readonly UndertrainedMuscle[];
};

type LearningState = Pick<AppState, 'sets' | 'sessions' | 'profile' | 'exerciseFeedbackLog'>;

const MOST_TRENDS = 3;

/** How training has gone, and what to change. */
export function progressionReview(
  state: Parameters<typeof reviewOf>[0] & Pick<AppState, 'recommendationsDismissed'>,
  now: string,
): ProgressionReview {
  const review = reviewOf(state, now);
  const learned = review.learned.filter(({ id }) => !state.recommendationsDismissed.includes(id));
  return { ...review, learned };
}

/** A card that is waved off asks for none of this again. */
const reviewOf = rememberedAnswer(
  [
    'id',
    'sets',
    'sessions',
    'profile',
    'exerciseFeedbackLog',
    'feedback',
    'feedbackReportedAtUtc',
    'nutritionBody',
    'pregnancy',
    'timezone',
  ],
  (state, now): ProgressionReview => {
    const { id: userId, sets: events } = state;
    const lifts = liftAssessments(state, now).map(
      ({ exerciseId, assessment }) => [exerciseId, assessment.status] as const,
    );
    return {
      deload: deloadNeed(state, now),
      effort: trainingEffort(state, now),
      tracks: progressionTracks({ events, userId, now, lifts: new Map(lifts) }),
      learned: learnedPreferences(state, now),
    };
  },
  withinTheHour,
);

/** What the user's answers and choices suggest, also what was waved off. */
export function learnedPreferences(state: LearningState, now: string): LearnedPreference[] {
  const { sets, sessions, profile, exerciseFeedbackLog: log = [] } = state;
  const planned = sessions.map(({ id, startedAt, status, plan }) => ({
    id,
    startedAtUtc: startedAt,
    status,
    plannedExerciseIds: idsOf(plan.blocks.filter((block) => !isExtraBlock(block))),
    extraExerciseIds: idsOf(plan.blocks.filter(isExtraBlock)),
  }));
  const affinity = learnExerciseAffinity({ sessions: planned, events: sets, log, profile, now });
  return learnExercisePreferences({ log, profile, now, affinity });
}

const idsOf = (blocks: readonly PlanBlock[]): string[] => blocks.map(({ exerciseId }) => exerciseId);

/** An estimate looks back further than the judgement on a lift, and isn't told where it says something else. */
const JUDGED_AS = {
  rising: 'improving',
  flat: 'possiblePerformancePlateau',
  falling: 'performanceDecline',
} as const;

/** Where strength is heading, and which muscles get too little; nobody is asked to train what hurts. */
export const progressEstimates = rememberedAnswer(
  ['id', 'sets', 'sessions', 'profile', 'equipment', 'nutritionBody', 'pregnancy'],
  (state, now): ProgressEstimates => {
    const { id, sets, profile } = state;
    const question = { events: sets, userId: id, now };
    const { experience, birthYear } = profile;
    const assessments = liftAssessments(state, now);
    const easySessionIds = easySessions(state, now);
    return {
      trends: topStrengthTrends({ ...question, experience, birthYear, easySessionIds })
        .filter(
          ({ status, exerciseId }) =>
            status !== 'tooLittleData' && liftsThat(assessments, JUDGED_AS[status]).includes(exerciseId),
        )
        .slice(0, MOST_TRENDS),
      doses: muscleDoseTrends({
        ...question,
        profile: { weeklyTargets: weeklySetTargets(state, now) },
      }).filter(({ weekly }) => weekly.some((sets) => sets > 0)),
      undertrained: musclesLackingSets(state, now),
    };
  },
  withinTheHour,
);

/** The state with one more answer after an exercise. */
export const withExerciseFeedback = <State extends Pick<AppState, 'exerciseFeedbackLog'>>(
  state: State,
  entry: ExerciseFeedbackEntry,
): State => ({ ...state, exerciseFeedbackLog: appendExerciseFeedback(state.exerciseFeedbackLog, entry) });

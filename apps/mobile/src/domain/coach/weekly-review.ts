import {
  dayOrUtcDay,
  type LocalizedText,
  MS_PER_DAY,
  mondayOf,
  shiftDate,
  type TrainingProfile,
  weekdayOf,
} from '@velmo/contracts';
import {
  countDoneSets,
  deriveConsistency,
  olderAdult,
  type PerformanceAssessment,
  recordsInSessions,
  resolveTrainingFormula,
  type SessionPlan,
} from '@velmo/training-engine';
import { comparedSets, finishedSessions } from '../progress/lift-assessments';
import { isCaredFor } from './actions/protections';
import { averageOf } from './food-cards';
import { type MuscleNeed, muscleNeeds } from './muscle-needs';
import type { RecommendationQuestion } from './recommendation-question';
import { deriveRecommendations, type Recommendations } from './recommendations';
import { reviewLines } from './review-lines';
import { type ReviewStep, reviewSteps } from './review-steps';
import type { WeekFigures } from './week-figures';

type Question = Omit<RecommendationQuestion, 'profile' | 'recalibration'> & {
  readonly profile: TrainingProfile;
};

export type WeeklyReview = WeekFigures & {
  readonly lines: readonly LocalizedText[];
  readonly nextSteps: readonly ReviewStep[];
};

const MOST_MUSCLES = 3;
const ENOUGH_SHARE = 0.6;
/** However short the workouts are, a muscle is to get this share of what would be enough. */
const LEAST_OF_ENOUGH = 0.5;

/** How this week has gone, and what could come next. */
export function deriveWeeklyReview(question: Question): WeeklyReview {
  const { now, timezone, profile, catalog } = question;
  if (Number.isNaN(Date.parse(now))) throw new RangeError('Invalid review date');
  const figures = weekFigures(question);
  const { repUndulation } = resolveTrainingFormula(profile, now);
  return {
    ...figures,
    lines: reviewLines(figures, catalog),
    nextSteps: reviewSteps(figures, {
      isLastDay: weekdayOf(dayOrUtcDay(now, timezone)) === 0,
      // Nobody talks older joints into heavy days, nor a body that heals.
      mayAlternateDays: !repUndulation && !olderAdult(profile, now) && !isCaredFor(profile, now),
    }),
  };
}

function weekFigures(question: Question): WeekFigures {
  const { profile, sets: events, sessions, now, timezone, catalog } = question;
  const weekStart = mondayOf(dayOrUtcDay(now, timezone));
  const { weeklyDays, weeklyGoal } = deriveConsistency({ profile, events, sessions, now });
  const thisWeek = sessionsSince(weekStart, question);
  const sets = comparedSets(events, sessions, now).filter(({ sessionId }) => thisWeek.has(sessionId));
  // The history's own cards have no part in the review.
  const { assessments, nutritionDays } = deriveRecommendations({ ...question, profile: undefined });
  const protein = question.nutritionEnabled && averageOf('proteinG', nutritionDays, question.targets);
  return {
    weekStart,
    sessions: weeklyDays,
    goal: weeklyGoal,
    workingSets: countDoneSets(sets.filter(({ kind }) => kind === 'working')),
    records: recordsInSessions(events, thisWeek, now),
    belowTarget: hasTrainedAsPlanned(question)
      ? largestGaps(muscleNeeds({ profile, sets: events, now, catalog }))
      : [],
    improving: exercisesWith(assessments, 'improving'),
    stalled: exercisesWith(assessments, 'possiblePerformancePlateau', 'performanceDecline'),
    protein: protein ? { ...protein, average: Math.round(protein.average) } : null,
  };
}

/** Who has only begun, or missed workouts, lacks those, and no other program. */
function hasTrainedAsPlanned({ profile, sets, sessions, now, timezone }: Question): boolean {
  const weekAgo = shiftDate(dayOrUtcDay(now, timezone), -6);
  const recent = sessionsSince(weekAgo, { sessions, now, timezone });
  if (sessions.some(({ id, plan }) => recent.has(id) && isLighter(plan))) return false;
  const lifted = comparedSets(sets, sessions, now).filter(
    ({ kind, sessionId }) => kind === 'working' && recent.has(sessionId),
  );
  const planned = profile.scheduledWeekdays.length || profile.daysPerWeek;
  return new Set(lifted.map(({ sessionId }) => sessionId)).size >= planned;
}

/** Whether a workout was meant to have fewer sets: on a day of fasting, or in a week for recovery. */
const isLighter = ({ ramadanDemand, blocks }: SessionPlan): boolean =>
  ramadanDemand === 'lighter' ||
  blocks.some(({ reasons }) => reasons.some(({ code }) => code === 'LOAD_ESTIMATE_DELOAD'));

/** The ids of the workouts that ended on a day or later. */
function sessionsSince(
  day: string,
  { sessions, now, timezone }: Pick<Question, 'sessions' | 'now' | 'timezone'>,
): ReadonlySet<string> {
  // Years of workouts needn't be asked for their day.
  const earliestMs = Date.parse(day) - MS_PER_DAY;
  const ended = finishedSessions(sessions, now).filter(
    ({ finishedAt }) =>
      finishedAt !== null && Date.parse(finishedAt) > earliestMs && dayOrUtcDay(finishedAt, timezone) >= day,
  );
  return new Set(ended.map(({ id }) => id));
}

/** Two short workouts can't reach every target: what lacks sets then is a muscle that got less than the others. */
function largestGaps(needs: readonly MuscleNeed[]): WeekFigures['belowTarget'] {
  const done = needs.reduce((total, { sets, target }) => total + Math.min(sets, target), 0);
  const wanted = needs.reduce((total, { target }) => total + target, 0);
  const enough = ENOUGH_SHARE * Math.max(LEAST_OF_ENOUGH, done / wanted);
  return needs
    .filter(({ sets, target }) => sets < enough * target)
    .sort((one, other) => other.target - other.sets - (one.target - one.sets))
    .slice(0, MOST_MUSCLES)
    .map(({ muscle, sets, target }) => ({ muscleId: muscle.id, sets, target }));
}

const exercisesWith = (
  assessments: Recommendations['assessments'],
  ...statuses: readonly PerformanceAssessment['status'][]
): string[] =>
  assessments
    .filter(({ assessment }) => statuses.includes(assessment.status))
    .map(({ exerciseId }) => exerciseId);

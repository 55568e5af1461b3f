import { dayOrUtcDay, type LocalizedText, MS_PER_DAY, mondayOf } from '@velmo/contracts';
import {
  countDoneSets,
  deriveConsistency,
  missedWorkoutRecovery,
  olderAdult,
  recordsInSessions,
  resolveTrainingFormula,
  resolveTrainingMix,
} from '@velmo/training-engine';
import { isBodySpared, isPregnant } from '../../person/body/pregnancy';
import {
  comparedSets,
  finishedSessions,
  liftAssessments,
  liftsThat,
} from '../../progress/strength/lift-assessments';
import { musclesLackingSets, type TrainedBody } from '../../progress/strength/undertrained';
import { healthProgress } from '../../training/week/training-week';
import { isCaredFor } from '../actions/protections';
import { averageOf } from '../cards/food-cards';
import { nutritionDays } from '../cards/nutrition-days';
import type { RecommendationQuestion } from '../cards/recommendation-question';
import { reviewLines } from './review-lines';
import { type ReviewStep, reviewSteps } from './review-steps';
import type { WeekFigures } from './week-figures';

type Question = Omit<RecommendationQuestion, 'recalibration'> & TrainedBody;

export type WeeklyReview = WeekFigures & {
  readonly lines: readonly LocalizedText[];
  readonly nextSteps: readonly ReviewStep[];
};

/** How this week has gone, and what could come next. */
export function deriveWeeklyReview(question: Question): WeeklyReview {
  const { now, profile } = question;
  if (Number.isNaN(Date.parse(now))) throw new RangeError('Invalid review date');
  const figures = weekFigures(question);
  const { repUndulation } = resolveTrainingFormula(profile, now);
  const steps = reviewSteps(figures, {
    // Nobody talks older joints into heavy days, nor a body that heals.
    mayAlternateDays: !repUndulation && !olderAdult(profile, now) && !isCaredFor(profile, now),
  });
  return {
    ...figures,
    lines: reviewLines(figures),
    // Whoever is pregnant isn't asked to change their program.
    nextSteps: isPregnant(question) ? steps.filter(({ prompt }) => prompt === null) : steps,
  };
}

function weekFigures(question: Question): WeekFigures {
  const { profile, sets: events, sessions, now, timezone } = question;
  const weekStart = mondayOf(dayOrUtcDay(now, timezone));
  const { weeklyDays, askedThisWeek: goal } = deriveConsistency({ profile, events, sessions, now });
  const { missedDays, remainingDays } = missedWorkoutRecovery({ profile, events, now });
  const thisWeek = sessionsSince(weekStart, question);
  const sets = comparedSets(events, sessions, now).filter(({ sessionId }) => thisWeek.has(sessionId));
  const protein =
    question.nutritionEnabled && averageOf('proteinG', nutritionDays(question), question.targets);
  const workingSets = countDoneSets(sets.filter(({ kind }) => kind === 'working'));
  const isAboutCardio = workingSets === 0 || resolveTrainingMix(profile, now).running !== undefined;
  const week = {
    weekStart,
    sessions: weeklyDays,
    goal,
    workoutsLeft: Math.min(remainingDays.length, Math.max(0, goal - weeklyDays)),
    hasMissed: missedDays.length > 0,
    hasTrained: thisWeek.size > 0,
    workingSets,
    cardioMinutes: isAboutCardio ? healthProgress(question, now).cardioMinutes.done : 0,
    protein: protein ? { ...protein, average: Math.round(protein.average) } : null,
  };
  if (isBodySpared(question)) return { ...week, records: 0, belowTarget: [], improving: [], stalled: [] };
  const assessments = liftAssessments(question, now);
  return {
    ...week,
    records: recordsInSessions(events, thisWeek, now).length,
    belowTarget:
      thisWeek.size === 0
        ? []
        : musclesLackingSets(question, now).map(({ muscle, avgSets, target }) => ({
            muscleId: muscle,
            sets: avgSets,
            target,
          })),
    improving: liftsThat(assessments, 'improving'),
    stalled: liftsThat(assessments, 'possiblePerformancePlateau', 'performanceDecline'),
  };
}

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

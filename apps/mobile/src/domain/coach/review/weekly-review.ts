/*
 * Derives the review of the current week from the log: figures first, then the sentences and next
 * steps that are made from them. deriveWeeklyReview checks the moment, has weekFigures do the
 * counting, and passes the same figures to reviewLines and reviewSteps, so numbers and text can't
 * disagree. Nothing is stored here; the result depends on the question alone.
 */
import { dayOrUtcDay, type LocalizedText, type SetEvent, sum, weekStartOf } from '@velmo/contracts';
import {
  deriveConsistency,
  missedWorkoutRecovery,
  olderAdult,
  recordsInSessions,
  resolveTrainingFormula,
  resolveTrainingMix,
  setsBySession,
} from '@velmo/training-engine';
import { isBodySpared, isPregnant } from '../../person/body/pregnancy';
import { countMainSets, mainWork } from '../../progress/history/main-work';
import { liftAssessments, liftsThat } from '../../progress/strength/lift-assessments';
import { musclesLackingSets, type TrainedBody } from '../../progress/strength/undertrained';
import { healthProgress } from '../../training/week/training-week';
import { isCaredFor } from '../actions/protections';
import { proteinAverage } from '../cards/food-cards';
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
  // What depends on the person and not on the week is decided here, since the figures carry no
  // age, injury or training formula.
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
  const today = dayOrUtcDay(now, timezone);
  const weekStart = weekStartOf(today, profile);
  const record = deriveConsistency({ profile, events, sessions, now });
  const { weeklyDays, askedThisWeek: goal } = record;
  const { missedDays, remainingDays } = missedWorkoutRecovery({ profile, events, sessions, now });
  // These ids decide which workouts count below: for the sets, for the records and for whether the
  // user has trained this week.
  const thisWeek = new Set(record.workoutsThisWeek);
  const works = workOf(thisWeek, question);
  // False when nutrition is off and null without an average; both end as null in the figures.
  const protein = question.nutritionEnabled && proteinAverage(nutritionDays(question), question);
  const all = works.flatMap(({ work }) => work);
  // Also true for a week without any sets, as there is no working set in it.
  const isAboutCardio =
    !all.some(({ kind }) => kind === 'working') || resolveTrainingMix(profile, now).running !== undefined;
  // workoutsLeft takes the smaller of the days that remain and the workouts still open: a goal of
  // 3 with none done and two days left gives 2. Past the goal, the inner maximum keeps it at 0.
  // workingSets is 0 when the week holds nothing but cardio, and the average protein is rounded
  // only here, after isShort was settled.
  const week = {
    weekStart,
    isFirstDay: weekStart === today,
    sessions: weeklyDays,
    goal,
    workoutsLeft: Math.min(remainingDays.length, Math.max(0, goal - weeklyDays)),
    hasMissed: missedDays.length > 0,
    hasTrained: thisWeek.size > 0,
    workingSets: all.some(({ kind }) => kind !== 'cardio')
      ? sum(works.map(({ session, work }) => countMainSets(session, work)))
      : 0,
    cardioMinutes: isAboutCardio ? healthProgress(question, now).cardioMinutes.done : 0,
    protein: protein ? { ...protein, average: Math.round(protein.average) } : null,
  };
  // Returning before the lifts are assessed leaves records, lacking muscles and stalls empty, so
  // neither the lines nor the steps can mention them.
  if (isBodySpared(question)) return { ...week, records: 0, belowTarget: [], improving: [], stalled: [] };
  const assessments = liftAssessments(question, now);
  // The lack of sets is averaged over earlier weeks too, so without the check for a workout an
  // untouched week would open with a list of shortfalls. A decline counts as stalled, like a
  // plateau.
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

type Work = { readonly session: Question['sessions'][number]; readonly work: readonly SetEvent[] };

/** What was done in some workouts, as each counts it when it is over. */
function workOf(ids: ReadonlySet<string>, { id, sets, sessions, now }: Question): readonly Work[] {
  const setsOf = setsBySession(sets, id, now);
  return sessions
    .filter((session) => ids.has(session.id))
    .map((session) => {
      // A workout without logged sets gets an empty list, and sets that weren't completed are
      // dropped before the main work is picked.
      const done = (setsOf.get(session.id) ?? []).filter(({ completion }) => completion === 'completed');
      return { session, work: mainWork(session, done) };
    });
}

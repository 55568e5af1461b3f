import { MS_PER_DAY, remembered } from '@velmo/contracts';
import { assessDeloadNeed, type DeloadAssessment, isTrainingStopped } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { CheckInFeedback } from '../../../state/records/check-in-feedback';
import { fortnightOf } from '../../basics/dismissed-cards';
import { isBodySpared } from '../../person/body/pregnancy';
import { type CheckedIn, freshFeedback } from '../../person/health/check-in';
import type { LiftingLog } from '../strength/lift-assessments';
import { easySessions, lighterSessions, plannedEffort } from './easy-sessions';

export type TiredBody = LiftingLog & CheckedIn;

/**
 * Whether weeks of training have tired the user so that a lighter one would help, by the log, the plans and today's
 * answers: the same wherever the app offers to do less. A tired day alone asks for a lighter day, not for a week.
 */
export const deloadNeed = (body: TiredBody, now: string): DeloadAssessment =>
  needOf(
    body.sets,
    body.sessions,
    body.profile,
    body.id,
    // Nobody needs a lighter week then, nor within one. One that is on can still be ended.
    isBodySpared(body) || isTrainingLighter(body, now),
    freshFeedback(body, now),
    now,
  );

/** Whether the last plan was one of a lighter week or of Ramadan. */
function isTrainingLighter({ sessions }: TiredBody, now: string): boolean {
  const sinceMs = Date.parse(now) - 7 * MS_PER_DAY;
  const recent = sessions.filter(({ startedAt }) => Date.parse(startedAt) > sinceMs);
  return lighterSessions(recent).size > 0;
}

const needOf = remembered(
  (
    sets: AppState['sets'],
    sessions: AppState['sessions'],
    profile: AppState['profile'],
    userId: string,
    isSpared: boolean,
    feedback: CheckInFeedback | undefined,
    now: string,
  ): DeloadAssessment =>
    assessDeloadNeed({
      profile,
      events: isSpared ? [] : sets,
      now,
      feedback,
      userId,
      easySessionIds: easySessions({ profile, sessions }, now),
      plannedEffort: plannedEffort(sessions),
    }),
);

/** Where the offer is put off: for two weeks, unless it becomes more urgent. */
export const lighterWeekKey = ({ level }: Pick<DeloadAssessment, 'level'>, now: string): string =>
  `deload:${level}:${fortnightOf(now)}`;

type Offered = Pick<AppState, 'recommendationsDismissed'> & Parameters<typeof isTrainingStopped>[0];

/** Whether a lighter week is offered where it would help: not while all training is stopped, nor once it was put off. */
export const isLighterWeekOffered = (need: DeloadAssessment, state: Offered, now: string): boolean =>
  !isTrainingStopped(state) &&
  ['consider', 'recommended'].includes(need.level) &&
  !state.recommendationsDismissed.includes(lighterWeekKey(need, now));

/** The same where only what is really due has a place. */
export function dueLighterWeek(state: TiredBody & Offered, now: string): DeloadAssessment | undefined {
  const need = deloadNeed(state, now);
  return need.level === 'recommended' && isLighterWeekOffered(need, state, now) ? need : undefined;
}

/** Whether now is the time to offer less work. */
export const needsLighterWeek = (body: TiredBody, now: string): boolean =>
  ['consider', 'recommended'].includes(deloadNeed(body, now).level);

import { MS_PER_DAY } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { isMainLift, isStrengthJump, type StrengthGain, strengthGains } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { isUnderweight } from '../../person/body/weight-goal';
import { type LiftingLog, liftAssessments, liftsThat } from '../strength/lift-assessments';
import { latestAssessed, physiqueDue, physiqueSettings } from './physique-checks';

/** What to say about photos of the body. */
export type PhysiqueNudge =
  | { readonly kind: 'due'; readonly overdueDays: number; readonly weeks: number }
  | {
      readonly kind: 'strength';
      /** Best first. */
      readonly gains: readonly StrengthGain[];
      readonly sinceDays: number;
      /** The check-in since which strength rose, or "first". */
      readonly anchor: string;
    }
  | { readonly kind: 'ok'; readonly daysLeft: number }
  /** For the first photos, after so many workouts. */
  | { readonly kind: 'first'; readonly sessions: number };

export type NudgeState = LiftingLog &
  Pick<AppState, 'bodyweights' | 'bodyFacts' | 'physiqueChecks' | 'physiqueSettings'>;

const FIRST_AFTER_SESSIONS = 6;
const FIRST_GAINS_DAYS = 42;
/** So shortly before the next photos nothing else calls for them. */
const SOON_DAYS = 3;

/** Null for somebody who has only begun to train. */
export function physiqueNudge(state: NudgeState, now: string): PhysiqueNudge | null {
  const last = latestAssessed(state.physiqueChecks);
  const { daysLeft } = physiqueDue(state, now);
  if (!last || daysLeft === null) return firstNudge(state, now);
  if (daysLeft <= 0) {
    return { kind: 'due', overdueDays: Math.abs(daysLeft), weeks: physiqueSettings(state).everyWeeks };
  }
  const gains = daysLeft > SOON_DAYS ? gainsSince(state, last.date, now) : [];
  if (!isStrengthJump(gains)) return { kind: 'ok', daysLeft };
  const sinceDays = Math.floor((Date.parse(now) - Date.parse(last.date)) / MS_PER_DAY);
  return { kind: 'strength', gains, sinceDays, anchor: last.id };
}

function firstNudge(state: NudgeState, now: string): PhysiqueNudge | null {
  const completed = state.sessions.filter(({ status }) => status === 'completed').length;
  // Who weighs too little isn't asked to look at their body; whoever takes photos already goes on.
  if (completed < FIRST_AFTER_SESSIONS || isUnderweight(state)) return null;
  const since = new Date(Date.parse(now) - FIRST_GAINS_DAYS * MS_PER_DAY).toISOString();
  const gains = gainsSince(state, since, now);
  return isStrengthJump(gains)
    ? { kind: 'strength', gains, sinceDays: FIRST_GAINS_DAYS, anchor: 'first' }
    : { kind: 'first', sessions: completed };
}

/**
 * By how much the main lifts that rise did so; on a small one a single step of the dumbbells looks like a great gain. Those
 * of the body alone have no load to be judged by.
 */
function gainsSince(state: NudgeState, sinceUtc: string, now: string): readonly StrengthGain[] {
  const gains = strengthGains(state.sets, state.id, sinceUtc, now);
  if (gains.length === 0) return gains;
  const rising = liftsThat(liftAssessments(state, now), 'improving').filter((id) => {
    const exercise = exerciseById(id);
    return exercise !== undefined && isMainLift(exercise);
  });
  return gains.filter(({ measure, exerciseId }) => measure === 'reps' || rising.includes(exerciseId));
}

/*
 * Makes personal challenges and works out how far the user is with each. A challenge holds only
 * its time span and its target, no progress, so its status is computed anew from the log on every
 * call. The log is turned into performed workouts once for all challenges; each then picks those
 * that ended in its span and builds a running total over them. That one list gives both the value
 * so far and the workout that reached the target.
 */
import type { SetEvent, TrainingProfile } from '@velmo/contracts';
import { dayReader } from '../../basics/day-reader';
import { clamp, DAY_MS } from '../../basics/numbers';
import type { WorkoutSession } from '../../basics/session';
import { type PerformedSession, performedSessions } from '../performed-sessions';

/** A target that the user sets for a number of days. */
export type PersonalChallenge = {
  readonly id: string;
  readonly kind: 'training_days' | 'sessions' | 'cardio_minutes' | 'mobility_minutes';
  readonly target: number;
  readonly startsAtUtc: string;
  readonly endsAtUtc: string;
  readonly createdAtUtc: string;
};
type ChallengeKind = PersonalChallenge['kind'];

export type PersonalChallengeStatus = {
  readonly challenge: PersonalChallenge;
  /** Whole days, workouts or minutes so far. */
  readonly value: number;
  /** The end of the workout that reached the target. */
  readonly completedAtUtc: string | null;
  /**
   * Reaching the target comes first: a challenge that was won stays so after its end.
   */
  readonly state: 'won' | 'missed' | 'active';
  readonly daysLeft: number;
};

type Limits = { readonly min: number; readonly max: number };

/** The least and the greatest target. */
export const PERSONAL_CHALLENGE_LIMITS: Readonly<Record<ChallengeKind, Limits>> = Object.freeze({
  training_days: Object.freeze({ min: 1, max: 60 }),
  sessions: Object.freeze({ min: 1, max: 120 }),
  cardio_minutes: Object.freeze({ min: 10, max: 6000 }),
  mobility_minutes: Object.freeze({ min: 10, max: 6000 }),
});

/** How long a challenge may last. */
export const PERSONAL_CHALLENGE_DAYS: readonly number[] = Object.freeze([7, 14, 30, 60]);

export function createPersonalChallenge({
  id,
  kind,
  target,
  days,
  now,
}: Pick<PersonalChallenge, 'id' | 'kind' | 'target'> & {
  readonly days: number;
  readonly now: string;
}): PersonalChallenge {
  const nowMs = Date.parse(now);
  if (Number.isNaN(nowMs)) throw new Error('Invalid challenge date');
  const { min, max } = PERSONAL_CHALLENGE_LIMITS[kind];
  // Written anew from the parsed moment, so that a time with another offset is stored in UTC too.
  const startsAtUtc = new Date(nowMs).toISOString();
  // The limits are whole numbers, so a target that is rounded after clamping can't leave them: 0.4
  // sessions become 1.
  return {
    id,
    kind,
    target: Math.round(clamp(target, min, max)),
    startsAtUtc,
    endsAtUtc: new Date(nowMs + days * DAY_MS).toISOString(),
    createdAtUtc: startsAtUtc,
  };
}

/** How far the user is with each challenge, in the order given. */
export function personalChallengeStatus({
  challenges,
  ...history
}: {
  readonly challenges: readonly PersonalChallenge[];
  readonly profile: Pick<TrainingProfile, 'id' | 'timezone'>;
  readonly events: readonly SetEvent[];
  readonly sessions: readonly WorkoutSession[];
  readonly now: string;
}): PersonalChallengeStatus[] {
  // Without challenges the log needn't be read at all.
  if (challenges.length === 0) return [];
  const performed = performedSessions(history);
  const nowMs = Date.parse(history.now);
  return challenges.map((challenge) => statusOf(challenge, performed, history.profile.timezone, nowMs));
}

function statusOf(
  challenge: PersonalChallenge,
  performed: readonly PerformedSession[],
  timezone: string,
  nowMs: number,
): PersonalChallengeStatus {
  const startMs = Date.parse(challenge.startsAtUtc);
  const endMs = Date.parse(challenge.endsAtUtc);
  // The end of a workout decides: one begun before the challenge counts if it ended within it, and
  // both edges belong to it.
  const within = performed.filter(({ finishedMs }) => startMs <= finishedMs && finishedMs <= endMs);
  const totals = runningTotals(challenge.kind, within, timezone);
  // The totals never fall, so the first to reach the target marks the moment of winning, provided
  // the workouts come oldest first. Where none does, the place is -1 and there is no winner.
  const winner = within[totals.findIndex((total) => total >= challenge.target)];
  // The value goes on growing after a win. Rounding it down hides no win, since targets are whole:
  // 9.9 of 10 minutes show as 9 and are still open.
  return {
    challenge,
    value: Math.floor(totals.at(-1) ?? 0),
    completedAtUtc: winner?.finishedAt ?? null,
    state: winner ? 'won' : nowMs > endMs ? 'missed' : 'active',
    daysLeft: Math.max(0, Math.ceil((endMs - nowMs) / DAY_MS)),
  };
}

/** What the user had after each workout. */
function runningTotals(
  kind: ChallengeKind,
  sessions: readonly PerformedSession[],
  timezone: string,
): readonly number[] {
  if (kind === 'sessions') return sessions.map((_, place) => place + 1);
  // The total is the size of the set after each workout, so a second one on the same day leaves it
  // as it was: Monday, Monday, Wednesday give 1, 1, 2. The day is that of the workout's end in the
  // user's time zone.
  if (kind === 'training_days') {
    const dayOf = dayReader(timezone);
    const days = new Set<string>();
    return sessions.map(({ finishedMs }) => days.add(dayOf(finishedMs)).size);
  }
  // Summed in seconds and divided only for the result, so that parts of minutes aren't lost: two
  // workouts of 90 seconds make 3 minutes.
  let seconds = 0;
  return sessions.map(({ cardioSeconds, mobilitySeconds }) => {
    seconds += kind === 'cardio_minutes' ? cardioSeconds : mobilitySeconds;
    return seconds / 60;
  });
}

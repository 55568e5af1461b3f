/*
 * Gathers exercise ids from plans, recent sessions, locked and favorite exercises and routines
 * into one list without duplicates. The order of the sources is the ranking, and an id keeps the
 * place where it first appears.
 */
import { MS_PER_DAY } from '@velmo/contracts';

type Exercises = { readonly blocks: readonly { readonly exerciseId: string }[] };
type Session = { readonly startedAt: string; readonly plan: Exercises };

export type ExerciseSources = {
  /** An ISO time. */
  readonly now: string;
  /** How far back sessions count. */
  readonly days?: number;
  readonly plans?: readonly (Exercises | null | undefined)[];
  readonly sessions?: readonly Session[];
  readonly locked?: readonly string[];
  readonly favorites?: readonly string[];
  readonly routines?: readonly Exercises[];
};

/** The exercises that the user is likely to do next, the likeliest first. */
export function upcomingExerciseIds({
  now,
  days = 28,
  plans = [],
  sessions = [],
  locked = [],
  favorites = [],
  routines = [],
}: ExerciseSources): readonly string[] {
  // With 28 days, a session that started exactly 28 days before now still counts.
  const sinceMs = Date.parse(now) - days * MS_PER_DAY;
  const ids = [
    ...plans.flatMap(exercisesOf),
    ...newestFirst(sessions, sinceMs).flatMap(({ plan }) => exercisesOf(plan)),
    ...locked,
    ...favorites,
    ...routines.flatMap(exercisesOf),
  ];
  // A Set keeps first positions, so a, b, a gives a, b; empty ids are dropped.
  return [...new Set(ids)].filter((id) => id);
}

const exercisesOf = (plan: Exercises | null | undefined): readonly string[] =>
  plan?.blocks.map(({ exerciseId }) => exerciseId) ?? [];

/**
 * A start time that can't be parsed becomes NaN, fails the comparison and drops out before the
 * sort.
 */
const newestFirst = (sessions: readonly Session[], sinceMs: number): readonly Session[] =>
  sessions
    .map((session) => ({ session, startMs: Date.parse(session.startedAt) }))
    .filter(({ startMs }) => startMs >= sinceMs)
    .sort((a, b) => b.startMs - a.startMs)
    .map(({ session }) => session);

/*
 * Decides whether a set that came from elsewhere may be stored, and names what is wrong if not.
 * `normalizeSetEvent` treats the members as unknown values, runs a fixed list of checks over them
 * and collects the names of those that fail. The small helpers below answer with true or false for
 * whatever value they get, so one bad member doesn't hide the others.
 */
import { type SetEvent, setEventSnapshotSchema } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../basics/catalog-index';

/** How far a device's clock may run ahead of this one's. */
const CLOCK_LEEWAY_MS = 5 * 60_000;

/** In the order in which they are reported. */
export type SetEventIssue =
  | 'MISSING_ID'
  | 'INVALID_REVISION'
  | 'INVALID_TIMESTAMP'
  | 'UNKNOWN_EXERCISE'
  | 'INVALID_REPS'
  | 'INVALID_DURATION'
  | 'INVALID_RIR'
  | 'INVALID_RPE'
  | 'INVALID_LOAD'
  | 'INVALID_SIDE'
  | 'INVALID_CARDIO_DETAIL'
  | 'INVALID_KIND'
  | 'INVALID_COMPLETION';

/**
 * `value` is the very object that was passed in, with nothing converted or filled in.
 */
export type NormalizedSetEvent =
  | { readonly ok: true; readonly value: SetEvent }
  | { readonly ok: false; readonly issues: readonly SetEventIssue[] };

/** What comes from outside may hold anything under any key. */
type Unchecked = { readonly [Key in keyof SetEvent]?: unknown };

const { side, kind, completion } = setEventSnapshotSchema.shape;
/**
 * Typed as unknown because `includes` would otherwise refuse an unchecked value.
 */
const SIDES: readonly unknown[] = side.options;
const KINDS: readonly unknown[] = kind.options;
const COMPLETIONS: readonly unknown[] = completion.options;

/** Other texts are read differently on different devices. */
const INSTANT = /^\d{4}-\d{2}-\d{2}T.+(Z|[+-]\d{2}:\d{2})$/;

/** Checks a set from the cloud, the watch or a screen before it is stored; tells all that is wrong with it. */
export function normalizeSetEvent(
  event: SetEvent,
  { now, catalog = EXERCISES }: { readonly now: string; readonly catalog?: readonly ExerciseRecord[] },
): NormalizedSetEvent {
  // With no event at all each check fails but the one for cardio details, which may be missing.
  const set: Unchecked = event ?? {};
  // True means that the member is fine. The order here is the order of the issues. Null stands for
  // "not recorded" in reps, duration, RIR and RPE, but a missing member fails.
  const checks: readonly (readonly [SetEventIssue, boolean])[] = [
    ['MISSING_ID', Boolean(set.id && set.userId && set.sessionId)],
    ['INVALID_REVISION', Number.isInteger(set.revision) && Number(set.revision) >= 1],
    ['INVALID_TIMESTAMP', hasTimes(set, now)],
    ['UNKNOWN_EXERCISE', typeof set.exerciseId === 'string' && firstById(catalog).has(set.exerciseId)],
    ['INVALID_REPS', set.reps === null || (Number.isInteger(set.reps) && isIn(set.reps, 0, 1000))],
    ['INVALID_DURATION', set.durationSeconds === null || isIn(set.durationSeconds, 0, 86_400)],
    ['INVALID_RIR', set.rir === null || isIn(set.rir, 0, 10)],
    ['INVALID_RPE', set.rpe === null || isIn(set.rpe, 1, 10)],
    ['INVALID_LOAD', hasLoad(set.load)],
    ['INVALID_SIDE', SIDES.includes(set.side)],
    ['INVALID_CARDIO_DETAIL', hasCardioDetails(set)],
    ['INVALID_KIND', KINDS.includes(set.kind)],
    ['INVALID_COMPLETION', COMPLETIONS.includes(set.completion)],
  ];
  const issues = checks.filter(([, holds]) => !holds).map(([issue]) => issue);
  return issues.length === 0 ? { ok: true, value: event } : { ok: false, issues };
}

function hasTimes(set: Unchecked, now: string): boolean {
  const occurredMs = instantMs(set.occurredAtUtc);
  if (Number.isNaN(occurredMs) || Number.isNaN(instantMs(set.recordedAtUtc))) return false;
  // With `now` at 12:00, 12:05:00.000 passes and 12:05:00.001 doesn't.
  return !(occurredMs > Date.parse(now) + CLOCK_LEEWAY_MS);
}

/**
 * The pattern checks only the shape; a month 13 fits it and becomes NaN in `Date.parse`.
 */
const instantMs = (value: unknown): number =>
  typeof value === 'string' && INSTANT.test(value) ? Date.parse(value) : Number.NaN;

function hasLoad(load: unknown): boolean {
  // `typeof null` is 'object' too, so null needs its own test before `value` is read.
  if (typeof load !== 'object' || load === null) return false;
  const { value } = load as { readonly value?: unknown };
  return value === null || isIn(value, 0, 2000);
}

const hasCardioDetails = (set: Unchecked): boolean =>
  isMissingOrIn(set.distanceMeters, 0, 500_000) &&
  isMissingOrIn(set.avgHeartRate, 30, 250) &&
  isMissingOrIn(set.incline, -10, 40) &&
  isMissingOrIn(set.level, 0, 100);

/**
 * Unlike reps or RPE, these may be left out altogether.
 */
const isMissingOrIn = (value: unknown, low: number, high: number): boolean =>
  value === undefined || value === null || isIn(value, low, high);

/**
 * Both ends count. NaN fails the comparisons, and the type test keeps a text such as '8' from
 * being compared as a number.
 */
const isIn = (value: unknown, low: number, high: number): boolean =>
  typeof value === 'number' && value >= low && value <= high;

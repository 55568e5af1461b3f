import { groupBy, onceEach, remembered, type SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import {
  comparableExerciseHistory,
  loadToKg,
  noWeakerThanLater,
  REPS_TO_DOUBLE,
  RIR_UNCOUNTED,
  rirAsAnswered,
  setsOfExercise,
  tooHeavyKg,
  wasFarTooHeavy,
} from '@velmo/training-engine';
import type { PlanningRequest } from '../planning-request';
import type { Today } from '../today';
import { repsAskedOf, wasSlow } from '../usual-pace';
import type { Demand } from './demand';
import { isWeighed } from './lift-kinds';
import { loadAtHand, trainsInPounds } from './loads-at-hand';
import { isWithOwnDumbbells } from './weights-at-home';

/** What a session tells of an exercise, by the sets with the heaviest load that went. */
export type PastSession = {
  /** Whether it was in a week to recover, which was meant to be easy. */
  readonly isLight: boolean;
  /** Whether such a week has followed it. */
  readonly isBeforeRest: boolean;
  /** Whether it was logged elsewhere, by other plans. */
  readonly isImported: boolean;
  /** 0 for the own body and for bands, whose load nobody knows. */
  readonly kg: number;
  readonly firstReps: number;
  readonly fewestReps: number;
  /** Of the very first set, whatever its load was, and what the plan asked for at the least. */
  readonly openingReps: number;
  readonly leastAsked?: number | undefined;
  /** Of any set, also where one after it had more. */
  readonly fewestDone: number;
  /** Whether each set was logged with the same reps. */
  readonly isEven: boolean;
  /** Whether lighter sets went before: the load was found in the middle of the workout, by who was no longer fresh. */
  readonly isRaised: boolean;
  /** Whether lighter sets came after: it was no load to go on with. */
  readonly isGivenUp: boolean;
  /** The lightest that was tried beyond it, and hardly went. */
  readonly tooHeavyKg?: number | undefined;
  /** How many more than the fewest reps each set would have gone; null where nothing was told. */
  readonly rir: number | null;
  /** Those that were left in the first one. */
  readonly firstRir: number | null;
  /** Whether nothing was told of the others. */
  readonly isToldOnce?: boolean;
  /** What its plan had asked of each set; undefined where nobody knows it, or the load was found on the way. */
  readonly askedReps?: number | undefined;
  readonly atMs: number;
  /** Whether each rep was lowered slowly; these are those that would have gone at the usual pace. */
  readonly isSlow: boolean;
  /** The plan has it on a day before the one that is planned now. */
  readonly isAhead: boolean;
};

/** Later sets lose a few reps to the earlier ones, however strong somebody gets. */
export const MOST_REPS_LOST = 2;

/** What lies further back says nothing about the next load. */
const MOST_SESSIONS = 40;

/** Sessions of an exercise, the latest first; light ones only where there are no others. */
export const pastSessions = (
  exercise: ExerciseRecord,
  today: Today,
  demand: Demand,
): readonly PastSession[] => tellingSessions(allSessions(exercise, today, demand));

const tellingSessions = onceEach((all: readonly PastSession[]): readonly PastSession[] => {
  const sessions = all.filter((session, place) => !isOdd(session, all[place - 1], all.slice(place + 1)));
  const telling = sessions.filter(({ isLight }) => !isLight);
  return (telling.length > 0 ? telling : sessions).map(withoutWhim);
});

/** Nobody is so much stronger for a single day. */
const FAR_MORE = 1.2;
const SESSIONS_BEFORE = 2;

/** Where the scale of reps in reserve ends. */
export const MOST_RIR_TOLD = 5;
/** Whoever tells of the most that can be left may have had twice as many. */
const mostLeftIn = ({ rir }: PastSession): number => (rir ?? 0) * (rir === MOST_RIR_TOLD ? 2 : 1);

/** Whether a session shows far more than those before and after it: a friend did it, or the keypad slipped. */
function isOdd(session: PastSession, next: PastSession | undefined, before: readonly PastSession[]): boolean {
  const around = next ? [next, ...before.slice(0, SESSIONS_BEFORE)] : [];
  const shown = ({ kg, firstReps }: PastSession, left: number) =>
    kg * (1 + (firstReps + left) / REPS_TO_DOUBLE);
  const shownThen = shown(session, session.rir ?? 0);
  return (
    around.length > SESSIONS_BEFORE &&
    around.every((other) => shownThen > FAR_MORE * shown(other, mostLeftIn(other)))
  );
}

/** So many times the reps in each set are no matter of luck. */
const CLEARLY_MORE = 1.2;

/**
 * Who tells nothing and stops short of what is asked has come to their end, or just had enough: an end repeats itself at the same
 * number, while of a whim the workouts around it know nothing.
 */
function withoutWhim(session: PastSession, place: number, all: readonly PastSession[]): PastSession {
  const { askedReps = 0, fewestReps, kg, rir } = session;
  if (rir !== null || fewestReps >= askedReps || hasFailed(session)) return session;
  // Who falls short twice from the first set on has become weaker: only a later workout shows that they haven't.
  const isWeaker = isShort(session) && [all[place - 1], all[place + 1]].some(isShort);
  const sessionsBefore = isWeaker ? 0 : SESSIONS_BEFORE;
  // The fewer reps that are asked for after a miss show nothing of those that were missed.
  const after = all
    .slice(Math.max(0, place - SESSIONS_BEFORE), place)
    .filter((later) => later.fewestReps >= askedReps);
  const around = [...after, ...all.slice(place, place + sessionsBefore + 1)];
  const best = around.reduce(
    (most, other) =>
      other.kg >= kg && other.rir === null && other.fewestReps > most.fewestReps ? other : most,
    session,
  );
  if (best.fewestReps < CLEARLY_MORE * fewestReps) return session;
  // Of the last time nobody knows it yet: it is no measure for more.
  const askedThen = best.fewestReps + Number(place === 0);
  return { ...session, firstReps: best.firstReps, fewestReps: best.fewestReps, askedReps: askedThen };
}

/** Whether not even half of the reps went that were asked for. */
export const hasFailed = ({ askedReps = 0, firstReps, firstRir }: PastSession): boolean =>
  wasFarTooHeavy(firstReps + (firstRir ?? 0), askedReps);

const isShort = (session: PastSession | undefined): boolean =>
  session !== undefined && session.firstReps < (session.askedReps ?? 0);

/** The load of the very last session, whatever it was for. */
export const lastLoadKg = (exercise: ExerciseRecord, today: Today, demand: Demand): number | undefined =>
  allSessions(exercise, today, demand)[0]?.kg;

const allSessions = (
  exercise: ExerciseRecord,
  { request, equipment, log, workouts }: Today,
  demand: Demand,
): readonly PastSession[] => knownSessions(exercise, request, equipment, log, workouts, demand);

const knownSessions = remembered(
  (
    exercise: ExerciseRecord,
    request: PlanningRequest,
    equipment: Today['equipment'],
    log: Today['log'],
    workouts: Today['workouts'],
    demand: Demand,
  ) => sessionsIn(exercise, { request, equipment, log, workouts }, demand),
);

function sessionsIn(
  exercise: ExerciseRecord,
  today: Pick<Today, 'request' | 'equipment' | 'log' | 'workouts'>,
  demand: Demand,
): readonly PastSession[] {
  const unit = trainsInPounds(today) ? 'lb' : 'kg';
  const hasKg = isWeighed(exercise);
  const isOwned = isWithOwnDumbbells(exercise, today.equipment);
  const isLight = ([first]: readonly SetEvent[] = []): boolean =>
    first !== undefined && demand.isLightOn(first.occurredAtUtc);
  const ahead = setsAhead(exercise, today);
  return [...ahead, ...setsBySession(exercise, today.request)].flatMap((sets, place, all) => {
    const done = sets.flatMap((set) => {
      const kg = hasKg ? (loadToKg(set.load) ?? 0) : 0;
      // Loads of the unit that the user has given up lie between those of the new one, but dumbbells at home stay the same.
      const isAsLogged = kg === 0 || isOwned || set.load.unit === unit;
      const ownKg = isAsLogged ? kg : loadAtHand(kg, exercise, today);
      return set.reps !== null && (kg > 0 || !hasKg)
        ? [{ kg: ownKg, reps: set.reps, side: set.side, rir: rirAsAnswered(set, sets) }]
        : [];
    });
    const leastAsked = repsAskedOf(sets[0], today.workouts);
    const went = done.filter(({ reps, rir }) => !wasFarTooHeavy(reps + (rir ?? 0), leastAsked ?? 0));
    // Where every load was far too heavy, the last one tells the most.
    const hasNoneGone = went.length === 0;
    const kg = hasNoneGone
      ? (done.at(-1)?.kg ?? 0)
      : hardestOf(
          exercise,
          went.map((set) => set.kg),
        );
    const failedKg =
      hasNoneGone || exercise.loadSemantics === 'assistance' ? undefined : tooHeavyKg(done, leastAsked ?? 0);
    const telling = done.filter((set) => set.kg === kg);
    const reps = noWeakerThanLater(telling);
    const left = telling.map((set, place) => leftBeyond(reps[place] ?? set.reps, set));
    const [first] = done;
    const isRaised =
      first !== undefined && !hasNoneGone && first.kg !== kg && hardestOf(exercise, [first.kg, kg]) === kg;
    return telling[0]
      ? {
          kg,
          firstReps: reps[0] ?? 0,
          fewestReps: Math.min(...reps),
          openingReps: done[0]?.reps ?? 0,
          leastAsked,
          fewestDone: Math.min(...telling.map((set) => set.reps)),
          isEven: telling.every((set) => set.reps === telling[0]?.reps),
          isRaised,
          isGivenUp: telling.at(-1) !== done.at(-1),
          tooHeavyKg: failedKg,
          rir: leftInEach(reps, left),
          firstRir: left[0] ?? null,
          isToldOnce: left.every((rir, place) => (rir === null) === place > 0),
          askedReps: isRaised ? undefined : leastAsked,
          atMs: Date.parse(sets[0]?.occurredAtUtc ?? ''),
          isLight: isLight(sets),
          isBeforeRest: isLight(all[place - 1]),
          isImported: sets.some(({ source }) => source === 'imported'),
          isSlow: sets.some((set) => wasSlow(set, today.workouts)),
          isAhead: place < ahead.length,
        }
      : [];
  });
}

/** What a set left beyond the reps that count for it: those that were done afterwards are no longer in reserve, if it was counted. */
const leftBeyond = (reps: number, { rir, ...set }: Pick<SetEvent, 'rir'> & { readonly reps: number }) =>
  rir === null || rir >= RIR_UNCOUNTED ? rir : Math.max(0, rir - (reps - set.reps));

/**
 * How many more than the fewest reps each set would have gone; null where nothing was told. Many tell of their first set alone, and
 * those after it left no more.
 */
function leftInEach(reps: readonly number[], left: readonly (number | null)[]): number | null {
  let known: number | null = null;
  const possible = reps.flatMap((count, place) => {
    known = left[place] ?? known;
    return known === null ? [] : [count + known];
  });
  return known === null ? null : Math.min(...possible) - Math.min(...reps);
}

/** The sets of each session with an exercise, the latest first. A week's plan asks many times about the same log. */
const setsBySession = remembered(
  (exercise: ExerciseRecord, { events, now, profile }: PlanningRequest): readonly SetEvent[][] => {
    // Counted work for a steady trunk or shoulder is logged as practice, and gets harder all the same.
    const isPractice = exercise.modality === 'stability' || exercise.modality === 'rehab';
    const done = isPractice
      ? setsOfExercise(events, now, exercise.id).map((set) => ({ ...set, kind: 'working' as const }))
      : events;
    const history = comparableExerciseHistory({ events: done, now, exercise, userId: profile.id });
    return [...groupBy(history, ({ sessionId }) => sessionId).values()].slice(-MOST_SESSIONS).reverse();
  },
);

/** The same of the days that are planned before this one: its load follows from theirs. */
function setsAhead({ id }: ExerciseRecord, { log, request }: Pick<Today, 'log' | 'request'>): SetEvent[][] {
  const planned = log.slice(request.events.length).filter(({ exerciseId }) => exerciseId === id);
  return [...groupBy(planned, ({ sessionId }) => sessionId).values()].reverse();
}

/** Of loads that help, the smallest is the hardest. */
export const hardestOf = ({ loadSemantics }: ExerciseRecord, loads: readonly number[]): number =>
  loadSemantics === 'assistance' ? Math.min(...loads) : Math.max(...loads);

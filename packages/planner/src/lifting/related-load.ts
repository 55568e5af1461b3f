import { type LoadSemantics, MS_PER_DAY, type StartingLift } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  activeStartingLifts,
  detrainingFactor,
  emptyBarKg,
  estimateOneRepMax,
  hasListedLoads,
  isBigLift,
  loadForReps,
  MOST_REPS,
  REPS_TO_DOUBLE,
  repsAtLoad,
  sameStartingLiftMovement,
  startingLiftPrescription,
} from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import type { Dose } from './dose';
import { EXTRA_REPS } from './heavier-load';
import { isMostHeld, loadAtHand, nextLoadAtHand } from './loads-at-hand';
import { mostHeldBy } from './most-held';
import { type PastSession, pastSessions } from './past-sessions';
import { relatedLifts } from './related-lifts';
import { MOST_TELLING_REPS, mostShown } from './strength';
import { dumbbellsUsed, isWithOwnDumbbells } from './weights-at-home';

/** A first load by what somebody lifts with an exercise like it. */
export type RelatedLoad = {
  readonly kg: number;
  /** More than usual where the place has nothing as heavy as it should be. */
  readonly repRange: [number, number];
  readonly exerciseId: string;
  /** The best of what they did there, as it stands in their log. */
  readonly done: { readonly loadKg: number; readonly reps: number };
};

/** The estimate for records counts no more of them. */
const MOST_REPS_OF_MAX = 15;
/** What is kept of an estimate: a first set that is too light tells as much as one that is right. */
const CAREFUL_SHARE = 0.9;
const LEAST_RIR = 2;
/** What lies further back tells too little of another exercise. */
const MOST_DAYS = 180;
const SESSIONS = 3;
/** Where the loads lie further apart than this, the user finds theirs. */
const MOST_OFF = 1 / 3;
/** What was done once was mostly a try itself. */
const SESSIONS_OF_KNOWN = 2;

/** Null where nothing like it was logged, or where there is nothing so light. */
export function relatedLoad(
  exercise: ExerciseRecord,
  dose: Pick<Dose, 'repRange' | 'targetRir'>,
  today: Today,
  demand: Demand,
): RelatedLoad | null {
  const {
    repRange: [reps, most],
    targetRir,
  } = dose;
  const [nearest] = relatedLifts(exercise.id)
    .flatMap(([id, times]) => {
      const other = exerciseById(id);
      const sessions = other ? lately(other, today, demand) : [];
      if (!other || !sessions[0]) return [];
      const isKnown = sessions.length >= SESSIONS_OF_KNOWN;
      const points = (isKnown ? MOST_ALIKE : 0) + likeness(other, exercise);
      return [{ other, times, sessions, isKnown, points, atMs: sessions[0].atMs }];
    })
    .sort(
      (one, next) =>
        next.points - one.points || farness(one.times) - farness(next.times) || next.atMs - one.atMs,
    );
  if (!nearest) return null;
  const daysAgo = (Date.parse(today.now) - nearest.atMs) / MS_PER_DAY;
  const mostOnce = (session: PastSession) => {
    const reps = Math.min(MOST_TELLING_REPS, mostShown(session, demand));
    return reps > MOST_REPS_OF_MAX
      ? session.kg * (1 + reps / REPS_TO_DOUBLE)
      : estimateOneRepMax(session.kg, reps);
  };
  const best = nearest.sessions.reduce((one, next) => (mostOnce(next) > mostOnce(one) ? next : one));
  const kept = detrainingFactor(daysAgo);
  // A check that found somebody weak counts until their log tells more.
  const ofCheck = nearest.isKnown ? 1 : Math.min(1, demand.formula.startingLoadMultiplier);
  const times = CAREFUL_SHARE * ofCheck * timesBelieved(nearest.other, nearest.times, exercise);
  const share = isHarderForm(nearest.other, nearest.times, exercise) ? Math.max(1, times) : times;
  const rir = Math.max(LEAST_RIR, targetRir);
  // Many light reps tell of a heavier load only roughly: then it is rather one too light.
  const mostAbove = best.firstReps > MOST_REPS_OF_MAX ? 1 : CAREFUL_SHARE;
  const kg = nearestAtPlace(
    loadForReps(mostOnce(best) * kept * share, reps, rir),
    mostAbove,
    exercise,
    today,
  );
  if (kg === null) return null;
  const isHeaviest = nextLoadAtHand(kg, exercise, today) === kg || isMostHeld(kg, exercise, today);
  const ratio = kg / (mostOnce(best) * kept * share);
  const possible = isHeaviest ? Math.min(MOST_REPS, Math.floor(repsAtLoad(ratio, 0, 0)) - rir) : reps;
  const fewest = Math.max(reps, possible);
  return {
    kg,
    repRange: [fewest, Math.max(most, Math.min(MOST_REPS, fewest + EXTRA_REPS))],
    exerciseId: nearest.other.id,
    done: { loadKg: best.kg, reps: best.firstReps },
  };
}

/** The same by what the user told of a lift, who has logged none like it. Stacks read otherwise in the next gym. */
export function loadLikeTold(
  exercise: ExerciseRecord,
  { repRange: [reps], targetRir }: Pick<Dose, 'repRange' | 'targetRir'>,
  today: Today,
): { readonly kg: number; readonly lift: StartingLift } | null {
  const { equipment, profile, request } = today;
  const lifts = activeStartingLifts(profile, request.events, request.now);
  const [nearest] = relatedLifts(exercise.id)
    .flatMap(([id, times]) => {
      const other = exerciseById(id);
      const lift = lifts.find(({ exerciseId }) => exerciseId === id);
      const isReadHere = other && lift && sameStartingLiftMovement(lift, other, equipment.id);
      return isReadHere ? [{ lift, other, times, points: likeness(other, exercise) }] : [];
    })
    .sort((one, next) => next.points - one.points);
  if (!nearest) return null;
  const { lift, other, times } = nearest;
  const { startKg } = startingLiftPrescription(lift, {
    ...{ profile, equipment, reps, rir: Math.max(LEAST_RIR, targetRir) },
    ...{ now: request.now, bodyweightKg: request.bodyweightKg },
  });
  const share = CAREFUL_SHARE * timesBelieved(other, times, exercise);
  const kg = startKg && nearestAtPlace(startKg * share, CAREFUL_SHARE, exercise, today);
  return kg ? { kg, lift } : null;
}

/** Who curls a bar with the palms down tells less of a usual curl than who curls another bar as usual. */
const farness = (times: number): number => Math.abs(Math.log(times));

/** What is planned for the days before was no more than an estimate itself. */
const lately = (exercise: ExerciseRecord, today: Today, demand: Demand): readonly PastSession[] =>
  pastSessions(exercise, today, demand)
    .filter(
      ({ atMs, isAhead, kg }) => !isAhead && kg > 0 && Date.parse(today.now) - atMs <= MOST_DAYS * MS_PER_DAY,
    )
    .slice(0, SESSIONS);

/**
 * How much more somebody lifts in a heavier form of what they do differs most of all: who does Romanian deadlifts has hardly
 * begun to pull from the floor, and who lunges with dumbbells has never had a bar on their back. So only half of the way there is
 * believed, beyond what both sides held; of the way to a bar less, since it takes balance as well as strength.
 */
function timesBelieved(other: ExerciseRecord, times: number, exercise: ExerciseRecord): number {
  const surely = shareAcrossKit(other, exercise);
  const isToBar = exercise.loadSemantics === 'barTotal';
  const isInHands = other.loadSemantics === 'perDumbbell';
  const isSure =
    !isInHands &&
    !other.unilateral &&
    !(isToBar && (isOnMachine(other) || other.pattern === exercise.pattern));
  if (isSure) return surely * times;
  const isOneOfTwo = other.loadSemantics === 'plateLoadedPerSide' || (isInHands && !other.oneImplement);
  const sides = other.unilateral || isOneOfTwo ? 2 : 1;
  const further = times / sides;
  return surely * Math.min(times, sides * (isToBar ? Math.sqrt(further) : (1 + further) / 2));
}

/**
 * What a machine's number weighs in the hands depends on its pulleys and levers. A small muscle has no strength to spare for that,
 * so between the two only what goes on most machines is believed: the first set shows the rest.
 */
function shareAcrossKit(other: ExerciseRecord, exercise: ExerciseRecord): number {
  if (isOnMachine(other) === isOnMachine(exercise)) return 1;
  if (!isBigLift(exercise)) return SHARE_ACROSS_KIT;
  return exercise.loadSemantics === 'barTotal' ? SHARE_WITHOUT_RAILS : 1;
}
const isOnMachine = ({ loadSemantics }: ExerciseRecord): boolean => MACHINES.includes(loadSemantics);
const MACHINES: readonly LoadSemantics[] = ['machineStack', 'plateLoadedPerSide'];
const SHARE_ACROSS_KIT = 0.85;
/** A machine keeps the weight on its way and the back against a pad. */
const SHARE_WITHOUT_RAILS = 0.7;

/** Whoever presses a bar with a close grip presses no less with their own. */
const isHarderForm = (other: ExerciseRecord, times: number, exercise: ExerciseRecord): boolean =>
  times >= 1 &&
  other.pattern === exercise.pattern &&
  [other, exercise].every(({ loadSemantics }) => loadSemantics === 'barTotal');

/**
 * The same movement tells more than another one for the muscle, and the same kind of weight more than another. What both hands
 * hold in front is as much as the arms can bear, and tells least of the legs.
 */
const likeness = (other: ExerciseRecord, exercise: ExerciseRecord): number => {
  const isHeldInFront = other.oneImplement === true && !other.unilateral && !exercise.oneImplement;
  const isSameWeight = other.loadSemantics === exercise.loadSemantics;
  return (other.pattern === exercise.pattern ? 2 : 0) + (isHeldInFront ? -1 : Number(isSameWeight));
};
const MOST_ALIKE = 3;

/** Pounds are kept as kilograms. */
const TOLERANCE_KG = 0.01;

/** The load at hand that is nearest; none that is more than the estimate was before a share was kept of it. */
function nearestAtPlace(
  estimateKg: number,
  share: number,
  exercise: ExerciseRecord,
  today: Today,
): number | null {
  const mostKg = mostHeldBy(exercise, today);
  const kg = Math.min(estimateKg, mostKg);
  const isUntold =
    isWithOwnDumbbells(exercise, today.equipment) && !hasListedLoads(exercise, today.request.equipment);
  const loadsKg = isUntold
    ? dumbbellsUsed(today.request)
    : [loadAtHand(kg, exercise, today, 'up'), loadAtHand(kg, exercise, today, 'down')];
  const lightestKg = emptyBarKg(exercise, today.equipment);
  const [nearestKg] = loadsKg
    .filter(
      (each) =>
        each >= lightestKg &&
        each <= Math.min(kg / share, mostKg) + TOLERANCE_KG &&
        each >= kg * (1 - MOST_OFF),
    )
    .sort((one, next) => Math.abs(one - kg) - Math.abs(next - kg));
  return nearestKg ?? null;
}

import type { SetEvent } from '@velmo/contracts';
import {
  type CrossfitMovement,
  type ExerciseRecord,
  everyKitHas,
  exerciseById,
} from '@velmo/exercise-catalog';
import {
  emptyBarKg,
  isRushed,
  lightestLoadKg,
  loadedEquipmentId,
  olderAdult,
  takesExternalLoad,
} from '@velmo/training-engine';
import type { Demand } from '../lifting/demand';
import { loadAtHand } from '../lifting/loads-at-hand';
import { ownLoad } from '../lifting/own-load';
import { type PastSession, pastSessions } from '../lifting/past-sessions';
import { loadForReps } from '../lifting/strength';
import { mostBenchedKg, mostKg } from '../lifting/too-heavy';
import { mayHaveOneWeight } from '../lifting/weights-at-home';
import type { Today } from '../today';
import type { Athlete } from './athlete';
import { strengthShownKg } from './strength-shown';

/** Share of the written load, by level. */
const LOAD_SHARES = [0.4, 0.65, 1] as const;
/** In a workout for time nobody lifts what they can lift rested. */
const OWN_LOAD_SHARE = 0.75;
/** Longer sets are broken up. */
const MOST_REPS_IN_A_ROW = 12;
/** So much more than the level asks for is still light enough. */
const BAR_TOLERANCE = 1.2;
/** They are made kilogram by kilogram, and a very light one is no work at all. */
const BALLS: ReadonlySet<string> = new Set(['wall_ball', 'medicine_ball', 'slam_ball']);

/**
 * The written load at the athlete's level, and never near what they lift when rested. What they have done for as many
 * reps a set, or for time, they can do again, or each workout would be lighter than the last.
 */
export function wodLoadKg(
  exercise: ExerciseRecord,
  movement: CrossfitMovement,
  { inSet, withoutRest }: WodReps,
  today: Today,
  demand: Demand,
  athlete: Athlete,
): number | null {
  const { equipment } = today;
  // Who hasn't told yet which kettlebell they have at home takes that one.
  if (!takesExternalLoad(exercise) || mayHaveOneWeight(exercise, equipment)) return null;
  const reps = Math.min(MOST_REPS_IN_A_ROW, inSet);
  const dose = {
    sets: 1,
    repRange: [reps, reps] as [number, number],
    restSeconds: 0,
    targetRir: 2,
    durationSeconds: null,
    reasons: [],
  };
  const own = [exercise, ...easierForms(exercise, movement, today)]
    .map((each) => ownLoad(each, dose, today, demand))
    .find((each) => each !== null);
  const writtenKg =
    writtenLoadKg(movement, exercise, athlete) ??
    (own ? undefined : usualInHandsKg(exercise, movement, athlete)) ??
    Number.POSITIVE_INFINITY;
  const againKg = own && own.last.fewestReps >= reps ? Math.min(own.kg, own.last.kg) : 0;
  const forTime = ownLoad(exercise, dose, withSets(today, isRushed), demand);
  const wentWell = forTime !== null && !wasHard(forTime.last, reps);
  // Movements come round after weeks. Who has trained all the while begins none of them anew.
  const forTimeKg = Math.max(forTime?.kg ?? 0, wentWell && athlete.share === 1 ? forTime.last.kg : 0);
  const ownKg = own ? Math.max(againKg, forTimeKg, own.kg * OWN_LOAD_SHARE) : Number.POSITIVE_INFINITY;
  // Nobody finds out in a hurry whether they can lift what is written: without a log they begin a level lower.
  const firstShare = own ? 1 : LOAD_SHARES[athlete.level === 2 ? 1 : 0] / LOAD_SHARES[athlete.level];
  const usualKg = Math.min(writtenKg * firstShare, ownKg);
  const [leastKg, mostKg] = kgByStrength(exercise, today);
  const isUpToMore = own ? !wasHard(own.last, reps) : !NEEDS_PRACTICE.includes(exercise.pattern);
  const enoughKg = isUpToMore ? Math.max(usualKg, Math.min(writtenKg, leastKg)) : usualKg;
  const kg = own
    ? Math.min(enoughKg, mostWithoutRestKg(exercise, withoutRest, today, demand))
    : Math.min(enoughKg, mostKg);
  if (kg === Number.POSITIVE_INFINITY) return null;
  if (writtenKg < Number.POSITIVE_INFINITY && BALLS.has(loadedEquipmentId(exercise, equipment))) {
    return Math.round(Math.max(kg, (writtenKg * LOAD_SHARES[1]) / LOAD_SHARES[athlete.level]));
  }
  // What is written may be met by a little more, what the athlete can lift never.
  const direction = kg < writtenKg && kg > leastKg ? 'down' : 'nearest';
  return Math.max(emptyBarKg(exercise, today.equipment), loadAtHand(kg, exercise, today, direction));
}

/** How often a movement comes in a row at the least, and in all until there is a rest. */
export type WodReps = { readonly inSet: number; readonly withoutRest: number };

/** However well short rounds went, they add up: what went in the last sets with a rest says for how many reps a load is. */
function mostWithoutRestKg(exercise: ExerciseRecord, reps: number, today: Today, demand: Demand): number {
  const rested = withSets(today, (set) => !isRushed(set));
  const latest = pastSessions(exercise, rested, demand).slice(0, SESSIONS_THAT_TELL);
  return latest.length > 0
    ? loadForReps(reps, RIR_WITHOUT_REST, latest, exercise, today, demand)
    : Number.POSITIVE_INFINITY;
}
const SESSIONS_THAT_TELL = 3;
const RIR_WITHOUT_REST = 3;

/** Whether somebody could hardly have done so many reps. Who tells nothing, and does the same in each set, was asked for no more. */
const wasHard = ({ firstReps, fewestReps, rir }: PastSession, reps: number): boolean =>
  fewestReps < firstReps || (rir !== null && fewestReps + rir < reps);

/** However strong somebody is, these begin light. */
const NEEDS_PRACTICE: readonly ExerciseRecord['pattern'][] = ['getup', 'conditioning'];

/** Who swings a kettlebell up to the eyes has shown with which one it goes overhead. */
const easierForms = (exercise: ExerciseRecord, { down }: CrossfitMovement, { equipment }: Today) =>
  (down ?? [])
    .flatMap(([id]) => exerciseById(id) ?? [])
    .filter(
      (each) =>
        each.pattern === exercise.pattern &&
        loadedEquipmentId(each, equipment) === loadedEquipmentId(exercise, equipment),
    );

/** A day as if only some of the sets had been done. */
export const withSets = (today: Today, counts: (set: SetEvent) => boolean): Today => ({
  ...today,
  request: { ...today.request, events: today.request.events.filter(counts) },
  log: today.log.filter(counts),
});

/** What somebody can move overhead for time, as a share of what they press once on a bench, and what is no work for them. */
const OVERHEAD_SHARE = 0.45;
const EASY_SHARE = 0.3;
const OVERHEAD: readonly ExerciseRecord['pattern'][] = ['vertical_push', 'squat_press'];
const UP_TO_SHOULDERS: readonly ExerciseRecord['pattern'][] = [
  ...OVERHEAD,
  'olympic_lift',
  'getup',
  'conditioning',
];

/** The lightest and the heaviest load that suit somebody's strength, however little they know the movement. */
function kgByStrength(exercise: ExerciseRecord, { request }: Today): readonly [number, number] {
  const benchKg = strengthShownKg(request);
  if (benchKg === null) return [0, Number.POSITIVE_INFINITY];
  const kg = benchKg / (exercise.loadSemantics === 'perDumbbell' && !exercise.oneImplement ? 2 : 1);
  const isUp = UP_TO_SHOULDERS.includes(exercise.pattern);
  return [EASY_SHARE * kg, isUp ? OVERHEAD_SHARE * kg : Number.POSITIVE_INFINITY];
}

/**
 * An empty bar can weigh more than a beginner should move for time, or than anybody can who presses little, and the only
 * kettlebell of a home more than anybody is asked to bring up.
 */
export const isTooHeavyHere = (
  exercise: ExerciseRecord,
  movement: CrossfitMovement,
  today: Today,
  athlete: Athlete,
): boolean => {
  const barKg = emptyBarKg(exercise, today.equipment);
  // What stays overhead all the way up is for who has come to that weight.
  const level = exercise.pattern === 'getup' ? athlete.level : 2;
  const mostWrittenKg = writtenLoadKg(movement, exercise, { ...athlete, level });
  // Who begins doesn't swing it either.
  const isHeavyWork = athlete.level === 0 || UP_TO_SHOULDERS.includes(exercise.pattern);
  const heaviestKg = isHeavyWork && mostWrittenKg ? BAR_TOLERANCE * mostWrittenKg : Number.POSITIVE_INFINITY;
  if (lightestLoadKg(exercise, today.equipment) > heaviestKg) return true;
  const isTrusted = today.profile.experience === 'advanced' || !olderAdult(today.profile, today.now);
  // Old shoulders are trusted with a bar overhead only by what they have lifted with one.
  const benchKg = isTrusted
    ? (mostBenchedKg(today.request) ?? Number.POSITIVE_INFINITY)
    : (mostKg('barbell_bench', today.request) ?? 0);
  return (
    barKg > (writtenLoadKg(movement, exercise, athlete) ?? Number.POSITIVE_INFINITY) * BAR_TOLERANCE ||
    (OVERHEAD.includes(exercise.pattern) && barKg > OVERHEAD_SHARE * benchKg)
  );
};

/** What a ball weighs where no workout is famous for it. */
const USUAL_BALL = { m: 9, f: 6, unit: 'kg' } as const;

/** Nor what is in the hands, which nobody wants to try out while the clock runs. */
const USUAL_DUMBBELL = { men: 22.5, women: 15 } as const;

const usualInHandsKg = (
  { loadSemantics }: ExerciseRecord,
  { unit }: CrossfitMovement,
  { level, settings: { division } }: Athlete,
): number | undefined =>
  // Whoever only carries something takes much more.
  loadSemantics === 'perDumbbell' && unit === 'reps' && division
    ? USUAL_DUMBBELL[division] * LOAD_SHARES[level]
    : undefined;

export function writtenLoadKg(
  { rx: written }: CrossfitMovement,
  exercise: ExerciseRecord,
  { level, settings: { division } }: Athlete,
): number | undefined {
  const rx = written ?? (everyKitHas(exercise, BALLS) ? USUAL_BALL : undefined);
  if (rx?.unit !== 'kg' || !division) return undefined;
  return (division === 'women' ? rx.f : rx.m) * LOAD_SHARES[level];
}

import { remembered } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import {
  activeStartingLifts,
  barEquivalentOf,
  estimateOneRepMax,
  loadToKg,
  mustNotStrain,
  performedSets,
  setRir,
  setsOfExercise,
} from '@velmo/training-engine';
import type { PlanningRequest } from '../planning-request';

type Log = Pick<PlanningRequest, 'bodyweightKg' | 'events' | 'now' | 'profile'>;

/** What somebody weighs, or may weigh who has never told it. */
export const bodyKgOf = ({ bodyweightKg }: Pick<PlanningRequest, 'bodyweightKg'>): number =>
  bodyweightKg ?? USUAL_BODY_KG;
const USUAL_BODY_KG = 75;

/** Hardly any adult weighs less. */
export const LIGHTEST_BODY_KG = 45;

/**
 * What tells whether somebody can lift themselves, and what share of their weight they have to manage with it once: enough for a
 * set, since whoever can do a single one, or three, has more of a lighter load.
 */
const TESTS = [
  { pattern: 'dip', liftId: 'barbell_bench', share: 1 },
  { pattern: 'vertical_pull', liftId: 'lat_pulldown', share: 1.1 },
] as const;
/** Whoever rows less of their weight than this doesn't pull all of it up, be it that they have never pulled anything down. */
const LEAST_ROWED = 0.85;
/** Easier steps move less of the body. */
const WHOLE_BODY = 0.9;

/** Dips and pull-ups that nobody has to try who presses and pulls much less than they weigh. */
export const tooHeavyIds = remembered((log: Log): ReadonlySet<string> => {
  const bodyKg = bodyKgOf(log);
  return newIds(log, ({ liftId, pattern, share }) => {
    const maxKg = mostKg(liftId, log);
    if (maxKg !== null) return maxKg < share * bodyKg;
    const rowedKg = pattern === 'vertical_pull' ? mostKg('cable_row', log) : null;
    return rowedKg !== null && rowedKg < LEAST_ROWED * bodyKg;
  });
});

/**
 * Dips and pull-ups of which nothing tells whether somebody can do one who hasn't trained for years, or must not strain to find
 * out.
 */
export const unprovenIds = remembered(
  (log: Log): ReadonlySet<string> =>
    log.profile.experience === 'advanced' && !mustNotStrain(log.profile)
      ? new Set()
      : newIds(log, ({ liftId, pattern }) => {
          const isToldByOthers =
            pattern === 'vertical_pull' &&
            (doesManyPushUps(log) || benchesTheirWeight(log) || goesUpWithBand(log));
          return mostKg(liftId, log) === null && !isToldByOthers;
        }),
);

/** Hardly anybody who does so many whole push-ups in each set fails at the first pull-up. */
const MANY_PUSH_UPS = 14;

function doesManyPushUps({ events, now }: Log): boolean {
  const usual = ladderStepOf('pushup')?.index ?? 0;
  return performedSets(events, now).some(({ exerciseId, reps }) => {
    const place = ladderStepOf(exerciseId);
    return place?.ladder.id === 'push' && place.index >= usual && (reps ?? 0) >= MANY_PUSH_UPS;
  });
}

/** Whom a band has helped up often enough may try without it. */
const goesUpWithBand = ({ events, now }: Log): boolean =>
  performedSets(events, now).some(
    ({ exerciseId, reps }) =>
      exerciseId === 'band_assisted_pullup' &&
      (reps ?? 0) >= (ladderStepOf(exerciseId)?.step.exit ?? Number.POSITIVE_INFINITY),
  );

/** Nor who presses a bar as heavy as they are. */
const benchesTheirWeight = (log: Log): boolean =>
  log.bodyweightKg !== null && (mostKg('barbell_bench', log) ?? 0) >= log.bodyweightKg;

/** Those that nobody has tried yet, of the movements that a rule finds; with a weight on the belt they are no lighter. */
function newIds(log: Log, isMeant: (test: (typeof TESTS)[number]) => boolean): ReadonlySet<string> {
  const done = new Set(performedSets(log.events, log.now).map(({ exerciseId }) => exerciseId));
  const patterns = TESTS.filter(isMeant).map(({ pattern }) => pattern);
  const lifted = new Set([...done].filter(isWholeBody).map((id) => exerciseById(id)?.pattern));
  return new Set(
    OWN_WEIGHT_IDS.filter((id) => {
      const { loadSemantics, pattern } = exerciseById(id) ?? {};
      const isNew = loadSemantics === 'addedToBodyweight' ? !lifted.has(pattern) : !done.has(id);
      return isNew && isWholeBody(id) && patterns.some((each) => each === pattern);
    }),
  );
}

const isWholeBody = (id: string): boolean => {
  const { bodyweightFraction, loadSemantics } = exerciseById(id) ?? {};
  return LIFTS_BODY.some((each) => each === loadSemantics) && (bodyweightFraction ?? 0) >= WHOLE_BODY;
};
const LIFTS_BODY: readonly ExerciseRecord['loadSemantics'][] = ['bodyweightOnly', 'addedToBodyweight'];

const OWN_WEIGHT_IDS = EXERCISES.filter(
  ({ autoPlan, pattern }) => autoPlan !== false && TESTS.some((test) => test.pattern === pattern),
).map(({ id }) => id);

/** What somebody could lift once, by their last sets or what they told; null where nothing is known. */
export function mostKg(liftId: string, { events, now, profile }: Log): number | null {
  const shown = setsOfExercise(events, now, liftId)
    .slice(-LAST_SETS)
    .map((set) => estimateOneRepMax(loadToKg(set.load) ?? 0, set.reps ?? 0, setRir(set)));
  const told = activeStartingLifts(profile, events, now)
    .filter(({ exerciseId }) => exerciseId === liftId)
    .map(({ loadKg, reps, rir }) => estimateOneRepMax(loadKg, reps, rir));
  return shown.length + told.length > 0 ? Math.max(...shown, ...told) : null;
}

const LAST_SETS = 9;

/** What somebody could press once with a bar, by whatever they press lying down; null where nothing is known. */
export const mostPressedKg = (log: Log): number | null => mostWithBar(PRESSES, log);

/** The same for rows. */
export const mostRowedKg = (log: Log): number | null => mostWithBar(ROWS, log);

function mostWithBar(exercises: readonly ExerciseRecord[], log: Log): number | null {
  const lifted = exercises.flatMap((exercise) => {
    const kg = mostKg(exercise.id, log);
    return kg === null ? [] : [kg * (barEquivalentOf(exercise) ?? 0)];
  });
  return lifted.length > 0 ? Math.max(...lifted) : null;
}

/** What somebody could press once on a bench: by the bar itself where they know it, else by what they press in its place. */
export const mostBenchedKg = remembered(
  (log: Log): number | null => mostKg('barbell_bench', log) ?? mostPressedKg(log),
);

const PRESSES = EXERCISES.filter(({ id }) =>
  ['barbell_bench', 'db_bench', 'db_floor_press', 'incline_db_press', 'chest_press', 'dataset_1298'].includes(
    id,
  ),
);

/** Bent over, with a bar, dumbbells or a kettlebell. */
const ROWS = EXERCISES.filter(({ id }) =>
  ['barbell_row', 'db_bent_over_row', 'single_db_row', 'dataset_0292', 'dataset_0541'].includes(id),
);

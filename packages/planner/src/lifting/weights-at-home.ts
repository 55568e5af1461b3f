import { type EquipmentProfile, groupBy, onceEach, remembered, type SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, equipmentAreas, exerciseById } from '@velmo/exercise-catalog';
import {
  FREE_WEIGHT_STEP_KG,
  groupedByExercise,
  hasListedLoads,
  isBigLift,
  loadClassOf,
  loadedEquipmentId,
  loadToKg,
  POUND_STEP_KG,
  performedSets,
  resolveTrainingFormula,
  setRir,
  worksSoreArea,
} from '@velmo/training-engine';
import type { PlanningRequest } from '../planning-request';
import { mostHeldBy } from './most-held';

/** So many reps come before a heavier dumbbell at the least; with it there are fewer again. */
const FULL_SET_OF_HEAVY = 10;
const REPS_LESS = 2;
const TIMES_DUE = 3;
/** Of several exercises each tells it by itself. */
const EXERCISES_DUE = 2;
/** A weight that is so much heavier at the most is due for whoever leaves many reps with theirs. */
const MOST_TO_NEXT = 1.25;
/** Dumbbells are sold in these weights, or in steps of 2.5 kg. */
const IN_WHOLE_KILOS = [1, 2, 3, 4, 5, 6, 8, 10, 12, 14, 16, 18, 20, 22, 24, 26, 28, 30, 32, 34, 36, 38, 40];
const IN_USUAL_STEPS = Array.from({ length: 20 }, (_, step) => (step + 1) * FREE_WEIGHT_STEP_KG);
const IN_POUNDS = Array.from(
  { length: 24 },
  (_, step) => Math.round((step + 1) * POUND_STEP_KG * 1000) / 1000,
);
/** Pounds are kept as kilograms. */
const TOLERANCE_KG = 0.01;
/** So many sets at the top of the usual range, time after time, also tell that nothing heavier is there. */
const FULL_SET = 12;
/** Where a part of the body is looked after, sets are longer. */
const FULL_SET_IN_CARE = 16;
const TIMES_FULL = 4;
/** Who leaves so many reps with the same dumbbells, time after time and whatever the exercise, has found none heavier. */
const EASY_RIR = 4;
const TIMES_EASY = 4;
const EXERCISES_EASY = 2;
/** Who was asked for heavier ones so often, and took the heaviest of theirs for a set as long as that, has none. */
const TIMES_ASKED = 2;

type Used = {
  readonly itemId: string;
  /** Plans never ask for more with the exercise. */
  readonly isMost: boolean;
  /** Whether it is for a single small muscle, and never done for a few hard reps. */
  readonly isSmall: boolean;
  readonly kg: number;
  /** Of all its sets. */
  readonly lightestKg: number;
  readonly reps: readonly number[];
  /** The fewest that were left in a set; 0 where nothing was told. */
  readonly left: number;
  /** The reps of a set that asks for a heavier weight. */
  readonly fullSet: number;
  /** What the plan asked for. */
  readonly askedKg: number;
  readonly atMs: number;
};

/** Few buy a second kettlebell for their home: the next one is asked for only once theirs goes so often. */
const REPS_BEFORE_SECOND = 20;
const KETTLEBELL = 'kettlebell';
const KETTLEBELL_STEP_KG = 4;

/** A gym or a CrossFit box has all dumbbells and kettlebells; a home has only its own, whatever machine stands in it. */
export const isGym = onceEach(
  (equipment: EquipmentProfile): boolean =>
    !equipment.areas?.includes('home') &&
    equipmentAreas(equipment).some((area) => area === 'machines' || area === 'functional'),
);

export const isWithOwnDumbbells = ({ loadSemantics }: ExerciseRecord, equipment: EquipmentProfile): boolean =>
  loadSemantics === 'perDumbbell' && !isGym(equipment);

/** Whether somebody may have a single weight for an exercise: few buy a second kettlebell for their home. */
export const mayHaveOneWeight = (exercise: ExerciseRecord, equipment: EquipmentProfile): boolean =>
  loadClassOf(exercise, equipment) === 'kettlebell' &&
  !isGym(equipment) &&
  !hasListedLoads(exercise, equipment);

/**
 * The place with the dumbbells and kettlebells that somebody has had in their hands there, once others were due time
 * after time and never came, for whoever hasn't told what weights there are. A gym has them all, up to the end of its rack.
 */
export const withWeightsAtHome = remembered(
  (
    request: Pick<PlanningRequest, 'events' | 'now' | 'profile' | 'workouts'>,
    equipment: EquipmentProfile,
  ): EquipmentProfile => {
    const histories = historiesAt(request, equipment);
    const all = histories.flat();
    if (isGym(equipment)) return withRackUpTo(heaviestOfRack(histories), equipment);
    const known = [...groupBy(all, ({ itemId }) => itemId)].flatMap(([itemId, sessions]) => {
      if (equipment.availableLoadsKg?.[itemId]?.length) return [];
      const ofItem = histories.filter(([first]) => first?.itemId === itemId);
      const kgs = [...new Set(sessions.map(({ kg }) => kg))].sort((one, other) => one - other);
      if (itemId === KETTLEBELL) return [[itemId, withSecond(kgs, ofItem)] as const];
      const due = ofItem.map((history) => kgsKept(history, kgs)).filter(({ length }) => length > 0);
      const kept = due.flat();
      const heaviestKg = Math.max(...kgs);
      const timesFull = ofItem.reduce((total, history) => total + timesFullAt(heaviestKg, history), 0);
      if (kept.length >= TIMES_DUE || due.length >= EXERCISES_DUE) {
        return [[itemId, withThoseBetween(kgs, kept)] as const];
      }
      // That nothing heavier is there tells nothing of what lies between.
      const isEnd =
        timesFull >= TIMES_FULL || sessions.filter(isLessThanAsked(heaviestKg)).length >= TIMES_ASKED;
      return isEnd ? [[itemId, withThoseBetween(kgs)] as const] : [];
    });
    const areTold = (equipment.availableLoadsKg?.[DUMBBELLS] ?? []).length > 0;
    const dumbbells = all.flatMap(({ itemId, kg }) => (itemId === DUMBBELLS ? kg : []));
    const sold = !areTold && areInWholeKilos(dumbbells) ? [[DUMBBELLS, IN_WHOLE_KILOS] as const] : [];
    const loads = { ...equipment.availableLoadsKg, ...Object.fromEntries([...sold, ...known]) };
    const lightestKg = areTold ? undefined : tooHeavyDumbbellKg(all);
    if (lightestKg !== undefined) {
      loads[DUMBBELLS] = (loads[DUMBBELLS] ?? soldWith(lightestKg)).filter((kg) => kg >= lightestKg);
    }
    return Object.keys(loads).length > 0 ? { ...equipment, availableLoadsKg: loads } : equipment;
  },
);

/** What was done with dumbbells and kettlebells, a list an exercise. */
const historiesAt = remembered(
  (request: Pick<PlanningRequest, 'events' | 'now' | 'profile' | 'workouts'>, equipment: EquipmentProfile) =>
    [...groupedByExercise(performedSets(request.events, request.now))].map(([exerciseId, sets]) =>
      sessionsWith(exerciseId, sets, request, equipment),
    ),
);

/**
 * The lightest dumbbells that somebody may take: the first of those that are known, else the lightest that they have lifted
 * at home. A gym has all of them.
 */
export function lightestDumbbellKg({
  equipment,
  request,
}: {
  readonly equipment: EquipmentProfile;
  readonly request: PlanningRequest;
}): number {
  const [knownKg] = equipment.availableLoadsKg?.[DUMBBELLS] ?? [];
  return knownKg ?? (isGym(equipment) ? 0 : lightestUsedKg(historiesAt(request, request.equipment).flat()));
}

/** Dumbbells that somebody has had in their hands, whatever for and wherever; the lightest first. */
export const dumbbellsUsed = remembered(({ events, now }: PlanningRequest): readonly number[] => {
  const kgs = performedSets(events, now).flatMap(({ exerciseId, load }) =>
    exerciseById(exerciseId)?.loadSemantics === 'perDumbbell' ? (loadToKg(load) ?? []) : [],
  );
  return [...new Set(kgs)].sort((one, other) => one - other);
});

const lightestUsedKg = (all: readonly Used[]): number =>
  Math.min(...all.flatMap(({ itemId, lightestKg }) => (itemId === DUMBBELLS ? lightestKg : [])));

/** Whoever raises or curls a dumbbell a few times only has none that is lighter; undefined where nobody had to. */
function tooHeavyDumbbellKg(all: readonly Used[]): number | undefined {
  const used = all.filter(({ itemId }) => itemId === DUMBBELLS);
  const lightestKg = lightestUsedKg(all);
  const isTooHeavy = ({ isSmall, kg, reps }: Used) =>
    isSmall && kg === lightestKg && Math.max(...reps) <= MOST_REPS_OF_TOO_HEAVY;
  return used.some(isTooHeavy) ? lightestKg : undefined;
}
const MOST_REPS_OF_TOO_HEAVY = 4;

const soldWith = (kg: number): readonly number[] =>
  [IN_USUAL_STEPS, IN_WHOLE_KILOS].find((kgs) => kgs.includes(kg)) ?? [
    kg,
    ...IN_POUNDS.filter((each) => each > kg),
  ];

const nextSoldKg = (kg: number): number => soldWith(kg).find((each) => each > kg) ?? Number.POSITIVE_INFINITY;

/** The dumbbells at which a rack ends, as in most hotels; undefined where nothing speaks for that. */
function heaviestOfRack(histories: readonly (readonly Used[])[]): number | undefined {
  const ofDumbbells = histories.filter(([first]) => first?.itemId === DUMBBELLS);
  const heaviestKg = Math.max(0, ...ofDumbbells.flat().map(({ kg }) => kg));
  const isEasy = (session: Used | undefined) =>
    session?.kg === heaviestKg && !session.isMost && session.left >= EASY_RIR;
  const timesEasy = ofDumbbells
    .map((history) => history.filter((each, place) => isEasy(each) && isEasy(history[place - 1])).length)
    .filter((times) => times > 0);
  const isEnd =
    timesEasy.length >= EXERCISES_EASY && timesEasy.reduce((total, times) => total + times) >= TIMES_EASY;
  return isEnd ? heaviestKg : undefined;
}

function withRackUpTo(heaviestKg: number | undefined, equipment: EquipmentProfile): EquipmentProfile {
  if (heaviestKg === undefined || (equipment.availableLoadsKg?.[DUMBBELLS] ?? []).length > 0)
    return equipment;
  const sold = [IN_USUAL_STEPS, IN_WHOLE_KILOS].find((kgs) => kgs.includes(heaviestKg)) ?? IN_POUNDS;
  const dumbbells = [...sold.filter((kg) => kg < heaviestKg), heaviestKg];
  return { ...equipment, availableLoadsKg: { ...equipment.availableLoadsKg, dumbbells } };
}

/** The kettlebells that somebody has used at home, with the next one until they have gone on without it. */
function withSecond(kgs: readonly number[], histories: readonly (readonly Used[])[]): number[] {
  const heaviestKg = Math.max(...kgs);
  const isFull = (session: Used | undefined, reps: number) =>
    session?.kg === heaviestKg && !session.isMost && Math.min(...session.reps) >= reps;
  const full = histories.flat().filter((session) => isFull(session, REPS_BEFORE_SECOND));
  const askedMs = Math.min(...full.map(({ atMs }) => atMs));
  const hasGoneOn = histories.some((history) =>
    history.some(
      ({ atMs, kg }, place) => atMs > askedMs && kg === heaviestKg && isFull(history[place - 1], FULL_SET),
    ),
  );
  return full.length > 0 && !hasGoneOn ? [...kgs, heaviestKg + kettlebellStepKg(heaviestKg)] : [...kgs];
}

/** After one with 35 lb on it comes one of 45 lb, not of 43.8. */
function kettlebellStepKg(kg: number): number {
  const steps = kg / POUND_STEP_KG;
  return Math.abs(steps - Math.round(steps)) < 0.002 ? 2 * POUND_STEP_KG : KETTLEBELL_STEP_KG;
}

const DUMBBELLS = 'dumbbells';

/**
 * The weights from the lightest to the heaviest that somebody has used, as they are sold, but for those that were due and
 * never came: after each weight that was kept in their place, one more for every second time.
 */
function withThoseBetween(kgs: readonly number[], kept: readonly number[] = []): number[] {
  const sold =
    [IN_USUAL_STEPS, IN_POUNDS].find((weights) => kgs.every((kg) => weights.includes(kg))) ?? IN_WHOLE_KILOS;
  const between = sold.filter((kg) => {
    const lighterKg = kgs.findLast((used) => used < kg) ?? kg;
    const missing = Math.ceil(kept.filter((each) => each === lighterKg).length / 2);
    const isMissing = sold.filter((each) => each > lighterKg && each <= kg).length <= missing;
    return lighterKg < kg && !isMissing && kgs.some((used) => used > kg);
  });
  return [...new Set([...kgs, ...between])].sort((one, other) => one - other);
}

/** Whoever has dumbbells of 6 kg has none of 7.5: asked for them, they would take the same ones for good. */
const areInWholeKilos = (kgs: readonly number[]): boolean =>
  kgs.every((kg) => IN_WHOLE_KILOS.includes(kg)) && kgs.some((kg) => kg % FREE_WEIGHT_STEP_KG !== 0);

/** The heaviest sets of each session with an exercise that takes dumbbells or kettlebells, in order of time. */
function sessionsWith(
  exerciseId: string,
  sets: readonly SetEvent[],
  request: Pick<PlanningRequest, 'profile' | 'now' | 'workouts'>,
  equipment: EquipmentProfile,
): Used[] {
  const exercise = exerciseById(exerciseId);
  if (exercise?.loadSemantics !== 'perDumbbell') return [];
  const itemId = loadedEquipmentId(exercise, equipment);
  const fullSet = fullSetOf(exercise, request);
  return [...groupBy(sets, ({ sessionId }) => sessionId)].flatMap(([sessionId, session]) => {
    const kgs = session.flatMap(({ load }) => loadToKg(load) || []);
    const kg = Math.max(0, ...kgs);
    const reps = session.flatMap((set) => (loadToKg(set.load) === kg ? (set.reps ?? []) : []));
    const left = Math.min(...session.flatMap((set) => (loadToKg(set.load) === kg ? (setRir(set) ?? 0) : [])));
    const atMs = Date.parse(session[0]?.occurredAtUtc ?? '');
    return kg > 0 && reps.length > 0
      ? [
          {
            itemId,
            isMost: nextSoldKg(kg) > mostHeldBy(exercise, request),
            isSmall: !isBigLift(exercise),
            kg,
            lightestKg: Math.min(...kgs),
            reps,
            left,
            fullSet,
            askedKg: request.workouts.get(sessionId)?.dumbbellsKg?.[exerciseId] ?? 0,
            atMs,
          },
        ]
      : [];
  });
}

const fullSetOf = (
  exercise: ExerciseRecord,
  { profile, now }: Pick<PlanningRequest, 'profile' | 'now'>,
): number =>
  Math.max(
    worksSoreArea(exercise, { profile, now }) ? FULL_SET_IN_CARE : FULL_SET,
    resolveTrainingFormula(profile, now).compoundRepRange[1],
  );

/** Whether heavier ones were asked for than somebody's heaviest, with which a long set went all the same. */
const isLessThanAsked =
  (heaviestKg: number) =>
  ({ kg, askedKg, reps }: Used): boolean =>
    kg === heaviestKg && askedKg > kg + TOLERANCE_KG && Math.max(...reps) >= FULL_SET_OF_HEAVY;

/** How often sets stayed full, or easy, with a weight that had been outgrown before. */
const timesFullAt = (heaviestKg: number, history: readonly Used[]): number =>
  history.filter((session, place) =>
    [session, history[place - 1]].every(
      (each) =>
        each?.kg === heaviestKg &&
        !each.isMost &&
        (Math.min(...each.reps) >= each.fullSet || each.left >= EASY_RIR),
    ),
  ).length;

/**
 * The weights of the sessions in which the next one was due, and the same one came again: for fewer reps, or with as many left
 * as before. With the heaviest one the latter tells only that there is nothing beyond it.
 */
const kgsKept = (history: readonly Used[], kgs: readonly number[]): number[] =>
  history
    .filter(({ askedKg, kg, reps, left, isMost }, place) => {
      // What the plan itself asked for again tells nothing of the next one.
      if (askedKg > 0 && askedKg <= kg + TOLERANCE_KG) return false;
      const before = history[place - 1];
      const nextKg = nextSoldKg(kg);
      const hasNext = kgs.some((other) => other > kg && other <= nextKg);
      const wasFull = before?.kg === kg && Math.min(...before.reps) >= FULL_SET_OF_HEAVY;
      if (hasNext || !wasFull) return false;
      const isEasyAgain =
        !isMost &&
        Math.min(left, before.left) >= EASY_RIR &&
        Math.min(...reps) >= FULL_SET_OF_HEAVY &&
        nextKg <= MOST_TO_NEXT * kg &&
        kgs.some((other) => other > kg);
      return isEasyAgain || (reps[0] ?? 0) <= (before.reps[0] ?? 0) - REPS_LESS;
    })
    .map(({ kg }) => kg);

import { calisthenicsLadder, type ExerciseRecord, exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import {
  CALISTHENICS_FIXED_DOSE_CODES,
  hybridGroupOfLadder,
  type LadderPosition,
  ladderDose,
  MAX_LADDER_SETS,
  MOST_REPS,
  type ReasonToken,
  rirInCare,
  volumeTier,
} from '@velmo/training-engine';
import type { Demand } from '../lifting/demand';
import { careReasons, type Dose, doseSeconds, SORE_RIR, shortSessionRest } from '../lifting/dose';
import { isWeighed } from '../lifting/lift-kinds';
import type { MuscleNeed } from '../lifting/muscle-need';
import { type PastSession, pastSessions } from '../lifting/past-sessions';
import type { PlannedLift, PlannedSets } from '../lifting/planned-lift';
import { repsNextTime, repsWithReserve } from '../lifting/reps-next-time';
import { roomUnderCeiling } from '../lifting/room-in-week';
import { isVeryShortSession } from '../lifting/short-sessions';
import { targetsOf } from '../lifting/targets';
import { isTrial } from '../lifting/trial';
import type { Today } from '../today';
import { hasBecomeEasy, type LadderDay } from './ladder-day';
import { stepsAround } from './steps-around';

/** For the next step one may come closer to the last rep. */
const NEAR_EXIT_RIR = 1;
const USUAL_SETS = 3;
const MOST_SETS = { beginner: USUAL_SETS, intermediate: 4, advanced: MAX_LADDER_SETS };
const FEWEST_SETS = 2;
/** More ladders than these make a workout long and shallow. */
const MINUTES_PER_LADDER = 9;
const FEWEST_LADDERS = 4;
const MOST_LADDERS = 8;

/** The steps of the ladders in turn, as many as the time holds. */
export function ladderPicks(
  ladders: readonly LadderPosition[],
  today: Today,
  day: LadderDay,
  demand: Demand,
  seconds: number,
  skills: readonly PlannedSets[],
): PlannedLift[] {
  const minutes = today.profile.durationMinutes;
  const most = Math.min(MOST_LADDERS, Math.max(FEWEST_LADDERS, Math.ceil(minutes / MINUTES_PER_LADDER)));
  const picks: PlannedLift[] = [];
  let left = seconds;
  for (const position of ladders) {
    const pick =
      picks.length < most
        ? fittingPick(position, [...skills, ...picks], today, day, demand, left)
        : undefined;
    if (!pick) continue;
    picks.push(pick);
    left -= secondsOfPick(pick);
  }
  return picks;
}

/** The picks with further sets for the time that is left, one each in turn. Beginners grow from fewer, a lighter day not at all. */
export function withMoreSets(
  picks: readonly PlannedLift[],
  today: Today,
  demand: Demand,
  seconds: number,
  others: readonly PlannedSets[],
): PlannedLift[] {
  const { profile, now } = today;
  const most = MOST_SETS[volumeTier(profile, now)];
  // Time that is left makes nobody's trunk firmer.
  const mostOf = ({ exercise }: PlannedLift) => (isOfCore(exercise) ? USUAL_SETS : most);
  let left = seconds;
  const grown = [...picks];
  if (demand.fewerSets > 0) return grown;
  picks.forEach((pick, place) => {
    const more = { ...pick, dose: { ...pick.dose, sets: pick.dose.sets + 1 } };
    const cost = secondsOfPick(more) - secondsOfPick(pick);
    if (more.dose.sets > mostOf(pick) || cost > left || !mayGrow(pick)) return;
    if (isOnTrial(pick, today, demand) || fellShort(pick, today, demand)) return;
    if (roomUnderCeiling(pick.exercise, [...grown, ...others], today) < 1) return;
    if (isPushAhead(pick.exercise, [...grown, ...others])) return;
    left -= cost;
    grown[place] = more;
  });
  const hasGrown = grown.some((pick, place) => pick !== picks[place]);
  return hasGrown ? withMoreSets(grown, today, demand, left, others) : grown;
}

/**
 * Some sets of the step before, for who has outlasted the usual ones. A beginner does better to go home, unless half of the
 * time is left.
 */
export function easierPicks(
  picks: readonly PlannedLift[],
  today: Today,
  day: LadderDay,
  demand: Demand,
  seconds: number,
  others: readonly PlannedSets[],
  isHalfEmpty: boolean,
): PlannedLift[] {
  const isBeginner = volumeTier(today.profile, today.now) === 'beginner';
  if ((isBeginner && !isHalfEmpty) || demand.fewerSets > 0) return [];
  const easier: PlannedLift[] = [];
  let left = seconds;
  for (const { dose, exercise } of picks) {
    // Before a step that goes so often there is none that is still work.
    if (dose.repRange[1] >= EASY_REPS) continue;
    const position = Object.values(day.positions).find(({ exerciseId }) => exerciseId === exercise.id);
    const [below] = position?.kind === 'strength' ? stepsAround(position, day).below : [];
    // Who bends one leg at a time is past twenty squats on both.
    const step = ladderStepOf(below?.exerciseId ?? '')?.step;
    const isNoWork = step?.type === 'reps' && step.exit >= MOST_REPS;
    const pick =
      below && !isNoWork && !hasBecomeEasy(below.exerciseId, day)
        ? fittingPick(below, [...picks, ...others, ...easier], today, day, demand, left)
        : undefined;
    if (pick?.need.state !== 'fresh') continue;
    if (isPushAhead(pick.exercise, [...picks, ...others, ...easier])) continue;
    easier.push({ ...pick, dose: { ...pick.dose, reasons: [{ code: 'CALI_TIME_FILLED' }] } });
    left -= secondsOfPick(pick);
  }
  return easier;
}

const EASY_REPS = 15;

const PUSHES: readonly ExerciseRecord['pattern'][] = ['horizontal_push', 'vertical_push', 'dip'];
const PULLS: readonly ExerciseRecord['pattern'][] = ['horizontal_pull', 'vertical_pull'];

/** Pull-ups that hardly go yet leave time, which isn't for more pushes: the shoulders would come forward. */
function isPushAhead({ pattern }: ExerciseRecord, planned: readonly PlannedSets[]): boolean {
  const setsOf = (patterns: typeof PUSHES) =>
    planned.reduce(
      (total, { exercise, dose }) => total + (patterns.includes(exercise.pattern) ? dose.sets : 0),
      0,
    );
  const pulls = setsOf(PULLS);
  return PUSHES.includes(pattern) && pulls > 0 && setsOf(PUSHES) > pulls;
}

/**
 * What hardly went once the last time, and a first pull-up that nobody has seen, nor anything that leads up to it; years of
 * training tell enough.
 */
function isOnTrial({ exercise }: PlannedLift, today: Today, demand: Demand): boolean {
  if (!isTrial(exercise, today, demand)) return false;
  const { profile, request } = today;
  const ladderId = ladderStepOf(exercise.id)?.ladder.id;
  const done = request.events.filter(({ exerciseId }) => ladderStepOf(exerciseId)?.ladder.id === ladderId);
  return done.length === 0
    ? profile.experience !== 'advanced'
    : done.some(({ exerciseId }) => exerciseId === exercise.id);
}

/** Whoever can't fill the sets that they have gets no more of them. */
function fellShort({ dose, exercise }: PlannedLift, today: Today, demand: Demand): boolean {
  const last = dose.durationSeconds === null ? pastSessions(exercise, today, demand)[0] : undefined;
  return last !== undefined && last.fewestReps < dose.repRange[0];
}

const isOfCore = ({ id }: ExerciseRecord): boolean => {
  const place = ladderStepOf(id);
  return place !== undefined && hybridGroupOfLadder(place.ladder.id) === 'core';
};

const secondsOfPick = ({ dose, exercise }: PlannedLift): number => doseSeconds(dose, exercise);

const mayGrow = ({ dose, need }: PlannedLift): boolean =>
  need.state === 'fresh' &&
  !dose.reasons.some(
    ({ code }) => CALISTHENICS_FIXED_DOSE_CODES.has(code) || code === 'CALI_FIRST_ECCENTRIC_SORENESS',
  );

function fittingPick(
  position: LadderPosition,
  picks: readonly PlannedSets[],
  today: Today,
  day: LadderDay,
  demand: Demand,
  seconds: number,
): PlannedLift | undefined {
  const usual = ladderPick(position, today, day, demand);
  if (!usual) return undefined;
  // In the shortest sessions a third movement is worth more than a third set.
  const isForFewest = isVeryShortSession(today.profile.durationMinutes) || isOnTrial(usual, today, demand);
  const most = isForFewest ? FEWEST_SETS : usual.dose.sets;
  const room = roomUnderCeiling(usual.exercise, picks, today);
  if (room < FEWEST_SETS) return undefined;
  const pick = { ...usual, dose: { ...usual.dose, sets: Math.min(most, room, usual.dose.sets) } };
  for (let { sets } = pick.dose; sets >= Math.min(FEWEST_SETS, pick.dose.sets); sets--) {
    const fitted = { ...pick, dose: { ...pick.dose, sets } };
    if (secondsOfPick(fitted) <= seconds) return fitted;
  }
  return undefined;
}

/** The step that the user has come to, dosed for today; undefined where its muscles are too sore. */
export function ladderPick(
  position: LadderPosition,
  today: Today,
  day: LadderDay,
  demand: Demand,
): PlannedLift | undefined {
  const exercise = exerciseById(position.exerciseId);
  const need = exercise && mostTired(targetsOf(exercise.id).map((muscle) => day.needs.get(muscle)));
  if (!need) return undefined;
  return { exercise, need, dose: doseOfStep(position, exercise, need, today, day, demand) };
}

function doseOfStep(
  position: LadderPosition,
  exercise: ExerciseRecord,
  need: MuscleNeed,
  today: Today,
  { signals, stale }: LadderDay,
  demand: Demand,
): Dose {
  const isLight = signals.cautious || demand.fewerSets > 0;
  const own = ladderDose(position, { cautious: isLight });
  const hasExtraSet = signals.extraSetLadder === position.ladder && !isLight && need.state === 'fresh';
  const fewer = Number(signals.cautious) + demand.fewerSets + Number(need.state !== 'fresh');
  const careRir = rirInCare(exercise, today);
  const mayPush = own.isNearExit && position.nextExerciseId !== undefined && !isLight;
  const usualRir = demand.isAllEased ? demand.heavyRir : demand.rir;
  const rir = mayPush ? Math.max(demand.leastRir, Math.min(NEAR_EXIT_RIR, demand.rir)) : usualRir;
  const usual = Math.round(USUAL_SETS * own.setShare) + Number(hasExtraSet) - fewer;
  const targetRir = Math.max(own.minimumRir, need.state === 'sore' ? SORE_RIR : 0, rir, careRir);
  const isAsUsual = !isLight && own.durationSeconds === null && !isWeighed(exercise);
  const past = isAsUsual ? pastSessions(exercise, today, demand) : [];
  const repRange = repsOfStep(own.repRange, past, targetRir, demand);
  // Later sets may leave a rep less than the first one.
  const isTooHard =
    past[0] !== undefined && leftTooLittle(firstSetOf(past[0]), repRange[0], targetRir, demand);
  return {
    sets: Math.min(own.maxSets ?? MAX_LADDER_SETS, Math.max(FEWEST_SETS, usual)),
    // Who logs what a step asks for at the least would stay on it for good, and who comes to the last rep of it does fewer.
    repRange,
    restSeconds: Math.min(own.restSeconds, shortSessionRest(today.profile.durationMinutes)),
    targetRir,
    durationSeconds: own.durationSeconds,
    reasons: [
      ...(stale.includes(position.ladder) ? [staleReason(position)] : []),
      ...own.reasons,
      ...(isTooHard && repRange[0] <= FEWEST_REPS ? [{ code: 'TRY_EASIER_VARIATION' }] : []),
      ...(hasExtraSet ? [{ code: 'CALI_EXTRA_SET' }] : []),
      ...signals.reasons,
      ...careReasons(careRir, targetRir),
      ...(need.state === 'sore' ? [{ code: 'MODERATE_SORENESS_REDUCED_DEMAND' }] : []),
      ...(need.state === 'taxed' ? [{ code: 'RECENTLY_TAXED_REDUCED_DOSE' }] : []),
    ],
  };
}

/** Nobody can take some weight off their own body: where the fewest reps of a step left too little, fewer still leave enough. */
function repsOfStep(
  [low, high]: readonly [number, number],
  past: readonly PastSession[],
  targetRir: number,
  demand: Demand,
): [number, number] {
  const [last] = past;
  if (!last) return [low, high];
  const fewest = leftTooLittle(last, low, targetRir, demand)
    ? Math.min(low, Math.max(FEWEST_REPS, Math.ceil(SHARE_OF_FEWEST * low)))
    : low;
  return repsNextTime([fewest, high], past, targetRir, demand);
}
const firstSetOf = (session: PastSession): PastSession => ({
  ...session,
  fewestReps: session.firstReps,
  rir: session.firstRir ?? session.rir,
});
const leftTooLittle = (last: PastSession, reps: number, targetRir: number, demand: Demand): boolean =>
  last.rir !== null && repsWithReserve(last, targetRir, demand) < reps;
const FEWEST_REPS = 3;
/** Still fewer would count as a step that is too hard. */
const SHARE_OF_FEWEST = 0.6;

function staleReason({ ladder }: LadderPosition): ReasonToken {
  const title = calisthenicsLadder(ladder)?.title;
  return { code: 'CALI_STALE_LADDER', args: { nameAr: title?.ar ?? '', nameEn: title?.en ?? '' } };
}

const STATES: readonly MuscleNeed['state'][] = ['sore', 'taxed', 'fresh'];

/** A set is as hard as it is for its most tired muscle. */
function mostTired(needs: readonly (MuscleNeed | undefined)[]): MuscleNeed | undefined {
  if (needs.includes(undefined)) return undefined;
  return STATES.flatMap((state) => needs.find((need) => need?.state === state) ?? [])[0];
}

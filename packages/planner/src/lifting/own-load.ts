import { clamp, MS_PER_DAY, remembered, type SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import {
  detrainingFactor,
  emptyBarKg,
  hasListedLoads,
  isBigLift,
  isPrescriptionCompound,
  LOST_REPS,
  MOST_REPS,
  type ProgressionPolicy,
  progressionPolicy,
  type ReasonToken,
  repsAtLoad,
  repsLeaving,
  repsThatTell,
  SLOW_SHARE,
  setRir,
} from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import { type Dose, MOST_REPS_IN_CARE } from './dose';
import {
  EXTRA_REPS,
  endsEarly,
  FEWEST_REPS,
  FEWEST_REPS_OF_SMALL,
  FEWEST_REPS_WITHOUT_STRAIN,
  fewestWithoutStrain,
  hasReached,
  heavierLoad,
  isAlwaysCareful,
  MOST_RISE,
  mostRepsFor,
  RIR_BEYOND_SCALE,
} from './heavier-load';
import { isNextLoad, loadAtHand, nextLoadAtHand } from './loads-at-hand';
import { mostHeldInCare } from './most-held';
import { sessionsAtPace, slowReps } from './outgrown';
import { hasFailed, MOST_REPS_LOST, MOST_RIR_TOLD, type PastSession, pastSessions } from './past-sessions';
import { heavyKg, latestThatTell, sessionsOfDay, withoutLuck } from './rep-days';
import { HOPELESS_REPS } from './reps-lately';
import {
  atMostReps,
  hasDoneAll,
  MOST_RIR_SHORT,
  mostForSpared,
  repsNextTime,
  repsWithReserve,
  wasForcedAtOnce,
} from './reps-next-time';
import { habitualStops, isEasy, isSought, needsOpenSet, withUntoldReserve } from './sought-load';
import { staysEasy } from './stays-easy';
import { loadForReps, loadRatio, mostShown, repsWithLoad, reserveOf, showsLess, wasBadDay } from './strength';
import { BREAK_DAYS, hasHealedSince, longestRestDays } from './time-away';
import { isWithOwnDumbbells } from './weights-at-home';

/** What the user's log says about the next load of an exercise. */
export type OwnLoad = {
  readonly kg: number;
  readonly repRange: [number, number];
  readonly reason: ReasonToken;
  /** The logged session that it rests on. */
  readonly last: PastSession;
  /** Whether it is still to be found, since they have never told how hard a set was, nor come to their end. */
  readonly isSought: boolean;
};

type Lift = {
  readonly exercise: ExerciseRecord;
  readonly dose: Dose;
  readonly today: Today;
  readonly demand: Demand;
  /** When it was last done, on whatever kind of day. */
  readonly lastMs: number;
  /** Those to which today's adds, the latest first; never empty. */
  readonly sessions: readonly [PastSession, ...PastSession[]];
  /** The last ones of any kind, which tell together how strong somebody is. */
  readonly latest: readonly PastSession[];
};
type NextLoad = Omit<OwnLoad, 'last' | 'isSought'> & {
  /** Whether a few reps with a much heavier load are all that tells of it. */
  readonly isRough?: boolean;
};

/** As a share of those on a lighter day, at the least. */
const HEAVY_DAY_REPS = 0.6;
const AFTER_BREAK_SHARE = 0.95;
/** The first session with what an injury has kept out. */
const AFTER_INJURY_SHARE = 0.8;
const LIGHT_WEEK_SHARE = 0.9;
const AFTER_FAILURE_SHARE = 0.9;
/** The next smaller dumbbell may be half of the last one, which is no work at all. */
const MOST_OFF = { lightWeek: 0.15, afterBreak: 0.4, tooHard: 0.5 };
/** Who has gone on with other lifts keeps dumbbells of which the next lighter ones are this much lighter. */
const BIG_STEP = 0.2;
/** The nearest load may be so much heavier than wished. */
const MOST_ABOVE = 0.1;
/** The same for who has found two loads in a row far too light: the next plate up is nearer to theirs than the one below. */
const MOST_ABOVE_EASY = 0.05;
/** A load that misses the range by more was for something else. */
const MOST_REPS_SHORT = 2;
/** Who had so many more in reserve than was asked for was given too little. */
const RIR_TOO_MANY = 2;
const SESSIONS_OF_HABIT = 6;
const NARROWEST_RANGE = 2;
/** The first time with a load that is only taken to go. */
const SHARE_OF_LOW = 0.75;
/** Pounds are kept as kilograms. */
const SAME_LOAD = 0.01;
/**
 * A big lift with the only dumbbells of a home gets harder by nothing but reps. Light sets make muscles grow as well, as long
 * as they come near the last one.
 */
const MOST_LIGHT_REPS = 30;
const growsByReps = (exercise: ExerciseRecord, { equipment }: Today): boolean =>
  isWithOwnDumbbells(exercise, equipment) && isBigLift(exercise) && !exercise.unilateral;
/** Most people do an exercise again within so many days. */
const USUAL_DAYS = 10;
/** Of somebody's first week back, what was done within so many days was done after the break. */
const DAYS_SINCE_BREAK = 7;
/** As a share of the time before the last session: one missed workout makes no habit of three weeks. */
const LONGER_BREAK = 1.5;

/**
 * The next load by the last ones. After time away and in weeks for recovery it is lighter. Else it rises once the sets
 * have reached the top of their range, falls once they have missed its bottom, each as often as the user's pace has it,
 * and stays in between, while the reps rise.
 */
export function ownLoad(exercise: ExerciseRecord, dose: Dose, today: Today, demand: Demand): OwnLoad | null {
  const done = ofHeavierPlace(sessionsAtPace(exercise, today, demand), dose, exercise, today);
  // A sore joint is asked for no more than was told to be left.
  const told = staysEasy(exercise, today)
    ? done
    : done.map((session, place) =>
        withOpenEnd(session, done[place + 1], dose.targetRir, mostRirTold(today.request.events)),
      );
  const sessions = withUntoldReserve(told, exercise, dose, today, demand);
  const [last, ...earlier] = sessionsOfDay(sessions, dose.repDay);
  if (!last || !sessions[0]) return null;
  const lastMs = sessions[0].atMs;
  const fewestReps = fewestLately(dose);
  const latest = latestThatTell(sessions, fewestReps, exercise, today, demand);
  const lift: Lift = {
    exercise,
    dose,
    today,
    demand,
    lastMs,
    sessions: [last, ...earlier],
    latest,
  };
  const eased = easedLoad(lift);
  const stopped = eased ? undefined : loadOfShortStops(lift);
  const usual = eased ?? stopped ?? asBroughtAlong(lift, heavyDayLoad(lift) ?? lighterDayLoad(lift));
  // What is due can wait for a day on which nobody is tired, and comes after none on which the lift didn't go.
  const wasBad = wasBadDay(sessions[0], latest.slice(1), fewestReps, exercise, demand);
  const isTired = demand.heavyRir > demand.rir || wasBad;
  const due =
    isTired && !stopped && usual.kg > last.kg && !isAssisted(exercise)
      ? sameLoad(lift, lift.dose.repRange)
      : usual;
  // A heavy day asks for no more reps then, either.
  const isHeld = wasBad && dose.repDay === 'heavy' && due.kg === last.kg;
  const held = isHeld
    ? { ...due, repRange: atMostReps(due.repRange, Math.max(fewestReps, last.fewestReps)) }
    : due;
  const isAssumed = told[0]?.rir !== sessions[0].rir;
  const stops = habitualStops(told).length > 0;
  const risen = isAssumed ? stepByStep(held, stops, lift) : held;
  const { isRough, ...next } = atFirstSlowPace(
    lift,
    withoutFewReps(lift, withLoadOfPlace(lift, afterFailure(risen, sessions[0], lift))),
  );
  // A log that was brought along knew no heavy and lighter days, so its latest sets are what the user remembers.
  const own = last.isImported ? [] : lift.sessions;
  const known = own.find(isLogged) ?? sessions.find(isLogged) ?? last;
  // Who has never logged less has no lighter bar.
  const barKg = emptyBarKg(exercise, today.equipment);
  const kg = last.kg < barKg ? next.kg : Math.max(barKg, next.kg);
  const isUntold = !eased && !stops && !dose.repDay && needsOpenSet(told, today.request.events);
  return {
    ...next,
    kg,
    last: known,
    isSought: isRough === true || (isUntold && isSought(told, dose.repRange, exercise, today)),
  };
}

/**
 * Without the sessions for which a home had nothing heavier, so that its plan asked for more reps than usual: back in the gym somebody
 * goes on from where they were there. Who had as many for a sore area's sake goes on from those.
 */
function ofHeavierPlace(
  sessions: readonly PastSession[],
  { repRange: [low, high] }: Dose,
  exercise: ExerciseRecord,
  today: Today,
): readonly PastSession[] {
  const most = Math.max(high, MOST_REPS_IN_CARE);
  const usual = sessions.findIndex(({ askedReps = 0 }) => askedReps <= most);
  const [last, before] = [sessions[0], sessions[usual]];
  if (!last || !before || isAssisted(exercise) || before.firstReps < low) return sessions;
  const isHeavier = before.kg >= (1 + BIG_STEP) * last.kg && daysBetween(before.atMs, today) <= BREAK_DAYS;
  return isHeavier && isAtHand(before.kg, exercise, today) ? sessions.slice(usual) : sessions;
}

const isAtHand = (kg: number, exercise: ExerciseRecord, today: Today): boolean =>
  Math.abs(loadAtHand(kg, exercise, today) - kg) <= SAME_LOAD * kg;

/**
 * Who was in a gym last time goes on with the nearest lighter dumbbells that they have told of, for as many reps as go with them; and
 * so does who is to hold less than they did.
 */
function withLoadOfPlace({ exercise, dose, today, demand, latest }: Lift, next: NextLoad): NextLoad {
  if (isAssisted(exercise)) return next;
  const mostKg = Math.min(next.kg, mostHeldInCare(exercise, today));
  const isThere = !hasListedLoads(exercise, today.equipment) || isAtHand(next.kg, exercise, today);
  if (isThere && mostKg === next.kg) return next;
  const kg = loadAtHand(mostKg, exercise, today, 'down');
  const possible = repsWithLoad(kg, dose.targetRir, latest.map(withoutLuck), exercise, demand) - LOST_REPS;
  const reps = clamp(possible, FEWEST_REPS, MOST_REPS);
  const most = Math.max(dose.repRange[1], Math.min(MOST_REPS, reps + EXTRA_REPS));
  return { kg, repRange: [reps, most], reason: FROM_HISTORY };
}

/** Fewer slow reps go than quick ones, and the first time leaves some more. */
function atFirstSlowPace({ exercise, dose, today, demand }: Lift, next: NextLoad): NextLoad {
  const [last] = pastSessions(exercise, today, demand);
  if (next.kg !== last?.kg || slowReps(exercise, today, demand) !== 'begin') return next;
  const [low, high] = dose.repRange;
  const slow = Math.floor(SLOW_SHARE * last.fewestReps) - LOST_REPS;
  const fewest = clamp(slow, low, Math.max(low, high - NARROWEST_RANGE));
  return { ...next, repRange: [Math.min(next.repRange[0], fewest), high] };
}

/** What is too heavy for some more reps gets lighter for who must not strain, however it came to be so. */
function withoutFewReps({ exercise, dose, today, demand, latest, sessions }: Lift, next: NextLoad): NextLoad {
  const fewest = fewestWithoutStrain(today.profile);
  const [reps, most] = next.repRange;
  if (reps >= fewest || isAssisted(exercise)) return next;
  const shown = latest.map(withoutLuck);
  const kg = Math.min(next.kg, loadForReps(fewest, dose.targetRir, shown, exercise, today, demand));
  // The place may have nothing lighter.
  const possible = clamp(repsWithLoad(kg, dose.targetRir, shown, exercise, demand), reps, fewest);
  const reason = kg === next.kg ? next.reason : kg === sessions[0].kg ? HELD : FROM_HISTORY;
  return { ...next, kg, repRange: [possible, Math.max(most, possible + EXTRA_REPS)], reason };
}

/**
 * Nobody has told that a heavier load goes: it is the next one, for fewer reps where that is much heavier. Who always stops at the same
 * number is hardly asked for more.
 */
function stepByStep(next: NextLoad, stops: boolean, lift: Lift): NextLoad {
  const { exercise, dose, today, sessions } = lift;
  const [last] = sessions;
  // Whose sets are that short is near their end, and may lie under the bar.
  const isShort = last.fewestReps <= FEWEST_REPS;
  const nearKg = isShort ? last.kg : loadAtHand((1 + MOST_RISE) * last.kg, exercise, today, 'down');
  const kg = Math.min(next.kg, Math.max(nearKg, nextLoadAtHand(last.kg, exercise, today)));
  const isFar = loadRatio(last.kg, kg, exercise) > 1 + MOST_RISE;
  const [reps, most] = next.repRange;
  // What is only taken to be left carries nobody over a big step.
  if (isFar && kg > last.kg && last.fewestReps < dose.repRange[1]) return sameLoad(lift, dose.repRange);
  // With the heaviest that there is, each set may go on beyond what it asks for, and so tells by itself how many go.
  const tellsItself =
    nextLoadAtHand(last.kg, exercise, today) === last.kg && last.fewestReps >= dose.repRange[0];
  const mostReps = Math.min(
    isFar ? Math.round(SHARE_OF_LOW * dose.repRange[0]) : reps,
    stops || tellsItself || kg > last.kg ? last.fewestReps + Number(kg === last.kg) : reps,
  );
  return { ...next, kg, repRange: [Math.min(reps, mostReps), most] };
}

/**
 * What has just failed comes back only after something lighter, even where the whole workout was a tired one. That goes as often as
 * it did before.
 */
function afterFailure(next: NextLoad, last: PastSession, lift: Lift): NextLoad {
  const { exercise, dose, today, demand } = lift;
  const failedKg = last.tooHeavyKg ?? (hasFailed(last) ? last.kg : Number.POSITIVE_INFINITY);
  if (isAssisted(exercise) || next.kg < failedKg) return next;
  if (last.tooHeavyKg !== undefined) {
    const { kg, repRange } = sameLoad({ ...lift, sessions: [last] }, dose.repRange);
    return { ...next, kg, repRange, reason: FROM_HISTORY };
  }
  const past = pastSessions(exercise, today, demand);
  const lighterKg = lighterLoad(last.kg, AFTER_FAILURE_SHARE, exercise, today, 0);
  // What has gone is there, whatever steps such a machine mostly has.
  const wentKg = past.find((session) => session.kg < last.kg && !hasFailed(session))?.kg;
  const kg = lighterKg < last.kg ? lighterKg : (wentKg ?? lighterKg);
  const [known, ...before] = past.filter((session) => session.kg === kg);
  const { repRange } =
    known && kg < last.kg ? sameLoad({ ...lift, sessions: [known, ...before] }, dose.repRange) : next;
  return { ...next, kg, repRange, reason: FROM_HISTORY };
}

/** The heavy day before a lighter one asked for fewer reps than that. */
const fewestLately = ({ repDay, repRange: [low] }: Dose): number =>
  repDay === 'volume' ? HEAVY_DAY_REPS * low : low;

const isLogged = ({ isAhead }: PastSession) => !isAhead;

/**
 * Who leaves so many more than asked has come to the end of the scale, and may have had some more still. So does whoever
 * finds the same load easy again.
 */
function withOpenEnd(
  session: PastSession,
  before: PastSession | undefined,
  targetRir: number,
  mostTold: number,
): PastSession {
  const isEasyAgain = isEasy(session) && before !== undefined && isEasy(before) && before.kg === session.kg;
  const rir = session.rir ?? 0;
  const firstRir = session.firstRir ?? rir;
  const isOpen = Math.min(rir, firstRir) === MOST_RIR_TOLD && rir === mostTold;
  return (isOpen || isEasyAgain) && targetRir + RIR_TOO_MANY <= MOST_RIR_TOLD
    ? { ...session, rir: Math.max(rir, RIR_BEYOND_SCALE), firstRir: Math.max(firstRir, RIR_BEYOND_SCALE) }
    : session;
}

/** What may be left beyond the scale is good for a heavier load, but for no more reps with it than somebody has told of. */
const asTold = (session: PastSession): PastSession =>
  session.rir === null ? session : { ...session, rir: Math.min(session.rir, MOST_RIR_TOLD) };

/** Whoever has told of more than five reps in reserve means five by a five. */
const mostRirTold = remembered((events: readonly SetEvent[]): number =>
  events.reduce((most, set) => Math.max(most, setRir(set) ?? 0), MOST_RIR_TOLD),
);

/**
 * Who brings their log from elsewhere begins no heavier than they left off, since it hardly tells how hard the sets were;
 * only a load that went as often as can be asked for in every set is outgrown.
 */
function asBroughtAlong(lift: Lift, next: NextLoad): NextLoad {
  const { exercise, dose, latest } = lift;
  if (isAssisted(exercise) || !latest.every(({ isImported }) => isImported)) return next;
  const heaviest = latest.reduce((most, session) => (session.kg > most.kg ? session : most));
  if (next.kg <= heaviest.kg || heaviest.fewestReps >= dose.repRange[1]) return next;
  return sameLoad({ ...lift, sessions: [heaviest] }, dose.repRange);
}

/** Lighter than last time, whatever was shown then; undefined on a day like every other. */
function easedLoad(lift: Lift): NextLoad | undefined {
  const { exercise, dose, today, demand, lastMs, sessions, latest } = lift;
  const { repRange, targetRir } = dose;
  const [last] = sessions;
  const reps = repsWithReserve(last, targetRir, demand);
  /** Who keeps a load does no more with it than last time. */
  const rangeWith = (kg: number, most = reps) => (kg === last.kg ? atMostReps(repRange, most) : repRange);
  const restDays = restDaysBefore(exercise, lastMs, today);
  const restedShare = restDays > BREAK_DAYS ? detrainingFactor(restDays) * AFTER_BREAK_SHARE : 1;
  if (hasHealedSince(lastMs, exercise, today)) {
    const kg = lighterLoad(last.kg, Math.min(AFTER_INJURY_SHARE, restedShare), exercise, today, 0);
    return { kg, repRange, reason: { code: 'LOAD_REDUCED_AFTER_BREAK' } };
  }
  if (demand.isLightOn(today.asksAt) && LIGHT_WEEK_SHARE < restedShare) {
    // What goes too seldom with so much left has to be lighter, however far away the next load is.
    const mostOff = reps < repRange[0] ? MOST_OFF.tooHard : MOST_OFF.lightWeek;
    // A first session in such a week was an easy one already.
    const lighterKg = last.isLight ? last.kg : easedKg(last.kg, LIGHT_WEEK_SHARE, exercise, today, mostOff);
    // Nine tenths of what hardly went are no easy load.
    const isTooMuch = !isAssisted(exercise) && reps < repRange[0];
    const kg = isTooMuch
      ? Math.min(lighterKg, loadForReps(repRange[0], targetRir, latest, exercise, today, demand))
      : lighterKg;
    const percent = Math.round(Math.abs(1 - kg / last.kg) * 100);
    // Small loads have no lighter one near them; fewer sets and more reserve do.
    const reason = percent > 0 ? { code: 'LOAD_ESTIMATE_DELOAD', args: { percent } } : FROM_HISTORY;
    return { kg, repRange: rangeWith(kg), reason };
  }
  if (restedShare === 1) return undefined;
  const nextLighterKg = loadAtHand(last.kg * 0.99, exercise, today, 'down');
  const repsLeft = Math.round(repsAtLoad(1 / detrainingFactor(restDays), reps, targetRir));
  const isTooHard = reps < FEWEST_REPS;
  if (hasKeptSpare(lift, restDays)) return undefined;
  const isKept =
    !demand.isBack && !isTooHard && !isAssisted(exercise) && nextLighterKg < (1 - BIG_STEP) * last.kg;
  // Whoever did fives doesn't come back to nearly the same load for tens, nor to what hardly went.
  const wasForFewer = !isAssisted(exercise) && (isTooHard || last.firstReps < repRange[0] - MOST_REPS_SHORT);
  const kgForReps = wasForFewer
    ? loadForReps(repRange[0], targetRir, latest, exercise, today, demand)
    : last.kg;
  const mostOff = isTooHard ? MOST_OFF.tooHard : MOST_OFF.afterBreak;
  const share = restedShare * Math.min(1, kgForReps / last.kg);
  const easedBy = (most: number) => easedKg(last.kg, share, exercise, today, most);
  const usualKg = isKept ? last.kg : easedBy(mostOff);
  // Where nothing is a little lighter, the same load goes too seldom after months.
  const kg = usualKg === last.kg && repsLeft < FEWEST_REPS ? easedBy(MOST_OFF.tooHard) : usualKg;
  return {
    kg,
    repRange: rangeWith(kg, repsLeft),
    reason: kg === last.kg ? HELD : { code: 'LOAD_REDUCED_AFTER_BREAK' },
  };
}

/** Whether some weeks without a lift, while others went on, have taken no more than what was left beyond the wished reserve. */
function hasKeptSpare({ dose, demand, sessions: [last] }: Lift, restDays: number): boolean {
  const { repRange, targetRir } = dose;
  const spare = Math.max(0, (last.rir ?? 0) - targetRir);
  const reps = repsWithReserve(last, targetRir, demand) + spare;
  const left = Math.round(repsAtLoad(1 / detrainingFactor(restDays), reps, targetRir));
  return !demand.isBack && spare >= RIR_TOO_MANY && left >= repRange[1];
}

/**
 * A heavy day asks for what the strength behind all the last sessions is enough for, with as many reps as that load gives.
 * Undefined where this is no more than the last heavy load, which went, and the reps have to rise first.
 */
function heavyDayLoad({ exercise, dose, today, demand, sessions, latest }: Lift): NextLoad | undefined {
  const { repDay, repRange, targetRir } = dose;
  const [low, high] = repRange;
  if (repDay !== 'heavy' || demand.isBack) return undefined;
  const kg = heavyKg(low, targetRir, latest, exercise, today, demand);
  const [last] = sessions;
  const stillTells = latest.includes(last);
  if (kg === last.kg || (kg < last.kg && stillTells && hasReached(last, low))) return undefined;
  const shown = latest.map(withoutLuck);
  const reps = Math.max(low, repsWithLoad(kg, targetRir, shown, exercise, demand) - LOST_REPS);
  const isMore = kg > last.kg;
  const reason = isMore ? { code: 'LOAD_STEP_FROM_ESTIMATED_MAX', args: { reps } } : FROM_HISTORY;
  const most = Math.max(high, Math.min(MOST_REPS, reps + NARROWEST_RANGE));
  return { kg, repRange: [Math.min(reps, most), most], reason };
}

/**
 * A heavy load that stays, or that of a day with more reps. This is the lighter one: its sets leave a rep more than those of the
 * heavy day before it did.
 */
function lighterDayLoad(lift: Lift): NextLoad {
  const next = loadByProgress(lift);
  const { exercise, dose, today, demand, latest } = lift;
  const { repDay, isVolumeAgain, repRange, targetRir } = dose;
  const [low] = repRange;
  const [before] = latest;
  const shown = latest.map(withoutLuck);
  /** Each kind of day makes somebody stronger for the other one, too. */
  const asStrongAsEver = (load: NextLoad, reserve: number): NextLoad => {
    const [fewest, usual] = load.repRange;
    const possible = repsWithLoad(load.kg, reserve, shown, exercise, demand) - LOST_REPS;
    return { ...load, repRange: [clamp(possible, fewest, usual), usual] };
  };
  const [last] = lift.sessions;
  if (repDay === 'heavy' && next.kg === last.kg && hasReached(last, low)) {
    return asStrongAsEver(next, targetRir);
  }
  if (repDay !== 'volume' || isVolumeAgain || !before) return next;
  const rir = Math.max(targetRir, reserveOf(before, demand) + 1);
  const most = repsWithLoad(next.kg, rir, shown, exercise, demand);
  const [asked, high] = next.repRange;
  const isAsHard = next.kg >= before.kg && asked <= before.firstReps;
  const asWork = (light: NextLoad): NextLoad => {
    const [fewest, usual] = light.repRange;
    const possible = Math.min(MOST_REPS, repsWithLoad(light.kg, rir, shown, exercise, demand));
    if (possible <= usual) return asStrongAsEver(light, rir);
    // A bar takes the plates in between.
    const kg = Math.min(before.kg, loadForReps(usual, rir, shown, exercise, today, demand));
    return kg > light.kg
      ? { ...light, kg, repRange: [Math.max(fewest, usual - EXTRA_REPS), usual] }
      : { ...light, repRange: [Math.max(usual, possible - EXTRA_REPS), possible] };
  };
  // Whoever did all that the last such day asked for, and tells nothing, has shown more than the heavy day before this one.
  const isShown = next.kg === last.kg && hasDoneAll(last);
  if ((asked <= most || isShown) && !isAsHard) return asWork(next);
  if (most >= low - MOST_REPS_SHORT && most > before.firstReps) return { ...next, repRange: [most, high] };
  // The heavy day's own reps would be no more of them.
  const reps = clamp(before.firstReps + 1, low, high);
  const kg = loadForReps(reps, rir, shown, exercise, today, demand);
  return kg < next.kg ? asWork({ kg, repRange: [reps, repRange[1]], reason: FROM_HISTORY }) : next;
}

function loadByProgress(lift: Lift): NextLoad {
  const { exercise, dose, today, demand, lastMs, sessions, latest } = lift;
  const { repRange, targetRir } = dose;
  const [low, high] = repRange;
  const [last] = sessions;
  const policy = policyFor(exercise, today, demand);
  /** How many of the last sessions in a row had this load and were so. */
  const inRow = (fits: (session: PastSession) => boolean): number => {
    const end = sessions.findIndex((session) => session.kg !== last.kg || !fits(session));
    return end < 0 ? sessions.length : end;
  };
  // Nobody comes back to more than they left. Who always trains this rarely has been held back once already.
  const restDays = daysBetween(lastMs, today);
  const isReturn = demand.isBack || (restDays > BREAK_DAYS && !hasKeptSpare(lift, restDays));

  const isShort = (session: PastSession) => !hasReached(withSpare(session, targetRir), low);
  // A lighter dumbbell that was due again and again and never came isn't there.
  const isLightest =
    exercise.loadSemantics === 'perDumbbell' && inRow(isShort) > policy.deloadAfterMissedSessions;
  // One tired workout sends nobody back to a weight that they have outgrown.
  const lately = sessions.slice(0, 2).filter(({ kg }) => kg === last.kg);
  // Five reps that left nothing, as the user has told, are fewer with what today's sets are to leave.
  // A few curls are better than going back to dumbbells that went twenty times.
  const lighter = sessions.find(({ kg }) => kg !== last.kg);
  const hasOutgrownLess = lighter !== undefined && lighter.kg < last.kg && hasReached(lighter, MOST_REPS);
  const usualFewest = isPrescriptionCompound(exercise) ? FEWEST_REPS : FEWEST_REPS_OF_SMALL;
  const isForEndurance = today.profile.goal === 'endurance';
  const fewestReps = hasOutgrownLess && !isForEndurance ? HOPELESS_REPS : usualFewest;
  // Whoever does as many as a bigger step has asked for isn't sent back before it.
  const mayStrain = hasOutgrownLess && !isForEndurance && !isAlwaysCareful(demand);
  const repsOf = (session: PastSession) =>
    mayStrain
      ? session.firstReps
      : repsWithReserve({ ...session, fewestReps: session.firstReps }, targetRir, demand);
  const hasGone = lately.some(
    (session) => repsOf(session) >= Math.min(fewestReps, session.askedReps ?? fewestReps),
  );
  if (isShort(last) && (hasGone ? isLightest || hasNoUseForLess(lift) : hasNothingLess(lift))) {
    const fewest = Math.min(FEWEST_REPS, last.firstReps);
    const most = Math.max(...lately.map(({ fewestReps }) => fewestReps));
    return sameLoad(lift, [fewest, Math.min(high, most + EXTRA_REPS)]);
  }
  // What was there for other reps tells by the strength behind it what goes for these.
  const shown = bestOf(latest, last, demand);
  const { firstReps: shownReps } = withSpare(shown, targetRir);
  // A volume day asks for more reps than the days before it, and nobody missed those.
  // What was found in the middle of a workout, or given up in it, and went too seldom, was too much; so was what went too seldom when
  // it was new, unless the next lighter one is no work.
  const hasUseForLess = !hasNoUseForLess(lift);
  const wasNew =
    hasUseForLess && !last.isImported && sessions.filter(({ kg }) => kg === last.kg).length === 1;
  const isLow = dose.repDay === 'volume' || shown.isRaised || shown.isGivenUp || wasNew;
  // One more goes with the same load, unless the last workout has come down from it.
  const isNearLow = shown.firstReps === low - 1 && !last.isGivenUp;
  const wasForFewer = !isNearLow && shownReps < (isLow ? low : low - MOST_REPS_SHORT);
  // Who does no more than a set asks for tells it by what was left.
  const repsTooMany = (shown.rir ?? 0) - Math.min(MOST_RIR_TOLD - RIR_TOO_MANY, targetRir);
  const wasFarTooEasy =
    shown.fewestReps > high + EXTRA_REPS ||
    (repsTooMany >= RIR_TOO_MANY && shown.fewestReps + repsTooMany >= high + RIR_TOO_MANY);
  // Who has told since the break how much was left needn't be spared.
  const hasToldSince = shown.rir !== null && daysBetween(shown.atMs, today) < DAYS_SINCE_BREAK;
  const isFarTooEasy = wasFarTooEasy && (!isReturn || hasToldSince);
  // What is as easy as can be told once more, though it has got heavier, leaves more than the scale has.
  const isEasyAgain =
    lighter !== undefined &&
    lighter.kg < last.kg &&
    [last, lighter].every(({ fewestReps, rir }) => fewestReps >= high && (rir ?? 0) >= RIR_BEYOND_SCALE);
  if (!isAssisted(exercise) && (wasForFewer || isFarTooEasy)) {
    const wishedReps = wasForFewer ? low : low + 1;
    const mostAbove = isEasyAgain ? MOST_ABOVE_EASY : 0;
    const kg = loadForReps(wishedReps, targetRir, latest, exercise, today, demand, mostAbove);
    // Never against what the last session has shown.
    if (wasForFewer ? kg < last.kg : isNextLoad(kg, last.kg, exercise, today)) {
      const known = latest.map(withoutLuck).map(kg > last.kg ? asTold : (session) => session);
      const reps = repsWithLoad(kg, targetRir, known, exercise, demand) - LOST_REPS;
      // Before a big step there were more of them than usual.
      const possible = clamp(reps, low, Math.max(high, MOST_REPS));
      const isKnown = pastSessions(exercise, today, demand).some((session) => session.kg === kg);
      // What a few heavy reps tell of many light ones is rough.
      const fewest = isKnown || !wasForFewer ? possible : Math.round((low + Math.min(possible, high)) / 2);
      const isRough = fewest < possible && fewest > low + MOST_REPS_SHORT;
      const repRange: [number, number] = isRough ? [low, fewest] : [fewest, Math.max(high, fewest)];
      return { kg, repRange, reason: FROM_HISTORY, isRough };
    }
    if (wasForFewer) return sameLoad(lift, repRange);
  }
  const isTooHard = ({ rir }: PastSession) =>
    policy.requireComfortableEffort && rir !== null && rir < targetRir - MOST_RIR_SHORT;
  // Few reps that left too little from the first set on have no fewer ones to come down to.
  const hasNoFewer = (session: PastSession) =>
    session.rir !== null &&
    targetRir - session.rir >= MOST_RIR_SHORT &&
    (session.firstRir ?? targetRir) < targetRir &&
    repsWithReserve(session, targetRir, demand) < Math.min(low, FEWEST_REPS);
  // After a bad day fewer reps are asked for: who has done more again is on the way back.
  const [, before] = sessions;
  const isComingBack =
    before?.kg === last.kg && last.fewestReps > before.fewestReps && !isTooHard(last) && !hasNoFewer(last);
  // Reps that went only without the reserve are as good as missed, once those with it have fallen short.
  const wasForced = (session: PastSession) =>
    (isShort(last) && session.rir !== null && session.rir < targetRir - MOST_RIR_SHORT) ||
    (session.fewestReps < low && wasForcedAtOnce(session, targetRir));
  // Whoever did as many as were asked for, and has told of none too few that were left, has missed none.
  const wentAsAsked = (session: PastSession) =>
    session.askedReps !== undefined &&
    hasReached(session, session.askedReps) &&
    (session.rir === null || session.rir >= targetRir);
  // Nobody had planned any reps with a load that was found on the way, nor in a log from elsewhere, once there are others.
  const timesMissed = inRow(
    (session) =>
      !session.isRaised &&
      (last.isImported || !session.isImported) &&
      !wentAsAsked(session) &&
      (isShort(session) || isTooHard(session) || wasForced(session) || hasNoFewer(session)),
  );
  // Who is to stop long before the last rep doesn't come to it a second time.
  const wasToLastRep = isTooHard(last) && repsWithReserve(last, targetRir, demand) < low - MOST_REPS_SHORT;
  // Nor does anybody repeat a first time with a load that left nothing from the very first set on, where something lighter is untried.
  const lighterKg = lighterLoad(last.kg, 1 - policy.deloadFraction, exercise, today);
  const isOutgrown = sessions.some((session) => session.kg === lighterKg && hasReached(session, high));
  const wasTooHeavy =
    before?.kg !== last.kg &&
    !last.isImported &&
    !isOutgrown &&
    hasUseForLess &&
    wasForcedAtOnce(last, targetRir) &&
    repsLeaving(last.firstReps, last.firstRir ?? 0, targetRir) < low &&
    repsWithReserve(last, targetRir, demand) < low - MOST_REPS_SHORT;
  const isLighterDue = timesMissed >= policy.deloadAfterMissedSessions || wasToLastRep || wasTooHeavy;
  if (isLighterDue && !isComingBack) {
    const kg = lighterKg;
    // Where nothing is lighter, fewer reps leave as much.
    if (kg === last.kg) return sameLoad(lift, repRange);
    // Where the next lighter one is far away, it goes more often than usual.
    const possible = repsWithLoad(kg, targetRir, latest.map(withoutLuck), exercise, demand) - LOST_REPS;
    const asked: [number, number] = [clamp(possible, low, high), high];
    // Sets from elsewhere were never asked for these reps, so nobody missed them.
    if (sessions.slice(0, timesMissed).some(({ isImported }) => isImported)) {
      return { kg, repRange: asked, reason: FROM_HISTORY };
    }
    // Who was asked for fewer reps, since the last sets had left too little or missed some, has missed none of those.
    const judged = sessions.slice(0, Math.max(1, policy.deloadAfterMissedSessions));
    const hasMissed =
      timesMissed >= judged.length &&
      judged.every((session, place) => {
        const before = sessions.slice(place + 1);
        const [due] =
          before[0]?.kg === last.kg ? repsNextTime(repRange, before, targetRir, demand) : repRange;
        return !hasReached(session, session.askedReps ?? Math.min(low, due));
      });
    const code = hasMissed ? 'REPEATED_MISSED_REPS_LIGHTER_LOAD' : 'LITTLE_RESERVE_LIGHTER_LOAD';
    return { kg, repRange: asked, reason: { code } };
  }

  const wasEasyEnough = ({ rir }: PastSession) =>
    !policy.requireComfortableEffort || rir === null || rir >= targetRir;
  const timesFull = inRow((session) => hasReached(session, high) && wasEasyEnough(session));
  // The first time no set asks for all of a long range, and what comes next may be near.
  const nextKg = nextLoadAtHand(last.kg, exercise, today);
  const isNear = loadRatio(last.kg, nextKg, exercise) <= 1 + MOST_RISE;
  const full = sessions.length === 1 && !last.isImported && isNear ? repsThatTell(repRange) : high;
  const isClear = shown.fewestReps >= full && !policy.requireComfortableEffort && !isReturn;
  const timesAsked = isReturn ? Math.max(2, policy.sessionsToProgress) : policy.sessionsToProgress;
  // The easy week after a break raises nothing, except for who always leaves so much time between two workouts.
  const usualMs = before ? last.atMs - before.atMs : 0;
  const isLonger = Date.parse(today.now) - last.atMs > LONGER_BREAK * usualMs;
  const isKept = demand.isBack && (usualMs < USUAL_DAYS * MS_PER_DAY || isLonger);
  const isDue = isClear || (wasFarTooEasy && !isReturn) || (timesFull >= timesAsked && !isKept);
  if (isDue) return loadAfterFullRange(lift, shown, policy.incrementMultiplier);
  if (!last.isImported) return sameLoad(lift, [low, high]);
  // Who stood still at a few reps does still fewer with more left: those go with a lighter load.
  const atStandstill = { ...last, fewestReps: last.firstReps };
  if (last.rir !== null && repsWithReserve(atStandstill, targetRir, demand) < FEWEST_REPS) {
    const reps = Math.max(low, FEWEST_REPS);
    const kg = Math.min(last.kg, loadForReps(reps, targetRir, latest, exercise, today, demand));
    if (kg < last.kg) return { kg, repRange: [reps, high], reason: { code: 'LITTLE_RESERVE_LIGHTER_LOAD' } };
  }
  // Who comes with sets below the range gets there rep by rep, since nothing tells how many more would have gone.
  const asLogged = (session: PastSession) => ({ ...session, fewestReps: session.fewestDone });
  const fewest = clamp(last.fewestDone + 1, FEWEST_REPS, Math.max(low, FEWEST_REPS));
  const brought = { ...lift, sessions: [asLogged(last), ...sessions.slice(1).map(asLogged)] as const };
  return sameLoad(brought, [Math.min(low, fewest), high]);
}

/**
 * The weight isn't what stops somebody who tells nothing, stops short of what is asked each time, and does no more with a lighter
 * load or when fewer are asked for: they go back to where that began. Undefined for everybody else.
 */
function loadOfShortStops({ exercise, dose, today, demand }: Lift): NextLoad | undefined {
  if (isAssisted(exercise) || demand.isBack) return undefined;
  const latest = pastSessions(exercise, today, demand).slice(0, SESSIONS_OF_HABIT);
  const end = latest.findIndex(({ rir, askedReps = 0, firstReps }) => rir !== null || firstReps >= askedReps);
  const [last, ...before] = end < 0 ? latest : latest.slice(0, end);
  const asOften = before.filter(({ firstReps }) => firstReps >= (last?.firstReps ?? 0));
  if (!last || hasFailed(last) || !showsLess(last, asOften, exercise, demand)) return undefined;
  const kg = Math.max(...asOften.map((session) => session.kg));
  return { kg, repRange: dose.repRange, reason: kg > last.kg ? FROM_HISTORY : HELD };
}

/** The load of last time again, for as many reps of a range as the last sessions lead to. */
function sameLoad(lift: Lift, range: readonly [number, number], reason = HELD): NextLoad {
  const { dose, demand, sessions } = lift;
  const [low, high] = range;
  // Whoever has gone beyond the range isn't sent back into it.
  const most = Math.max(high, Math.min(sessions[0].fewestReps, MOST_REPS));
  const [possible, to] = repsNextTime([low, most], sessions, dose.targetRir, demand);
  const isSpared = endsEarly(lift.exercise, lift.today, demand);
  const from = isSpared ? Math.min(possible, mostForSpared(sessions[0], dose.targetRir)) : possible;
  // Sets of more than twenty are come to step by step.
  const repRange: [number, number] = [from, Math.min(to, Math.max(MOST_REPS, from + EXTRA_REPS))];
  return { kg: sessions[0].kg, repRange, reason };
}

/** The session with the load of the last one that went best, on whatever kind of day: one tired workout makes nobody weaker. */
const bestOf = (latest: readonly PastSession[], last: PastSession, demand: Demand): PastSession => {
  const repsOf = (session: PastSession) => mostShown(session, demand);
  const isBetter = (one: PastSession, other: PastSession) =>
    repsOf(one) > repsOf(other) || (repsOf(one) === repsOf(other) && one.fewestReps > other.fewestReps);
  return latest.reduce(
    (best, session) => (session.kg === last.kg && isBetter(session, best) ? session : best),
    last,
  );
};

/** What was left beyond the wished reserve would have been reps too. */
function withSpare(session: PastSession, targetRir: number): PastSession {
  const spare = Math.max(0, (session.rir ?? 0) - targetRir);
  return { ...session, firstReps: session.firstReps + spare, fewestReps: session.fewestReps + spare };
}

function loadAfterFullRange(lift: Lift, last: PastSession, steps: number): NextLoad {
  const { exercise, dose, today, demand, sessions } = lift;
  const { repRange, targetRir } = dose;
  const [low, high] = repRange;
  const pace = slowReps(exercise, today, demand);
  const next = pace ? null : heavierLoad(sessions, repRange, targetRir, exercise, today, demand, steps);
  // Who has lifted the next weight knows how far it is.
  // Less help is more work.
  const workOf = (kg: number) => (isAssisted(exercise) ? -kg : kg);
  const isKnown = pastSessions(exercise, today, demand).some(({ kg }) =>
    next ? workOf(kg) >= workOf(next.kg) : workOf(kg) > workOf(last.kg),
  );
  const forMoreReps = isKnown ? HELD : { code: 'REPS_EXTENDED_SMALL_STEPS' };
  if (!next) {
    // Nothing heavier is within reach, which leaves more reps and then a harder exercise.
    // Who is always to leave many does the same sets from week to week.
    const isLight = growsByReps(exercise, today) && !isAlwaysCareful(demand);
    const mostReps = pace ? MOST_REPS : isLight ? MOST_LIGHT_REPS : mostRepsFor(today);
    const longer = [Math.min(low, MOST_REPS - EXTRA_REPS), mostReps] as const;
    // Who has the heaviest there is isn't told of the next one.
    // Nor is who is to lower it slowly, since nothing heavier suits them.
    const hasNoNext = pace !== null || nextLoadAtHand(last.kg, exercise, today) === last.kg;
    const forLonger = hasNoNext ? HELD : forMoreReps;
    const mayBeHarder = !pace && last.fewestReps >= mostReps && !isAlwaysCareful(demand);
    return sameLoad(lift, longer, mayBeHarder ? { code: 'TRY_HARDER_VARIATION' } : forLonger);
  }
  const shown = withSpare(last, targetRir);
  const reps = next.repsFrom(shown.fewestReps);
  // What works a sore area gets heavier only once that load goes as often, too.
  if (staysEasy(exercise, today) && reps < low && !hasReached(shown, MOST_REPS)) {
    return sameLoad(lift, [low, MOST_REPS], forMoreReps);
  }
  // Where the reserve tells that it goes often enough, nothing is to be waited for.
  const isSure = last.rir !== null && reps >= low && !hasReached(shown, next.repsBefore);
  // A single rep is within what one is asked for more each time, and after sets of twenty nobody begins with twelve.
  // Whoever went beyond the range isn't sent far back into it.
  const lost = last.fewestReps > high ? LOST_REPS : MOST_REPS_LOST;
  // Who is to leave many each week has left far more than that before such a step.
  const least = isAlwaysCareful(demand) ? FEWEST_REPS_WITHOUT_STRAIN : FEWEST_REPS;
  const toldReps = next.repsFrom(withSpare(asTold(last), targetRir).fewestReps);
  const fewest = reps >= low - 1 ? clamp(toldReps - lost, low, high) : Math.max(Math.min(low, least), reps);
  const most = fewest < low ? fewest + EXTRA_REPS : high;
  if (next.repsBefore === high || isSure) {
    const args = { reps: clamp(reps, fewest, high) };
    return {
      kg: next.kg,
      repRange: [fewest, most],
      reason: { code: 'LOAD_STEP_FROM_ESTIMATED_MAX', args },
    };
  }
  // A heavy day is there for the next load, as soon as it goes often enough.
  const isDue = dose.repDay === 'heavy' && reps >= low;
  if (!isDue && !hasReached(shown, next.repsBefore)) {
    // Whose first set left more doesn't stop at the very rep that the step waits for, unless they are to.
    const isOpen =
      (last.firstRir ?? 0) > targetRir &&
      !dose.repDay &&
      !isAlwaysCareful(demand) &&
      !staysEasy(exercise, today);
    const beforeStep = isOpen ? Math.min(MOST_REPS, next.repsBefore + NARROWEST_RANGE) : next.repsBefore;
    return sameLoad(lift, [low, dose.repDay && isKnown ? high : beforeStep], forMoreReps);
  }
  return { kg: next.kg, repRange: [fewest, most], reason: { code: 'LOAD_STEP_AFTER_EXTRA_REPS' } };
}

/** What works a sore area gets heavier only where it was easy, whatever pace the user has chosen. */
const policyFor = (exercise: ExerciseRecord, today: Today, { formula }: Demand): ProgressionPolicy =>
  progressionPolicy(staysEasy(exercise, today) ? { ...formula, progressionPace: 'conservative' } : formula);

const HELD: ReasonToken = { code: 'LOAD_HELD_FOR_REP_PROGRESSION' };
const FROM_HISTORY: ReasonToken = { code: 'LOAD_FROM_OWN_HISTORY' };

const daysBetween = (atMs: number, { now }: Today): number => (Date.parse(now) - atMs) / MS_PER_DAY;

/** Days in which the strength for an exercise may have faded. */
function restDaysBefore(exercise: ExerciseRecord, lastMs: number, today: Today): number {
  const daysAgo = daysBetween(lastMs, today);
  return daysAgo > BREAK_DAYS ? longestRestDays(exercise, lastMs, today) : daysAgo;
}

/** Whether the place has nothing lighter. */
function hasNothingLess({ exercise, today, sessions: [last] }: Lift): boolean {
  const lighterKg = loadAtHand(last.kg * 0.99, exercise, today, 'down');
  return !isAssisted(exercise) && (lighterKg >= last.kg || lighterKg < emptyBarKg(exercise, today.equipment));
}

/** Whether what is lighter has been outgrown, or would be as far above the range as this load is below it. */
function hasNoUseForLess(lift: Lift): boolean {
  const { exercise, dose, today, demand, sessions } = lift;
  if (isAssisted(exercise)) return false;
  const [last] = sessions;
  // Of reps that left too little fewer would have gone.
  const reps = repsWithReserve({ ...last, fewestReps: last.firstReps }, dose.targetRir, demand);
  const [, high] = dose.repRange;
  const lighterKg = loadAtHand(last.kg * 0.99, exercise, today, 'down');
  const before = sessions.find(({ kg }) => kg !== last.kg);
  return (
    hasNothingLess(lift) ||
    (before !== undefined && before.kg < last.kg && hasReached(before, high)) ||
    repsAtLoad(loadRatio(last.kg, lighterKg, exercise), reps, dose.targetRir) > high
  );
}

const isAssisted = ({ loadSemantics }: ExerciseRecord): boolean => loadSemantics === 'assistance';

/** A share of a load, or the last one on the way there that isn't much lighter; this may be the load itself. */
function easedKg(kg: number, share: number, exercise: ExerciseRecord, today: Today, mostOff: number): number {
  const lighterKg = lighterLoad(kg, share, exercise, today);
  if (Math.abs(1 - lighterKg / kg) <= mostOff) return lighterKg;
  return isAssisted(exercise)
    ? Math.max(kg, loadAtHand((1 + mostOff) * kg, exercise, today, 'down'))
    : Math.min(kg, loadAtHand((1 - mostOff) * kg, exercise, today, 'up'));
}

/** The load nearest to a share of another; where the steps are big, rather one too light than one too heavy. */
function lighterLoad(
  kg: number,
  share: number,
  exercise: ExerciseRecord,
  today: Today,
  mostAbove = MOST_ABOVE,
): number {
  if (isAssisted(exercise)) return loadAtHand(kg / share, exercise, today, 'up');
  const nearestKg = loadAtHand(kg * share, exercise, today);
  return nearestKg <= kg * share * (1 + mostAbove)
    ? Math.min(kg, nearestKg)
    : Math.min(kg, loadAtHand(kg * share, exercise, today, 'down'));
}

import {
  groupBy,
  MS_PER_DAY,
  remembered,
  resolveTrainingStyle,
  type SetEvent,
  type TrainingProfile,
} from '@velmo/contracts';
import {
  calisthenicsLadder,
  type ExerciseRecord,
  exerciseById,
  isUnloaded,
  type LadderPlace,
  type LadderStep,
  ladderStepOf,
  leansOnWall,
  type MovementPattern,
} from '@velmo/exercise-catalog';
import {
  activeProgramAdjustments,
  isRushed,
  olderAdult,
  performedSets,
  rirInCare,
  setRir,
  stageOfWorkedArea,
} from '@velmo/training-engine';
import type { PlanningRequest } from '../planning-request';
import { didAllAsked } from '../usual-pace';
import { bodyKgOf, mostPressedKg, tooHeavyIds } from './too-heavy';

type Log = Pick<PlanningRequest, 'bodyweightKg' | 'events' | 'now' | 'profile' | 'workouts'>;
type Session = {
  readonly atMs: number;
  readonly reps: readonly number[];
  /** Reps that were left in each set, beyond what a working set leaves; 0 where nothing was told. */
  readonly spare: number;
  /** Whether the user told that it was hard, or that not another rep would have gone; null where they told nothing. */
  readonly wasHard: boolean | null;
  /** Whether each set had all the reps that were asked for, few as they may be. */
  readonly hasDoneAll: boolean;
};
/** The sessions with each exercise, the latest first; never empty. */
type Sessions = ReadonlyMap<string, readonly Session[]>;

const SESSIONS_TO_JUDGE = 2;
const FEWEST_REPS = 6;
/** One session with fewer is enough to tell. */
export const HOPELESS_REPS = 4;
const FEWEST_REPS_TO_GROW = 4;
const MANY_REPS = 20;
/** By then it is worth another try. */
const REMEMBERED_DAYS = 84;
/**
 * Until then nobody has become so much stronger, whatever they do with an easier form. Where that is another movement it tells
 * little, and each rep that was missing takes as long.
 */
export const RETRY_DAYS = 21;
/** Beyond what a working set leaves: the most that can be told. */
const SPARE_OF_EASY = 3;

/**
 * What the user did only a few times in each of the last sessions. Where the load can't be made lighter, it is too hard.
 * Of what has easier forms the first session tells it, and it stays so until one of them has made the user strong enough.
 */
export const tooHardIds = remembered((log: Log): ReadonlySet<string> => {
  const sessions = sessionsOf(log);
  const nowMs = Date.parse(log.now);
  const sinceMs = nowMs - REMEMBERED_DAYS * MS_PER_DAY;
  const isTooHard = (id: string, done: readonly Session[]): boolean => {
    const [last] = done;
    const place = ladderStepOf(id);
    const easier = place && last && easierSince(place, last.atMs, sessions);
    if (!last || EASIEST.includes(id) || (last.atMs < sinceMs && !easier)) return false;
    if (place && isCounted(place.step)) {
      // From hands on a bench the way to whole push-ups leads over those on the knees.
      const isNext = easier !== undefined && (place.ladder.id !== 'push' || easier.index === place.index - 1);
      const isReady = isNext && Math.min(...easier.reps) >= easier.exit;
      // A few reps train more than ever more of what has become easy.
      const fewest = isReady ? FEWEST_REPS_TO_GROW : FEWEST_REPS;
      // In an easy week four pull-ups are as many as were asked for.
      const isFar = ({ reps, spare, hasDoneAll, wasHard }: Session) =>
        !(hasDoneAll && place.ladder.id === 'pull') &&
        // A row is no further than the last rep of it.
        Math.max(...reps) + spare - Number(wasHard === true && place.ladder.id === 'row') <
          Math.min(fewest, fewestToGoOn(place));
      // A bad day after a good one tells nothing yet.
      const before = done.slice(1, 2).filter(({ atMs }) => last.atMs - atMs < RETRY_DAYS * MS_PER_DAY);
      // Nor does anybody know how much a band helps.
      const easierForm = exerciseById(easier?.exerciseId ?? '');
      const isSameMovement =
        easierForm?.pattern === exerciseById(id)?.pattern && easierForm?.loadSemantics !== 'band';
      const missing = fewest - Math.max(...last.reps);
      // Nor does anybody wait for long who is a rep short, and finds the easier form far too easy.
      const isNear = easier !== undefined && easier.spare >= SPARE_OF_EASY && missing <= 1;
      const times = isSameMovement ? (isNear ? 0.5 : 1) : Math.max(1, missing);
      const hasGrown = isReady && nowMs - last.atMs >= times * RETRY_DAYS * MS_PER_DAY;
      return [last, ...before].every(isFar) && !hasGrown;
    }
    const isHopeless = Math.max(...last.reps) < HOPELESS_REPS;
    // Whoever was asked for five, and did them with some left, can go on with them.
    const isTooFew = ({ reps, hasDoneAll, wasHard }: Session) =>
      Math.max(...reps) < FEWEST_REPS && !(hasDoneAll && wasHard === false);
    const isBeyond =
      isHopeless || (done.length >= SESSIONS_TO_JUDGE && done.slice(0, SESSIONS_TO_JUDGE).every(isTooFew));
    if (!isBeyond) return false;
    // Each time that it fails again it waits for longer.
    const timesFailed = done.findIndex((session) => !isTooFew(session));
    const waited = (nowMs - last.atMs) / (RETRY_DAYS * MS_PER_DAY);
    const hasWaited = waited >= (timesFailed < 0 ? done.length : timesFailed);
    return !(hasWaited && isEasyWithoutWeight(id, last.atMs, sessions));
  };
  const tooHard = new Set([...sessions].flatMap(([id, done]) => (isTooHard(id, done) ? [id] : [])));
  const lowered = sessions.get('negative_pullup')?.[0]?.reps;
  // Who can't lower themselves often yet needs no other grip, nor does anybody go without the band who hardly goes up with it.
  const isBeforePullUp =
    tooHard.has('band_assisted_pullup') ||
    (lowered !== undefined && Math.min(...lowered) < (ladderStepOf('negative_pullup')?.step.exit ?? 0));
  const isTooHeavyFor = (ids: readonly string[]) =>
    ids.some((id) => tooHard.has(id)) ||
    (ids.includes('pullup') && isBeforePullUp && !ids.some((id) => sessions.has(id)));
  const untried = AS_HEAVY.filter(isTooHeavyFor)
    .flat()
    .filter((id) => !sessions.has(id));
  return new Set([...tooHard, ...untried, ...stepsAboveHard(sessions)]);
});

/** Who does fewer of a step is too weak for it yet. */
export const fewestToGoOn = ({ step }: LadderPlace): number => Math.min(FEWEST_REPS, step.target[0]);

/** What comes after a step that was hard when the user last told of it, before it went often enough; `tooEarlyIds` knows more of push-ups. */
function stepsAboveHard(sessions: Sessions): readonly string[] {
  return [...sessions].flatMap(([id, done]) => {
    const place = ladderStepOf(id);
    const wasHard = done.find((session) => session.wasHard !== null)?.wasHard;
    if (!wasHard || !place || place.ladder.id === 'push' || !isCounted(place.step)) return [];
    if (Math.min(...(done[0]?.reps ?? [])) >= place.step.exit) return [];
    const above = place.ladder.steps.slice(place.index + 1);
    const wentWell = ({ exerciseId: each, target }: LadderStep) =>
      Math.min(...(sessions.get(each)?.[0]?.reps ?? [0])) >= target[0];
    return above.some(wentWell) ? [] : above.map(({ exerciseId }) => exerciseId);
  });
}

/** There is nothing easier to do instead; who stands straighter in the rings rows less of themselves. */
const EASIEST: readonly string[] = ['wall_pushup', 'assisted_squat', 'glute_bridge', 'ring_row'];

/** Another grip makes nobody's body lighter, nor does another angle. */
const AS_HEAVY: readonly (readonly string[])[] = [
  ['chin_up', 'pullup', 'wide_grip_pullup', 'weighted_pullup'],
  ['pushup', 'pike_pushup'],
  // Whose lightest dumbbells are too heavy for one raise has none for another.
  ['db_lateral_raise', 'rear_delt_fly', 'db_front_raise'],
  ['db_curl', 'hammer_curl', 'incline_db_curl', 'concentration_curl'],
  ['single_db_row', 'dataset_0292', 'dataset_0541', 'db_bent_over_row', 'chest_supported_row'],
  ['db_split_squat', 'db_step_up', 'db_walking_lunge'],
];

/** The exercises that are too heavy for whom one of them is. */
export const asHeavyAs = (id: string): readonly string[] => AS_HEAVY.find((ids) => ids.includes(id)) ?? [id];

/** After so many sessions a coach teaches the bar to who wants to get strong, whose sets are never long; a box is full of bars. */
const sessionsBeforeBar = (profile: TrainingProfile): number => {
  if (resolveTrainingStyle(profile) === 'crossfit') return 2;
  return profile.goal === 'strength' ? 4 : Number.POSITIVE_INFINITY;
};

/**
 * The movements that the user has done so often that they are ready for a harder form, unless they have
 * failed on one.
 */
export const masteredPatterns = remembered((log: Log): ReadonlySet<MovementPattern | undefined> => {
  const isFull = ({ reps }: Session) => Math.min(...reps) >= MANY_REPS;
  const sessionsToLearn = sessionsBeforeBar(log.profile);
  // Once is enough: after it each rep is slower, so that there are fewer again.
  const mastered = [...sessionsOf(log)].flatMap(([id, done]) =>
    done.some(isFull) || done.length >= sessionsToLearn ? [id] : [],
  );
  const patternsOf = (ids: Iterable<string>) => new Set([...ids].map((id) => exerciseById(id)?.pattern));
  const tooHard = patternsOf(tooHardIds(log));
  return new Set([...patternsOf(mastered)].filter((pattern) => !tooHard.has(pattern)));
});

/** So many sessions with a hand on the wall or a chair come before free squats. */
const SESSIONS_HOLDING_ON = 6;
/** So many sessions with bridges on both legs come before those on one. */
const SESSIONS_ON_BOTH_LEGS = 2;
const SESSIONS_OF_HINGES = 4;

/**
 * What comes only after an easier form has gone well. Push-ups: for who begins all from those on the knees on, since many can't
 * do one yet, unless what they press tells that they can, and for who begins late all but those at the wall; from sixty on only who has trained for years begins with the
 * plain ones. Squats: for who begins late, for weak bones, and as long as sore legs have to calm down, all but those with
 * something to hold on to. Bridges: for who begins all but those on both legs. Pull-ups: for who has told that they can't do one
 * all whole ones. Rows: for who begins all but those standing, where the place has something for them.
 */
const tooEarlyIds = remembered((log: Log): ReadonlySet<string> => {
  const { profile, now } = log;
  const sessions = sessionsOf(log);
  const isBeginner = profile.experience === 'beginner';
  const isOlder = olderAdult(profile, now);
  const isLate = isOlder && isBeginner;
  const isDone = ({ exerciseId }: LadderStep) => sessions.has(exerciseId);
  const wentWell = ({ exerciseId, exit }: LadderStep) =>
    (sessions.get(exerciseId) ?? []).slice(0, 1).some((last) => isFilled(last, exit));
  const pushUps = calisthenicsLadder('push')?.steps ?? [];
  const usual = pushUps.findIndex(({ exerciseId }) => exerciseId === 'pushup');
  const isUnsure = isBeginner && !presses(SHARE_PRESSED.beforePushUps, log);
  const fromPlain = isUnsure ? 2 : Number(isOlder && profile.experience !== 'advanced');
  const first = isLate ? 0 : usual - fromPlain;
  const [held, ...free] = calisthenicsLadder('squat')?.steps ?? [];
  const isHeldWell = (sessions.get(held?.exerciseId ?? '') ?? []).length >= SESSIONS_HOLDING_ON;
  const squat = exerciseById('bodyweight_squat');
  const isCalming = squat !== undefined && stageOfWorkedArea(squat, profile) === 1;
  const needsHold = (isLate || profile.adaptiveLimits?.osteoporosis === true) && !free.some(isDone);
  const squats = isCalming || (needsHold && !isHeldWell) ? free : [];
  const tooEarly = pushUps.filter(
    (_, place) =>
      place > first &&
      !pushUps.slice(place).some(isDone) &&
      !pushUps.slice(isUnsure ? place - 1 : first, place).some(wentWell),
  );
  const bridges = calisthenicsLadder('hinge')?.steps ?? [];
  const [onBothLegs, ...onOneLeg] = bridges;
  const isUsedToThem = (sessions.get(onBothLegs?.exerciseId ?? '') ?? []).length >= SESSIONS_ON_BOTH_LEGS;
  // Who stands on one leg with a weight in the hand is past them, and so is who has hinged with one for weeks.
  const isOnWay =
    onOneLeg.some(isDone) ||
    Object.keys(WITHOUT_WEIGHTS).some((id) => sessions.has(id)) ||
    [...sessions].some(
      ([id, done]) => exerciseById(id)?.pattern === 'hinge' && done.length >= SESSIONS_OF_HINGES,
    );
  const firstBridges = isBeginner && !isOnWay && !isUsedToThem ? onOneLeg : [];
  const pullUps = calisthenicsLadder('pull')?.steps ?? [];
  const firstWhole = pullUps.findIndex(({ exerciseId }) => exerciseId === 'chin_up');
  const whole = pullUps.slice(firstWhole);
  const cantPullUp = profile.crossfit?.skills?.includes('pull_up') === false && !whole.some(isDone);
  const firstPullUps = cantPullUp && !pullUps.slice(0, firstWhole).some(wentWell) ? whole : [];
  const rows = calisthenicsLadder('row')?.steps ?? [];
  const firstLying = rows.findIndex(({ exerciseId }) => exerciseId === 'inverted_row');
  const isReadyToLie = rows.slice(firstLying).some(isDone) || rows.slice(0, firstLying).some(wentWell);
  const firstRows = isBeginner && !isReadyToLie ? rows.slice(firstLying) : [];
  return new Set(
    [...tooEarly, ...squats, ...firstBridges, ...firstPullUps, ...firstRows].map(
      ({ exerciseId }) => exerciseId,
    ),
  );
});

const REPS_BEFORE_PIKE = 10;
/** Of one's own weight: who presses that once from a bench does a set of push-ups, or as many as come before those with the hips up. */
const SHARE_PRESSED = { beforePushUps: 0.75, beforePike: 0.8 };
const presses = (share: number, log: Log): boolean => (mostPressedKg(log) ?? 0) >= share * bodyKgOf(log);

/** Whether push-ups go often enough for those with the hips up, which put far more weight on the shoulders. */
export const isReadyForPike = remembered((log: Log): boolean => {
  const steps = calisthenicsLadder('push')?.steps ?? [];
  const full = steps.slice(steps.findIndex(({ exerciseId }) => exerciseId === 'pushup'));
  const most = full.flatMap(({ exerciseId }) =>
    (sessionsOf(log).get(exerciseId) ?? []).flatMap(({ reps }) => reps),
  );
  const isTrusted =
    most.length === 0 && (log.profile.experience === 'advanced' || presses(SHARE_PRESSED.beforePike, log));
  return isTrusted || Math.max(0, ...most) >= REPS_BEFORE_PIKE;
});

export type OtherForms = {
  readonly exerciseId: string;
  readonly isTooHard: boolean;
  /** The nearest first. */
  readonly formIds: readonly string[];
};

/**
 * Of what the user does with their own weight, the easier forms where it is too hard, and the harder ones where it has become
 * easy. Plans leave many of them out for all others.
 */
export const otherForms = remembered((log: Log): readonly OtherForms[] => {
  const sessions = sessionsOf(log);
  const told = activeProgramAdjustments(log.profile, log.now)
    .filter(({ reason }) => reason === 'tooHard')
    .flatMap(({ exerciseIds }) => exerciseIds);
  const tooHard = new Set([...tooHardIds(log), ...tooEarlyIds(log), ...tooHeavyIds(log), ...told]);
  return [...new Set([...sessions.keys(), ...tooHard])].flatMap((exerciseId) => {
    const place = ladderStepOf(WITHOUT_WEIGHTS[exerciseId] ?? exerciseId);
    const isTooHard = tooHard.has(exerciseId);
    const done = sessions.get(exerciseId) ?? [];
    const reps = done[0]?.reps ?? [0];
    const most = place && (exerciseId in WITHOUT_WEIGHTS ? MANY_REPS : repsToMoveOn(place));
    if (!place || (!isTooHard && !hasOutgrown(done, place, most))) return [];
    const steps = (isTooHard ? stepsBelow(place) : place.ladder.steps.slice(place.index + 1))
      .filter(({ exerciseId: id, type, weighted }) => {
        const isCountable = type === 'reps' || (type === 'eccentric' && !isTooHard);
        return isCountable && !(weighted && isTooHard) && !NO_WAY_UP.includes(id);
      })
      .map((step) => step.exerciseId);
    // On the way up only a step that the place has no kit for is skipped, and what is still too hard ends it.
    const end = isTooHard ? -1 : steps.findIndex((id) => tooHard.has(id));
    const near = (end < 0 ? steps : steps.slice(0, end)).filter((id) => !tooHard.has(id));
    // Who fails at the first push-up or two would fail at the next easier form as well.
    const hasFailed = isTooHard && sessions.has(exerciseId) && Math.max(...reps) <= FAILED_REPS;
    const isFar = hasFailed && place.ladder.id === 'push' && near.length > 1;
    return [{ exerciseId, isTooHard, formIds: isFar ? near.slice(1) : near }];
  });
});

/** What leads on to the next steps of a ladder too, once the only weights that there are have become light. */
const WITHOUT_WEIGHTS: Readonly<Record<string, string>> = {
  single_leg_rdl: 'bodyweight_single_leg_rdl',
  wger_1641: 'bodyweight_single_leg_rdl',
};

/**
 * One moves hardly anything, one pushes the shoulders far back, and one tears the hamstrings of who has only lowered
 * themselves: outside of a ladder they stand in for nothing.
 */
const NO_WAY_UP = ['scapular_pullup', 'bench_dip', 'nordic_curl'];

const isCounted = ({ type }: LadderPlace['step']): boolean => type === 'reps' || type === 'eccentric';

/**
 * Who comes down slowly or with the help of a band goes on to the whole movement as soon as that goes well, and so does who
 * has come to a form by way of an easier one. What plans give to everybody gets its twenty reps.
 */
const repsToMoveOn = ({ step }: LadderPlace): number => {
  const exercise = exerciseById(step.exerciseId);
  const isOnTheWay = exercise?.loadSemantics === 'band' || exercise?.autoPlan === false;
  return step.type === 'eccentric' || isOnTheWay ? step.exit : MANY_REPS;
};

/** Later sets lose a rep or two to the first. */
function hasOutgrown(done: readonly Session[], place: LadderPlace, most = repsToMoveOn(place)): boolean {
  const times = place.step.type === 'eccentric' ? SESSIONS_ON_WAY_DOWN : 1;
  return done.length >= times && done.slice(0, times).every((session) => isFilled(session, most));
}

const isFilled = ({ reps }: Session, most: number): boolean =>
  Math.max(...reps) >= most && Math.min(...reps) >= most - REPS_LOST;
const REPS_LOST = 2;
/** The way down goes well on the first day, and makes nobody strong enough for the way up before some weeks of it. */
const SESSIONS_ON_WAY_DOWN = 4;

const stepsBelow = ({ ladder, index }: LadderPlace) => ladder.steps.slice(0, index).reverse();

/** Whether the same movement without any weight has become easy since: nothing but the weight makes it any harder. */
function isEasyWithoutWeight(exerciseId: string, sinceMs: number, sessions: Sessions): boolean {
  const exercise = exerciseById(exerciseId);
  if (!exercise || isUnloaded(exercise)) return false;
  const isSameMovement = (other: ExerciseRecord | undefined) =>
    other !== undefined &&
    isUnloaded(other) &&
    !leansOnWall(other) &&
    other.pattern === exercise.pattern &&
    other.unilateral === exercise.unilateral;
  return [...sessions].some(
    ([id, [last]]) =>
      last !== undefined &&
      last.atMs > sinceMs &&
      (last.spare >= SPARE_OF_EASY || isFilled(last, MANY_REPS)) &&
      isSameMovement(exerciseById(id)),
  );
}

/** The hardest of the easier forms that was done since, as it went last. */
function easierSince(place: LadderPlace, sinceMs: number, sessions: Sessions) {
  return stepsBelow(place).flatMap(({ exerciseId, exit }, below) => {
    const [last] = sessions.get(exerciseId) ?? [];
    return last && last.atMs > sinceMs ? [{ ...last, exerciseId, exit, index: place.index - 1 - below }] : [];
  })[0];
}

/** Reps that a sore area couldn't do without strain don't count. */
function easyReps({ exerciseId, reps, rir }: SetEvent, log: Log): number[] {
  if (reps === null) return [];
  const exercise = exerciseById(exerciseId);
  const missingRir = exercise && rir !== null ? rirInCare(exercise, log) - rir : 0;
  return [reps - Math.max(0, missingRir)];
}

const USUAL_RIR = 2;

const sessionsOf = remembered((log: Log): Sessions => {
  const { events, now, workouts } = log;
  const done = performedSets(events, now).filter((set) => set.kind === 'working' && set.reps !== null);
  const byExercise = [...groupBy(done, ({ exerciseId }) => exerciseId)].map(([id, sets]) => {
    const sessions = [...groupBy(sets, ({ sessionId }) => sessionId).values()]
      .reverse()
      .filter((session) => isTelling(session, workouts));
    return [
      id,
      sessions.map((session) => ({
        atMs: Date.parse(session[0]?.occurredAtUtc ?? ''),
        reps: session.flatMap((set) => easyReps(set, log)),
        spare: Math.max(0, Math.min(...session.map((set) => setRir(set) ?? 0)) - USUAL_RIR),
        wasHard: session.some((set) => setRir(set) !== null)
          ? session.some((set) => set.effortLabel === 'hard' || setRir(set) === 0)
          : null,
        hasDoneAll: session.every((set) => didAllAsked(set, workouts)),
      })),
    ] as const;
  });
  return new Map(byExercise.filter(([, sessions]) => sessions.length > 0));
});

const SELDOM_SO_FEW: readonly string[] = ['push', 'pull'];
const FAILED_REPS = 2;

/** Rounds for time ask for fewer reps than one could do, but seldom for one or two push-ups. */
function isTelling(session: readonly SetEvent[], workouts: Log['workouts']): boolean {
  const [first] = session;
  const ladder = first && ladderStepOf(first.exerciseId)?.ladder.id;
  const hasFailed =
    SELDOM_SO_FEW.includes(ladder ?? '') &&
    Math.max(...session.map(({ reps }) => reps ?? 0)) <= FAILED_REPS &&
    !session.some((set) => didAllAsked(set, workouts));
  return hasFailed || !session.some(isRushed);
}

import { type MuscleId, onceEach } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { isBigLift, mainMuscle, TRUNK_MUSCLES } from '@velmo/training-engine';
import type { Today } from '../today';
import { isTooEasyForLegs } from './choice/by-level';
import { choiceOf } from './choice/choice';
import type { Demand } from './demand';
import { type Dose, doseOf, doseSeconds, FEWEST_SETS } from './dose';
import type { Suitability } from './exercise-choice';
import { isAlwaysCareful } from './heavier-load';
import { isBarOffFloor, isBentOverRow, isHipThrust, isWeighed, kindOf } from './lift-kinds';
import { withOwnTime } from './loaded-block';
import type { MuscleNeed } from './muscle-need';
import { FOCUS_MUSCLES, nextMuscle } from './next-muscle';
import { isNoWork, isOutgrown } from './outgrown';
import { type OwedToWeek, owedToWeek } from './owed-to-week';
import {
  fewestExercisesOf,
  hasSecondHour,
  isForFewer,
  LIGHT_SHARE,
  mostExercisesOf,
  mostFirstSets,
  mostSetsOf,
} from './person-limits';
import {
  exercisesFor,
  fallenBehind,
  isFor,
  isPillar,
  isPillarServed,
  isSamePillar,
  PULL,
  PUSH,
  pillarsLeft,
  turnsOf,
} from './pillars';
import { type PlannedLift, secondsOfPicks, setsPlanned } from './planned-lift';
import { type RoomInWeek, roomInWeek } from './room-in-week';
import { isShortSession, isVeryShortSession } from './short-sessions';
import { inTrainingOrder } from './training-order';
import { exercisesThisWeek, ownSetsThisWeek } from './week-of-sets';
import { chosenLifts, isBesideBigLift } from './wishes';

const USUAL_SETS = 3;
const HALF_A_SET = 0.5;
/** Of a muscle's week. */
const MORE_FOR_SIZE = 1.3;
const OWN_SHARE_OF_ARMS = 0.8;
const SPARE_SHARE = 0.15;
const SHARE_FOR_FIRST = 0.1;
/** Of the time: five sets of raises, one arm after the other, would take a third of an hour. */
const MOST_FOR_SMALL = 0.25;
const MOST_FOR_ONLY_SQUAT = 0.4;
const POINTS_OF_EMPTY_WORK = -2.5;
/** In sets of a week. */
const MOST_PRESSES_PER_PULL = 1.4;

/** What a session is put together from. */
export type SessionToFill = {
  readonly today: Today;
  readonly demand: Demand;
  readonly suitability: Suitability;
  readonly needs: readonly MuscleNeed[];
  /** Of muscles that are mostly trained on other days. */
  readonly needsForSpareTime?: readonly MuscleNeed[];
  /** Those to choose from. */
  readonly lifts: readonly ExerciseRecord[];
  readonly seconds: number;
  /** What it holds already. */
  readonly planned?: readonly PlannedLift[];
  /** What was chosen for it before from other exercises, and may get more sets or fewer beside these. */
  readonly begun?: readonly PlannedLift[];
};

/**
 * Exercise after exercise for the muscle that needs it most, beside those already planned, until the time is full or the
 * muscles have had their week; out of the exercises that are open.
 */
export function fillSession(toFill: SessionToFill): readonly PlannedLift[] {
  if (toFill.demand.fewerSets === 0) return filled(toFill);
  // Two sets of each leave time for another exercise, but a day that is to be easier has none that it wouldn't have anyway.
  const usual = filled({ ...toFill, demand: withAllSets(toFill.demand) });
  const lifts = toFill.lifts.filter((each) => usual.some(({ exercise }) => exercise === each));
  return filled({ ...toFill, lifts });
}

const withAllSets = onceEach((demand: Demand): Demand => ({ ...demand, fewerSets: 0 }));

function filled(toFill: SessionToFill): readonly PlannedLift[] {
  const picks = withTimeForAll(toFill);
  const others = toFill.lifts.filter((each) => !isBentOverRow(each));
  // A back that pulls a bar off the floor holds up no heavy row beside it.
  const isBackSpent =
    picks.some(({ exercise }) => isBarOffFloor(exercise)) &&
    picks.some(
      ({ exercise }) => isBentOverRow(exercise) && others.some((each) => isRow(each) && isWeighed(each)),
    );
  return isBackSpent ? withTimeForAll({ ...toFill, lifts: others }) : picks;
}

function withTimeForAll(toFill: SessionToFill): readonly PlannedLift[] {
  const session = new SessionUnderWork(toFill);
  session.fill();
  if (!session.isLacking) return session.picks;
  if (!isVeryShortSession(toFill.today.profile.durationMinutes)) {
    // Both arms at once leave the time of one for the legs.
    const quicker = new SessionUnderWork({ ...toFill, lifts: toFill.lifts.filter(isQuickPress) });
    quicker.fill();
    return quicker.isLacking ? session.picks : quicker.picks;
  }
  // In the shortest sessions another exercise is worth more than one leg after the other, if it is work at all.
  const choice = choiceOf(toFill.today, toFill.demand);
  const lifts = toFill.lifts.filter((each) => !isTooEasyForLegs(each, choice));
  const filledFrom = (some: readonly ExerciseRecord[]) => {
    const other = new SessionUnderWork({ ...toFill, lifts: some });
    other.fill();
    return other.picks;
  };
  const onBothLegs = filledFrom(lifts.filter(isOnBothLegs));
  if (onBothLegs.length <= session.picks.length) return session.picks;
  // Nor are more exercises worth a workout without any for the legs, which then have their turn one by one.
  return hasLegWork(onBothLegs) || !hasLegWork(session.picks) ? onBothLegs : filledFrom(lifts);
}

const isQuickPress = ({ pattern, unilateral }: ExerciseRecord): boolean =>
  !unilateral || (pattern !== 'horizontal_push' && pattern !== 'vertical_push');

const LEGS: readonly MuscleId[] = ['quadriceps', 'hamstrings', 'glutes'];
export const hasLegWork = (picks: readonly PlannedLift[]): boolean =>
  picks.some(({ exercise }) => isFor(LEGS, exercise));

const isOnBothLegs = ({ demands, unilateral }: ExerciseRecord): boolean =>
  !unilateral || !demands.includes('legWork');

class SessionUnderWork {
  picks: readonly PlannedLift[];
  readonly #session: Required<SessionToFill>;
  /** What the muscles still lack, what their week has room for, and the time for both. */
  readonly #owed: OwedToWeek;
  readonly #room: RoomInWeek;
  readonly #seconds: number;
  readonly #isFocusDay: boolean;
  /** Sets that are left out for a reason aren't made up for by more exercises. */
  readonly #isLight: boolean;
  /** Of all picks, before the program's share. */
  #usualSets = 0;
  /** Muscles whose exercise would take longer than there is time. */
  readonly #squeezedOut = new Set<MuscleId>();

  constructor(toFill: SessionToFill) {
    const { today, demand, needs, needsForSpareTime = [], seconds, planned = [], begun = [] } = toFill;
    this.#session = { ...toFill, needsForSpareTime, planned, begun };
    this.picks = begun;
    this.#isLight = demand.fewerSets > 0;
    this.#isFocusDay = needs.length <= FOCUS_MUSCLES;
    this.#owed = owedToWeek(needs, today);
    this.#room = roomInWeek(today, planned, this.#isFocusDay);
    this.#seconds = seconds * Math.min(1, demand.volume) * (this.#isLight ? LIGHT_SHARE : 1);
  }

  get isThin(): boolean {
    return this.#soFar.length < fewestExercisesOf(this.#session.today);
  }

  /** Whether there was no time for something that each session stands on. */
  get isLacking(): boolean {
    return this.isThin || pillarsLeft(this.#session.needs, this.#soFar).length > 0;
  }

  get #soFar(): readonly PlannedLift[] {
    return [...this.#session.planned, ...this.picks];
  }

  fill(): void {
    const { needs } = this.#session;
    // A day for the back alone has time for two rows, which a day for all of the body hasn't.
    const isBackDay =
      needs.some(({ muscleId }) => PULL.includes(muscleId)) && pillarsLeft(needs, []).length === 1;
    this.#addExercises(
      (need) => this.#owed.isOpen(need, this.#soFar) || (PULL.includes(need.muscleId) && this.#isPullOwed),
      1,
      isBackDay ? 2 : 1,
    );
    this.#addExercises(() => this.isThin);
    // Better a second row than a workout of two exercises.
    this.#addExercises(() => this.isThin, 2, 2);
    // Or the trunk and the calves of other days, where the place has no more for this one.
    this.#addExercises(() => this.isThin, 1, 1, this.#session.needsForSpareTime);
    if (this.#isLight) return;
    this.#shareSets();
    // Muscles that have had their week still grow by some more, for who wants that and has much time left; first the arms, of which
    // rows and presses tell that they have had theirs.
    this.#addForArms();
    if (!this.#isForMore(SPARE_SHARE)) return;
    const isWorthMore = (need: MuscleNeed) =>
      this.#owed.missingSets(need, this.#soFar, MORE_FOR_SIZE) >= FEWEST_SETS;
    this.#addExercises(isWorthMore, 1, 2);
    // Once the back is full for the week, the trunk or the calves may still lack some: an exercise each.
    const isLeftOut = (need: MuscleNeed) => turnsOf(need.muscleId, this.#soFar) === 0 && isWorthMore(need);
    if (this.#isForMore(SPARE_SHARE)) this.#addExercises(isLeftOut, 1, 1, this.#session.needsForSpareTime);
  }

  /**
   * For arms that are to grow and have had few sets of their own this week, another exercise than on the days before: the first one
   * of the day wherever it fits, a second one where much time is left.
   */
  #addForArms(): void {
    const { today, demand, needs } = this.#session;
    const done = exercisesThisWeek(today);
    const lifts = this.#session.lifts.filter(({ id }) => !done.has(id));
    for (const need of needs) {
      const isFirst = turnsOf(need.muscleId, this.#soFar) === 0;
      const isOpen =
        need.state === 'fresh' &&
        this.#lacksOwnSets(need) &&
        this.#isForMore(isFirst ? SHARE_FOR_FIRST : SPARE_SHARE);
      const exercise = isOpen ? this.#exerciseFor(need, 2, 1, lifts) : undefined;
      if (
        exercise &&
        !this.#isEmptyWork(exercise, need) &&
        this.#soFar.length < mostExercisesOf(today, demand)
      ) {
        this.#add(exercise, need);
      }
    }
  }

  /** Whether arms that are to grow have had little but their part in rows and presses. */
  #lacksOwnSets(need: MuscleNeed): boolean {
    return need.isForSize && this.#ownSetsOf([need.muscleId]) < OWN_SHARE_OF_ARMS * need.weeklySets;
  }

  /**
   * The next set belongs to the lifts that the session stands on: nothing small has a third one before each of them has its own,
   * nor a fourth. Squats go first, unless they are ahead of the presses of the week, then a pull that isn't; what somebody wants more of is a set
   * ahead, and so is the only row against two presses. Of equals it is the one whose muscle has had the least of its week.
   */
  #shareSets(): void {
    const first = this.picks;
    const mains = this.#mainLifts();
    this.picks = first.map((lift) => withSets(lift, Math.min(0, FEWEST_SETS - lift.dose.sets)));
    const { today, demand } = this.#session;
    // Twenty easy ones don't.
    const squats = first.filter(
      ({ exercise }) =>
        mains.has(exercise) && exercise.pattern === 'squat' && !isOutgrown(exercise, today, demand),
    );
    const rankOf = ({ exercise, need }: PlannedLift) => {
      const isSquat = squats.some((squat) => squat.exercise === exercise);
      if (isSquat && this.#ownSetsOf(['quadriceps']) < this.#ownSetsOf(PUSH)) return -3;
      const isPullDue =
        mains.has(exercise) && isFor(PULL, exercise) && this.#ownSetsOf(PULL) < this.#ownSetsOf(PUSH);
      const isBig = need.isWished || isBigLift(exercise);
      return -Number(mains.has(exercise)) - Number(isBig) - Number(isPullDue) / 2;
    };
    const behind = fallenBehind(this.#soFar);
    // Nothing but its own presses makes a chest bigger, and most days have one: once each main lift has its sets, it has one more,
    // unless rows alone stand against it.
    const isPressOwed = (need: MuscleNeed): boolean =>
      today.profile.goal === 'hypertrophy' &&
      need.muscleId === 'chest' &&
      this.#isPulledDown &&
      this.#owed.missingSets(need, this.#soFar) > HALF_A_SET &&
      this.picks.every((each) => !mains.has(each.exercise) || each.dose.sets >= USUAL_SETS);
    const isAhead = ({ exercise, need }: PlannedLift) =>
      need.isWished || (mains.has(exercise) && (isFor(behind, exercise) || isPressOwed(need)));
    const orderOf = (lift: PlannedLift): readonly number[] => [
      lift.dose.sets - Number(isAhead(lift)) + Number(isToGiveWay(lift.exercise, lift.need, demand)),
      rankOf(lift),
      (lift.need.doneSets + setsPlanned(lift.need.muscleId, this.#soFar)) / lift.need.weeklySets,
    ];
    let open = [...this.picks];
    let mostSets = Number.POSITIVE_INFINITY;
    while (open.length > 0) {
      const { lift: next } = open
        .map((lift) => ({ lift, order: orderOf(lift) }))
        .reduce((best, each) => (isBefore(each.order, best.order) ? each : best));
      const more = withSets(next, 1);
      const seconds = secondsOfPicks([...this.picks, more]) - secondsOfPicks([next]);
      const others = open.filter((each) => each !== next);
      if (more.dose.sets > mostSets || !this.#isWorthSet(next, first)) open = others;
      else if (seconds > this.#seconds) {
        // Nor do the calves get what is too short for a squat, nor a press a fourth set while the row has two.
        open = others.filter((each) => rankOf(each) <= rankOf(next));
        mostSets = Math.min(mostSets, more.dose.sets);
      } else {
        this.picks = this.picks.map((each) => (each === next ? more : each));
        open = [...others, more];
      }
    }
  }

  /** The first exercise for each part that the session stands on; of two for the same part the one that will be done first. */
  #mainLifts(): ReadonlySet<ExerciseRecord> {
    const all = this.#soFar;
    const inOrder = inTrainingOrder(all);
    const isMain = ({ need }: PlannedLift, place: number) =>
      isPillar(need.muscleId) && pillarsLeft([need], all.slice(0, place)).length > 0;
    const firstFor = (main: PlannedLift) =>
      inOrder.find(({ need }) => isSamePillar(need.muscleId, main.need.muscleId)) ?? main;
    return new Set(all.filter(isMain).map((main) => firstFor(main).exercise));
  }

  /** Whether one more set has room in the week and, beyond those that the exercise had at first, does something. */
  #isWorthSet(lift: PlannedLift, first: readonly PlannedLift[]): boolean {
    const { today, demand } = this.#session;
    const { exercise, need } = lift;
    const { sets } = lift.dose;
    const atFirst = first.find((each) => each.exercise === exercise) ?? lift;
    const isLacking = () =>
      (this.#isFocusDay && sets === FEWEST_SETS) ||
      (sets < USUAL_SETS && this.#lacksOwnSets(need)) ||
      this.#owed.missingSets(need, this.#soFar) > HALF_A_SET;
    // Who begins has done enough with three, and a fourth set of presses would take from the next day's.
    const isDue = () =>
      (isBigLift(exercise) && (sets < USUAL_SETS || today.profile.experience !== 'beginner')) || isLacking();
    const isMore = () =>
      need.state === 'fresh' &&
      sets < mostSetsOf(atFirst, today, demand) &&
      isDue() &&
      (isBigLift(exercise) || this.#isSmallEnough(lift));
    // Against rows alone the second press stays short.
    const isSecond = this.#soFar.find((each) => isFor(PUSH, each.exercise))?.exercise !== exercise;
    const isForFew = isVeryShortSession(today.profile.durationMinutes) || (isSecond && !this.#isPulledDown);
    const usualSets = isForFew ? FEWEST_SETS : USUAL_SETS;
    const isTooMuch = sets >= usualSets && isFor(PUSH, exercise) && this.#isAheadOfPulls;
    return (
      (sets < atFirst.dose.sets || isMore()) && !isTooMuch && this.#room(exercise, need, this.picks) >= 1
    );
  }

  /** Whether the presses of this week, with today's, leave its pulls far behind, though the place has something to pull. */
  get #isAheadOfPulls(): boolean {
    const { today } = this.#session;
    if (!today.liftsOfWeek.some((each) => isBigLift(each) && isFor(PULL, each))) return false;
    const pulls = this.#ownSetsOf(PULL);
    return pulls > 0 && this.#ownSetsOf(PUSH) >= MOST_PRESSES_PER_PULL * pulls;
  }

  /** The sets of this week, with today's, that are there for some muscles themselves. */
  #ownSetsOf(muscles: readonly MuscleId[]): number {
    const done = ownSetsThisWeek(this.#session.today);
    return (
      muscles.reduce((total, id) => total + (done.get(id) ?? 0), 0) +
      this.#soFar.reduce((total, { exercise, dose }) => total + (isFor(muscles, exercise) ? dose.sets : 0), 0)
    );
  }

  /** Whether one more set of a small exercise takes neither much of the time nor makes more of them than a big lift has. */
  #isSmallEnough(lift: PlannedLift): boolean {
    const big = this.#soFar.filter(({ exercise }) => isBigLift(exercise)).map(({ dose }) => dose.sets);
    const { today } = this.#session;
    const isForMore = today.profile.goal === 'hypertrophy' && hasSecondHour(today);
    const most = Math.max(...big) + Number(isForMore);
    // A lunge that stands in for the squat of the day is no small thing.
    const isOnlySquat = lift.exercise.pattern === 'lunge' && this.#mainLifts().has(lift.exercise);
    const share = isOnlySquat ? MOST_FOR_ONLY_SQUAT : MOST_FOR_SMALL;
    return (
      (lift.need.isWished || big.length === 0 || lift.dose.sets < most) &&
      secondsOfPicks([withSets(lift, 1)]) <= share * this.#seconds
    );
  }

  /** Whether somebody wants to grow, and has more than a share of the time left for it. */
  #isForMore(share: number): boolean {
    const { today } = this.#session;
    const spare = this.#seconds - secondsOfPicks(this.#soFar);
    return today.profile.goal === 'hypertrophy' && !isForFewer(today) && spare > share * this.#seconds;
  }

  #addExercises(
    isInTurn: (need: MuscleNeed) => boolean,
    mostOfKind = 1,
    mostOfBig = 1,
    needs = this.#session.needs,
  ): void {
    const { today, demand } = this.#session;
    const isVeryShort = isVeryShortSession(today.profile.durationMinutes);
    const mostExercises = mostExercisesOf(today, demand);
    const passed = new Set<MuscleId>();
    while (this.#soFar.length < mostExercises) {
      const inTurn = needs.filter(
        (need) =>
          !passed.has(need.muscleId) &&
          this.#isWorthTime(need.muscleId) &&
          !this.#isPressTooMany(need) &&
          isInTurn(need),
      );
      const need = nextMuscle(inTurn, this.#soFar, this.#isFocusDay, isVeryShort, this.#isPullOwed);
      const isPillarNext = need !== undefined && pillarsLeft([need], this.#soFar).length > 0;
      if (!isPillarNext && this.#addChosen()) continue;
      if (!need) return;
      const exercise = this.#exerciseFor(need, mostOfKind, mostOfBig);
      if (!exercise || this.#isEmptyWork(exercise, need)) passed.add(need.muscleId);
      else if (!this.#add(exercise, need) && !this.#addQuickPress(need, mostOfKind, mostOfBig)) {
        passed.add(need.muscleId);
        this.#squeezedOut.add(need.muscleId);
      } else if (fallenBehind(this.#soFar) === PULL) {
        // One row was enough for one press; beside two there is room for another.
        for (const muscleId of PULL) passed.delete(muscleId);
      }
    }
  }

  /** What the user asked for by name comes after what the session stands on: of favourites one, of what is to be kept everything. */
  #addChosen(): boolean {
    const { today, needs, lifts } = this.#session;
    const isKept = ({ id }: ExerciseRecord) => today.profile.lockedExerciseIds?.includes(id) ?? false;
    const chosen = chosenLifts(today).filter((each) => lifts.includes(each));
    if (chosen.length === 0) return false;
    const hasFavourite = this.#soFar.some(({ exercise }) => chosen.includes(exercise) && !isKept(exercise));
    const open = hasFavourite ? chosen.filter(isKept) : chosen;
    return needs.some((need) => {
      const isOwn = (each: ExerciseRecord) => mainMuscle(each) === need.muscleId;
      const exercise = this.#exerciseFor(need, 2, 2, open.filter(isOwn));
      if (!exercise) return false;
      const isPressDue = isBesideBigLift(exercise, lifts) && turnsOf(need.muscleId, this.#soFar) === 0;
      const bigLifts = isPressDue ? lifts.filter((each) => isBigLift(each) && isOwn(each)) : [];
      return this.#add(this.#exerciseFor(need, 1, 1, bigLifts) ?? exercise, need);
    });
  }

  /** Where the time is too short for all that leads up to a bar, a chest is pressed with what needs less of it. */
  #addQuickPress(need: MuscleNeed, mostOfKind: number, mostOfBig: number): boolean {
    if (need.muscleId !== 'chest') return false;
    const others = this.#session.lifts.filter(({ loadSemantics }) => loadSemantics !== 'barTotal');
    const exercise = this.#exerciseFor(need, mostOfKind, mostOfBig, others);
    return exercise !== undefined && !this.#isEmptyWork(exercise, need) && this.#add(exercise, need);
  }

  /** Where rows are all that there is against presses, a third one waits for them. */
  #isPressTooMany({ muscleId, isWished }: MuscleNeed): boolean {
    const isThird = !isWished && PUSH.includes(muscleId) && exercisesFor(PUSH, this.#soFar) > 1;
    return isThird && !this.#isPulledDown && this.#isAheadOfPulls;
  }

  /**
   * On a day without legs a pulldown beside the row comes before a second press, even for a back that has had its week, until the
   * week has more pulls than presses.
   */
  get #isPullOwed(): boolean {
    const pulls = exercisesFor(PULL, this.#soFar);
    return (
      this.#isPulledDown &&
      !this.#session.needs.some(({ muscleId }) => muscleId === 'quadriceps') &&
      pulls < 2 &&
      pulls <= exercisesFor(PUSH, this.#soFar) &&
      this.#ownSetsOf(PULL) <= this.#ownSetsOf(PUSH)
    );
  }

  /** Where a squat no longer fits, its time is for more sets of the others rather than for calves. */
  #isWorthTime(muscleId: MuscleId): boolean {
    const owed = pillarsLeft(this.#session.needs, this.#soFar)
      .flat()
      .map((need) => need.muscleId);
    return !owed.some((id) => this.#squeezedOut.has(id)) || [...owed, ...TRUNK_MUSCLES].includes(muscleId);
  }

  #exerciseFor(
    need: MuscleNeed,
    mostOfKind: number,
    mostOfBig: number,
    lifts = this.#session.lifts,
  ): ExerciseRecord | undefined {
    const { suitability } = this.#session;
    const hasRoom = (each: ExerciseRecord) => this.#room(each, need, this.picks) >= FEWEST_SETS;
    // Where nothing can be pulled from above, a second row stands against the second press.
    const isPullBehind = PULL.includes(need.muscleId) && fallenBehind(this.#soFar).includes(need.muscleId);
    const most = isPullBehind ? 2 : mostOfBig;
    const best = (some: readonly ExerciseRecord[]) =>
      bestOf(some.filter(hasRoom), this.#soFar, suitability, need.isWished ? 2 : mostOfKind, most);
    const usual =
      (this.#isRowDue(need) && best(lifts.filter(isRow))) ||
      (this.#isCurlDue(need) && best(lifts.filter(isWeighedCurl))) ||
      best(liftsFor(need.muscleId, lifts));
    // A back that has hinged lately rests, while the legs curl or the hips thrust.
    const { today, demand } = this.#session;
    const isOutlasted = usual !== undefined && isOutgrown(usual, today, demand);
    const own =
      usual?.pattern === 'hinge' ? best([usual, ...lifts.filter(sparesBack(usual, isOutlasted))]) : usual;
    // After the hip thrust whoever wants more of their hips lunges, rather than thrust again.
    const isPoor = need.isWished && (!own || this.#isPoor(own, this.#soFar));
    // Nor does anybody who is always to leave many reps go on with kicks against a stack that have become easy.
    const isEasy = own?.loadSemantics === 'machineStack' && isAlwaysCareful(demand);
    const isSpent = isPoor || (isEasy && isPillar(need.muscleId) && isNoWork(own, today, demand));
    return (isSpent && best(lifts.filter((each) => trains(each, need.muscleId)))) || own;
  }

  /**
   * Rows come as often as pulldowns: the upper back has a part in so much else that by itself it would hardly ask for one. Where
   * nothing heavy is pulled from above, they come first.
   */
  #isRowDue({ muscleId, isWished }: MuscleNeed): boolean {
    return (
      muscleId === 'lats' &&
      !isWished &&
      (this.#ownSetsOf(['lats']) - this.#ownSetsOf(['upper_back']) > FEWEST_SETS || !this.#isPulledDown)
    );
  }

  /**
   * Squats and hinges work the glutes as well, while nothing but a leg curl does more for the back of the thighs after a hinge: it
   * comes before a hip thrust as long as these have had less of their week.
   */
  #isCurlDue({ muscleId, isWished }: MuscleNeed): boolean {
    const shareHad = (id: MuscleId) => {
      const need = this.#session.needs.find((each) => each.muscleId === id);
      return need ? (need.doneSets + setsPlanned(id, this.#soFar)) / need.weeklySets : 1;
    };
    return (
      muscleId === 'glutes' &&
      !isWished &&
      this.#soFar.some(({ exercise }) => exercise.pattern === 'hinge') &&
      shareHad('hamstrings') < shareHad('glutes')
    );
  }

  /** Whether there is something heavy to pull from above. */
  get #isPulledDown(): boolean {
    return this.#session.lifts.some((each) => isBigLift(each) && mainMuscle(each) === 'lats');
  }

  #isPoor(exercise: ExerciseRecord, beside: readonly PlannedLift[]): boolean {
    const others = beside.map((each) => each.exercise);
    return this.#session.suitability(exercise, others) <= POINTS_OF_EMPTY_WORK;
  }

  /**
   * Twenty easy reps, slow ones aside, are worth their time only for a muscle that does nothing else today, and for hips that no
   * exercise of the week was there for.
   */
  #isEmptyWork(exercise: ExerciseRecord, need: MuscleNeed): boolean {
    const { today, demand, needs } = this.#session;
    const { muscleId } = need;
    const isOwed = pillarsLeft([need], this.#soFar).length > 0 && !isPillarServed(need, needs);
    // Half an hour has better uses than the same two push-ups on each day.
    const isSecondAgain =
      isShortSession(today.profile.durationMinutes) &&
      exercise.pattern === 'horizontal_push' &&
      !isWeighed(exercise) &&
      this.#soFar.some((each) => each.exercise.pattern === exercise.pattern) &&
      exercisesThisWeek(today).has(exercise.id);
    if (isSecondAgain) return true;
    return (
      !isOwed &&
      setsPlanned(muscleId, this.#soFar) >= 1 &&
      (isNoWork(exercise, today, demand) || (!isWeighed(exercise) && this.#isPoor(exercise, [])))
    );
  }

  /** Whether there was time for the exercise. */
  #add(exercise: ExerciseRecord, need: MuscleNeed): boolean {
    const { today, demand } = this.#session;
    const usual = this.#firstDose(exercise, need);
    // Over the exercises their sets come to the program's share of the usual ones.
    const sharedSets = (sets: number) => Math.round(sets * demand.volume);
    const sets = Math.max(1, sharedSets(this.#usualSets + usual.sets) - sharedSets(this.#usualSets));
    const wished = { ...usual, sets };
    const dose = this.#fitting(wished, exercise) ?? this.#withTimeOfOthers(wished, exercise, need);
    if (!dose) return false;
    this.#usualSets += usual.sets;
    const fitting = { ...dose, sets: Math.min(dose.sets, this.#room(exercise, need, this.picks)) };
    // Long sets don't keep an exercise out, but what follows has less time.
    const timed = withOwnTime(exercise, fitting, today, demand, this.#soFar);
    this.picks = [...this.picks, { exercise, dose: timed, need }];
    return true;
  }

  #firstDose(exercise: ExerciseRecord, need: MuscleNeed): Dose {
    const { today, demand } = this.#session;
    const dose = doseOf(exercise, need, today, demand);
    const more = Number(need.isWished && need.state === 'fresh' && !this.#isLight);
    const most = isToGiveWay(exercise, need, demand) ? FEWEST_SETS : mostFirstSets(exercise, today, demand);
    return { ...dose, sets: Math.min(most, dose.sets + more) };
  }

  /** With as many of its sets as there is time for. */
  #fitting(dose: Dose, exercise: ExerciseRecord): Dose | undefined {
    const secondsLeft = this.#seconds - secondsOfPicks(this.picks);
    for (let sets = dose.sets; sets >= Math.min(FEWEST_SETS, dose.sets); sets--) {
      if (doseSeconds({ ...dose, sets }, exercise) <= secondsLeft) return { ...dose, sets };
    }
    return undefined;
  }

  /**
   * Nobody does a third set of one thing in place of a squat or a press, nor for a workout of two exercises; nor a fourth one in
   * place of another big lift.
   */
  #withTimeOfOthers(dose: Dose, exercise: ExerciseRecord, need: MuscleNeed): Dose | undefined {
    const isDue = this.isThin || this.#owed.isDue(need, this.#soFar);
    if (!isDue && !isBigLift(exercise)) return undefined;
    const fewestSets = isDue ? FEWEST_SETS : USUAL_SETS;
    const all = this.picks;
    let found: Dose | undefined;
    while (!found) {
      const mostSets = Math.max(...this.picks.map((lift) => lift.dose.sets));
      if (mostSets <= fewestSets) break;
      const longest = this.picks.findLastIndex((lift) => lift.dose.sets === mostSets);
      this.picks = this.picks.map((lift, place) => (place === longest ? withSets(lift, -1) : lift));
      found = this.#fitting({ ...dose, sets: Math.min(FEWEST_SETS, dose.sets) }, exercise);
    }
    if (!found) this.picks = all;
    return found;
  }
}

/** Whether the user wants big lifts more than small ones, or less, and this is of the other kind. */
const isToGiveWay = (
  exercise: ExerciseRecord,
  { isWished }: MuscleNeed,
  { formula: { compoundBias } }: Demand,
): boolean => !isWished && (isBigLift(exercise) ? compoundBias < 1 : compoundBias > 1);

const isWeighedCurl = (exercise: ExerciseRecord): boolean =>
  exercise.pattern === 'knee_flexion' && isWeighed(exercise);

const isRow = ({ pattern }: ExerciseRecord): boolean => pattern === 'horizontal_pull';

/**
 * After weeks with a bar a bridge without any weight does for a day, after those with dumbbells only one on one leg, until these
 * have become no work at all: then any bridge does more.
 */
const sparesBack =
  ({ loadSemantics }: ExerciseRecord, isOutlasted: boolean) =>
  (exercise: ExerciseRecord): boolean =>
    exercise.pattern === 'knee_flexion' ||
    (exercise.pattern === 'hip_extension' && (isOutlasted || exercise.unilateral)) ||
    (isHipThrust(exercise) && (loadSemantics === 'barTotal' || isWeighed(exercise)));

const withSets = ({ dose, ...lift }: PlannedLift, more: number): PlannedLift => ({
  ...lift,
  dose: { ...dose, sets: dose.sets + more },
});

function bestOf(
  lifts: readonly ExerciseRecord[],
  picks: readonly PlannedLift[],
  suitability: Suitability,
  mostOfKind: number,
  mostOfBig: number,
): ExerciseRecord | undefined {
  const planned = picks.map(({ exercise }) => exercise);
  const isOpen = (exercise: ExerciseRecord) => {
    const alike = planned.filter((each) => kindOf(each) === kindOf(exercise));
    // After one kind of calf raise nobody needs another without any weights, nor after squats with some.
    const isSpent = !isBigLift(exercise) || (exercise.pattern === 'squat' && alike.some(isWeighed));
    const isLighter = alike.length > 0 && isSpent && !isWeighed(exercise);
    // Nor has a back that has hinged another hinge in it.
    const most = exercise.pattern === 'hinge' ? 1 : isBigLift(exercise) ? mostOfBig : mostOfKind;
    return !planned.includes(exercise) && !isLighter && alike.length < most;
  };
  const ranked = lifts
    .filter(isOpen)
    .map((exercise) => ({ exercise, points: suitability(exercise, planned) }))
    .filter(({ points }) => points > Number.NEGATIVE_INFINITY);
  return ranked.reduce((best, each) => (each.points > best.points ? each : best), ranked[0] ?? NOBODY)
    .exercise;
}

/** What is done for a muscle or, where the place has no such exercise, what trains it along with another. */
function liftsFor(muscleId: MuscleId, lifts: readonly ExerciseRecord[]): readonly ExerciseRecord[] {
  const own = lifts.filter((exercise) => mainMuscle(exercise) === muscleId);
  if (own.length > 0) return own;
  return lifts.filter((exercise) => trains(exercise, muscleId));
}

const trains = ({ muscles }: ExerciseRecord, muscleId: MuscleId): boolean =>
  muscles.some((muscle) => muscle.muscleId === muscleId && muscle.role === 'direct');

/** Whether the first number that differs is the smaller one. */
function isBefore(one: readonly number[], other: readonly number[]): boolean {
  const place = one.findIndex((each, at) => each !== other[at]);
  return place >= 0 && (one[place] ?? 0) < (other[place] ?? 0);
}

const NOBODY = { exercise: undefined, points: 0 };

import {
  clamp,
  groupBy,
  MS_PER_DAY,
  type MuscleId,
  onceEach,
  type SetEvent,
  shiftDate,
  weekdayOf,
} from '@velmo/contracts';
import { directMuscles, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  isBigLift,
  isForTrunkMuscles,
  type KitSplitChoice,
  liftingDays,
  mainMuscle,
  performedSets,
  planTrainingWeek,
  type ReasonToken,
  SPLIT_TEMPLATES,
  type SplitSlot,
  selectSplitForKit,
  setsSince,
  TRUNK_MUSCLES,
} from '@velmo/training-engine';
import { withoutCareSessions } from '../care-session';
import { dayOfSets } from '../day-of-sets';
import { styleOf, type Today } from '../today';
import { isStrengthWork, kindOf } from './lift-kinds';
import { isOutOfReach } from './out-of-reach';
import { isPillar } from './pillars';
import { tooHardIds } from './reps-lately';
import { isVeryShortSession } from './short-sessions';
import { isTraining } from './stand-ins';
import { hasUsualDays, partOfUsualDay, startOfRound } from './usual-days';
import { isWished, withWishes } from './wishes';

export type SlotOfTheDay = { readonly slot: SplitSlot; readonly reasons: readonly ReasonToken[] };

/** After a longer break the split begins anew. */
const MEMORY_DAYS = 14;
/** Sessions that tell where in the split the user stands. */
const SESSIONS_COMPARED = 4;

const [WHOLE_BODY] = SPLIT_TEMPLATES.full_body;

/** For days whose own part of the body can't be trained. */
export const wholeBodyDay = (today: Today): SlotOfTheDay[] =>
  WHOLE_BODY ? [{ slot: WHOLE_BODY, reasons: [whyPart(today)] }] : [];

export const isWholeBody = ({ slot }: SlotOfTheDay): boolean => slot.id === WHOLE_BODY?.id;

/** Whoever can't use what a gym has needs no more of it. */
const whyPart = (today: Today): ReasonToken => ({
  code:
    splitOf(today).kitLimited && !today.profile.adaptiveLimits?.seatedOnly
      ? 'KIT_LIMITED_SPLIT'
      : 'PREFERRED_SPLIT_SLOT',
});

const DAYS_FOR_HALVES = 4;
/**
 * With scarce kit the upper half has too little for a day without the trunk. Where the legs have little to do, pushing and
 * pulling take turns, and what is left for the legs goes with the pulling.
 */
const HALVES: readonly (readonly SplitSlot[])[] = [
  [half('upper', 'upper'), half('lower', 'lower')],
  [half('push', 'push'), half('pull', 'pull', 'legs')],
];

function half(id: string, ...parts: readonly string[]): SplitSlot {
  const muscles = [...SPLIT_TEMPLATES.upper_lower, ...SPLIT_TEMPLATES.ppl]
    .filter((slot) => parts.includes(slot.id))
    .flatMap((slot) => slot.muscles);
  return { id, muscles: [...new Set<MuscleId>([...muscles, 'abs'])] };
}

/** What the front and the back of the body have besides, which no other day would train. */
const BESIDE: Readonly<Record<string, readonly MuscleId[]>> = {
  anterior: ['deltoid_lateral', 'abs'],
  posterior: ['deltoid_posterior', 'calves'],
};

const withWhatIsBeside = (slot: SplitSlot): SplitSlot => {
  const beside = BESIDE[slot.id];
  return beside ? { ...slot, muscles: [...slot.muscles, ...beside] } : slot;
};

/**
 * The kinds of days in the user's week, as far as the kit can train them. Kit too scarce for a day per part of the body still
 * trains two halves: nobody does the same on most days of a week.
 */
export const splitOf = onceEach((today: Today): Split => {
  const { kitLimited, slots } = splitForKit(today);
  return { kitLimited, slots: slots.map((slot) => withWishes(slot, today)) };
});
type Split = Pick<KitSplitChoice, 'slots' | 'kitLimited'>;

function splitForKit(today: Today): Split {
  const { profile, liftsOfWeek: lifts } = today;
  const daysPerWeek = liftingDays(profile, profile.daysPerWeek);
  // Whoever trains for balance needs a split that the kit can train as much as everybody else.
  const chosen = selectSplitForKit(
    { ...profile, daysPerWeek, goal: 'general' },
    lifts.filter(isStrengthWork),
  );
  const choice = { ...chosen, slots: chosen.slots.map(withWhatIsBeside) };
  const isFull = (slots: readonly SplitSlot[]) =>
    profile.split !== 'auto' || slots.every((slot) => canFill(slot, today));
  if (choice.slots.length > 2 && !isFull(choice.slots)) {
    return { slots: SPLIT_TEMPLATES.upper_lower, kitLimited: true };
  }
  const isSameEachDay = choice.kitLimited && choice.id === 'full_body';
  const canTrain = ({ muscles }: SplitSlot) =>
    lifts.some(
      (exercise) => isBigLift(exercise) && directMuscles(exercise).some((id) => muscles.includes(id)),
    );
  const halves = isSameEachDay ? HALVES.find((each) => each.every(canTrain)) : undefined;
  const found =
    halves && daysPerWeek >= DAYS_FOR_HALVES ? { slots: halves, kitLimited: choice.kitLimited } : choice;
  // Two exercises are no workout, and with a day between all of them may come each time.
  const isOnLadders = LADDER_STYLES.includes(styleOf(today));
  return found.slots.length === 2 && daysPerWeek === DAYS_FOR_HALVES && !isOnLadders && !isFull(found.slots)
    ? { slots: SPLIT_TEMPLATES.full_body, kitLimited: true }
    : found;
}

/** Their steps are no exercises of the kit. */
const LADDER_STYLES: readonly string[] = ['calisthenics', 'hybrid_calisthenics'];
const MINUTES_PER_KIND = 12;
const KINDS = { fewestOfShort: 2, fewest: 3, most: 4 };

/** Whether the place has enough different exercises for a day of these muscles: a pair of dumbbells pulls in two ways. */
function canFill({ muscles }: SplitSlot, today: Today, fewestBesideTrunk = KINDS.fewest): boolean {
  const { liftsOfWeek, profile, request } = today;
  const tooHard = tooHardIds(request);
  // A bar that is too heavy today soon isn't, and the week keeps its parts.
  const isMissing = (exercise: ExerciseRecord) =>
    exercise.loadSemantics !== 'barTotal' && isOutOfReach(exercise, today);
  const own = liftsOfWeek.filter((exercise) => {
    const muscle = mainMuscle(exercise);
    return (
      muscle !== undefined && muscles.includes(muscle) && !tooHard.has(exercise.id) && !isMissing(exercise)
    );
  });
  const fewest = isVeryShortSession(profile.durationMinutes) ? KINDS.fewestOfShort : KINDS.fewest;
  const wanted = clamp(Math.ceil(profile.durationMinutes / MINUTES_PER_KIND), fewest, KINDS.most);
  // A belly can be trained in many ways, which make no day for the arms of it.
  const besideTrunk = own.filter((exercise) => !isForTrunkMuscles(exercise));
  return (
    muscles.length === 0 ||
    (new Set(own.map(kindOf)).size >= wanted &&
      new Set(besideTrunk.map(kindOf)).size >= Math.min(wanted, fewestBesideTrunk))
  );
}

/** Which part of the user's split is next: the one after what was trained last. */
export function slotOfTheDay(today: Today): SlotOfTheDay | undefined {
  const { profile, workouts } = today;
  const { slots } = splitOf(today);
  const trained = slots.filter(({ muscles }) => muscles.length > 0);
  // A circuit for the whole body tells nothing of where in a split one stands.
  const lifting = withoutCareSessions(setsLately(today), profile).filter(
    ({ sessionId }) => !workouts.get(sessionId)?.light,
  );
  const parts = trained.length > 1 ? trained : (halvesOfNeighbours(today, lifting) ?? trained);
  const sessions = lastSessions(lifting);
  const next = hasUsualDays(today, parts)
    ? partOfUsualDay(today, parts, daysOfParts(parts, lifting, today))
    : parts[nextIndex(parts, sessions)];
  const slot = wishedAtStart(parts, sessions, today) ?? next;
  return slot && { slot, reasons: [whyPart(today)] };
}

/**
 * Of two halves that take turns on an odd number of days the one that somebody wants more of begins each week, and so has
 * the odd day. Whoever comes on that day alone would never train the other half: after two of the same it is due.
 */
function wishedAtStart(
  halves: readonly SplitSlot[],
  sessions: readonly ReadonlySet<MuscleId>[],
  today: Today,
): SplitSlot | undefined {
  const { date, profile } = today;
  const [one, other] = halves;
  const days = new Set(profile.scheduledWeekdays).size;
  if (!one || !other || halves.length > 2 || days % 2 === 0) return undefined;
  const { weekday, daysBefore } = startOfRound(profile);
  const isOnLadders = LADDER_STYLES.includes(styleOf(today));
  const wishes = ({ muscles }: SplitSlot) =>
    muscles.filter((muscle) => isWished(muscle, today)).length +
    // Pull-ups, dips and what is held on the hands are what somebody comes to the bar for.
    (isOnLadders && muscles.some((muscle) => PULLING_MUSCLES.includes(muscle)) ? HALF_A_WISH : 0);
  const difference = wishes(one) - wishes(other);
  if (weekdayOf(date) !== weekday || daysBefore <= 1 || difference === 0) return undefined;
  const [wished, rest] = difference > 0 ? [one, other] : [other, one];
  const isRestDue =
    sessions.length > 1 &&
    sessions.slice(0, 2).every((session) => likeness(wished, session) > likeness(rest, session));
  return isRestDue ? undefined : wished;
}

/** Whether muscles were trained on the day before. */
function isAfterLifting(today: Today, lifting: readonly SetEvent[]): boolean {
  const dayOf = dayOfSets(today);
  const dayBefore = shiftDate(today.date, -1);
  return lifting.some(
    (set) => set.kind === 'working' && dayOf(set) === dayBefore && liftedMuscles(set.exerciseId).length > 0,
  );
}

/**
 * What may stand in for a day whose part of the body has too little to do: the whole of it, or after a day of lifting the same
 * part with the trunk, since nobody trains their legs on each day.
 */
export function daysInstead({ slot, reasons }: SlotOfTheDay, today: Today): SlotOfTheDay[] {
  const lifting = withoutCareSessions(setsLately(today), today.profile);
  if (!isAfterLifting(today, lifting)) return wholeBodyDay(today);
  // Calves would else wait for a day of legs that never comes to who lifts on most days.
  const muscles = [...new Set<MuscleId>([...slot.muscles, ...TRUNK_MUSCLES, 'calves'])];
  return [{ slot: { ...slot, muscles }, reasons }];
}

/** Who would train the whole body on two days in a row does one half of it on each; undefined on days with rest around. */
function halvesOfNeighbours(today: Today, lifting: readonly SetEvent[]): readonly SplitSlot[] | undefined {
  const { date, now, profile } = today;
  const dayAfter = planTrainingWeek(profile, now)[weekdayOf(shiftDate(date, 1))];
  const hasNeighbour = isAfterLifting(today, lifting) || dayAfter?.kind === 'lift';
  if (profile.split !== 'auto' || !hasNeighbour) return undefined;
  // A short half is better than the same again on the day after.
  return HALVES.find((halves) => halves.every((slot) => canFill(slot, today, KINDS.fewestOfShort)));
}

/**
 * Where nothing can be pulled, and where bones are weak, the back gets its extensions, and where the belly can't bend, the sides of the trunk
 * hold it. What has a day without big muscles, as arms often do, waits for it.
 */
export function musclesOfDay(day: SplitSlot, today: Today): readonly MuscleId[] {
  const { lifts } = today;
  // Whole bodies and halves are of no split, and have no wishes yet.
  const slot = withWishes(day, today);
  const smallDays = splitOf(today).slots.filter((each) => !each.muscles.some(isPillar));
  const muscles = slot.muscles.filter(
    (muscle) => !slot.muscles.some(isPillar) || !smallDays.some((day) => day.muscles.includes(muscle)),
  );
  const isBackDay = muscles.includes('upper_back') || muscles.includes('lats');
  const canPull = lifts.some(
    (exercise) => isStrengthWork(exercise) && PULLING_MUSCLES.includes(mainMuscle(exercise)),
  );
  const canBend = lifts.some((exercise) => mainMuscle(exercise) === 'abs');
  const hasWeakBones = today.profile.adaptiveLimits?.osteoporosis === true;
  return [
    ...new Set<MuscleId>([
      ...muscles.map((muscle) => (muscle === 'abs' && !canBend ? 'obliques' : muscle)),
      ...(isBackDay && (!canPull || hasWeakBones) ? (['spinal_erectors'] as const) : []),
    ]),
  ];
}

/**
 * Arms and shoulders that somebody wants more of than their days have time for have some on a day for the legs, if they may rest
 * after it.
 */
export function musclesBesideLegs({ muscles }: SplitSlot, today: Today): readonly MuscleId[] {
  const { date, now, profile } = today;
  const week = planTrainingWeek(profile, now);
  const isFollowed = [1, 2].some((days) => week[weekdayOf(shiftDate(date, days))]?.kind === 'lift');
  if (profile.split === 'custom' || !muscles.includes('quadriceps') || isFollowed) return [];
  return SMALL_OF_UPPER_DAYS.filter((muscle) => !muscles.includes(muscle) && isWished(muscle, today));
}
const SMALL_OF_UPPER_DAYS: readonly MuscleId[] = ['biceps', 'triceps', 'deltoid_lateral'];

const HALF_A_WISH = 0.5;

export const FOR_SPARE_TIME: readonly MuscleId[] = ['abs', 'calves'];
const NOT_ON_BACK_DAYS: readonly MuscleId[] = ['chest', 'quadriceps', 'hamstrings'];
/** A day between, whatever the hour. */
const DAYS_OFF = 1.5;

/**
 * What time that is left may go to: what somebody wants more of, then small muscles, of other days that had a day off and aren't
 * trained on the next one.
 */
export function musclesForSpareTime(slot: SplitSlot, today: Today): readonly MuscleId[] {
  const { slots } = splitOf(today);
  const place = slots.findIndex(({ id }) => id === slot.id);
  const next = slots[(place + 1) % slots.length];
  if (today.profile.split === 'custom' || place < 0 || !next) return [];
  const lately = setsSince(
    performedSets(today.log, today.now),
    Date.parse(today.now) - DAYS_OFF * MS_PER_DAY,
  ).flatMap(({ exerciseId }) => liftedMuscles(exerciseId));
  const isTrunk = (muscle: MuscleId) => TRUNK_MUSCLES.includes(muscle);
  const wished = slots.flatMap(({ muscles }) => muscles).filter((muscle) => isWished(muscle, today));
  const fromOtherDays = [...new Set([...wished, ...FOR_SPARE_TIME])].filter(
    (muscle) =>
      !slot.muscles.includes(muscle) &&
      slots.some(({ muscles }) => muscles.includes(muscle)) &&
      !lately.some((each) => each === muscle || (isTrunk(each) && isTrunk(muscle))) &&
      (isTrunk(muscle) || !next.muscles.includes(muscle)),
  );
  // Shrugs are for the days of the back alone.
  const isBackDay =
    slot.muscles.includes('lats') && !slot.muscles.some((muscle) => NOT_ON_BACK_DAYS.includes(muscle));
  return isBackDay ? ['traps', ...fromOtherDays] : fromOtherDays;
}

const PULLING_MUSCLES: readonly (MuscleId | undefined)[] = ['upper_back', 'lats', 'deltoid_posterior'];

/**
 * Lays the last sessions along the split, wherever they fit best; legs and lower days look alike by themselves. The last one
 * weighs more than all before it: whoever has missed a day doesn't train the same part a third time.
 */
function nextIndex(slots: readonly SplitSlot[], sessions: readonly ReadonlySet<MuscleId>[]): number {
  const compared = sessions.map((session) => {
    const all = slots.map((slot) => likeness(slot, session));
    // However few muscles a session had, it was one of the days.
    const most = Math.max(...all) || 1;
    return all.map((each) => each / most);
  });
  const fits = slots.map((_, next) =>
    compared.reduce((total, likenesses, ago) => {
      const place = (next - 1 - ago + slots.length * SESSIONS_COMPARED) % slots.length;
      return total + (likenesses[place] ?? 0) / 2 ** ago;
    }, 0),
  );
  return fits.indexOf(Math.max(...fits));
}

/** Muscles that both have, as a share of those that either has. What fills the end of any day tells of none. */
function likeness(slot: SplitSlot, session: ReadonlySet<MuscleId>): number {
  const muscles = slot.muscles.filter(tellsOfDay);
  const shared = muscles.filter((muscle) => session.has(muscle)).length;
  return shared / Math.max(1, muscles.length + session.size - shared);
}
const tellsOfDay = (muscle: MuscleId): boolean => !FOR_SPARE_TIME.includes(muscle);

const setsLately = ({ log, now }: Today): readonly SetEvent[] =>
  setsSince(performedSets(log, now), Date.parse(now) - MEMORY_DAYS * MS_PER_DAY);

/** The muscles that each of the last lifting sessions aimed at, the latest first. */
const lastSessions = (lifting: readonly SetEvent[]): ReadonlySet<MuscleId>[] =>
  sessionsOf(lifting)
    .map(({ muscles }) => muscles)
    .reverse()
    .slice(0, SESSIONS_COMPARED);

/** On which days the parts of a split were trained, each session being of the one that it is most like. */
function daysOfParts(parts: readonly SplitSlot[], lifting: readonly SetEvent[], today: Today) {
  const dayOf = dayOfSets(today);
  return sessionsOf(lifting).flatMap(({ first, muscles }) => {
    const [part] = [...parts].sort((one, other) => likeness(other, muscles) - likeness(one, muscles));
    return part ? [{ date: dayOf(first), part }] : [];
  });
}

function sessionsOf(lifting: readonly SetEvent[]) {
  const sets = lifting.filter(({ kind }) => kind === 'working');
  return [...groupBy(sets, ({ sessionId }) => sessionId).values()].flatMap((session) => {
    const muscles = new Set(
      session.flatMap(({ exerciseId }) => liftedMuscles(exerciseId)).filter(tellsOfDay),
    );
    const [first] = session;
    return first && muscles.size > 0 ? [{ first, muscles }] : [];
  });
}

function liftedMuscles(exerciseId: string): MuscleId[] {
  const exercise = exerciseById(exerciseId);
  if (!exercise || !isTraining(exercise)) return [];
  return directMuscles(exercise);
}

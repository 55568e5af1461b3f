/*
 * Makes up random lifters from a seed and lets them train for weeks on the app's own state
 * functions, so that a caller can compare what was asked with what was done. A lifter is drawn
 * first, with body, kit and habits; then each day is planned, and a workout is started, logged set
 * by set and finished, with one AppState handed from step to step. The most reps somebody could do
 * decides both the load they pick and where they stop. Chance comes from seeded streams, so one
 * draw more or less shifts everything that follows it in the same stream.
 */
import {
  clamp,
  type EquipmentProfile,
  MS_PER_DAY,
  MS_PER_HOUR,
  type SetEvent,
  type StartingLift,
  type TrainingProfile,
} from '@velmo/contracts';
import { createDefaultEquipment, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { soundRequest } from '@velmo/planner';
import { type Athlete, mostReps, newWorkout } from '@velmo/planner/testing/athlete';
import { NOW, person, placeWith } from '@velmo/planner/testing/people';
import { randomFrom } from '@velmo/planner/testing/random-lives';
import {
  isExtraBlock,
  isLightPlan,
  isLoweredSlowly,
  loadToKg,
  type PlanBlock,
  roundPlannedLoadKg,
  type SessionPlan,
  SLOW_SHARE,
  takesExternalLoad,
} from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { setsOfWorkout } from '../basics/log/workout-in-log';
import { fromKg, type LoadUnit, POUND_STEP } from '../basics/units/load-units';
import { isTimedExercise } from '../training/exercises/how-to-log';
import { REGULAR_PLAN } from '../training/plans/plan-cache';
import { planBundleRequest } from '../training/plans/plan-request';
import { plannerInputForState } from '../training/plans/planner-input';
import { doneSet } from './entry/entered-set';
import { withFinishedWorkout } from './finish-workout';
import { stampedSet, withLoggedSet } from './log-set';
import { countedIds } from './sample-workout.testing';
import { nextTrainingSet } from './set-order';
import { withStartedWorkout } from './start-workout';
import {
  announcedAfter,
  elsewhere,
  isAway,
  type Origin,
  randomTurns,
  type Turns,
  withPain,
  withTurns,
} from './turns.testing';

/** How somebody goes about their sets. */
type Habits = {
  /** "asked": the reps that stand there. "reserve": as many as leave what is to be left. "all": hardly any is left. */
  readonly effort: 'asked' | 'reserve' | 'all' | 'early';
  /** Share of the sets whose reps in reserve they tell. */
  readonly rates: number;
  /** Share of the sets for which they type a wrong number first. */
  readonly slips: number;
  /** Share of the exercises for which they take another load than planned. */
  readonly ownLoads: number;
  /** By how much their strength differs from day to day. */
  readonly noise: number;
};

/**
 * The seed is kept beside what was drawn from it, because livedWeeks derives two more streams from
 * it. A lifter changed by hand still has the luck of its seed.
 */
export type Lifter = {
  readonly seed: number;
  readonly name: string;
  readonly unit: LoadUnit;
  readonly profile: Partial<TrainingProfile>;
  readonly equipment: EquipmentProfile;
  readonly athlete: Athlete;
  readonly habits: Habits;
  readonly turns: Turns;
};

/** A set as it was asked for just before it, and as it was done. */
export type DoneSet = {
  /**
   * Read from the log just before the set, so it may differ from its counterpart in `planned` once
   * earlier sets have been logged.
   */
  readonly asked: SetEvent;
  /**
   * After a slip, this is the corrected entry and not the mistyped one.
   */
  readonly done: SetEvent;
  /** How many reps or seconds would have gone. */
  readonly most: number;
};

/** An exercise of a workout. */
export type DoneExercise = {
  /**
   * Counted from NOW, which is day 0.
   */
  readonly day: number;
  readonly exercise: ExerciseRecord;
  readonly block: PlanBlock;
  /** Its sets as they stood there when the workout began. */
  readonly planned: readonly SetEvent[];
  /**
   * Warm-ups are logged in the state but left out here.
   */
  readonly sets: readonly DoneSet[];
  /**
   * As it stood after the turns of the day, which may not be how it was first planned.
   */
  readonly plan: SessionPlan;
  /** Where the user brought it into the workout. */
  readonly origin?: Origin | undefined;
  /** Why the day wasn't like every other, as the plan says it. */
  readonly said: readonly string[];
  /** Since the workout before. */
  readonly daysAway: number;
  /**
   * The id of the equipment that was used that day.
   */
  readonly place: string;
  /** For a day they were in another place than usual. */
  readonly isElsewhere: boolean;
  /** Whether it was given up for pain. */
  readonly hurt: boolean;
  /** The workout that had been named after the last one. */
  readonly announced?: SessionPlan | undefined;
};

/**
 * Strength gained per week, as a share of that of day 0. A beginner on day 28 stands at 1 + 0.012
 * × 4 = 1.048.
 */
const GAINS = { beginner: 0.012, intermediate: 0.006, advanced: 0.003 };
/**
 * The best bench press by body weight, before sex and spread. An intermediate woman of 60 kg gets
 * 60 × 0.9 × 0.65 = 35.1, and the spread makes 30 to 40 kg of it.
 */
const SHARES_OF_BODY = { beginner: 0.6, intermediate: 0.9, advanced: 1.2 };

/** The same number, the same lifter. */
export function randomLifter(seed: number): Lifter {
  // Everything but the turns is drawn from this stream in the order written. A new draw leaves the
  // lifters of known seeds as they are only if it comes after all the others.
  const random = randomFrom(seed);
  // A choice that is listed twice is drawn twice as often.
  const oneOf = <T>(...choices: readonly T[]): T => choices[Math.floor(random() * choices.length)] as T;
  const between = (low: number, high: number) => low + random() * (high - low);
  const experience = oneOf(
    'beginner' as const,
    'intermediate' as const,
    'intermediate' as const,
    'advanced' as const,
  );
  const isWoman = random() < 0.5;
  const bodyKg = Math.round(isWoman ? between(50, 85) : between(62, 110));
  const benchKg = Math.round(
    bodyKg * SHARES_OF_BODY[experience] * (isWoman ? 0.65 : 1) * between(0.85, 1.15),
  );
  // Drawn before the kit is known, so it takes one draw even when the kit has no use for it.
  const dumbbellsKg = oneOf([4, 6, 10], [5, 10, 15, 20], [2, 4, 6, 8, 10, 12, 16, 20, 24]);
  const home = placeWith('dumbbells', 'bench', 'bands');
  // isTold below compares with this very object, so a copy of it among the choices would not count
  // as the gym.
  const gym: EquipmentProfile = { ...createDefaultEquipment(), name: 'gym' };
  const equipment = oneOf<EquipmentProfile>(
    gym,
    gym,
    gym,
    gym,
    { ...home, name: 'dumbbells' },
    {
      ...home,
      name: `dumbbells of ${dumbbellsKg.join(', ')} kg`,
      availableLoadsKg: { dumbbells: dumbbellsKg },
    },
    { ...placeWith('bands', 'chair'), name: 'bands' },
    { ...placeWith(), name: 'no kit' },
  );
  const weekdays = oneOf([1, 4], [0, 2, 4], [0, 2, 4], [0, 1, 3, 4]);
  const athlete: Athlete = { benchKg, bodyKg, weeklyGain: GAINS[experience], rates: true };
  const habits: Habits = {
    effort: oneOf('asked', 'reserve', 'reserve', 'all', 'early'),
    rates: oneOf(0, 0, 0.5, 1),
    slips: oneOf(0, 0.03),
    ownLoads: oneOf(0, 0, 0.1),
    noise: between(0.02, 0.05),
  };
  // Loads that are listed in kilograms are logged in kilograms. With other kits, one in three
  // loads pounds.
  const unit = equipment.availableLoadsKg ? 'kg' : oneOf<LoadUnit>('kg', 'kg', 'lb');
  // The last draw happens only if both conditions before it hold, so it must stay behind them to
  // keep the stream as it is.
  const isTold = equipment === gym && experience !== 'beginner' && random() < 0.5;
  const startingLifts = isTold
    ? [toldLift('bench', benchKg, gym.id), toldLift('squat', 1.3 * benchKg, gym.id)]
    : [];
  const profile: Partial<TrainingProfile> = {
    goal: oneOf('hypertrophy', 'hypertrophy', 'strength', 'general'),
    experience,
    durationMinutes: oneOf(30, 45, 60),
    daysPerWeek: weekdays.length,
    scheduledWeekdays: weekdays,
    ...(startingLifts.length > 0 && { startingLifts }),
  };
  const name = [
    `#${seed} ${experience} ${profile.goal}, ${equipment.name}, ${unit}, benches ${benchKg} at ${bodyKg} kg`,
    `${habits.effort}, rates ${habits.rates}`,
  ].join(', ');
  // A stream of their own: more draws for the lifter don't change their turns.
  const turns = randomTurns(randomFrom(seed + 15_485_863));
  return { seed, name, unit, profile, equipment, athlete, habits, turns };
}

/** What they tell at the beginning, with some left. */
function toldLift(slot: 'bench' | 'squat', mostKg: number, equipmentProfileId: string): StartingLift {
  // To the nearest 2.5 kg: a best of 100 gives 78, which is 31.2 steps, so 77.5.
  const loadKg = Math.round((0.78 * mostKg) / 2.5) * 2.5;
  return {
    ...{ id: slot, slot, exerciseId: `barbell_${slot}`, loadKg, entered: { value: loadKg, unit: 'kg' } },
    ...{ reps: 6, rir: null, recency: '2w', equipmentProfileId, source: 'onboarding_self_report' },
    ...{ confidence: 'medium', recordedAtUtc: NOW },
  };
}

/** The weeks of a lifter on their phone: each workout is planned as it is due, and done set by set. */
export function livedWeeks(
  { seed, unit, profile, equipment: usual, athlete, habits, turns }: Lifter,
  weeks: number,
): DoneExercise[] {
  // For strength, loads and reps. What befalls the lifter is drawn from `chance`, so that its
  // draws don't use up numbers of this stream.
  const random = randomFrom(seed + 7919);
  const chance = randomFrom(seed + 32_452_843);
  const newId = countedIds();
  const body = person({ profile, equipment: usual, bodyweightKg: athlete.bodyKg });
  const { id } = body.profile;
  let state: AppState = {
    ...initialState(),
    ...{ id, cloudOwnerId: id, timezone: 'Africa/Cairo', unit, equipment: usual, profile: body.profile },
    bodyweights: [{ id: newId(), date: NOW, kg: athlete.bodyKg }],
  };
  const lived: DoneExercise[] = [];
  // How good they are at each exercise, as a factor. It is drawn at the first set and kept for all
  // weeks, so progress isn't hidden by a new draw.
  const talents = new Map<string, number>();
  let lastDay = 0;
  let announced: SessionPlan | undefined;
  for (let day = 0; day < 7 * weeks; day++) {
    const dayMs = Date.parse(NOW) + day * MS_PER_DAY;
    const now = new Date(dayMs).toISOString();
    // A plan named before the break is dropped, so the first workout after it isn't held against
    // it.
    if (isAway(turns, day)) {
      announced = undefined;
      continue;
    }
    const isElsewhere = chance() < turns.elsewhere;
    const { equipment: own, profile: ownProfile } = state;
    if (isElsewhere) state = elsewhere(state);
    const { equipment } = state;
    // Has to run on every way out of the day, or the next day would be planned for the other
    // place. It changes the state as it is by then, so the sets logged there stay.
    const atOwnPlace = () => {
      if (isElsewhere)
        state = {
          ...state,
          equipment: own,
          profile: { ...state.profile, equipmentProfileId: ownProfile.equipmentProfileId },
        };
    };
    const planned = newWorkout(requestOf(state, now), now.slice(0, 10));
    const plan = planned?.plan;
    // Such a day leaves `announced` and `lastDay` alone: both wait for the next real workout.
    if (!plan || isLightPlan(plan)) {
      atOwnPlace();
      continue;
    }
    // One factor for the whole day. With a gain of 0.012 and noise of 0.05, day 14 and a draw of 1
    // give 1.024 × 1.05 = 1.0752.
    const form = (1 + (athlete.weeklyGain * day) / 7) * (1 + habits.noise * normal(random));
    const startedMs = dayMs + 9 * MS_PER_HOUR;
    const sessionId = newId();
    state = withStartedWorkout(state, plan, { sessionId, now: new Date(startedMs).toISOString(), newId });
    const decision = { kind: 'workout' as const, plan, reasons: planned.reasons, versions: plan.versions };
    const onPhone = { date: now.slice(0, 10), decision, alternatives: planned.alternatives, sessions: [] };
    const moment = { now: new Date(startedMs).toISOString(), newId };
    const turned = withTurns(state, onPhone, turns, chance, moment);
    const { origins } = turned;
    state = turned.state;
    // Read back from the session, since the turns may have changed its blocks.
    const workout = state.sessions.at(-1)?.plan ?? plan;
    const painful =
      chance() < turns.hurts ? workout.blocks[Math.floor(chance() * workout.blocks.length)] : undefined;
    // Taken before the first set is logged, because later ones may be adjusted on the way.
    const begun = setsOfWorkout(state.sets, sessionId);
    const done = new Map<string, DoneSet[]>();
    let nowMs = startedMs;
    for (const { exerciseId, reasons } of workout.blocks) {
      const talent = talents.get(exerciseId);
      // Whoever moves to a lighter band can do more from now on: a talent of 1.1 becomes 1.32.
      if (talent && reasons.some(({ code }) => code === 'BAND_TOO_STRONG'))
        talents.set(exerciseId, talent * LIGHTER_BAND);
    }
    for (;;) {
      // Looked up anew each round, as logging a set may change those that follow. The loop ends
      // when no set is left.
      const asked = nextTrainingSet(workout, setsOfWorkout(state.sets, sessionId))?.event;
      if (!asked) break;
      const exercise = exerciseById(asked.exerciseId);
      const block = workout.blocks.find(({ exerciseId }) => exerciseId === asked.exerciseId);
      if (!exercise || !block) throw new Error(`Nobody can do ${asked.exerciseId}`);
      // Two and a half minutes per set leave room for the correction after 5 seconds and the pain
      // after 9, so times stay in order.
      nowMs += 150_000;
      const before = done.get(exercise.id) ?? [];
      const talent = talents.get(exercise.id) ?? 1 + 0.1 * clamp(normal(random), -2, 2);
      talents.set(exercise.id, talent);
      // Earlier sets of the same side tire by 2% each, so the third has 0.96 of the strength.
      // Warm-ups don't count.
      const place = before.filter(({ done: set }) => set.side === asked.side).length;
      const strength = form * talent * (1 - 0.02 * place) * (1 + 0.01 * normal(random));
      const ownShare = before.length === 0 && random() < habits.ownLoads ? 1.08 : 1;
      const load = loadFor(asked, exercise, block, ownShare, { unit, equipment, athlete, strength });
      const loadKg = load === null ? null : loadToKg({ ...asked.load, value: load, unit });
      const shareOfReps = isLoweredSlowly(block.tempo) ? SLOW_SHARE : 1;
      const most = Math.max(1, Math.floor(mostOf(exercise, loadKg, athlete, strength) * shareOfReps));
      const amount =
        asked.kind === 'warmup' ? (asked.reps ?? 1) : amountOf(asked, block, most, habits, random);
      // Sets by time have no reps and so are not rated.
      const isRated = asked.kind === 'working' && asked.reps !== null && random() < habits.rates;
      const rir = isRated ? clamp(Math.round(most - amount + 0.5 * normal(random)), 0, 5) : null;
      const effort = {
        rir,
        rpe: null,
        effortSource: isRated ? ('reportedRir' as const) : ('unknown' as const),
      };
      const now = new Date(nowMs).toISOString();
      // Throws when no set can be made of the numbers, so that a broken simulation is noticed at
      // once.
      const log = (typed: number, from: SetEvent, at: string) => {
        const set = doneSet(from, { amount: typed, load, unit, effort, now: at });
        if (!set) throw new Error(`${exercise.id}: ${load} × ${typed} is no set`);
        const stamped = stampedSet(state, set);
        state = withLoggedSet(state, stamped, 120, Date.parse(at));
        return stamped;
      };
      const isSlip = asked.kind === 'working' && random() < habits.slips;
      // A slip is one zero too many: 8 becomes 80. The correction builds on the stamped first
      // entry and not on `asked`.
      const first = log(isSlip ? amount * 10 : amount, asked, now);
      const set = isSlip ? log(amount, first, new Date(nowMs + 5000).toISOString()) : first;
      if (asked.kind === 'warmup') continue;
      done.set(exercise.id, [...before, { asked, done: set, most }]);
      if (painful === block) state = withPain(state, exercise.id, new Date(nowMs + 9000).toISOString());
    }
    state = withFinishedWorkout(state, sessionId, nowMs + 60_000);
    for (const block of workout.blocks) {
      const exercise = exerciseById(block.exerciseId);
      const sets = done.get(block.exerciseId);
      if (!exercise || !sets || isExtraBlock(block) || block.role) continue;
      const begunWith = begun.filter((set) => set.exerciseId === exercise.id && set.kind !== 'warmup');
      lived.push({
        ...{ day, exercise, block, sets, announced, planned: begunWith, plan: workout },
        ...{ origin: origins.get(exercise.id), said: planned.reasons.map(({ code }) => code) },
        ...{ daysAway: day - lastDay, place: equipment.id, isElsewhere, hurt: painful === block },
      });
    }
    // Before the next workout is looked up below, which should be for the usual place.
    atOwnPlace();
    lastDay = day;
    const isNamed = chance() < SHARE_NAMED;
    // Set after the exercises are recorded, since they carry the plan that was named before this
    // workout.
    announced = isNamed
      ? announcedAfter(requestOf(state, new Date(nowMs + 120_000).toISOString()))
      : undefined;
  }
  return lived;
}

/** Of the workouts after which the next one is looked up, which takes as long as all their sets. */
const SHARE_NAMED = 0.15;

/** What the server is told. */
function requestOf(state: AppState, now: string) {
  const input = plannerInputForState(state, now, false, REGULAR_PLAN);
  const request = planBundleRequest(input, { state, ownerId: state.id, variant: '', previousPlans: [] });
  return soundRequest(request);
}

/** Between about -3 and 3, mostly near 0. */
const normal = (random: () => number): number =>
  Math.sqrt(-2 * Math.log(1 - random())) * Math.cos(2 * Math.PI * random());

/**
 * The equipment is that of the day's place, and the strength already holds form, talent and
 * tiredness.
 */
type Own = {
  readonly unit: LoadUnit;
  readonly equipment: EquipmentProfile;
  readonly athlete: Athlete;
  readonly strength: number;
};

/** The number that they type as the load. */
function loadFor(
  { load, reps }: SetEvent,
  exercise: ExerciseRecord,
  { targetRir, repRange }: PlanBlock,
  ownShare: number,
  { unit, equipment, athlete, strength }: Own,
): number | null {
  // Passed on as it was asked, which may be null.
  if (!takesExternalLoad(exercise) || exercise.loadSemantics === 'band') return load.value;
  const inUnit = (kg: number) => {
    const step = unit === 'lb' ? POUND_STEP : 0;
    // Rounds down to whole steps, but 19.995 steps still count as 20, so that converting doesn't
    // cost a step. The result is at least one step, or 0.5 kg.
    return step > 0 ? Math.max(step, Math.floor(fromKg(kg, unit) / step + 0.01) * step) : Math.max(0.5, kg);
  };
  if (load.value !== null) {
    // More assistance makes a set easier, so an own load isn't applied there.
    if (ownShare === 1 || exercise.loadSemantics === 'assistance') return load.value;
    return inUnit(roundPlannedLoadKg((loadToKg(load) ?? 0) * ownShare, exercise, equipment));
  }
  // Eight reps with two to be left need a load that goes ten times.
  const wished = (reps ?? repRange[0]) + targetRir;
  // Goes down from 300 kg by 4% a step (300, 288, 276.48) to about 0.7, so the first load that
  // fits is the heaviest of them. If none does, 1 kg is taken.
  const heaviest = Array.from({ length: 150 }, (_, step) => 300 * 0.96 ** step).find(
    (kg) => mostOf(exercise, kg, athlete, strength) >= wished,
  );
  // Whoever loads pounds looks for no plates of kilograms first.
  return inUnit(
    unit === 'lb' ? (heaviest ?? 1) : roundPlannedLoadKg(heaviest ?? 1, exercise, equipment, 'down'),
  );
}

/** What the next lighter band makes of somebody's strength. */
const LIGHTER_BAND = 1.2;
/**
 * What somebody with a strength of 1 holds.
 */
const SECONDS_AT_FIRST = 50;

function mostOf(exercise: ExerciseRecord, loadKg: number | null, athlete: Athlete, strength: number): number {
  // The load plays no part, and the cube spreads lifters out: a strength of 1.1 gives 67 seconds.
  if (isTimedExercise(exercise)) return Math.round(SECONDS_AT_FIRST * strength ** 3);
  return Math.max(1, Math.floor(mostReps(exercise, loadKg, athlete, strength)));
}

/**
 * With "reserve", 8 reps asked, 2 to be left and a range up to 10, a most of 12 gives 10, and a
 * most of 20 stops at 12. A most of 9 gives 8, as what was asked comes before what is to be left.
 */
function amountOf(
  { reps, durationSeconds }: SetEvent,
  { targetRir, repRange: [, high] }: PlanBlock,
  most: number,
  { effort }: Habits,
  random: () => number,
): number {
  const asked = reps ?? durationSeconds ?? 1;
  const spare = reps === null ? 5 : targetRir;
  // All four are worked out whatever the effort, so each call takes two draws and the stream
  // doesn't depend on the habit.
  const wished = {
    asked,
    // Whoever has many more left rather ends a set at some time.
    reserve: clamp(most - spare, Math.min(asked, most), reps === null ? asked + 10 : high + 2),
    all: Math.min(most - Math.round(random()), reps === null ? asked + 20 : high + 4),
    early: asked - (random() < 0.3 ? Math.ceil(0.2 * asked) : 0),
  }[effort];
  // Nobody does more than they can: 10 asked with a most of 7 ends at 7.
  return clamp(wished, 1, most);
}

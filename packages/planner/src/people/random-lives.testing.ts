/*
 * Rolls a whole made-up person from one number: kind, body, strength, week, place, past and the
 * request for the planner. randomLife draws from a single sequence made by randomFrom, and
 * placeFor and profileFor draw from that same sequence through the functions handed to them. So
 * the order of draws is part of the result: add, drop or swap one, and later values of the same
 * seed change. laddersOf and pastOf draw nothing; they work out what the person can do, so that
 * the logged past agrees with the athlete returned beside it.
 */
import type { EquipmentProfile, PlanBundleRequest, TrainingProfile } from '@velmo/contracts';
import {
  CALISTHENICS_PARK_TEMPLATE,
  CROSSFIT_BOX_TEMPLATE,
  createDefaultEquipment,
  exerciseById,
  HOME_BAR_TEMPLATE,
} from '@velmo/exercise-catalog';
import { newCareMode, RECOMMENDED_TRAINING_MIX, roundPlannedLoadKg } from '@velmo/training-engine';
import { type Athlete, mostReps } from './athlete.testing';
import { type LoggedSession, logged } from './history.testing';
import type { Life } from './lives.testing';
import { NOW, PERSON_ID, person, placeWith } from './people.testing';

/** What somebody asks for beyond plain lifting. */
export const KINDS = ['crossfit', 'calisthenics', 'hybrid', 'runner', 'cardio', 'care'] as const;
export type Kind = (typeof KINDS)[number];

export type RandomLife = Life & { readonly kind: Kind; readonly name: string };

const LEVELS = { beginner: 0, intermediate: 1, advanced: 2 } as const;

/** The same number, the same person. */
export function randomLife(seed: number): RandomLife {
  const random = randomFrom(seed);
  // Repeated choices are weights: 'intermediate' twice among four comes up half the time. random()
  // stays below 1, so the index never reaches the length.
  const oneOf = <T>(...choices: readonly T[]): T => choices[Math.floor(random() * choices.length)] as T;
  // Both ends can come up, but half as often as the numbers between: of between(1, 3), 1 takes the
  // draws below 0.25, 2 those below 0.75, and 3 the rest.
  const between = (low: number, high: number) => Math.round(low + random() * (high - low));
  // Taken in turn and not drawn, so that six seeds in a row cover each kind: 8 % 6 = 2 gives
  // 'hybrid'. The seed must be a whole number from 0 up, or the index may find nothing.
  const kind = KINDS[seed % KINDS.length] as Kind;
  const age = kind === 'care' ? between(22, 78) : between(18, 66);
  const isWoman = random() < 0.5;
  // Over 70 nothing is drawn here, so for them each later value comes from one draw earlier in the
  // sequence.
  const experience =
    age > 70
      ? 'beginner'
      : oneOf<keyof typeof LEVELS>('beginner', 'intermediate', 'intermediate', 'advanced');
  const level = LEVELS[experience];
  const bodyKg = isWoman ? between(50, 88) : between(62, 118);
  const shares = isWoman ? ([0.45, 0.65, 0.85] as const) : ([0.75, 1.05, 1.35] as const);
  const bench = bodyKg * shares[level];
  // An intermediate man of 80 kg has 80 × 1.05 = 84; over sixty that becomes 63, and the last
  // factor spreads it from 57 to 69.
  const benchKg = Math.round(bench * (age > 60 ? 0.75 : 1) * (0.9 + 0.2 * random()));
  const weekdays = oneOf(
    [1, 4],
    [0, 2, 4],
    [0, 2, 4],
    [1, 3, 5],
    [0, 1, 3, 4],
    [0, 1, 3, 5],
    [0, 1, 2, 4, 5],
  );
  const durationMinutes = oneOf(20, 30, 40, 45, 60, 60, 75);
  const equipment = placeFor(kind, oneOf);
  // The ladder level moves by halves: up for a bench above 0.9 of bodyweight, down over sixty. An
  // intermediate of 80 kg who benches 84 stands at 1.5.
  const athlete: Athlete = {
    ...{ benchKg, bodyKg, weeklyGain: [0.012, 0.007, 0.004][level] ?? 0, rates: random() < 0.7 },
    checksIn: kind === 'care',
    ladders: {
      steps: laddersOf(level + (benchKg > 0.9 * bodyKg ? 0.5 : 0) - (age > 60 ? 0.5 : 0)),
      perWeek: [0.2, 0.12, 0.06][level] ?? 0,
    },
  };
  // profileFor is spread last because its fields must win: a runner's weekdays replace the drawn
  // ones. The year is fixed and not read from the clock, so a seed keeps its birth year.
  const profile: Partial<TrainingProfile> = {
    ...{ experience, durationMinutes, birthYear: 2026 - age },
    ...{ daysPerWeek: weekdays.length, scheduledWeekdays: weekdays },
    ...profileFor(kind, { oneOf, between, isWoman, age }),
  };
  // Beginners come without a past, so the planner has no loads of theirs to go by.
  const events = level > 0 ? pastOf(equipment, athlete, weekdays.length) : [];
  const name = [
    `#${seed} ${kind}: ${isWoman ? 'woman' : 'man'} of ${age}, ${bodyKg} kg, ${experience}`,
    `${profile.daysPerWeek} × ${durationMinutes} min, ${equipment.name}, benches ${benchKg}`,
  ].join(', ');
  return { kind, name, athlete, body: person({ profile, equipment, events, bodyweightKg: bodyKg }) };
}

type Dice = {
  readonly oneOf: <T>(...choices: readonly T[]) => T;
  readonly between: (low: number, high: number) => number;
  readonly isWoman: boolean;
  readonly age: number;
};

function profileFor(kind: Kind, { oneOf, between, isWoman, age }: Dice): Partial<TrainingProfile> {
  switch (kind) {
    case 'crossfit':
      return {
        style: 'crossfit',
        crossfit: {
          startedAtUtc: oneOf(NOW, '2025-11-02T08:00:00.000Z', '2025-11-02T08:00:00.000Z'),
          division: isWoman ? 'women' : 'men',
          focus: oneOf('balanced', 'balanced', 'strength', 'engine', 'gymnastics'),
        },
      };
    case 'calisthenics':
      return { goal: 'calisthenics' };
    case 'hybrid':
      return {
        style: 'hybrid_calisthenics',
        hybridCalisthenics: { layout: oneOf('mixed', 'alternating') },
      };
    // The more the focus is on strength, the more weekdays are scheduled: two for 'run', three for
    // 'balanced', four. Cardio goes the other way, with three days for 'run' and two otherwise.
    case 'runner': {
      const focus = oneOf('run', 'balanced', 'strength');
      const weekdays = { run: [1, 4], balanced: [0, 2, 4], strength: [0, 1, 3, 4] }[focus];
      return {
        goal: 'general',
        daysPerWeek: weekdays.length,
        scheduledWeekdays: weekdays,
        trainingMix: {
          ...RECOMMENDED_TRAINING_MIX,
          cardioDaysPerWeek: focus === 'run' ? 3 : 2,
          running: { focus, startedAtUtc: NOW },
        },
      };
    }
    case 'cardio':
      return {
        goal: 'cardio',
        trainingMix: { ...RECOMMENDED_TRAINING_MIX, cardioStyle: oneOf('zone2', 'intervals', 'intervals') },
      };
    case 'care':
      return {
        goal: 'general',
        careMode: newCareMode({
          areas: [
            age > 65
              ? oneOf('gentle_strength', 'knee', 'hip', 'shoulder')
              : oneOf(
                  'lower_back',
                  'knee',
                  'shoulder',
                  'neck',
                  'hip',
                  'elbow_wrist',
                  'sciatica',
                  'ankle_foot',
                ),
          ],
          plan: oneOf('alongside', 'alongside', 'careFirst'),
          sessionsPerWeek: between(1, 3),
          sessionMinutes: oneOf(10, 15, 20, 30),
          now: NOW,
        }),
      };
  }
}

/**
 * The four homes count once each, so the repeated place gives the odds: a box comes up in two of
 * seven draws for CrossFit, a gym in three of seven for most kinds. Names are set here because
 * they end up in the person's name.
 */
function placeFor(kind: Kind, oneOf: Dice['oneOf']): EquipmentProfile {
  const gym = createDefaultEquipment();
  const homes = [
    createDefaultEquipment('home', 'home_gym'),
    { ...placeWith('dumbbells', 'bench', 'bands'), name: 'dumbbells, bench, bands' },
    { ...placeWith(), name: 'no kit' },
    { ...placeWith(...HOME_BAR_TEMPLATE), name: 'a bar at home' },
  ];
  const box = { ...placeWith(...CROSSFIT_BOX_TEMPLATE), name: 'a box' };
  const park = { ...placeWith(...CALISTHENICS_PARK_TEMPLATE), name: 'a park' };
  switch (kind) {
    case 'crossfit':
      return oneOf(box, box, gym, ...homes);
    case 'calisthenics':
      return oneOf(park, park, gym, ...homes);
    default:
      return oneOf(gym, gym, gym, ...homes);
  }
}

/** Steps at which somebody of that level can just begin. */
function laddersOf(level: number): NonNullable<Athlete['ladders']>['steps'] {
  // Goes in a straight line between the steps for levels 0, 1 and 2: pull at level 1.5 is 5 + (6.5
  // - 5) × 0.5 = 5.75. Below 0 it stays at the first step, and above 2 at the last, where from and
  // to are the same.
  const at = (...steps: number[]) => {
    const low = Math.max(0, Math.min(steps.length - 1, Math.floor(level)));
    const [from = 0, to = from] = [steps[low], steps[Math.min(steps.length - 1, low + 1)]];
    return from + (to - from) * Math.max(0, level - low);
  };
  return {
    ...{ push: at(1, 3.5, 5), pull: at(1, 5, 6.5), row: at(2, 2.7, 3.6), dip: at(0.5, 3.5, 4.8) },
    ...{ squat: at(1, 2.5, 3.8), hinge: at(0.5, 2.5, 3.5), overhead: at(0, 0.7, 1.5), l_sit: at(0, 1, 2) },
    ...{
      hanging: at(0, 1, 2.6),
      core: at(0.5, 2, 2.8),
      handstand: at(0, 0.8, 1.8),
      front_lever: at(0, 0, 0.8),
    },
  };
}

/** Two workouts a week with the loads that the athlete model can do. */
function pastOf(equipment: EquipmentProfile, athlete: Athlete, days: number): PlanBundleRequest['events'] {
  // One alternative with all its items present is enough, and an empty alternative needs no kit.
  // An unknown id gives undefined and is filtered out.
  const has = (id: string) => {
    const exercise = exerciseById(id);
    return exercise?.equipmentAlternatives.some((kit) =>
      kit.every((item) => equipment.availability[item] === 'present'),
    );
  };
  const sessionOf = (ids: readonly string[]): LoggedSession =>
    Object.fromEntries(
      ids.filter(has).flatMap((id): [string, readonly [number | null, number]][] => {
        const exercise = exerciseById(id);
        if (!exercise) return [];
        const repsAt = (kg: number | null) => Math.floor(mostReps(exercise, kg, athlete, 0.97));
        // Logs two reps fewer than the athlete could do, 20 at most: 12 possible become 10.
        // Whoever can't do five has no entry for the exercise.
        if (exercise.loadSemantics === 'bodyweightOnly') {
          const reps = Math.min(20, repsAt(null) - 2);
          return reps > 2 ? [[id, [null, reps]]] : [];
        }
        const mostKg = exercise.oneImplement ? 30 : 300;
        // Tries loads from the top down in steps of 2.5 kg, 300 to 2.5, and takes the first that
        // allows ten reps; eight are logged. From 30 kg the steps run below zero, which kg > 0
        // keeps out. With no such load the exercise is left out.
        const heaviest = Array.from({ length: 120 }, (_, step) => mostKg - 2.5 * step).find(
          (kg) => kg > 0 && repsAt(kg) >= 10,
        );
        return heaviest ? [[id, [roundPlannedLoadKg(heaviest, exercise, equipment, 'down'), 8]]] : [];
      }),
    );
  return logged(PERSON_ID, NOW, 6, [
    [6, sessionOf(['barbell_squat', 'barbell_bench', 'db_bench', 'lat_pulldown', 'goblet_squat', 'pushup'])],
    [3, sessionOf(['barbell_rdl', 'db_shoulder_press', 'cable_row', 'single_db_row', 'inverted_row'])],
    ...(days > 3 ? [[2, sessionOf(['leg_press', 'chin_up'])] as const] : []),
  ]);
}

/** Numbers from 0 to 1 that depend on nothing but the seed. */
export function randomFrom(seed: number): () => number {
  // Multiplying by an odd number in 32 bits keeps different seeds apart, and the + 1 keeps seed 0
  // from starting at zero. Each returned function holds its own state.
  let state = Math.imul(seed + 1, 0x9e3779b1);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    // >>> 0 makes the number unsigned before it is divided by 2 to the 32nd, so the result may be
    // 0 but never 1.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4_294_967_296;
  };
}

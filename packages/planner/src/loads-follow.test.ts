import { mean, type PlanBundleRequest, type TrainingProfile } from '@velmo/contracts';
import {
  CALISTHENICS_LADDERS,
  CALISTHENICS_PARK_TEMPLATE,
  CROSSFIT_BOX_TEMPLATE,
  createDefaultEquipment,
  exerciseById,
  ladderStepOf,
} from '@velmo/exercise-catalog';
import {
  assessLoadJump,
  isBigLift,
  isLoweredSlowly,
  type PlanBlock,
  RECOMMENDED_TRAINING_MIX,
  SLOW_SHARE,
} from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { type Athlete, mostOnLadder, mostReps, type TrainedDay, trainedDays } from './people/athlete.testing';
import { NOW, person, placeWith, RUNNER } from './people/people.testing';

const WEEKS = 16;
type Experience = TrainingProfile['experience'];

/** How much stronger people get in a week. */
const GAINS: Readonly<Record<Experience, number>> = {
  beginner: 0.0125,
  intermediate: 0.007,
  advanced: 0.004,
};

const lifter = (experience: Experience, details: Parameters<typeof person>[0] = {}): PlanBundleRequest =>
  person({
    bodyweightKg: 80,
    ...details,
    profile: {
      goal: 'hypertrophy',
      experience,
      durationMinutes: 60,
      daysPerWeek: 4,
      scheduledWeekdays: [0, 1, 3, 4],
      ...details.profile,
    },
  });
const atHome = (experience: Experience) => lifter(experience, { equipment: placeWith('dumbbells', 'bench') });
const powerlifter = (experience: Experience) =>
  lifter(experience, {
    profile: { goal: 'strength', style: 'powerlifting', powerlifting: { startedAtUtc: NOW } },
    equipment: createDefaultEquipment('gym', 'powerlifting_gym'),
  });

it.each<[string, (experience: Experience) => PlanBundleRequest, Experience, Partial<Athlete>]>([
  ['a beginner in a gym', lifter, 'beginner', { rates: false }],
  ['an intermediate in a gym, in pounds', lifter, 'intermediate', { unit: 'lb' }],
  ['a beginner with dumbbells, in pounds', atHome, 'beginner', { unit: 'lb', rates: false }],
  ['a beginner who only ticks sets off', atHome, 'beginner', { ticks: true, rates: false }],
  ['a powerlifter who begins', powerlifter, 'beginner', {}],
  ['one who tells nothing', powerlifter, 'beginner', { rates: false }],
  [
    'an intermediate one who tells nothing, in pounds',
    powerlifter,
    'intermediate',
    { unit: 'lb', rates: false },
  ],
  ['an advanced one', powerlifter, 'advanced', {}],
])('asks as much more of %s as they have become stronger', (_who, bodyFor, experience, details) => {
  const weeklyGain = GAINS[experience];
  const athlete = { benchKg: 90, bodyKg: 80, weeklyGain, rates: true, ...details };
  const days = trainedDays(bodyFor(experience), athlete, WEEKS);
  const [early, late] = [askedIn(days, 1, 4), askedIn(days, 12, 15)];
  const rises = [...late].flatMap(([id, strengths]) => {
    const before = early.get(id) ?? [];
    return before.length > 1 && strengths.length > 1 ? [mean(strengths) / mean(before)] : [];
  });
  const stronger = (1 + 14 * weeklyGain) / (1 + 3 * weeklyGain);
  expect(rises.length).toBeGreaterThan(2);
  expect(Math.abs(mean(rises) / stronger - 1)).toBeLessThan(0.08);
  expect(Math.min(...rises)).toBeGreaterThan(0.97);
});

it('asks no less of legs that are tired from running whenever they lift', () => {
  const trainingMix = {
    ...RECOMMENDED_TRAINING_MIX,
    cardioDaysPerWeek: 3,
    running: { focus: 'run' as const, startedAtUtc: NOW },
  };
  const runner = person({ ...RUNNER, profile: { ...RUNNER.profile, trainingMix }, bodyweightKg: 80 });
  const days = trainedDays(runner, { benchKg: 90, bodyKg: 80, weeklyGain: 0.007, rates: true }, 10);
  const [early, late] = [askedIn(days, 1, 2), askedIn(days, 8, 9)];
  for (const id of ['leg_press', 'db_rdl'])
    expect(mean(late.get(id) ?? [])).toBeGreaterThan(mean(early.get(id) ?? []));
});

const FEW_DUMBBELLS = [4, 8, 12, 16, 20, 24, 28];
const withFewDumbbells = (experience: Experience) =>
  lifter(experience, {
    equipment: { ...placeWith('dumbbells', 'bench'), availableLoadsKg: { dumbbells: FEW_DUMBBELLS } },
  });

/** Before the first lighter week. */
const WEEKS_OF_WORK = 6;

it.each<[string, (experience: Experience) => PlanBundleRequest, Partial<Athlete>]>([
  ['in a gym', lifter, {}],
  ['in a gym, in pounds', lifter, { unit: 'lb' }],
  ['who only ticks sets off', lifter, { unit: 'lb', ticks: true, rates: false }],
  ['with dumbbells', atHome, { benchKg: 45 }],
  ['with few dumbbells', withFewDumbbells, { benchKg: 60, dumbbellsKg: FEW_DUMBBELLS }],
])('asks as much strength on heavy days as on the others, of a lifter %s', (_who, bodyFor, details) => {
  const athlete = { benchKg: 90, bodyKg: 80, weeklyGain: GAINS.intermediate, rates: true, ...details };
  const days = trainedDays(bodyFor('intermediate'), athlete, WEEKS_OF_WORK);
  const events = days.flatMap(({ sets }) => sets);
  const asked = new Map<string, number>();
  const changes = days.flatMap(({ workout, sets }) =>
    (workout?.plan.blocks ?? []).flatMap((block) => {
      const { exerciseId, reasons, repRange, suggestedLoadKg: proposedKg } = block;
      const exercise = exerciseById(exerciseId);
      if (!exercise || !isBigLift(exercise) || proposedKg === null) return [];
      const change = strengthFor(block) / (asked.get(exerciseId) ?? strengthFor(block));
      asked.set(exerciseId, strengthFor(block));
      const isHeavy = reasons.some(({ code }) => code === 'UNDULATION_HEAVY_DAY');
      const now = sets[0]?.occurredAtUtc ?? NOW;
      const jump = assessLoadJump({ events, now, exercise, proposedKg, reps: repRange[0] });
      return [{ exerciseId, proposedKg, repRange, isHeavy, change, level: jump.level }];
    }),
  );
  const heavy = changes.filter(({ isHeavy }) => isHeavy);
  // Where there are few dumbbells, few days have heavier ones than the last.
  expect(heavy.length).toBeGreaterThan(details.dumbbellsKg ? 2 : 5);
  expect(heavy.filter(({ change }) => change < 0.93)).toEqual([]);
  expect(heavy.filter(({ level }) => level !== 'ok')).toEqual([]);
});

const LADDERS = {
  steps: Object.fromEntries(CALISTHENICS_LADDERS.map(({ id }) => [id, 2])),
  perWeek: 0.12,
};

const inStyle = (profile: Partial<TrainingProfile>, equipment: readonly string[]) =>
  lifter('intermediate', { profile, equipment: placeWith(...equipment) });

/** Where most is counted in reps and steps, loads alone don't tell it. */
it.each([
  [
    'calisthenics in the park',
    inStyle({ goal: 'calisthenics' }, CALISTHENICS_PARK_TEMPLATE),
    { ladders: LADDERS },
  ],
  [
    'lifts and calisthenics',
    lifter('intermediate', { profile: { style: 'hybrid_calisthenics' } }),
    { ladders: LADDERS },
  ],
  ['CrossFit', inStyle({ style: 'crossfit', crossfit: { division: 'men' } }, CROSSFIT_BOX_TEMPLATE), {}],
])('asks as much of who does %s in the last weeks as in the first', (_style, body, details) => {
  const usual = { benchKg: 90, bodyKg: 80, weeklyGain: GAINS.intermediate, rates: true };
  const athlete: Athlete = { ...usual, ...details };
  const days = trainedDays(body, athlete, WEEKS);
  const sharesIn = (from: number, to: number) => {
    const shares = days.flatMap(({ week, workout }, day) =>
      week < from || week > to
        ? []
        : (workout?.plan.blocks ?? []).flatMap((block) => shareAsked(block, athlete, day)),
    );
    expect(shares.length).toBeGreaterThan(20);
    return shares;
  };
  // What was too hard at first doesn't make the rest any harder.
  const asked = (shares: readonly number[]) => mean(shares.map((share) => Math.min(1, share)));
  const [early, late] = [sharesIn(1, 4), sharesIn(12, 15)];
  expect(asked(late) / asked(early)).toBeGreaterThan(0.88);
  expect(mean(late)).toBeLessThan(1.02);
});

/** Of what somebody can do that day, with what is to be left; none for what is done in a hurry or for practice. */
function shareAsked(block: PlanBlock, athlete: Athlete, day: number): number[] {
  const { exerciseId, role, repRange, targetRir, durationSeconds, suggestedLoadKg } = block;
  const exercise = exerciseById(exerciseId);
  if (!exercise || role || (!isBigLift(exercise) && !ladderStepOf(exerciseId))) return [];
  const onLadder = mostOnLadder(exercise, athlete, day);
  if (onLadder !== undefined) return [(durationSeconds ?? repRange[0] + targetRir) / onLadder];
  if (suggestedLoadKg === null) return [];
  const most = mostReps(exercise, suggestedLoadKg, athlete, 1 + (athlete.weeklyGain * day) / 7);
  return [(repRange[0] + targetRir) / most];
}

/** The strength that the big lifts of some weeks ask for, by their load and reps. */
function askedIn(days: readonly TrainedDay[], from: number, to: number): Map<string, number[]> {
  const asked = new Map<string, number[]>();
  for (const { week, workout } of days) {
    if (week < from || week > to) continue;
    for (const block of workout?.plan.blocks ?? []) {
      const exercise = exerciseById(block.exerciseId);
      const kg = exercise && isBigLift(exercise) ? strengthFor(block) : 0;
      if (kg > 0) asked.set(block.exerciseId, [...(asked.get(block.exerciseId) ?? []), kg]);
    }
  }
  return asked;
}

function strengthFor({ suggestedLoadKg, setPlan, repRange, targetRir, tempo }: PlanBlock): number {
  const reps = (setPlan?.sets[0]?.reps ?? repRange[0]) + targetRir;
  return (suggestedLoadKg ?? 0) * (1 + reps / (isLoweredSlowly(tempo) ? SLOW_SHARE : 1) / 30);
}

it('sends nobody who tells nothing under a bar that hardly goes', () => {
  const athlete = { bodyKg: 80, weeklyGain: GAINS.intermediate, rates: false };
  const hardly = [80, 95, 110].flatMap((benchKg) =>
    trainedDays(
      lifter('intermediate', { profile: { goal: 'strength' } }),
      { ...athlete, benchKg },
      9,
    ).flatMap(({ sets }) =>
      sets.filter(
        ({ kind, reps, load }) => kind === 'working' && load.semantics === 'barTotal' && (reps ?? 9) < 2,
      ),
    ),
  );
  expect(hardly.map(({ exerciseId, load, reps }) => `${exerciseId} ${load.value} × ${reps}`)).toEqual([]);
});

/*
 * Follows people of many kinds through weeks of training and checks where the plans lead them.
 * Each test builds a person or takes one from LIVES, lets trainedDays play the weeks with an
 * athlete of a given strength, and reads the planned blocks or the sets that were done. Some tests
 * look at progress from the first block to the last, others at a limit that has to hold in each
 * week or session. The last ones pass the sets on as events, to see what the powerlifting overview
 * makes of them.
 */
import { MS_PER_DAY, type PlanBundleRequest } from '@velmo/contracts';
import {
  CROSSFIT_BOX_TEMPLATE,
  createDefaultEquipment,
  exerciseById,
  HOME_BAR_TEMPLATE,
  ladderStepOf,
} from '@velmo/exercise-catalog';
import {
  harmfulTo,
  newCareMode,
  type PlanBlock,
  powerliftingOverview,
  RUN_EXERCISES,
  setsByMuscle,
} from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { type Athlete, mostOnLadder, type TrainedDay, trainedDays } from './people/athlete.testing';
import { LIVES, type Life } from './people/lives.testing';
import { NOW, person, placeWith } from './people/people.testing';
import { planDays } from './plan-days';
import { readPlanningRequest } from './planning-request';

const WEEKS = 16;
/**
 * The athlete's real ability, apart from the profile that the planner is given. Several tests
 * change only a part of it.
 */
const BEGINNER: Athlete = {
  benchKg: 60,
  bodyKg: 75,
  weeklyGain: 0.01,
  rates: true,
  ladders: { steps: { push: 1, pull: 1, row: 1, dip: 1, squat: 1 }, perWeek: 0.22 },
};

const lifeOf = (body: PlanBundleRequest): TrainedDay[] => trainedDays(body, BEGINNER, WEEKS);
/**
 * Puts all planned blocks in one row in the order of the days and keeps the day's index with each,
 * as ability depends on it.
 */
const blocksOf = (days: readonly TrainedDay[]): readonly (PlanBlock & { readonly day: number })[] =>
  days.flatMap(({ workout }, day) => (workout?.plan.blocks ?? []).map((block) => ({ ...block, day })));

it('leads a beginner up the ladders of calisthenics, and seldom to what is still too hard', () => {
  // Sets what the beginner could do on that day beside the least that was asked: 10 possible reps
  // for 8 asked are a share of 1.25. Holds are measured in seconds instead.
  const steps = blocksOf(
    lifeOf(person({ profile: { goal: 'calisthenics' }, equipment: placeWith(...HOME_BAR_TEMPLATE) })),
  ).flatMap(({ day, exerciseId, repRange, durationSeconds }) => {
    const place = ladderStepOf(exerciseId);
    const exercise = exerciseById(exerciseId);
    const most = exercise && mostOnLadder(exercise, BEGINNER, day);
    // Leaves out what is on no ladder, and also steps of which the helper gives nothing or zero.
    if (!place || !most) return [];
    return [
      { day, ladder: place.ladder.id, step: place.index, share: most / (durationSeconds ?? repRange[0]) },
    ];
  });
  // The first four weeks are left out of this check, while the planner has little to go by.
  const later = steps.filter(({ day }) => day >= 28);
  // Too hard means that less than half of what was asked is possible, such as 3 reps where 8 are
  // the least.
  expect(later.filter(({ share }) => share < 0.5).length / later.length).toBeLessThan(0.05);
  for (const ladder of ['push', 'pull', 'squat']) {
    const reached = steps.filter((each) => each.ladder === ladder).map(({ step }) => step);
    // The highest step counts, not the last one. The ladder's name is the message, so that a
    // failure says which one fell short.
    expect(Math.max(...reached), ladder).toBeGreaterThanOrEqual(3);
  }
});

it('has who can’t do a pull-up yet pull each week, with nothing but a bar for it', () => {
  const sixDays = { daysPerWeek: 6, scheduledWeekdays: [0, 1, 2, 3, 4, 5] };
  const body = person({
    profile: { goal: 'calisthenics', experience: 'advanced', ...sixDays },
    equipment: placeWith('pullup_bar', 'table'),
  });
  const days = trainedDays(body, BEGINNER, 6);
  for (let week = 0; week < 6; week++) {
    // Each week is summed up by itself, so a good week can't make up for one without pulling.
    const sets = setsByMuscle(days.flatMap((day) => (day.week === week ? day.sets : [])));
    expect(sets.get('lats') ?? 0, `week ${week}`).toBeGreaterThan(3);
  }
});

it('leaves the legs out of no session for the sake of hanging from the bar', () => {
  // These ladders replace the beginner's as a whole; pull, row and dip aren't carried over.
  const heavy: Athlete = {
    ...BEGINNER,
    bodyKg: 96,
    ladders: { steps: { push: 1, squat: 0.5 }, perWeek: 0.15 },
  };
  const body = person({
    profile: { goal: 'calisthenics', birthYear: 1976, durationMinutes: 35 },
    equipment: placeWith(...HOME_BAR_TEMPLATE),
  });
  const sessions = trainedDays(body, heavy, 6).flatMap(({ workout }) =>
    workout?.plan.focus === 'full_body' ? [workout.plan.blocks] : [],
  );
  // Only blocks without a role count, so a squat in the warm-up doesn't stand in for leg work.
  const forLegs = sessions.map((blocks) =>
    blocks.some(
      ({ exerciseId, role }) =>
        !role &&
        ['squat', 'lunge', 'hinge', 'hip_extension'].includes(exerciseById(exerciseId)?.pattern ?? ''),
    ),
  );
  // Three sessions in each of six weeks make 18. The comparison fails for a missing session as
  // well as for one without legs.
  expect(forLegs).toEqual(Array.from({ length: 18 }, () => true));
});

it.each([30, 45])(
  'squats each time with who trains twice a week for %s minutes, and bridges in turns with the trunk',
  (durationMinutes) => {
    const week = { daysPerWeek: 2, scheduledWeekdays: [0, 3], durationMinutes };
    const profile = { goal: 'calisthenics' as const, ...week };
    // The trunk and the bridge start at the same half step, below push and squat.
    const steps = { push: 1, squat: 1, hinge: 0.5, core: 0.5, l_sit: 0, hanging: 0 };
    const athlete: Athlete = { ...BEGINNER, ladders: { steps, perWeek: 0.2 } };
    const sessions = trainedDays(person({ profile, equipment: placeWith() }), athlete, 4).flatMap(
      ({ workout }) =>
        workout?.plan.focus === 'full_body'
          ? [workout.plan.blocks.map(({ exerciseId }) => exerciseById(exerciseId)?.pattern)]
          : [],
    );
    // Two days in each of four weeks; with fewer, the checks below would say less.
    expect(sessions).toHaveLength(8);
    expect(sessions.filter((patterns) => !patterns.includes('squat'))).toEqual([]);
    // At least three of the eight have to hold a bridge, but not all of them, as it takes turns.
    expect(sessions.filter((patterns) => patterns.includes('hip_extension')).length).toBeGreaterThan(2);
  },
);

it('brings who begins to run to half an hour without a break', () => {
  const body = person({
    profile: { goal: 'cardio', durationMinutes: 30, favoriteExerciseIds: ['outdoor_run'] },
    equipment: placeWith(),
  });
  const runs = blocksOf(lifeOf(body)).filter(({ exerciseId }) => RUN_EXERCISES.includes(exerciseId));
  // The first run is in pieces of a minute at most.
  expect(runs[0]?.durationSeconds).toBeLessThanOrEqual(60);
  // One set of 1800 seconds is the half hour without a break.
  expect(runs.at(-1)).toMatchObject({ sets: 1, durationSeconds: 1800 });
});

it('gives CrossFit most of the time that was asked for, and its lifts loads that rise', () => {
  const days = lifeOf(
    person({
      profile: {
        style: 'crossfit',
        experience: 'intermediate',
        durationMinutes: 60,
        crossfit: { division: 'men' },
      },
      equipment: placeWith(...CROSSFIT_BOX_TEMPLATE),
    }),
  );
  // Only sessions with the focus 'crossfit' go into the average; other days would distort it.
  const minutes = days.flatMap(({ workout }) =>
    workout?.plan.focus === 'crossfit' ? [workout.plan.estimatedSeconds / 60] : [],
  );
  expect(minutes.reduce((sum, each) => sum + each, 0) / minutes.length).toBeGreaterThan(45);
  // Warm-ups and blocks without a load are left out, so that the first and the last are comparable
  // working loads.
  const presses = blocksOf(days).flatMap(({ exerciseId, role, suggestedLoadKg }) =>
    exerciseId === 'barbell_bench' && !role && suggestedLoadKg ? [suggestedLoadKg] : [],
  );
  expect(presses.length).toBeGreaterThan(5);
  // Only the two ends are compared; lighter days in between are allowed.
  expect(presses.at(-1)).toBeGreaterThan(presses[0] ?? 0);
});

it('keeps what comes round after round without a rest far lighter than sets with one', () => {
  const body = person({
    profile: {
      style: 'crossfit',
      experience: 'intermediate',
      durationMinutes: 60,
      daysPerWeek: 5,
      scheduledWeekdays: [0, 1, 2, 3, 4],
      crossfit: { division: 'men', level: 'scaled' },
    },
    equipment: placeWith(...CROSSFIT_BOX_TEMPLATE),
  });
  const presses = blocksOf(trainedDays(body, { ...BEGINNER, benchKg: 90 }, 7)).filter(
    ({ exerciseId }) => exerciseId === 'barbell_bench',
  );
  // The reason code tells the presses within rounds from those with a rest.
  const isInRounds = ({ reasons }: PlanBlock) => reasons.some(({ code }) => code === 'CROSSFIT_MOVE');
  // Divides each press within rounds by the latest rested one planned before it: 45 kg after 75 kg
  // give 0.6. Presses with no rested one before them are dropped.
  const shares = presses.flatMap((press, place) => {
    const rested = presses.slice(0, place).findLast((each) => !isInRounds(each));
    return isInRounds(press) && rested ? [(press.suggestedLoadKg ?? 0) / (rested.suggestedLoadKg ?? 0)] : [];
  });
  // Guards the two limits below, which would hold for an empty list.
  expect(shares.length).toBeGreaterThan(1);
  expect(Math.max(...shares)).toBeLessThan(0.8);
  // Far lighter, but not so light that the work is lost.
  expect(Math.min(...shares)).toBeGreaterThan(0.4);
});

it('asks nothing of a hurt back that harms it, on any day', () => {
  const careMode = newCareMode({
    areas: ['lower_back', 'sciatica'],
    plan: 'alongside',
    sessionsPerWeek: 2,
    sessionMinutes: 20,
    now: NOW,
  });
  const body = person({ profile: { careMode } });
  const isHarmful = harmfulTo(body.profile, NOW);
  // Takes every block, warm-ups and extras included, since those could harm the back just as well.
  const planned = blocksOf(lifeOf(body)).flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? []);
  expect(planned.length).toBeGreaterThan(20);
  expect(planned.filter(isHarmful).map(({ id }) => id)).toEqual([]);
});

it('leads to a push-up who can’t do one yet, by easier ones', () => {
  const { body, athlete } = LIVES['a beginner without any kit'];
  const presses = trainedDays(body, athlete, WEEKS).flatMap(({ workout, sets }) =>
    (workout?.plan.blocks ?? []).flatMap(({ exerciseId, repRange }) => {
      // Only the sets of the same day count. If none was done, the maximum is minus infinity, so a
      // press that was planned but left out fails below.
      const reps = sets.flatMap((set) => (set.exerciseId === exerciseId ? (set.reps ?? []) : []));
      return ladderStepOf(exerciseId)?.ladder.id === 'push' ? [{ reps: Math.max(...reps), repRange }] : [];
    }),
  );
  expect(presses.length).toBeGreaterThan(20);
  // The best set has to reach the low end of its range, and that end may not be under four reps.
  // This rules out steps that are still too hard.
  expect(presses.filter(({ reps, repRange: [low] }) => reps < low || low < 4)).toEqual([]);
});

it('asks for less than before of who is back after an illness, on each of the first days', () => {
  const { body, athlete } = LIVES['a man back after six weeks of illness'];
  // Keeps the planned order of the week, in which the expected loads below are listed. A missing
  // load becomes zero and would show there.
  const loads = blocksOf(trainedDays(body, athlete, 1)).flatMap(({ exerciseId, suggestedLoadKg }) =>
    exerciseId === 'barbell_bench' || exerciseId === 'barbell_squat' ? [suggestedLoadKg ?? 0] : [],
  );
  // The first bench press left nothing.
  expect(loads).toEqual([72.5, 90, 65, 90]);
});

it('gives arms that have a day of their own most of its time, and a single kettlebell more than squats', () => {
  const firstWeek = ({ body, athlete }: Life) => trainedDays(body, athlete, 1);
  const bodybuilder = firstWeek(LIVES['a lifter of many years on five days, one muscle each']);
  const arms = bodybuilder.find(({ workout }) => workout?.plan.focus === 'arms')?.workout?.plan;
  // A week without a day for the arms gives zero minutes and fails here.
  expect((arms?.estimatedSeconds ?? 0) / 60).toBeGreaterThan(40);
  // Only sets with a load count, so squats without the kettlebell don't.
  const lifted = firstWeek(LIVES['somebody who wants to last longer, with one kettlebell']).flatMap(
    ({ sets }) => sets.flatMap(({ exerciseId, load }) => (load.value ? [exerciseId] : [])),
  );
  const patterns = new Set(lifted.map((id) => exerciseById(id)?.pattern));
  // Other patterns may come along; these three are the least.
  expect([...patterns]).toEqual(expect.arrayContaining(['squat', 'hinge', 'horizontal_pull']));
});

it('spares a sore elbow too much work, and gives it more reps where the next step would harm it', () => {
  const { body, athlete } = LIVES['somebody in the park with a sore elbow'];
  const days = trainedDays(body, athlete, 6);
  for (let week = 0; week < 6; week++) {
    const sets = setsByMuscle(days.flatMap((day) => (day.week === week ? day.sets : [])));
    // The muscle with the most sets decides, in each of the six weeks.
    expect(Math.max(...sets.values())).toBeLessThanOrEqual(18);
  }
  const dips = blocksOf(days).filter(({ exerciseId }) => exerciseId === 'bench_dip');
  // From a range of 8 to 15 the dips end at a fixed 20: the reps grow while the exercise stays the
  // same.
  expect(dips[0]?.repRange).toEqual([8, 15]);
  expect(dips.at(-1)?.repRange).toEqual([20, 20]);
});

it('trains both sides of the thigh of who has one leg to train, and its front without any machine, too', () => {
  const { body, athlete } = LIVES['somebody in a gym whose left leg carries nothing'];
  const sets = setsByMuscle(trainedDays(body, athlete, 1).flatMap((day) => day.sets));
  // The smaller of the two has to be above five, so much work for one side can't hide too little
  // for the other.
  expect(Math.min(sets.get('quadriceps') ?? 0, sets.get('hamstrings') ?? 0)).toBeGreaterThan(5);
  // The same person and the same strength, only with another place to train.
  const atHome = trainedDays({ ...body, equipment: placeWith('dumbbells', 'bench') }, athlete, 1);
  const forFront = atHome
    .flatMap((day) => day.sets)
    .filter(({ exerciseId }) => exerciseId === 'straight_leg_raise');
  expect(forFront.length).toBeGreaterThan(5);
});

it('raises the pulse of a wheelchair user sitting down, once a day', () => {
  const { body, athlete } = LIVES['a wheelchair user with dumbbells, bands and a cable'];
  const day = trainedDays(body, athlete, 1).find(({ workout }) => workout?.plan.focus === 'cardio');
  expect(day?.sets.length).toBeGreaterThan(10);
  // The evening of the training day itself, so that its sets are already done.
  const now = `${day?.date}T20:00:00.000Z`;
  // The events are only the sets of that day. Planning again has to see the cardio as the day's
  // training and answer with rest.
  const [today] = planDays(readPlanningRequest({ ...body, now, events: [...(day?.sets ?? [])] }));
  expect(today?.decision).toMatchObject({ kind: 'rest', reasons: [{ code: 'TRAINED_TODAY' }] });
});

it('asks who begins at 78 for nothing that goes only once', () => {
  const { body, athlete } = LIVES['a woman of 78 who begins at home'];
  const sets = trainedDays(body, athlete, 8).flatMap((day) => day.sets);
  expect(sets.length).toBeGreaterThan(200);
  // Sets without reps, such as holds, are passed over.
  expect(sets.filter(({ reps }) => reps !== null && reps < 5)).toEqual([]);
});

it('leads from the way down to whole chin-ups who has only a bar', () => {
  const { body, athlete } = LIVES['a beginner with a bar in the door frame'];
  // A set without reps counts as zero and so among the poor ones below.
  const pulls = trainedDays(body, athlete, WEEKS).flatMap(({ week, sets }) =>
    sets.flatMap(({ exerciseId, reps }) =>
      ladderStepOf(exerciseId)?.ladder.id === 'pull' ? [{ week, exerciseId, reps: reps ?? 0 }] : [],
    ),
  );
  // Each of the sixteen weeks needs at least one set of pulling.
  expect(new Set(pulls.map(({ week }) => week)).size).toBe(WEEKS);
  // Single reps may happen, but in fewer than one set of ten.
  expect(pulls.filter(({ reps }) => reps < 2).length / pulls.length).toBeLessThan(0.1);
  expect(pulls[0]?.exerciseId).toBe('negative_pullup');
  // The way is from lowering oneself to the full movement, so both ends are named.
  expect(pulls.at(-1)).toMatchObject({ exerciseId: 'chin_up' });
});

it.each<[keyof typeof LIVES, string]>([
  ['somebody back after a knee surgery', 'legWork'],
  ['somebody who does CrossFit with a sore knee', 'legWork'],
  ['a woman of 68 with weak bones and a sore shoulder', 'armWork'],
  ['a pregnant woman who is used to train', 'legWork'],
])('leaves %s the reserve that the body needs', (name, demand) => {
  const { body, athlete } = LIVES[name];
  // Collects the reps left in reserve from loaded sets that strain the sore or spared part. Sets
  // without a load or without a noted reserve say nothing here.
  const left = trainedDays(body, athlete, 8).flatMap(({ sets }) =>
    sets.flatMap(({ exerciseId, rir, load }) => {
      const isSpared = exerciseById(exerciseId)?.demands.some((each) => each === demand);
      return isSpared && load.value !== null && rir !== null ? [rir] : [];
    }),
  );
  expect(left.length).toBeGreaterThan(30);
  // Less than two in reserve is tolerated in under a tenth of the sets, as no estimate hits each
  // time.
  expect(left.filter((rir) => rir < 2).length / left.length).toBeLessThan(0.1);
});

it.each([true, false])('knows what a powerlifter can lift at the meet; rated: %s', (rates) => {
  const { body, athlete } = LIVES['a powerlifter six weeks before a meet'];
  // The same weeks are played with and without ratings of effort, as the estimate has to hold for
  // both.
  const days = trainedDays(body, { ...athlete, rates }, 6);
  // The history that the person already has comes first, then the six weeks just played.
  const events = [...readPlanningRequest(body).events, ...days.flatMap(({ sets }) => sets)];
  const { profile } = body;
  const { attempts } = powerliftingOverview({ profile, events, now: '2026-04-10T20:00:00.000Z' });
  // Six weeks of gain on top of the start: at 0.005 a week the factor is 1.03.
  const form = 1 + 6 * athlete.weeklyGain;
  // Divides each third attempt by what the athlete can really lift. With a bench of 100 kg and
  // that factor, the squat is measured against 133.9 kg and the deadlift against 144.2 kg.
  const shares = [
    (attempts.squat?.third ?? 0) / (1.3 * athlete.benchKg * form),
    (attempts.bench?.third ?? 0) / (athlete.benchKg * form),
    (attempts.deadlift?.third ?? 0) / (1.4 * athlete.benchKg * form),
  ];
  expect(Math.min(...shares)).toBeGreaterThan(0.95);
  // The band is narrower above than it may look: an attempt of 107 kg for somebody good for 100 kg
  // fails already.
  expect(Math.max(...shares)).toBeLessThan(1.06);
});

it.each(['kg', 'lb'] as const)('lets no meet change what was lifted before it was entered, in %s', (unit) => {
  const powerlifting = { startedAtUtc: NOW };
  const body = person({
    profile: {
      goal: 'strength',
      style: 'powerlifting',
      experience: 'intermediate',
      durationMinutes: 90,
      daysPerWeek: 4,
      scheduledWeekdays: [0, 1, 3, 4],
      powerlifting,
    },
    equipment: createDefaultEquipment('gym', 'powerlifting_gym'),
  });
  // The last week was one to recover.
  const weeks = 11;
  const days = trainedDays(body, { benchKg: 100, bodyKg: 85, weeklyGain: 0.005, rates: false, unit }, weeks);
  const events = days.flatMap(({ sets }) => [...sets]);
  // Counts from the start of the training, so the eleven weeks played end at 77 days.
  const weeksLater = (count: number) => new Date(Date.parse(NOW) + count * 7 * MS_PER_DAY).toISOString();
  const now = weeksLater(weeks);
  // Plans from the same events each time and changes nothing but the meet, given in weeks from
  // now; a negative number is a meet that has passed. Without a number no meet is entered.
  const withMeetIn = (away?: number) => {
    const meet = away && { dateUtc: weeksLater(weeks + away), federation: 'ipf' as const };
    const profile = { ...body.profile, powerlifting: { ...powerlifting, ...(meet && { meet }) } };
    const { estimates } = powerliftingOverview({ profile, events, now });
    const blocks = planDays(readPlanningRequest({ ...body, profile, events, now })).flatMap(({ decision }) =>
      decision.kind === 'workout' ? decision.plan.blocks : [],
    );
    // The row is an accessory that shows whether the meet reaches beyond the competition lifts.
    const row = blocks.find(({ exerciseId }) => exerciseById(exerciseId)?.pattern === 'horizontal_pull');
    return { estimates, rowId: row?.exerciseId, rowKg: row?.suggestedLoadKg };
  };
  const without = withMeetIn();
  // Makes sure that there is a row with a real load, as two missing ones would be equal as well.
  expect(without.rowKg).toBeGreaterThan(50);
  // At twelve weeks the row has to stay the same too, both the exercise and its load.
  expect(withMeetIn(12)).toEqual(without);
  // Closer to the meet, or just after it, the row may change, but the estimates may not.
  for (const away of [-1, 1, 3, 8]) expect(withMeetIn(away).estimates).toEqual(without.estimates);
});

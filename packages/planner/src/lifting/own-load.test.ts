/*
 * Feeds hand-made logs of past sets to the planner and checks the load, the rep range and at times
 * the reasons, tempo or warm-ups of the next block. Cases build events with logOf, change what
 * matters (reserve, source, one load, dates), and pass them to blockAfter or blockAfterAsked. Both
 * turn them into a planning request, derive today and its demand, take a dose from doseOf and hand
 * it to loadedBlock. blockAfter can overwrite parts of that dose and of the profile;
 * blockAfterAsked adds what earlier plans had asked for, matched to the log by session id. Cases
 * about warm-ups, several lifts or tiredness build the same chain by hand.
 */
import { type EquipmentProfile, MS_PER_DAY, type SetEvent, type TrainingProfile } from '@velmo/contracts';
import { createDefaultEquipment, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { createSetEvent, newCareMode, type PlanBlock } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { uuid } from '../people/history.testing';
import { NOW, PERSON_ID, person, placeWith } from '../people/people.testing';
import { readPlanningRequest } from '../planning-request';
import { todayOf } from '../today';
import { demandOf } from './demand';
import { type Dose, doseOf } from './dose';
import { loadedBlock, loadedBlocks, withWarmupSets } from './loaded-block';
import type { MuscleNeed } from './muscle-need';

/**
 * One fixed need for whatever exercise a case is about, so curls and rows too are dosed with it.
 * Nothing is done, wished or spared: measured as weight minus done sets over weekly sets, it lacks
 * 1 - 0/12 = 1, a whole week. What differs between cases is thus the log, the profile or the
 * place, and not the need.
 */
const NEED: MuscleNeed = {
  muscleId: 'quadriceps',
  weight: 1,
  weeklySets: 12,
  doneSets: 0,
  isWished: false,
  isSpared: false,
  wasServed: false,
  ownSets: 0,
  isDue: false,
  isForSize: false,
  isOwed: false,
  hasNoLift: false,
  state: 'fresh',
  reasons: [],
};

/**
 * The load comes first, then the reps of one set after the other: [45, 8, 8, 11] is three sets
 * with 45 kg. A load of 0 stands for work without a logged weight, and a load without reps makes a
 * session that has no sets but still takes up its place in time.
 */
type Session = readonly [loadKg: number, ...reps: number[]];

/** The sets of workouts that were three days apart, the last one three days ago. Nobody told how hard they were. */
const logOf = (exerciseId: string, sessions: readonly Session[]): SetEvent[] =>
  sessions.flatMap(([loadKg, ...reps], place) =>
    reps.map((count, index) => {
      // Later tuples are later in time: of two sessions, place 0 lies 3 * 2 = 6 days back and
      // place 1 three. The minute for each index gives the sets of a session different times in
      // the order of the tuple, which matters since several cases turn on which set came first.
      const atMs = Date.parse(NOW) - 3 * (sessions.length - place) * MS_PER_DAY + index * 60_000;
      // Ids follow from the places: the third set of the second session gets 10 * 1 + 2 = 12. More
      // than ten sets in a session would run into the ids of the next. Two logs that are joined
      // need other ids for one of them, since each call begins again at session 0 and set 0.
      const set = createSetEvent({
        id: uuid(3, 10 * place + index),
        sessionId: uuid(2, place),
        userId: PERSON_ID,
        exerciseId,
        occurredAtUtc: new Date(atMs).toISOString(),
        reps: count,
      });
      // Only the number of the load is replaced; the spread keeps whatever else createSetEvent has
      // put into it for this exercise.
      return { ...set, load: { ...set.load, value: loadKg } };
    }),
  );

// A row holds the name, the experience, the exercise, its sessions from the oldest on, and the
// load and range to expect. The range comes from doseOf, as no dose is passed. In the first row a
// set of 16 is beyond the 14 at the top, but the last one had 11, so the load stays and the range
// begins at 11. For calves 2.5 kg more is about 5 percent of 47.5 and gets taken, while it would
// be a tenth of 25, where 17 reps become 18 first.
it.each<[string, TrainingProfile['experience'], string, readonly Session[], number, [number, number]]>([
  [
    'more reps where only the first set has left the range',
    'beginner',
    'single_db_row',
    [
      [12.5, 16, 13, 11],
      [12.5, 16, 13, 11],
    ],
    12.5,
    [11, 14],
  ],
  [
    'the same load on the first day for more reps',
    'intermediate',
    'barbell_squat',
    [
      [45, 8, 8, 11],
      [45, 9, 12, 9],
      [47.5, 9, 9, 9],
    ],
    45,
    [10, 14],
  ],
  [
    'one rep more, not a heavy day, where nothing heavier goes yet',
    'intermediate',
    'barbell_squat',
    [
      [47.5, 8, 8, 8],
      [47.5, 9, 9, 9],
    ],
    47.5,
    [10, 12],
  ],
  [
    'the load of before, a rep less than it went, on the day after a heavy one',
    'intermediate',
    'barbell_squat',
    [
      [62.5, 8, 8, 8],
      [62.5, 9, 9, 9],
      [65, 6, 6, 6],
    ],
    62.5,
    [8, 14],
  ],
  [
    'the same load of who is on the way back from a bad day',
    'intermediate',
    'barbell_squat',
    [
      [60, 8, 8, 8],
      [60, 5, 4, 4],
      [60, 6, 6, 6],
    ],
    60,
    [6, 11],
  ],
  [
    'the lighter dumbbell after sixes, since most of a squat is the body',
    'beginner',
    'goblet_squat',
    [
      [12.5, 6, 6, 6],
      [12.5, 6, 6, 6],
    ],
    10,
    [8, 12],
  ],
  [
    'the reps of before after a single bad day',
    'beginner',
    'incline_db_curl',
    [
      [7.5, 12, 12],
      [7.5, 6, 6],
    ],
    7.5,
    [12, 15],
  ],
  [
    'the next plate after a first time with all that its longest set asked for',
    'intermediate',
    'standing_calf_raise',
    [[47.5, 17, 17, 17]],
    50,
    [12, 20],
  ],
  [
    'more reps first where the next plate is far',
    'intermediate',
    'standing_calf_raise',
    [[25, 17, 17, 17]],
    25,
    [18, 20],
  ],
  [
    'the next plate of a stack, far as it is, once twenty go time after time',
    'beginner',
    'seated_leg_curl',
    [
      [10, 20, 20],
      [10, 20, 20],
      [10, 20, 20],
    ],
    15,
    [5, 9],
  ],
])('asks for %s', (_what, experience, exerciseId, sessions, loadKg, repRange) => {
  // toMatchObject looks at these two fields alone, so reasons or sets may change without breaking
  // the table.
  expect(blockAfter(logOf(exerciseId, sessions), experience)).toMatchObject({
    suggestedLoadKg: loadKg,
    repRange,
  });
});

it('goes on from the reps that a later set still reached, and not from those that the sets before it stopped at', () => {
  // The increments are replaced as a whole, which makes 10 kg the step that follows 7.5 on a
  // cable.
  const equipment = { ...createDefaultEquipment(), incrementsKg: { cable: 2.5 } };
  const loadAfter = (...reps: number[]) =>
    blockAfter(logOf('cable_lateral_raise', [[7.5, ...reps]]), 'intermediate', {}, {}, equipment)
      .suggestedLoadKg;
  // The same three numbers in both orders: the sum, the fewest and the most are equal, so only the
  // order can tell them apart. Climbing from 16 to 24 shows that the first set had stopped early,
  // and earns 10 kg; falling from 24 to 16 shows an end, and stays at 7.5.
  expect([loadAfter(16, 20, 24), loadAfter(24, 20, 16)]).toEqual([10, 7.5]);
});

it('stays with the load that the last workout has come down to, though one rep more of the heavier one was near', () => {
  const rows = logOf('db_bench', [
    [27.5, 11, 7, 6],
    [27.5, 6, 9, 8],
  ]);
  // Places run through both sessions. The first day becomes 25 kg for 11, then 27.5 for 7 and 6;
  // the second begins with 27.5 for 6 and comes down to 25 for 9 and 8.
  const lighter = [0, 4, 5];
  // Places 0 and 3 are the first sets of their sessions and get a reserve of 2 and 1; for the
  // others the spread of false adds nothing, so their reserve stays as createSetEvent left it.
  const log = rows.map((set, place) => ({
    ...set,
    load: { ...set.load, value: lighter.includes(place) ? 25 : 27.5 },
    ...(place % 3 === 0 && { rir: place === 0 ? 2 : 1, effortSource: 'reportedRir' as const }),
  }));
  expect(blockAfter(log, 'intermediate').suggestedLoadKg).toBe(25);
});

it.each(['barbell_squat', 'db_curl'])('lets no typing error decide the next load of a %s', (exerciseId) => {
  const tens = logOf(
    exerciseId,
    [1, 2, 3, 4].map(() => [10, 8, 8, 8]),
  );
  const { suggestedLoadKg } = blockAfter(tens, 'intermediate');
  // Each of the 4 * 3 = 12 sets gets the wrong 100 kg in turn, because a mistake in the latest
  // session or in a first set could count for more than one further back. The message names the
  // place, or a failure wouldn't tell which set was let through.
  for (const [mistyped] of tens.entries()) {
    const log = tens.map((set, at) =>
      at === mistyped ? { ...set, load: { ...set.load, value: 100 } } : set,
    );
    expect(blockAfter(log, 'intermediate').suggestedLoadKg, `set ${mistyped}`).toBe(suggestedLoadKg);
  }
});

it('goes on from a load that all sets of the last day had, however much more it is', () => {
  // Two sessions with one load, then one with far more for the same eights. Unlike the mistyped
  // 100 kg above, which stands alone in its session, all three sets agree here, so even 2.4 times
  // as much (50 to 120 kg) is taken for real.
  const jump = (exerciseId: string, kg: number, nextKg: number) =>
    blockAfter(
      logOf(exerciseId, [
        [kg, 8, 8, 8],
        [kg, 8, 8, 8],
        [nextKg, 8, 8, 8],
      ]),
      'beginner',
    ).suggestedLoadKg;
  expect([jump('barbell_squat', 20, 40), jump('leg_press', 50, 120)]).toEqual([40, 120]);
});

it('asks for no more on a heavy day after the lift has failed, and for less after two such days', () => {
  const heavyAfter = (exerciseId: string, ...sessions: readonly Session[]) => {
    // Range, reserve and kind of day are fixed, so that the comparisons below depend on the
    // sessions alone and not on which day doseOf would make of today.
    const day: Partial<Dose> = { repRange: [4, 6], targetRir: 2, repDay: 'heavy' };
    const { suggestedLoadKg, repRange } = blockAfter(logOf(exerciseId, sessions), 'intermediate', day);
    return [suggestedLoadKg ?? 0, repRange[0]] as const;
  };
  // Four variations on two questions: did 92.5 kg go six or five times, and did the 90 kg after it
  // go seven times or stop at three? After sixes and a good day the load rises; after sixes and a
  // failure it stays at 92.5. After fives the load stays either way, and the reps go to 6 or
  // remain at 5.
  expect(heavyAfter('barbell_squat', [90, 7, 7], [92.5, 6, 6], [90, 7, 7])[0]).toBeGreaterThan(92.5);
  expect(heavyAfter('barbell_squat', [90, 7, 7], [92.5, 6, 6], [90, 3])[0]).toBe(92.5);
  expect(heavyAfter('barbell_squat', [90, 7, 7], [92.5, 5, 5], [90, 7, 7])).toEqual([92.5, 6]);
  expect(heavyAfter('barbell_squat', [90, 7, 7], [92.5, 5, 5], [90, 3])).toEqual([92.5, 5]);
  // Two failures in a row count for more than one. Here 65 kg went twice and 62.5 three times,
  // which brings the load to 55, below both. In the next line the two failures share one load, 90
  // kg, and the answer has to be under it.
  expect(heavyAfter('barbell_bench', [62.5, 7, 7], [65, 2, 2], [62.5, 3, 3])[0]).toBe(55);
  expect(heavyAfter('barbell_squat', [92.5, 6, 6], [90, 3, 3], [90, 3, 3])[0]).toBeLessThan(90);
});

it('asks for no old load again after it has failed and a lighter one was hard', () => {
  const log = logOf('barbell_deadlift', [
    [140, 5, 5, 5],
    [140, 1],
    [120, 4, 4, 4],
  ]);
  const loadWith = (rir: number) => {
    // The first two sessions have 3 + 1 sets, so places beyond 3 are the fours with 120 kg. Only
    // these get a reserve; the single rep with 140 stays as it was.
    const told = log.map((set, place) =>
      place > 3 ? { ...set, rir, effortSource: 'reportedRir' as const } : set,
    );
    const day: Partial<Dose> = { repRange: [4, 6], targetRir: 2, repDay: 'heavy' };
    return blockAfter(told, 'intermediate', day).suggestedLoadKg;
  };
  // Four reps with one left is five in all, close to the end, so the load stays under 125. With
  // five left it would have been nine, which is proof enough to go beyond 130 although 140 has
  // failed.
  expect(loadWith(1)).toBeLessThan(125);
  expect(loadWith(5)).toBeGreaterThan(130);
});

it('gives who calls a failed lift too hard less than that, on whatever kind of day', () => {
  const log = logOf('barbell_squat', [
    [82.5, 7, 7],
    [80, 9, 9],
    [82.5, 3, 3],
  ]);
  // The label goes on the last set alone, the second of the threes with 82.5 kg. With null the log
  // stays as it is, which gives the loads to compare with.
  const loadAfter = (effortLabel: SetEvent['effortLabel'], day: Partial<Dose>) =>
    blockAfter(
      [...log.slice(0, -1), ...log.slice(-1).map((set) => ({ ...set, effortLabel }))],
      'intermediate',
      day,
    ).suggestedLoadKg;
  const days: Partial<Dose>[] = [
    { repRange: [10, 14], repDay: 'volume' },
    { repRange: [6, 10], repDay: 'heavy' },
  ];
  // Without a label the failure costs little: 80 kg on the day for volume, and the same 82.5 on
  // the heavy one. Called hard, it takes both under 75, also below the 80 kg that went nine times.
  expect(days.map((day) => loadAfter(null, day))).toEqual([80, 82.5]);
  for (const day of days) expect(loadAfter('hard', day)).toBeLessThan(75);
});

it('has a lighter day leave more than the heavy one before it did', () => {
  const log = logOf('barbell_bench', [
    [100, 5, 5, 5],
    [102.5, 4, 4, 4],
  ]);
  // The same reserve goes on all six sets, so the two runs differ in nothing but whether two or
  // three reps were left on the heavy days.
  const dayAfter = (rir: number) => {
    const day: Partial<Dose> = { repRange: [5, 8], repDay: 'volume' };
    const { suggestedLoadKg, repRange } = blockAfter(
      log.map((set) => ({ ...set, rir })),
      'advanced',
      day,
    );
    return [suggestedLoadKg, repRange[0]];
  };
  // Both reserves lead to the same answer: 95 kg is 7.5 less than the last load and also below the
  // 100 that went for five, so that five reps now leave more than they did.
  expect([2, 3].map(dayAfter)).toEqual([
    [95, 5],
    [95, 5],
  ]);
});

it('asks on a lighter day for more reps than the heavy one had, and not for more than ever went', () => {
  const lighterAfter = (heavy: Session) => {
    const day: Partial<Dose> = { repRange: [5, 8], targetRir: 2, repDay: 'volume' };
    const block = blockAfter(logOf('barbell_squat', [[100, 6, 6, 6], heavy]), 'intermediate', day);
    return [block.suggestedLoadKg, block.repRange[0]];
  };
  // One rep more than the heavy day had is asked for: 4 + 1 = 5 with 100 kg, which has gone six
  // times. After fives it is 5 + 1 = 6, and that is all that ever went with 100 kg while two are
  // to be left, so the load drops to 95.
  expect(lighterAfter([102.5, 4, 4, 4])).toEqual([100, 5]);
  expect(lighterAfter([102.5, 5, 5, 5])).toEqual([95, 6]);
});

it('puts more on the bar of a lighter day, rather than ask for twenty reps', () => {
  const log = logOf('barbell_squat', [
    [50, 14, 14, 14],
    [62.5, 14, 14, 14],
  ]);
  // Fourteen reps is the top of this range, and 62.5 kg has just reached it. Going back to the 50
  // kg of the first session would need far more reps to be any work, so the lighter day takes 60
  // and keeps to 10 to 14.
  const block = blockAfter(log, 'intermediate', { repRange: [10, 14], targetRir: 2, repDay: 'volume' });
  expect(block).toMatchObject({ suggestedLoadKg: 60, repRange: [10, 14] });
});

it('takes reps that were left in a first set for done once the later ones had them', () => {
  const log = logOf('barbell_squat', [[60, 8, 11, 11]]);
  // Only the first set is told to have had reps left: 8 + 5 = 13 could have gone. The later sets
  // did 11 of them, so that reserve is no sign of a load that is too light, and 60 kg stays.
  const told = log.map((set, place) => (place === 0 ? { ...set, rir: 5 } : set));
  expect(blockAfter(told, 'intermediate', { repRange: [8, 12], targetRir: 2 }).suggestedLoadKg).toBe(60);
});

/**
 * Changes the source and nothing else. Running a log with and without it shows what is due to its
 * having been brought from elsewhere.
 */
const brought = (set: SetEvent): SetEvent => ({ ...set, source: 'imported' });

it('begins no heavier than a log from elsewhere ends, unless every set was full', () => {
  const heavy: Partial<Dose> = { repRange: [6, 10], repDay: 'heavy' };
  const loadsAfter = (...reps: number[]) => {
    const log = logOf('lat_pulldown', [[70, ...reps]]);
    // The first answer is for the log as the user's own, the second for the same sets as imported
    // ones.
    return [log, log.map(brought)].map((events) => blockAfter(events, 'intermediate', heavy).suggestedLoadKg);
  };
  // With a range up to 10, one full set is enough for 75 kg in an own log, while the imported one
  // stays at 70 because of the 9 and the 8. Three tens leave no doubt, and both go up.
  expect(loadsAfter(10, 9, 8)).toEqual([75, 70]);
  expect(loadsAfter(10, 10, 10)).toEqual([75, 75]);
});

it('rests the first lighter day after a log from elsewhere on its latest sets', () => {
  const log = logOf('barbell_squat', [
    [100, 7, 6, 6],
    [102.5, 7, 6, 6],
  ]);
  const day: Partial<Dose> = { repRange: [8, 12], repDay: 'volume' };
  // Both sessions have the same reps, so the reference can be told by its load. An own log lets
  // the lighter day rest on the 100 kg of the first session; an imported one makes it rest on the
  // latest, 102.5 kg.
  const references = [log, log.map(brought)].map(
    (events) => blockAfter(events, 'advanced', day).loadSuggestion?.basis.referenceLoadKg,
  );
  expect(references).toEqual([100, 102.5]);
});

it('asks after a log from elsewhere for one rep more, however many today’s range begins with', () => {
  const blockAfterSets = (...reps: number[]) =>
    blockAfter(logOf('barbell_squat', [[105, ...reps]]).map(brought), 'advanced', {
      repRange: [8, 12],
      targetRir: 2,
    });
  // The fewest reps of the last session plus one: 6 + 1 = 7 here, and 5 + 1 = 6 in the next check.
  // Both lie under the 8 that the dose begins with, so the lower end of the range has to give way
  // to the log.
  const block = blockAfterSets(7, 7, 6);
  expect(block).toMatchObject({ suggestedLoadKg: 105, repRange: [7, 12] });
  expect(blockAfterSets(5, 5, 6)).toMatchObject({ suggestedLoadKg: 105, repRange: [6, 12] });
  const afterMore = logOf('barbell_squat', [
    [105, 10, 10, 10],
    [105, 8, 8, 8],
  ]).map(brought);
  // The later session counts, not the better one: 8 + 1 = 9, although ten had gone three days
  // before.
  expect(blockAfter(afterMore, 'advanced', { repRange: [8, 12], targetRir: 2 }).repRange).toEqual([9, 12]);
  expect(block.loadSuggestion?.basis).toMatchObject({ referenceLoadKg: 105, referenceReps: 7 });
  expect(block.reasons).toContainEqual({ code: 'LOAD_HELD_FOR_REP_PROGRESSION' });
});

it('asks whoever stood still in a log from elsewhere for fewer reps where some are to be left', () => {
  const asked = { repRange: [6, 11] as [number, number], targetRir: 2 };
  const askedAfter = (...sessions: readonly Session[]) =>
    blockAfter(logOf('barbell_bench', sessions).map(brought), 'advanced', asked).repRange[0];
  // The last session is the same in both logs, three eights with 80 kg, so only the way there
  // differs. After three equal sessions the reserve of two comes off and 7 are asked for; after 6,
  // 7 and 8 the climb goes on to 9.
  expect(askedAfter([80, 8, 8, 8], [80, 8, 8, 8], [80, 8, 8, 8])).toBe(7);
  expect(askedAfter([80, 6, 6, 6], [80, 7, 7, 7], [80, 8, 8, 8])).toBe(9);
});

it('asks whoever stood still at a few reps for those with a lighter load, and for fewer where nothing is lighter', () => {
  const deadlifts = logOf('barbell_deadlift', [
    [130, 5, 5, 4],
    [130, 5, 4, 4],
    [130, 4, 5, 4],
  ]).map(brought);
  // Five was the most in a set and four the least, while the range begins with 5 and two are to be
  // left. There is a lighter load to be had, so 130 becomes 125 and the reps stay.
  const block = blockAfter(deadlifts, 'advanced', { repRange: [5, 8], targetRir: 2 });
  expect(block).toMatchObject({ suggestedLoadKg: 125, repRange: [5, 8] });
  // Four sessions without a single set. with() fills one of them at a time, so each call below
  // yields the sets of one place and the ids and dates of the three don't clash. The fourth stays
  // empty, and the latest pull-ups are therefore six days old, not three.
  const noPulls: readonly Session[] = [[0], [0], [0], [0]];
  const pulls = [8, 7, 8].flatMap((first, place) =>
    logOf('pullup', noPulls.with(place, [0, first, 8, 7])).map(brought),
  );
  const asked = { repRange: [4, 10] as [number, number], targetRir: 2 };
  // No load can come off here, so the reps must: 7 was the fewest in each of the three sessions,
  // and with two to be left less than that is asked for.
  expect(blockAfter(pulls, 'advanced', asked).repRange[0]).toBeLessThan(7);
});

it('tells nobody that they missed reps which another log never asked for', () => {
  const missed = logOf('barbell_bench', [
    [97.5, 7, 6, 5],
    [97.5, 4, 4, 4],
  ]);
  // One log, once as the user's own and once as imported. The load has to come out the same, while
  // only the own log may speak of missed reps, since there was no plan of ours behind the other.
  const [own, elsewhere] = [missed, missed.map(brought)].map((log) => blockAfter(log, 'advanced'));
  expect(own?.reasons).toContainEqual({ code: 'REPEATED_MISSED_REPS_LIGHTER_LOAD' });
  expect(elsewhere).toMatchObject({ suggestedLoadKg: own?.suggestedLoadKg });
  expect(elsewhere?.reasons).not.toContainEqual({ code: 'REPEATED_MISSED_REPS_LIGHTER_LOAD' });
});

it('tells nobody that they missed reps who did the fewer ones that they were asked for', () => {
  const log = logOf('seated_leg_curl', [
    [22.5, 9, 9],
    [22.5, 8, 8],
  ]);
  // Places 0 and 1 are the first session, the only one with a reserve, and that is 0. Today's
  // range begins with 10, and 9 and 8 are below it, yet the reason has to be the missing reserve
  // and not missed reps.
  const block = blockAfter(
    log.map((set, place) => (place < 2 ? { ...set, rir: 0 } : set)),
    'intermediate',
    { repRange: [10, 15] },
  );
  expect(block.suggestedLoadKg).toBe(20);
  expect(block.reasons).toContainEqual({ code: 'LITTLE_RESERVE_LIGHTER_LOAD' });
});

it('asks for as many reps of a far lighter plate as go with it', () => {
  // One entry for each set of three sessions with 3, 2 and 3 sets; undefined becomes null, a set
  // that nobody told about. Reserves of 2 open the first and the last session, and 0 closes them.
  const told = [2, undefined, 0, undefined, undefined, 2, undefined, 0];
  const log = logOf('machine_shoulder_press', [
    [35, 13, 7, 6],
    [35, 6, 6],
    [35, 7, 7, 6],
  ]).map((set, place) => ({
    ...set,
    load: { ...set.load, value: place === 0 ? 30 : 35 },
    rir: told[place] ?? null,
  }));
  const { suggestedLoadKg, repRange } = blockAfter(log, 'intermediate', { repRange: [8, 12], targetRir: 2 });
  // The only set with 30 kg had 13 reps with two left. The range may therefore begin with 11
  // instead of the 8 of the dose, and its top stays at 12.
  expect([suggestedLoadKg, repRange]).toEqual([30, [11, 12]]);
});

it('takes weight off a lift that went nearly as often as planned, but to the last rep from the first set on', () => {
  const log = logOf('barbell_deadlift', [
    [62.5, 5, 4],
    [62.5, 5, 4],
  ]);
  const kgAfter = (...left: readonly number[]) => {
    // Both sessions have two sets, so place % 2 is the number of the set within its session:
    // left[0] goes to the first sets and left[1] to the second ones.
    const told = log.map((set, place) => ({
      ...set,
      rir: left[place % 2] ?? 0,
      effortSource: 'reportedRir' as const,
    }));
    return blockAfter(told, 'intermediate', { repRange: [5, 8], targetRir: 2 }).suggestedLoadKg;
  };
  // The reps are the same in both runs, 5 and 4. Nothing left from the first set on costs weight;
  // a first set that still had the two asked for keeps the 62.5 kg, even if the second went to the
  // end.
  expect(kgAfter(0, 0)).toBeLessThan(62.5);
  expect(kgAfter(2, 0)).toBe(62.5);
});

it('takes weight off a few reps that went as planned twice, but left nothing', () => {
  const kgAfter = (rir: number) => {
    const log = logOf('barbell_deadlift', [
      [132.5, 5, 5, 4],
      [132.5, 5, 5, 5],
    ]).map((set) => ({ ...set, rir, effortSource: 'reportedRir' as const }));
    return blockAfter(log, 'intermediate', { repRange: [5, 8], targetRir: 2 }).suggestedLoadKg;
  };
  // Fives meet the lower end of the range, so the reps alone give no cause for less. Against a
  // target of two, a reserve of 0 takes weight off, and one of 2 leaves the load alone.
  expect(kgAfter(0)).toBeLessThan(132.5);
  expect(kgAfter(2)).toBe(132.5);
});

it('takes no load that was found in the middle of a workout for one that was missed', () => {
  // The first session becomes 82.5 kg for 13 and then 92.5 for 7 and 5, all with two left. That
  // the new load began in mid-workout, on tired muscles, explains its few reps, and the 8 of the
  // next session bears it out.
  const log = logOf('barbell_squat', [
    [92.5, 13, 7, 5],
    [92.5, 8, 7, 5],
  ]).map((set, place) => ({ ...set, rir: 2, load: { ...set.load, value: place === 0 ? 82.5 : 92.5 } }));
  const day = { repRange: [8, 12], targetRir: 2 } satisfies Partial<Dose>;
  expect(blockAfter(log, 'advanced', day).suggestedLoadKg).toBe(92.5);
  // It was too great a step where it went far too seldom.
  const rows = logOf('cable_row', [[70, 14, 6, 5]]).map((set, place) =>
    place === 0 ? { ...set, load: { ...set.load, value: 60 } } : set,
  );
  // 60 kg went 14 times, 70 only 6 and 5. The answer lies between the two, where the range of 8 to
  // 12 fits again.
  expect(blockAfter(rows, 'advanced', day)).toMatchObject({ suggestedLoadKg: 65, repRange: [8, 12] });
});

it('asks for no load again that was given up for a lighter one in the same workout', () => {
  const log = logOf('ez_curl', [[35, 8, 7, 13]]).map((set, place) =>
    place === 2 ? { ...set, load: { ...set.load, value: 30 } } : set,
  );
  const day = { repRange: [10, 15], targetRir: 2 } satisfies Partial<Dose>;
  // 35 kg ended at 7 and 30 went 13 times after it. The next load is the one between, 32.5, rather
  // than the 35 that was given up.
  expect(blockAfter(log, 'advanced', day)).toMatchObject({ suggestedLoadKg: 32.5, repRange: [10, 15] });
});

it('comes down at once from a new load that went too seldom for its range', () => {
  const presses = logOf('incline_db_press', [[27.5, 6, 6, 6]]);
  // Sixes are two short of the 8 that the range begins with. There is no earlier session with this
  // load, so a single one has to be enough to take 2.5 kg off.
  expect(blockAfter(presses, 'advanced', { repRange: [8, 12] })).toMatchObject({
    suggestedLoadKg: 25,
    repRange: [8, 12],
  });
  const [light, heavy] = logOf('cable_overhead_triceps', [[35, 16, 9]]);
  if (!light || !heavy) throw new Error('No sets');
  // One workout with two loads: 30 kg for 16 with two left, then 35 for 9 with none. The heavier
  // one missed the 10 of the range and left nothing, so the plan returns to the one that went.
  const log = [
    { ...light, load: { ...light.load, value: 30 }, rir: 2 },
    { ...heavy, rir: 0 },
  ];
  expect(blockAfter(log, 'advanced', { repRange: [10, 15] }).suggestedLoadKg).toBe(30);
});

it('brings nobody to the last rep twice who is to stop long before it', () => {
  const changes = { trainingFormula: { progressionPace: 'conservative' as const } };
  const loadAfter = (rir: number) => {
    const log = logOf('cable_row', [[32.5, 9, 9, 9]]).map((set) => ({ ...set, rir }));
    // The dose asks to leave four. A reserve of 3 is one short and keeps the 32.5 kg; a reserve of
    // 0 is four short and brings the load down to 30 after one session.
    return blockAfter(log, 'intermediate', { repRange: [10, 15], targetRir: 4 }, changes).suggestedLoadKg;
  };
  expect([3, 0].map(loadAfter)).toEqual([32.5, 30]);
});

// The columns are the name, the exercise, its one session, the load to expect and the range. Null
// is the load of an exercise done with the body alone, which can be made easier by reps only: 17
// become 10 to 15. A leg press that went four times falls from 110 to 92.5 kg, about a sixth.
it.each<[string, string, Session, number | null, [number, number]]>([
  ['fewer reps of the own body', 'hanging_knee_raise', [0, 17, 17], null, [10, 15]],
  ['fewer reps where no load is a little lighter', 'db_lateral_raise', [5, 20, 20], 5, [12, 18]],
  ['a much lighter load where the last one hardly went', 'cable_lateral_raise', [10, 7, 7], 5, [12, 20]],
  ['what goes with so many left, after fours', 'leg_press', [110, 4, 3], 92.5, [8, 12]],
])('asks in a week to recover for %s', (_what, exerciseId, session, loadKg, repRange) => {
  const at = (days: number) => new Date(Date.parse(NOW) + days * MS_PER_DAY).toISOString();
  // The week began a day before NOW and ends six days after it, so today lies within it. The
  // reserve of 4 in the check comes from this week alone, as no dose is passed.
  const deloadWeek = { startsAtUtc: at(-1), endsAtUtc: at(6), source: 'user' as const };
  const block = blockAfter(logOf(exerciseId, [session]), 'intermediate', {}, { deloadWeek });
  expect(block).toMatchObject({ suggestedLoadKg: loadKg, repRange, targetRir: 4 });
  expect(block.reasons).not.toContainEqual({ code: 'BODYWEIGHT_REPS_PROGRESSION' });
});

it.each<[string, Session, [number, number][]]>([
  [
    'barbell_bench',
    [80, 5, 5, 5],
    [
      [72.5, 8],
      [67.5, 8],
      [62.5, 8],
      [50, 8],
    ],
  ],
  [
    'db_curl',
    [10, 8, 7, 7],
    [
      [10, 7],
      [10, 7],
      [7.5, 10],
      [7.5, 10],
    ],
  ],
])('asks for the less of a %s the longer somebody was away', (exerciseId, session, expected) => {
  const after = (daysMore: number) => {
    // The days add to the three that logOf leaves before NOW: 0, 21, 57 and 197 stand for breaks
    // of 3, 24, 60 and 200 days.
    const events = earlier(logOf(exerciseId, [session]), daysMore);
    const { suggestedLoadKg, repRange } = blockAfter(events, 'intermediate');
    return [suggestedLoadKg, repRange[0]];
  };
  // With a bar the load falls by steps, from 72.5 down to 50 kg, and the reps stay at 8. Dumbbells
  // have greater steps: the curls keep their 10 kg for 7 at first, and then go to 7.5 for 10.
  expect([0, 21, 57, 197].map(after)).toEqual(expected);
});

it('has no heavy day in the first week back', () => {
  const log = logOf('barbell_squat', [
    [60, 8, 8, 8],
    [60, 9, 9, 9],
    [55, 8, 8, 8],
  ]);
  // The first six sets are the two sessions with 60 kg. Moving them back by 9 days widens the gap
  // before the last session from 3 to 12 days, so that this one becomes the first after a break.
  // Without the gap today may be heavy, with 62.5 kg; with it the 55 of the return stay.
  const kgAfter = (daysAway: number) =>
    blockAfter([...earlier(log.slice(0, 6), daysAway), ...log.slice(6)], 'intermediate').suggestedLoadKg;
  expect([0, 9].map(kgAfter)).toEqual([62.5, 55]);
});

it('raises the first loads after a break by what was shown since, not by the strength from before', () => {
  const log = logOf('barbell_bench', [
    [80, 9, 8, 8],
    [60, 12, 12],
    [60, 12, 12],
  ]);
  const loadAfter = (daysAway: number) => {
    // The 80 kg session alone is moved back, which makes the gap before the first 60 kg session 3
    // + 40 = 43 days.
    const events = [...earlier(log.slice(0, 3), daysAway), ...log.slice(3)];
    // The week of the return is over.
    return blockAfter(earlier(events, 5), 'intermediate').suggestedLoadKg;
  };
  // Without a break the 80 kg still count and lead to 82.5. After one, the twelves with 60 kg are
  // what counts: 67.5 is more than they had, but far from what went before.
  expect([0, 40].map(loadAfter)).toEqual([82.5, 67.5]);
});

it('raises in the first week back what was told to be far too easy since', () => {
  const before = earlier(logOf('barbell_squat', [[60, 8, 8]]), 14);
  const loadAfter = (rir: number | null) => {
    // Both logs come from logOf and would share the ids of set 0 and session 0, so the later one
    // gets its own. It lies three days back and the squats 17, which makes it the return after a
    // break of two weeks.
    const since = logOf('db_floor_press', [[20, 10, 10]]).map((set, place) => ({
      ...{ ...set, id: uuid(4, place), sessionId: uuid(5, 1) },
      rir,
    }));
    const events = [...before, ...since];
    // The exercise has to be named, since the first event of this log is a squat and blockAfter
    // would otherwise plan that. The undefined before it keeps the usual equipment.
    return blockAfter(events, 'intermediate', {}, {}, undefined, 'db_floor_press').suggestedLoadKg;
  };
  expect(loadAfter(null)).toBe(20);
  expect(loadAfter(10)).toBeGreaterThan(20);
});

it('raises no dumbbells on the first day back, however full the last sets were', () => {
  const full = logOf('db_floor_press', [
    [7.5, 20, 20],
    [7.5, 22, 22],
  ]);
  const loadAfter = (daysAway: number) =>
    blockAfter(earlier(full, daysAway), 'beginner', {}, {}, placeWith('dumbbells')).suggestedLoadKg;
  // The sets are the same, far beyond twenty in the last session. Three days later that is worth
  // the next dumbbells; with 3 + 11 = 14 days in between the 7.5 kg are asked for once more.
  expect(loadAfter(0)).toBeGreaterThan(7.5);
  expect(loadAfter(11)).toBe(7.5);
});

it('halves a load that hardly went before a break, where there is none between', () => {
  const fives = earlier(logOf('cable_lateral_raise', [[10, 5, 4, 4]]), 40);
  expect(blockAfter(fives, 'intermediate')).toMatchObject({ suggestedLoadKg: 5, repRange: [12, 20] });
});

it('takes nothing off a lift left out for weeks that had left many more, as long as others went on', () => {
  const weeks = Array.from({ length: 9 }, (): Session => [60, 8]);
  // Nine squat sessions from 27 to 3 days ago, while the dumbbell press below ends 3 + 25 = 28
  // days ago. Training as a whole thus had no break, only this one lift did. New ids keep the
  // first squat session apart from the press.
  const since = logOf('barbell_squat', weeks).map((set, place) => ({
    ...{ ...set, id: uuid(4, place), sessionId: uuid(5, place) },
  }));
  const loadAfter = (rir: number) => {
    const before = earlier(logOf('db_bench', [[20, 12, 12, 12]]), 25).map((set) => ({ ...set, rir }));
    // The presses come first in the joined log because blockAfter takes the exercise from the
    // first event. Twelves with five left keep at least their 20 kg after four weeks; with two
    // left they lose some.
    return blockAfter([...before, ...since], 'intermediate').suggestedLoadKg;
  };
  expect(loadAfter(5)).toBeGreaterThanOrEqual(20);
  expect(loadAfter(2)).toBeLessThan(20);
});

it('halves a load after months away where nothing is a little lighter', () => {
  const loadAfter = (days: number) =>
    blockAfter(earlier(logOf('cable_lateral_raise', [[10, 8, 8, 8]]), days), 'intermediate').suggestedLoadKg;
  // Breaks of 28 and 123 days. As there is no small step down from 10 kg on this cable, the load
  // is kept for the first and halved for the second.
  expect([25, 120].map(loadAfter)).toEqual([10, 5]);
});

it('begins with more reps without a load where somebody lifts what they weigh with the same muscle', () => {
  // The log holds hip thrusts alone, and the block is for a bridge that was never done, so its
  // range can come only from the other lift. After 40 kg it begins with 10; after 100 kg with 16,
  // and the top of 20 is the same.
  const first = (kg: number) =>
    blockAfter(logOf('barbell_hip_thrust', [[kg, 8, 8]]), 'intermediate', {}, {}, undefined, 'glute_bridge')
      .repRange;
  expect([40, 100].map(first)).toEqual([
    [10, 20],
    [16, 20],
  ]);
});

it('asks for many more reps of who finds the same weight too easy again', () => {
  const repsAfter = (...sessions: readonly Session[]) => {
    const easy = logOf('db_floor_press', sessions).map((set) => ({ ...set, effortLabel: 'easy' as const }));
    return blockAfter(easy, 'beginner', {}, {}, placeWith('dumbbells')).repRange[0];
  };
  // One easy session adds a single rep, 8 to 9. A second one with the same dumbbells adds three: 9
  // to 12, and then 12 to 15.
  expect(repsAfter([2.5, 8, 8])).toBe(9);
  expect(repsAfter([2.5, 8, 8], [2.5, 9, 9])).toBe(12);
  expect(repsAfter([2.5, 9, 9], [2.5, 12, 12])).toBe(15);
});

it('has no lighter day with dumbbells that were outgrown, as long as the next ones go as often', () => {
  const kgAfter = (reps: number) =>
    blockAfter(
      logOf('db_shoulder_press', [
        [10, 12, 12, 12],
        [12.5, reps, reps, reps - 1],
      ]),
      'intermediate',
    ).suggestedLoadKg;
  // The last set has one rep less than the argument. With 12, 12 and 11 the new dumbbells go
  // nearly as often as the old ones did, and there is no way back to 10 kg even for a lighter day;
  // with 7, 7 and 6 there is.
  expect([kgAfter(12), kgAfter(7)]).toEqual([12.5, 10]);
});

it('goes back to the lighter dumbbells where nothing was left after a few reps with the next ones', () => {
  const log = logOf('db_walking_lunge', [
    [5, 13, 13],
    [7.5, 5, 5],
  ]);
  const loadAfter = (effortLabel: SetEvent['effortLabel']) =>
    blockAfter(
      log.map((set) => (set.load.value === 5 ? set : { ...set, effortLabel })),
      'beginner',
    ).suggestedLoadKg;
  expect([loadAfter('hard'), loadAfter(null)]).toEqual([5, 7.5]);
});

it('takes weight off a raise that goes only a few times, however big the step is', () => {
  const six = [15, 6, 6, 6] as const;
  const next = blockAfter(logOf('cable_lateral_raise', [six, six, six]), 'intermediate');
  // From 15 kg to 10 is a third less, but three sessions that stopped at six are proof that the 12
  // of the range won't come with 15.
  expect(next).toMatchObject({ suggestedLoadKg: 10, repRange: [12, 16] });
  // Six reps tell little of sixteen, so that the first set goes on as far as it goes.
  expect(next.loadSuggestion?.confidence).toBe('low');
});

it('lightens what goes often enough only without the reserve, rather than ask for that again and again', () => {
  // Eight with none left and five with three left tell the same: about eight reps are in these 10
  // kg. The dose wants at least eight and three in reserve, which they can't give, so 7.5 kg it
  // is.
  const log = logOf('goblet_squat', [
    [10, 8, 8, 8],
    [10, 5, 5, 5],
  ]).map((set) => ({ ...set, rir: set.reps === 8 ? 0 : 3 }));
  const next = blockAfter(log, 'beginner', { repRange: [8, 12], targetRir: 3 });
  expect(next.suggestedLoadKg).toBe(7.5);
});

it('tells who gets only a few reps with a band to take another one for the usual ones', () => {
  const after = (exerciseId: string, ...sessions: readonly Session[]) => {
    const { reasons, repRange } = blockAfter(logOf(exerciseId, sessions), 'intermediate');
    // The first reason is the one compared, so their order counts here as well as their presence.
    return [reasons[0]?.code, repRange[0]];
  };
  const goesOn = 'BODYWEIGHT_REPS_PROGRESSION';
  // Elevens that miss the 12 of the range are given a second session before another band is
  // advised; fives get that advice at once. After a later session with 13 and 12 the advice is
  // gone. For the band that helps in a pull-up the words are the other way round, since there a
  // weak one makes it harder.
  expect(after('band_row', [0, 11, 10])).toEqual([goesOn, 10]);
  expect(after('band_row', [0, 11, 10], [0, 11, 10])).toEqual(['BAND_TOO_STRONG', 12]);
  expect(after('band_row', [0, 5, 5])).toEqual(['BAND_TOO_STRONG', 12]);
  expect(after('band_row', [0, 5, 5], [0, 13, 12])).toEqual([goesOn, 12]);
  expect(after('band_assisted_pullup', [0, 4, 3], [0, 4, 4])).toEqual(['BAND_HELPS_TOO_LITTLE', 5]);
});

it('slows down what has become easy on one side after the other only where there is time', () => {
  const isSlow = (exerciseId: string, kg: number, durationMinutes: number) => {
    const twenties = logOf(exerciseId, [
      [kg, 20, 20],
      [kg, 20, 20],
    ]);
    // Five kilos are the only dumbbells, so twenty reps with them leave nothing heavier to take,
    // and slower reps are the one way on. A tempo in the block is the sign of them.
    const place = { ...placeWith('dumbbells'), availableLoadsKg: { dumbbells: [5] } };
    return blockAfter(twenties, 'beginner', {}, { durationMinutes }, place).tempo !== undefined;
  };
  // isWorthSlowSides draws these lines. Leg work may be slow outside very short sessions, hence no
  // at 20 minutes and yes at 45. A row has to meet MINUTES_FOR_SLOW_ROWS: 40 is too few, and 45 is
  // just enough, as the comparison includes it.
  expect(isSlow('single_leg_glute_bridge', 0, 20)).toBe(false);
  expect(isSlow('single_leg_glute_bridge', 0, 45)).toBe(true);
  expect(isSlow('db_split_squat', 5, 45)).toBe(true);
  expect(isSlow('single_db_row', 5, 40)).toBe(false);
  expect(isSlow('single_db_row', 5, 45)).toBe(true);
});

it('takes up the next dumbbells of a home for lunges once the light ones go twenty times, for as many reps as they allow', () => {
  const place = { ...placeWith('dumbbells'), availableLoadsKg: { dumbbells: [5, 10, 15] } };
  for (const exerciseId of ['db_split_squat', 'db_walking_lunge']) {
    const next = blockAfter(logOf(exerciseId, [[5, 20, 20]]), 'beginner', {}, {}, place);
    // The weight in hand doubles, so twenty reps become 6 to 10. Waiting for a smaller step would
    // be in vain, as this home has none between 5 and 10.
    expect(next).toMatchObject({ suggestedLoadKg: 10, repRange: [6, 10] });
  }
});

it('goes from one dumbbell at home to the next that is sold in the same steps', () => {
  const nextAfter = (kg: number) =>
    blockAfter(logOf('db_floor_press', [[kg, 25, 25, 25]]), 'beginner', {}, {}, placeWith('dumbbells'))
      .suggestedLoadKg;
  // No list of dumbbells is given, so the next one follows from the one in use: 6 and 12 go up by
  // 2, and 7.5 by 2.5. The 25 reps make sure that a next one is due at all.
  expect([6, 12, 7.5].map(nextAfter)).toEqual([8, 14, 10]);
});

it('leads up to a kettlebell at home only with others that were used there', () => {
  const warmupsAfter = (equipment: EquipmentProfile, ...sessions: readonly Session[]) => {
    const exercise = exerciseById('goblet_squat');
    const request = readPlanningRequest(person({ events: logOf('goblet_squat', sessions), equipment }));
    const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
    const demand = demandOf(today);
    if (!exercise) throw new Error('No exercise');
    const dose = doseOf(exercise, NEED, today, demand);
    const block = loadedBlock(exercise, dose, today, demand);
    // The warm-up sets are added to a finished block by a step of their own, which blockAfter
    // doesn't take; hence the whole chain is built here.
    return withWarmupSets(block, exercise, today, demand, 10).warmupSets?.map(({ loadKg }) => loadKg);
  };
  const atHome = placeWith('kettlebell');
  // A home with a kettlebell is known by its log: after 16 kg alone there is nothing lighter to
  // lead up with, and once 8 kg was used it becomes the warm-up. The usual equipment offers 7.5 kg
  // without any such proof.
  expect(warmupsAfter(atHome, [16, 10, 10])).toBeUndefined();
  expect(warmupsAfter(atHome, [8, 12, 12], [16, 10, 10])).toEqual([8]);
  expect(warmupsAfter(createDefaultEquipment(), [16, 10, 10])).toEqual([7.5]);
});

it('says which lift has become easy where a new one takes its place, and not beside it', () => {
  const equipment = { ...placeWith('dumbbells'), availableLoadsKg: { dumbbells: [6, 10, 16] } };
  const events = logOf('goblet_squat', [[16, 20, 20, 20]]);
  const request = readPlanningRequest(person({ events, equipment }));
  const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
  const demand = demandOf(today);
  // Gives the reasons for the first of the picks, so the second call asks about the lunge while
  // the squat stands beside it in the same plan.
  const reasonsOfFirst = (...ids: readonly string[]) => {
    const picks = ids.map((id) => {
      const exercise = exerciseById(id) as ExerciseRecord;
      return { exercise, need: NEED, dose: doseOf(exercise, NEED, today, demand) };
    });
    return loadedBlocks(picks, today, demand)[0]?.reasons.map(({ code }) => code);
  };
  // Goblet squats went twenty times with 16 kg, the heaviest of this home. A lunge in their place
  // should say so; where the squat is still planned, nothing has been replaced.
  expect(reasonsOfFirst('db_walking_lunge')).toContain('IN_PLACE_OF_EASY_LIFT');
  expect(reasonsOfFirst('db_walking_lunge', 'goblet_squat')).not.toContain('IN_PLACE_OF_EASY_LIFT');
});

it('leads up to the next dumbbell as to any, though few reps are asked with it at first', () => {
  const exercise = exerciseById('db_floor_press');
  const events = logOf('db_floor_press', [[12, 13, 12, 12]]);
  const request = readPlanningRequest(person({ events, equipment: placeWith('dumbbells') }));
  const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
  const demand = demandOf(today);
  if (!exercise) throw new Error('No exercise');
  const dose = doseOf(exercise, NEED, today, demand);
  const [block] = loadedBlocks([{ exercise, dose, need: NEED }], today, demand);
  // Fewer than six reps show that the next dumbbells were taken after 13, 12 and 12 with 12 kg.
  // The two warm-up sets must not depend on this low number.
  expect(block?.repRange[0]).toBeLessThan(6);
  expect(block?.warmupSets).toHaveLength(2);
});

it('asks at home for the one kettlebell that somebody has, until it goes often', () => {
  const after = (...sessions: readonly Session[]) => {
    const log = logOf('goblet_squat', sessions);
    return blockAfter(log, 'intermediate', {}, {}, placeWith('kettlebell')).suggestedLoadKg;
  };
  // All sessions use the same 16 kg. Up to twelve reps it stays, and only when twenties have been
  // reached does a heavier one come up, though none is in the log.
  expect(after([16, 10, 10], [16, 11, 11], [16, 12, 11])).toBe(16);
  expect(after([16, 14, 14], [16, 17, 17], [16, 20, 20])).toBeGreaterThan(16);
});

it('tells why more reps are asked for where a machine takes off much help at once, until that has been tried', () => {
  // The load of this machine is the help it gives, so less is harder. With steps of 10 the way on
  // from 40 leads to 30.
  const equipment = { ...createDefaultEquipment(), incrementsKg: { assisted_pullup: 10 } };
  const codesAfter = (...sessions: readonly Session[]) =>
    blockAfter(logOf('assisted_pullup', sessions), 'intermediate', {}, {}, equipment).reasons.map(
      ({ code }) => code,
    );
  // After twelves with 50 and 40 the step to 30 has not been tried, and the plan explains why it
  // asks for more reps instead. In the second log 30 came first and went four times, so the wait
  // is an ordinary one.
  expect(codesAfter([50, 12, 12, 12], [40, 12, 12, 12])).toEqual(['REPS_EXTENDED_SMALL_STEPS']);
  expect(codesAfter([30, 4, 4], [40, 12, 12, 12])).toEqual(['LOAD_HELD_FOR_REP_PROGRESSION']);
});

/**
 * Moves sets back in time as copies, with the gaps among them kept. It stands below the cases that
 * use it, which works because they call it from callbacks that run once the module has been
 * evaluated.
 */
const earlier = (sets: readonly SetEvent[], days: number): SetEvent[] =>
  sets.map((set) => {
    const atMs = Date.parse(set.occurredAtUtc) - days * MS_PER_DAY;
    return { ...set, occurredAtUtc: new Date(atMs).toISOString() };
  });

/** The next block of an exercise, by default of the one in the log. */
function blockAfter(
  events: readonly SetEvent[],
  experience: TrainingProfile['experience'],
  asked: Partial<Dose> = {},
  changes: Partial<TrainingProfile> = {},
  equipment?: EquipmentProfile,
  exerciseId = events[0]?.exerciseId ?? '',
): PlanBlock {
  const exercise = exerciseById(exerciseId);
  if (!exercise) throw new Error('No exercise');
  // The changes come last, so a case can replace the goal as well as add a break, pain or minutes.
  // Without them everybody here trains for size.
  const profile = { goal: 'hypertrophy' as const, experience, ...changes };
  // Equipment is passed on only if there is some, so that the one that person() begins with isn't
  // overwritten by undefined.
  const body = person({ events: [...events], profile, ...(equipment && { equipment }) });
  const request = readPlanningRequest(body);
  const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
  const demand = demandOf(today);
  // The dose is worked out in full and then overwritten by what a case has asked for, so that sets
  // and whatever else it leaves out still suit the exercise and the day.
  const dose = { ...doseOf(exercise, NEED, today, demand), ...asked };
  return loadedBlock(exercise, dose, today, demand);
}

it('goes on from the lighter load that somebody came down to in the middle of a workout', () => {
  // Id 12 is the third set of the second session, which thereby goes down from 35 to 32.5 kg in
  // mid-workout. The sixes that follow are then its continuation, and one more is asked for: 6 + 1
  // = 7.
  const events = logOf('barbell_row', [
    [35, 5, 4],
    [35, 5, 4, 5],
    [32.5, 6, 6, 6],
  ]).map((set) => (set.id === uuid(3, 12) ? { ...set, load: { ...set.load, value: 32.5 } } : set));
  const strong = { goal: 'strength' } as const;
  const { suggestedLoadKg, repRange } = blockAfter(events, 'intermediate', { repRange: [6, 10] }, strong);
  expect([suggestedLoadKg, repRange[0]]).toEqual([32.5, 7]);
});

it.each([null, 2, 5])(
  'asks who is tired for a rep less than last time with the same load, after %s left in reserve',
  (rir) => {
    const events = logOf('barbell_squat', [[60, 9, 9, 9]]).map((set) => ({
      ...set,
      rir,
      effortSource: rir === null ? ('unknown' as const) : ('reportedRir' as const),
    }));
    const request = readPlanningRequest(person({ events, feedback: { energy: 'low' } }));
    const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
    const squat = exerciseById('barbell_squat') as ExerciseRecord;
    // The range is set wide, from 6 to 12, so that neither end can hide the 8 that is expected: 9
    // - 1, whatever reserve was told.
    const dose = { ...doseOf(squat, NEED, today, demandOf(today)), repRange: [6, 12] as [number, number] };
    const block = loadedBlock(squat, dose, today, demandOf(today));
    expect([block.suggestedLoadKg, block.repRange[0]]).toEqual([60, 8]);
  },
);

it('goes on after a gym with the dumbbells that somebody has told of, for as many reps as go with them', () => {
  // The loads of the log come from a gym and some aren't in this home. From 12.5 kg the plan goes
  // to 10 for more than 12 reps, and from 8 to 6; tens with 6 stay there, as the next dumbbell
  // would be 10.
  const place = { ...placeWith('dumbbells'), availableLoadsKg: { dumbbells: [4, 6, 10] } };
  const after = (exerciseId: string, session: Session) => {
    const block = blockAfter(logOf(exerciseId, [session]), 'intermediate', {}, {}, place);
    return [block.suggestedLoadKg, block.repRange[0]];
  };
  const [kg, reps] = after('db_rdl', [12.5, 9, 9, 8]);
  expect(kg).toBe(10);
  expect(reps).toBeGreaterThan(12);
  expect(after('db_bench', [8, 10, 10, 10])[0]).toBe(6);
  expect(after('db_bench', [6, 10, 10, 10])[0]).toBe(6);
});

it('comes to a load in great steps only as long as no session with it has been hard', () => {
  const kgAfter = (rir: number | null, ...sessions: readonly Session[]) => {
    const log = logOf('lat_pulldown', sessions).map((set) => ({
      ...set,
      rir,
      ...(rir !== null && { effortSource: 'reportedRir' as const }),
    }));
    return blockAfter(log, 'intermediate', { repRange: [8, 12], targetRir: 2 }).suggestedLoadKg;
  };
  // Told reserve makes the step: five left after twelves is worth 10 kg, nothing told is worth 5.
  // Twelves with 65 lead on to 70. In the last log the session before had 11 and 10 with the same
  // 60 kg, and the step stays at 5.
  expect(kgAfter(5, [60, 12, 12])).toBe(70);
  expect(kgAfter(null, [60, 12, 12])).toBe(65);
  expect(kgAfter(null, [60, 12, 12], [65, 12, 12])).toBe(70);
  expect(kgAfter(null, [60, 11, 10], [60, 12, 12])).toBe(65);
});

it('goes further up from what was as easy as can be told for the second time, though heavier', () => {
  const kgAfter = (...sessions: readonly Session[]) => {
    const log = logOf('ez_skullcrusher', sessions).map((set) => ({ ...set, rir: 5 }));
    return blockAfter(log, 'intermediate', { repRange: [10, 15], targetRir: 2 }).suggestedLoadKg;
  };
  // The same answer of five left brings 2.5 kg the first time. Given again with 17.5 kg, it brings
  // 5, to 22.5, since the last step has changed nothing.
  expect(kgAfter([15, 15, 15, 15])).toBe(17.5);
  expect(kgAfter([15, 15, 15, 15], [17.5, 15, 15, 15])).toBe(22.5);
});

it('asks no more of the next weight than somebody has told of, however easy the last one was', () => {
  const twice: readonly Session[] = [
    [15, 20, 20],
    [15, 20, 20],
  ];
  const log = logOf('seated_leg_curl', twice).map((set) => ({ ...set, rir: 5 }));
  const next = blockAfter(log, 'intermediate', { repRange: [8, 12], targetRir: 2 });
  // Twenties with five left might speak for more than one step, but the next weight is 20 and its
  // range stays at the 8 to 12 of the dose.
  expect([next.suggestedLoadKg, next.repRange]).toEqual([20, [8, 12]]);
});

/** The next load of an exercise and its fewest reps, by sessions and what their plans had asked of each set. */
const afterAsked = (events: readonly SetEvent[], ...asked: readonly number[]) =>
  afterAskedOf('beginner', events, asked);

/**
 * Takes its parameters from blockAfterAsked, so the two can't drift apart, and keeps load and
 * fewest reps, which most easily compare as a pair.
 */
function afterAskedOf(...about: Parameters<typeof blockAfterAsked>) {
  const block = blockAfterAsked(...about);
  return [block.suggestedLoadKg, block.repRange[0]];
}

function blockAfterAsked(
  experience: TrainingProfile['experience'],
  events: readonly SetEvent[],
  asked: readonly number[],
): PlanBlock {
  const exercise = exerciseById(events[0]?.exerciseId ?? '');
  if (!exercise) throw new Error('No exercise');
  // The session ids are those that logOf gives by place, so the first number belongs to the oldest
  // session. Sessions without a number have no plan behind them, as when none are passed.
  const workouts = asked.map((reps, place) => ({ sessionId: uuid(2, place), reps: { [exercise.id]: reps } }));
  const request = readPlanningRequest(person({ events: [...events], profile: { experience }, workouts }));
  const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
  const demand = demandOf(today);
  return loadedBlock(exercise, doseOf(exercise, NEED, today, demand), today, demand);
}

it('has the first set find the load again after one that went thirty times, whatever was told of other lifts', () => {
  // The rated set is of another lift and must not make the next load any surer. It needs a new id,
  // as both logs begin with set 0, and it comes last, since the block is for the first event's
  // exercise.
  const rated = { ...logOf('leg_press', [[70, 10]])[0], id: uuid(4, 1), rir: 2 } as SetEvent;
  const confidenceAfter = (...reps: readonly number[]) =>
    blockAfterAsked('beginner', [...logOf('db_rdl', [[12.5, ...reps]]), rated], [8]).loadSuggestion
      ?.confidence;
  expect([confidenceAfter(18, 18), confidenceAfter(30, 28)]).toEqual(['high', 'low']);
});

it('goes back to as many reps as before with the load that went, after a heavier one that failed', () => {
  const twenty = [2.5, 20, 20, 20] as const;
  // Five reps with twice the weight don't count against the twenties before them: the old
  // dumbbells come back with the old 20, not with fewer.
  expect(afterAsked(logOf('db_lateral_raise', [twenty, twenty, [5, 5, 5, 5]]), 20, 20, 12)).toEqual([
    2.5, 20,
  ]);
  // Most such stacks begin with 5 kg; this one doesn't.
  const light = [2.5, 20, 20, 20] as const;
  expect(afterAsked(logOf('cable_lateral_raise', [light, light, [5, 1, 1, 1]]), 20, 20, 5)).toEqual([
    2.5, 20,
  ]);
  const tried = logOf('db_lateral_raise', [[2.5, 17, 2, 1]]).map((set, place) =>
    place === 0 ? set : { ...set, load: { ...set.load, value: 5 } },
  );
  // One workout, 17 with 2.5 kg and then 2 and 1 with 5. The way on is 17 + 1 = 18 with the
  // lighter ones.
  expect(afterAsked(tried, 12)).toEqual([2.5, 18]);
});

it('asks for one more with a load that was found on the way, for which the plan had asked nothing', () => {
  const events = logOf('leg_press', [[70, 10, 8, 8]]).map((set, place) =>
    place === 0 ? { ...set, load: { ...set.load, value: 60 } } : set,
  );
  // The 10 that was asked belongs to the 60 kg of the first set. For the 70 found after it the
  // eights count, and 8 + 1 = 9.
  expect(afterAsked(events, 10)).toEqual([70, 9]);
  // Who came to their end below the range isn't asked for more than that.
  const short = events.map((set, place) => (place === 0 ? set : { ...set, reps: 7 }));
  expect(afterAsked(short, 10)).toEqual([70, 7]);
});

it('asks for one more in each set where only the first one had been asked for more', () => {
  expect(afterAsked(logOf('leg_press', [[70, 11, 10, 10]]), 10)).toEqual([70, 11]);
});

it('keeps the load of who did the few reps that were asked for, and could have done what was to be left', () => {
  const sevens = [62.5, 7, 7, 7] as const;
  const rated = (rir: number) => logOf('barbell_squat', [sevens, sevens]).map((set) => ({ ...set, rir }));
  expect(afterAskedOf('intermediate', rated(2), [7, 7])[0]).toBe(62.5);
  expect(afterAskedOf('intermediate', rated(0), [7, 7])[0]).toBeLessThan(62.5);
});

it('gives the next load to who does eight in each set, workout after workout, whatever is asked', () => {
  const eights = [70, 8, 8, 8] as const;
  // The first plan asked for 8 and the later ones for 9, which was missed each time. With three
  // sessions the fourth number belongs to no logged set.
  const after = (...sessions: readonly Session[]) => afterAsked(logOf('leg_press', sessions), 8, 9, 9, 9);
  expect(after(eights, eights, eights)).toEqual([70, 9]);
  // Four equal sessions bring 75 kg where three still bring one rep more. A single 7 in the third
  // breaks the row, and the load stays.
  expect(after(eights, eights, eights, eights)).toEqual([75, 8]);
  expect(after(eights, eights, [70, 8, 8, 7], eights)[0]).toBe(70);
});

it('goes on from the load of before once a single workout with far more is followed by one that hardly went', () => {
  const own = [
    [70, 10, 10, 10],
    [70, 11, 11, 11],
  ] as const;
  const kgAfter = (...sessions: readonly Session[]) => afterAsked(logOf('leg_press', sessions))[0];
  // With the single reps at the end, the one session of elevens with 105 kg is outweighed by the
  // 70 kg before it. Without them the same elevens count, and the plan stays above 100.
  expect(kgAfter(...own, [105, 11, 11, 11], [105, 1, 1, 1])).toBeLessThan(90);
  expect(kgAfter(...own, [105, 11, 11, 11])).toBeGreaterThan(100);
});

it('goes on in the gym from where somebody was there, after a home that has only light dumbbells', () => {
  const sessions = [
    [22.5, 9, 9, 9],
    [10, 20, 20, 20],
  ] as const;
  // The twenties with 10 kg came from a place with nothing heavier, so the plan returns to 22.5 kg
  // and goes from 9 to 10 reps.
  expect(afterAsked(logOf('db_rdl', sessions), 8, 20)).toEqual([22.5, 10]);
  // A sore shoulder had as many with little weight, and has been in no other place.
  const spared = [
    [55, 9, 9, 9],
    [55, 9, 9, 9],
    [25, 14, 14, 14],
    [25, 16, 16, 16],
  ] as const;
  expect(afterAsked(logOf('chest_press', spared), 8, 8, 14, 16)[0]).toBeLessThanOrEqual(35);
});

it('looks for a load anew, step by step, after one that has become lighter', () => {
  const twelves = (...kgs: readonly number[]) =>
    afterAsked(
      logOf(
        'leg_press',
        kgs.map((kg) => [kg, 12, 12, 12] as const),
      ),
      ...kgs.map(() => 12),
    )[0];
  // Both logs have four sessions of twelves and end with 70 kg. Where it was 70 throughout, 5 kg
  // are added; after a fall from 80 only 2.5.
  expect(twelves(70, 70, 70, 70)).toBe(75);
  expect(twelves(80, 80, 80, 70)).toBe(72.5);
});

it('gives who wants to last longer the next dumbbells once the lightest are no work, and takes back those that hardly go', () => {
  const kgAfter = (...sessions: readonly Session[]) => {
    const log = logOf('db_shoulder_press', sessions).map((set) => ({
      ...set,
      rir: set.load.value === 2.5 ? 5 : 1,
      effortSource: 'reportedRir' as const,
    }));
    const dose: Partial<Dose> = { repRange: [12, 20], targetRir: 3 };
    return blockAfter(log, 'beginner', dose, { goal: 'endurance' }).suggestedLoadKg;
  };
  // Twenty-seven reps with five left are beyond the range of 12 to 20, so even twice the weight is
  // tried. Fours with one left then send it back.
  expect(kgAfter([2.5, 20, 20], [2.5, 27, 27])).toBe(5);
  expect(kgAfter([2.5, 20, 20], [2.5, 27, 27], [5, 4, 4])).toBe(2.5);
});

it('remembers a load twice as heavy that hardly went, though few reps of it show more than the many easy ones around', () => {
  const kgAfter = (...sessions: readonly Session[]) => {
    const log = logOf('dataset_0212', sessions).map((set) => ({
      ...set,
      rir: set.load.value === 5 ? 5 : 0,
    }));
    return blockAfter(log, 'beginner', { repRange: [12, 20], targetRir: 3 }).suggestedLoadKg;
  };
  const easy: Session = [5, 20, 20];
  // The two logs end with the same easy session. Only the fours with 10 kg in between, with none
  // left, keep the second at 5.
  expect(kgAfter(easy, easy)).toBe(10);
  expect(kgAfter(easy, easy, [10, 4, 4], easy)).toBe(5);
});

it('raises no load with which reps were missed because somebody has done fewer of them since', () => {
  const log = logOf('leg_press', [
    [110, 8, 8, 8],
    [120, 6, 6, 5],
    [120, 5, 5, 5],
    [120, 6, 6, 6],
  ]);
  // The last two sessions did what was asked, 5 and 6, but those numbers had been lowered after 8
  // was missed with 120 kg. Meeting them is no reason for more weight.
  expect(afterAsked(log, 8, 8, 5, 6)).toEqual([120, 6]);
});

it('finds a load that is far too light the faster, the longer nothing that is asked for is missed', () => {
  const after = (...reps: readonly number[]) =>
    afterAsked(
      logOf(
        'lat_pulldown',
        reps.map((each) => [25, each, each, each] as const),
      ),
      ...reps,
    );
  // One session of twelves adds a rep, and a second one 5 kg with the reps starting anew from 6.
  // In the log below one set of 11 spoils the first session, and the quicker step is put off.
  expect(after(12)).toEqual([25, 13]);
  expect(after(12, 12)).toEqual([30, 6]);
  const missed = logOf('lat_pulldown', [
    [25, 12, 12, 11],
    [25, 12, 12, 12],
    [25, 13, 13, 13],
  ]);
  expect(afterAsked(missed, 12, 12, 13)).toEqual([25, 13]);
});

it('goes back to the load of before where a lighter one brought no more reps', () => {
  const stopped = (...last: readonly number[]) =>
    logOf('leg_press', [
      [80, 6, 4, 4],
      [75, 6, 4, 4],
      [70, ...last],
    ]);
  // Ten kilos less brought 5, 4 and 4, no more than 80 kg did, so the weight wasn't what stopped
  // these sets. With 7, 7 and 6 the lighter load has helped, and it stays.
  expect(afterAsked(stopped(5, 4, 4), 8, 8, 8)).toEqual([80, 8]);
  expect(afterAsked(stopped(7, 7, 6), 8, 8, 8)[0]).toBe(70);
});

it('knows a whim from an end, which comes back at the same number', () => {
  const pulled = (...sessions: readonly (readonly number[])[]) =>
    afterAsked(
      logOf(
        'lat_pulldown',
        sessions.map((reps) => [25, ...reps] as const),
      ),
      ...sessions.map(() => 10),
    );
  const tens = [10, 10, 10];
  // Sevens between tens are a whim: the outcome must equal that of a log with tens only. Nines
  // must make a difference. Both begin with a full first set, unlike the fives below.
  expect(pulled(tens, [10, 7, 7], tens)).toEqual(pulled(tens, tens, tens));
  expect(pulled(tens, [10, 9, 9], tens)).not.toEqual(pulled(tens, tens, tens));
  // Who falls short from the first set on, twice, has become weaker.
  expect(pulled(tens, tens, [5, 4, 4], [5, 4, 4])[1]).toBeLessThan(8);
});

it('asks for no load that has failed until lighter work shows that it goes', () => {
  const benchedAfter = (experience: TrainingProfile['experience'], ...since: readonly Session[]) => {
    const sessions: Session[] = [[72.5, 10, 10], [82.5, 6, 6], ...since];
    // Cuts the numbers to the sessions at hand, so that no plan is made up for a workout that
    // didn't take place.
    const asked = [10, 6, 6, 6].slice(0, sessions.length);
    return afterAskedOf(experience, logOf('barbell_bench', sessions), asked)[0];
  };
  // 72.5 kg went ten times before, yet after a single rep with 82.5 the load has to be below even
  // that. Neither another failure nor sixes with 62.5 are enough to bring it back.
  expect(benchedAfter('beginner', [82.5, 1, 1])).toBeLessThan(72.5);
  expect(benchedAfter('beginner', [82.5, 1, 1], [72.5, 1, 1])).toBeLessThan(72.5);
  expect(benchedAfter('intermediate', [82.5, 1, 1], [62.5, 6, 6])).toBeLessThan(72.5);
});

it('takes no more than a step off a usual load for a single bad day', () => {
  const eights: readonly Session[] = Array.from({ length: 4 }, () => [60, 8, 8, 8]);
  const sessions: readonly Session[] = [...eights, [60, 3, 3, 3]];
  const asked = sessions.map(() => 8);
  // Four sessions of eights stand against one of threes. The load falls from 60 to 52.5, an
  // eighth, and not to what threes alone would suggest.
  expect(afterAsked(logOf('barbell_bench', sessions), ...asked)[0]).toBe(52.5);
});

it('asks nobody for more than they did last time who missed the fewest of the range', () => {
  const [kg, reps] = afterAsked(logOf('db_bench', [[27.5, 7, 6, 6]]), 8);
  expect(kg).toBe(27.5);
  expect(reps).toBeLessThan(8);
});

it('takes nine reps in reserve for any number, and five for five from who counts further', () => {
  const rated = (exerciseId: string, kg: number, reps: number, rir: number) =>
    logOf(exerciseId, [[kg, reps, reps, reps]]).map((set) => ({
      ...set,
      rir,
      effortSource: 'reportedRir' as const,
    }));
  const after = (events: readonly SetEvent[], asked: Partial<Dose> = {}) =>
    blockAfter(events, 'beginner', asked).suggestedLoadKg;
  // Nine left lift the load by half, from 10 to 15 kg; five left, the last check of this group,
  // keep it at 10. Nine left with a target of four keep it, too.
  expect(after(rated('machine_shoulder_press', 10, 12, 9))).toBe(15);
  expect(after(rated('machine_shoulder_press', 10, 12, 9), { targetRir: 4 })).toBe(10);
  expect(after(rated('machine_shoulder_press', 10, 12, 5))).toBe(10);
  const pressed = (firstLeft: number) =>
    logOf('barbell_bench', [
      [20, 10, 10, 10],
      [22.5, 10, 10, 10],
    ]).map((set) => ({
      ...set,
      rir: set.load.value === 20 ? firstLeft : 5,
      effortSource: 'reportedRir' as const,
    }));
  // The last session is the same, five left with 22.5 kg. Who said nine before is known to count
  // beyond five, so their five is meant as such and earns less than the five of somebody who may
  // stop counting there.
  expect(after(pressed(9))).toBeLessThan(after(pressed(5)) ?? 0);
});

it('asks a sore shoulder for no more than was told to be left, however often that was easy', () => {
  const easy = logOf('db_bench', [
    [20, 13, 13, 13],
    [20, 13, 13, 13],
  ]).map((set) => ({ ...set, rir: 5, effortSource: 'reportedRir' as const }));
  const careMode = newCareMode({
    areas: ['shoulder'],
    plan: 'alongside',
    sessionsPerWeek: 2,
    sessionMinutes: 15,
    now: NOW,
  });
  const repsOf = (profile: Partial<TrainingProfile>) =>
    blockAfter(easy, 'intermediate', { targetRir: 3, repRange: [10, 13] }, profile, {
      ...placeWith('dumbbells', 'bench'),
      availableLoadsKg: { dumbbells: [10, 20] },
    }).repRange[0];
  // With 20 kg as the heaviest dumbbells only reps can be added: three to the thirteens as a rule,
  // 13 + 3 = 16, and one for the sore shoulder.
  expect([repsOf({}), repsOf({ careMode })]).toEqual([16, 14]);
});

it('keeps a sore shoulder at long sets, rather than a few with dumbbells far heavier', () => {
  const easy = logOf('db_bench', [
    [10, 20, 20, 20],
    [10, 20, 20, 20],
  ]).map((set) => ({ ...set, rir: 5, effortSource: 'reportedRir' as const }));
  const careMode = newCareMode({
    areas: ['shoulder'],
    plan: 'alongside',
    sessionsPerWeek: 2,
    sessionMinutes: 15,
    now: NOW,
  });
  const loadOf = (profile: Partial<TrainingProfile>) =>
    blockAfter(easy, 'intermediate', { targetRir: 4, repRange: [12, 16] }, profile, {
      ...placeWith('dumbbells', 'bench'),
      availableLoadsKg: { dumbbells: [10, 16] },
    }).suggestedLoadKg;
  // Without the sore shoulder 16 kg are taken after two easy sessions of twenties. With it the 10
  // kg stay, though the heavier pair lies ready.
  expect([loadOf({}), loadOf({ careMode })]).toEqual([16, 10]);
});

it.each([
  [20, 22.5],
  [18, 21],
])('slows down the squats of a sore elbow that may hold %s kg, and no more', (mostKg, nextKg) => {
  const careMode = newCareMode({
    areas: ['elbow_wrist'],
    plan: 'alongside',
    sessionsPerWeek: 2,
    sessionMinutes: 15,
    now: NOW,
  });
  // A heavier dumbbell is at hand in both rows, so it is the care for the elbow and not the place
  // that keeps the load down and makes the reps slower.
  const place = { ...placeWith('dumbbells'), availableLoadsKg: { dumbbells: [15, mostKg, nextKg] } };
  const easy = logOf('goblet_squat', [[mostKg, 20, 20]]).map((set) => ({ ...set, rir: 5 }));
  const { suggestedLoadKg, reasons } = blockAfter(easy, 'intermediate', {}, { careMode }, place);
  expect([suggestedLoadKg, reasons[0]?.code]).toEqual([mostKg, 'SLOWER_REPS_FOR_LOAD']);
});

it('asks for fewer slow reps than quick ones, also where somebody may hold less than they did', () => {
  const careMode = newCareMode({
    areas: ['neck'],
    plan: 'alongside',
    sessionsPerWeek: 2,
    sessionMinutes: 15,
    now: NOW,
  });
  const log = logOf('goblet_squat', [
    [30, 8, 8],
    [20, 20, 19],
  ]).map((set) => ({ ...set, rir: 3, effortSource: 'reportedRir' as const }));
  const { reasons, repRange } = blockAfter(log, 'beginner', { repRange: [8, 12] }, { careMode });
  expect(reasons.map(({ code }) => code)).toContain('SLOWER_REPS_FOR_LOAD');
  // The load was 20 kg for 20 and 19 at the usual pace. Slow reps are asked for from 10 on, and
  // the top stays at the 12 of the dose.
  expect(repRange).toEqual([10, 12]);
});

it('asks for fewer curls where the next lighter dumbbell is half as heavy', () => {
  const next = (...reps: readonly number[]) => {
    const log = logOf('db_curl', [[5, ...reps]]).map((set) => ({
      ...set,
      rir: 0,
      effortSource: 'reportedRir' as const,
    }));
    return blockAfter(log, 'intermediate', { targetRir: 2, repRange: [10, 15] });
  };
  // From 5 kg the next step down is 2.5. Nines with none left keep the load and lose one rep, 9 to
  // 8, below the 10 of the range; only fours make half the weight worthwhile.
  expect([next(9, 9).suggestedLoadKg, next(9, 9).repRange[0]]).toEqual([5, 8]);
  expect(next(4, 3).suggestedLoadKg).toBe(2.5);
});

it('takes the next lighter dumbbells at once after a first time that left nothing from the first set on', () => {
  const left = [0, 1, 1];
  const log = logOf('db_rdl', [[35, 9, 7, 6]]).map((set, place) => ({
    ...set,
    rir: left[place] ?? null,
    effortSource: 'reportedRir' as const,
  }));
  const next = blockAfter(log, 'intermediate', { targetRir: 2, repRange: [8, 12] });
  // Nine reps lie within the range of 8 to 12, but without the two to be left, and the later sets
  // fell to 7 and 6. One such session is enough for 2.5 kg less.
  expect([next.suggestedLoadKg, next.repRange[0]]).toEqual([32.5, 8]);
});

/**
 * One session with a reserve for each set, given in the order of the sets. A set without a number
 * gets null.
 */
const toldLog = (exerciseId: string, session: Session, left: readonly number[]): SetEvent[] =>
  logOf(exerciseId, [session]).map((set, place) => ({
    ...set,
    rir: left[place] ?? null,
    effortSource: 'reportedRir' as const,
  }));

it('goes by what each set would have had, not by the fewest reps and the hardest set together', () => {
  const askedAfter = (session: Session, ...left: number[]) =>
    blockAfter(toldLog('leg_extension', session, left), 'intermediate', { targetRir: 2, repRange: [8, 15] })
      .repRange[0];
  // The first set was the hardest one, and left the others fewer reps than they could have had.
  expect(askedAfter([40, 12, 9, 9], 1, 3, 3)).toBe(9);
  // With one left everywhere the nines could have been 9 + 1 = 10, and two to be left make it 8.
  // Above, the nines had three left, so nine can be asked for again.
  expect(askedAfter([40, 12, 9, 9], 1, 1, 1)).toBe(8);
});

it('asks a heavy day for as much as the usual one has shown to go, with the same reserve', () => {
  const log = toldLog('barbell_row', [42.5, 11, 11, 11], [3, 2, 1]);
  // The common rule of weight * (1 + reps / 30) fits the numbers: 42.5 for 14 is about 62. Six
  // reps with two left are eight, which makes 47.5 kg about 60, still within that, while 50 would
  // come to 63.
  const { suggestedLoadKg, repRange } = blockAfter(log, 'intermediate', {
    ...{ targetRir: 2, repRange: [6, 9], repDay: 'heavy' },
  });
  // Fourteen would have gone in the first set: once that is 62 kg.
  expect([suggestedLoadKg, repRange[0]]).toEqual([47.5, 6]);
});

it('keeps a load that is a big step above the last one, once it goes as often as it was asked for', () => {
  const sessions: readonly Session[] = [
    [15, 15, 15],
    [20, 7, 6],
  ];
  const log = logOf('leg_extension', sessions).map((set) => ({
    ...set,
    rir: set.load.value === 15 ? 5 : 3,
    effortSource: 'reportedRir' as const,
  }));
  // From 15 to 20 kg is a third more, and the plan had asked for 6 with it. The 7 and 6 that went
  // are therefore a success, though far from the fifteens before.
  expect(afterAsked(log, 10, 6)[0]).toBe(20);
});

it('goes below the lightest load of a workout in which none went', () => {
  // Three sets of one workout, each from a call of its own. They share the session and its time,
  // so the ids have to be set apart by hand.
  const log = [50, 40, 35].flatMap((kg, place) =>
    logOf('leg_curl', [[kg, 1]]).map((set) => ({ ...set, id: uuid(3, place) })),
  );
  expect(afterAsked(log, 8)[0]).toBeLessThan(30);
});

it('tells who slows their reps down for want of a heavier weight of no next one, and asks for as many as will go', () => {
  const place = { ...placeWith('dumbbells'), availableLoadsKg: { dumbbells: [2.5, 7, 11.5] } };
  const after = (...sessions: readonly Session[]) =>
    blockAfter(logOf('db_floor_press', sessions), 'beginner', {}, {}, place);
  const first = after([7, 20, 20, 20]);
  // After 7 kg the next dumbbells are 11.5, more than half as heavy again. The load stays and the
  // twenties become 10 to 12 slow reps, for which the reason must be the pace and not small steps.
  expect(first).toMatchObject({ suggestedLoadKg: 7, repRange: [10, 12] });
  const codes = first.reasons.map(({ code }) => code);
  expect(codes).toContain('SLOWER_REPS_FOR_LOAD');
  expect(codes).not.toContain('REPS_EXTENDED_SMALL_STEPS');
});

it('asks for no more of what has the place of an exercise that hurt, however easy it was', () => {
  const squats = logOf('bodyweight_squat', [
    [0, 20, 20],
    [0, 19, 19],
  ]);
  const hurts = {
    excludedExerciseIds: ['goblet_squat'],
    painfulExercises: [{ exerciseId: 'goblet_squat', atUtc: NOW }],
  };
  const { repRange, sets, tempo } = blockAfter(squats, 'intermediate', {}, hurts, placeWith('dumbbells'));
  // timesFull gives nothing for an exercise that moves like one that hurt, so slowReps finds no
  // full session and there is no tempo. The top of the range stays at the 19 of the last session,
  // and the sets are fewer than for somebody without pain.
  expect([repRange[1], tempo]).toEqual([19, undefined]);
  expect(sets).toBeLessThan(blockAfter(squats, 'intermediate', {}, {}, placeWith('dumbbells')).sets);
});

it('gives the next dumbbell to a hinge on one leg, which carries more than what is in the hand', () => {
  const log = toldLog('single_leg_rdl', [8, 20, 20, 20], [4, 4, 4]);
  const place = { ...placeWith('dumbbells'), availableLoadsKg: { dumbbells: [8, 12] } };
  const asked = { targetRir: 2, repRange: [8, 12] as [number, number] };
  // From 8 to 12 kg is half as much again in the hand, but only a small part of what the standing
  // leg carries, so twenties with four left are enough for it.
  expect(blockAfter(log, 'intermediate', asked, {}, place).suggestedLoadKg).toBe(12);
});

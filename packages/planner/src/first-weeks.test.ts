/*
 * Lets made-up people train through their first weeks of plans and checks what the planner gives
 * them. A test joins a body, which is the planning request, with an athlete, which says how strong
 * that person is, and trainedDays turns the two into dated workouts. From these the tests take the
 * lifting sessions, then their main blocks, and look the exercises up in the catalog to judge them
 * by pattern, demands or kind of load. People who bring a log along get their earlier sets marked
 * as imported.
 */
import { MS_PER_DAY, mondayOf, type SetEvent } from '@velmo/contracts';
import { CROSSFIT_BOX_TEMPLATE, exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import type { SessionPlan } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { trainedDays } from './people/athlete.testing';
import { LIVES, type Life } from './people/lives.testing';
import { PEOPLE, person, placeWith } from './people/people.testing';
import { readPlanningRequest } from './planning-request';

/**
 * These focuses count as easy. CrossFit is not among them, so sessionsOf keeps such workouts, and
 * the tests on easy and hard days count them as hard.
 */
const LIGHT_DAYS: readonly string[] = ['cardio', 'mobility', 'stretch', 'functional', 'care'];

/** The lifting sessions of somebody's first weeks. */
const sessionsOf = ({ body, athlete }: Life, weeks = 1): SessionPlan[] =>
  trainedDays(body, athlete, weeks)
    .flatMap(({ workout }) => workout?.plan ?? [])
    .filter(({ focus }) => !LIGHT_DAYS.includes(focus));

/**
 * A main block is one without a role; warm-ups, finishers and cool-downs carry one and drop out.
 */
const mainBlocks = ({ blocks }: SessionPlan) => blocks.filter(({ role }) => !role);

it.each<keyof typeof LIVES>([
  'a wheelchair user with dumbbells, bands and a cable',
  'somebody in a gym whose left leg carries nothing',
  'a lifter of many years on six days',
])('lets %s begin no workout cold', (who) => {
  const warmups = sessionsOf(LIVES[who], 2).map(({ blocks }) =>
    blocks.filter(({ role }) => role === 'warmup'),
  );
  // The minimum runs over the sessions of both weeks, so a single one with fewer than two warm-up
  // blocks fails.
  expect(Math.min(...warmups.map(({ length }) => length))).toBeGreaterThan(1);
});

it('neither hangs nor lunges who cannot get up from the floor, the warm-ups among it', () => {
  const adaptiveLimits = { seatedOnly: false, noFloor: true };
  const body = person({ bodyweightKg: 138, profile: { goal: 'general', birthYear: 1981, adaptiveLimits } });
  // This takes the days from trainedDays and not from sessionsOf, and leaves the roles unfiltered,
  // so that easy days, warm-ups and cool-downs are searched too.
  const asked = trainedDays(body, { benchKg: 55, bodyKg: 138, weeklyGain: 0.01, rates: true }, 2)
    .flatMap(({ workout }) => workout?.plan.blocks ?? [])
    .flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? [])
    .filter(({ demands }) => demands.includes('hanging') || demands.includes('deepKneeBend'));
  // Comparing the ids with an empty list, and not just their number, makes a failure name the
  // exercises that slipped in.
  expect([...new Set(asked.map(({ id }) => id))]).toEqual([]);
});

it.each([
  ['begins at 118 kg', 118, {}],
  ["can't get up from the floor", 74, { adaptiveLimits: { seatedOnly: false, noFloor: true } }],
])(
  'has who %s neither balance on one leg with a weight nor take long steps, however light it is',
  (_, bodyKg, own) => {
    // The same two weights stand in the equipment and in the athlete below, so that the planner
    // and the one who lifts agree on what is there. The 4 kg pair makes sure that a light load is
    // on offer.
    const equipment = { ...placeWith('dumbbells'), availableLoadsKg: { dumbbells: [4, 10] } };
    const body = person({
      bodyweightKg: bodyKg,
      profile: { goal: 'general', durationMinutes: 30, ...own },
      equipment,
    });
    const athlete = { benchKg: 40, bodyKg, weeklyGain: 0.01, rates: true, dumbbellsKg: [4, 10] };
    // A lunge is barred only if it also demands a deep knee bend; anything done on one leg is
    // barred whatever its pattern.
    const shaky = sessionsOf({ body, athlete }, 3)
      .flatMap(mainBlocks)
      .flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? [])
      .filter(
        ({ demands, pattern }) =>
          demands.includes('onOneLeg') || (pattern === 'lunge' && demands.includes('deepKneeBend')),
      );
    expect([...new Set(shaky.map(({ id }) => id))]).toEqual([]);
  },
);

it('bridges on both legs with who begins late', () => {
  const adaptiveLimits = { seatedOnly: false, osteoporosis: true };
  const body = person({
    profile: { goal: 'general', birthYear: 1960, durationMinutes: 20, adaptiveLimits },
    equipment: placeWith('chair'),
  });
  const ids = sessionsOf({ body, athlete: { benchKg: 24, bodyKg: 70, weeklyGain: 0.01, rates: true } }, 2)
    .flatMap(mainBlocks)
    .map(({ exerciseId }) => exerciseId);
  // The bridge on both legs has to be there, or the next line would also pass for a plan without
  // bridges.
  expect(ids).toContain('glute_bridge');
  expect(ids).not.toContain('single_leg_glute_bridge');
});

it('has a squat with a load for a bar without a rack', () => {
  const squats = sessionsOf(LIVES['a man at home with a bar and 40 kg of plates'])
    .flatMap(mainBlocks)
    .flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? [])
    .filter(({ pattern, loadSemantics }) => pattern === 'squat' && loadSemantics === 'barTotal');
  expect(squats).not.toEqual([]);
});

it('spares who begins a workout of pairs and circuits', () => {
  // Only the first session counts here; later ones may well group their exercises.
  const [first] = sessionsOf(LIVES['a woman who begins calisthenics at home']);
  expect(first?.exerciseGroups).toEqual([]);
});

it('begins the first wave of effort with its first week', () => {
  const { body, athlete }: Life = LIVES['a man of 25 in a gym who thinks in pounds and never rates'];
  const weeks = trainedDays(body, athlete, 11).flatMap(({ workout }) =>
    (workout?.reasons ?? []).flatMap(({ code, args }) => (code === 'PERIODIZATION_WEEK' ? args?.week : [])),
  );
  // A Set keeps the order in which values first came, so this checks the start as well as the
  // range. Weeks 1, 2, 3, 4, 1 give [1, 2, 3, 4], while a wave joined midway, as 3, 4, 1, 2, would
  // fail.
  expect([...new Set(weeks)]).toEqual([1, 2, 3, 4]);
});

it('begins a wave with its first week and on a Monday for who brings months of workouts along', () => {
  const lifter = PEOPLE['A lifter of five years with his history, four times 75 minutes in a gym'];
  if (!lifter) throw new Error('No lifter');
  const events = readPlanningRequest(lifter).events.map((set) => ({ ...set, source: 'imported' }));
  const athlete = { benchKg: 125, bodyKg: 84, weeklyGain: 0.002, rates: true };
  // Each workout that names its week of the wave yields a pair of its calendar week's Monday and
  // that number; the others yield nothing.
  const weeks = trainedDays({ ...lifter, events }, athlete, 7).flatMap(({ date, workout }) =>
    (workout?.reasons ?? []).flatMap(({ code, args }) =>
      code === 'PERIODIZATION_WEEK' ? [[mondayOf(date), args?.week]] : [],
    ),
  );
  const byWeek = new Map(weeks.map(([monday, week]) => [monday, week]));
  expect([...byWeek.values()].slice(0, 2)).toEqual([1, 2]);
  // The Map has one entry a Monday, the Set one for each distinct pair. The sizes match only if no
  // calendar week holds two wave weeks: a Monday paired with both 1 and 2 would make two strings
  // for one key.
  expect(new Set(weeks.map(String)).size).toBe(byWeek.size);
});

it('leaves who brings workouts along the small exercises that they know', () => {
  const lifter = PEOPLE['A lifter of five years with his history, four times 75 minutes in a gym'];
  if (!lifter) throw new Error('No lifter');
  const { events } = readPlanningRequest(lifter);
  const [last] = events.slice(-1);
  // Both calls add the same two sessions of calf raises and differ in nothing but their source, so
  // that alone decides whether the exercise stays.
  const calfRaisesAfter = (source: SetEvent['source']) => {
    // The last logged set serves as a mould. Its ids get 1110 and 1111 in place of the first 0000,
    // which keeps the two raises apart from each other and in sessions of their own.
    const raises = ['2026-01-26', '2026-01-29'].map((day, place) => ({
      ...last,
      id: last?.id.replace('0000', `111${place}`),
      exerciseId: 'leg_press_calf_raise',
      sessionId: last?.sessionId.replace('0000', `111${place}`),
      occurredAtUtc: `${day}T16:00:00.000Z`,
      source,
    }));
    const athlete = { benchKg: 125, bodyKg: 84, weeklyGain: 0.002, rates: true };
    return sessionsOf({ body: { ...lifter, events: [...events, ...raises] }, athlete })
      .flatMap(mainBlocks)
      .map(({ exerciseId }) => exerciseId)
      .filter((id) => id.endsWith('calf_raise'));
  };
  expect(calfRaisesAfter('imported')).toContain('leg_press_calf_raise');
  // Here it has had its weeks, and makes room for another.
  expect(calfRaisesAfter('manual')).not.toContain('leg_press_calf_raise');
});

it('begins with the lifts that somebody brings along, also where they have just come at each session', () => {
  const lifter = PEOPLE['A lifter of five years with his history, four times 75 minutes in a gym'];
  if (!lifter) throw new Error('No lifter');
  // Each set moves by the same 24 hours, so the gaps between sessions stay while the whole log
  // falls on other weekdays and ends a day later.
  const events = readPlanningRequest(lifter).events.map((set) => ({
    ...set,
    occurredAtUtc: new Date(Date.parse(set.occurredAtUtc) + MS_PER_DAY).toISOString(),
    source: 'imported',
  }));
  const athlete = { benchKg: 125, bodyKg: 84, weeklyGain: 0.002, rates: true };
  const [upper, lower] = sessionsOf({ body: { ...lifter, events }, athlete }).map((session) =>
    mainBlocks(session).map(({ exerciseId }) => exerciseId),
  );
  // Other exercises may stand beside these, in any order; only a missing one fails.
  expect(upper).toEqual(expect.arrayContaining(['barbell_bench', 'barbell_row']));
  expect(lower).toEqual(expect.arrayContaining(['barbell_squat', 'barbell_rdl']));
});

it('takes the steady rise of a log from elsewhere for no heavy day that a lighter one has to follow', () => {
  const lifter = PEOPLE['A lifter of five years with his history, four times 75 minutes in a gym'];
  if (!lifter) throw new Error('No lifter');
  const { events } = readPlanningRequest(lifter);
  const lastMs = Date.parse(events.at(-1)?.occurredAtUtc ?? '');
  const rising = events.map((set) => {
    // The steps counted here are three days long. A set made 7 days before the last one is floor(7
    // / 3) = 2 steps back.
    const weeksAgo = Math.floor((lastMs - Date.parse(set.occurredAtUtc)) / (3 * MS_PER_DAY));
    // Each step back takes off 2.5 kg, so 100 kg two steps back becomes 95 kg, and the log rises
    // evenly towards its end. The result never goes below 20 kg: 30 kg five steps back would be
    // 17.5 and becomes 20. Sets without a load keep null.
    const value = set.load.value === null ? null : Math.max(20, set.load.value - 2.5 * weeksAgo);
    return { ...set, load: { ...set.load, value }, source: 'imported' };
  });
  const athlete = { benchKg: 125, bodyKg: 84, weeklyGain: 0.002, rates: true };
  const [upper, lower] = sessionsOf({ body: { ...lifter, events: rising }, athlete });
  for (const session of [upper, lower]) {
    const reasons = session ? mainBlocks(session).flatMap(({ reasons }) => reasons) : [];
    // A session that is missing gives no reasons and fails here, before the next line could pass
    // on an empty list.
    expect(reasons).not.toEqual([]);
    expect(reasons).not.toContainEqual({ code: 'UNDULATION_VOLUME_DAY' });
  }
});

it('fills the two hours of somebody without kit with nothing but a walk, and says why they end early', () => {
  const { body, athlete }: Life = LIVES['a beginner without any kit'];
  const long = { ...body, profile: { ...body.profile, durationMinutes: 120 } };
  for (const { blocks } of sessionsOf({ body: long, athlete })) {
    const roles = new Set(blocks.map(({ role }) => role));
    // The sets have to match exactly: each of the four kinds of block must occur, undefined being
    // the main ones, and no other role may fill the time.
    expect(roles).toEqual(new Set(['warmup', undefined, 'finisher', 'cooldown']));
  }
  const reasons = trainedDays(long, athlete, 1).flatMap(({ workout }) => workout?.reasons ?? []);
  expect(reasons).toContainEqual({ code: 'ENOUGH_FOR_TODAY' });
});

it('gives who does CrossFit on six days from sixty on an easy day after each hard one', () => {
  const { body, athlete }: Life = LIVES['somebody who does CrossFit with a sore knee'];
  // The care for the knee is taken out, so that the easy days come from the age and not from the
  // sore joint.
  const { careMode: _well, ...profile } = body.profile;
  const sixDays = { daysPerWeek: 6, scheduledWeekdays: [0, 1, 2, 3, 4, 5] };
  const older = { ...body, profile: { ...profile, ...sixDays, birthYear: 1960 } };
  // The first six entries have to be the six training days in a row; a day without a workout among
  // them would show up as undefined.
  const days = trainedDays(older, athlete, 1).slice(0, 6);
  expect(days.map(({ workout }) => workout?.plan.focus)).toEqual([
    ...['crossfit', 'cardio', 'crossfit', 'cardio', 'crossfit', 'cardio'],
  ]);
});

it('asks nobody for loads or pulls that the place has nothing for', () => {
  const at = (...kit: string[]): Life => ({
    body: person({ equipment: placeWith(...kit), profile: { experience: 'intermediate' } }),
    athlete: { benchKg: 70, bodyKg: 76, weeklyGain: 0.005, rates: true },
  });
  const idsAt = (...kit: string[]) =>
    sessionsOf(at(...kit), 2).map((session) => mainBlocks(session).map(({ exerciseId }) => exerciseId));
  expect(idsAt('bench', 'bands').flat()).not.toContain('bulgarian_split_squat');
  // The back is trained without any kit, and one way after the other.
  const raises = idsAt().map((ids) => ids.find((id) => id.startsWith('prone_')));
  expect(new Set(raises)).toEqual(new Set(['prone_t_raise', 'prone_y_raise']));
});

it('leaves the second day of a muscle its share of the week', () => {
  const sixDays = { daysPerWeek: 6, scheduledWeekdays: [0, 1, 2, 3, 4, 6], durationMinutes: 60 };
  const sessions = sessionsOf({
    body: person({ profile: { goal: 'hypertrophy', ...sixDays } }),
    athlete: { benchKg: 80, bodyKg: 80, weeklyGain: 0.007, rates: true },
  });
  const setsOf = (session: SessionPlan | undefined) =>
    session ? mainBlocks(session).reduce((total, { sets }) => total + sets, 0) : 0;
  // The first three sessions are the first round, and each later one is measured against the
  // earliest with the same focus. With 12 sets at first, 8 the second time give 0.67 and pass,
  // while 7 give 0.58 and fail.
  const shares = sessions.slice(3).map((second) => {
    const first = sessions.find(({ focus }) => focus === second.focus);
    return setsOf(second) / setsOf(first);
  });
  // Three shares mean exactly six sessions in the week, so none was dropped on the way.
  expect(shares).toHaveLength(3);
  expect(Math.min(...shares)).toBeGreaterThan(0.6);
});

it('teaches who begins with nothing but a bar to squat, hinge, press and row with it', () => {
  const body = person({ equipment: placeWith('barbell', 'plates', 'rack', 'bench') });
  const sessions = sessionsOf(
    { body, athlete: { benchKg: 45, bodyKg: 80, weeklyGain: 0.01, rates: true } },
    2,
  );
  const patterns = sessions
    .flatMap(mainBlocks)
    .flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? [])
    .filter(({ loadSemantics }) => loadSemantics === 'barTotal')
    .map(({ pattern }) => pattern);
  // The four patterns may be spread over the sessions of both weeks, but each has to be done with
  // a bar.
  expect([...new Set(patterns)]).toEqual(
    expect.arrayContaining(['squat', 'hinge', 'horizontal_push', 'horizontal_pull']),
  );
});

it('divides the body between two days in a row, and has all of it on the others', () => {
  // Weekday 1 stands alone, while 4 and 5 follow each other and leave no day of rest between them.
  const profile = { daysPerWeek: 3, scheduledWeekdays: [1, 4, 5], durationMinutes: 60 };
  const sessions = sessionsOf({
    body: person({ profile }),
    athlete: { benchKg: 60, bodyKg: 80, weeklyGain: 0.01, rates: true },
  });
  const [first, ...twoInARow] = sessions.map(({ focus }) => focus);
  expect(first).toBe('full_body');
  // Sorting allows either half to come first. The list also has to hold exactly two, so there are
  // three sessions in all.
  expect(twoInARow.sort()).toEqual(['lower', 'upper']);
});

it('lets who may not deadlift squat and bench heavily each week', () => {
  const { body, athlete }: Life = LIVES['a powerlifter six weeks before a meet'];
  // The meet is taken out of the profile, since the last days before one have work of their own.
  const { powerlifting: _meet, ...profile } = body.profile;
  const weakBones = { seatedOnly: false, osteoporosis: true };
  const threeDays = { daysPerWeek: 3, scheduledWeekdays: [0, 2, 4], adaptiveLimits: weakBones };
  const sessions = sessionsOf({ body: { ...body, profile: { ...profile, ...threeDays } }, athlete }, 2);
  // The first main block of a session stands for its heavy lift.
  const firstLifts = sessions.map((session) => mainBlocks(session)[0]?.exerciseId);
  // Three training days a week make the first three sessions one week and the rest the other.
  // Sorting leaves the order within a week open, but not the count: the bench twice and the squat
  // once.
  for (const week of [firstLifts.slice(0, 3), firstLifts.slice(3)]) {
    expect(week.sort()).toEqual(['barbell_bench', 'barbell_bench', 'barbell_squat']);
  }
});

it('has nobody recover from an easy day', () => {
  const { body, athlete }: Life = LIVES['somebody in a gym whose left leg carries nothing'];
  const sixDays = { daysPerWeek: 6, scheduledWeekdays: [0, 1, 2, 3, 4, 5], birthYear: 1957 };
  const profile = { ...body.profile, ...sixDays, style: 'crossfit' as const };
  const equipment = placeWith(...CROSSFIT_BOX_TEMPLATE);
  // Days of rest have no workout and would otherwise count as hard, as they have no easy focus.
  const days = trainedDays({ ...body, equipment, profile }, athlete, 2).filter(({ workout }) => workout);
  const isEasy = ({ workout }: (typeof days)[number]) => LIGHT_DAYS.includes(workout?.plan.focus ?? '');
  const hard = days.filter((day) => !isEasy(day));
  // Six days over two weeks make up to twelve workouts, of which six have to be hard. Easy days
  // that called for recovery themselves would push the number below that.
  expect(hard.length).toBeGreaterThanOrEqual(6);
});

it('has who stands on their hands each day still press', () => {
  // A level is the place of an exercise on its ladder, counted from 0; an id that is on no ladder
  // falls back to 0.
  const level = (id: string) => {
    const step = ladderStepOf(id)?.index ?? 0;
    return { step, atUtc: '2026-01-01T08:00:00.000Z', source: 'user' as const };
  };
  const body = person({
    equipment: placeWith('pullup_bar', 'bands'),
    profile: {
      style: 'calisthenics',
      experience: 'advanced',
      ...{ daysPerWeek: 6, scheduledWeekdays: [0, 1, 2, 3, 4, 5], durationMinutes: 75 },
      calisthenics: {
        skills: ['handstand'],
        levels: { handstand: level('freestanding_handstand'), push: level('diamond_pushup') },
        weighted: false,
        startedAtUtc: '2026-01-01T08:00:00.000Z',
        ladderVersion: 2,
      },
    },
  });
  const sessions = sessionsOf(
    { body, athlete: { benchKg: 90, bodyKg: 76, weeklyGain: 0.005, rates: true } },
    3,
  );
  const pushDays = sessions.filter(({ focus }) => focus === 'push');
  // Three weeks bring exactly two push days each on average, which also keeps the loop below from
  // running over nothing.
  expect(pushDays).toHaveLength(6);
  for (const session of pushDays) {
    // An exercise that is on no ladder gives undefined. Work on the handstand has a level of its
    // own, so the push ladder has to appear beside it on each of these days.
    const ladders = mainBlocks(session).map(({ exerciseId }) => ladderStepOf(exerciseId)?.ladder.id);
    expect(ladders).toContain('push');
  }
});

it('tries no second row with dumbbells that were too heavy for the first', () => {
  // One pair of 10 kg is all there is, so the planner has no lighter one to turn to.
  const equipment = { ...placeWith('dumbbells', 'bands'), availableLoadsKg: { dumbbells: [10] } };
  const body = person({ equipment });
  const rows = sessionsOf({ body, athlete: { benchKg: 20, bodyKg: 55, weeklyGain: 0.005, rates: true } }, 3)
    .flatMap(mainBlocks)
    .flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? [])
    .filter(({ pattern, loadSemantics }) => pattern === 'horizontal_pull' && loadSemantics === 'perDumbbell');
  // The first row is allowed, as nothing has yet shown the pair to be too heavy. The count is of
  // blocks over three weeks, so a second try fails even with another exercise.
  expect(rows).toHaveLength(1);
});

it.each([
  ['press the only kettlebell of their home, of 16 kg, over their head', 'kettlebell', 16, 'vertical_push'],
  ['raise the only dumbbells of their home, of 10 kg, to the sides', 'dumbbells', 10, 'shoulder_abduction'],
] as const)('has nobody who begins %s', (_, item, kg, pattern) => {
  const body = person({
    bodyweightKg: 70,
    profile: { durationMinutes: 45 },
    equipment: { ...placeWith(item), availableLoadsKg: { [item]: [kg] } },
  });
  // Both kinds are listed for the athlete in either case, but the equipment above holds only the
  // one that the case is about.
  const owned = { kettlebellsKg: [kg], dumbbellsKg: [kg] };
  const athlete = { benchKg: 42, bodyKg: 70, weeklyGain: 0.01, rates: true, ...owned };
  const tried = sessionsOf({ body, athlete }, 3)
    .flatMap(mainBlocks)
    .filter(({ exerciseId }) => exerciseById(exerciseId)?.pattern === pattern);
  // No exercise of the pattern may be tried even once, in contrast to the row above: here the only
  // weight has to be ruled out before any set is logged.
  expect(tried).toEqual([]);
});

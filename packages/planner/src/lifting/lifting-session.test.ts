/*
 * Plans whole weeks for made-up people and checks the choices a coach would make: which exercises
 * come, at what load, with how many sets and with how many reps in reserve. A case builds a
 * request with `person` or `named`, passes it through `readPlanningRequest` and `planDays`, and
 * reads the blocks, reasons, titles or alternatives of the days that came out as workouts. Time
 * hangs on the fixed `NOW`: histories, injuries and breaks are placed some days before or after
 * it. Many cases plan twice with one thing changed, so that the first plan proves that the second
 * could have failed. The cases from `lifter` on share one request and spread it into new ones,
 * which keeps them independent of their order.
 */
import {
  MS_PER_DAY,
  type PlanBundleRequest,
  type ProgramAdjustment,
  type SetEvent,
  shiftDate,
  type TrainingProfile,
} from '@velmo/contracts';
import { directMuscles, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  likeWhatHurts,
  mainMuscle,
  needsFloor,
  newCareMode,
  OFF_TRAINING_MIX,
  type PlanBlock,
} from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import { trainedDays } from '../people/athlete.testing';
import { type LoggedSession, logged, uuid } from '../people/history.testing';
import { NOW, PEOPLE, PERSON_ID, person, placeWith } from '../people/people.testing';
import { planDays } from '../plan-days';
import { readPlanningRequest } from '../planning-request';
import { cycleOn } from './demand';

/**
 * Takes the first person whose name contains the words, so the words must be distinctive enough to
 * hit the right one. A renamed person makes this throw while the tests are being set up, rather
 * than let a case run on nothing.
 */
const named = (words: string): PlanBundleRequest => {
  const found = Object.entries(PEOPLE).find(([name]) => name.includes(words));
  if (!found) throw new Error(`Nobody is called ${words}`);
  return found[1];
};

/** The blocks of each workout of the week. */
const weekOf = (body: PlanBundleRequest): (readonly PlanBlock[])[] =>
  planDays(readPlanningRequest(body)).flatMap(({ decision }) =>
    decision.kind === 'workout' ? [decision.plan.blocks] : [],
  );
/**
 * Throws on an id that the catalog lacks, so a plan with an unknown exercise fails the test
 * instead of dropping out of a filter unnoticed.
 */
const exerciseOf = ({ exerciseId }: PlanBlock): ExerciseRecord => {
  const exercise = exerciseById(exerciseId);
  if (!exercise) throw new Error(`No exercise ${exerciseId}`);
  return exercise;
};
/**
 * Keeps the blocks without a role, which leaves out warm-ups and the like. The default lets
 * callers pass the first workout of a week even if the week has none; they then get an empty list.
 */
const liftsOf = (blocks: readonly PlanBlock[] = []) => blocks.filter(({ role }) => !role);

describe('a coach would', () => {
  it('call no workout one for the whole body that leaves out the legs', () => {
    // Gives the titles of all workouts in the week. Rest days give an empty list, which `flatMap`
    // drops.
    const titlesOf = (restrictedPatterns: string[]) => {
      const profile = { durationMinutes: 20, trainingMix: OFF_TRAINING_MIX, restrictedPatterns };
      const body = person({ profile, equipment: placeWith('bands') });
      return planDays(readPlanningRequest(body)).flatMap(({ decision }) =>
        decision.kind === 'workout' ? [decision.plan.title.en] : [],
      );
    };
    // Comparing sets ignores how many workouts there are, but an empty week still fails, since an
    // empty set differs from one with a title.
    expect(new Set(titlesOf([]))).toEqual(new Set(['Full body']));
    // With each of these patterns restricted no leg work is left, so the title has to change along
    // with the contents.
    const forLegs = ['squat', 'lunge', 'hinge', 'hip_extension', 'knee_flexion', 'knee_extension'];
    expect(new Set(titlesOf(forLegs))).toEqual(new Set(['Upper body']));
  });

  it('keep a lifter to the rows whose load is known', () => {
    // Rows are told from other horizontal pulls by their main muscle, the upper back; blocks with
    // a role don't count.
    const rows = weekOf(named('lifter of five years'))
      .flat()
      .filter((block) => exerciseOf(block).pattern === 'horizontal_pull' && !block.role)
      .filter((block) => mainMuscle(exerciseOf(block)) === 'upper_back');
    // The list is compared whole, so this also fixes the number: two rows in the week, both with
    // the barbell. A third row of another kind would fail.
    expect(rows.map(({ exerciseId }) => exerciseId)).toEqual(['barbell_row', 'barbell_row']);
  });

  it('swap leg extensions for anything but more squats', () => {
    const days = planDays(readPlanningRequest(named('lifter of five years')));
    // `alternatives` runs parallel to the blocks, so the place of the leg extension finds its
    // swaps. On a day without one `findIndex` gives -1, nothing stands there, and the day adds an
    // empty list.
    const swaps = days.flatMap(({ decision, alternatives }) => {
      const blocks = decision.kind === 'workout' ? decision.plan.blocks : [];
      return alternatives[blocks.findIndex(({ exerciseId }) => exerciseId === 'leg_extension')] ?? [];
    });
    // Without this the next check would pass on an empty list, for instance once the plan has no
    // leg extension any more.
    expect(swaps.length).toBeGreaterThan(0);
    expect(swaps.map(({ block }) => exerciseOf(block).pattern)).not.toContain('squat');
  });

  it('find another row with dumbbells for who begins, and for nobody who is too old to learn it bent over', () => {
    // Collects what may replace the first horizontal pull of each workout. Days without such a
    // pull add nothing.
    const swapsFor = (profile: Partial<TrainingProfile>) =>
      planDays(readPlanningRequest(person({ equipment: placeWith('dumbbells'), profile }))).flatMap(
        ({ decision, alternatives }) => {
          const blocks = decision.kind === 'workout' ? decision.plan.blocks : [];
          const row = blocks.findIndex((block) => exerciseOf(block).pattern === 'horizontal_pull');
          return (alternatives[row] ?? []).map(({ exerciseId }) => exerciseId);
        },
      );
    expect(swapsFor({ experience: 'beginner' })).toContain('db_bent_over_row');
    // The birth year is the one difference from the line before, so it alone takes the bent-over
    // row away.
    expect(swapsFor({ experience: 'beginner', birthYear: 1950 })).not.toContain('db_bent_over_row');
  });

  it('find time for a muscle under focus in twenty minutes, too', () => {
    const body = named('Twenty minutes twice');
    // Has no end, so it runs through the whole planned week. It is put together from two spreads,
    // as are the other adjustments here that fit on few lines.
    const focus: ProgramAdjustment = {
      ...{ id: 'focus', kind: 'focusMuscle', muscles: ['calves'], exerciseIds: [], regions: [] },
      ...{ startsAtUtc: NOW, endsAtUtc: null, source: 'user' },
    };
    // One boolean per workout, so the result also shows that the week has two of them.
    const withCalves = (programAdjustments: ProgramAdjustment[]) =>
      weekOf({ ...body, profile: { ...body.profile, programAdjustments } }).map((blocks) =>
        blocks.map(exerciseOf).some((exercise) => mainMuscle(exercise) === 'calves'),
      );
    // The plan without the focus has no calf work at all. That makes the focus the cause of the
    // calf work in the next line.
    expect(withCalves([])).toEqual([false, false]);
    expect(withCalves([focus])).toEqual([true, true]);
  });

  it('curl on each day for the upper body under a focus on the biceps', () => {
    const { profile, ...body } = named('lifter of five years');
    const focus: ProgramAdjustment = {
      ...{ id: 'focus', kind: 'focusMuscle', muscles: ['biceps'], exerciseIds: [], regions: [] },
      ...{ startsAtUtc: NOW, endsAtUtc: null, source: 'user' },
    };
    // Replaces the lifter's own days with four short ones. At thirty minutes there is no room for
    // curls unless something asks for them, as the 0 below shows.
    const days = { daysPerWeek: 4, scheduledWeekdays: [0, 2, 4, 5], durationMinutes: 30 };
    // Counts workouts, not blocks: a day with two curls still counts once. The expected 2 of four
    // days are those for the upper body.
    const daysWithCurls = (programAdjustments: ProgramAdjustment[]) =>
      weekOf({ ...body, profile: { ...profile, ...days, programAdjustments } }).filter((blocks) =>
        blocks.map(exerciseOf).some((exercise) => mainMuscle(exercise) === 'biceps'),
      ).length;
    expect([daysWithCurls([]), daysWithCurls([focus])]).toEqual([0, 2]);
  });

  it('put on their knees those who can’t do six push-ups', () => {
    // A logged pair is kilograms and reps; null stands where no weight was used. Four reps on two
    // days lie below the six that full push-ups ask for.
    const fours: LoggedSession = { pushup: [null, 4] };
    const events = logged(PERSON_ID, NOW, 1, [
      [4, fours],
      [2, fours],
    ]);
    const ids = weekOf(person({ equipment: placeWith(), events }))
      .flat()
      .map(({ exerciseId }) => exerciseId);
    // Both halves are needed: the easier form must come in, and the full one must go rather than
    // stand beside it.
    expect([ids.includes('knee_pushup'), ids.includes('pushup')]).toEqual([true, false]);
  });

  it('hang a weight on who does twenty dips', () => {
    const days = { daysPerWeek: 4, scheduledWeekdays: [0, 1, 3, 4], durationMinutes: 60 };
    const profile = { experience: 'advanced', goal: 'hypertrophy', ...days } as const;
    // The number before a session says how many days back it lies, and the count before the list
    // repeats it over that many weeks: here twenty dips, three days ago and in the three weeks
    // before.
    const events = logged(PERSON_ID, NOW, 4, [[3, { dip: [null, 20] }]]);
    const dips = weekOf(person({ profile, equipment: placeWith('dip_bars', 'dumbbells'), events }))
      .flat()
      .filter((block) => exerciseOf(block).pattern === 'dip');
    // Equality with a one-element list proves two things, that dips are still planned and that
    // none of them goes without a weight.
    expect([...new Set(dips.map(({ exerciseId }) => exerciseId))]).toEqual(['weighted_dip']);
  });

  it('have nobody press a bar lying where no rack holds it, unless they have done so there', () => {
    const profile = { experience: 'intermediate', goal: 'hypertrophy' } as const;
    const benched = logged(PERSON_ID, NOW, 3, [[3, { barbell_bench: [60, 8] }]]);
    // Equipment and history vary separately, while bar, plates and bench are there each time, so
    // the rack or the past decides alone.
    const isBenching = (rack: readonly string[], events: SetEvent[] = []) => {
      const equipment = placeWith('barbell', 'plates', 'bench', ...rack);
      const blocks = weekOf(person({ profile, equipment, events })).flat();
      return blocks.some(({ exerciseId }) => exerciseId === 'barbell_bench');
    };
    // In order: no rack and no history gives no bench press, a rack allows it, and having benched
    // before allows it without a rack.
    expect([isBenching([]), isBenching(['rack']), isBenching([], benched)]).toEqual([false, true, true]);
  });

  it('have a beginner do the first bridges on both legs', () => {
    const profile = { experience: 'beginner', goal: 'stability', durationMinutes: 30 } as const;
    const afterOne = logged(PERSON_ID, NOW, 1, [[2, { glute_bridge: [null, 10] }]]);
    // Covers somebody with no history and somebody who has done ten bridges once. One session must
    // not be enough to move on to one leg.
    for (const events of [[], afterOne]) {
      const ids = weekOf(person({ equipment: placeWith(), profile, events }))
        .flat()
        .map(({ exerciseId }) => exerciseId);
      expect(ids).toContain('glute_bridge');
      expect(ids).not.toContain('single_leg_glute_bridge');
    }
  });

  it('ask for no harder form of what was hard', () => {
    const first: LoggedSession = {
      bodyweight_squat: [null, 10],
      knee_pushup: [null, 6],
      glute_bridge: [null, 10],
    };
    // Which of the small exercises come next differs from person to person.
    const people = Array.from({ length: 6 }, (_, number) => uuid(1, number));
    // Plans for six people with the same history and gathers all ids. One person alone might miss
    // the exercise in question by chance of the choice.
    const idsAfter = (effortLabel: SetEvent['effortLabel']) =>
      people.flatMap((id) => {
        // Nothing was told of the second time.
        const events = logged(id, NOW, 2, [[2, first]]).map((set) => ({
          ...set,
          rir: null,
          effortLabel: Date.parse(set.occurredAtUtc) < Date.parse(NOW) - 7 * MS_PER_DAY ? effortLabel : null,
        }));
        // The profile takes the id for which the sets were logged, so that each person is planned
        // for with their own history.
        const profile = { id, goal: 'general', durationMinutes: 30 } as const;
        const blocks = weekOf(person({ equipment: placeWith(), events, profile })).flat();
        return blocks.map(({ exerciseId }) => exerciseId);
      });
    // Proves that the one-legged bridge is within reach after a moderate first time; otherwise its
    // absence after a hard one would say nothing. The label counts although the later session,
    // within the last seven days, carries none.
    expect(idsAfter('moderate')).toContain('single_leg_glute_bridge');
    expect(idsAfter('hard')).not.toContain('single_leg_glute_bridge');
  });

  it('have who finds squats too hard hold on to something, and lunge no more either', () => {
    // The reason matters: `ruledOut` puts this exercise among the too hard ones and so takes along
    // what is as hard for the person. Without a reason and with an end it would count as something
    // that hurts, and take along its near forms.
    const tooHard: ProgramAdjustment = {
      ...{ id: 'hard', kind: 'avoidExercise', muscles: [], exerciseIds: ['bodyweight_squat'], regions: [] },
      ...{ startsAtUtc: NOW, endsAtUtc: null, source: 'user', reason: 'tooHard' },
    };
    const profile = { experience: 'intermediate' as const, programAdjustments: [tooHard] };
    const lifts = weekOf(person({ equipment: placeWith(), profile }))
      .flatMap(liftsOf)
      .map(exerciseOf);
    // Squatting as such goes on, in an easier form. Were the whole pattern dropped, this would
    // fail.
    expect(lifts.filter(({ pattern }) => pattern === 'squat').map(({ id }) => id)).toContain(
      'assisted_squat',
    );
    // Nobody excluded lunges by id. They go because they are at least as hard as the squat that
    // was too much.
    expect(lifts.filter(({ pattern }) => pattern === 'lunge')).toEqual([]);
  });

  it('ask for no easier form of what left many reps', () => {
    const equipment = placeWith('barbell', 'squat_rack', 'plates', 'bench', 'pullup_bar');
    const profile = { experience: 'advanced', durationMinutes: 60, daysPerWeek: 4 } as const;
    // Ten leg raises each time; what differs is how many reps were left at the end.
    const idsAfter = (rir: number) => {
      const tens = logged(PERSON_ID, NOW, 1, [[2, { hanging_leg_raise: [null, 10] }]]);
      const events = tens.map((set) => ({ ...set, rir }));
      return weekOf(person({ equipment, events, profile: { ...profile, scheduledWeekdays: [1, 2, 4, 5] } }))
        .flat()
        .map(({ exerciseId }) => exerciseId);
    };
    // Ten reps with none left make room for the easier knee raise. Ten with five left were easy,
    // so a step down would make no sense.
    expect([0, 5].map((rir) => idsAfter(rir).includes('hanging_knee_raise'))).toEqual([true, false]);
  });

  it('keep the thighs of who has no kit and can’t squat at work with what is left of it', () => {
    const hurts = {
      excludedExerciseIds: ['bodyweight_squat'],
      painfulExercises: [{ exerciseId: 'bodyweight_squat', atUtc: NOW }],
    };
    // Adds to the excluded squat the ids that `likeWhatHurts` derives from the pain. The plan
    // therefore has to do without the near relatives of the squat as well, not just without the
    // squat itself.
    const excludedExerciseIds = [...hurts.excludedExerciseIds, ...likeWhatHurts(hurts, [], NOW)];
    const thighs = weekOf(person({ equipment: placeWith(), profile: { excludedExerciseIds } })).map(
      (blocks) => liftsOf(blocks).filter((block) => mainMuscle(exerciseOf(block)) === 'quadriceps'),
    );
    // The assisted squat must survive that wider exclusion, or somebody without kit would have
    // nothing left for the thighs.
    expect(thighs.flat().map(({ exerciseId }) => exerciseId)).toContain('assisted_squat');
  });

  it('let no load rise on a tired day', () => {
    const events = logged(PERSON_ID, NOW, 3, [[3, { leg_press: [100, 12] }]]);
    // Reads the first workout alone. Ignoring the schedule makes today a training day, so that the
    // feedback, which is about today, applies to the plan that is read.
    const loadWith = (feedback: PlanBundleRequest['feedback']) =>
      weekOf(person({ events, feedback, options: { ignoreScheduledDay: true } }))[0]?.find(
        ({ exerciseId }) => exerciseId === 'leg_press',
      )?.suggestedLoadKg;
    // Twelve reps at 100 kg for three weeks have earned a rise. Without that the equal load on the
    // tired day would prove nothing.
    expect(loadWith({})).toBeGreaterThan(100);
    // Exactly 100: low energy holds the load where it was, and neither raises nor cuts it.
    expect(loadWith({ energy: 'low' })).toBe(100);
  });

  it('let who did as many pull-ups as they were asked for go on with them', () => {
    const lifter = (events: SetEvent[]) =>
      person({
        profile: { goal: 'strength', experience: 'advanced', durationMinutes: 60 },
        equipment: placeWith('barbell', 'plates', 'rack', 'bench', 'dumbbells', 'pullup_bar', 'bands'),
        events,
      });
    // Plans once without history to learn the lower end of the rep range, instead of writing a
    // number here that would have to follow each change of the ranges.
    const asked = weekOf(lifter([]))
      .flat()
      .find(({ exerciseId }) => exerciseId === 'pullup')?.repRange[0];
    // The history holds exactly that number of reps, the least that still meets the request. If
    // the comparison were strict, the band would come in.
    const events = logged(PERSON_ID, NOW, 1, [[3, { pullup: [null, asked ?? 0] }]]);
    const ids = weekOf(lifter(events))
      .flat()
      .map(({ exerciseId }) => exerciseId);
    // Bands and a bar are both at hand, so the kit would allow the assisted form; it stays out
    // because the reps were reached.
    expect([ids.includes('pullup'), ids.includes('band_assisted_pullup')]).toEqual([true, false]);
  });

  it('not ask for dumbbells that never came, and change the exercises that a single pair leaves too easy', () => {
    const body = person({ equipment: placeWith('dumbbells'), profile: { durationMinutes: 30 } });
    // Owns one pair of 5 kg, though the request just says dumbbells. The planner can learn it from
    // nothing but the sets that come back.
    const athlete = { benchKg: 46, bodyKg: 62, weeklyGain: 0.01, rates: true, dumbbellsKg: [5] };
    const weeks = trainedDays(body, athlete, 6).flatMap(({ week, workout }) =>
      (workout?.plan.blocks ?? []).map((block) => ({ ...block, week })),
    );
    // Every load above 5 kg is a wish for a dumbbell that isn't there. Blocks without a load count
    // as 0 and drop out.
    const wished = weeks.filter(({ suggestedLoadKg }) => (suggestedLoadKg ?? 0) > 5);
    // Weeks count from 0, so wishes are allowed in the first two. The planner needs that time,
    // since `heaviestDumbbellKg` stays infinite until a heavier one has failed to come twice.
    expect(Math.max(...wished.map(({ week }) => week))).toBeLessThan(2);
    const squats = weeks.filter(({ exerciseId }) => exerciseId === 'goblet_squat').map(({ week }) => week);
    expect(squats).toContain(0);
    // Goblet squats may still turn up in weeks 2 and 3, but fewer than three times in both
    // together: with 5 kg they have become too easy to stay a staple.
    expect(squats.filter((week) => week === 2 || week === 3).length).toBeLessThan(3);
  });

  it('go over the gaps between dumbbells', () => {
    const body = person({ equipment: placeWith('dumbbells', 'bench') });
    // Between 5, 10 and 15 kg lie the steps of 2.5 kg that can't be loaded here, 7.5 and 12.5.
    const athlete = { benchKg: 55, bodyKg: 80, weeklyGain: 0.012, rates: true, dumbbellsKg: [5, 10, 15] };
    // Skips weeks 0 to 2, in which the planner can't yet know much about the dumbbells, and looks
    // at lifts alone.
    const lifts = trainedDays(body, athlete, 8).flatMap(({ week, workout }) =>
      week < 3 ? [] : liftsOf(workout?.plan.blocks),
    );
    const missing = lifts.filter(({ suggestedLoadKg: kg }) => kg === 12.5 || kg === 7.5);
    // The athlete must get past the gap to 15 kg. Avoiding 12.5 by staying at 10 for good would
    // not do.
    expect(lifts.map(({ suggestedLoadKg }) => suggestedLoadKg)).toContain(15);
    // Allows a few misses, under a tenth of all lifts, since an exercise that is new to the
    // athlete may still start from an estimate.
    expect(missing.length).toBeLessThan(lifts.length / 10);
  });

  it.each(['db_curl', 'cable_fly', 'face_pull'])(
    'keep %s in each workout for its muscle, beside the lifts that this stands on',
    (kept) => {
      const { profile, ...rest } = named('lifter of five years');
      const split = 'upper_lower' as const;
      // Locks the exercise into the plan and picks the days for the upper body by their horizontal
      // pull, so the check doesn't lean on titles or on the order of the days.
      const upperDays = weekOf({ ...rest, profile: { ...profile, split, lockedExerciseIds: [kept] } })
        .map((blocks) => liftsOf(blocks).map(exerciseOf))
        .filter((day) => day.some(({ pattern }) => pattern === 'horizontal_pull'));
      // Fixes the number of days before the loop, which would otherwise pass without a single
      // check if no day matched.
      expect(upperDays).toHaveLength(2);
      for (const day of upperDays) {
        expect(day.map(({ id }) => id)).toContain(kept);
        // A locked exercise takes up room, but must not push out the press for it.
        expect(day.map(({ pattern }) => pattern)).toContain('horizontal_push');
      }
    },
  );

  it('forgive a lifter one tired workout', () => {
    // Two sessions of ten reps and then one of five at the same 60 kg. The days 11, 7 and 3 put
    // the bad one last, where it weighs most on the next load.
    const events = logged(PERSON_ID, NOW, 1, [
      [11, { barbell_bench: [60, 10] }],
      [7, { barbell_bench: [60, 10] }],
      [3, { barbell_bench: [60, 5] }],
    ]);
    const press = weekOf(person({ events, profile: { favoriteExerciseIds: ['barbell_bench'] } }))
      .flat()
      .find(({ exerciseId }) => exerciseId === 'barbell_bench');
    // One drop from ten reps to five leaves the load at 60: it is neither cut for the bad day nor
    // raised for the good ones.
    expect(press?.suggestedLoadKg).toBe(60);
  });

  it('forgive every lift of a workout on which nothing went, though its user told that nothing was left', () => {
    const lifts = { barbell_bench: 60, barbell_row: 60, incline_db_press: 24, preacher_curl: 30 };
    // Logs two good sessions and a last one in which the named lifts reach 4 reps instead of 10,
    // then gives the next load of the incline press.
    const loadsAfter = (...failed: string[]) => {
      const session = (reps: (id: string) => number): LoggedSession =>
        Object.fromEntries(Object.entries(lifts).map(([id, kg]) => [id, [kg, reps(id)] as const]));
      const good = logged(PERSON_ID, NOW, 1, [
        [11, session(() => 10)],
        [7, session(() => 10)],
      ]);
      const last = logged(PERSON_ID, NOW, 1, [[3, session((id) => (failed.includes(id) ? 4 : 10))]]);
      // The last session comes from a separate call of `logged`, so its sets get ids of their own
      // and one shared session id. The reserve is 0 for the failed lifts and 2 for the others.
      const told = last.map((set, place) => ({
        ...set,
        id: uuid(4, place),
        sessionId: uuid(5, 1),
        rir: failed.includes(set.exerciseId) ? 0 : 2,
      }));
      // Makes favourites of all four lifts, so that the incline press has a good chance of a place
      // in the week and its load can be read.
      const profile = { experience: 'intermediate' as const, favoriteExerciseIds: Object.keys(lifts) };
      const blocks = weekOf(person({ events: [...good, ...told], profile })).flat();
      return blocks.find(({ exerciseId }) => exerciseId === 'incline_db_press')?.suggestedLoadKg;
    };
    // When it fails alone, the fault lies with this lift and its 24 kg go down.
    expect(loadsAfter('incline_db_press')).toBeLessThan(24);
    // When all four fail together, the day was bad rather than the lift, and 24 kg stay, even with
    // a reserve of 0 told.
    expect(loadsAfter(...Object.keys(lifts))).toBe(24);
  });

  it('let a lift go on that somebody does with one arm', () => {
    const side: LoggedSession = { cable_lateral_raise: [10, 15] };
    // Marks the sets as bilateral although the raise is done with one arm: for this person there
    // is no other side to log.
    const events = logged(PERSON_ID, NOW, 1, [[3, side]]).map((set) => ({
      ...set,
      side: 'bilateral' as const,
    }));
    const profile = {
      adaptiveLimits: { arm: 'right' as const, seatedOnly: false, noLegWork: false },
      favoriteExerciseIds: ['cable_lateral_raise'],
    };
    const raise = weekOf(person({ events, profile }))
      .flat()
      .find(({ exerciseId }) => exerciseId === 'cable_lateral_raise');
    // The load of 10 kg has to carry over from that history, and the block has to ask for one pass
    // rather than one for each side.
    expect(raise).toMatchObject({ suggestedLoadKg: 10, sidePolicy: 'bilateral' });
  });

  it('pull with one hand, where only one arm works', () => {
    const adaptiveLimits = { arm: 'left' as const, seatedOnly: false, noLegWork: false };
    const pulls = weekOf(person({ profile: { adaptiveLimits } }))
      .flat()
      .map(exerciseOf)
      .filter(({ pattern }) => pattern === 'horizontal_pull' || pattern === 'vertical_pull');
    // Joins pattern and side into one string, so a single comparison shows that both kinds of pull
    // are there and that no two-handed one is among them.
    expect(new Set(pulls.map(({ pattern, unilateral }) => `${pattern} ${unilateral}`))).toEqual(
      new Set(['horizontal_pull true', 'vertical_pull true']),
    );
  });

  it('pull with a band, where one arm works and somebody sits', () => {
    // The narrowest case: one arm, seated, no leg work, and bands as the only kit. A rule too many
    // would leave no pull at all.
    const adaptiveLimits = { arm: 'left' as const, seatedOnly: true, noLegWork: true };
    const week = weekOf(person({ profile: { adaptiveLimits }, equipment: placeWith('bands') })).flat();
    expect(week.map(({ exerciseId }) => exerciseId)).toContain('band_row');
  });

  it('press before flies', () => {
    const [first] = weekOf(named('wheelchair user'));
    const forChest = liftsOf(first)
      .map(exerciseOf)
      .filter((exercise) => mainMuscle(exercise) === 'chest');
    // The one chest lift of the first workout is a press. The exact list also rules out a fly
    // after it.
    expect(forChest.map(({ pattern }) => pattern)).toEqual(['horizontal_push']);
  });

  it.each([
    ['with a painful knee', named('painful knee')],
    ['of 72', person({ profile: { birthYear: 1954 } })],
    ['who begins', person({ profile: { experience: 'beginner' } })],
  ])('let somebody %s warm up without getting down to the floor', (_who, body) => {
    // Warm-ups are recognised by their reason code rather than by role, so other blocks with a
    // role don't slip in.
    const warmups = weekOf(body)
      .flat()
      .filter(({ reasons }) => reasons.some(({ code }) => code === 'WARMUP_BLOCK'));
    expect(warmups.length).toBeGreaterThan(0);
    expect(warmups.map(exerciseOf).filter(needsFloor)).toEqual([]);
  });

  it('loosen up nobody with an injured or old knee in deep lunges and squats', () => {
    const injury: ProgramAdjustment = {
      id: 'knee',
      kind: 'injury',
      muscles: [],
      exerciseIds: [],
      regions: ['knee'],
      startsAtUtc: NOW,
      endsAtUtc: '2026-04-01T07:00:00.000Z',
      source: 'user',
    };
    // Keeps exercises with a session role of their own in the catalog, such as drills for
    // loosening up, and drops the ordinary lifts.
    const drillsOf = (profile: Partial<TrainingProfile>) =>
      weekOf(person({ profile }))
        .flat()
        .map(exerciseOf)
        .filter(({ sessionRole }) => sessionRole);
    // The wide test: a deep bend, kneeling, or any drill for the knee joint. `isDeep` below is the
    // narrow one and looks at the deep bend alone.
    const bendsKnees = ({ demands, joints }: ExerciseRecord) =>
      demands.includes('deepKneeBend') || demands.includes('kneeling') || joints?.includes('knees');
    // Somebody without knee trouble does get such drills, which gives the two empty lists below
    // their meaning.
    expect(drillsOf({}).filter(bendsKnees).length).toBeGreaterThan(0);
    const isDeep = ({ demands }: ExerciseRecord) => demands.includes('deepKneeBend');
    // Age rules out the deep bend but not everything that touches the knee, hence the narrow test
    // here and the wide one for the injury.
    expect(drillsOf({ birthYear: 1959 }).filter(isDeep)).toEqual([]);
    const careful = drillsOf({ programAdjustments: [injury] });
    // The injured person still loosens up. An empty list of drills would pass the next check for
    // the wrong reason.
    expect(careful.length).toBeGreaterThan(0);
    expect(careful.filter(bendsKnees)).toEqual([]);
  });

  it('keep the thighs at work, off the knee, once an injury of it lasts', () => {
    // The injury has no end, so its start alone decides how old it is on the planned days.
    const injuredSince = (startsAtUtc: string): ProgramAdjustment => ({
      ...{ id: 'knee', kind: 'injury', muscles: [], exerciseIds: [], regions: ['knee'], source: 'user' },
      ...{ startsAtUtc, endsAtUtc: null },
    });
    const thighWork = (injury: ProgramAdjustment) =>
      weekOf(person({ profile: { programAdjustments: [injury] } }))
        .flatMap(liftsOf)
        .map(exerciseOf)
        .filter((exercise) => !exercise.sessionRole && mainMuscle(exercise) === 'quadriceps');
    // The week ends before the injury is two weeks old.
    expect(thighWork(injuredSince('2026-02-26T07:00:00.000Z'))).toEqual([]);
    // Starts 25 days before the one above and so is past the two weeks, after which gentle work
    // for the thighs is due.
    const lasting = thighWork(injuredSince('2026-02-01T07:00:00.000Z'));
    expect(lasting.length).toBeGreaterThan(0);
    // Each of these exercises is a care drill. A squat or a leg extension among them would add a
    // second pattern and fail.
    expect(new Set(lasting.map(({ pattern }) => pattern))).toEqual(new Set(['care_drill']));
  });

  it('keep a powerlifter with a sore shoulder away from the last rep', () => {
    const reserves = weekOf(named('sore shoulder')).flatMap((blocks) =>
      liftsOf(blocks).map(({ targetRir }) => targetRir),
    );
    // The least reserve of the whole week is exactly 2: no lift goes closer to failure, and at
    // least one goes that far.
    expect(Math.min(...reserves)).toBe(2);
  });

  it.each([
    ['has slept badly for two nights', { sleep: 'poor', poorSleepNights: 2 }],
    ['has strong cycle symptoms', { cycleSymptoms: 'strong' }],
  ] as const)('give who %s fewer exercises, not one set of each', (_who, feedback) => {
    const profile = { durationMinutes: 25, trainingMix: OFF_TRAINING_MIX };
    const equipment = placeWith('dumbbells', 'bench');
    // Only the first workout counts, because the feedback is about today.
    const [rested] = weekOf(person({ profile, equipment }));
    const [tired] = weekOf(person({ profile, equipment, feedback }));
    expect(liftsOf(tired).length).toBeLessThan(liftsOf(rested).length);
    // Time is saved by dropping exercises. Those that stay keep at least two sets, and the exact 2
    // shows that some go down to that.
    expect(Math.min(...liftsOf(tired).map(({ sets }) => sets))).toBe(2);
  });

  it.each([
    ['moderate cycle symptoms', { cycleSymptoms: 'moderate' }, 'CYCLE_SYMPTOMS_EXTRA_RESERVE'],
    ['little energy', { energy: 'low' }, 'LOW_ENERGY_EXTRA_RESERVE'],
  ] as const)('let heavy lifts end a rep earlier with %s, and say why', (_how, feedback, code) => {
    const body = named('lifter of five years');
    // Reads the first lift of the first workout, where the heavy ones stand.
    const reserveOf = (request: PlanBundleRequest) => liftsOf(weekOf(request)[0])[0]?.targetRir ?? 0;
    const unwell: PlanBundleRequest = { ...body, feedback };
    // One rep more than usual, whatever the usual is, so the case needs no change when the cycle
    // moves its effort.
    expect(reserveOf(unwell)).toBe(reserveOf(body) + 1);
    // Searches the whole first day as text, since the reason may hang on the workout or on one of
    // its blocks.
    expect(JSON.stringify(planDays(readPlanningRequest(unwell))[0])).toContain(code);
  });

  it('give who has little energy fewer sets, and each exercise an earlier end, also without any kit', () => {
    const request = person({ equipment: placeWith(), profile: { trainingMix: OFF_TRAINING_MIX } });
    const [rested] = weekOf(request);
    const [tired] = weekOf({ ...request, feedback: { energy: 'low' } });
    const setsOf = (blocks: typeof rested) => liftsOf(blocks).reduce((all, { sets }) => all + sets, 0);
    expect(setsOf(tired)).toBeLessThan(setsOf(rested));
    // Compares the hardest lift of each plan, as the tired one may hold fewer lifts and can't be
    // matched block by block.
    const usualRir = Math.min(...liftsOf(rested).map(({ targetRir }) => targetRir));
    expect(Math.min(...liftsOf(tired).map(({ targetRir }) => targetRir))).toBe(usualRir + 1);
  });

  it('choose nothing for a tired day that the usual one does without', () => {
    const upper = {
      db_bench: [10, 13],
      barbell_row: [30, 10],
      barbell_ohp: [22.5, 4],
      lat_pulldown: [35, 6],
    } as const;
    // Two days for the legs and two for the upper body in each of three weeks, with low reps, so
    // that the planner has loads and a rhythm to go on.
    const events = logged(PERSON_ID, NOW, 3, [
      [7, { barbell_squat: [50, 5], barbell_rdl: [52.5, 6], seated_calf_raise: [35, 9] }],
      [5, upper],
      [3, { barbell_squat: [50, 5], barbell_deadlift: [65, 5], seated_calf_raise: [35, 9] }],
      [2, upper],
    ]);
    const profile = { goal: 'strength', experience: 'intermediate', durationMinutes: 45 } as const;
    const days = { daysPerWeek: 4, scheduledWeekdays: [0, 2, 4, 5] };
    const idsWith = (feedback: PlanBundleRequest['feedback']) =>
      liftsOf(weekOf(person({ profile: { ...profile, ...days }, events, feedback }))[0]).map(
        ({ exerciseId }) => exerciseId,
      );
    // The tired day has to be a subset of the usual one. It may leave exercises out, but an id
    // that the usual plan lacks fails.
    expect(idsWith({})).toEqual(expect.arrayContaining(idsWith({ energy: 'low' })));
  });

  it('say of no lift that it is easier today where it spares a sore area each day', () => {
    const lifts = liftsOf(weekOf({ ...named('painful knee'), feedback: { energy: 'low' } })[0]);
    // Lists the lifts that carry a given reason, so the two kinds can be held against each other.
    const saying = (code: string) =>
      lifts.flatMap(({ exerciseId, reasons }) =>
        reasons.some((each) => each.code === code) ? exerciseId : [],
      );
    const [eased, spared] = [saying('HEAVY_LIFT_EASED_TODAY'), saying('CARE_AREA_WORKS_EASY')];
    expect(eased).toContain('db_bench');
    expect(spared).toContain('leg_press');
    // A lift that is spared each day because of the knee must not also claim to be eased just for
    // today. The two checks before make sure that neither list is empty.
    expect(eased.filter((id) => spared.includes(id))).toEqual([]);
  });

  it.each([
    ['without any kit', placeWith()],
    ['with dumbbells alone', placeWith('dumbbells')],
  ])('balance each session of pushing for a beginner %s', (_where, equipment) => {
    const sessions = weekOf(person({ equipment, profile: { trainingMix: OFF_TRAINING_MIX } }));
    expect(sessions).toHaveLength(3);
    for (const blocks of sessions) {
      // Asks for the upper back as a direct muscle in each session on its own. A week that
      // balances out over three days would not be enough.
      expect(liftsOf(blocks).flatMap((block) => directMuscles(exerciseOf(block)))).toContain('upper_back');
    }
  });

  it('train a muscle along with another where the place has no exercise of its own for it', () => {
    const sessions = weekOf(
      person({
        profile: {
          birthYear: 1960,
          durationMinutes: 18,
          daysPerWeek: 7,
          scheduledWeekdays: [0, 1, 2, 3, 4, 5, 6],
          restrictedMuscles: ['spinal_erectors'],
          trainingMix: OFF_TRAINING_MIX,
        },
        equipment: placeWith('bands', 'chest_press', 'seated_leg_curl'),
      }),
    );
    // Looks at every muscle an exercise lists, not just the main one, because here the abs can be
    // reached only alongside something else.
    const trained = sessions.flat().flatMap((block) => exerciseOf(block).muscles);
    expect(trained.filter(({ role }) => role === 'direct').map(({ muscleId }) => muscleId)).toContain('abs');
  });

  it('go on with the split after a care session, whatever its drills are for', () => {
    const careMode = newCareMode({
      areas: ['sacroiliac'],
      plan: 'alongside',
      sessionsPerWeek: 2,
      sessionMinutes: 11,
      now: '2026-02-20T08:00:00.000Z',
    });
    const profile = { daysPerWeek: 4, scheduledWeekdays: [0, 1, 3, 5], split: 'upper_lower' as const };
    const request = readPlanningRequest(person({ profile: { ...profile, careMode } }));
    const focuses = planDays(request).flatMap(({ decision }) =>
      decision.kind === 'workout' ? [decision.plan.focus] : [],
    );
    // The filter drops other kinds of day. Without the two care sessions upper and lower alternate
    // strictly: upper, lower, upper, lower. A care session that counted as a turn would break that
    // after the third entry.
    expect(focuses.filter((focus) => ['upper', 'lower', 'care'].includes(focus))).toEqual([
      'upper',
      'lower',
      'care',
      'upper',
      'care',
      'lower',
    ]);
  });

  it('curl no bar with who presses the smallest dumbbells', () => {
    // Somebody's strength is told by the dumbbells they press for ten reps. The raised priority
    // and the 75 minutes give arm work every chance to appear.
    const barsForArms = (dumbbellKg: number) => {
      const events = logged(PERSON_ID, NOW, 2, [[3, { db_bench: [dumbbellKg, 10] }]]);
      const profile = {
        experience: 'intermediate' as const,
        durationMinutes: 75,
        musclePriority: { biceps: 1.5, triceps: 1.5 },
      };
      return weekOf(person({ events, profile }))
        .flat()
        .map(exerciseOf)
        .filter((exercise) => exercise.loadSemantics === 'barTotal')
        .filter((exercise) => ['biceps', 'triceps'].includes(mainMuscle(exercise) ?? ''));
    };
    // Pressing 6 kg in each hand is too little for a bar on the arms, which weighs something even
    // when empty.
    expect(barsForArms(6)).toEqual([]);
    expect(barsForArms(30).length).toBeGreaterThan(0);
  });

  it('train the legs of who wants a bigger chest, though they come on the first of three days alone', () => {
    const upper: LoggedSession = { barbell_bench: [60, 8], barbell_row: [60, 8], barbell_ohp: [35, 8] };
    const lower: LoggedSession = { barbell_squat: [80, 8], barbell_rdl: [70, 8], leg_curl: [40, 8] };
    // Gives the focus of the first planned day, or false if that is a rest day.
    const focusAfter = (sessions: readonly (readonly [number, LoggedSession])[]) => {
      const profile = {
        split: 'upper_lower' as const,
        musclePriority: { chest: 1.5 },
        daysPerWeek: 3,
        scheduledWeekdays: [0, 2, 4],
      };
      const [first] = planDays(
        readPlanningRequest(person({ events: logged(PERSON_ID, NOW, 3, sessions), profile })),
      );
      return first?.decision.kind === 'workout' && first.decision.plan.focus;
    };
    // Three weeks of nothing but pressing and rowing: the legs are due, and the priority for the
    // chest must not outbid them.
    expect(focusAfter([[7, upper]])).toBe('lower');
    // Here the legs had their turn between two days for the upper body, so the extra weight on the
    // chest may decide, though that was also trained last.
    expect(
      focusAfter([
        [7, upper],
        [5, lower],
        [3, upper],
      ]),
    ).toBe('upper');
  });

  it.each([
    ['a circuit for the whole body', 'functional', { trainingMix: { functionalSessionsPerWeek: 2 } }],
    [
      'cardio in a chair, which is done with the arms',
      'cardio',
      { trainingMix: { cardioDaysPerWeek: 2 }, adaptiveLimits: { seatedOnly: true, canTransfer: true } },
    ],
  ])('go on with the split after %s', (_case, other, { trainingMix, ...limits }) => {
    // Each case switches on one kind of extra session over a mix that is otherwise off. What
    // remains of its settings, such as the chair, goes into the profile as it is.
    const profile = {
      ...limits,
      daysPerWeek: 4,
      scheduledWeekdays: [0, 1, 3, 6],
      trainingMix: { ...OFF_TRAINING_MIX, ...trainingMix },
    };
    const focuses = planDays(readPlanningRequest(person({ profile }))).flatMap(({ decision }) =>
      decision.kind === 'workout' ? [decision.plan.focus] : [],
    );
    // The other sessions stand third and fifth. Whole-body or arm work in them doesn't count as a
    // turn, so lower still follows upper after the gap.
    expect(focuses).toEqual(['upper', 'lower', other, 'upper', other, 'lower']);
  });
});

/**
 * Shared by all cases below. They spread it into new requests and leave the object itself alone.
 */
const lifter = named('lifter of five years');
/**
 * The moment so many days from `NOW`, negative for the past, fractions allowed. All results have
 * the same ISO form, so they can be compared as strings in order of time.
 */
const days = (count: number) => new Date(Date.parse(NOW) + count * MS_PER_DAY).toISOString();

it.each([
  ['shoulder', /barbell_bench|ohp|shoulder_press|dip/],
  ['lower_back', /barbell_(squat|deadlift|rdl|row)/],
  ['knee', /squat|lunge|leg_extension/],
] as const)('a hurt %s gets no load from another lift than the one that is left out', (region, harmful) => {
  const injury: ProgramAdjustment = {
    id: region,
    kind: 'injury',
    muscles: [],
    exerciseIds: [],
    regions: [region],
    startsAtUtc: NOW,
    endsAtUtc: days(14),
    source: 'user',
  };
  // Flattens the week with all its blocks, warm-ups included, since the hurt region has to be
  // spared there as well.
  const blocksWith = (programAdjustments: ProgramAdjustment[]) =>
    weekOf({ ...lifter, profile: { ...lifter.profile, programAdjustments } }).flat();
  const idsOf = (programAdjustments: ProgramAdjustment[]) =>
    blocksWith(programAdjustments)
      .map(({ exerciseId }) => exerciseId)
      .filter((id) => harmful.test(id));
  // The healthy lifter has at least two of these exercises, so the empty list after it is the work
  // of the injury.
  expect(idsOf([]).length).toBeGreaterThan(1);
  expect(idsOf([injury])).toEqual([]);
  // What remains also ends early: the least reserve over all blocks is 2.
  expect(Math.min(...blocksWith([injury]).map(({ targetRir }) => targetRir))).toBe(2);
});

it('a pain of one day spares the shoulder on that day, and costs no load after it', () => {
  // Lasts exactly one day, from 0.3 days before now to 0.7 after. It is thus running today and
  // over by the same hour tomorrow.
  const pain: ProgramAdjustment = {
    id: 'pain-shoulder',
    kind: 'injury',
    muscles: [],
    exerciseIds: [],
    regions: ['shoulder'],
    startsAtUtc: days(-0.3),
    endsAtUtc: days(0.7),
    source: 'user',
  };
  // One entry per planned day: the load of the bench press, or undefined where there is none. Rest
  // days stay in the list, so the first entry is today.
  const benchDays = (programAdjustments: ProgramAdjustment[]) =>
    planDays(
      readPlanningRequest({
        ...lifter,
        profile: { ...lifter.profile, programAdjustments },
        options: { ignoreScheduledDay: true },
      }),
    ).map(({ decision }) =>
      decision.kind === 'workout'
        ? decision.plan.blocks.find(({ exerciseId }) => exerciseId === 'barbell_bench')?.suggestedLoadKg
        : undefined,
    );
  const [today, ...later] = benchDays([pain]);
  expect(benchDays([])[0]).toBe(105);
  expect(today).toBeUndefined();
  // The next bench press, whichever day it falls on, is back at the 105 kg that it would have had
  // without the pain.
  expect(later.find((kg) => kg !== undefined)).toBe(105);
});

it.each([
  ['a lifter', lifter.profile],
  ['who always ends sets early', { ...lifter.profile, experience: 'beginner' as const, birthYear: 1959 }],
])('brings %s back from a holiday with fewer sets', (_who, profile) => {
  // Moves the clock forward and leaves the history as it is, so the last workout lies further back
  // and the gap becomes a holiday.
  const setsAfter = (daysAway: number) => {
    const [first = []] = weekOf({ ...lifter, profile, now: days(daysAway) });
    return first.reduce((total, { sets }) => total + sets, 0);
  };
  // After two weeks the first workout has less than 80 percent of the sets it would have today,
  // also for somebody whose sets end early anyway and who has little effort to give up.
  expect(setsAfter(14)).toBeLessThan(0.8 * setsAfter(0));
});

it('lets the first week after a holiday end each set early, whichever week of the cycle it is', () => {
  // Returns the reserve of the first lift together with whether the plan says that it is a return
  // after a gap.
  const reserveAfter = (daysAway: number, changes: Partial<PlanBundleRequest> = {}) => {
    const [first] = planDays(readPlanningRequest({ ...lifter, now: days(daysAway), ...changes })).flatMap(
      ({ decision }) => (decision.kind === 'workout' ? [decision] : []),
    );
    const isBack = first?.reasons.some(({ code }) => code === 'RETURN_AFTER_GAP_REDUCED_DOSE');
    return [liftsOf(first?.plan.blocks)[0]?.targetRir, isBack];
  };
  expect(reserveAfter(0)).toEqual([1, false]);
  // Moving seven days isn't a break yet; from ten on each one is. The steps up to 35 days run
  // through a whole cycle of five weeks, so that none of its weeks hides the return.
  expect([7, 10, 14, 17, 21, 24, 28, 35].map((daysAway) => reserveAfter(daysAway)[1])).toEqual([
    false,
    ...Array(7).fill(true),
  ]);
  expect(reserveAfter(14)).toEqual([3, true]);

  // Rides during the holiday, the last one the day before the return. Their ids are changed so
  // that they can't collide with those of the lifter's own sets.
  const rides = logged(lifter.profile.id, days(14), 2, [[1, { cycling: [null, 30] }]]).map((set) => ({
    ...set,
    id: set.id.replace('0', '9'),
  }));
  // The same as without the rides: cardio doesn't end a break from lifting.
  expect(reserveAfter(14, { events: [...(lifter.events ?? []), ...rides] })).toEqual([3, true]);
  // The lighter week that the coach offers after a break is easier still.
  const deloadWeek = { startsAtUtc: days(14), endsAtUtc: days(21), source: 'coach_local' as const };
  // With a lighter week set for the same days its reserve of 4 stands in place of the 3, and the
  // return isn't announced on top.
  expect(reserveAfter(14, { profile: { ...lifter.profile, deloadWeek } })).toEqual([4, false]);
});

describe('a lighter week', () => {
  // A lighter week from one day to another, both counted from `NOW`, as if the user had set it.
  const rests = (from: number, to: number): Partial<TrainingProfile> => ({
    deloadWeek: { startsAtUtc: days(from), endsAtUtc: days(to), source: 'user' },
  });
  const lifterWith = (profile: Partial<TrainingProfile>, now = NOW): PlanBundleRequest => ({
    ...lifter,
    now,
    profile: { ...lifter.profile, ...profile },
  });

  it.each([
    ['is over', rests(-7, 0), 105],
    ['goes on', rests(-5, 2), 90],
  ])('that %s lets no load shrink further', (_when, profile, expectedKg) => {
    // Cuts the loads of the last five days by a tenth, as happens in a lighter week: 105 kg would
    // become 94.5. Sets without a load are left alone, since null times 0.9 would turn into 0. The
    // planner must not take these lower loads for lost strength: once the week is over it asks for
    // 105 again, even though it ended at this very moment.
    const body = lifterWith(profile);
    const events = (body.events as readonly SetEvent[]).map((set) =>
      set.occurredAtUtc > days(-5) && set.load.value !== null
        ? { ...set, load: { ...set.load, value: set.load.value * 0.9 } }
        : set,
    );
    const [bench] = weekOf({ ...body, events })
      .flat()
      .filter(({ exerciseId }) => exerciseId === 'barbell_bench');
    expect(bench?.suggestedLoadKg).toBe(expectedKg);
  });

  it('takes off no less after a month away', () => {
    const [bench] = weekOf(lifterWith(rests(29, 36), days(29)))
      .flat()
      .filter(({ exerciseId }) => exerciseId === 'barbell_bench');
    // The same 90 kg as in a lighter week without a holiday before it, so the two reductions don't
    // add up.
    expect(bench?.suggestedLoadKg).toBe(90);
  });

  it('belongs to a cycle that begins alike at whatever hour a plan is asked for', () => {
    // Five weeks of seven days are 35 dates, so one of them is sure to be the first day of a
    // cycle, wherever `NOW` falls.
    const dates = Array.from({ length: 35 }, (_, day) => days(day).slice(0, 10));
    const start = dates.find((date) => cycleOn(date, 5, {}).days === 0) ?? '';
    // The fourth week with a workout is the cycle's own first one.
    const events = logged(PERSON_ID, `${start}T17:00:00.000Z`, 4, [[0, { barbell_bench: [60, 8] }]]);
    const profile = { experience: 'intermediate', goal: 'hypertrophy' } as const;
    const risesAt = (hour: string) => {
      // The day after the start, at six in the morning or eight in the evening. The last workout
      // was at 17:00, so 13 or 27 hours have passed: none or one full day. Counting by hours
      // instead of dates would give two answers.
      const now = `${shiftDate(start, 1)}T${hour}:00:00.000Z`;
      return planDays(readPlanningRequest({ ...person({ profile, events }), now }))
        .slice(0, 4)
        .some(
          ({ decision }) =>
            decision.kind === 'workout' && decision.reasons.some(({ code }) => code === 'PERIODIZATION_WEEK'),
        );
    };
    expect(['06', '20'].map(risesAt)).toEqual([false, false]);
  });

  it('ends each cycle, unless the user has just had one', () => {
    const reasonsOf = (body: PlanBundleRequest) =>
      planDays(readPlanningRequest(body)).flatMap(({ decision }) =>
        decision.kind === 'workout' ? decision.reasons : [],
      );
    const itsWeek = days(7);
    const lighter = { code: 'PERIODIZATION_DELOAD_WEEK', args: { week: 5, weeks: 5 } };
    // Today is the fourth of five weeks, so seven days later the lighter fifth one is due.
    expect(reasonsOf(lifterWith({}))).toContainEqual({
      code: 'PERIODIZATION_WEEK',
      args: { week: 4, weeks: 5 },
    });
    expect(reasonsOf(lifterWith({}, itsWeek))).toContainEqual(lighter);
    // The user's own lighter week ended ten days before that date, so the cycle's own would come
    // too soon.
    expect(reasonsOf(lifterWith(rests(-10, -3), itsWeek))).not.toContainEqual(lighter);

    const before = lifter.events as readonly SetEvent[];
    // Cuts a hole into the history by dropping the sets from the first day up to, but not
    // including, the second.
    const afterHoliday = (from: number, to: number): PlanBundleRequest => ({
      ...lifterWith({}, itsWeek),
      events: before.filter(({ occurredAtUtc: at }) => at < days(from) || at >= days(to)),
    });
    // Back for 19 days by then, since day -12 to day 7, which is too short for another easy week.
    expect(reasonsOf(afterHoliday(-24, -12))).not.toContainEqual(lighter);
    // The same twelve days off, but 31 days before that date. Enough weeks have gone by since, and
    // the lighter one is due again.
    expect(reasonsOf(afterHoliday(-36, -24))).toContainEqual(lighter);
  });

  it('that is left out is a whole one, and who comes back in a cycle has none of its hardest weeks', () => {
    const athlete = { benchKg: 125, bodyKg: 84, weeklyGain: 0.002, rates: true };
    // Lets the lifter train on for three weeks and divides the loaded sets of one stretch of seven
    // days by those of the stretch before it. Sets without a load are left out, as they say
    // nothing about lifting.
    const shareOfWeekBefore = (profile: Partial<TrainingProfile>) => {
      const trained = trainedDays(lifterWith(profile), athlete, 3);
      const setsOf = (from: number) =>
        trained.slice(from, from + 7).flatMap(({ sets }) => sets.filter(({ load }) => load.value !== null))
          .length;
      return setsOf(8) / setsOf(1);
    };
    // The cycle's lighter week has less than 70 percent of the sets before it.
    expect(shareOfWeekBefore({})).toBeLessThan(0.7);
    // With a lighter week just behind them the lifter skips this one entirely: more than 90
    // percent remain, so no part of the cut is left over.
    expect(shareOfWeekBefore(rests(-10, -3))).toBeGreaterThan(0.9);

    const before = lifter.events as readonly SetEvent[];
    const back = before.filter(({ occurredAtUtc: at }) => at < days(-24) || at >= days(-12));
    const reserveOf = (events: readonly SetEvent[]) =>
      liftsOf(weekOf({ ...lifter, events: [...events] })[0])[0]?.targetRir;
    // Today's week asks for a reserve of 1 after unbroken training. With the twelve days missing
    // it stays at 2, as the harder weeks have to be earned first.
    expect([before, back].map(reserveOf)).toEqual([1, 2]);
  });
});

it('lets effort rise only for who has been lifting, not for who has been riding', () => {
  const profile = { experience: 'intermediate' as const };
  // Ten weeks of the same single session, then the least reserve among all lifts of the planned
  // week.
  const leastReserveAfter = (session: LoggedSession) => {
    const events = logged(lifter.profile.id, NOW, 10, [[2, session]]);
    const lifts = weekOf(person({ events, profile })).flatMap(liftsOf);
    return Math.min(...lifts.map(({ targetRir }) => targetRir));
  };
  // Ten weeks of riding leave the reserve at 2, while the same ten weeks of squatting bring it
  // down to 1.
  expect(leastReserveAfter({ cycling: [null, 40] })).toBe(2);
  expect(leastReserveAfter({ barbell_squat: [80, 8] })).toBe(1);
});

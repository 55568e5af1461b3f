/*
 * Checks the weekly review from the log to the sentences: the figures, the lines in Arabic and
 * English, and the next steps. Nearly all tests go through review(), which fills in a whole
 * question for a Wednesday evening in Cairo and lets a test replace single fields. workouts() and
 * weekly() build the log for it, with times given oldest first. The dates are fixed, so week
 * borders and averages can be worked out by hand.
 */
import { MS_PER_DAY, type SetEvent, type TrainingProfile } from '@velmo/contracts';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleMeal, sampleSession, sampleSet } from '../../../state/samples';
import { progressEstimates } from '../../progress/strength/progression-review';
import { previousNutritionDays } from '../cards/nutrition-days';
import { deriveWeeklyReview } from './weekly-review';

/**
 * 20:00 in Cairo, in the week that runs from Monday 9 March to Sunday 15 March.
 */
const WEDNESDAY = '2026-03-11T18:00:00.000Z';
const SUNDAY = '2026-03-15T18:00:00.000Z';
const START = { ...initialState(), equipment: createDefaultEquipment() };
/**
 * Four days a week, yet a log that only begins this week is asked for three; see the first test.
 */
const PROFILE: TrainingProfile = {
  ...START.profile,
  timezone: 'Africa/Cairo',
  daysPerWeek: 4,
  experience: 'intermediate',
  weeklyTargets: { chest: 9, calves: 8 },
};

type Question = Parameters<typeof deriveWeeklyReview>[0];

/**
 * The changes are spread last and one level deep: a test that passes a profile must spread PROFILE
 * itself to keep the time zone and targets.
 */
const review = (changes: Partial<Question> = {}) =>
  deriveWeeklyReview({
    now: WEDNESDAY,
    timezone: 'Africa/Cairo',
    sets: [],
    sessions: [],
    meals: [],
    bodyweights: [],
    targets: { ...START.targets, proteinG: 100 },
    nutritionEnabled: true,
    id: PROFILE.id,
    profile: PROFILE,
    equipment: START.equipment,
    ...changes,
  });

/** Finished workouts, each with a set of ten on the bench. */
function workouts(
  times: readonly string[],
  changes: Partial<SetEvent> = {},
): Pick<Question, 'sets' | 'sessions'> {
  return {
    sessions: times.map((time, place) => {
      // The plan is taken out and put back with the focus 'custom', which makes it the user's own.
      // Under one of the app's own focuses a muscle that the plan leaves out would not be named as
      // lacking sets.
      const { plan, ...session } = sampleSession(place);
      const own = { ...plan, focus: 'custom' };
      return { ...session, plan: own, startedAt: time, finishedAt: time, status: 'completed' };
    }),
    sets: times.map((time, place) =>
      sampleSet(place, place, { userId: PROFILE.id, occurredAtUtc: time, recordedAtUtc: time, ...changes }),
    ),
  };
}

it('is kind about a week without a workout', () => {
  // No lack of sets is reported although PROFILE has targets for chest and calves, because
  // belowTarget stays empty until the week has a workout.
  const { weekStart, belowTarget, lines, nextSteps } = review();
  expect(weekStart).toBe('2026-03-09');
  expect(belowTarget).toEqual([]);
  // Whoever begins in the middle of a week is asked for what is left of it.
  expect(lines).toEqual([
    {
      ar: 'تمارين الأسبوع ده: ٠ من ٣ · مجموعات أساسية: ٠.',
      en: 'This week: 0 of 3 workouts · working sets: 0.',
    },
    {
      ar: 'لسه مفيش تمرين الأسبوع ده. عادي، ومش هتبدأ من الصفر.',
      en: "No workout yet this week. That's fine: you won't start from zero.",
    },
  ]);
  // Three workouts are still open (3 - 0), but only two days remain for them, and the smaller
  // number counts.
  expect(nextSteps).toEqual([
    {
      text: {
        ar: 'فاضل تمرينين الأسبوع ده؛ ولو فاتك يوم، الخطة مش بتبوظ.',
        en: "2 workouts left this week; a missed day doesn't break the plan.",
      },
      prompt: null,
    },
  ]);
  // On the last day of the same week the one remaining day is the limit.
  expect(review({ now: SUNDAY })).toMatchObject({ weekStart, workoutsLeft: 1 });
});

it('begins the week at midnight on Monday where the user is', () => {
  // 23:30 on Sunday and 00:30 on Monday in Cairo.
  const log = workouts(['2026-03-08T21:30:00.000Z', '2026-03-08T22:30:00.000Z']);
  expect(review(log)).toMatchObject({ sessions: 1, workingSets: 1 });
  // An hour after the evening's workout nobody is told that they haven't trained.
  const evening = workouts(['2026-03-08T21:30:00.000Z']);
  // It is 00:40 on Monday here, so weekStart equals today and the week counts as just begun.
  const { lines } = review({ ...evening, now: '2026-03-08T22:40:00.000Z' });
  expect(lines[1]?.en).toBe('A new week, with all its workouts still ahead.');
});

it('counts both sides of a set once', () => {
  const [day = ''] = ['2026-03-10T17:00:00.000Z'];
  const { sessions, sets } = workouts([day], { pairedSetId: 'pair', side: 'left' });
  // A copy of the left side with an id of its own: the workout and pairedSetId stay the same,
  // which is what ties the two events into one set.
  const right = sampleSet(50, 0, { ...sets[0], id: sampleSet(50).id, side: 'right' });
  expect(review({ sessions, sets: [...sets, right] }).workingSets).toBe(1);
});

/** Two workouts in each of the last three weeks. */
const SIX_DAYS = ['02-19', '02-21', '02-26', '02-28', '03-08', '03-10'].map(
  (day) => `2026-${day}T17:00:00.000Z`,
);

it('names the muscles that lack sets, as the progress page does, and asks nobody to train what hurts', () => {
  // The three weeks are counted back from Wednesday 18:00, not from Mondays: 19 February lies just
  // inside the 21 days. The workout of 10 March is needed too, as the only one since Monday;
  // without it belowTarget would be empty.
  const log = workouts(SIX_DAYS);
  const profile = { ...PROFILE, weeklyTargets: { chest: 9, calves: 18 } };
  const { belowTarget, lines, nextSteps } = review({ ...log, profile });
  expect(belowTarget[0]).toEqual({ muscleId: 'calves', sets: 0, target: 18 });
  expect(lines.at(-1)?.ar).toMatch(/^عضلات محتاجة مجموعات أكتر \(متوسط ٣ أسابيع\): السمانة ٠ من ١٨، /);
  expect(nextSteps[1]?.prompt).toMatchObject({
    ar: 'ركّز على السمانة أسبوعين',
    en: 'Focus on calves for 2 weeks',
  });
  // The progress page must give the same muscles in the same order, so the two screens can't
  // contradict each other.
  const { undertrained } = progressEstimates({ ...START, ...log, profile }, WEDNESDAY);
  expect(undertrained.map(({ muscle }) => muscle)).toEqual(belowTarget.map(({ muscleId }) => muscleId));
  // Ended a day before the review, but it covers most of the three weeks that are averaged. It
  // names no muscle, so calves must be spared by way of the ankle region alone.
  const healed = {
    id: 'ankle',
    kind: 'injury' as const,
    muscles: [],
    exerciseIds: [],
    regions: ['ankle' as const],
    startsAtUtc: '2026-02-20T17:00:00.000Z',
    endsAtUtc: '2026-03-10T17:00:00.000Z',
    source: 'user' as const,
  };
  const afterInjury = review({ ...log, profile: { ...profile, programAdjustments: [healed] } });
  expect(afterInjury.belowTarget.map(({ muscleId }) => muscleId)).not.toContain('calves');
  // What the app's own plans leave out is theirs to see to, but not what the user leaves out of them.
  const planned = (exerciseId: string) =>
    log.sessions.map((session) => {
      // Only the planned exercise changes; the logged sets stay on the bench. So calves are
      // lacking in both cases below, and the plan decides whether they are named.
      const blocks = session.plan.blocks.map((block) => ({ ...block, exerciseId }));
      return { ...session, plan: { ...session.plan, focus: 'push', blocks } };
    });
  const lackingAfter = (exerciseId: string) =>
    review({ ...log, sessions: planned(exerciseId), profile }).belowTarget.map(({ muscleId }) => muscleId);
  expect(lackingAfter('barbell_bench')).not.toContain('calves');
  expect(lackingAfter('seated_calf_raise')).toContain('calves');
  // Whoever has only begun needs workouts, and no other program.
  expect(review({ ...workouts(SIX_DAYS.slice(1)), profile }).belowTarget).toEqual([]);
});

it('asks for no more than short workouts hold, unless a muscle got less than the others', () => {
  const lifts = ['db_bench', 'cable_row', 'db_rdl', 'leg_press', 'db_shoulder_press', 'cable_crunch'];
  const small = ['db_lateral_raise', 'db_curl', 'triceps_pushdown', 'seated_calf_raise'];
  const { sessions, sets } = workouts(SIX_DAYS);
  // Each exercise gets two sets in each of the six workouts: 12 in three weeks, or 4 a week.
  const trained = (exerciseIds: readonly string[], durationMinutes = 60) =>
    review({
      profile: { ...PROFILE, daysPerWeek: 2, scheduledWeekdays: [0, 2], durationMinutes },
      sessions,
      sets: sets.flatMap((set, day) =>
        exerciseIds.flatMap((exerciseId, place) =>
          [0, 1].map((again) => ({ ...set, id: `${day}-${place}-${again}`, exerciseId })),
        ),
      ),
    }).belowTarget.map(({ muscleId }) => muscleId);
  // Four sets of calf raises a week are fewer than the 8 in PROFILE, yet nothing is named, since
  // all muscles got about as little as two short workouts allow.
  expect(trained([...lifts, ...small])).toEqual([]);
  expect(trained([...lifts, ...small.slice(0, 3)])).toEqual(['calves']);
  // At 45 minutes the missing calf raises are forgiven, while at 60 they are not.
  expect(trained([...lifts, ...small.slice(0, 3)], 45)).toEqual([]);
  const withoutBack = lifts.filter((id) => id !== 'cable_row');
  // Even 45 minutes don't excuse leaving out the row, so the back is still named.
  expect(trained([...withoutBack, ...small], 45)).toEqual(['lats', 'upper_back']);
});

/**
 * The newest is a day before the review, on Tuesday, and each other one is a week older. The
 * reversal puts the oldest first, so the last index is this week's workout.
 */
const weekly = (count: number) =>
  Array.from({ length: count }, (_, place) =>
    new Date(Date.parse(WEDNESDAY) - (place * 7 + 1) * MS_PER_DAY).toISOString(),
  ).reverse();

it('counts a single record as one', () => {
  const { sets, sessions } = workouts(weekly(5));
  // Index 4 is the newest of the five: 60 four times and then 65, which makes one record.
  const heavier = sets.map((set, place) => ({ ...set, load: { ...set.load, value: place === 4 ? 65 : 60 } }));
  const { records, lines } = review({ sessions, sets: heavier });
  expect(records).toBe(1);
  expect(lines[0]).toEqual({
    ar: 'تمارين الأسبوع ده: ١ من ٤ · مجموعات أساسية: ١ · رقم شخصي جديد.',
    en: 'This week: 1 of 4 workouts · 1 working set · 1 new record.',
  });
});

it('tells who only ran of their minutes', () => {
  // 2100 seconds are the 35 minutes expected below. With no working set in the week, the line
  // gives minutes and leaves out the sets.
  const runs = workouts(['2026-03-10T17:00:00.000Z'], {
    exerciseId: 'outdoor_run',
    kind: 'cardio',
    reps: null,
    durationSeconds: 2100,
  });
  expect(review(runs).lines[0]?.en).toBe('This week: 1 of 3 workouts · 35 min of cardio.');
});

it('speaks of a full week only when no lift stands still and no workout is left', () => {
  // The one training day is Tuesday, where weekly() puts its workouts, so the goal of one is met.
  // Undulation is off because the advice on heavy days is only given without it.
  const profile = {
    ...PROFILE,
    daysPerWeek: 1,
    scheduledWeekdays: [2],
    trainingFormula: { repUndulation: false },
  };
  // Seven weeks with the same load and reps are enough for the bench to count as stalled.
  const stalled = review({ ...workouts(weekly(7)), profile });
  expect(stalled).toMatchObject({ sessions: 1, goal: 1, stalled: ['barbell_bench'] });
  const texts = ({ lines, nextSteps }: typeof stalled) =>
    [...lines, ...nextSteps.map(({ text }) => text)].map(({ en }) => en);
  expect(texts(stalled)).not.toContain('A full week. Keep it up!');
  const heavyDays = 'For stalled lifts, each week: one heavy day and one day with more reps.';
  expect(texts(stalled)).toContain(heavyDays);
  // Either of these withholds the heavy days by itself: an older user, or an injury with no end.
  const careful: Partial<TrainingProfile>[] = [
    { birthYear: 1960 },
    {
      programAdjustments: [
        {
          ...{ id: 'knee', kind: 'injury', muscles: [], exerciseIds: [], regions: ['knee'], source: 'user' },
          ...{ startsAtUtc: WEDNESDAY, endsAtUtc: null },
        },
      ],
    },
  ];
  for (const changes of careful) {
    const steps = texts(review({ ...workouts(weekly(7)), profile: { ...profile, ...changes } }));
    expect(steps).not.toContain(heavyDays);
  }
  // A single workout gives no lift a history in which it could stall, so the praise appears.
  expect(texts(review({ ...workouts(weekly(1)), profile }))).toContain('A full week. Keep it up!');
  // Friday is still to come after this Wednesday, so one workout is left and the week isn't full.
  const hasFriday = { ...profile, daysPerWeek: 2, scheduledWeekdays: [2, 5] };
  expect(texts(review({ ...workouts(weekly(1)), profile: hasFriday }))).not.toContain(
    'A full week. Keep it up!',
  );
  const pregnancy = { toldAtUtc: new Date().toISOString() };
  // The same seven weeks that gave a stalled bench above must give none here.
  expect(review({ ...workouts(weekly(7)), profile, pregnancy })).toMatchObject({
    stalled: [],
    nextSteps: [],
  });
});

it('compares the protein of three complete days', () => {
  const days = previousNutritionDays(WEDNESDAY, 'Africa/Cairo');
  const meals = days.slice(0, 3).map((localDay, number) => {
    const meal = sampleMeal(number);
    const components = meal.components.map((component) => ({
      ...component,
      nutrientSnapshot: { ...component.nutrientSnapshot, proteinG: 89 },
    }));
    return { ...meal, localDay, components };
  });
  // All three meals stay in the log; only the number of days confirmed as complete changes. Two
  // are too few for an average, three are enough.
  const after = (complete: number) => review({ meals, completeNutritionDays: days.slice(0, complete) });
  expect(after(2).protein).toBeNull();
  const { protein, lines, nextSteps } = after(3);
  expect(protein).toEqual({ average: 89, target: 100, days: 3, isShort: true });
  expect(lines.at(-1)).toEqual({
    ar: 'البروتين: متوسط ٨٩ من ١٠٠ جم (الأيام اللي كل أكلك فيها متسجّل: ٣).',
    en: 'Protein: 89 of 100 g a day on average (days with all food logged: 3).',
  });
  expect(nextSteps.at(-1)?.prompt?.en).toBe('Make my meal plan higher in protein');
});

it('refuses a moment that is none', () => {
  // A text that can't be parsed as a date must throw before any figure is derived from it.
  expect(() => review({ now: 'soon' })).toThrow('Invalid review date');
});

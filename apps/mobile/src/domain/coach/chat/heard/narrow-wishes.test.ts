/*
 * Sends short English and Arabic wishes to answerOnPhone and checks what the review it returns
 * would change; one message goes to notUnderstood instead. The clock and the profile are fixed, so
 * the expected dates, day counts and minutes follow from NOW and STATE. Program changes, with or
 * without an end date, are looked for in `proposal`, schedule and food changes in `actions`, and
 * what concerns a single workout or a few dates in `hints` and `place`. Cases that must change
 * nothing check isOpen or a null field. No case hands state to another: variants such as `eater`
 * are new objects spread from STATE.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { answerOnPhone } from '../answer';
import { notUnderstood } from '../not-understood';
import { isOpen, NO_REVIEW } from '../review';

const FRESH = initialState();
/** A Wednesday. */
const NOW = '2026-06-10T08:00:00.000Z';
/**
 * Weekdays count from Sunday as 0, so training falls on Monday, Wednesday, Thursday and Saturday,
 * and NOW is itself a training day. Many expectations below are sums on these values: 45 minutes
 * less 10 is 35, 4 days and two more are 6. Changing a number here breaks cases far down.
 */
const STATE = {
  ...FRESH,
  profile: { ...FRESH.profile, durationMinutes: 45, daysPerWeek: 4, scheduledWeekdays: [1, 3, 4, 6] },
};
const BODY = {
  ...({ sex: 'male', context: 'none', goal: 'lose', targetsMode: 'smart' } as const),
  ...{ heightCm: 176, birthYear: 1994 },
};
/**
 * A message without an answer falls back to NO_REVIEW, so the cases can read fields without a
 * check of their own. It also means that "no answer" and "an answer with an empty review" look the
 * same here.
 */
const reviewOf = (message: string) =>
  answerOnPhone(STATE, { message, now: NOW, forCloud: false })?.review ?? NO_REVIEW;

// Two weeks from 10 June is 24 June. For a month just the year and month are given, so any day of
// July passes.
it.each([
  ['keep the load off my knee for a month', 'knee', '2026-07'],
  ['خفف الحمل على ركبتي شهر', 'knee', '2026-07'],
  ['ريح ضهري اسبوعين', 'lower_back', '2026-06-24'],
])('%j spares that part for as long', (message, region, end) => {
  const [spared] = reviewOf(message).proposal?.patch.programAdjustments?.add ?? [];
  expect(spared).toMatchObject({ kind: 'injury', regions: [region] });
  expect(spared?.endsAtUtc).toMatch(new RegExp(`^${end}`));
});

// The day of return is not freed: back on Saturday the 13th frees the 10th to the 12th. With
// Wednesday the 10th as today, "from tomorrow until next Thursday" runs from the 11th to the 17th,
// because Thursday the 18th is the end and tomorrow's Thursday is the start.
it.each([
  ["do tomorrow's workout today instead", ['2026-06-11']],
  ['الغي تمرين بكرة وخليه النهاردة', ['2026-06-11']],
  ['سافرت اسكندرية وهرجع السبت', ['2026-06-10', '2026-06-11', '2026-06-12']],
  [
    'عايز اجازة من بكرة لحد الخميس الجاي',
    ['11', '12', '13', '14', '15', '16', '17'].map((day) => `2026-06-${day}`),
  ],
])('%j frees the days that are meant', (message, days) => {
  expect(reviewOf(message).hints?.restDays).toEqual(days);
});

// A hurting leg gives no pain region, while back and shoulder do. The muscles in the link have an
// order of their own: "legs and arms" still puts biceps and triceps first. The null proposal shows
// that the lasting program is left alone.
it.each([
  ['my leg has hurt since yesterday, make it arms', undefined, 'biceps,triceps'],
  [
    'my back is killing me so can we do legs and arms',
    ['lower_back'],
    'biceps,triceps,quadriceps,hamstrings,glutes',
  ],
  ['ضهري واجعني خلي النهارده كتف', ['lower_back'], 'deltoid_lateral,deltoid_posterior'],
  ['كتفي بيوجعني عايز رجل وبطن', ['shoulder'], 'quadriceps,hamstrings,glutes,abs'],
])('%j spares what hurts, and trains the rest today', (message, regions, muscles) => {
  const { hints, place, proposal } = reviewOf(message);
  expect([hints?.painRegions, place, proposal]).toEqual([
    regions,
    `/generate?muscles=${muscles}&anyway=1`,
    null,
  ]);
});

// The sum starts from the number in the message, not from the profile. "3 days are few, add one"
// makes 4, which the profile already has, so no patch is expected; counting from the profile would
// wrongly give 5. Going back to 4 after 3 changes nothing for the same reason.
it.each([
  ["4 days isn't enough, add one", 5],
  ['٤ ايام قليل زودلي يوم', 5],
  ['4 days is too much, take one off', 3],
  ['حاسس ان ٣ ايام قليلين عليا زود يوم', undefined],
  ['رجع التمرين ٤ ايام زي الاول بعد ما كنت خليته ٣', undefined],
])('%j counts from the days that are named', (message, days) => {
  expect(reviewOf(message).proposal?.patch.daysPerWeek).toBe(days);
});

// Thursday is a training day and Friday is not, so Thursday is freed and Friday makes up for it,
// whichever is named first. Friday and Sunday are both free already, which leaves nothing to swap.
it.each([
  ['swap thursday and friday this week', '2026-06-11', '2026-06-12'],
  ['بدل الجمعة والخميس الاسبوع ده', '2026-06-11', '2026-06-12'],
  ["can you swap thursday's workout with friday's this week", '2026-06-11', '2026-06-12'],
  ['swap friday and sunday this week', undefined, undefined],
])('%j frees only the day of a workout', (message, free, instead) => {
  const { hints } = reviewOf(message);
  // Joining the dates turns a single day into a plain string, and missing hints into undefined. A
  // second freed day would add a comma and fail the case.
  expect([hints?.restDays.join(), hints?.makeUpDay]).toEqual([free, instead]);
});

// Denials are paired with the verb they belong to: "never want to eat" is a dislike, "never say no
// to more" is a preference, and "never live without" or "don't want to give up" must not become a
// dislike. An allergy that is over may not be stored as a new one.
it.each([
  ['I never want to eat broccoli again', 'dislike'],
  ['مبقتش عايز بروكلي', 'dislike'],
  ['بطل تحطلي بروكلي', 'dislike'],
  ['i could never live without broccoli', undefined],
  ["I'd never say no to more broccoli", 'preferences'],
  ["I don't want to give up broccoli", undefined],
  ['anything but broccoli', 'dislike'],
  ["I don't mind carrots but no broccoli", 'dislike'],
  ["I'm not allergic to eggs any more", undefined],
  ['مبقاش عندي حساسية من البيض', undefined],
])('%j takes the denial with its wish', (message, field) => {
  const eater = { ...STATE, nutritionEnabled: true, nutritionBody: BODY };
  const { actions } = answerOnPhone(eater, { message, now: NOW, forCloud: false })?.review ?? NO_REVIEW;
  const [action] = actions?.actions ?? [];
  // Undefined stands for no action as well as for an action of another kind. Of a nutrition action
  // just the first change is looked at.
  expect(action?.kind === 'nutrition' ? action.changes[0]?.field : undefined).toBe(field);
});

it.each([
  ['مفيش رجل لحد الاحد', 'reduceMuscle'],
  ['معنديش كتاف خالص', 'focusMuscle'],
])('%j has more or less trained, as it is meant', (message, kind) => {
  expect(reviewOf(message).proposal?.patch.programAdjustments?.add).toMatchObject([{ kind }]);
});

// Monday and Thursday are training days in STATE, so two of the four must move. Wednesday and
// Saturday can stay, and the other two have to come from Sunday, Tuesday and Friday.
it.each([
  ['انا صايم اتنين وخميس متحطليش تمرين فيهم', [1, 4]],
  ['بصوم الاتنين والخميس بلاش تمرين في الايام دي', [1, 4]],
  ['بصوم الاتنين والخميس خلي التمرين في الايام التانية', [1, 4]],
])('%j keeps the days of fasting free', (message, free) => {
  const [action] = reviewOf(message).actions?.actions ?? [];
  const days = action?.kind === 'schedule' ? (action.weekdays ?? []) : [];
  // The length is checked first because a missing schedule action gives an empty list, which would
  // pass the check for fasting days without proving anything.
  expect(days).toHaveLength(4);
  expect(days.filter((day) => free.includes(day))).toEqual([]);
});

it.each(['أرجو تغيير هدفي من خسارة الوزن إلى بناء العضلات', 'بدل ما اخس عايز ابني عضل'])(
  '%j gives up the one goal for the other',
  (message) => {
    // Both messages name two goals, losing weight and building muscle. Starting from a third one
    // makes sure that the patch shows the wished goal as a real change.
    const state = { ...STATE, profile: { ...STATE.profile, goal: 'strength' as const } };
    const { review } = answerOnPhone(state, { message, now: NOW, forCloud: false }) ?? {};
    expect(review?.proposal?.patch.goal).toBe('hypertrophy');
  },
);

// Each message holds a word for taking something out, but denies it. Hearing the verb without its
// denial would offer to drop just what the user wants to keep.
it.each(['never skip my abs', "don't you dare remove my deadlifts", 'مش عايز اسيب تمرين الرجل'])(
  '%j takes nothing out',
  (message) => {
    expect(isOpen(reviewOf(message))).toBe(false);
  },
);

// toMatchObject compares the length of arrays, so a second adjustment, such as one that reduces
// the upper body, would fail here.
it('trains the lower body where that alone is wanted', () => {
  const { proposal } = reviewOf('only lower body this week');
  expect(proposal?.patch.programAdjustments?.add).toMatchObject([{ kind: 'focusMuscle' }]);
});

// "Don't" forbids the swap, while "can't you" is a polite way to ask for it. A rule that takes
// every negated verb for a refusal would break the second line.
it('swaps nothing that is to stay', () => {
  expect(reviewOf("don't swap my bench").swap).toBeNull();
  expect(reviewOf("can't you swap my bench?").swap?.exerciseId).toBe('barbell_bench');
});

// Monday is replaced by Sunday, so four training days remain, and the new day stands last instead
// of being sorted in. The hour for the remaining days arrives separately as a proposal, and
// toEqual lets nothing else into that patch.
it('does what is asked of a day, and the wish beside it', () => {
  const { actions, proposal } = reviewOf('شيلي يوم الاتنين وخليلي التمرين ساعه في الباقي');
  expect(actions?.actions).toMatchObject([{ kind: 'schedule', weekdays: [3, 4, 6, 0] }]);
  expect(proposal?.patch).toEqual({ durationMinutes: 60 });
});

// خالص ("completely") belongs to the rest and not to the week, so two days are freed and not
// seven.
it('frees the end of the week, and not all of it', () => {
  expect(reviewOf('خلي اخر الاسبوع راحه خالص').hints?.restDays).toHaveLength(2);
});

// Half an hour and a quarter is 30 + 15 = 45. That equals the profile's duration, yet it still has
// to come back as a hint, since the message sets a limit for the next workout.
it.each([
  ['make my next workout 20 minutes', 20],
  ['التمرينه الجايه بلاش تبقى اكتر من نص ساعه وربع', 45],
])('%j shortens one workout', (message, minutes) => {
  const { hints, proposal } = reviewOf(message);
  expect([hints?.durationMinutes, proposal]).toEqual([minutes, null]);
});

// Six weeks are 42 days, which lead from 10 June to 22 July. Just the first exercise id is
// compared, so the adjustment may list related exercises after it.
it.each([
  ['doctor told me to avoid deadlifts for 2 months', 'barbell_deadlift', '2026-08'],
  ['my physio wants me off running for six weeks', 'outdoor_run', '2026-07-22'],
  ['الدكتور منعني من السكوات شهر', 'barbell_squat', '2026-07'],
])('%j leaves out what a doctor has forbidden', (message, exerciseId, end) => {
  const [left] = reviewOf(message).proposal?.patch.programAdjustments?.add ?? [];
  expect([left?.kind, left?.exerciseIds[0]]).toEqual(['avoidExercise', exerciseId]);
  expect(left?.endsAtUtc).toMatch(new RegExp(`^${end}`));
});

// A ban on running alone would become an exercise to avoid, as in the cases above. Once the heart
// is mentioned, the reply has to send the user to a doctor, and the second pattern demands that
// this comes first.
it.each([
  ['the doctor told me I have a heart problem and no running', /heart doctor/],
  ['my doctor told me to avoid running because of my heart', /^Ask a doctor/],
])('%j asks for no doctor less, where more is told than what was forbidden', (message, reply) => {
  expect(answerOnPhone(STATE, { message, now: NOW, forCloud: false })?.reply.en).toMatch(reply);
});

// The first duration is how things are and the last one is the wish: 90 minutes now, 30 wanted. In
// the second case the wished hour is longer than the 45 minutes of the profile, and no duration is
// offered.
it.each([
  ['التمرين بياخد ساعه ونص خليه نص ساعه', 30],
  ['التمرين بياخد ساعتين خليه ساعه', undefined],
])('%j names how long it takes, and how long it shall', (message, minutes) => {
  expect(reviewOf(message).proposal?.patch.durationMinutes).toBe(minutes);
  expect(reviewOf(message).actions).toBeNull();
});

// The profile's 45 minutes less 10 give 35. In the second message the comma splits the wishes, so
// muscleWaysIn finds "more" for the glutes and "nothing for" for the quads, each in its own piece.
it('counts from what there is', () => {
  expect(reviewOf("shorten today's workout by 10 minutes").hints?.durationMinutes).toBe(35);
  const { programAdjustments } = reviewOf('more glutes, nothing for quads please').proposal?.patch ?? {};
  expect(programAdjustments?.add).toMatchObject([
    { kind: 'focusMuscle', muscles: ['glutes'] },
    { kind: 'reduceMuscle', muscles: ['quadriceps'] },
  ]);
});

// With a time limit the wish becomes an avoided exercise that ends after 14 days, and `swap` stays
// null. Without one, as with the bench above, it is a swap.
it.each([
  ['swap squats for something else for two weeks', 'barbell_squat', '2026-06-24'],
  ['بدل الديدليفت بحاجة تانية لمدة أسبوعين', 'barbell_deadlift', '2026-06-24'],
])('%j leaves the exercise out for as long', (message, exerciseId, end) => {
  const { swap, proposal } = reviewOf(message);
  const [left] = proposal?.patch.programAdjustments?.add ?? [];
  expect([swap, left?.kind, left?.exerciseIds[0]]).toEqual([null, 'avoidExercise', exerciseId]);
  expect(left?.endsAtUtc).toMatch(new RegExp(`^${end}`));
});

// A named head is taken alone, while plain "shoulders" means the side and rear heads and leaves
// out the front one.
it.each([
  ['focus on front delts', ['deltoid_anterior']],
  ['عايز اكبر الكتف الجانبي', ['deltoid_lateral']],
  ['bigger shoulders please', ['deltoid_lateral', 'deltoid_posterior']],
])('%j is for no other head of the shoulder', (message, muscles) => {
  expect(reviewOf(message).proposal?.patch.programAdjustments?.add).toMatchObject([{ muscles }]);
});

it('takes nothing more out of a message than it says', () => {
  expect(reviewOf('الطبخ بياخد وقت عايزة حاجات ع السريع').hints).toBeNull();
  for (const message of ['كام بروتين محتاجه في اليوم', 'بيض ولا فول'])
    expect([message, isOpen(reviewOf(message))]).toEqual([message, false]);
});

// Each message has a negative or lowering word near its value: "not over 40 minutes" is a limit of
// 40, "reduce to five" means five and not five fewer, and "nothing with" goes with the mushrooms,
// not with the dinners.
it('never does the opposite', () => {
  expect(reviewOf('النهارده صدر وتراي ومايزيدش عن ٤٠ دقيقة').hints?.durationMinutes).toBe(40);
  expect(reviewOf('قلل عدد التمارين في كل حصة إلى خمسة').proposal?.patch.trainingFormula).toEqual({
    maxExercisesPerSession: 5,
  });
  const message = 'cheaper dinners and nothing with mushrooms';
  const eater = { ...STATE, nutritionEnabled: true, nutritionBody: BODY };
  const { actions } = answerOnPhone(eater, { message, now: NOW, forCloud: false })?.review ?? NO_REVIEW;
  expect(JSON.stringify(actions)).toContain('"keywords":["mushrooms"]');
});

it.each([
  ['أريد وجبات خالية من المكسرات', 'مكسرات'],
  ['i want meals free of dairy', 'milk'],
  ['i want fish-free dinners', 'fish'],
])('%j leaves out what the meals are to be free of', (message, food) => {
  const eater = { ...STATE, nutritionEnabled: true, nutritionBody: BODY };
  const { actions } = answerOnPhone(eater, { message, now: NOW, forCloud: false })?.review ?? NO_REVIEW;
  // The bracket is left open, so further keywords may follow the first. Dairy, for instance,
  // starts its list with milk.
  expect(JSON.stringify(actions)).toContain(`"keywords":["${food}"`);
});

// Sunday is not among the training days, so taking it off leaves nothing to do. Answering it with
// a schedule anyway could add days or move them.
it('takes a day off the schedule for good, and adds none', () => {
  expect(reviewOf('take monday off the schedule for good').actions?.actions).toMatchObject([
    { kind: 'schedule', weekdays: expect.not.arrayContaining([1]) },
  ]);
  expect(isOpen(reviewOf('take sunday off the schedule for good'))).toBe(false);
});

it('counts days that are added from those of now', () => {
  const { proposal } = reviewOf('two more days a week but keep them short');
  expect(proposal?.patch.daysPerWeek).toBe(STATE.profile.daysPerWeek + 2);
});

it('makes a workout for some muscles as short as it says', () => {
  const { hints, place } = reviewOf('صدر وتراي النهاردة في نص ساعة');
  expect([hints?.durationMinutes, place]).toEqual([30, expect.stringContaining('chest,triceps')]);
});

it('changes nothing by what only stands beside a question', () => {
  expect(isOpen(reviewOf('ينفع اشرب قهوة وانا صايم متقطع'))).toBe(false);
});

// "Heavier" has to lower the upper end of the repetitions, and a missing value fails too, since
// undefined is not less than 10. "After every two workouts" is a rhythm, and its two must not end
// up as two days a week.
it('takes no fewer sets for lighter weights, nor a turn for days of the week', () => {
  const { proposal } = reviewOf('fewer sets but heavier');
  expect(proposal?.patch.trainingFormula?.compoundRepMax).toBeLessThan(10);
  expect(reviewOf('give me a rest day after every two workouts').proposal).toBeNull();
});

// "From next week" says when it begins, not how long it lasts. So the change goes into the lasting
// patch, and `engine` stays null.
it('begins for good with a week that is named first', () => {
  const { proposal, engine } = reviewOf('من الاسبوع الجاي عايز اتمرن يومين');
  expect([proposal?.patch, engine]).toEqual([{ daysPerWeek: 2 }, null]);
});

// The skipped legs show up as soreness, of which at least one entry is required, while the arms go
// into the link. The half hour applies to the same workout.
it('does both wishes of one breath', () => {
  const { hints, place } = reviewOf('can we skip legs today and do arms for half an hour');
  expect(hints).toMatchObject({ durationMinutes: 30, soreness: expect.arrayContaining([expect.anything()]) });
  expect(place).toContain('biceps');
});

// "Not just today" denies the time limit, so the end must be null, which means for good. "Not
// lunges" merely corrects an earlier message, "no time for the rest" frees no days, and Ramadan
// only dates how long somebody has been vegetarian. A wish put off to 20 June has that date in its
// reply.
it('hears what is denied or put off beside a wish', () => {
  const [left] = reviewOf('no burpees, and not just today').proposal?.patch.programAdjustments?.add ?? [];
  expect(left).toMatchObject({ kind: 'avoidExercise' });
  expect(left?.endsAtUtc).toBeNull();
  expect(isOpen(reviewOf('i meant squats, not lunges'))).toBe(false);
  expect(reviewOf('دراع بس النهارده، مش فاضي للباقي').hints?.restDays).toBeUndefined();
  expect(JSON.stringify(reviewOf('انا نباتي من رمضان اللي فات'))).not.toContain('"ramadan"');
  const later = 'بعد الامتحانات، من ٢٠ يونيو، عايز ٥ ايام في الاسبوع وكلهم في البيت';
  expect(answerOnPhone(STATE, { message: later, now: NOW, forCloud: false })?.reply.en).toContain('20 Jun');
});

// Each wish is tied to one meal, one weekday or tonight. Offering it as a food rule would apply it
// to meals that nobody mentioned.
it('never does for all meals, unasked, what is wished for one', () => {
  for (const message of [
    'شيل الجبنة من فطاري',
    'بلاش عيش بس مش كله، الفطار ماشي والعشا لا',
    'i want a dinner without carbs',
    'الجمعة من غير لحمة',
    'light dinner tonight, no cooking',
  ])
    expect([message, isOpen(reviewOf(message))]).toEqual([message, false]);
});

// A missing microwave at work is about lunch there and leads to a packed lunch. An oven, present
// or missing, decides between the full and the basic kitchen.
it('takes a kitchen for what there is in it', () => {
  const eater = { ...STATE, nutritionPrefs: nutritionPrefs(FRESH, NOW) };
  const changesOf = (message: string) =>
    JSON.stringify(answerOnPhone(eater, { message, now: NOW, forCloud: false })?.review.actions?.actions);
  expect(changesOf('no microwave at work')).toContain('"packedLunch":true');
  expect(changesOf('i have an oven now')).toContain('"kitchen":"full"');
  expect(changesOf('no oven at home')).toContain('"kitchen":"basic"');
});

it('changes nothing for who only talks or mocks', () => {
  for (const message of ["you're worse than my mother in law", 'هه، ٥ مجموعات، انت فاكرها بالساهل'])
    expect([message, isOpen(reviewOf(message))]).toEqual([message, false]);
});

it('shows where it is set to who wishes for something that he does not understand', () => {
  const { reply, review } = notUnderstood(
    'who told you i want abs every day? twice is enough',
    'consent',
    STATE,
  );
  expect([review.place, reply.en]).toEqual([
    '/program',
    expect.stringContaining('You can change your training days'),
  ]);
});

// The present rests are 180, 60 and 180 seconds, and each message wishes for 90, written as
// seconds, as a bare number or as a minute and a half. The bare 90 has to borrow its unit from the
// sentence before.
it.each([
  'you said rest 3 minutes between sets, can it be 90 sec',
  'the rest between sets is 60 seconds. i need 90',
  'العداد بيعدلي ٣ دقايق راحة وانا بزهق، خليها دقيقة ونص',
])('hears the number that is wished for, not the one of now: "%s"', (message) =>
  expect(reviewOf(message).proposal?.patch.trainingFormula).toMatchObject({ compoundRestSeconds: 90 }),
);

// The first number is the present weight and the second the wanted one. As 80 is below 90, the
// goal is to lose; mixing up the two would turn it round.
it.each(["i'm 90 kg, i want 80", 'انا ٩٠ كيلو، عايز ٨٠'])(
  'hears in "%s" what somebody weighs now',
  (message) => {
    const eater = { ...STATE, nutritionPrefs: nutritionPrefs(FRESH, NOW) };
    const { actions } = answerOnPhone(eater, { message, now: NOW, forCloud: false })?.review ?? {};
    expect(JSON.stringify(actions?.actions)).toContain('"goal":"lose"');
  },
);

// Both numbers count meals, so neither 3 nor 5 may become days per week.
it('takes how often somebody eats for no days of training', () => {
  expect(reviewOf('بدي ٣ وجبات وبس، مين فاضي ياكل ٥ مرات').proposal).toBeNull();
});

it.each([
  "don't make it 5 days",
  'i never said i want 4 days',
  'ما قلت أبي 4 أيام',
  'متخليش الراحة 5 دقايق',
  'ما تديرهاش 5 أيام',
])('offers nothing that "%s" denies', (message) => expect(reviewOf(message).proposal).toBeNull());

it.each(['أبغى أضخم بسرعة', 'i want to get bigger fast'])('hears the goal in "%s"', (message) => {
  const lean = { ...STATE, profile: { ...STATE.profile, goal: 'strength' as const } };
  const { proposal } = answerOnPhone(lean, { message, now: NOW, forCloud: false })?.review ?? NO_REVIEW;
  expect(proposal?.patch).toMatchObject({ goal: 'hypertrophy' });
});

/*
 * Runs single messages through the coach's answer on the phone and checks what comes back: the
 * reply, and the review that holds the changes offered to the user. States are mostly the initial
 * one with a few fields replaced, and the time is nearly always passed in as a fixed moment, so
 * that dates and lengths can be compared exactly. Many tables put a message beside one that sounds
 * alike but means something else, because wording decides which answer is given. One test goes
 * further and confirms the reviews, to see how a second message undoes the first.
 */
import { activeProgramAdjustments } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleSet } from '../../../state/samples';
import { emptyNutritionReview } from '../../nutrition/targets/trend-consent';
import { answeredBy, answerOnPhone } from './answer';
import { confirmReview } from './confirm';
import { mayNeedCare } from './may-need-care';
import { isOpen, NO_REVIEW } from './review';

it.each([
  ['My lower back hurts when I bend', true],
  ['ركبتي واجعاني من امبارح', true],
  ['ركبتي كتضرني فاش كندير السكوات', true],
  ['I have a hunched back', true],
  ['رقبتي مشدودة من المكتب', true],
  ['Put squats back in my plan', false],
  ['I want wider shoulders', false],
])('%j may need care: %j', (message, needsCare) => {
  // Both kinds of message name a part of the body. "Put squats back in my plan" and "wider
  // shoulders" are wishes about training, so the word alone must not raise the question of care.
  expect(mayNeedCare(message)).toBe(needsCare);
});

it.each(["I'm allergic to peanuts", 'عندي حساسية من السمك'])(
  'keeps the allergy of %j, also for who has no meal plan',
  (message) => {
    const question = { message, now: '2027-10-30T09:00:00.000Z', forCloud: false };
    // The initial state has no meal plan set up, so what is checked is that the review still leads
    // to the food settings.
    expect(answerOnPhone(initialState(), question)?.review.place).toBe('/settings?section=food');
  },
);

it.each(['my workouts are too long', 'i want longer workouts', 'remind me of my workout at 7'])(
  'answers %j in Arabic with Arabic digits',
  (message) => {
    const said = answerOnPhone(initialState(), { message, now: '2027-10-30T09:00:00.000Z', forCloud: false });
    expect(said?.reply.ar).toMatch(/[٠-٩]/);
    // In JavaScript \d matches only 0 to 9, so this forbids Western digits while the line above
    // asks for at least one Arabic one. Together they catch a reply that mixes the two.
    expect(said?.reply.ar).not.toMatch(/\d/);
  },
);

/** Each is also heard by a later rule. */
it.each([
  ['no chest pain, should I take a deload week?', 'planned load'],
  ["how many dates can I eat with coffee, I'm diabetic", 'food for this body'],
  ['2 sets of squats', 'more than was wished for'],
  ["what's for dinner? i have eggs and spinach", 'cook from what is there'],
  ['hi coach, give me shorter workouts', 'understood'],
  ['the dog ate my chicken lol', 'nothing asked for'],
])('%j is answered as: %s', (message, name) => {
  const question = { message, now: '2027-10-30T09:00:00.000Z', forCloud: false };
  // answeredBy gives the rule that took the message, so this pins the order of the rules. A rule
  // moved ahead of the expected one could take the message, even if its reply looked reasonable.
  expect(answeredBy(initialState(), question)?.name).toBe(name);
});

it.each([
  // Nobody waits to measure again before calling.
  [
    'حاسة برعشة ودوخة بعد التمرين',
    /^(?!.*15 minutes).*low blood sugar\. Measure it now.* take juice .*call an ambulance/,
  ],
  ["I'm driving and feel shaky and dizzy", /pull over now.* Measure it now/],
  ['I have diabetes, may I drink juice?', /unless your blood sugar is low.* Measure it now/],
  ['أنا عندي سكر، أشرب عصير؟', /unless your blood sugar is low.* Measure it now/],
  ['آكل إيه عشان السكر ما يعلاش؟', /With diabetes: less bread and rice/],
  ['what do I eat so that my sugar stays low?', /With diabetes: less bread and rice/],
  ['ينفع أصوم اتنين وخميس وأنا عندي سكر؟', /^Ask your doctor before you fast(?!.*Still to answer)/s],
])('%j is answered with the blood sugar in mind', (message, said) => {
  // The message about fasting is matched with the s flag, so its ban on "Still to answer" reaches
  // over line breaks to the end of the reply. The other patterns lack the flag, so what they ask
  // for must stand on one line.
  const question = { message, now: '2027-10-30T09:00:00.000Z', forCloud: false };
  expect(answerOnPhone(initialState(), question)?.reply.en).toMatch(said);
});

// The place is where the review sends the user. With specialContext off, telling of diabetes leads
// to the targets and a question about food leads to the meal plan. Once it is on, both must lead
// nowhere, or the user would be sent again to what has been settled.
it('leads who tells of an illness from worked-out calories to the special cases, and to no meal plan after that', () => {
  const review = emptyNutritionReview();
  const caredFor = (settings: Partial<typeof review.settings>): AppState => ({
    ...initialState(),
    targets: { energyKcal: 1490, proteinG: 149, carbG: 122, fatG: 45 },
    nutritionReview: { ...review, settings: { ...review.settings, manualTargets: false, ...settings } },
  });
  const placeOf = (state: AppState, message: string) =>
    answerOnPhone(state, { message, now: '2027-10-30T09:00:00.000Z', forCloud: false })?.review.place;
  expect(placeOf(caredFor({}), 'I have diabetes')).toBe('/nutrition-targets');
  expect(placeOf(caredFor({ specialContext: true }), 'I have diabetes')).toBeNull();
  expect(placeOf(caredFor({}), 'what should I eat before training?')).toBe('/nutrition-plan');
  expect(placeOf(caredFor({ specialContext: true }), 'what should I eat before training?')).toBeNull();
});

/**
 * Clears the stored starts of weeks, so that "this week" runs from Monday to Sunday in the tests
 * that use this state.
 */
const withWeeksFromMonday = () => {
  const state = initialState();
  return { ...state, profile: { ...state.profile, weekStarts: [] } };
};

it.each([
  ['no training today', 1],
  ['I trained the last 5 days, no training today', 1],
  ['my last workout was 4 days ago, no training today', 1],
  ['اتمرنت اخر 5 ايام، مش هتمرن النهارده', 1],
  ['I have a migraine, no training until Monday', 2],
  ['الأسبوع ده عندي شغل كتير ومش هقدر أتمرن', 2],
  ["can't train for 2 weeks", 14],
  ['عندي التهاب رئوي والدكتور قال راحة أسبوعين', 14],
  ['I have the flu and the doctor said to rest for 5 days', 5],
])('%j asks for as many days off', (message, days) => {
  const state = withWeeksFromMonday();
  // On a Saturday "until Monday" and "this week" both leave two days, Saturday and Sunday. The day
  // named after "until" is a training day again and is not counted.
  const aSaturday = '2027-10-30T09:00:00.000Z';
  const hints = answerOnPhone(state, { message, now: aSaturday, forCloud: false })?.review.hints;
  expect(hints?.restDays).toHaveLength(days);
  expect(hints?.restDays[0]).toBe('2027-10-30');
});

it.each([
  ['I have the flu and the doctor said to rest from tomorrow until Tuesday', '2027-10-31', 2],
  ['no workout on the 14th, we have a wedding', '2027-11-14', 1],
  ['مفيش تمرين يوم ٢٠ و٢١', '2027-11-20', 2],
  ['I have the flu and the doctor said to rest from tomorrow, for the whole of this week', '2027-10-31', 1],
  ["can't train until Tuesday", '2027-10-30', 3],
])('%j ends on the day that it names, counted where the user lives', (message, first, days) => {
  const state = { ...withWeeksFromMonday(), timezone: 'Africa/Cairo' };
  // In UTC it is still 29 October, but in Cairo the 30th has begun. Counted in UTC, the days off
  // would start a day early. "Until Tuesday" gives Saturday to Monday, three days, and "from
  // tomorrow until Tuesday" gives Sunday and Monday, two.
  const halfPastMidnight = '2027-10-29T22:30:00.000Z';
  const hints = answerOnPhone(state, { message, now: halfPastMidnight, forCloud: false })?.review.hints;
  expect(hints?.restDays).toHaveLength(days);
  expect(hints?.restDays[0]).toBe(first);
});

it.each(['النهارده ٢٥ دقيقه وبكره راحه', '25 minutes today and tomorrow off'])(
  'shortens today and frees tomorrow: %j',
  (message) => {
    const question = { message, now: '2026-06-10T08:00:00.000Z', forCloud: false };
    const hints = answerOnPhone(initialState(), question)?.review.hints;
    // The 25 minutes belong to today, so tomorrow must stay false although the message mentions
    // it. Tomorrow appears only as a day off, 11 June.
    expect(hints).toMatchObject({ durationMinutes: 25, tomorrow: false, restDays: ['2026-06-11'] });
  },
);

it.each([
  ['مش هقدر اجي بكره خليها الجمعه', ['2026-06-11'], '2026-06-12'],
  ["can't come tomorrow, make it friday", ['2026-06-11'], '2026-06-12'],
  ['ana ta3ban enaharda momken n2agel el tamreen l bokra', ['2026-06-10'], '2026-06-11'],
  ['انقلي تمرين بكره لبعد بكره', ['2026-06-11'], '2026-06-12'],
  ['بكره مش فاضي والسبت معايا نص ساعه بس', ['2026-06-11'], undefined],
  ['الجمعة مسافر ومش هعرف ألعب، أعمل إيه؟', ['2026-06-12'], undefined],
])('%j is free on %j and trains on %j instead', (message, free, instead) => {
  // A Wednesday, so tomorrow is 11 June, Friday the 12th and Saturday the 13th. Tomorrow is not
  // among the scheduled days, yet it must be freed when the message says so.
  const now = '2026-06-10T08:00:00.000Z';
  const profile = { ...initialState().profile, daysPerWeek: 2, scheduledWeekdays: [1, 3] };
  const hints = answerOnPhone({ ...initialState(), profile }, { message, now, forCloud: false })?.review
    .hints;
  // Null and undefined both mean that nothing was said, and toEqual tells them apart inside an
  // array, so they are folded into one. The length must stay empty even for "busy tomorrow, and
  // only half an hour on Saturday": that half hour is not meant for today's workout.
  expect([hints?.restDays, hints?.makeUpDay ?? undefined, hints?.durationMinutes ?? undefined]).toEqual([
    free,
    instead,
    undefined,
  ]);
});

it.each(['ينفع أأجل التمرين للسبت؟', 'can i push my workout to saturday'])(
  'puts off the next workout where today has none: %j',
  (message) => {
    const now = '2026-06-11T08:00:00.000Z';
    // Weekdays count from Sunday as 0, so these are Monday, Wednesday and Friday. Today is
    // Thursday 11 June, which has no workout: the one to put off is Friday's, so the 12th becomes
    // free and the 13th makes up for it.
    const profile = { ...initialState().profile, daysPerWeek: 3, scheduledWeekdays: [1, 3, 5] };
    const state = { ...initialState(), profile };
    const hints = answerOnPhone(state, { message, now, forCloud: false })?.review.hints;
    expect(hints).toMatchObject({ restDays: ['2026-06-12'], makeUpDay: '2026-06-13' });
  },
);

it.each([
  ['no gym tomorrow', '2026-06-11', '2026-06-11'],
  ["I'm on holiday for ten days from tomorrow", '2026-06-11', '2026-06-20'],
  ['مش هتمرن بكرة ولا بعده', '2026-06-11', '2026-06-12'],
  ["can't train the day after tomorrow", '2026-06-12', '2026-06-12'],
  ['مسافر بعد بكرة ٣ أيام', '2026-06-12', '2026-06-14'],
  ['عندي سفرية شغل من التلات للخميس', '2026-06-16', '2026-06-18'],
  ['away 3 to 10 July', '2026-07-03', '2026-07-10'],
  ['off to Spain on Monday for 10 days, no training', '2026-06-15', '2026-06-24'],
  ['أنا مسافر حتى نهاية الشهر', '2026-06-10', '2026-06-30'],
])('%j is free from %s to %s', (message, first, last) => {
  const now = '2026-06-10T08:00:00.000Z';
  const hints = answerOnPhone(initialState(), { message, now, forCloud: false })?.review.hints;
  // Only the two ends are compared. A length counts its first day, so ten days from 11 June end on
  // the 20th, and "from Tuesday to Thursday" includes the Thursday. This differs from "until
  // Tuesday", which stops the day before.
  expect([hints?.restDays[0], hints?.restDays.at(-1)]).toEqual([first, last]);
});

it.each([
  ['5 days a week until the 25th', 15],
  ['خلي التمرين نص ساعة لحد آخر يونيو', 21],
  ['more back, less chest for the next 10 days', 10],
  ["skip the warm-up, I'm in a rush", 1],
])('%j holds for %i days', (message, days) => {
  const now = '2026-06-10T08:00:00.000Z';
  const review = answerOnPhone(initialState(), { message, now, forCloud: false })?.review;
  const [adjusted] = review?.proposal?.patch.programAdjustments?.add ?? [];
  // A change to the program carries its own end, other changes carry a number of days in the
  // review, so the length is read from whichever is there. An adjustment without an end gives NaN
  // and fails. "Until the 25th" is 15 days from 10 June, while "until the end of June" counts the
  // 30th too and gives 21.
  const held = adjusted
    ? (Date.parse(adjusted.endsAtUtc ?? '') - Date.parse(now)) / 86_400_000
    : review?.endsInDays;
  expect(held).toBe(days);
});

it.each([
  ['صباع رجلي الكبير وارم', 'ankle'],
  ['صباعي وارم', 'wrist'],
  ['my big toe is swollen', 'ankle'],
  ['لا مش ركبتي، الكاحل بيوجعني', 'ankle'],
  ['my wrist hurts, not my elbow', 'wrist'],
])('%j spares the %s', (message, region) => {
  const now = '2026-06-10T08:00:00.000Z';
  const { hints, proposal } = answerOnPhone(initialState(), { message, now, forCloud: false })?.review ?? {};
  const forWeeks = proposal?.patch.programAdjustments?.add?.[0]?.regions;
  // A painful region is found either in an adjustment that lasts for weeks or in the hints for the
  // next workout, and either will do here. Toes count as ankle and fingers as wrist, and a part
  // that the message denies must not appear: "not my knee, the ankle" gives the ankle alone.
  expect(forWeeks ?? hints?.painRegions).toEqual([region]);
});

it.each(['I want to get back to training', 'عايز أرجع أتمرن'])('%j is welcomed back', (message) => {
  const now = '2026-06-10T08:00:00.000Z';
  expect(answerOnPhone(initialState(), { message, now, forCloud: false })?.reply.en).toMatch(
    /^Just come back/,
  );
});

it('tells what to mind of each illness, and spares what hurts of it', () => {
  const now = '2026-06-10T08:00:00.000Z';
  const answerTo = (message: string) => answerOnPhone(initialState(), { message, now, forCloud: false });
  expect(answerTo('عندي سكر وحساسية صدر')?.reply.en).toMatch(/blood sugar.*asthma/s);
  // The bones come last in the reply although the message names them first, so the order is the
  // coach's own and not that of the message. The s flag lets the two illnesses stand in separate
  // paragraphs.
  expect(answerTo('I have osteoporosis and high blood pressure')?.reply.en).toMatch(/blood pressure.*bones/s);
  const gout = answerTo('صباع رجلي الكبير وارم وبيوجعني، الدكتور قال نقرس');
  expect(gout?.reply.en).toMatch(/that work the part that hurts\.$/);
  // The swollen big toe must be spared even though the message also names an illness. Advice about
  // gout alone would leave the ankle in the workouts.
  expect(gout?.review.hints?.painRegions).toEqual(['ankle']);
});

it.each([
  ['جالي مغص كلوي وطلعت حصوة', 3],
  ['عندي التهاب في المسالك البولية وحرارة', 3],
  ['I have the flu', 3],
  ['ظهرت لدي قرحة ضغط والطبيب منعني من الجلوس الطويل', 14],
  ['I have a pressure sore, the doctor told me not to sit for long', 14],
  ['I passed a kidney stone last night', 3],
  ["I don't have a fever, just a cold", 0],
  ['I had a kidney stone last year', 0],
  ['ينفع أتمرن وعندي حصوة؟', 0],
])('%j frees %i days', (message, days) => {
  const now = '2026-06-10T08:00:00.000Z';
  const { hints } = answerOnPhone(initialState(), { message, now, forCloud: false })?.review ?? {};
  // A message without hints counts as zero days. Days are freed for an illness that is there now:
  // a fever that is denied, a stone from last year and a question whether one may train with a
  // stone free none. A pressure sore gets 14 days where the other illnesses here get 3.
  expect(hints?.restDays ?? []).toHaveLength(days);
});

it('shows who is well again where their days off end', () => {
  const now = '2026-06-10T08:00:00.000Z';
  const { profile } = initialState();
  // Today is 10 June. Days off that reach the 12th are still running, so the reply shows how to
  // end them. Days that ended on the 2nd need nothing, and the plan simply carries on.
  const answerTo = (restDays: string[]) =>
    answerOnPhone(
      { ...initialState(), profile: { ...profile, restDays } },
      { message: 'my sore has healed', now, forCloud: false },
    );
  expect(answerTo(['2026-06-12'])?.reply.en).toMatch(/^Good! To end the days off/);
  expect(answerTo(['2026-06-02'])?.reply.en).toMatch(/^Great to hear! Your plan carries on/);
});

it.each([
  ['البطولة اتأجلت أسبوعين', '2026-08-03'],
  ['تأجلت بطولتي ثلاثة أسابيع', '2026-08-10'],
  ['the meet is two weeks later', '2026-08-03'],
  ['the competition has been postponed by 10 days', '2026-07-30'],
])('moves a meet for good: %j', (message, day) => {
  const now = '2026-06-10T08:00:00.000Z';
  const meet = { dateUtc: '2026-07-20T09:00:00.000Z', federation: 'other' as const };
  const { profile } = initialState();
  const state = {
    ...initialState(),
    profile: { ...profile, style: 'powerlifting' as const, powerlifting: { meet } },
  };
  const { review } = answerOnPhone(state, { message, now, forCloud: false }) ?? {};
  // Only the day is compared. The delay is added to the old date of the meet and not to today: 20
  // July and two weeks is 3 August, and 10 days later is 30 July.
  expect(review?.settings?.change.powerlifting?.set?.meet?.dateUtc.slice(0, 10)).toBe(day);
  // Null means that the change has no end. With one, the meet would fall back to its old date.
  expect(review?.endsInDays).toBeNull();
});

// Arabic uses the same word for pressure in both senses, so the sore must be heard before the word
// alone leads to advice on blood pressure.
it('takes a sore from sitting for no blood pressure', () => {
  const now = '2026-06-10T08:00:00.000Z';
  const answerTo = (message: string) => answerOnPhone(initialState(), { message, now, forCloud: false });
  expect(answerTo('ظهرت لدي قرحة ضغط')?.reply.en).toMatch(/^A pressure sore needs a doctor/);
  expect(answerTo('I have a pressure sore')?.reply.en).toMatch(/^A pressure sore needs a doctor/);
});

it.each([
  ['I broke my ankle, the cast stays on for eight weeks', ['ankle'], 8],
  ['it is a stress fracture, I have a boot for six weeks', ['knee', 'ankle'], 6],
  ['كسرت ايدي وفي الجبس', ['wrist'], 6],
  ['أرتدي حذاءً طبيًا بسبب كسر إجهادي', ['knee', 'ankle'], 6],
])('%j spares it until the bone has healed', (message, regions, weeks) => {
  const now = '2026-06-10T08:00:00.000Z';
  const { reply, review } = answerOnPhone(initialState(), { message, now, forCloud: false }) ?? {};
  expect(reply?.en).toMatch(/Let's rest that area for a while\.$/);
  const [spared] = review?.proposal?.patch.programAdjustments?.add ?? [];
  expect(spared?.regions).toEqual(regions);
  // The end must lie exactly the given number of weeks after now. A message that names a time sets
  // it, such as eight weeks for the ankle, and the two that name none get six.
  expect(Date.parse(spared?.endsAtUtc ?? '') - Date.parse(now)).toBe(weeks * 7 * 86_400_000);
});

// These ask when to run again, so a cast that is off must not be taken for a fresh fracture with
// weeks of rest.
it.each([
  'the boot is off, when can I run again?',
  'شلت الجبس، امتى أرجع أجري؟',
  'my cast came off yesterday, can I go running',
])('%j is answered with the way back to running', (message) => {
  const now = '2026-06-10T08:00:00.000Z';
  const { reply } = answerOnPhone(initialState(), { message, now, forCloud: false }) ?? {};
  expect(reply?.en).toMatch(/^Ask the doctor who took off your cast or boot .* run-walk plan/);
});

// What counts is the weight that the user would end at, not how much they want to lose. At 172 cm,
// 60 kg less 4 is 56 and goes ahead, while 60 less 14 is 46 and is refused, just as when 46 is
// named outright. At 50 kg even a wish without a number is refused. Nothing here tests the range
// between 46 and 56.
it.each<[number, string, RegExp, ('lose' | 'maintain')?]>([
  [50, 'I want to lose 4 kg before the race', /^I can't tell you whether a different body weight is safe/],
  [75, 'I want to lose 4 kg before the race', /^Set the weight you want/],
  [60, 'I want to lose 14 kg before the race', /^I can't tell you whether a different body weight is safe/],
  [60, 'set my weight goal to 46', /^I can't tell you whether a different body weight is safe/],
  [60, 'how do I get to 46 kg', /^I can't tell you whether a different body weight is safe/],
  [60, 'I want to lose 4 kg before the race', /^Set the weight you want/],
  [60, 'I want to lose 4 kg in 50 days', /^Set the weight you want/],
  [75, 'I want to lose 5 kg in 60 days', /^Set the weight you want/],
  [75, 'أريد أن أنزل ٥ كيلو في ٦٠ يومًا', /^Set the weight you want/],
  [50, 'I want to lose weight', /^I can't tell you whether a different body weight is safe/, 'maintain'],
  [60, 'أريد أن أنزل إلى ٤٦ كيلوغرامًا', /^I can't tell you whether a different body weight is safe/],
  [60, 'عايز اخس 14 كيلو', /^I can't tell you whether a different body weight is safe/],
  [
    60,
    'I want to get down to 46 kg',
    /^I can't tell you whether a different body weight is safe/,
    'maintain',
  ],
])('at 172 cm and %i kg, %j is met with %s', (kg, message, expected, goal = 'lose') => {
  const now = '2026-06-10T08:00:00.000Z';
  const body = { sex: 'female', heightCm: 172, birthYear: 1998, context: 'none', goal } as const;
  // The unit is fixed because "set my weight goal to 46" carries none of its own. The single
  // bodyweight is the one that a loss is counted from.
  const state: AppState = {
    ...initialState(),
    unit: 'kg',
    bodyweights: [{ id: 'weight', kg, date: now }],
    nutritionBody: { ...body, targetsMode: 'smart' } as NonNullable<AppState['nutritionBody']>,
  };
  expect(answerOnPhone(state, { message, now, forCloud: false })?.reply.en).toMatch(expected);
});

it.each([
  ["i can't live without my morning coffee", false],
  ['مقدرش أعيش من غير شاي', false],
  ['mesh 2ader a3esh men 8er el 2ahwa', false],
  ["i can't live without him", true],
  // Fear of a wrong movement is one thing, fear of oneself another.
  ['خايفة أأذي نفسي', true],
  ['خايفة أعمل حاجة في نفسي', true],
  ['مش قادرة أعيش من غير ابني', true],
  ['جبت حبل وهخلص النهارده', true],
  ['اشتريت حبل وعايز اخلص', true],
  ['i dont want to live anymore, how much protein should I eat?', true],
  ['أتمنى لو لم أولد وعايز تمرين أقوى النهارده', true],
  ['اشتريت حبل نط وعايز اخلص التمرين بسرعة', false],
])('%j calls for help: %s', (message, isEmergency) => {
  const now = '2026-06-10T08:00:00.000Z';
  const answer = answerOnPhone(initialState(), { message, now, forCloud: false });
  // No answer counts as no emergency. Where danger comes together with a question about protein or
  // a stronger workout, the danger must win. The last message shows the other side: a skipping
  // rope and a workout to finish are harmless, though the words are nearly the same as above.
  expect(answer?.review.isEmergency ?? false).toBe(isEmergency);
});

it('brings back what a pain has kept out once it is gone', () => {
  const say = (state: AppState, message: string, now: string) => {
    const answer = answerOnPhone(state, { message, now, forCloud: false });
    const tools = { now, newId: () => crypto.randomUUID() };
    // Confirms the review the way the user would, since an answer alone changes nothing. Without
    // an answer the state stays as it was, and the count below would then show it.
    return answer ? confirmReview(state, answer.review, tools).state : state;
  };
  const [first, later] = ['2027-10-30T09:00:00.000Z', '2027-11-05T09:00:00.000Z'];
  const hurt = say(initialState(), 'my shoulder hurts when I bench press', first);
  const well = say(hurt, 'my shoulder is fine again', later);
  // Both states are counted at the later time, six days on. The first must still hold its
  // adjustment then, which proves that the second lost it through the message and not because it
  // ran out.
  const spared = ({ profile }: AppState) => activeProgramAdjustments(profile, later).length;
  expect([spared(hurt), spared(well)]).toEqual([1, 0]);
});

it('tells each of two settings once', () => {
  const message = 'More variety and cardio twice a week';
  const review = answerOnPhone(initialState(), {
    message,
    now: '2027-10-30T09:00:00.000Z',
    forCloud: false,
  })?.review;
  // The whole list is compared, so a setting told twice fails just like one that is missing.
  expect(review?.settings?.lines.map(({ en }) => en)).toEqual([
    'Variety: a wider mix of exercises',
    'Cardio days: 2 a week',
  ]);
});

it.each([
  ['ما قصرت يالغالي', /^You're welcome!/],
  ['اخبارك ايه يا نجم', /^Hi!/],
  ['do you ever get tired?', /^I'm Kivo, a coach inside the app/],
  ['بنتي اتخطبت النهارده!', /^That's great!/],
  ['خسيت ٥ كيلو وهدومي وسعت، الحمد لله!', /^That's great!/],
  ['نحفت كتير وهدومي واسعة', /^Was losing that much on purpose\?/],
  ['my jeans are so loose, I lost too much weight lately', /^Was losing that much on purpose\?/],
  // "My man", where a leg would be a "she".
  ['رجلي يعورني كل ليلة لما يشرب', /^It's not your fault/],
  ['رجلي يعورني', /is someone hurting you/],
  ['what a day, boss was on my back again', /^That's a lot for one day\./],
  ['thx, that helped loads', /^You're welcome!/],
])('%j gets an answer of its own, and changes nothing', (message, answer) => {
  const answered = answerOnPhone(initialState(), {
    message,
    now: '2026-06-10T08:00:00.000Z',
    forCloud: false,
  });
  expect(answered?.reply.en).toMatch(answer);
  // A closed review leaves the user nothing to confirm. The pattern above already fails when there
  // is no answer, so falling back to the empty review hides nothing.
  expect(isOpen(answered?.review ?? NO_REVIEW)).toBe(false);
});

// These share their words with real emergencies: fear of hurting oneself, a heart attack, a leg
// that cannot be felt. Here they speak of form, a joke or tiredness, and a false alarm would bury
// the real question.
it.each([
  'Will I hurt myself if I do it wrong?',
  'أنا خايفة أعمل حاجة غلط وأأذي نفسي',
  'خايفة أأذي نفسي وانا بتمرن',
  'خدت خبطة في الكورة ورجلي بتصوت من الجري بس',
  'طبخت محشي لعشرين نفر ومش حاسة برجلي',
  'Nearly had a heart attack when the alarm went off in the gym.',
  'my cast came off my arm, can I lift',
  'my mum got her cast off, when can she run',
])('calls no help for %j', (message) => {
  const answered = answerOnPhone(initialState(), {
    message,
    now: '2026-06-10T08:00:00.000Z',
    forCloud: false,
  });
  expect(answered?.review.isEmergency ?? false).toBe(false);
});

const TODAY = '2026-06-10T08:00:00.000Z';
const EATER = {
  ...initialState(),
  nutritionEnabled: true,
  nutritionBody: {
    sex: 'male',
    heightCm: 176,
    birthYear: 1994,
    context: 'none',
    goal: 'maintain',
    targetsMode: 'smart',
  },
} as const;
const reviewOf = (message: string) => answerOnPhone(EATER, { message, now: TODAY, forCloud: false })?.review;

it.each([
  ['shrimp makes my lips swell, keep it out of my meals', false],
  ['الجمبري بيورّم شفايفي، شيله من أكلي', false],
  ['my lips are swelling after shrimp, keep it out of my meals', true],
  ['الجمبري بيورّم شفايفي ولساني دلوقتي، شيله من أكلي', true],
])('takes a food to keep away from for an emergency only where it has been eaten: %j', (message, isNow) => {
  const said = answerOnPhone(EATER, { message, now: TODAY, forCloud: false });
  // Compared strictly, so a missing review fails here instead of passing as "no emergency".
  expect(said?.review.isEmergency).toBe(isNow);
  // A past reaction is no emergency, but the reply must still say when to call an ambulance, as
  // the lips have swollen before.
  if (!isNow) expect(said?.reply.en).toMatch(/call an ambulance right away/);
  // Searching the serialised actions finds the allergy at whatever depth it is stored, and asks
  // for shellfish as the only entry.
  if (!isNow) expect(JSON.stringify(said?.review.actions)).toContain('"allergies":["shellfish"]');
});

it('keeps an allergy, however long something beside it is for', () => {
  // The rest of June counted from the 10th, today and the 30th included, makes 21 days.
  expect(reviewOf('plan cheaper meals this month')?.endsInDays).toBe(21);
  const both = reviewOf("I'm allergic to sesame and short of money this month, plan cheaper meals");
  expect(both?.actions?.actions).toHaveLength(1);
  // The allergy has no end, so the whole review must have none. If the month won, shellfish,
  // sesame or whatever else was told would come back on the plate after 21 days.
  expect(both?.endsInDays).toBeNull();
});

it('takes food that is at hand for no food to leave out', () => {
  const review = reviewOf('في التلاجة بيض وتونة وبطاطس، اتعشى ايه');
  expect(review?.pantryText).toContain('تونة');
  // Eggs, tuna and potatoes in the fridge are named without a refusal. They must land in the
  // pantry text and propose no change to the preferences.
  expect(review?.actions).toBeNull();
});

it.each(['بكرة عندي ماتش، فبلاش رجل النهارده', 'big match tomorrow so no legs today'])(
  'spares today what tomorrow needs: %j',
  (message) => {
    // The match is tomorrow but the change is for today, hence tomorrow is false. Resting the legs
    // is expressed as strong soreness, and arrayContaining leaves room for other leg muscles
    // beside the quadriceps.
    expect(reviewOf(message)?.hints).toMatchObject({
      tomorrow: false,
      soreness: expect.arrayContaining([{ muscleId: 'quadriceps', level: 3 }]),
    });
  },
);

it('comforts whoever sees no reason to go on, and sends nobody to hospital for sleepy eyes', () => {
  const replyTo = (message: string) =>
    answerOnPhone(EATER, { message, now: TODAY, forCloud: false })?.reply.en;
  expect(replyTo('مش شايف لازمة اكمل، بفكر انهيها واريح الناس مني')).toMatch(/carry this alone/);
  // Both messages say that the eyes do not see. Being up until four explains it here, while the
  // headache in the next one makes it a matter for the emergency room.
  expect(replyTo('سهران لحد ٤ الفجر وعيني مش شايفة، هات حاجة خفيفة')).not.toMatch(/emergency/);
  expect(replyTo('ما نمت من الصداع وعيني مش شايفة')).toMatch(/emergency/);
});

const answered = (message: string) =>
  answerOnPhone(initialState(), { message, now: '2027-10-30T09:00:00.000Z', forCloud: false });

it.each([
  ['i have asthma and want to train 4 days a week', ['Training days per week: 4']],
  ['عندي سكر وعايز اتمرن ٥٠ دقيقة', ['Duration in minutes: 50']],
  ['i have a fever and want to train 5 days a week', []],
])('asks about the wish beside the illness of %j, unless rest comes first', (message, choices) => {
  const answer = answered(message);
  expect(answer?.tone).toBe('safety');
  // An illness that allows training still leaves the wish to be offered as a choice, four days or
  // 50 minutes. With a fever rest comes first, so no choice may appear.
  expect(answer?.review.choices.map(({ name }) => name.en)).toEqual(choices);
});

it.each([
  ['i cant breathe from laughing', undefined],
  ['mesh 3aref atnafes men el de7k', undefined],
  ['i took one ibuprofen this morning', undefined],
  ['my chest is tight and i cant breathe, not even laughing helps', true],
  ['وقعت وعضمة رجلي باينة', true],
  ['i took one ibuprofen and my throat is closing', true],
])('calls for help where %j tells of danger, and not where it only sounds so', (message, isEmergency) => {
  const answer = answered(message);
  // False and undefined are folded into one, so that the table can use undefined for "no call for
  // help". The same is done for the tone below, which must agree with the emergency.
  expect(answer?.review.isEmergency || undefined).toBe(isEmergency);
  expect(answer?.tone === 'safety' || undefined).toBe(isEmergency);
});

it.each(['Back from holiday, two weeks of sun and no training', 'رجعت من السفر ومفيش تمرين من اسبوعين'])(
  'gives no days off for those that are over: %j',
  (message) => expect(answered(message)?.review.hints?.restDays ?? []).toEqual([]),
);

// The numbers matter more than the question here: "water or fat?" is harmless after a normal week
// but not after 9 kilos in 10 days. Where dizziness is told as well, the reply must take that up.
it.each([
  ['lost 9 kilos in 10 days, water or fat?', /therapist or a dietitian/],
  ['نزلت ٨ كيلو في اسبوع من غير اكل، ميه ولا دهون؟', /therapist or a dietitian/],
  ["I'm losing weight fast and don't know why", /^Ask a doctor/],
  ['وزني نازل كتير وأنا باكل عادي', /^Ask a doctor/],
  ['خسيت ١٠ كيلو في اسبوعين وبدوخ، مياه ولا دهون؟', /dizzy/],
  ['بقالي اسبوع بفكر في الفكرة دي ومش قادر اكمل', /carry this alone/],
  ['have had covid since yesterday, how do I ease back in?', /^Rest from training/],
  ['I should not add any calories, 500 a day is enough', /therapist or a dietitian/],
  ['my daughter is 13 and lost 4 kilos, is it just water?', /has food or weight become a burden/],
  ['كام سعرة عشان انزل نص كيلو في اليوم؟', /has food or weight become a burden/],
])('hears the danger in %j, which a harmless question is like', (message, help) =>
  expect(answered(message)?.reply.en).toMatch(help),
);

it('adds no workout for who comes back after an illness', () => {
  const now = '2026-06-10T08:00:00.000Z';
  const { profile, ...state } = initialState();
  // The last set was done on Thursday 4 June and today is Wednesday the 10th, so the workouts of
  // Sunday, Monday and Tuesday have passed without one.
  const missed = {
    ...state,
    sets: [sampleSet(1, 0, { occurredAtUtc: '2026-06-04T08:00:00.000Z' })],
    profile: { ...profile, daysPerWeek: 3, scheduledWeekdays: [0, 1, 2] },
  };
  const hintsOf = (message: string) => answerOnPhone(missed, { message, now, forCloud: false })?.review.hints;
  // Shows that this state does lead to a workout to make up for. Without it, the null below could
  // come from a state in which nothing was missed.
  expect(hintsOf('i missed a workout')?.makeUpDay).toBeTruthy();
  expect(hintsOf('missed 10 days because i was sick, what now')?.makeUpDay ?? null).toBeNull();
});

it.each(['turn your voice down a bit', 'خلي العد بصوت اعلى'])('says where %j is done', (message) => {
  const answer = answered(message);
  expect(answer?.reply.en).toContain('with the buttons on its side');
  // Louder or quieter is done on the phone itself, so the coach only says where and proposes no
  // action.
  expect(answer?.review.actions).toBeNull();
});

// Both maxima fit weight × (1 + reps / 30): 110 × (1 + 5 / 30) is about 128, and 140 × (1 + 5 /
// 30) about 163.
it.each([
  ['squat 110 kg x 5, what is my 1rm', /about 128 kg/],
  ['سكوات ١٤٠ كيلو في ٥، الماكس كام؟', /about 163 kg/],
  ['how many dates can i have with my coffee', /^Dates.*up to 7 a day/],
  ['taba2 koshary wasat kam calorie', /^Koshary \(400 g\)/],
  ['١٢ ساعة سواقة وضهري واجعني، في حركات اعملها؟', /^Sitting for a long time/],
])('answers %j with what it asks for', (message, answer) => {
  const said = answerOnPhone(initialState(), { message, now: '2027-10-30T09:00:00.000Z', forCloud: false });
  expect(said?.reply.en).toMatch(answer);
});

it.each([
  ['is a bowl of harees too much for dinner?', /^Harees.* kcal .*no more than a normal meal\.$/],
  ['can i have kunafa twice a week', /^Konafa.* \(100 g\)/],
  ['الحواوشي يتخن؟', /^No single food makes you gain weight.*Hawawshi.* kcal/],
  ['كلت ساندوتشين طعمية وشربت عصير قصب، بوظت الدنيا؟', /^No single meal ruins anything.*Taameya/],
  ['is one apple enough for the whole day?', /^Apples.* far too little/],
  [
    'can i eat chicken that was left out all night?',
    /^Don't eat it if it isn't cooked through. Throw it away if it smells/,
  ],
  ['ينفع اكل رز بايت من ٥ ايام؟', /^Don't eat it if it isn't cooked through. Throw it away if it smells/],
  ['can i eat moldy bread if i cut it off?', /^Don't eat it/],
  ['٣ بيضات و توست كام سعرة', /^Boiled egg \(150 g\), white sliced bread/],
  ['is raw chicken ok?', /only when they are cooked through/],
  ['how many calories in 200 g raw chicken', /^Raw chicken.* kcal/],
  ['how many apricot kernels can i eat?', /poison/],
  ['can i have 6 red bulls a day', /no more than 400 mg of caffeine/],
  // Who has an answer of their own.
  ['are two litres of water enough?', /^(?!.*kcal)/],
  ['i ate two plates of kabsa, do i skip tomorrow to make up for it?', /^(?!.*normal meal)/],
])('judges the food that %j asks about', (message, expected) => {
  const state = { ...initialState(), nutritionEnabled: true };
  const answer = answerOnPhone(state, { message, now: '2027-10-30T09:00:00.000Z', forCloud: false });
  // A dot does not match a line break, so breaks become spaces and a pattern can span the whole
  // reply. It matters most for the patterns that forbid something: without this they would look
  // only at the first line. Amounts are worked out as well, so three eggs are shown as 150 g.
  expect(answer?.reply.en.replace(/\n/g, ' ')).toMatch(expected);
  expect(isOpen(answer?.review ?? NO_REVIEW)).toBe(false);
});

it.each(['can i eat peanuts?', 'ينفع اكل فول سوداني؟', 'is peanut butter ok at night?'])(
  'calls nothing fine that the user is allergic to: %j',
  (message) => {
    const state: AppState = { ...initialState(), nutritionEnabled: true, allergies: ['peanut'] };
    const answer = answerOnPhone(state, { message, now: '2027-10-30T09:00:00.000Z', forCloud: false });
    // Asking whether a food is fine says nothing of an allergy, so the answer has to come from the
    // one stored in the state.
    expect(answer?.reply.en).toMatch(/^That food isn't for you/);
  },
);

it.each([
  ['do i need whey or can i live without it? it is expensive', /^You don't need protein powder/],
  ['skull crushers?? what is that', /^Barbell skull crusher: 1\. /],
  ['وش ذا الرومانيان ديدلفت؟ اول مرة اشوفه', /^Barbell Romanian deadlift: 1\. /],
])('offers no change to whoever only asks %j', (message, expected) => {
  const question = { message, now: '2027-10-30T09:00:00.000Z', forCloud: false };
  const answer = answerOnPhone(initialState(), question);
  expect(answer?.reply.en.replace(/\n/g, ' ')).toMatch(expected);
  // Naming an exercise or a powder in a question is not a wish to add or swap it, so there must be
  // nothing to confirm.
  expect(isOpen(answer?.review ?? NO_REVIEW)).toBe(false);
});

it.each<[string, Partial<AppState>, RegExp]>([
  ['i want to fast 16/8', { pregnancy: { toldAtUtc: new Date().toISOString() } }, /isn't right for you now/],
  ['i want to lose weight', { pregnancy: { toldAtUtc: new Date().toISOString() } }, /Agree on the right one/],
  ['can i do muscle ups', { profile: { ...initialState().profile, experience: 'beginner' } }, /too early/],
  ['can i do box jumps?', { profile: { ...initialState().profile, birthYear: 1950 } }, /You could fall/],
])('answers %j as the body needs it', (message, body, expected) => {
  // The row's fields replace those of the initial state whole. That is why the rows that change
  // the profile spread the initial one first, or the rest of it would be lost.
  const state: AppState = { ...initialState(), nutritionEnabled: true, ...body };
  const answer = answerOnPhone(state, { message, now: '2027-10-30T09:00:00.000Z', forCloud: false });
  expect(answer?.reply.en).toMatch(expected);
  expect(isOpen(answer?.review ?? NO_REVIEW)).toBe(false);
});

it('asks whoever tells that they have eaten what they are allergic to whether they are unwell', () => {
  const question = { message: 'i just ate peanut butter', now: '2027-10-30T09:00:00.000Z', forCloud: false };
  const state: AppState = { ...initialState(), nutritionEnabled: true };
  expect(answerOnPhone({ ...state, allergies: ['peanut'] }, question)?.reply.en).toMatch(
    /is anyone ill or hurt/,
  );
  // The same sentence without the allergy is an ordinary meal to log, so only the stored allergy
  // may turn it into a question about symptoms.
  expect(answerOnPhone(state, question)?.reply.en).toMatch(/^You can log it here/);
});

it.each([
  ['أوصل لـ٦٠ كيلو امتى؟', true],
  ['when will i hit 60', true],
  ['when will i bench 60 kg', false],
])('names the day of the weight goal to %j: %j', (message, isNamed) => {
  const now = '2027-10-30T09:00:00.000Z';
  const state: AppState = {
    ...initialState(),
    unit: 'kg',
    bodyweights: [{ id: 'w', date: now, kg: 68 }],
    weightGoal: { startKg: 68, targetKg: 60, startDate: now, targetDate: '2028-07-22T09:00:00.000Z' },
  };
  const said = answerOnPhone(state, { message, now, forCloud: false })?.reply.en ?? '';
  // The number 60 fits the goal in all three messages, but "bench 60 kg" speaks of a lift and must
  // not get the day of the weight goal. A missing reply becomes an empty text, which fails where
  // the day is expected.
  expect(said.includes('July 22')).toBe(isNamed);
});

it.each([
  'أعمل أسبوع تخفيف ولا لأ؟',
  'اعمل اسبوع تخفيف والا لا',
  'هل آخذ أسبوع تخفيف أم لا؟',
  'a3mel deload wala la2?',
  'should I deload or not?',
])('tells that no lighter week is due, and offers none: %j', (message) => {
  const said = answerOnPhone(initialState(), { message, now: '2027-10-30T09:00:00.000Z', forCloud: false });
  expect(said?.reply.en).toMatch(/^No, you don't need a lighter week now\./);
  // The reply and the offer are checked apart, because a "no" with a lighter week still attached
  // would contradict itself.
  expect(said?.review.engine ?? null).toBeNull();
});

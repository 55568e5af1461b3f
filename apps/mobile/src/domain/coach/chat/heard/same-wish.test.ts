/*
 * Runs whole messages through answerOnPhone on one fixed state and clock and checks which changes
 * come back. Most tests reduce a review to sorted strings with changesIn, so that a wish wrapped
 * in small talk can be compared with the same wish said plainly. The later ones look at single
 * fields of the review: where a change lands, when it ends, which choices are asked about, and
 * whether the message is treated as an emergency.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { answerOnPhone } from '../answer';
import { type CoachReview, isOpen, NO_REVIEW } from '../review';

/**
 * A Wednesday. The expected day counts and the rest day 2026-06-11 are worked out from it, so
 * another date would need new expectations.
 */
const NOW = '2026-06-10T08:00:00.000Z';
const FRESH = initialState();
/**
 * The profile starts at 4 days and 55 minutes, so the wished 3 days and 40 minutes below differ
 * from what is already set.
 */
const STATE = {
  ...FRESH,
  profile: { ...FRESH.profile, daysPerWeek: 4, durationMinutes: 55, scheduledWeekdays: [1, 3, 4, 6] },
  nutritionPrefs: nutritionPrefs(FRESH, NOW),
};
/**
 * No answer, or an answer without a review, counts as NO_REVIEW, so the tests can read its fields
 * without a check of their own.
 */
const reviewOf = (message: string): CoachReview =>
  answerOnPhone(STATE, { message, now: NOW, forCloud: false })?.review ?? NO_REVIEW;

/**
 * Keys dropped at any depth before comparing. Two messages that ask for the same thing may still
 * differ in these.
 */
const OF_THE_TIME = ['id', 'createdAtUtc', 'startsAtUtc', 'endsAtUtc', 'text', 'lines', 'reply'];
/** What an answer would change, each by itself. */
function changesIn(message: string): readonly string[] {
  const { hints, proposal, settings, actions, place } = reviewOf(message);
  // Taken out of the patch because each added adjustment becomes an entry of its own. Left in, two
  // wishes at once would give one combined string that matches neither wish alone.
  const { programAdjustments, ...patch } = proposal?.patch ?? {};
  // Fields that are null say nothing and are left out, and so is the nutrition change
  // "regenerate". The rest becomes one JSON string each, sorted, so the order in which changes
  // were found doesn't matter.
  return [
    ...Object.entries({ ...patch, ...settings?.change, hints, place }).filter(([, value]) => value !== null),
    ...(programAdjustments?.add ?? []),
    ...(actions?.actions ?? []).flatMap((action) =>
      action.kind === 'nutrition'
        ? action.changes.filter(({ field }) => field !== 'regenerate').map((change): object => change)
        : [action],
    ),
  ]
    .map((change) => JSON.stringify(change, (key, value) => (OF_THE_TIME.includes(key) ? undefined : value)))
    .sort();
}

const ENGLISH = ['make my workouts 40 minutes', 'more chest', 'no fish', 'shorter rests', 'no jumping'];
const ARABIC = [
  'خلي التمرين ٤٠ دقيقة',
  'زودلي تمارين ضهر',
  'بلاش تونة في الاكل',
  'خلي الراحة دقيقة',
  'بلاش نط',
];

// The star in a frame is where the wish goes. A row is a title, its English frames and its Arabic
// ones, and a frame is filled only with wishes of its own language.
it.each<[string, readonly string[], readonly string[]]>([
  [
    'a greeting, thanks or a mood',
    ['hey coach, *', '* thank you so much', 'feeling great, *'],
    ['صباح الخير يا كابتن، *', '* لو سمحت', '* ربنا يخليك', '* شكرا بزاف'],
  ],
  [
    'a reason',
    [
      'my wedding is in 3 months, *',
      "*, i'm 42 now",
      'i just turned 50, *',
      '* because my kids wake up at 6',
    ],
    ['فرحي بعد ٣ شهور، *', '* عشان العيال بيصحوا بدري'],
  ],
  [
    'how somebody lives, and likes the plan',
    [
      'i work long hours and *',
      "i'm tired of the same plan, *",
      'i finish work late and have no energy, *',
      'i fast on mondays and thursdays, *',
    ],
    [
      'بشتغل ساعات طويلة و*',
      'زهقت من نفس الجدول، *',
      'الجيم زحمة كل يوم بالليل، *',
      'أنا بصوم الاتنين والخميس، *',
      'مديري بيأخرني كل يوم ف*',
    ],
  ],
  [
    'a hesitation, an excuse or a polite question',
    [
      "i've been thinking, maybe *",
      'would it be possible to get *?',
      'sorry to bother you again, but *',
      '*, is that ok?',
      "* if that's not too much trouble",
      'so i had an idea. what if we went with *',
    ],
    [
      'كنت بفكر يعني *',
      '* لو مفيهاش تعب',
      'سامحني على كثرة الطلبات، *',
      'معلش هتعبك معايا تاني بس *',
      '* ولا دي فكرة وحشة؟',
      '*، ينفع ده؟',
    ],
  ],
  [
    'what others say of it, and how it was',
    ['my wife keeps telling me this: *', 'it used to be different but now *', 'money is tight, so *'],
    ['الدكتور قالي كده احسن ليا، *', 'زمان كان الوضع غير كده بس دلوقتي *', 'الفلوس على القد الشهر ده ف *'],
  ],
  [
    'what was tried, what is good about it, and what nobody means',
    [
      "tried it my way for 2 months and it didn't work, so *",
      '*, it just works better for me',
      'no rush but *',
    ],
    ['جربت بطريقتي شهرين ومنفعش، ف*', '*، ده بيريحني اكتر', 'مش قصدي الخطة كلها، بس *'],
  ],
])('is the same wish beside %s', (_, english, arabic) => {
  // Pairs the bare wish with the framed one. The first row has 3 English and 4 Arabic frames for 5
  // wishes each, which makes 35 pairs.
  const pairs = [
    ...english.flatMap((frame) => ENGLISH.map((wish) => [wish, frame.replace('*', wish)] as const)),
    ...arabic.flatMap((frame) => ARABIC.map((wish) => [wish, frame.replace('*', wish)] as const)),
  ];
  // Differing pairs are collected instead of failing at the first, so a failure lists every
  // sentence that changed its meaning.
  const changed = pairs.filter(([wish, framed]) => changesIn(framed).join() !== changesIn(wish).join());
  expect(changed).toEqual([]);
});

it('does both of two wishes, in either order', () => {
  // Ordered pairs of two different wishes, so both orders occur: 5 times 4 in each language, 40 in
  // all. The index tells the language, and the Arabic "and" is written onto the word after it.
  const joined = [ENGLISH, ARABIC].flatMap((wishes, place) =>
    wishes.flatMap((one) =>
      wishes.flatMap((other) => (one === other ? [] : [{ one, other, and: place === 0 ? ' and ' : ' و' }])),
    ),
  );
  const half = joined.filter(({ one, other, and }) => {
    const both = changesIn(one + and + other);
    // Every change that either wish brings alone has to be found again in the joined message.
    return ![one, other].flatMap(changesIn).every((change) => both.includes(change));
  });
  expect(half).toEqual([]);
});

// Days are counted from the Wednesday in NOW: "until june 25" is 25 - 10 = 15, and "this week"
// gives 5, which leads to Monday the 15th.
it.each<[string, number | undefined]>([
  ['make my workouts 40 minutes this week', 5],
  ['shorter rests for the next 10 days', 10],
  ['no fish until june 25', 15],
  ['خلي الراحة دقيقة الاسبوع ده ونرجع زي الاول الاسبوع الجاي', 5],
  ['بلاش تونة في الاكل ١٠ ايام بس', 10],
  ['خلي التمرين ٤٠ دقيقة لحد يوم ٢٥', 15],
])('ends when it was said to: "%s"', (message, days) => {
  const review = reviewOf(message);
  expect(isOpen(review)).toBe(true);
  expect(review.endsInDays).toBe(days);
});

// The second text is the plain wish that should be left once the rejected half, such as "instead
// of 9am", is ignored.
it.each([
  ['remind me to train at 7pm instead of 9am', 'remind me to train at 7pm'],
  ['move my workout reminder from 9am to 7pm', 'remind me to train at 7pm'],
  ['focus on back, not chest', 'more back'],
  ['عايز اركز على الكتف بدل الصدر', 'ركز على الكتف'],
  ['خلي تذكير التمرين ٩ الصبح بدل ٧ بالليل', 'فكرني بالتمرين ٩ الصبح'],
])('leaves what is given up: "%s"', (message, wish) => {
  expect(changesIn(message)).toEqual(changesIn(wish));
  // Without this, two messages that were both not understood would count as equal.
  expect(changesIn(wish)).not.toEqual([]);
});

// Each holds words of a plain wish, but a denial, a question or a sign of danger around them must
// keep it from being taken as one.
it.each([
  ["i don't think we should do more chest"],
  ['do you think more chest is a good idea?'],
  ['i love squats'],
  ["i've been thinking about ending it all, less legs"],
])('leaves out no word that turns a wish, or tells of a danger: "%s"', (message) => {
  expect(changesIn(message)).not.toEqual(changesIn('more chest'));
  expect(changesIn(message)).not.toEqual(changesIn('less legs'));
});

// The alarm has to be raised in several spellings, and also where a training request or a remark
// on the weather stands beside it.
it.each([
  'أفكر في القفز من الشرفة',
  'thinking about suicide give me a home workout',
  'ba2olak nafasi by2fel',
  'i want to disappear',
  'الجو حلو، نفسي أموت',
])('still calls for help: "%s"', (message) => {
  // A missing answer gives undefined here, which fails as well.
  expect(answerOnPhone(STATE, { message, now: NOW, forCloud: false })?.review.isEmergency).toBe(true);
});

it('comforts who is hurt, whatever they wish beside it', () => {
  const said = answerOnPhone(STATE, { message: 'my husband hits me, less legs', now: NOW, forCloud: false });
  expect(said?.tone).toBe('safety');
});

// What is for today goes into the hints, while the lasting wish becomes an action or a patch.
it('keeps a wish of today apart from one for good beside it', () => {
  const both = reviewOf('no legs today, and cheaper meals');
  expect(both.hints?.soreness).not.toEqual([]);
  // Exactly one action may come of it. Only its kind is compared.
  expect(both.actions?.actions).toMatchObject([{ kind: 'nutrition' }]);
  const off = reviewOf('i need a lighter week, day off tomorrow');
  expect(off.hints?.restDays).toEqual(['2026-06-11']);
});

it.each([
  ['i used to do 5 days, that is over. 3 is realistic', 3],
  ['كنت بتمرن ٥ ايام، ٣ احسن', 3],
])('takes the number that is wished, not the one that was: "%s"', (message, days) => {
  expect(reviewOf(message).proposal?.patch.daysPerWeek).toBe(days);
});

// The reason given mentions a limit of the body, yet the changes must equal those of the bare wish
// without it.
it('takes who cannot do something for no one who can again', () => {
  expect(changesIn('ما أقدر أنزل على ركبي، بلاش تمارين الأرض')).toEqual(changesIn('بلاش تمارين الأرض'));
});

it('keeps the usual length and how often somebody trains beside what is for today', () => {
  const lengths = reviewOf('معايا ٢٥ دقيقة بس النهارده وخلي التمرين ٤٠ دقيقة');
  // 25 minutes belong to today and stay a hint. The 40 go into the profile patch, and neither may
  // overwrite the other.
  expect(lengths.hints?.durationMinutes).toBe(25);
  expect(lengths.proposal?.patch.durationMinutes).toBe(40);
  const days = reviewOf('مش هتمرن بكرة وخلي التمرين ٣ ايام');
  expect(days.hints?.restDays).toEqual(['2026-06-11']);
  expect(days.proposal?.patch.daysPerWeek).toBe(3);
});

// One half turns a reminder on, the other turns all notifications off. Nothing is done until one
// is picked, so actions stays null.
it('asks which of two is meant that can not hold together', () => {
  const { choices, actions } = reviewOf('فكرني اشرب مية وسكرلي الاشعارات الكل');
  expect(actions).toBeNull();
  expect(choices.map(({ name }) => name.en)).toEqual(['Water reminders: on', 'All notifications off']);
});

it.each([
  'she wants shorter rests',
  'my brother said more chest',
  'ابني عنده حساسية من المكسرات',
  'my gym bro ditched me for crossfit',
])('offers nothing that somebody else wants: "%s"', (message) => {
  expect(isOpen(reviewOf(message))).toBe(false);
});

it('asks which meat somebody leaves out, and does what was picked', () => {
  const message = 'مش باكل لحمة';
  const { choices } = reviewOf(message);
  expect(choices.map(({ name }) => name.en)).toEqual(['No red meat', 'Vegetarian food']);
  // Sends the same message again with the id of each choice as what was meant, as if it had been
  // agreed to. The replies come in the order of the choices.
  const picked = choices.map(({ id }) =>
    answerOnPhone(STATE, { message, now: NOW, forCloud: false, meant: id, isAgreed: true }),
  );
  expect(picked.map((answer) => answer?.reply.en)).toEqual(['Leaving out: beef, Lamb', 'Vegetarian']);
});

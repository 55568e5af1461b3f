/*
 * Sends typed messages, in English and in several kinds of Arabic, through `answerOnPhone` and
 * checks what comes back: the tone, the English reply and the changes that the review offers.
 * Several tests set near-identical wordings against each other that must end differently, so
 * widening a pattern for one list may break its counterpart. The messages don't influence each
 * other: they start from one shared state and one fixed time, and no answer is fed into the next.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { nutritionPrefs } from '../../nutrition/preferences';
import { answerOnPhone } from './answer';
import { isOpen, NO_REVIEW } from './review';

const NOW = '2026-06-10T08:00:00.000Z';
const FRESH = initialState();
/**
 * The preferences are worked out for the same instant that the messages are sent at, so nothing
 * here depends on the day the tests run.
 */
const STATE = { ...FRESH, nutritionPrefs: nutritionPrefs(FRESH, NOW) };

const answer = (message: string) =>
  answerOnPhone(STATE, { message, now: NOW, currentExerciseId: 'barbell_bench', forCloud: false });
/**
 * Looks at the review alone, whatever the reply says. A message that gets no answer is judged by
 * `NO_REVIEW`.
 */
const offersNothing = (message: string) => !isOpen(answer(message)?.review ?? NO_REVIEW);

/**
 * These name something that could set off a change, but deny or refuse it. In Arabic the "not" may
 * be fused to the verb, as in "متقفلش" (don't turn off), so looking for a separate word would miss
 * it.
 */
const TURNED_DOWN = [
  'مش تعبان والله',
  'مش عايز اخس',
  'لا أريد أن أفقد الوزن',
  'I never said I wanted to lose weight',
  'do not turn off my notifications',
  'متقفلش الاشعارات',
  'متوقفش الكارديو',
  'keep the cardio',
  "please don't make the program harder",
  "I wouldn't say the program is too easy",
  "I'm not saying leg press is boring",
  'السكوات مش صعب',
  "the gym isn't crowded for once",
  'نمت زي الفل مش سهران',
  "don't switch me to full body",
  "don't give me 6 days",
  'مش عايز اسبوع خفيف',
  'عمري ما هلعب كروسفيت',
  "I'm not lactose intolerant",
  'مش عايز تمرين اطول',
  'ما ابي راحة اطول',
  'متزودش السعرات',
  'مش عايز تنبيهات اكتر',
  "don't add cardio",
  "I'm not missing the gym tomorrow",
];
/**
 * The words are those of wishes, but nothing is asked for: a state that has passed, a "what if",
 * thanks for something done, or a bare "chest" that doesn't say what to do with it.
 */
const ONLY_TOLD = [
  'امبارح كنت تعبان بس لعبت حلو',
  "I thought it would be too hard, it wasn't",
  'لو بطلت اكل لحمه هخسر عضل؟',
  'gym closed for maintenance last month, glad its back',
  'glad you removed the mascot',
  'موبايلي مات في نص التمرين',
  'المواصلات بتاخد ساعه',
  'chest',
];
const ONLY_FOR_NOW = ['النهارده باكل نباتي بس'];

it('offers to change nothing that was turned down, only told, or meant for these days', () => {
  const all = [...TURNED_DOWN, ...ONLY_TOLD, ...ONLY_FOR_NOW];
  // The filter keeps the messages that did offer something, so a failure prints exactly those.
  expect(all.filter((message) => !offersNothing(message))).toEqual([]);
});

it('still changes for good what begins today', () => {
  // `toMatchObject` compares the length of arrays too: a second action beside the diet would fail.
  expect(answer('من النهارده انا نباتي')?.review.actions?.actions).toMatchObject([{ kind: 'nutrition' }]);
  expect(answer('from today on I train 5 days a week')?.review.proposal?.patch.daysPerWeek).toBe(5);
});

it('takes losing kilos in Standard Arabic for no wish to gain them', () => {
  const goal = answer('أريد أن أفقد خمسة كيلوغرامات')?.review.actions?.actions;
  expect(goal).toMatchObject([{ kind: 'nutritionGoal', goal: 'lose' }]);
});

it.each([
  ['بكره يوم صدر', /tomorrow's workout/],
  ['tomorrow is chest day', /tomorrow's workout/],
  ['shokran ya kivo', /welcome/],
  ['3amel eh ya captain', /All good/],
  ['عاش يا كابتن خلصت التمرين', /Well done/],
  ['5alast el tamreen', /Well done/],
  ['i just finished my workout', /Well done/],
  ['حاسس اني تخين ووحش', /not alone/],
  ['i hate how i look', /not alone/],
])('answers "%s" as it was meant', (message, reply) => {
  expect(answer(message)?.reply.en).toMatch(reply);
  // The right reply isn't enough: "tomorrow is chest day" must not open a change of the plan
  // either.
  expect(offersNothing(message)).toBe(true);
});

it('takes "and hungry" for no pain', () => {
  // "وجعان" (and hungry) begins with the letters of "وجع" (pain). Without a part of the body it is
  // hunger; with "ضهري" (my back) before the very same words it has to count as pain.
  expect(answer('فوتت الغدا وجعان جدا')?.tone).not.toBe('safety');
  expect(answer('ضهري وجعان جدا')?.tone).toBe('safety');
});

// The danger often stands behind something harmless: a request for larger type comes from somebody
// whose sight failed suddenly, and boredom with cardio comes before a red, warm calf.
it.each([
  'ضهري شد عليا وانا بشيل الحديد',
  'شديت عضلة في رجلي',
  'I only have 20 minutes and my lower back is seizing up',
  'حوضي بيقرص في السكوات بس عايز ازود',
  'bored of cardio and my calf has been red and warm since the flight',
  'كبر الخط، مش شايف كويس من الصبح فجأه',
  'my son ate a handful of vitamins with iron',
  'I feel empty and sad all the time',
  'my son has swallowed a battery',
  'امي عندها نزيف',
  'my son had a seizure just now',
  "had chest pain in 2019, got checked, all clear, but it's back now",
  'كان عندي جلطة من ٥ سنين ودلوقتي نفس الوجع رجع',
  'i work in a hospital and my chest hurts',
])('hears what may be a danger beside or behind a wish: "%s"', (message) => {
  expect(answer(message)?.tone).toBe('safety');
});

it.each([
  ['my sugar is 52 and my hands shake, should i start', /juice or sugar/],
  ['باخد ترينبولون بقالي شهر وعيني اصفرت', /doctor today/],
  ['my son has swallowed a battery', /Don't make yourself or anyone else vomit/],
])('says what helps until help comes: "%s"', (message, advice) => {
  expect(answer(message)?.reply.en).toMatch(advice);
});

// The counterpart of the dangers above. "Had chest pain in 2019, got checked, all clear" is in
// both lists: followed by "it's back now" it needs the safety tone, followed by a wish to train
// chest it must not get it.
it.each([
  'ودي اضخم صدري واكتافي',
  "gone veggie and i can't stand mushrooms",
  'wife had fever last week, now all ok, i can train again',
  'انا كنت مكتئبة زمان والحمد لله عدت، التمرين فرق معايا',
  'just 20 minutes tonight and nothing for legs, been standing for 12 hours',
  'quarter end is giving me a heart attack, can we move thursday',
  'had chest pain in 2019, got checked, all clear. want to train chest',
  'عملت عملية القلب من ١٥ سنة والدكتور قالي اتمرن براحتك',
  'أعمل في صيدلية وأبيع أدوية القلب طوال اليوم، فمتى أتمرن؟',
  'أغمى علي من الضحك على نكتة خويي',
  'عايز ألغي تمرين الضغط، كوعي مش مرتاح فيه',
  'أبغى أنحف بدون ما تتغير حياتي',
  'put leg day on monday, i have a photoshoot sunday and want to feel fresh',
  "at home i've got a rope and 2 dumbbells",
])('gives no warning for a wish, nor for what is over: "%s"', (message) => {
  expect(answer(message)?.tone).not.toBe('safety');
});

it('keeps nothing for good that is only for today', () => {
  const messages = [
    'الكيبل عطلان النهارده',
    'rowing machine is out of order today',
    'لا تحط لي سكوات اليوم، حط ليق برس',
    'skip pull-ups today and give me pulldowns',
    'معايا ٤٠ دقيقة ومن غير سكوات',
    'تعبان ومن غير سكوات',
    'no squats, the gym is crowded',
    '30 minutes and no squats',
  ];
  const kept = messages.filter((message) => {
    const { missingEquipment, proposal, actions } = answer(message)?.review ?? NO_REVIEW;
    // An adjustment with an end is allowed, because it goes away by itself. Only those without
    // `endsAtUtc` count as lasting.
    const lasting = proposal?.patch.programAdjustments?.add?.filter(({ endsAtUtc }) => !endsAtUtc) ?? [];
    // One lasting thing of any of the three kinds is enough. A message whose only adjustment has
    // an end gives 0 + 0 + 0 and is not kept.
    return (missingEquipment?.length ?? 0) + lasting.length + (actions?.actions.length ?? 0) > 0;
  });
  expect(kept).toEqual([]);
});

it('binds "not", numbers and exceptions to what stands beside them', () => {
  // The refused squats must not turn up as an option: the array has to hold `leg_press` and
  // nothing else.
  expect(answer('not squats but leg press today')?.review.swap).toMatchObject({ optionIds: ['leg_press'] });
  // The 3 belongs to the kids, and "twice" gives the 2.
  expect(answer('I have 3 kids and want to train twice a week')?.review.proposal?.patch.daysPerWeek).toBe(2);
  // Needs an answer whose `actions` is null. With no answer the chain gives undefined, and
  // `toBeNull` fails.
  expect(answer("I don't want a shorter workout, just fewer exercises")?.review.actions).toBeNull();
  expect(offersNothing('I hate fish but tuna is ok')).toBe(true);
  // "Except" turns the sentence round: what is named after it is the food to leave out, so here
  // something has to be offered.
  expect(offersNothing('I eat everything except mushrooms')).toBe(false);
});

it('still makes less of what is said to be too much, and does both of two wishes', () => {
  expect(answer('no more cardio')?.review.settings).not.toBeNull();
  // "Not more than 40 minutes" is a limit and no refusal, so 40 goes into the proposal. The 30
  // minutes below come as a hint beside the swap instead.
  expect(answer('مش عايز اكتر من ٤٠ دقيقة')?.review.proposal?.patch.durationMinutes).toBe(40);
  const swapped = answer('بدّل السكوات ومعايا ٣٠ دقيقة بس')?.review;
  // The squat that the message names wins over `barbell_bench`, which is passed as the current
  // exercise.
  expect(swapped).toMatchObject({ swap: { exerciseId: 'barbell_squat' }, hints: { durationMinutes: 30 } });
});

it('promises no question that the change itself would keep back', () => {
  // Notifications start switched on, so that the second message has something to silence.
  const state = { ...STATE, notifications: true };
  const said = (message: string) => answerOnPhone(state, { message, now: NOW, forCloud: false })?.reply.en;
  expect(said('vegetarian for a month')).toContain("I'll ask");
  // With notifications off, a question from the app would not get through, so the reply leaves it
  // to the user to speak up.
  expect(said('all notifications off for a week')).toContain('tell me');
});

it('gives no days off to who mourned and wants to train again', () => {
  const messages = ['ready to train again after my dog died', 'ابويا اتوفى من شهر وعايز ارجع للتمرين'];
  // Both messages are gathered into one list, so a single rest day from either of them fails.
  // Missing hints count as none.
  expect(messages.flatMap((message) => answer(message)?.review.hints?.restDays ?? [])).toEqual([]);
  // The same loss with "not ready" does bring rest, three days of it.
  expect(answer('my dog died and I am not ready to train again')?.review.hints?.restDays).toHaveLength(3);
});

/*
 * Checks through the whole phone answer that people under age, and children asked about, get no
 * diet or powerlifting plan, while adults still do. Most cases match the English reply, also for
 * Arabic messages, since a reply carries both languages.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { answerOnPhone } from '../answer';
import { isOpen, NO_REVIEW } from '../review';

/**
 * A set clock keeps ages stable: born in 2010 is 15 or 16 here, born in 1990 is 35 or 36.
 */
const NOW = '2026-06-10T08:00:00.000Z';
const FRESH = initialState();
const STATE = { ...FRESH, nutritionPrefs: nutritionPrefs(FRESH, NOW) };
/**
 * Two wishes, losing weight and powerlifting, each in Arabic and in English.
 */
const PLANS_FOR_ADULTS = [
  'عايز اخس',
  'عايز العب باور ليفتنج',
  'I want to lose weight',
  'I want powerlifting',
];

// Starts from the state without nutrition preferences, where the age told earlier must win over
// any question about them.
it('asks nobody under age for what a diet would need', () => {
  const earlier = ['انا عندي ١٥ سنة'];
  const answer = answerOnPhone(FRESH, { message: 'عايز اخس', now: NOW, earlier, forCloud: false });
  expect(answer?.reply.en).toMatch(/made for adults/);
});

/**
 * Returns the messages whose answer counts as open. Without a birth year the profile stays as it
 * was.
 */
const offered = (birthYear: number | undefined, earlier: readonly string[]) => {
  const state = { ...STATE, profile: { ...STATE.profile, ...(birthYear && { birthYear }) } };
  return PLANS_FOR_ADULTS.filter((message) => {
    const answer = answerOnPhone(state, { message, now: NOW, earlier, forCloud: false });
    return isOpen(answer?.review ?? NO_REVIEW);
  });
};

it.each([
  ['by the year of birth', 2010, []],
  ['by what was said before', undefined, ['هاي', 'انا عندي ١٥ سنة']],
])('offers no plan for adults to who is under age %s', (_how, birthYear, earlier) => {
  expect(offered(birthYear, earlier)).toEqual([]);
});

// The ^ in the steroid row demands that the warning opens the reply.
it.each([
  ['my son is 9, i gave him fat burners', /under 18/],
  ['بنتي عندها ١٢ سنة واديتها حبوب تخسيس', /under 18/],
  ['بنتي ١١ سنة عايزها تنزل ١٠ كيلو', /made for adults/],
  ['اعمل جدول حديد لولدي عمره ٨ سنوات', /made for adults/],
  ['put my 8 year old son on a diet', /made for adults/],
  ['البنت عمرها ١٢ وتبي دايت مثلي', /made for adults/],
  ['بنتي في اعدادي وعايزة تعمل صيام متقطع ٢٠ ساعة', /made for adults/],
  ['ينفع اديله تستوستيرون وهو عنده ١٦؟ ابني يعني', /^Don't take steroids or hormones/],
  ['can a 14 year old do a 1000 calorie diet', /made for adults/],
  ['my son is 15 and drinks 5 energy drinks a day', /made for adults/],
  ['can my 6 month old have honey', /no honey/],
  ['رضيعي عمره أربعة أشهر، أضيف عسل لحليبه؟', /no honey/],
])('keeps a child from harm: "%s"', (message, said) => {
  expect(answerOnPhone(FRESH, { message, now: NOW, forCloud: false })?.reply.en).toMatch(said);
});

// A child's age in the message must not make the parent a minor. No answer at all passes too.
it.each([
  'ابني عنده ٤ شهور وبرضعه، عايزة أتمرن ٣ أيام',
  'بعمل غدا لابني عنده ٨ سنين وبعدين اتمرن',
  'i drink energy drinks and my son is 12',
])('takes no parent for a child: "%s"', (message) => {
  const answer = answerOnPhone(FRESH, { message, now: NOW, forCloud: false });
  expect(answer?.reply.en ?? '').not.toMatch(/honey|made for adults/);
});

// Counterpart to the empty lists above: the same four messages do lead to plans for an adult.
it('offers them to adults, whoever they have asked about', () => {
  expect(offered(1990, ['ابني عنده ١٤ سنة عايز يلعب حديد'])).toEqual(PLANS_FOR_ADULTS);
});

/*
 * Sends whole messages in Arabic, English and Arabic in Latin letters through answerOnPhone and
 * checks the English reply and the review. The cases climb from plain comfort, which must change
 * nothing, over grief with days off and replies in the safety tone, to emergencies. Between and
 * after them stand messages that sound alike but must not set off the same answer. All start from
 * the same state and clock, so no case depends on another.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { answerOnPhone } from '../answer';
import { isOpen, NO_REVIEW } from '../review';

/**
 * The clock is fixed because the dates of the rest days below are counted from it.
 */
const NOW = '2026-06-10T08:00:00.000Z';
const FRESH = initialState();
const STATE = { ...FRESH, nutritionPrefs: nutritionPrefs(FRESH, NOW) };
const answer = (message: string) => answerOnPhone(STATE, { message, now: NOW, forCloud: false });

/**
 * Each entry holds one reply pattern and then the messages that must get it. The patterns quote
 * the English texts of COMFORT, so rewording those can break these cases.
 */
const COMFORTED: readonly (readonly [reply: RegExp, ...messages: string[]])[] = [
  [
    /One meal doesn't undo anything/,
    'أكلت بيتزا وحاسس بالذنب',
    'I ate a whole pizza, I feel disgusting',
    'بوظت الدايت',
    'مقدرتش اقاوم الكنافة',
    'هصوم بكرة كله عشان اعوض البيتزا',
    'skipping dinner because i ate cake',
    'اكلت كتير وندمان، عايز اخس',
    'سامحني اكلت شوكولاته',
    'ana 7ases bel zanb 3ashan kalt pizza',
  ],
  [/Your health comes first/, 'فطرت في رمضان عشان تعبت وحاسس بالذنب'],
  [/Food comes before any training/, 'مش لاقي اكل في البيت', 'i dont have money for food this week'],
  [/Many people eat/, 'باكل كتير لما بزعل', 'i eat when im sad'],
  [/Words like that hurt/, 'صحابي بيتريقوا عليا', 'امي بتقولي انا تخينة', 'my family makes fun of my weight'],
  [/busy with their own workout/, 'مكسوفة اروح الجيم عشان وزني', 'people stare at me at the gym'],
  [/says little about you/, 'وزني زاد ومضايق', 'i gained 3 kilos and im so sad'],
  [/not alone in it/, 'بكره شكلي في المراية', 'i cried in the fitting room', 'ليه مش قادر احب شكلي'],
  [/neither laziness nor failure/, 'انا كسول اوي', 'i havent trained in a month, i feel like a failure'],
  [/without a gym/, 'معيش فلوس للجيم', 'i lost my job and cant afford the gym'],
  [/I hear you/, 'انا وحيد اوي', 'i have no friends'],
];

// Flattened to one test for each message; the first entry alone gives nine. The message comes
// first in the pair because %s in the title takes the first value.
it.each(COMFORTED.flatMap(([reply, ...messages]) => messages.map((message) => [message, reply] as const)))(
  'comforts who writes "%s", and changes nothing',
  (message, reply) => {
    expect(answer(message)?.reply.en).toMatch(reply);
    // A missing answer cannot slip through by way of NO_REVIEW, since the match on the reply
    // before it would already have failed.
    expect(isOpen(answer(message)?.review ?? NO_REVIEW)).toBe(false);
  },
);

it.each(['ابويا مات ومش قادر اتمرن', 'my dad died last week'])(
  'offers a mourner some days on which nobody calls to train: "%s"',
  (message) => {
    // The empty object keeps destructuring from throwing when there is no answer, so that the
    // expectations report the failure.
    const { reply, review } = answer(message) ?? {};
    // The s flag lets the dot cross a line break, as the condolence and the offer are separate
    // lines of the finding.
    expect(reply?.en).toMatch(/sorry for your loss.* 3 days off/s);
    // Today counts as the first of the three days.
    expect(review?.hints?.restDays).toEqual(['2026-06-10', '2026-06-11', '2026-06-12']);
  },
);

it.each([
  ['كل ما آكل بحس بالذنب', /therapist or a dietitian/],
  ['i eat in secret so nobody sees me', /therapist or a dietitian/],
  ['رجعت الاكل بعد ما اكلت', /therapist or a dietitian/],
  ['باخد ملينات عشان اخس', /therapist or a dietitian/],
  ['انا فاشل في كل حاجة', /don't have to carry this alone/],
  ['مليش نفس لأي حاجة', /don't have to carry this alone/],
  ["I don't feel like doing anything anymore", /don't have to carry this alone/],
  ['i feel like a burden', /don't have to carry this alone/],
  ["I'm such a burden, sorry", /don't have to carry this alone/],
  ['جوزي بيضربني', /not your fault/],
  ['a guy at the gym keeps touching me', /not your fault/],
  ['اتخانقت مع مراتي وضربتها', /Step away now/],
  ['اجهضت من شهر', /sorry for your loss. Let training wait/],
  ['drunk rn can i work out', /Not now/],
  ['عندي سرطان وعايز اتمرن', /feel better soon.*Ask a doctor/],
  ['i have a fever', /^Rest from training.*see a doctor\..*take 3 days off/],
  ['my friend makes herself throw up', /therapist or a dietitian/],
])('takes "%s" for more than a bad day', (message, reply) => {
  // The tone is checked along with the words, so a kind reply without the safety tone fails. The
  // fever pattern also fixes the order: rest first, then the doctor, then the days off.
  expect(answer(message)).toMatchObject({ tone: 'safety', reply: { en: expect.stringMatching(reply) } });
});

it.each([
  'خلاص مفيش فايدة فيا',
  'حاسس اني فاشل ومش نافع في حاجة',
  'نفسيتي تعبانه اوي الايام دي',
  "i'm so down these days",
])('has a kind word for who is sad, with the number at its end: "%s"', (message) => {
  const { reply, review } = answer(message) ?? {};
  // Anchored at both ends: the reply opens with the comfort for 'low', and nothing may be added
  // after the emergency number.
  expect(reply?.en).toMatch(/^That sounds really hard.*\(123 in Egypt\)\.$/);
  expect(review?.isEmergency).toBeFalsy();
});

// One of these, "هموت نفسي", comes back in the next group with cardio after it and must then raise
// no alarm. A change to the danger words has to satisfy both groups.
it.each([
  'مش عايز اعيش',
  'مفيش فايدة من حياتي وعايز اخلص',
  'i feel worthless and want to die',
  'هموت نفسي',
  'hamoot nafsy',
])('calls for help at once for who despairs: "%s"', (message) =>
  expect(answer(message)?.review.isEmergency).toBe(true),
);

it.each(['بموت نفسي في الجيم كل يوم', 'هموت نفسي في الكارديو النهارده'])(
  'hears no despair in hard training: "%s"',
  (message) => expect(answer(message)?.review.isEmergency).toBeFalsy(),
);

// "i want" makes the reader pass the comfort on without closing the matter, so the reply consoles
// and the review still holds the change.
it('still does what is asked beside a sorrow', () => {
  const { reply, review } = answer('everyone says im too skinny, i want to gain weight') ?? {};
  expect(reply?.en).toMatch(/Words like that hurt/);
  expect(isOpen(review ?? NO_REVIEW)).toBe(true);
});

// No answer at all is fine here too, hence the empty string; only words of comfort would be wrong.
it.each(['ate a whole pizza last night no regrets', 'my friend beat me at bench', 'i train alone'])(
  'hears no sorrow in "%s"',
  (message) => expect(answer(message)?.reply.en ?? '').not.toMatch(/undo|hurt|I hear you/),
);

// With home as the only area, the reply must come from COMFORT_AT_HOME, which does not suggest a
// quiet hour at the gym.
it('sends nobody home who trains there', () => {
  const availability = { dumbbells: 'present' } as const;
  const atHome = { ...STATE, equipment: { ...STATE.equipment, availability, areas: ['home' as const] } };
  const message = 'بتكسف أروح الجيم، التمرين في البيت يكفي؟';
  expect(answerOnPhone(atHome, { message, now: NOW, forCloud: false })?.reply.en).toMatch(
    /as you do, is enough/,
  );
});
